namespace Engine;

/// <summary>The clips of one file, for clip players and as parts of animator states.</summary>
public sealed class ClipSet : EngineObject
{
    readonly Clip[] clips;

    ClipSet(Clip[] clips) => this.clips = clips;

    /// <summary>In the file's order; the first one is a player's default.</summary>
    public IReadOnlyList<Clip> Clips => clips;

    public Clip? this[string name] => Array.Find(clips, clip => clip.Name == name);

    internal static ClipSet Read(ResourceFile file)
    {
        var root = TemplateElement.Parse(file.File, file.ReadText());
        var reader = new ClipReader(file.Resources.Constants);
        if (root.Name != "clips" || root.Children.Find(child => child.Name != "clip") is not null)
            throw root.Fail("a clip file holds <clips> with a <clip> each");
        return new ClipSet([.. root.Children.Select(reader.Read)]);
    }
}
