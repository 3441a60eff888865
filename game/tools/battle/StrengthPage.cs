/*
 * Ranks commands in a table by a CommandStrength worked out for the chosen level. Start gathers
 * the commands once from the database; a change of any choice or of the level runs Show, which
 * filters, weighs, sorts and marks them afresh and replaces the rows that the table reads.
 */
namespace Game.Tools;

/// <summary>Which command is too strong? All of them by what they are worth, without a battle; what stands far above the others is red.</summary>
public sealed class StrengthPage() : ToolPage(ToolGroup.Battle, "技能強度")
{
    const int Levels = 10;

    /// <summary>So many standard deviations above the average.</summary>
    const float FarAbove = 2;

    /// <summary>
    /// The index less one is compared with the command's effect category, so the order must follow
    /// those values; index 0 lets all through.
    /// </summary>
    static readonly string[] Kinds = ["全部", "攻擊", "回復", "強化弱化", "其他"];

    static readonly (string Name, Func<CommandStrength, float> Value)[] Orders =
        [("每回合增加", strength => strength.ATurn), ("用一次", strength => strength.Whole), ("對一人", strength => strength.ForOne)];

    List<(Unit Unit, CharaCommand Command)> all = [];
    List<string[]> rows = [];
    DropDown side = null!, kind = null!, order = null!;
    Slider level = null!;
    InfiniteScrollCustom table = null!;

    protected override void Start()
    {
        var master = DataBaseManagerUtility.GetDBUser();
        // Ids without a command and commands without effects drop out. A command that several
        // units share stays only with the first of them, and so appears only on that unit's side.
        all = [.. master.GetAll<Unit>().Values.SelectMany(unit => unit.GetActiveCommandIdList().Select(id => (unit, Command: master.GetOrNull<CharaCommand>(id)!)))
            .Where(known => known.Command is { effect.Count: > 0 }).DistinctBy(known => known.Command.id)];
        side = Form.Choice("誰的", ["角色", "敵人"], _ => Show());
        kind = Form.Choice("種類", Kinds, _ => Show());
        order = Form.Choice("排序", Orders.Select(order => order.Name), _ => Show());
        level = Form.Amount("等級", 1, Levels, 1, _ => Show());
        Form.Fact("單位", "100＝對一人的普通攻擊");
        table = Form.Table(["角色", "技能", "對一人", "人數", "間隔", "用一次", "每回合"], row => rows[row], [44, 106, 40, 30, 30, 40, 40]);
        table.Node.Parent!.Rect!.Size = new Vector2(404, 446);
        Show();
    }

    void Show()
    {
        var lv = (int)level.Value;
        var ofSide = all.FindAll(known => known.Unit.is_monster == side.Value);
        // The average worth of commands without cool time, on this side and level but of every
        // kind, goes into each strength below. Average throws on an empty sequence, hence the 0.
        var usual = ofSide.Where(known => known.Command.cool_time == 0).Select(known => new CommandStrength(known.Command, lv).Whole).DefaultIfEmpty(0).Average();
        var value = Orders[order.Value].Value;
        var shown = ofSide.Where(known => kind.Value == 0 || (int)known.Command.getEffectCategory() == kind.Value - 1)
            .Select(known => (known.Unit, known.Command, Strength: new CommandStrength(known.Command, lv, usual)))
            .OrderByDescending(known => value(known.Strength)).ToList();
        var average = shown.Select(known => value(known.Strength)).DefaultIfEmpty(0).Average();
        // Only the shown rows count, so another kind can change what is red. Nine commands worth
        // 100 and one worth 200 give an average of 110 and a deviation of 30: the limit is 170,
        // and the one is red.
        var deviation = MathF.Sqrt(shown.Select(known => MathF.Pow(value(known.Strength) - average, 2)).DefaultIfEmpty(0).Average());
        rows = shown.ConvertAll(known => Write(known.Unit, known.Command, known.Strength, value(known.Strength) > average + FarAbove * deviation));
        table.Count = rows.Count;
        table.Reload();
    }

    static string[] Write(Unit unit, CharaCommand command, CommandStrength strength, bool standsOut)
    {
        var name = command.name.Split('#')[0];
        return [unit.name, standsOut ? $"<color=#c0392b>{name}</color>" : name, $"{strength.ForOne:0}", $"{strength.Reach:0.0}", $"{strength.Turns}", $"{strength.Whole:0}", $"{strength.ATurn:0}"];
    }
}
