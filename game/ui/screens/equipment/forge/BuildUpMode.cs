/*
 * Runs attempts to raise the piece, one from the main button or several from a row button. Both
 * enter Begin, which locks the buttons and hands Try to the forge. Try asks the server for one
 * attempt at a time, lets Home take in the answer and passes the piece from before to ShowResult
 * for comparison. Mana and cost are looked at again before each attempt, so a row can end early.
 */
using Game.Net.Api.Eqj;
using Game.UI.Screens.Offers;

namespace Game.UI.Screens.Equipment;

/// <summary>Raises the piece by a level, if chance will have it: with one try, or with a row of them that can be broken off.</summary>
public sealed class BuildUpMode : ForgeMode
{
    const int MostTries = 20;

    /// <summary>The lengths of the rows. The first one that is too long for the mana at hand takes all of that.</summary>
    static readonly int[] FullCounts = [5, 10, MostTries];

    /// <summary>
    /// Set by the cancel button and read by Try only between attempts, so an attempt already asked
    /// for is still finished and shown.
    /// </summary>
    bool isBrokenOff;

    public Text NowManaText = null!;
    public Text CostManaText = null!;

    /// <summary>One a row.</summary>
    public List<TextAndButton> LvButtons = [];

    public Button CancelButton = null!;
    public Button PremiumPassButton = null!;
    public Text PremiumPassDaysText = null!;

    public override bool IsReady => CountPossible > 0;

    public override string Notice =>
        IsReady ? ""
        : Piece.CanBuildUp ? TextManager.GetFormat(TextId.ITEM_NOTICE_SHORTAGE, TextManager.Get(TextId.ITEM_TYPE_MATERIAL_POINT))
        : TextManager.Get(TextId.EQUIPMENT_BUILDUP_NOTICE_LIMIT);

    public override string? FixedRate => null;

    /// <summary>
    /// Tries that the mana pays for at the present cost, at most MostTries: 1000 mana at a cost of
    /// 300 gives 3. The pattern demands a cost above zero, which also guards the division.
    /// </summary>
    int CountPossible => Piece is { CanBuildUp: true, PieceNum: > 0 and var cost } ? Math.Min(Home.Item.SumMaterialPoint() / cost, MostTries) : 0;

    static MemberBannerShop? PassBanner => MemberBannerBase.FindBannerData(ShopBanner.SHOP_TYPE_UMBRA_PASSPORT_PREMIUM) is { } banner && banner.IsOpened() ? banner : null;

    public override void Show()
    {
        NowManaText.Value = NumberText.Of(Home.Item.SumMaterialPoint());
        CostManaText.Value = NumberText.Of(Piece.PieceNum);
        // LvButtons may not be longer than FullCounts, since LengthOf uses the row as an index
        // into it.
        for (var i = 0; i < LvButtons.Count; i++)
        {
            LvButtons[i].interactable = IsWorthwhile(i);
            LvButtons[i].text = $"{TextManager.Get(TextId.EQUIPMENT_BUILDUP)}\n×{LengthOf(i)}";
        }
        CancelButton.Interactable = false;
        PremiumPassButton.Node.Active = PassBanner != null;
        var pass = DatabaseUser.CreateAsMyAccount().GetOrNull<MemberPassportPremium>(MemberPassportPremium.DataKey);
        PremiumPassDaysText.Value = pass != null && pass.IsValid() ? pass.MakeRemainingTimeText() : "";
    }

    public override void OnMainButton() => Begin(1);

    protected override void OnCreated()
    {
        for (var i = 0; i < LvButtons.Count; i++)
        {
            // Each handler needs its own copy, because a lambda would otherwise see the loop
            // variable's final value. The length is worked out at the tap, from the mana held
            // then.
            var row = i;
            LvButtons[i].SetButtonOnClick(() => Begin(LengthOf(row)));
        }
        CancelButton.SetButtonOnClick(() =>
        {
            isBrokenOff = true;
            CancelButton.Interactable = false;
        });
        PremiumPassButton.SetButtonOnClick(() =>
        {
            if (PassBanner is { } banner)
                ShopPackWindowCanvas.Open(banner, Forge.Show);
        });
    }

