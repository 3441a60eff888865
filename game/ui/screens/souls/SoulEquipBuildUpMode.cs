using Game.UI.Screens.Equipment;
using Game.UI.Screens.Units;

namespace Game.UI.Screens.Souls;

/// <summary>The forge for soul equipment, which is strengthened by other means than the rest.</summary>
public sealed class SoulEquipBuildUpMode : ForgeBoard
{
    public SoulEqBuildUp SoulEqBuildUp = null!;

    /// <summary>The stones that stand for those of any unit.</summary>
    public StoneCnt StoneCnt = null!;

    public override void Open(EquipBasePage page, EquipData piece)
    {
        StoneCnt.SetStoneCnt(piece.Rare);
        SoulEqBuildUp.HideObjs.AddRange([StoneCnt.Node, page.BackButton]);
        SoulEqBuildUp.Strengthened = (next, gains) =>
        {
            page.Status.SetData(next);
            page.Status.LookUpChanging(gains, []);
            StoneCnt.SetStoneCnt(next.Rare);
        };
        SoulEqBuildUp.Open((SoulEquipData)piece);
    }
}
