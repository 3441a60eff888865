namespace Game.Assets;

/// <summary>
/// What screens and battles play sounds with, by the game's numbers and at the volumes that the player has chosen.
/// Without the sound service, as in a scene that is tried out alone, it is silent.
/// </summary>
public static class SoundPlayer
{
    /// <summary>What tapping a button sounds like.</summary>
    public const int SE_ENTER = 1;

    /// <summary>Back and close.</summary>
    public const int SE_CANCEL = 4;

    /// <summary>A window opens.</summary>
    public const int SE_WINDOW = 64;

    /// <summary>Numbers of the music that screens ask for.</summary>
    public static class BGM_ID
    {
        public const int TITLE = 2;
        public const int TENKU = 3;
        public const int GACHA = 4;
        public const int ADVANCED = 5;
        public const int REF_BT = 6;
        public const int THRILL_BT = 7;
        public const int ARINA = 8;
        public const int ORCH = 9;
        public const int RESULT = 10;
        public const int WIN = 11;
        public const int WIN2 = 12;
        public const int EXOLORATION = ADVANCED;
        public const int VEXA_SHOP = TENKU;
        public const int VEXA_BOSS_1 = 1001;
    }

    static AudioManager? Service => AudioManager.Instance;

    static MainLocalSaveData Options => MainLocalSaveData.Instance;

    /// <summary>Applies the volumes that the player has chosen; a factor can lower one for a while.</summary>
    public static void SetVolumes()
    {
        SetVolumeBGM();
        SetVolumeSE();
        SetVolumeVoice();
    }

    public static void SetVolumeBGM(float factor = 1)
    {
        if (Service is { } service)
            service.VolumeBGM = Options.GetBGMVolume * factor;
    }

    public static void SetVolumeSE(float factor = 1)
    {
        if (Service is { } service)
            service.VolumeSE = Options.option_se_volume * factor;
    }

    public static void SetVolumeVoice(float factor = 1)
    {
        if (Service is { } service)
            service.VolumeVoice = Options.option_voice_volume * factor;
    }

    /// <summary>Loads an effect, so that it can be heard the moment it is played.</summary>
    public static void LoadSE(int seId) => Service?.LoadSE(seId);

    /// <summary>Plays an effect. Those of a battle run with its speed unless <paramref name="isTimeScale"/> says otherwise.</summary>
    public static SoundSource? PlaySE(int seId, float volume = 1, float pitch = 1, bool isLoop = false, bool isTimeScale = true) =>
        Service?.PlaySE(seId, Service.VolumeSE * volume, pitch, isLoop, isTimeScale);

    public static void StopSE(SoundSource? source) => source?.Stop();

    public static void StopAllSE() => Service?.StopAllSE();

    public static bool CheckPlaySound(SoundSource? source) => source is { IsPlaying: true };

    public static void SetVolumeSE(SoundSource? source, float factor) => SetVolumeSEFade(source, factor, 0);

    /// <summary>Fades a sound that plays to a volume; others stay as they are.</summary>
    /// <param name="duration">Seconds of real time.</param>
    public static void SetVolumeSEFade(SoundSource? source, float factor, double duration)
    {
        if (CheckPlaySound(source))
            source!.Fade(Options.option_se_volume * factor, duration);
    }

    public static void SetPitchSE(SoundSource? source, float pitch)
    {
        if (source is not null)
            Service?.SetPitchSE(source, pitch);
    }

    /// <summary>Loads what a character says; false when there is no such line.</summary>
    public static bool LoadVoice(int phylon, int line)
    {
        if (!IsExistVoice(phylon, line))
            return false;
        LoadSE(VoiceId(phylon, line));
        return true;
    }

    public static bool IsExistVoice(int phylon, int line) => IsExistSound(VoiceId(phylon, line));

    /// <summary>Whether an effect is on this machine; others are downloaded when they are played.</summary>
    public static bool IsExistSound(int seId) => ResourceLoader.Instance is { } loader && loader.IsExistFile(SoundPath.OfEffect(seId));

    /// <summary>Plays what a character says, always at its own speed; nothing when there is no such line.</summary>
    public static SoundSource? PlayVoice(int phylon, int line, float volume = 1) =>
        Service is { } service && IsExistVoice(phylon, line)
            ? service.PlaySE(VoiceId(phylon, line), service.VolumeVoice * volume, pitch: 1, isLoop: false, isTimeScale: false)
            : null;

    /// <summary>Lets one of these characters speak, drawn among those that know the line.</summary>
    public static void PlayVoiceRandom(IEnumerable<int> phylons, int line)
    {
        var speakers = phylons.Where(phylon => IsExistVoice(phylon, line)).ToArray();
        if (speakers.Length > 0)
            PlayVoice(speakers[nsRandom.Range(0, speakers.Length)], line);
    }

    /// <summary>Plays a piece of music from its beginning. One that the master data doesn't know changes nothing.</summary>
    public static void PlayBGM(int id, float factor = 1, bool isLoop = true)
    {
        // The title plays before there is any master data.
        var music = id == BGM_ID.TITLE ? new Bgm { id = id, loop_start_pos = -1 } : DataBaseManagerUtility.GetData<Bgm>(id);
        if (music is null || Service is not { } service)
            return;
        SetVolumeBGM(factor);
        service.PlayBGM(id, isLoop, music.loop_start_pos, music.loop_end_pos);
    }

    /// <summary>Plays a piece of music unless it plays already.</summary>
    public static void PlayBGMIfNeeded(int id)
    {
        if (GetPlayingBGMInfo().Id != id)
            PlayBGM(id);
    }

    public static void StopBGM() => Service?.StopBGM();

    /// <summary>What plays now, to be played again after an interruption.</summary>
    public static PlayingInfo GetPlayingBGMInfo() => Service?.PlayingBGM ?? PlayingInfo.None;

    static int VoiceId(int phylon, int line) => phylon * 100 + line;
}
