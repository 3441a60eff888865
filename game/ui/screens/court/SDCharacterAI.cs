/*
 * Runs the life of one unit in the courtyard. Enter creates the model, finds it a place and starts
 * a single routine, which plays one action after another, each chosen at random by DecideNext. A
 * tap (Answer) or a blow from somebody else (SufferFrom) breaks in through Begin, which stops that
 * routine and starts a new one with the given action. Places, scale and light come from the court.
 */
using Game.Chara;

namespace Game.UI.Screens.Court;

/// <summary>Somebody in the courtyard: walks, waits, shows what they feel, and now and then tries a blow. They answer a tap.</summary>
public sealed class SDCharacterAI : Component
{
    const float Speed = 34;
    const double HoldSeconds = 1, EmotionSeconds = 3, VoiceFadeSeconds = 0.3;
    const int GreetingLine = 17, Greetings = 3;

    // A blow: how far before the striker it lands, and how near to that somebody has to be.
    const float Reach = 50, ReachAcross = 40, ReachAlong = 40;

    static readonly Motion.Id[] Emotions =
        [Motion.Id.EMO_ENJOY, Motion.Id.EMO_PRIDE, Motion.Id.EMO_HAPPY, Motion.Id.EMO_AMAZE, Motion.Id.EMO_ANGRY, Motion.Id.EMO_PAIN];

    static readonly Motion.Id[] Blows = [Motion.Id.ATTACK_1, Motion.Id.ATTACK_2, Motion.Id.ATTACK_3];

    SDCharacterController court = null!;
    CharaImage? model;
    Unit unit = null!;
    SoundSource? voice;
    Routine? life;
    /// <summary>
    /// Decides how many cases DecideNext draws from. Calm has 12: 0 waits, 2 strikes, 3 to 8 show
    /// an emotion, and 1, 9, 10 and 11 walk. Blow has 3: wait, walk or strike. Emotion has 2: wait
    /// or walk.
    /// </summary>
    Mode mode;
    bool looksRight;

    public Button CharaButton = null!;
    public SceneNode CharaSkelParent = null!;

    enum Mode
    {
        Calm,
        Blow,
        Emotion,
    }

    public bool IsThere => model != null;

    /// <summary>Where the feet stand.</summary>
    public Vector2 Place { get; private set; }

    public Vector2 Goal { get; private set; }

    public void Enter(Unit newcomer, SDCharacterController host)
    {
        (unit, court) = (newcomer, host);
        for (var i = 0; i < Greetings; i++)
            SoundPlayer.LoadVoice(unit.phylon, GreetingLine + i);
        model = CharaImage.Create(unit.id, CharaSkelParent);
        model.SetColor(court.Light);
        ((ImageModel)model.GetExt()).SetRaycastTarget(false);
        model.PlayMotion(Motion.Id.FLUTTER);
        model.PlayMotion(Motion.Id.FX_WEAPON);
        Goal = court.FindPlace(this);
        Stand(Goal);
        Look(nsRandom.Range(0, 2) == 0);
        Begin(Wait());
    }

    public bool Reaches(SDCharacterAI other)
    {
        // Looking right, the blow lands on those 10 to 90 ahead and less than 40 above or below;
        // looking left, it is mirrored. The striker's own distance of 0 is outside.
        var way = other.Place - Place;
        return Math.Abs(way.X - (looksRight ? Reach : -Reach)) <= ReachAcross && Math.Abs(way.Y) < ReachAlong;
    }

    public void SufferFrom(SDCharacterAI striker)
    {
        Look(striker.Place.X > Place.X);
        Begin(Hold(Mode.Calm, Motion.Id.DAMAGE_1, HoldSeconds));
    }

    public void FadeVoice()
    {
        SoundPlayer.SetVolumeSEFade(voice, 0, VoiceFadeSeconds);
        // Lets go of the fading sound, so that it no longer holds up the next Answer.
        voice = null;
    }

