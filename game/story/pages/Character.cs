namespace Game.Story;

/// <summary>Somebody on a page.</summary>
/// <param name="Id">The unit's number, by which somebody is known again on the next page.</param>
/// <param name="PosIndex">Place on the stage, from 0.</param>
/// <param name="SortOrder">Who stands before whom.</param>
/// <param name="Face">0 is the face that the body is drawn with.</param>
/// <param name="IsMirrored">Looks the other way than drawn.</param>
/// <param name="IsActive">Speaks; whoever doesn't is greyed.</param>
/// <param name="Color">A tint of the page's own in place of that.</param>
public sealed record Character(
    string Id, int PosIndex, int SortOrder, int Face, bool IsMirrored, bool IsActive, CharacterActionType ActionType, Emotion Emotion, Color? Color)
{
    const int UnitDigits = 7;

    public static Character Create(Data.Model.Story.Speak.Character source) => new(
        source.id,
        Math.Max(0, source.pos - 1),
        Math.Max(0, source.on),
        Math.Max(0, source.face),
        source.look > 0,
        source.on > 0,
        (CharacterActionType)Math.Max(0, source.effect),
        (Emotion)Math.Max(0, source.feeling),
        source.color == "" ? null : Utility.ToColor("#" + source.color).WithAlpha(1));

    /// <summary>The illustration as a template; "" for what is no unit's number.</summary>
    public string TemplatePath => Id.Length == UnitDigits && int.TryParse(Id, out var unit)
        ? PathUtility.GetCharaIllustPrefabPath(unit / 1000, unit / 10 % 100, unit % 10)
        : "";
}

/// <summary>How somebody comes, stays or goes.</summary>
public enum CharacterActionType
{
    Default = 0,
    Show = 1,
    SlideInFromRight = 2,
    SlideInFromLeft = 3,
    SlideInFromBottom = 4,
    SlideOutToRight = 5,
    SlideOutToLeft = 6,
    SlideOutToBottom = 7,
    FadeIn = 8,
    FadeOut = 9,
    SlideInFromTop = 10,
    SlideOutToTop = 11,
}

/// <summary>What somebody feels: the body answers it, and most feelings have a mark beside the head.</summary>
public enum Emotion
{
    NotUse = 0,
    Normal = 1,

    /// <summary>Nothing is seen but a black shape.</summary>
    BlackOut = 2,
    Confused = 3,
    Angry = 4,
    Sad = 5,
    Excited = 6,
    Surprised = 7,
    Flashes = 8,
    Heart = 9,
    Exclamation = 10,
    QuestionRight = 11,
    QuestionLeft = 12,
}
