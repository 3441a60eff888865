/*
 * Shows a unit's level, exp, evolution, awakenings and two pages of values, and previews changes
 * to them. UpdateUnitStatus draws the plain state and hides any preview; the before-and-after
 * methods write the old values first and then lay the new ones over them. UpdateExp sets the range
 * of the added gauge and empties it, and ShowAddedExp only moves its value, so it relies on that
 * range being set before.
 */
namespace Game.UI.Screens.Units;

/// <summary>
/// How strong a unit is: level and evolution with what is missing, its awakenings, and two pages of values. Changes are
/// shown beside what is.
/// </summary>
public sealed class UnitStatusFrame : Component
{
    public Text chara_name_text = null!;
    public Text lv_text = null!, max_lv_text = null!;
    public UnitAwakening awakening = null!;
    public GuageSlider exp_slider = null!, add_exp_slider = null!, evolution_exp_slider = null!;

    // What is missing to the next step; in its place a mark where there is none.
    public Text ExpText = null!, exp_text = null!, EvoExpText = null!, evolution_exp_text = null!;
    public Image ExpMax = null!, EvoExpMax = null!;

    /// <summary>Takes the place of the evolution in units that have none before them.</summary>
    public SceneNode RebirthObj = null!;

    public Text RebirthCnt = null!, RebirthNowPt = null!;
    public Button ChangePageButton = null!;
    public UnitStatusPage1 StatusPage1 = null!;
    public UnitStatusPage2 StatusPage2 = null!;

    /// <param name="expAnimTime">Seconds in which the gauges fill; 0 for at once.</param>
    public void UpdateUnitStatus(UICharacter data, float expAnimTime = 0)
    {
        StatusPage1.HideChanges();
        chara_name_text.Value = data.StatusDataInEquip.fullName;
        awakening.UpdateAwakening(data.charaData.charaMember?.limit_break_num ?? 0);
        UpdateExp(data, expAnimTime);
        UpdateStatus(data.StatusDataInEquip);
        StatusPage2.SetStatus(data);
    }

    /// <summary>Shows what a unit was, and what it is now.</summary>
    public void UpdateUnitBeforeAndAfterStatus(CharaStatus beforeStatus, UICharacter afterData)
    {
        UpdateExp(afterData, 0);
        UpdateUnitBeforeAndAfterStatus(beforeStatus, afterData.StatusDataInEquip);
    }

    public void UpdateUnitBeforeAndAfterStatus(CharaStatus beforeStatus, CharaStatus afterStatus)
    {
        UpdateStatus(beforeStatus);
        UpdateUnitAfterStatus(beforeStatus, afterStatus);
    }

    /// <summary>
    /// Expects the old values to be on show already, as UpdateStatus writes them; it adds only what
    /// changes.
    /// </summary>
    public void UpdateUnitAfterStatus(CharaStatus beforeStatus, CharaStatus afterStatus)
    {
        StatusPage1.UpdateUnitAfterStatus(beforeStatus, afterStatus);
        // The level has no before and after: the new one replaces the old, and its maximum is
        // coloured only if it rose, as from 40 to 50.
        ShowLevel(afterStatus, isRaised: afterStatus.lv_max > beforeStatus.lv_max);
        // Both gauges need the same range for their fills to be comparable.
        add_exp_slider.SetMinValue(exp_slider.Slider.Min);
        add_exp_slider.SetMaxValue(exp_slider.Slider.Max);
    }

    public void UpdateStatus(CharaStatus status)
    {
        ShowLevel(status, isRaised: false);
        StatusPage1.UpdateStatus(status);
    }

    /// <summary>
    /// The count starts from 1 and includes the new awakening: in a row of 5 lanterns, 6 lights the
    /// first again.
    /// </summary>
    public void StartAwakeLampAnim(int awakeCnt) => awakening.StartAnimation(awakeCnt);

    /// <summary>Shows points that a unit would have beside its own.</summary>
    public void ShowAddedExp(UICharacter data, int points, float seconds = 0)
    {
        // The gauge works in total points, not points within the level: 1200 owned and 100 added
        // set it to 1300.
        add_exp_slider.SetValue((data.charaData.charaMember?.exp ?? 0) + points, seconds);
        exp_text.Value = NumberText.Of(GrowthGauges.ExpToNextLevel(data) - points);
    }

    public void UpdateExp(UICharacter data, float seconds)
    {
        GrowthGauges.ShowLevel(data, exp_slider, null, seconds);
        GrowthGauges.ShowEvolution(data, evolution_exp_slider, null, seconds);
        exp_text.Value = NumberText.Of(GrowthGauges.ExpToNextLevel(data));
        evolution_exp_text.Value = NumberText.Of(GrowthGauges.ExpToNextEvolution(data));
        EnableExpMax(data.IsMaxLv);
        EnableEvoExpMax(GrowthGauges.ExpToNextEvolution(data) == 0);
        add_exp_slider.SetMinValue(data.GetNowLvExp);
        add_exp_slider.SetMaxValue(data.GetNextExp);
        // At its minimum the added gauge is empty until ShowAddedExp fills it.
        add_exp_slider.SetValue(data.GetNowLvExp);
        // Has to come after EnableEvoExpMax, since for a fully evolved unit it switches off both
        // the mark and the text set there.
        ShowRebirth(data);
    }

    protected override void OnCreated() => ChangePageButton.SetButtonOnClick(ChangePage);

    void ChangePage()
    {
        // The second page takes the opposite of the first one's new state, so a click leaves just
        // one of them on, whichever was on before.
        StatusPage1.Node.Active = !StatusPage1.Node.Active;
        StatusPage2.Node.Active = !StatusPage1.Node.Active;
    }

    void ShowLevel(CharaStatus status, bool isRaised)
    {
        lv_text.Value = NumberText.Of(status.lv);
        max_lv_text.Value = "/" + (isRaised ? TextManager.ColoringText(ColorCodeConst.STRING_TEAL, status.lv_max) : status.lv_max);
    }

    void EnableExpMax(bool isMax) => (ExpMax.Enabled, ExpText.Node.Active) = (isMax, !isMax);

    void EnableEvoExpMax(bool isMax) => (EvoExpMax.Enabled, EvoExpText.Node.Active) = (isMax, !isMax);

    void ShowRebirth(UICharacter data)
    {
        RebirthObj.Active = data.IsMaxEvo;
        evolution_exp_slider.Node.Active = !data.IsMaxEvo;
        if (!data.IsMaxEvo)
            return;
        (EvoExpMax.Enabled, EvoExpText.Node.Active) = (false, false);
        RebirthCnt.Value = NumberText.Of(data.GetRebirthCnt);
        RebirthNowPt.Value = NumberText.Of(data.GetTotalMaxRebirthPoint);
    }
}
