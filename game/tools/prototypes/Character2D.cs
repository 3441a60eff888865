using Game.Chara;

namespace Game.Tools;

/// <summary>
/// Somebody who is left alone on a page: waits, walks about, tries a blow. Tapped, it strikes, now and then so hard that the
/// whole screen breaks.
/// </summary>
public sealed class Character2D : Component
{
    const float Speed = 30;

    /// <summary>How far it goes from the middle, as a share of the page.</summary>
    const float Range = 0.4f;

    const double IdleSeconds = 3.3, AttackSeconds = 0.5;

    CharaImage? model;
    Routine? life;
    bool isShattering;

    public Button CharaButton = null!;
    public SceneNode Figure = null!;

    public IEnumerator Enter(int id)
    {
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(id);
        yield return Delay.Until(() => figures.IsLoadEnd);
        model = CharaImage.Create(id, Figure);
        ((ImageModel)model.GetExt()).SetRaycastTarget(false);
        Begin(Idle());
    }

    protected override void OnCreated() => CharaButton.SetButtonOnClick(OnCharacterAction, ButtonExtensions.NoSound);

    void OnCharacterAction()
    {
        if (model != null && !isShattering)
            Begin(nsRandom.Range(-1, 10) < 0 ? Shatter() : Attack());
    }

    /// <summary>Leaves what is being done for something else.</summary>
    void Begin(IEnumerator first)
    {
        life?.Stop();
        life = StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return first;
            while (true)
            {
                yield return Idle();
                yield return nsRandom.Range(-2, 8) < 0 ? Attack() : Walk();
            }
        }
    }

    IEnumerator Idle()
    {
        model!.PlayMotion(Motion.Id.IDLING);
        yield return Delay.Seconds(IdleSeconds);
    }

    IEnumerator Walk()
    {
        var (place, page) = (Node.Rect!, Node.Parent!.Rect!);
        var goal = page.Width * nsRandom.Range(-Range, Range);
        var size = Figure.Transform.LocalScale;
        Figure.Transform.LocalScale = size with { X = goal >= place.Anchored.X ? -Math.Abs(size.X) : Math.Abs(size.X) };
        model!.PlayMotion(Motion.Id.WALK);
        while (place.Anchored.X != goal)
        {
            var (way, step) = (goal - place.Anchored.X, Speed * Live.Clock.Delta);
            place.Anchored = place.Anchored with { X = Math.Abs(way) <= step ? goal : place.Anchored.X + Math.Sign(way) * step };
            yield return null;
        }
    }

    IEnumerator Attack()
    {
        model!.PlayMotion(Motion.Id.ATTACK_1);
        yield return Delay.Seconds(AttackSeconds);
    }

    IEnumerator Shatter()
    {
        isShattering = true;
        yield return Attack();
        yield return ShatteredScreenEffect.Play();
        isShattering = false;
    }
}
