namespace Game.UI;

/// <summary>Takes a picture of the finished screen, for windows that show what was there before them.</summary>
public static class ScreenCapture
{
    /// <summary>Calls back at the end of this frame; without a screen, with a black picture.</summary>
    public static void Run(Component owner, Action<Texture> onCaptured)
    {
        owner.StartRoutine(Steps());

        IEnumerator Steps()
        {
            yield return Delay.EndOfFrame;
            onCaptured(Live.Stage.Cameras.Device?.Read(null) ?? new Texture(1, 1, [0, 0, 0, 255]));
        }
    }
}
