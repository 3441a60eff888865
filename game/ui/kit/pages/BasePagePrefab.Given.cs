namespace Game.UI.Kit;

/// <summary>
/// Base of the pages about something that whoever opens them hands over: a unit, a party. What takes more than one thing has a
/// record for them.
/// </summary>
public abstract class BasePagePrefab<T> : BasePagePrefab where T : notnull
{
    object? lastGiven;

    /// <summary>Prepares the page every time before it is seen; the page before it is still there.</summary>
    protected abstract IEnumerator? StartScene(T given);

    /// <summary>The player comes back and brings nothing new: the page is about the same as before, unless it says otherwise.</summary>
    protected override IEnumerator? StartScene() =>
        StartScene((T)(lastGiven ?? throw new InvalidOperationException($"{GetType().Name} was opened without a {typeof(T).Name}.")));

    internal sealed override IEnumerator? Prepare(object? given)
    {
        if (given == null)
            return StartScene();
        if (given is not T wanted)
            throw new ArgumentException($"{GetType().Name} was handed a {given.GetType().Name} in place of a {typeof(T).Name}.");
        lastGiven = given;
        return StartScene(wanted);
    }
}
