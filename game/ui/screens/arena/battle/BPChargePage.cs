using Game.Net.Api.Shopj;
using Game.UI.Screens.ActPoints;

namespace Game.UI.Screens.Arena;

/// <summary>How many battle points there are, and what brings them back.</summary>
public sealed class BPChargePage : ChargePage
{
    const string TemplatePath = "UI/Arena/Prefabs/BPChargeCanvas";

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_NOT_OPENED_ARENA] = TextId.BP_NOT_OPENED_ARENA,
        [ErrorCode.ERROR_CD_BP_IS_FULL] = TextId.AP_CHARGE_FULL_CHARGED,
        [ErrorCode.ERROR_CD_BP_RECOVER_MAX] = TextId.BP_REST_BP,
    };

    public Text NowBP = null!;

    /// <summary>Told when all points are there again.</summary>
    public Signal Charged { get; } = new();

    public static BPChargePage Open() => Open<BPChargePage>(TemplatePath);

    private protected override IEnumerable<ActPointOffer> ListOffers() =>
    [
        OfferDiamonds(
            TextManager.GetFormat(TextId.BP_CHARGE_ITEM_DESC_F, MemberData.CreateMine().BpMax), BPChargeConfirmationByMoney.Open, Pay),
    ];

    protected override void ShowPoints(MemberData me)
    {
        me.ReloadBpNow();
        NowBP.Value = TextManager.GetFormat(TextId.SLASH1, me.BpNow, me.BpMax);
    }

    IEnumerator Pay()
    {
        yield return Connection.Change<RecoveryBp.Response>(RecoveryBp.Request.Fetch, out _, Refusals);
        // A refusal may mean that the points are there already.
        Reload();
        Charged.Invoke();
    }
}
