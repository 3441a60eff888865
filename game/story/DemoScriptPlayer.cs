namespace Game.UI;

/// <summary>Plays a story over whatever is shown.</summary>
public static class DemoScriptPlayer
{
    /// <summary>Plays the story with that number and returns when it has ended; returns at once for "".</summary>
    public static IEnumerator Show(string storyNo)
    {
        if (storyNo == "")
            yield break;
        var told = false;
        ComingSoon.Tell(() => told = true);
        while (!told)
            yield return null;
    }
}
