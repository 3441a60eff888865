namespace Game.UI.Screens.Equipment;

/// <summary>Keeps a piece from being sold. The server is told without waiting for its answer.</summary>
public sealed class EquipLockStatusSwitcher : Component
{
    const int Equipment = 1, SoulEquipment = 2;

    public Toggle Switch = null!;

    EquipData? equipData;

    /// <summary>Told after every tap, with the piece and whether it is locked now.</summary>
    public Action<EquipData, bool>? actionOnChangeStatus { get; set; }

    public EquipData? GetEquipData() => equipData;

    /// <summary>Without a piece there is no switch.</summary>
    public void Setup(EquipData? piece)
    {
        equipData = piece;
        SetVisible(piece != null);
        Switch.IsOn = piece is { LockStatus: Equip.Locked };
    }

    public void SetVisible(bool isShown) => Node.Active = isShown;

    public void ChangeLockStatusWithAPI(bool isLocked)
    {
        if (equipData is not { } piece)
            return;
        var status = isLocked ? Equip.Locked : Equip.Unlocked;
        Net.Api.Eqj.Lock.Request.Fetch(piece.MemberId, status, piece.IsSoulEquip ? SoulEquipment : Equipment);
        piece.SetLockStatus(status);
    }

    protected override void OnCreated() => Switch.SetToggleOnClick(OnClickedSwitch);

    void OnClickedSwitch()
    {
        if (equipData is not { } piece)
            return;
        ChangeLockStatusWithAPI(Switch.IsOn);
        actionOnChangeStatus?.Invoke(piece, Switch.IsOn);
    }
}
