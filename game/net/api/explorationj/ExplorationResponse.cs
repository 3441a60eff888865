namespace Game.Net.Api.Explorationj;

/// <summary>How far the explorers have come, and what they have brought back.</summary>
public abstract class ExplorationResponse() : ApiResponse(Explorations, Items, Cards, Results)
{
    public static readonly Records<Exploration> Explorations = new("exploration");

    /// <summary>The database keeps only the last one: whoever shows them all takes them from here.</summary>
    public static readonly Records<ExplorationResult> Results = new("results");
}
