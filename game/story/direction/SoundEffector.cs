/*
 * Starts music and a page's sound in DirectStart; DirectFinish stops the sound alone, so music
 * runs on until a page asks for -1 or another tune, or Complete ends it.
 */
namespace Game.Story;

/// <summary>Plays music, which goes on from page to page, and the sound of a page, which ends with it.</summary>
sealed class SoundEffector(Director director) : Staff(director)
{
    const int Keep = 0, Silence = -1;

    bool hasPlayedBgm;
    SoundSource? effect;

    public override void Preload(Scenario page)
    {
        if (page.Se != 0 && SoundPlayer.IsExistSound(page.Se))
            SoundPlayer.LoadSE(page.Se);
    }

    public override void DirectStart(Scenario page)
    {
        if (page.Bgm == Silence)
            SoundPlayer.StopBGM();
        else if (page.Bgm != Keep)
        {
            SoundPlayer.PlayBGMIfNeeded(page.Bgm);
            hasPlayedBgm = true;
        }
        if (page.Se != 0 && SoundPlayer.IsExistSound(page.Se))
            effect = SoundPlayer.PlaySE(page.Se, isTimeScale: false);
    }

    public override void DirectFinish(Scenario page)
    {
        SoundPlayer.StopSE(effect);
        effect = null;
    }

    public override void Complete()
    {
        // Music that no page here has started is left as it is when the story ends.
        if (hasPlayedBgm)
            SoundPlayer.StopBGM();
    }
}
