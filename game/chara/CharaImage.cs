namespace Game.Chara;

/// <summary>A character inside a canvas. Its feet stand where its node is.</summary>
public sealed class CharaImage : SkelModel
{
    public static CharaImage Create(long charaId, SceneNode? parent) => Create<CharaImage>(charaId, parent);

    /// <summary>Somebody who looks to the right, where the party comes from. It isn't seen yet.</summary>
    public static CharaImage CreateOpponent(long charaId, SceneNode? parent)
    {
        var opponent = Create(charaId, parent);
        opponent.Transform.LocalScale = new Vector3(-1, 1, 1);
        opponent.Node.Active = false;
        return opponent;
    }

    protected override Model AddExtension()
    {
        Node.AddRect();
        return Node.AddComponent<ImageModel>();
    }
}
