namespace Game.UI;

/// <summary>Says, in the shared dialog, that a feature isn't there yet.</summary>
public static class ComingSoon
{
    public static void Tell() => Tell(then: null);

    public static void Tell(Action? then) => MessageDialogCanvas.Create().ShowSubmitDialog("這裡還沒開放，\n敬請期待！", _ => then?.Invoke());
}
