namespace Game.Chara;

/// <summary>A unit standing, large. It goes to where the screen at hand wants it, and changes its face.</summary>
public sealed class CharaIllustController : Component
{
    /// <summary>The face that is drawn on the body itself.</summary>
    public const int FaceIndexNormal = 0;

    public SceneNode CharacterObj = null!;
    public Image IllustImage = null!;
    public Image FaceImage = null!;

    /// <summary>The other faces, the first of which is face 1.</summary>
    public List<Sprite> FaceImageList = [];

    /// <summary>Where signs of a mood appear.</summary>
    public SceneNode EmotionPos = null!;

    /// <summary>One place for each <see cref="PositionType"/>.</summary>
    public List<SceneNode> CharacterPosObjList = [];

    /// <summary>What stands behind and before the unit, where there is something.</summary>
    public SceneNode? BackObj, FrontObj;

    /// <summary>The face that is seen.</summary>
    public int Face { get; private set; }

    public enum PositionType
    {
        Home = 0,
        Gacha = 1,
        Strongly = 2,
        Detail = 3,
        Demo = 4,
    }

    /// <summary>Puts the unit, with its plain face, where a kind of screen wants it.</summary>
    /// <param name="isBassImage">With what stands behind and before it.</param>
    public void SetIllust(PositionType type, bool isBassImage)
    {
        SetIllustByType(type, isBassImage);
        SetFace(FaceIndexNormal);
    }

    public void SetIllustByType(PositionType type, bool isBassImage)
    {
        var place = CharacterPosObjList[(int)type];
        CharacterObj.SetParent(place, keepWorld: false);
        (CharacterObj.Transform.LocalPosition, CharacterObj.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        if (BackObj != null)
            BackObj.Active = isBassImage;
        if (FrontObj != null)
            FrontObj.Active = isBassImage;
        foreach (var other in CharacterPosObjList)
            other.Active = other == place;
    }

    /// <summary>A face that the unit doesn't have is the plain one.</summary>
    public void SetFace(int type)
    {
        FaceImage.Sprite = FaceImageList.ElementAtOrDefault(type - 1);
        FaceImage.Enabled = FaceImage.Sprite is not null;
        Face = FaceImage.Enabled ? type : FaceIndexNormal;
    }

    protected override void OnCreated()
    {
        // Screens show it in all sizes, most of them smaller than it was drawn.
        if (IllustImage.Sprite is { } body)
            body.Texture.Shrinks = true;
    }
}
