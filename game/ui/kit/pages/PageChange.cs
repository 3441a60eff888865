using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Kit;

/// <summary>One wish to see another page, kept whole: the present page may refuse it, and have it repeated later.</summary>
sealed record PageChange(ChangeSceneType Type, ScenePrefab Next, bool DeletesOld, object? Given)
{
    /// <summary>Where the next page leads back to; <see cref="ScenePrefab.None"/> for the page that is left.</summary>
    public ScenePrefab BackTo { get; init; } = ScenePrefab.None;

    /// <summary>The way back that the next page begins with, for those that are opened past the pages before them.</summary>
    public ScenePrefab[]? Way { get; init; }
}