    protected override void OnCreated() => CharaButton.SetButtonOnClick(Answer, ButtonExtensions.NoSound);

    void Answer()
    {
        // A tap counts for nothing before Enter has made the model, or while the last greeting is
        // still heard.
        if (!IsThere || SoundPlayer.CheckPlaySound(voice))
            return;
        // Six emotions give 0 to 6, where 6 is past the end of the list and stands for a blow.
        var choice = nsRandom.Range(0, Emotions.Length + 1);
        Begin(choice == Emotions.Length ? Strike() : Hold(Mode.Emotion, Emotions[choice], EmotionSeconds));
        court.Quieten(this);
        voice = SoundPlayer.PlayVoice(unit.phylon, GreetingLine + nsRandom.Range(0, Greetings));
    }

    /// <summary>Leaves what is being done for something else.</summary>
    void Begin(IEnumerator first)
    {
        // The former routine has to stop first, or two of them would move the same unit.
        life?.Stop();
        life = StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return first;
            while (true)
                yield return DecideNext();
        }
    }

    /// <summary>Mostly they walk. After a blow there may be another; after an emotion they calm down.</summary>
    IEnumerator DecideNext() => nsRandom.Range(0, mode switch { Mode.Blow => 3, Mode.Emotion => 2, _ => 12 }) switch
    {
        0 => Wait(),
        2 => Strike(),
        >= 3 and < 9 and var feeling => Hold(Mode.Emotion, Emotions[feeling - 3], EmotionSeconds),
        _ => Walk(),
    };

    IEnumerator Wait() => Hold(Mode.Calm, Motion.Id.IDLING, nsRandom.Range(3f, 5f));

    IEnumerator Hold(Mode kind, Motion.Id motion, double seconds)
    {
        (mode, Goal) = (kind, Place);
        // The goal is already back at the present place, as a walk that was broken off would leave
        // its old one behind.
        model!.PlayMotion(motion);
        yield return Delay.Seconds(seconds);
    }

    IEnumerator Strike()
    {
        // Models differ in the blows they have. With none, this ends at once, the mode stays as it
        // was, and the next action is drawn.
        var known = Array.FindAll(Blows, model!.HasAnimation);
        if (known.Length == 0)
            yield break;
        court.Strike(this);
        yield return Hold(Mode.Blow, known[nsRandom.Range(0, known.Length)], HoldSeconds);
    }

    IEnumerator Walk()
    {
        (mode, Goal) = (Mode.Calm, court.FindPlace(this));
        model!.PlayMotion(Motion.Id.WALK);
        Look(Goal.X > Place.X);
        while (Place != Goal)
        {
            // Steps shrink with the scale at this height: at scale 0.5 the speed is 17 a second
            // instead of 34.
            var (way, step) = (Goal - Place, Speed * court.ScaleAt(Place.Y) * Live.Clock.Delta);
            // The last step lands exactly on the goal. Without that, the unit would overshoot, and
            // the loop, which compares for equality, might not end.
            Stand(way.Length() <= step ? Goal : Place + Vector2.Normalize(way) * step);
            yield return null;
        }
    }

    void Stand(Vector2 place)
    {
        Place = place;
        Node.AddRect().Anchored = place;
        // The unit's scale is in percent: 120 at a court scale of 0.5 gives 0.6.
        Transform.LocalScale = new Vector3(court.ScaleAt(place.Y) * unit.scale / 100f);
    }

    void Look(bool isRight)
    {
        looksRight = isRight;
        var size = CharaSkelParent.Transform.LocalScale;
        // Unmirrored, the model looks left. Taking the absolute value first lets the same side be
        // set twice without turning it back, and using the parent of the model keeps the mirroring
        // apart from the scale that Stand rewrites.
        CharaSkelParent.Transform.LocalScale = size with { X = isRight ? -Math.Abs(size.X) : Math.Abs(size.X) };
    }
}
