namespace Game.Chara;

/// <summary>A character in the world: on the battlefield and in productions.</summary>
public sealed class CharaSprite : SkelModel
{
    public static CharaSprite Create(long charaId, SceneNode? parent) => Create<CharaSprite>(charaId, parent);

    /// <summary>Makes the battlefield's whole character, with this model in it.</summary>
    public static CharaSprite CreateWithCharacter(long charaId, SceneNode parent) =>
        AddToSceneNode<CharaSprite>(charaId, SkelCharaData.CreateCharacter(parent).Find("charClip", includeInactive: true)!);

    public SkeletonRenderer GetSkeletonAnimation() => ((SpriteModel)GetExt()).GetSkeletonAnimation();

    protected override Model AddExtension() => Node.AddComponent<SpriteModel>();
}
