/*
 * Offers a full set of battle points for 100 diamonds, on top of those that are left.
 */
using Game.UI.Screens.ActPoints;

namespace Game.UI.Screens.Arena;

/// <summary>All battle points for diamonds, once none are left.</summary>
public sealed class BPChargeConfirmationByMoney : ChargeConfirmationByMoney
{
    const string TemplatePath = "UI/Arena/Prefabs/BPChargeConfirmationByMoney";
    const int Price = 100;

    public static BPChargeConfirmationByMoney Open() => Open<BPChargeConfirmationByMoney>(TemplatePath);

    private protected override Trade Offer(MemberData me)
    {
        me.ReloadBpNow();
        // With a maximum of 5, none left goes from 0 to 5 without a further text; 2 left go to 7,
        // with BP_CHARGE_REST.
        return new Trade(
            TextManager.GetFormat(TextId.BP_CHARGE_CONF_MSG_F, Price, me.BpMax), Price,
            me.BpNow, me.BpNow + me.BpMax, me.BpNow > 0 ? TextId.BP_CHARGE_REST : null);
    }
}
