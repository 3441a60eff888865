namespace Game.UI.Screens.WorldBoss;

/// <summary>A face in the log; who fell lies in the dark.</summary>
public sealed class WorldBossBattleLogUnitIcon : Component
{
    public UnitIconController UnitIcon = null!;
    public SceneNode DeadMark = null!;

    public void Setup(int unitId, int rare, bool isDown)
    {
        var unit = UICharacter.CreateForShow(unitId, rare);
        UnitIcon.Node.Active = unit != null;
        UnitIcon.UpdateItem(unit);
        UnitIcon.HideLabel();
        DeadMark.Active = isDown;
    }
}
