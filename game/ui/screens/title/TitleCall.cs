namespace Game.UI.Screens.Title;

/// <summary>Says the game's name. It falls silent when the title picture goes.</summary>
public sealed class TitleCall : Component
{
    readonly GuideVoice guide = new();

    /// <summary>The picture's own movement calls this when the name stands there.</summary>
    public void PlayTitlecall() => guide.Say(SorrelVoiceId.TITLE_CALL_ID);

    protected override void OnCreated() => SoundPlayer.LoadVoice(SorrelVoiceId.SORREL_PHYLON, SorrelVoiceId.TITLE_CALL_ID);

    protected override void OnDisabled() => guide.Stop();
}
