namespace Game.Assets;

/// <summary>Plays effects and voices, up to fifteen at once, and one piece of music.</summary>
public sealed class AudioManager : SingletonBehaviour<AudioManager>
{
    const int MostEffects = 15;

    readonly List<Effect> effects = new(MostEffects);
    Routine? musicLoading;

    /// <summary>Level of all effects that are started from now on.</summary>
    public float VolumeSE { get; set; } = 1;

    public float VolumeVoice { get; set; } = 1;

    public float VolumeBGM
    {
        get;
        set
        {
            field = value;
            if (Music is { } music)
                music.Volume = value;
        }
    } = 1;

    /// <summary>How fast the battle runs. Effects that belong to it play as much faster, and higher.</summary>
    public float BattleSpeed
    {
        get;
        set
        {
            field = value;
            foreach (var effect in effects)
                effect.Follow(value);
        }
    } = 1;

    static ResourceLoader Loader => ResourceLoader.Instance!;

    /// <summary>The music that plays, or played last.</summary>
    public SoundSource? Music { get; private set; }

    /// <summary>What the game has asked for last, loaded or not.</summary>
    public PlayingInfo PlayingBGM { get; private set; } = PlayingInfo.None;

    /// <summary>Loads an effect, so that it can be heard the moment it is asked for.</summary>
    public void LoadSE(int id) => Loader.LoadRequest<SoundClip>(SoundPath.OfEffect(id), SoundPath.IsEffectInBundle(id));

    /// <summary>
    /// Plays an effect. One that isn't loaded yet sounds as soon as it is, once, and there is no handle to it. When too
    /// many sound, the one that is nearest to its end makes room.
    /// </summary>
    public SoundSource? PlaySE(int id, float volume, float pitch, bool isLoop, bool isTimeScale)
    {
        SoundSource? source = null;
        var isAtOnce = true;
        Loader.LoadCoroutine<SoundClip>(SoundPath.OfEffect(id), SoundPath.IsEffectInBundle(id), clip =>
            source = Play(clip, volume, pitch, isLoop && isAtOnce, isTimeScale));
        isAtOnce = false;
        return source;
    }

    public void StopAllSE()
    {
        foreach (var effect in effects)
            effect.Source.Stop();
    }

    /// <summary>Changes the pitch of an effect; the battle's speed comes on top.</summary>
    public void SetPitchSE(SoundSource source, float pitch)
    {
        var effect = effects.Find(effect => ReferenceEquals(effect.Source, source)) ?? new Effect(source, IsTimeScale: false);
        effect.Pitch = pitch;
        effect.Follow(BattleSpeed);
    }

    /// <summary>Plays another piece of music from its beginning; the old one ends at once.</summary>
    public void PlayBGM(int id, bool isLoop, int loopStart, int loopEnd)
    {
        StopBGM();
        PlayingBGM = new PlayingInfo(id, isLoop);
        musicLoading = Loader.LoadCoroutine<SoundClip>(SoundPath.OfMusic(id), SoundPath.IsMusicInBundle(id), clip =>
        {
            if (clip is null)
                return;
            Music = Live.Stage.Sound.Play(clip, VolumeBGM, isLooping: isLoop);
            Music.LoopBetween(loopStart, loopEnd);
        });
    }

    public void StopBGM()
    {
        musicLoading?.Stop();
        Music?.Stop();
        if (!PlayingBGM.IsNone)
            Forget(PlayingBGM.Id);
        PlayingBGM = PlayingInfo.None;
    }

    /// <summary>A piece of music takes more room than all effects together.</summary>
    static void Forget(int musicId)
    {
        Loader.UnLoadAsset(SoundPath.OfMusic(musicId), SoundPath.IsMusicInBundle(musicId));
        Live.Resources.Forget(SoundPath.OfMusic(musicId));
    }

    SoundSource? Play(SoundClip? clip, float volume, float pitch, bool isLoop, bool isTimeScale)
    {
        if (clip is null)
            return null;
        effects.RemoveAll(static effect => !effect.Source.IsPlaying);
        if (effects.Count == MostEffects)
        {
            var next = effects.MinBy(effect => effect.TimeLeft)!;
            next.Source.Stop();
            effects.Remove(next);
        }
        var effect = new Effect(Live.Stage.Sound.Play(clip, volume, isTimeScale ? pitch * BattleSpeed : pitch, isLoop), isTimeScale) { Pitch = pitch };
        effects.Add(effect);
        return effect.Source;
    }

    sealed record Effect(SoundSource Source, bool IsTimeScale)
    {
        public float Pitch { get; set; } = 1;

        public double TimeLeft => (Source.Clip.Length - Source.Position) / (double)Source.Clip.Rate;

        public void Follow(float battleSpeed) => Source.Pitch = IsTimeScale ? Pitch * battleSpeed : Pitch;
    }
}
