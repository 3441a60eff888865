/*
 * Raises levels and evolution points in the draft only; the server hears of them later through the
 * draft's log. Coins come in through BeginHold, ShowPayment and BuyLevel. Materials go through
 * ItemButtonController, which calls Use to take one and then Learned or Ripen with the rising
 * points. Both ways to a level meet in LevelUp, which compares the unit with what Begin
 * remembered.
 */
namespace Game.UI.Screens.Units;

// Levels, for coins or for materials, and what evolutions need.
public sealed partial class UnitStrongly
{
    /// <summary>What the next level still takes; a coin buys a point.</summary>
    public int PointsToNextLevel => Unit.GetNextExp - Card.exp;

    /// <summary>Whether a hold goes on. The last coins are only spent by somebody who presses once more.</summary>
    public bool CanGoOn => !Unit.IsMaxLv && Coins.GetHaveNum() > PointsToNextLevel;

    /// <summary>Whether a press on the great button begins to buy.</summary>
    public bool BeginHold()
    {
        if (NowMode != WorkingMode.Str)
            return false;
        // Materials still being counted are written to the card first, since they can change the
        // price of the level or reach the highest one.
        ItemButtonController.ImmediatelyReflect();
        if (!CanDo(WorkingMode.Str))
            return false;
        Begin();
        return true;
    }

    /// <summary>Shows points that are on their way from the purse to the unit.</summary>
    public void ShowPayment(int points)
    {
        unitStatus.ShowAddedExp(Unit, points);
        coins.Set(Coins.GetHaveNum() - points);
    }

    /// <summary>
    /// ShowPayment changes only what is seen, so giving back means showing the draft's own points
    /// and coins again.
    /// </summary>
    public void GiveBack(float seconds)
    {
        unitStatus.ShowAddedExp(Unit, 0, seconds);
        coins.Show(Coins.GetHaveNum());
    }

    public void ShowGauges() => unitStatus.UpdateExp(Unit, 0);

    public void BuyLevel()
    {
        draft.Log.Add((Learn, ServerConst.ITEM_ID_POINT));
        // The price is worked out from Card.exp, so the coins must go before the points rise. With
        // 30 points of 100 it is 70; the other way round it would be 0.
        Coins.memberItem.item_num -= PointsToNextLevel;
        Card.exp = Unit.GetNextExp;
        LevelUp();
        if (Unit.IsMaxLv)
            ItemButtonController.SetInteractableOfAllItemButton(false);
        ShowDeeds();
    }

    void ShowMaterials(WorkingMode mode)
    {
        if (mode == WorkingMode.Awake)
        {
            ShowAwakeningItems();
            return;
        }
        var element = Unit.StatusData.attribute;
        // An element's four boosts have ids in a row, and elements lie 10 apart: element 2 begins
        // at the first fire id + 10. An unknown element has none, which hides the whole row.
        var materials = mode == WorkingMode.Evo ? EvoBoostIdList : FindBoosts(element);
        var row = ItemButtonController.ButtonList;
        for (var i = 0; i < row.Count; i++)
        {
            row[i].Node.Active = i < materials.Length;
            if (i < materials.Length)
                row[i].SetButtonDisp(draft.Item(materials[i]));
        }
        if (mode == WorkingMode.Str)
            ItemButtonController.Setup((button, points) => Use(materials[button], button, points, Unit.GetMaxLvExp), () => Card.exp, Learned);
        else
            ItemButtonController.Setup((button, points) => Use(materials[button], button, points, Unit.GetNextEvoExp), () => Card.exp_evo, Ripen);
        // Comes after SetButtonDisp, which enables each button by its count alone and would undo
        // this.
        if (mode == WorkingMode.Str ? Unit.IsMaxLv : Unit.IsMaxEvo || Unit.IsMaxEvolutionExp)
            ItemButtonController.SetInteractableOfAllItemButton(false);
    }

    /// <summary>Each element has its own, the smallest first.</summary>
    static int[] FindBoosts(int element) => element is >= (int)ElementAttribute.Type.Fire and <= (int)ElementAttribute.Type.Darkness
        ? [.. Enumerable.Range(ServerConst.ITEM_ID_FIRE_CARD_ENH_S + (element - 1) * 10, 4)]
        : [];

    int Use(int id, int button, int points, int most)
    {
        var item = draft.Item(id);
        // Returning 0 tells the controller that nothing was used, so neither log nor count may
        // change before this point.
        if (item.GetHaveNum() < 1 || points >= most || HoldControl.GetNowLvUpFlg)
            return 0;
        draft.Log.Add((Learn, id));
        ItemButtonController.Spend(button, item);
        return item.GetValue();
    }

    void Learned(int points)
    {
        // The last material may give more than fits: from 990 of 1000, one worth 100 counts
        // towards 1090, but the card stops at 1000.
        Card.exp = Math.Min(points, Unit.GetMaxLvExp);
        if (!Unit.IsMaxLv && Card.exp >= Unit.GetNextExp)
        {
            LevelUp();
            ShowDeeds();
        }
        ShowGauges();
        if (Unit.IsMaxLv)
            ItemButtonController.SetInteractableOfAllItemButton(false);
    }

    void Ripen(int points)
    {
        Card.exp_evo = points;
        ShowGauges();
        if (!Unit.IsMaxEvolutionExp)
            return;
        ItemButtonController.SetInteractableOfAllItemButton(false);
        ShowDeeds();
    }

    /// <summary>From here on changes are counted.</summary>
    void Begin() => before = Unit.StatusDataInEquip;

    void LevelUp()
    {
        // Kept through a whole hold, so the comparison shows the sum of its levels; taken here
        // only if nothing has been remembered yet.
        before ??= Unit.StatusDataInEquip;
        Unit.LvUp();
        unitStatus.UpdateUnitBeforeAndAfterStatus(before, Unit.StatusDataInEquip);
        // Effects that have ended make room first. At the limit the level still counts; only
        // sound, voice and banner are left out.
        lvUpEffects.RemoveAll(effect => effect == null);
        if (lvUpEffects.Count >= MaxLvUpEffectCnt)
            return;
        SoundPlayer.PlaySE(LevelSound);
        page.PlayVoice(LevelVoice);
        lvUpEffects.Add(OneShotBanner.Create<OneShotBanner>(LvupPath, popupTextPos).Play().Node);
    }

    /// <summary>What still rises belongs to the unit before.</summary>
    void ForgetLevelUps()
    {
        foreach (var effect in lvUpEffects)
            effect?.Destroy();
        lvUpEffects.Clear();
    }
}
