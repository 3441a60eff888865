namespace Game.Battle.Scene;

/// <summary>Something that lies on a square: glass, a lamp's light, a sign that strengthens. Units stand on it.</summary>
static class GroundPicture
{
    const string TemplatePath = "MapGimmick/Prefabs/Lying";

    /// <param name="family">By whose number its picture is named.</param>
    public static SceneNode Create(string family, Vector3 place, SceneNode parent)
    {
        var node = Live.Instantiate(Live.Resources.Load<SceneNode>(TemplatePath), parent)!;
        node.Transform.LocalPosition = place;
        node.GetInTree<SpriteRenderer>()!.Sprite = Live.Resources.Load<Sprite>($"MapGimmick/Textures/{family}");
        return node;
    }
}
