namespace Game.UI.Screens.Units;

/// <summary>Somebody who could wear a piece.</summary>
public sealed class EquipTargetCell : Component
{
    public UnitIconController Icon = null!;

    /// <summary>Says that they wear something of this kind already.</summary>
    public SceneNode EquipMark = null!;
}
