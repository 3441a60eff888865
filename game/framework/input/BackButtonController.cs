namespace Game.Framework;

/// <summary>Answers the back key with the topmost of the actions that open windows have pushed.</summary>
public sealed class BackButtonController : SingletonBehaviour<BackButtonController>
{
    /// <summary>Frames for which nothing can be tapped after an action, so that the screen it changes has settled.</summary>
    const int PauseFrames = 4;

    readonly List<BackButtonData> dataList_ = [];

    public bool IsEnabled { get; set; } = true;

    /// <summary>Whether the key counts in this frame: it does when it is let go while no finger touches the screen.</summary>
    public bool IsBackButtonPress => IsEnabled && Live.Input.Touches.Count == 0 && Live.Input.WentUp(Key.Escape);

    public void AddAction(Action action, bool isLocked) => dataList_.Add(new BackButtonData(action, isLocked));

    /// <summary>Takes an equal action off, the same method of the same object; of several the lowest.</summary>
    public void RemoveAction(Action action)
    {
        var first = dataList_.FindIndex(data => data.Action == action);
        if (first >= 0)
            dataList_.RemoveAt(first);
    }

    /// <summary>Takes all off but the locked ones.</summary>
    public void ClearAction() => dataList_.RemoveAll(data => !data.IsLocked);

    protected override void LateStep()
    {
        if (!nsEventSystem.IsEnable || !IsBackButtonPress)
            return;
        // A window that went with its scene can't answer any more.
        dataList_.RemoveAll(data => !data.Action.Target.IsAlive());
        if (dataList_.Count == 0)
            return;
        StartRoutine(PauseInput());
        Guard.Run(this, dataList_[^1].Action);
    }

    static IEnumerator PauseInput()
    {
        nsEventSystem.Disable();
        for (var i = 0; i < PauseFrames; i++)
            yield return null;
        nsEventSystem.Enable();
    }

    sealed record BackButtonData(Action Action, bool IsLocked);
}
