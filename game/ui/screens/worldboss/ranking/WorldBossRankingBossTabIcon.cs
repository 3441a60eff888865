namespace Game.UI.Screens.WorldBoss;

/// <summary>A boss whose ranking can be looked at.</summary>
public sealed class WorldBossRankingBossTabIcon : Component
{
    public Toggle Toggle = null!;
    public UnitIconController iconParent = null!;

    public void SetData(int bossCard)
    {
        iconParent.UpdateItem(UICharacter.CreateForShow(bossCard));
        iconParent.HideLabel();
    }
}
