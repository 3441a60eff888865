/*
 * Keeps the figures on the stage in step with each page's character list. Preload requests figures
 * and emotion marks; DirectSetup stops movements and removes the old marks; DirectStart first lets
 * Renew reuse, create or destroy figures, then starts the action of each. All these tweens share
 * one name, through which they are watched, stopped and completed together. When a figure's tween
 * completes, ShowFeeling starts its emotion and adds the mark.
 */
namespace Game.Story;

/// <summary>Brings people onto the stage and off it. Who is on consecutive pages stays the same figure.</summary>
sealed class CharacterEffector(Director director) : Staff(director)
{
    const string MovementId = "tween_in_demoscript";
    const double Seconds = 0.4;

    /// <summary>Places outside the picture, in the stage's units.</summary>
    const float Left = -600, Right = 600, Bottom = -700, Top = 1000;

    /// <summary>
    /// Each action changes one coordinate of the base position, so figures move straight across or
    /// straight up and down. An action type without an entry here starts no tween, and so
    /// ShowFeeling isn't called for that figure either.
    /// </summary>
    static readonly Dictionary<CharacterActionType, Func<CharacterCore, Tween>> Actions = new()
    {
        [CharacterActionType.Default] = Show,
        [CharacterActionType.Show] = Show,
        [CharacterActionType.SlideInFromRight] = static who => SlideIn(who, who.BasePosition with { X = Right }),
        [CharacterActionType.SlideInFromLeft] = static who => SlideIn(who, who.BasePosition with { X = Left }),
        [CharacterActionType.SlideInFromBottom] = static who => SlideIn(who, who.BasePosition with { Y = Bottom }),
        [CharacterActionType.SlideInFromTop] = static who => SlideIn(who, who.BasePosition with { Y = Top }),
        [CharacterActionType.SlideOutToRight] = static who => Slide(who, who.BasePosition with { X = Right }),
        [CharacterActionType.SlideOutToLeft] = static who => Slide(who, who.BasePosition with { X = Left }),
        [CharacterActionType.SlideOutToBottom] = static who => Slide(who, who.BasePosition with { Y = Bottom }),
        [CharacterActionType.SlideOutToTop] = static who => Slide(who, who.BasePosition with { Y = Top }),
        [CharacterActionType.FadeIn] = static who => who.Fade(0, 1, Seconds),
        [CharacterActionType.FadeOut] = static who => who.Fade(1, 0, Seconds),
    };

    readonly List<CharacterCore> characters = [];

    /// <summary>
    /// While this is true, a tap makes the Director call Skip instead of turning the page.
    /// </summary>
    public override bool IsDirecting => Live.Tweens.IsPlaying(MovementId);

    public override void Preload(Scenario page)
    {
        foreach (var character in page.CharacterList)
        {
            Resources.Request<SceneNode>(character.TemplatePath);
            Resources.Request<SceneNode>(MarkOf(character.Emotion));
        }
    }

    public override void DirectSetup(Scenario page)
    {
        // Whoever was still on their way belongs to the new page now.
        Live.Tweens.Stop(MovementId);
        foreach (var mark in Hub.EmotionGroup.Children)
            mark.DestroyNow();
    }

    public override void DirectStart(Scenario page)
    {
        Renew(page);
        foreach (var character in characters)
            if (Actions.TryGetValue(character.Data.ActionType, out var act))
                act(character).Named(MovementId).OnComplete(() => ShowFeeling(character));
    }

    public override void Skip() => Live.Tweens.Complete(MovementId);

    /// <summary>
    /// Nothing fades, as both ends are 1 and the time is 0; the tween is there so that DirectStart
    /// has something to hang ShowFeeling on.
    /// </summary>
    static Tween Show(CharacterCore who) => who.Fade(1, 1, 0);

    /// <summary>
    /// The figure jumps to the start before the tween is made. With a base X of 100, sliding in
    /// from the left puts it at -600 and moves it 700 units in 0.4 s.
    /// </summary>
    static Tween SlideIn(CharacterCore who, Vector3 from)
    {
        who.Transform.LocalPosition = from;
        return Slide(who, who.BasePosition);
    }

    /// <summary>
    /// Starts wherever the figure stands now. One that has slid out stays in the list, outside the
    /// picture, until a page comes without it.
    /// </summary>
    static Tween Slide(CharacterCore who, Vector3 to) => who.Transform.MoveLocalTo(to, Seconds, Ease.Linear);

    /// <summary>The template of a feeling's mark; "" for feelings without one.</summary>
    static string MarkOf(Emotion emotion) => emotion switch
    {
        >= Emotion.Confused and <= Emotion.QuestionRight => $"UI/2DDemo/Prefabs/Emotion/emotion_mark{(int)emotion:D3}",
        Emotion.QuestionLeft => MarkOf(Emotion.QuestionRight),
        _ => "",
    };

    /// <summary>
    /// Has to run before the actions start, since it fills the list that they go through. Figures
    /// are matched by Id, and entries beyond the number of stage positions are ignored.
    /// </summary>
    void Renew(Scenario page)
    {
        var before = characters.ToList();
        characters.Clear();
        foreach (var data in page.CharacterList.Take(Hub.CharacterPositionList.Count))
        {
            var character = before.Find(known => known.Data.Id == data.Id);
            // What is taken out here survives; what is left in the list at the end has no place on
            // the page and is destroyed. A second entry with the same Id therefore gets a figure
            // of its own.
            if (character is not null)
                before.Remove(character);
            else if (Resources.Get<SceneNode>(data.TemplatePath) is { } template)
                character = CharacterCore.Create(template, Hub);
            else
                continue;
            character.Apply(data, Hub.SelectPosition(data.PosIndex));
            characters.Add(character);
        }
        foreach (var gone in before)
            gone.Node.DestroyNow();
        // Each figure in turn is sent behind all its siblings, so the highest SortOrder ends up
        // last: 3, 1, 2 are moved as 1, 2, 3. Equal orders keep the order of the page.
        foreach (var character in characters.OrderBy(static character => character.Data.SortOrder))
            character.Node.SiblingIndex = int.MaxValue;
    }

    void ShowFeeling(CharacterCore character)
    {
        character.StartEmotionAnimation();
        // The emotion's animation has started by now, even if there is no place or no template for
        // a mark.
        if (character.EmotionPosition is not { } place || Resources.Get<SceneNode>(MarkOf(character.Data.Emotion)) is not { } template)
            return;
        var mark = Live.Instantiate(template, Hub.EmotionGroup)!;
        // The mark is a child of the group, so the place is converted into the group's own
        // coordinates.
        mark.Transform.LocalPosition = Hub.EmotionGroup.Transform.ToLocal(place);
    }
}
