namespace Game.Battle.CommandSimulation;

/// <summary>Decides what commands do before anything is applied or shown.</summary>
public static class Simulator
{
    /// <summary>Fills the results of these requests, one after another.</summary>
    public static void Run(IEnumerable<Request> requests)
    {
    }
}
