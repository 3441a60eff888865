namespace Game.Framework;

/// <summary>Stops game time and lets it run on. Not nested: who finds the game paused leaves it so.</summary>
public sealed class Pauser : SingletonBehaviour<Pauser>
{
    float prevScale = 1;

    public bool IsPause => Live.Clock.Scale <= 0;

    public void Pause()
    {
        prevScale = Live.Clock.Scale;
        Live.Clock.Scale = 0;
    }

    public void Resume() => Live.Clock.Scale = prevScale;
}
