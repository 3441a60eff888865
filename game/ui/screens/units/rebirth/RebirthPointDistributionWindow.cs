/*
 * Lets the player spread a unit's rebirth points over its values, with one RebirthPointGauge for
 * each. Open creates the gauges and then calls Show, which sets them to the steps already taken.
 * Each tap on a gauge comes back through Change, which recounts the points left, updates all
 * gauges and previews the unit. Only Spend talks to the server, and on success it shows the unit
 * anew from Home.
 */
using Game.Net.Api.MyCardj;
using static Game.Data.Model.RebirthConfig;

namespace Game.UI.Screens.Units;

/// <summary>Turns the points of a unit into values. Nothing is spent until the player says so; then it can't be taken back.</summary>
public sealed class RebirthPointDistributionWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/UnitStrongly/RebirthPointDistributionWindow";
    const string GaugePath = "UI/Unit/Prefabs/UnitStrongly/RebirthPointGauge";

    /// <summary>The values in their order on the screen and in the request.</summary>
    static readonly (string Key, TextId Title)[] Values =
    [
        (TypeHP, TextId.HP), (TypeATK, TextId.ATK), (TypeDEF, TextId.DEF), (TypeSPD, TextId.SPD),
        (TypeCRI_PER, TextId.CRI_PER), (TypeCRI_DMG, TextId.CRI_DMG), (TypeMOVE, TextId.MOVE), (TypeCT, TextId.REBIRTH_CT_TITLE),
    ];

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_OVER_REBIRTH_PT_ENH] = TextId.REBIRTH_PT_ERROR_OVER_ENH_CNT,
        [ErrorCode.ERROR_CD_NOT_ENOUGH_REBIRTH_PT] = TextId.REBIRTH_PT_ERROR_NOT_POINT,
        [ErrorCode.ERROR_CD_PARAMS_INVALID] = TextId.REBIRTH_PT_ERROR_FAILURE,
    };

    /// <summary>
    /// Filled once in Open, under the keys of Values; Show, Preview and Spend rely on an entry for
    /// each of them.
    /// </summary>
    readonly Dictionary<string, RebirthPointGauge> gauges = [];
    UICharacter unit = null!;

    public CharStatusIcon CharIcon = null!;
    public Text CharaNameText = null!;
    public UnitAwakening Awakening = null!;
    public UnitStatusPage1 CharaStatus = null!;
    public Text NowPointText = null!;
    public SceneNode GaugPos = null!;

    /// <summary>The player has read that it can't be taken back.</summary>
    public Toggle CheckBox = null!;
    public Button BackBtn = null!, ResetBtn = null!, AllocationBtn = null!;

    /// <summary>
    /// A unit without a record gets a new empty one on each read, so anything written to it would
    /// be lost.
    /// </summary>
    MemberCardRebirth Rebirth => unit.charaData.charaMemberRebirth ?? new();

    bool IsAllocation => gauges.Values.Any(gauge => gauge.FluctuationCnt > gauge.Held);

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public static RebirthPointDistributionWindow Open(UICharacter unit)
    {
        var window = Open<RebirthPointDistributionWindow>(TemplatePath);
        var steps = DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0")!.RebirthParamList;
        foreach (var (key, title) in Values)
        {
            var gauge = window.gauges[key] = Template.Create<RebirthPointGauge>(GaugePath, window.GaugPos);
            // A value without steps in the configuration gets an empty list; its gauge counts as
            // full and its plus button stays off.
            gauge.Init(title, steps.GetValueOrDefault(key) ?? [], window.Change);
        }
        window.Show(unit);
        return window;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        BackBtn.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        // Showing the same unit again puts each gauge back to its held steps.
        ResetBtn.SetButtonOnClick(() => Show(unit));
        AllocationBtn.SetButtonOnClick(() => StartRoutine(Spend()));
        CheckBox.SetToggleOnClick(ShowButtons);
    }

    void Show(UICharacter unit)
    {
        this.unit = unit;
        CharIcon.SetData(0, unit);
        CharaNameText.Value = unit.StatusData.fullName;
        Awakening.UpdateAwakening(unit.charaData.charaMember?.limit_break_num ?? 0);
        foreach (var (key, gauge) in gauges)
            gauge.Refresh(Rebirth.GetEnhCnt(key));
        Change();
    }

    void Change()
    {
        // A gauge's Price covers only the steps beyond the held ones. With 50 points and two
        // wanted steps at 10 and 15, 25 are left. The sum over all gauges must be ready before any
        // plus button is set, since they draw on the same points.
        var left = Rebirth.GetTotalNowPoint - gauges.Values.Sum(gauge => gauge.Price);
        NowPointText.Value = TextManager.GetFormat(TextId.ARENA_RESULT_POINT, left);
        foreach (var gauge in gauges.Values)
            gauge.UpdateButtons(left);
        CharaStatus.HideChanges();
        CharaStatus.UpdateStatus(unit.StatusDataInEquip);
        if (IsAllocation)
            CharaStatus.UpdateUnitAfterStatus(unit.StatusDataInEquip, Preview());
        ShowButtons();
    }

    /// <summary>What the unit would be.</summary>
    CharaStatus Preview()
    {
        // The wanted counts go into clones, so trying them out leaves the unit and its record as
        // they are. SetPartsData takes the whole count, held steps included.
        var (copy, rebirth) = (unit.Clone(), Rebirth.Clone());
        foreach (var (key, gauge) in gauges)
            rebirth.SetPartsData(key, gauge.FluctuationCnt);
        copy.UpdateCharaMomberRebirth(rebirth);
        return copy.StatusDataInEquip;
    }

    void ShowButtons() => (ResetBtn.Interactable, AllocationBtn.Interactable) = (IsAllocation, IsAllocation && CheckBox.IsOn);

    IEnumerator Spend()
    {
        // The request carries only the added steps: 3 held and 5 wanted sends 2, and an untouched
        // value sends 0. After a refusal the gauges keep what was chosen.
        yield return Connection.Change<RebirthPtEnh.Response>(
            answer => RebirthPtEnh.Request.Fetch(answer, unit.MemberId,
                [.. Values.Select(value => new RebirthPtEnh.Request.OpsParameter { key = value.Key, cnt = gauges[value.Key].FluctuationCnt - gauges[value.Key].Held })]),
            out var asked, Refusals);
        if (!asked.HasSucceeded)
            yield break;
        // Consent holds for one spending; the next one needs a new tick.
        CheckBox.IsOn = false;
        Show(Home.HaveUnitList[unit.MemberId]);
    }
}
