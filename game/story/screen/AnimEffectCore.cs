namespace Game.Story;

/// <summary>An animated picture of a page. It may keep the page from being turned until it has come to its loop.</summary>
public sealed class AnimEffectCore : BaseBehaviour
{
    const string Loop = "Loop";

    /// <summary>Whose lines the pictures of the first day are told with.</summary>
    const int Narrator = SorrelVoiceId.SORREL_PHYLON;

    static readonly int[] Lines =
    [
        SorrelVoiceId.TUTORIAL_ANIMATION_1_1, SorrelVoiceId.TUTORIAL_ANIMATION_1_2,
        SorrelVoiceId.TUTORIAL_ANIMATION_2_1, SorrelVoiceId.TUTORIAL_ANIMATION_2_2, SorrelVoiceId.TUTORIAL_ANIMATION_2_3,
        SorrelVoiceId.TUTORIAL_ANIMATION_2_4, SorrelVoiceId.TUTORIAL_ANIMATION_2_5,
    ];

    public Animator? TargetAnimator;

    SoundSource? voice;

    public bool AnimationWait { get; set; }

    public bool ShouldWaitAnimation => AnimationWait && TargetAnimator != null && !TargetAnimator.IsIn(Loop);

    public void Skip()
    {
        if (TargetAnimator != null)
            TargetAnimator.Trigger("Skip");
        SoundPlayer.StopSE(voice);
    }

    /// <summary>Called by the animation.</summary>
    public void PlayVoice(int line) => voice = SoundPlayer.PlayVoice(Narrator, line);

    protected override void OnCreated()
    {
        foreach (var line in Lines)
            SoundPlayer.LoadVoice(Narrator, line);
    }
}
