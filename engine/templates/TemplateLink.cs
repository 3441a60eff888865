namespace Engine;

/// <summary>A template that a field names, and that is loaded only when somebody wants it.</summary>
public sealed record TemplateLink(string Path)
{
    public Pending<SceneNode> Request() => Live.Resources.Request<SceneNode>(Path);
}
