/*
 * Carries out the two steps that need the server's answer at once. DoEvolve and DoAwaken put the
 * price to the player, and Grow does the rest: it settles what is being counted, sends the draft's
 * log with the step as its newest entry, and then celebrates or goes back to the unit as Home has
 * it.
 */
using Game.UI.Screens.Items;
using static Game.UI.Screens.Items.ItemUsageConfirmationWindow;

namespace Game.UI.Screens.Units;

// Evolution and awakening: asked for, told to the server with all that was used before, and shown.
public sealed partial class UnitStrongly
{
    const string EvolutionScript = "Evolution/EvolutionProduction", AwakeningScript = "Awake/AwakeProduction";

    void ShowAwakeningItems()
    {
        var row = ItemButtonController.ButtonList;
        for (var i = 0; i < row.Count; i++)
            row[i].Node.Active = i < 2;
        var (stones, book) = (Unit.SummonStoneData!, Home.Item.GetAwakeningData()!);
        row[0].SetButtonDisp(stones, Unit.GetPieceNum, () => StartRoutine(DoAwaken(withBook: false)));
        // Overrides what SetButtonDisp set: holding a few stones isn't enough for the price.
        row[0].Interactable = Unit.IsSummon;
        row[1].SetButtonDisp(book, onTap: () => StartRoutine(DoAwaken(withBook: true)));
        row[1].Interactable = !Unit.IsMaxAwakening && book.GetHaveNum() > 0;
        // Without a use function the controller ignores holds; these two buttons work by their
        // taps.
        ItemButtonController.Setup(null, () => 0, _ => { });
    }

    IEnumerator DoEvolve()
    {
        // Below zero the same window offers the shop instead: 8000 coins at rarity 2, where 10000
        // are due, leave -2000.
        var left = Coins.GetHaveNum() - UseCoins[Unit.StatusData.rare];
        var question = ItemUsageConfirmationWindow.Create();
        question.Open(
            TextManager.Get(left < 0 ? TextId.UNIT_STRONGLY_NOT_SATISFIED_COIN : TextId.UNIT_STRONGLY_EVOLVE_CONFIRMATION),
            left < 0 ? ButtonMode.GOTO_SHOP : ButtonMode.DEFAULT, new([Coins], [left]));
        yield return question;
        if (question.IsAccepted && left < 0)
            ChangeScenePrefabController.Instance!.ChangeScene(ChangeScenePrefabController.ScenePrefab.Shop);
        else if (question.IsAccepted)
            yield return Grow(Evolve, 0, EvolutionScript, EvolutionVoice);
    }

    IEnumerator DoAwaken(bool withBook)
    {
        var book = Home.Item.GetAwakeningData()!;
        // The highest awakening ends both ways; the count of books matters only when one is to be
        // used.
        if (withBook && book.GetHaveNum() < 1 || Unit.IsMaxAwakening)
            yield break;
        var price = withBook ? new ConfirmationWindowData([book], [book.GetHaveNum() - 1]) : SummonStones.PriceOf(Unit)!;
        var question = ItemUsageConfirmationWindow.Create();
        question.Open(TextManager.GetFormat(TextId.UNIT_STRONGLY_AWAKE_CONFIRMATION, price.dataList[0].GetName()), ButtonMode.DEFAULT, price);
        yield return question;
        if (question.IsAccepted)
            yield return Grow(Awaken, withBook ? ServerConst.ITEM_ID_AWAKE : 0, AwakeningScript, AwakeningVoice);
    }

    IEnumerator Grow(int step, int item, string script, int voice)
    {
        // Must come before the old status is taken and the step is logged, because it can still
        // add points or a paid level to the draft.
        yield return Settle();
        var old = Unit.StatusDataInEquip;
        draft.Log.Add((step, item));
        yield return Send(out var sent);
        var unit = Home.HaveUnitList[Unit.MemberId];
        if (!sent.HasSucceeded)
        {
            // Opening again replaces the draft, so everything used since the last answer is given
            // back on the board.
            Open(unit, isAnother: false);
            yield break;
        }
        yield return page.Celebrate(script, () =>
        {
            // Comes first, because Card, ShowDeeds and ShowMaterials read the draft, which until
            // now holds the unit from before the step.
            Renew(unit);
            page.PlayVoice(voice);
            unitStatus.UpdateUnitBeforeAndAfterStatus(old, unit);
            if (step == Awaken)
                unitStatus.StartAwakeLampAnim(Card.limit_break_num);
            page.unitImage.UpdateRare(unit.StatusData.rare);
            ShowDeeds();
            ShowMaterials(NowMode);
        });
        if (sent.Response!.extra is { max_rare_reward.Count: > 0 } reward)
            MaxRareRewardWindow.Open(unit, reward.max_rare_reward);
    }
}
