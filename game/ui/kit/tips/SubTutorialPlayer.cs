using static Game.UI.Kit.TutorialTipsCanvas;

namespace Game.UI.Kit;

/// <summary>Explains a feature when the player first comes to it, and whenever the player asks.</summary>
public static class SubTutorialPlayer
{
    /// <summary>Whether nobody has read them yet. What is closed needs no explanation.</summary>
    public static bool ShouldPlay(Category category) =>
        !(category is Category.CharaDetails or Category.ChangeSoulEquip or Category.SoulEquip && SealedData.ShouledSealeSoulEquip())
        && !MemberAchievement.Instance.IsFinishedSubTutorial((int)category);

    /// <summary>Returns when the player has closed them; at once where nothing is to be told.</summary>
    public static IEnumerator PlayIfNeeded(Category category)
    {
        if (ShouldPlay(category))
            yield return Play(category);
    }

    /// <param name="only">The numbers of the pages that are shown; without them all are.</param>
    public static IEnumerator Play(Category category, IEnumerable<int>? only = null) => Show(category, only);
}
