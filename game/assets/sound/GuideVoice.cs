namespace Game.Assets;

/// <summary>Lets the guide say a line on a screen; when that is left in the middle of it, her voice fades.</summary>
public sealed class GuideVoice
{
    const double FadeSeconds = 0.3;

    SoundSource? speaking;

    public void Say(int line) => speaking = SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, line);

    public void Stop()
    {
        if (SoundPlayer.CheckPlaySound(speaking))
            SoundPlayer.SetVolumeSEFade(speaking, 0, FadeSeconds);
        speaking = null;
    }
}
