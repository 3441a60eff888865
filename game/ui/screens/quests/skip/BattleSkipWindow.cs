using Game.UI.Screens.Shops;

namespace Game.UI.Screens.Quests;

/// <summary>Asks how often a stage is to be won without a battle, as far as tickets, action points, plays and space allow.</summary>
public sealed class BattleSkipWindow : GameWindow
{
    public const int TicketId = 6301;

    const string TemplatePath = "UI/Quest/Prefabs/BattleSkip/BattleSkipWindow";
    const int MostAtOnce = 20;

    int pointsEach;
    int plays;

    public ActPointNumberChanger Number = null!;
    public Button ResetBtn = null!, MaxBtn = null!;
    public DiffText TicketCnt = null!, APCnt = null!, EquipCnt = null!;
    public Button TicketBtn = null!;
    public Text WarningText = null!;
    public Button OkBtn = null!, CancelBtn = null!;

    /// <summary>How often; 0 as long as the player has not agreed.</summary>
    public int Runs { get; private set; }

    static int Tickets => DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(TicketId)?.GetHaveNum() ?? 0;

    /// <param name="pointsEach">The action points of a run.</param>
    /// <param name="plays">How often the stage may still be played, -1 for any number of times.</param>
    public static BattleSkipWindow Open(int pointsEach, int plays)
    {
        var window = Open<BattleSkipWindow>(TemplatePath);
        (window.pointsEach, window.plays) = (pointsEach, plays);
        return window;
    }

    protected override void Start()
    {
        ResetBtn.SetButtonOnClick(() => Number.ChangeNum(-MostAtOnce));
        MaxBtn.SetButtonOnClick(() => Number.ChangeNum(MostAtOnce));
        TicketBtn.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.BATTLE_SKIP, Show));
        CancelBtn.SetButtonOnClick(Close);
        OkBtn.SetButtonOnClick(() =>
        {
            Runs = Number.Num;
            Close();
        });
        Show();
    }

    void Show()
    {
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        var (most, reason) = FindMost(me);
        WarningText.Value = reason is { } text ? TextManager.Get(text) : "";
        OkBtn.Interactable = most > 0;
        EquipCnt.SetText($"{me.EquipNum}", me.IsOverLimitNumOfEquipment() ? TextManager.ColoringText(ColorCodeConst.STRING_RED, me.EquipNumMax) : $"{me.EquipNumMax}");
        Number.Setup(1, min: Math.Min(1, most), most, count => ShowResult(me, count));
        ShowResult(me, Number.Num);
    }

    /// <summary>With what keeps the player from even one run.</summary>
    (int Most, TextId? Reason) FindMost(MemberData me)
    {
        if (plays == 0)
            return (0, TextId.BATTLE_SKIP_ERROR_NOT_TRY_COUNT);
        if (me.IsOverLimitNumOfEquipment())
            return (0, TextId.BATTLE_SKIP_ERROR_MAX_EQUIP);
        if (Tickets == 0)
            return (0, TextId.BATTLE_SKIP_ERROR_NOT_TICKET);
        var payable = pointsEach > 0 ? me.ActNow / pointsEach : MostAtOnce;
        var most = new[] { MostAtOnce, Tickets, payable, plays < 0 ? MostAtOnce : plays }.Min();
        return (most, most > 0 ? null : TextId.BATTLE_SKIP_ERROR_NOT_AP);
    }

    void ShowResult(MemberData me, int count)
    {
        TicketCnt.SetText(NumberText.Of(Tickets), CountChange.WriteNext(Tickets, Tickets - count));
        APCnt.SetText(NumberText.Of(me.ActNow), CountChange.WriteNext(me.ActNow, me.ActNow - count * pointsEach));
    }
}
