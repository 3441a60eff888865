namespace Game.Production;

// What is heard. Effects follow the battle's speed; volumes are shares of what the player has chosen.
public partial class SkillProductionBase
{
    public virtual void LoadSE(params int[] seIds)
    {
        foreach (var id in seIds)
            SoundPlayer.LoadSE(id);
    }

    public virtual bool LoadVoice(int phylon, int index) => SoundPlayer.LoadVoice(phylon, index);

    /// <summary>Returns what can be stopped or faded later; nothing if the sound has still to be loaded.</summary>
    public virtual SoundSource? PlaySE(int seId, float volume = 1, float pitch = 1, bool isLoop = false) => SoundPlayer.PlaySE(seId, volume, pitch, isLoop);

    /// <summary>Lets the character in a place speak.</summary>
    public virtual SoundSource? PlayVoice(ObjectListID objectId, int index, float volume = 1) =>
        FindFigure(objectId) is { } figure ? PlayVoiceByPhylon(figure.Status.phylon, index, volume) : null;

    public virtual SoundSource? PlayVoiceByPhylon(int phylon, int index, float volume = 1) => SoundPlayer.PlayVoice(phylon, index, volume);

    public virtual void PlaySERepeat(int seId, int count, float interval, float volume = 1, float pitch = 1)
    {
        StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            for (var i = 0; i < count; i++)
            {
                PlaySE(seId, volume, pitch);
                yield return Delay.Seconds(interval);
            }
        }
    }

    public virtual void StopSE(SoundSource? audioSource) => SoundPlayer.StopSE(audioSource);

    public virtual void StopAllSE() => SoundPlayer.StopAllSE();

    public virtual void SetVolumeSE(SoundSource? audioSource, float volume) => SoundPlayer.SetVolumeSE(audioSource, volume);

    /// <summary>A faster battle fades them sooner.</summary>
    public virtual void SetVolumeSEFade(SoundSource? audioSource, float volume, float duration = 0) =>
        SoundPlayer.SetVolumeSEFade(audioSource, volume, BattleHelper.ToRealSeconds(duration));

    public virtual void SetPitchSE(SoundSource? audioSource, float pitch) => SoundPlayer.SetPitchSE(audioSource, pitch);
}