    /// <summary>Whether a row brings more tries than the one before it.</summary>
    bool IsWorthwhile(int row) => CountPossible > (row == 0 ? 0 : FullCounts[row - 1]);

    /// <summary>
    /// With 7 tries possible the rows give 5, 7 and 20; the last is not worthwhile and only keeps
    /// its full length as a label.
    /// </summary>
    int LengthOf(int row) => IsWorthwhile(row) ? Math.Min(FullCounts[row], CountPossible) : FullCounts[row];

    void Begin(int count)
    {
        // The rows are still there while the great buttons begin to turn.
        if (Forge.IsBusy)
            return;
        // Try gives back only the pass button; the row buttons stay locked until Show sets them
        // again.
        foreach (var button in LvButtons)
            button.interactable = false;
        MainButton.Interactable = false;
        (CancelButton.Interactable, PremiumPassButton.Enabled) = (count > 1, false);
        Forge.Work(Try(count));
    }

    IEnumerator Try(int count)
    {
        // Without this reset, a row broken off earlier would stop the next one before its first
        // try.
        isBrokenOff = false;
        var (tries, successes) = (0, 0);
        while (tries < count && IsReady && !isBrokenOff)
        {
            yield return Forge.Ask<Enh.Response>(answer => Enh.Request.Fetch(answer, Piece.MemberId), out var asked);
            if (!asked.HasSucceeded)
                break;
            yield return Delay.Seconds(Math.Max(0, asked.Response!.extra.interval_sec));
            // Must be read before Home.Follow takes in the answer, or ShowResult would have no
            // earlier state to compare with.
            var before = Piece;
            Home.Follow(asked.Response);
            tries++;
            successes += asked.Response.extra.result ? 1 : 0;
            ShowResult(before, asked.Response.extra.result);
        }
        // A single try gets no summary, and at the highest level the smith's words from ShowResult
        // are left standing.
        if (tries > 1 && Piece.CanBuildUp)
            Forge.Smith.Say(TextManager.GetFormat(TextId.SMITH_AFTER_ROW, tries, successes));
        PremiumPassButton.Enabled = true;
    }

    /// <summary>What has grown, and the place that has opened for an enchantment, are seen in colour.</summary>
    void ShowResult(EquipData before, bool hasSucceeded)
    {
        var openings = Piece.EnchantList.Select((enchant, place) =>
            new EquipEnchantData(enchant.GetParamType(), enchant.IsEffective() && !before.EnchantList[place].IsEffective() ? 1 : 0)).ToList();
        SoundPlayer.PlaySE(hasSucceeded ? SuccessSound : FailureSound);
        if (hasSucceeded)
            Forge.Smith.Cheer();
        else
            Forge.Smith.Comfort();
        // Reaching the highest level takes precedence over a newly opened enchantment.
        if (!Piece.CanBuildUp)
            Forge.Smith.Say(TextManager.Get(TextId.SMITH_HIGHEST));
        else if (openings.Exists(opening => opening.GetValue() > 0))
            Forge.Smith.Say(TextManager.Get(TextId.SMITH_NEW_ENCHANTMENT));
        Forge.ShowAroundPiece(hasSucceeded ? "EquipEffect" : "EquipSmoke");
        Forge.ShowResult(hasSucceeded, Piece.BuildUpNum);
        // SetData has to come first, because it sets the enchantment lines back to their plain
        // colours and would wipe what LookUpChanging shows.
        Forge.Status.SetData(Piece);
        Forge.Status.LookUpChanging(
            EquipDataComputer.MakeStatusOfInitialPlusBuildUp(Piece) - EquipDataComputer.MakeStatusOfInitialPlusBuildUp(before), openings);
        NowManaText.Value = NumberText.Of(Home.Item.SumMaterialPoint());
        CostManaText.Value = NumberText.Of(Piece.PieceNum);
        Forge.ShowRate();
    }
}
