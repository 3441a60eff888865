namespace Game.Tools;

/// <summary>A developers' page. Every class that derives from it stands in the hub by itself; its rows are lines of code.</summary>
public abstract class ToolPage(ToolGroup group, string title) : BaseBehaviour
{
    /// <summary>Where the rows go; there before the page starts.</summary>
    public ToolForm Form = null!;

    public ToolGroup Section => group;

    public string Title => title;

    /// <summary>Whether somebody has to be signed in, with all data loaded.</summary>
    public virtual bool NeedsPlayer => true;

    /// <summary>Not in the hub without the setting that it needs.</summary>
    public virtual bool IsAvailable => true;

    /// <summary>The frame around the rows.</summary>
    public virtual string Frame => "Tools/Page";

    /// <summary>Makes room for something that fills the screen, until it has ended: over another scene the page would cover it.</summary>
    protected void ShowAlone(object show)
    {
        StartRoutine(Steps());

        IEnumerator Steps()
        {
            var (page, music, isPaused) = (Node.GetComponent<Canvas>()!, SoundPlayer.GetPlayingBGMInfo(), Live.Clock.Scale <= 0);
            page.Enabled = false;
            // The menu of a battle stops the time, and nothing would ever end.
            if (isPaused)
                Live.Clock.Scale = 1;
            yield return show;
            if (isPaused)
            {
                yield return Delay.Until(() => NowLoading.Instance is not { IsRunning: true });
                Live.Clock.Scale = 0;
            }
            page.Enabled = true;
            GiveBack(music);
        }
    }

    /// <summary>A scene below goes on with the music that it had.</summary>
    protected static void GiveBack(PlayingInfo music)
    {
        if (SoundPlayer.GetPlayingBGMInfo() == music)
            return;
        if (music.IsNone)
            SoundPlayer.StopBGM();
        else
            SoundPlayer.PlayBGM(music.Id, isLoop: music.IsLoop);
    }

    /// <summary>For what makes somebody else of the player: a scene below would go on as whoever it began with, and save that.</summary>
    protected bool IsAlone()
    {
        if (!DebugController.IsAtHome)
            Form.Tell("請先離開這個場景。");
        return DebugController.IsAtHome;
    }
}
