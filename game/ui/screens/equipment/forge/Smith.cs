namespace Game.UI.Screens.Equipment;

/// <summary>鐵苓 at her anvil. She strikes while the outcome is open, and has a word for it.</summary>
public sealed class Smith : Component
{
    const int BlowSound = 7032;
    const string Striking = "strike", Standing = "base-idling", Glad = "emo-happy", Undecided = "emo-amaze";

    /// <summary>From blow to blow, as the sound has them; the third one is heard with the outcome.</summary>
    const double SecondsToFirstBlow = 0.1, SecondsToNextBlow = 0.24;

    static readonly TextId[] Comforts = [TextId.SMITH_AFTER_FAILURE1, TextId.SMITH_AFTER_FAILURE2, TextId.SMITH_AFTER_FAILURE3];

    Routine? strike;

    /// <summary>Whether what she says now is a comfort: in a row of failures it stays long enough to be read.</summary>
    bool isComforting;

    public SkeletonImage Figure = null!;

    /// <summary>Fly from the piece at every blow.</summary>
    public ParticleSystem Sparks = null!;

    /// <summary>The piece jumps on the anvil, and glows.</summary>
    public ClipPlayer Jolt = null!;

    public PassingWord Bubble = null!;

    public void Strike()
    {
        Move(Striking, 0.04f);
        strike?.Stop();
        strike = StartRoutine(Steps());
    }

    public void Cheer()
    {
        Blow();
        Move(Glad);
        Bubble.Hide();
    }

    public void Comfort()
    {
        Move(Undecided);
        if (isComforting && Bubble.Node.Active)
            return;
        Say(TextManager.Get(Comforts[Random.Shared.Next(Comforts.Length)]));
        isComforting = true;
    }

    public void Say(string words)
    {
        isComforting = false;
        Bubble.Show(words);
    }

    IEnumerator Steps()
    {
        yield return Delay.Seconds(SecondsToFirstBlow);
        SoundPlayer.PlaySE(BlowSound);
        Blow();
        yield return Delay.Seconds(SecondsToNextBlow);
        Blow();
    }

    void Blow()
    {
        Sparks.Play();
        Jolt.Stop();
        Jolt.Play();
    }

    void Move(string motion, float mixSeconds = 0.1f)
    {
        Figure.Tracks!.Set(0, motion).MixSeconds = mixSeconds;
        Figure.Tracks.Add(0, Standing, loops: true);
    }
}
