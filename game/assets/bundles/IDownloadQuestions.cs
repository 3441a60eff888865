namespace Game.Assets;

/// <summary>What the player hears of downloads that fail again and again.</summary>
public interface IDownloadQuestions
{
    /// <summary>Ends when the player wants the bundle to be tried again.</summary>
    /// <param name="lacksRoom">It has arrived, but this machine can't keep it.</param>
    IEnumerator AskToRetry(string bundle, bool lacksRoom);

    /// <summary>A list will never come: without it, the game begins at its title again.</summary>
    void GiveUp(int status);
}
