namespace Korvid;

/// <summary>Stops game time and lets it run on. Not nested: who finds the game paused leaves it so.</summary>
public sealed class Pauser : SingletonBehaviour<Pauser>
{
    float prevScale = 1;

    public bool IsPause => World.Clock.Scale <= 0;

    public void Pause()
    {
        prevScale = World.Clock.Scale;
        World.Clock.Scale = 0;
    }

    public void Resume() => World.Clock.Scale = prevScale;
}
