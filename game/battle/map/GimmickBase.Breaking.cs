namespace Game.Battle.Map.Gimmick;

// Who may break it.
public abstract partial class GimmickBase
{
    /// <summary>The sides whose units can hit it.</summary>
    public Character.FACTION Breakable { get; set; }

    public bool IsBreakable(Character unit) => unit.IsMyFaction(Breakable);
}
