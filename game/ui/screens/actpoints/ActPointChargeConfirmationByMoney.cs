using Game.Data.DataGroup;
using static Game.UI.ActPointCharge;

namespace Game.UI;

/// <summary>Action points for diamonds.</summary>
public sealed class ActPointChargeConfirmationByMoney : ChargeConfirmationByMoney
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeConfirmationByMoney";

    public static ActPointChargeConfirmationByMoney Open() => Open<ActPointChargeConfirmationByMoney>(TemplatePath);

    private protected override Trade Offer(MemberData me)
    {
        me.ReloadActNow();
        return new Trade(
            TextManager.GetFormat(TextId.AP_CHARGE_CONF_MSG_F, MoneyPrice, PointsForMoney), MoneyPrice,
            me.ActNow, me.ActNow + PointsForMoney, me.ActNow + PointsForMoney > MostByMoney ? TextId.AP_CHARGE_LIMIT : null);
    }
}
