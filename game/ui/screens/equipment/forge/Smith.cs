namespace Game.UI;

/// <summary>鐵苓 at her anvil. She strikes while the outcome is open, and has a word for it.</summary>
public sealed class Smith : Component
{
    const int BlowSound = 7032;
    const string Striking = "strike", Standing = "base-idling", Glad = "emo-happy", Undecided = "emo-amaze";

    /// <summary>From blow to blow, as the sound has them; the third one is heard with the outcome.</summary>
    const double SecondsToFirstBlow = 0.1, SecondsToNextBlow = 0.24;

    Routine? strike;

    public SkeletonImage Figure = null!;

    /// <summary>Fly from the piece at every blow.</summary>
    public ParticleSystem Sparks = null!;

    /// <summary>The piece jumps on the anvil, and glows.</summary>
    public ClipPlayer Jolt = null!;

    public PassingWord Bubble = null!;

    /// <summary>What she says when a blow has failed.</summary>
    public List<string> Comforts = [];

    /// <summary>What she says when a place for an enchantment has opened, and when a piece can't become any better.</summary>
    public string OfEnchantment = "", OfHighest = "";

    public void Strike()
    {
        Move(Striking, 0.04f);
        strike?.Stop();
        strike = StartRoutine(Steps());
    }

    /// <param name="words">Said where there is more to be glad of than usual.</param>
    public void Cheer(string words = "")
    {
        Blow();
        Move(Glad);
        Bubble.Hide();
        if (words != "")
            Bubble.Show(words);
    }

    public void Comfort()
    {
        Move(Undecided);
        // In a row of failures the words stay long enough to be read.
        if (!Bubble.Node.Active || !Comforts.Contains(Bubble.Word.Value))
            Bubble.Show(Comforts[Random.Shared.Next(Comforts.Count)]);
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
