namespace Game.Story;

/// <summary>What the story ends with: its words have the story's own letters, and its pictures fill a screen of any shape.</summary>
public sealed class EndingAnimation : BaseBehaviour
{
    const string StoryFont = "UI/Common/Fonts/StoryFont";

    public SceneNode IllustGroup = null!;

    protected override void OnCreated()
    {
        if (Live.Resources.Load<FontFace>(StoryFont) is not { } letters)
            return;
        foreach (var text in Node.GetAllInTree<Text>(includeInactive: true, includeRoot: false))
            text.Font = letters;
    }

    protected override void Start() => Cover(Node.Rect, IllustGroup.Rect);

    /// <summary>Enlarges a rectangle until it covers another one, and keeps its shape.</summary>
    public static void Cover(UiRect? room, UiRect? pictures)
    {
        if (room is null || pictures is null)
            return;
        var (wanted, size) = (room.Size, pictures.Size);
        var share = Math.Max(wanted.X / size.X, wanted.Y / size.Y);
        if (share > 1)
            pictures.Size = size * share;
    }
}
