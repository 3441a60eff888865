namespace Game.UI;

/// <summary>Lets the clips of an animation run up to four actions of a screen, at moments that the clips choose.</summary>
public sealed class ChangeAnimationEvent : Component
{
    Action?[] actions = [];

    public void Init(params Action?[] actions) => this.actions = actions;

    public void Event1() => Run(0);

    public void Event2() => Run(1);

    public void Event3() => Run(2);

    public void Event4() => Run(3);

    void Run(int number) => actions.ElementAtOrDefault(number)?.Invoke();
}
