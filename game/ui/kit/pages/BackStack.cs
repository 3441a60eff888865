using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Kit;

/// <summary>The pages that lie behind the present one. At its end is always the home page.</summary>
sealed class BackStack
{
    readonly List<ScenePrefab> ids = [ScenePrefab.Home];

    public ScenePrefab Top => ids.Count == 0 ? ScenePrefab.Home : ids[^1];

    /// <summary>The same page is never there twice in a row.</summary>
    public void Push(ScenePrefab id)
    {
        if (ids.Count == 0 || Top != id)
            ids.Add(id);
    }

    public void Pop()
    {
        if (ids.Count > 0)
            ids.RemoveAt(ids.Count - 1);
    }

    public void Reset(params IEnumerable<ScenePrefab> way)
    {
        ids.Clear();
        ids.Add(ScenePrefab.Home);
        foreach (var id in way)
            Push(id);
    }
}
