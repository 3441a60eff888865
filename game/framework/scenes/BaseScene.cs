namespace Game.Framework;

/// <summary>Base of the component that leads a scene.</summary>
public abstract class BaseScene : BaseBehaviour
{
    /// <summary>Sets the scene up, over as many frames as that takes; runs when the scene starts.</summary>
    protected abstract IEnumerator Setup();

    protected sealed override IEnumerator StartSteps() => Setup();
}
