namespace Game.Story;

/// <summary>A picture that a page shows. Its animator has the triggers Start, Keeping and End, and ends in the state Destroy.</summary>
public sealed class StillImageCore : BaseBehaviour
{
    public Image MainImage = null!;

    /// <summary>Without one the picture comes and goes at once.</summary>
    public Animator? Motion;

    /// <summary>Whether the picture's own shape decides how high it is.</summary>
    public bool KeepsWidth;

    public string Path { get; private set; } = "";

    public bool IsLeaving { get; private set; }

    public bool IsEntered => Motion == null || Motion.IsIn("Keeping");

    public bool IsExited => Motion == null || Motion.IsIn("Destroy");

    public void Initialize(StillImage data, Sprite? picture)
    {
        Path = data.Path;
        if (Node.Rect is { } rect)
            rect.Anchored += data.Offset;
        Transform.LocalScale *= new Vector3(data.Scale, data.Scale, 1);
        if (picture is not null)
            MainImage.Sprite = picture;
        if (KeepsWidth && MainImage.Sprite is { } shown && MainImage.Node.Rect is { } place)
            place.Size = new Vector2(place.Width, place.Width * shown.Size.Y / shown.Size.X);
    }

    public void Enter(bool isKept) => Trigger(isKept ? "Keeping" : "Start");

    public void Leave()
    {
        IsLeaving = true;
        Trigger("End");
    }

    void Trigger(string name)
    {
        if (Motion != null)
            Motion.Trigger(name);
    }
}
