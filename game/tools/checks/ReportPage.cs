/*
 * Runs small checks on demand and writes what they find to the form, with a circle for right and a
 * red cross for wrong. Start binds a button to each check; the checks share no changing state, so
 * they can run in any order and be repeated. Expected values stand in the tables and constants at
 * the top, while the clock checks measure against Now, which needs a living ServerSyncTime.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text;
using BattleAnswer = Game.Net.Api.Battlej.Result.Response;

namespace Game.Tools;

/// <summary>Tries rules that no screen shows by themselves: clocks, how records are read, and what campaigns make of costs and dates.</summary>
public sealed class ReportPage() : ToolPage(ToolGroup.Checks, "規則")
{
    const string DateForm = "yyyy-MM-dd HH:mm:ss";
    const string AnswerPath = "TextData/battle-result";
    const int Rounds = 1000;

    /// <summary>
    /// Numbers are written as text here, save for price, so a read must turn "111" into 111.
    /// </summary>
    const string WholeCard =
        """{"id":"49","m_card_id":"1001011","rare":"1","attribute":"1","lv":"1","lv_max":"111","exp":"11","exp_evo":"11","limit_break_num":"1","created":"1111-11-11 11:11:11","acommands":["1","1","1"],"pcommands":["1","1","1"],"price":1}""";

    /// <summary>
    /// Names neither rare, lv_max, pcommands nor price: ReadCards expects these to keep 1, 111, 1
    /// and 1, while lv goes from 1 to 9 and exp from 11 to 99.
    /// </summary>
    const string PartOfCard =
        """{"id":"49","m_card_id":"1001011","lv":"9","exp":"99","exp_evo":"99","limit_break_num":"9","created":"9999-99-99 99:99:99","acommands":["9","9","9"]}""";

    /// <summary>By the campaign's rate in percent: what a stage costs, and what it costs then.</summary>
    static readonly (int Rate, (int Before, int After)[] Costs)[] Campaigns =
    [
        (50, [.. Enumerable.Range(1, 30).Concat(Enumerable.Range(51, 10)).Concat(Enumerable.Range(101, 10)).Select(cost => (cost, (cost + 1) / 2)), .. Enumerable.Range(-10, 11).Select(cost => (cost, 0))]),
        (20, [.. Enumerable.Range(1, 20).Select(cost => (cost, (cost + 4) / 5))]),
        (100, [.. Enumerable.Range(1, 10).Select(cost => (cost, cost))]),
        (200, [.. Enumerable.Range(1, 10).Select(cost => (cost, 2 * cost))]),
        (-50, [.. Enumerable.Range(1, 10).Select(cost => (cost, 0))]),
    ];

    /// <summary>In hours from now.</summary>
    static readonly (double From, double To, bool IsOpen)[] Periods =
        [(-48, 48, true), (-0.25, 0.01, true), (-9000, 9000, true), (24, 720, false), (-720, -480, false)];

    static DateTime Now => ServerSyncTime.Instance!.DateTimeNow;

    protected override void Start()
    {
        Form.Actions(("時鐘", TellTime), ("讀取紀錄", ReadCards), ("讀取回應", ReadAnswer));
        Form.Actions(("活動費用", CheckCosts), ("活動期間", CheckPeriods));
    }

    static string Mark(bool isRight) => isRight ? "○" : "<color=#ff7a66>╳</color>";

    void TellTime()
    {
        var (device, unix, text) = (DateTime.Now, UnixTime.Now, Now.ToString(DateForm, CultureInfo.InvariantCulture));
        var player = MemberData.CreateMine();
        Form.Tell($"# DateTime\nnow {device}\nutc {device.ToUniversalTime()}");
        Form.Tell($"# UnixTime\n{unix}\n{Mark(UnixTime.FromDateTime(UnixTime.FromUnixTime(unix)) == unix)} {UnixTime.FromUnixTime(unix)}");
        // Formatting cuts off fractions of a second, so 12:00:05.7 comes back as 12:00:05; hence
        // the test is for not later than Now, not for equality.
        Form.Tell($"# ServerSyncTime\n{ServerSyncTime.Instance!.UnixTimeNow}\n{Mark(DateTime.ParseExact(text, DateForm, CultureInfo.InvariantCulture) <= Now)} {text}");
        Form.Tell($"# ActPoint\nfull {player.MakeActPointFullChargeTime()}\nspan {player.MakeActPointFullChargeTimeSpan(Now)}");
    }

    /// <summary>What a part of a record doesn't name stays as it was.</summary>
    void ReadCards()
    {
        var card = RecordJson.Read<MemberCard>(WholeCard);
        // The watch starts after the first read, so the seconds are the total of the 1000
        // overwrites, not the time of one.
        var watch = Stopwatch.StartNew();
        for (var i = 0; i < Rounds; i++)
            RecordJson.Overwrite(card, PartOfCard);
        var seconds = watch.Elapsed.TotalSeconds;
        Form.Tell($"# MemberCard\n{Mark(card is { lv: 9, exp: 99, acommands: [9, ..] })} lv {card.lv}\n{Mark(card is { lv_max: 111, rare: 1, pcommands: [1, ..], price: 1 })} lv_max {card.lv_max}\n{Rounds} × {seconds:0.0000}s");
    }

    /// <summary>A stored answer to a battle still brings all that stands in it.</summary>
    void ReadAnswer()
    {
        var answer = new BattleAnswer();
        answer.Read(Encoding.UTF8.GetBytes(Live.Resources.Load<TextResource>(AnswerPath)!.Text));
        (string Name, int Found, int Written)[] parts =
        [
            ("t_members", answer.Get(ApiResponse.Members).Count, 1), ("t_member_items", answer.Get(ApiResponse.Items).Count, 3),
            ("t_member_cards", answer.Get(ApiResponse.Cards).Count, 5), ("t_member_eqs", answer.Get(ApiResponse.Equips).Count, 1),
            ("t_member_stage", answer.Get(ApiResponse.Stages).Count, 1), ("before_cards", answer.extra.before_cards.Count, 5),
            ("first_clear_stage_reward_items", answer.extra.first_clear_stage_reward_items.Count, 1), ("drop_reward_items", answer.extra.drop_reward_items.Count, 1),
        ];
        // A part is right when its count equals the one written beside it, so those numbers must
        // change along with the stored answer.
        Form.Tell($"# battlej/result\n{string.Join('\n', parts.Select(part => $"{Mark(part.Found == part.Written)} {part.Name} {part.Found}"))}");
    }

    /// <summary>
    /// Expected costs are rounded up: at rate 50 a cost of 7 becomes (7 + 1) / 2 = 4, at rate 20 it
    /// becomes (7 + 4) / 5 = 2. Costs from -10 to 0 at rate 50, and each cost at rate -50, must
    /// come to 0.
    /// </summary>
    void CheckCosts()
    {
        foreach (var (rate, costs) in Campaigns)
        {
            // Keeps the failing pairs; each is printed as the cost and the expected result, such
            // as (7, 4).
            var wrong = costs.Where(cost => QuestCampaignHandler.CalcRateAppliedAp(cost.Before, new QuestCampaign { rate = rate }) != cost.After).ToList();
            Form.Tell($"{Mark(wrong.Count == 0)} rate = {rate}：{costs.Length} {string.Join(' ', wrong)}");
        }
    }

    /// <summary>
    /// Periods are laid around the present moment: -0.25 to 0.01 runs from fifteen minutes ago to
    /// 36 seconds ahead, which tests a campaign about to close.
    /// </summary>
    void CheckPeriods()
    {
        foreach (var (from, to, isOpen) in Periods)
        {
            var campaign = new QuestCampaign { date_from = Write(from), date_to = Write(to) };
            Form.Tell($"{Mark(campaign.IsOpened() == isOpen)} {campaign.date_from} ~ {campaign.date_to} {(campaign.IsOpened() ? "進行中" : "-")}");
        }

        static string Write(double hours) => Now.AddHours(hours).ToString(DateForm, CultureInfo.InvariantCulture);
    }
}
