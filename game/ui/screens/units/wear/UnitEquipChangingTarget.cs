namespace Game.UI.Screens.Units;

/// <summary>What is worn in a place, and beside it what will be. A tap on that compares the two.</summary>
public sealed class UnitEquipChangingTarget : Component
{
    public CharaEquipListItem Worn = null!, Chosen = null!;

    /// <summary>Stand where there is no piece.</summary>
    public SceneNode BaseHolderLeft = null!, BaseHolderRight = null!;

    public SceneNode Cursor = null!;

    /// <summary>What each skill does is told there.</summary>
    public SkillInfo SkillPanel
    {
        set => Worn.SkillPanel = Chosen.SkillPanel = value;
    }

    public Signal Compared { get; } = new();

    public void Reload(EquipData? worn, EquipData? chosen)
    {
        Show(Worn, BaseHolderLeft, worn);
        Show(Chosen, BaseHolderRight, chosen);
        Cursor.Active = chosen != null;
    }

    protected override void Start() => Chosen.Tapped = _ => Compared.Invoke();

    void Show(CharaEquipListItem card, SceneNode empty, EquipData? piece)
    {
        (card.Node.Active, empty.Active) = (piece != null, piece == null);
        if (piece == null)
            return;
        card.SetData(0, piece, isChosen: false);
        card.EquipTargetIcon.Node.Active = false;
    }
}
