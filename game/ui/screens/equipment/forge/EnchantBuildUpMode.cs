/*
 * Shows how often the piece has been strengthened and a button for each enchantment, and has the
 * server strengthen the chosen one. The forge calls Show, then asks IsReady and Notice to set the
 * great button and the notice; choosing an effect only asks IsReady again. OnMainButton hands
 * Strengthen to Forge.Work, which locks the page until the last step and then shows all modes
 * anew.
 */
using Game.Net.Api.Eqj;

namespace Game.UI.Screens.Equipment;

/// <summary>Strengthens one of the piece's enchantments with stones of its kind.</summary>
public sealed class EnchantBuildUpMode : ForgeMode
{
    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_OVER_LIMIT_COUNT] = TextId.ENCHANT_MAX_BUILDUP,
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ENCHANT_BUILDUP_NOT_INFUSION,
        [ErrorCode.ERROR_CD_NOT_OPEN_ENCHANT] = TextId.ENCHANT_BUILDUP_NOT_ENCHANT,
    };

    public Text EnchantBuildUpCnt = null!;

    /// <summary>In the order of the places.</summary>
    public List<EffectButton> EnchantButtons = [];

    /// <summary>
    /// Looks only at the choice. Missing stones come to light when the server refuses, and Refusals
    /// has the words for that.
    /// </summary>
    public override bool IsReady => EnchantButtons.Exists(button => button.IsChosen);

    public override string Notice =>
        !Piece.EnchantAny ? TextManager.Get(TextId.ENCHANT_BUILDUP_NOT_ENCHANT).Replace("\n", "")
        : IsAtHighest ? TextManager.Get(TextId.ENCHANT_MAX_BUILDUP)
        : "";

    bool IsAtHighest => Piece.EnchantBuildUpAllCnt >= Piece.EnchantBuildUpMaxCnt;

    public override void Show()
    {
        EnchantBuildUpCnt.Value = WriteCount(Piece.EnchantBuildUpAllCnt, Piece.EnchantBuildUpMaxCnt);
        for (var i = 0; i < EnchantButtons.Count; i++)
            EnchantButtons[i].SetEffect(Piece.EnchantList[i], isOpen: !IsAtHighest);
    }

    public override void OnMainButton()
    {
        // The request counts places from 1: the second button has index 1 and asks for place 2.
        Forge.Work(Strengthen(EnchantButtons.FindIndex(button => button.IsChosen) + 1));
    }

    protected override void OnCreated()
    {
        foreach (var button in EnchantButtons)
            button.Chosen.Add(() => MainButton.Interactable = IsReady);
    }

    IEnumerator Strengthen(int place)
    {
        foreach (var button in EnchantButtons)
            button.Close();
        // Piece is looked up anew at each read, so the old enchantments must be fetched before
        // Home.Follow takes in the answer; DiffEnchant needs both.
        var before = Piece.EnchantList;
        yield return Forge.Ask<EnchantEnh.Response>(answer => EnchantEnh.Request.Fetch(answer, Piece.MemberId, place), out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        yield return Delay.Seconds(SecondsOfWork);
        Home.Follow(asked.Response!);
        SoundPlayer.PlaySE(SuccessSound);
        Forge.Smith.Cheer();
        Forge.Status.SetData(Piece);
        Forge.Status.DiffEnchant(before, Piece.EnchantList);
        Show();
        yield return Forge.ShowResult(hasSucceeded: true, Piece.EnchantBuildUpAllCnt);
    }
}
