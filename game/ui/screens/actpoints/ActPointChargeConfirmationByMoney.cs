/*
 * Supplies the terms for buying points to the window it derives from: the question, the price, the
 * points before and after, and a limit text if needed.
 */
using static Game.UI.Screens.ActPoints.ActPointCharge;

namespace Game.UI.Screens.ActPoints;

/// <summary>Action points for diamonds.</summary>
public sealed class ActPointChargeConfirmationByMoney : ChargeConfirmationByMoney
{
    const string TemplatePath = "UI/Common/Prefabs/ActPointChargeConfirmationByMoney";

    public static ActPointChargeConfirmationByMoney Open() => Open<ActPointChargeConfirmationByMoney>(TemplatePath);

    private protected override Trade Offer(MemberData me)
    {
        me.ReloadActNow();
        // Reaching 1500 exactly is allowed: 1400 points give no limit text, 1401 do.
        return new Trade(
            TextManager.GetFormat(TextId.AP_CHARGE_CONF_MSG_F, MoneyPrice, PointsForMoney), MoneyPrice,
            me.ActNow, me.ActNow + PointsForMoney, me.ActNow + PointsForMoney > MostByMoney ? TextId.AP_CHARGE_LIMIT : null);
    }
}
