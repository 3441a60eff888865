namespace Game.Tools;

/// <summary>What developers' pages are about; the hub has a section for each, in this order.</summary>
public enum ToolGroup
{
    Battle,
    Figures,
    Shows,
    Player,
    Server,
    Checks,
    Prototypes,
}
