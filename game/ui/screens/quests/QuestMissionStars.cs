namespace Game.UI.Screens.Quests;

/// <summary>The stars for a stage's missions.</summary>
public sealed class QuestMissionStars : Component
{
    /// <summary>What is seen of each star that was won.</summary>
    public List<SceneNode> Lit = [];

    /// <param name="won">Numbers of missions, from 1 on.</param>
    public void Show(IReadOnlyList<int> won)
    {
        for (var i = 0; i < Lit.Count; i++)
            Lit[i].Active = won.Contains(i + 1);
    }
}
