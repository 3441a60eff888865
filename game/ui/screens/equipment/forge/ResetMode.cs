/*
 * Has the server replace the piece's enchantments, for a price in stones, after the player has
 * confirmed it. OnMainButton asks the question outside Forge.Work, so the page is locked only once
 * the player accepts and Undo begins. Undo sends the request, takes in the answer and only then
 * reads Piece again to show the new enchantments.
 */
using Game.Net.Api.Eqj;
using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Equipment;

/// <summary>Undoes the piece's enchantments, and lets chance choose new ones. That can't be taken back, and only be done some times.</summary>
public sealed class ResetMode : ForgeMode
{
    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ENCHANT_BUILDUP_NOT_INFUSION,
        [ErrorCode.ERROR_CD_OVER_LIMIT_COUNT] = TextId.ENCHANT_MAX_RESET,
    };

    public Text ResetCnt = null!;
    public PictureSlot InfusionIcon = null!;
    public Text InfusionText = null!;

    public override bool IsReady => Notice == "";

    /// <summary>
    /// The first reason that holds is told, and IsReady follows from it: with 3 of 3 resets used
    /// and too few stones, the limit is named. The server may still refuse, which Refusals puts
    /// into words.
    /// </summary>
    public override string Notice =>
        !Piece.EnchantAny ? TextManager.Get(TextId.ENCHANT_RESET_NOT_RESET)
        : Piece.ResetCnt >= Piece.ResetMaxCnt ? TextManager.Get(TextId.ENCHANT_MAX_RESET)
        : Stones.GetHaveNum() < Piece.ResetItemUseCnt ? TextManager.Get(TextId.ENCHANT_BUILDUP_NOT_INFUSION)
        : "";

    ItemData Stones => Home.Item.SelectById(Piece.ResetItemId)!;

    public override void Show()
    {
        ResetCnt.Value = WriteCount(Piece.ResetCnt, Piece.ResetMaxCnt);
        InfusionIcon.Show(Stones.IconPath);
        InfusionText.Value = WriteHeld(Stones.GetHaveNum(), Piece.ResetItemUseCnt);
    }

    public override void OnMainButton() => StartRoutine(Ask());

    IEnumerator Ask()
    {
        var question = Create();
        // With 2 of 5 resets used, the window is given 3 and 2.
        var left = Piece.ResetMaxCnt - Piece.ResetCnt;
        TransitionText.Create(question.ItemGrid).SetData(TextManager.Get(TextId.ENCHANT_BUILDUP_RESIDUE), left, left - 1);
        question.Open(
            TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, Piece.FullName) + TextManager.Get(TextId.ENCHANT_RESET_CHECK),
            ButtonMode.DEFAULT, new([Stones], [Stones.GetHaveNum() - Piece.ResetItemUseCnt]));
        question.SetChecBoxActive(true, TextManager.Get(TextId.ENCHANT_RESET));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        Forge.Work(Undo());
    }

    IEnumerator Undo()
    {
        yield return Forge.Ask<Reset.Response>(answer => Reset.Request.Fetch(answer, Piece.MemberId), out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        yield return Delay.Seconds(SecondsOfWork);
        Home.Follow(asked.Response!);
        SoundPlayer.PlaySE(SuccessSound);
        Forge.Smith.Cheer();
        // Not waited for, so the circle plays along with ShowReset, which holds up the next steps
        // until it is over.
        Forge.ShowAroundPiece("ResetCircle");
        yield return Forge.ShowReset();
        Forge.Status.SetData(Piece);
        Forge.Status.LookUpChanging(Equip.VariableParameter.Zero, [.. Piece.EnchantList.Select(enchant => new EquipEnchantData(enchant.GetParamType(), value: 1))]);
    }
}
