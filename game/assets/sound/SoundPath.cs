namespace Game.Assets;

/// <summary>Where sounds lie, by their numbers. All come in bundles but those that are heard before anything is downloaded.</summary>
static class SoundPath
{
    static readonly int[] BuiltInEffects =
        [SoundPlayer.SE_ENTER, SoundPlayer.SE_CANCEL, SoundPlayer.SE_WINDOW, SorrelVoiceId.TITLE_CALL_FULL_ID];

    public static string OfEffect(int id) => $"Sound/SE/SE_{id:D6}";

    public static string OfMusic(int id) => $"Sound/BGM/bgm_{id:D6}";

    public static bool IsEffectInBundle(int id) => !BuiltInEffects.Contains(id);

    public static bool IsMusicInBundle(int id) => id != SoundPlayer.BGM_ID.TITLE;
}
