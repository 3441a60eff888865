using Game.Chara.Skel;
using Game.SkelExt;

namespace Game.Chara;

/// <summary>A character inside a canvas. Its feet stand where its node is.</summary>
public sealed class CharaImage : SkelModel
{
    public static CharaImage Create(long charaId, SceneNode? parent) => Create<CharaImage>(charaId, parent);

    protected override Model AddExtension()
    {
        Node.AddRect();
        return Node.AddComponent<ImageModel>();
    }
}
