/*
 * Builds a developer window that lists one passive effect as titled rows. The static Open makes
 * the window from its prefab and then hands it the passive, which Start reads, so the field has to
 * be set before Start runs. Start turns each value into text, using the Describe overloads for
 * units and enum terms, and Add clones the text prefab once per row, so the rows are created in
 * the order of the calls.
 */
namespace Game.Battle.UI;

/// <summary>All terms of a passive effect, for developers.</summary>
public sealed class BattleStatusDisplayCharaPassiveDetail : GameWindow
{
    const float LineHeight = 24, DescriptionHeight = 74;

    EnchantedPassive passive = null!;

    public Button CloseButton = null!;
    public SceneNode ContentGroup = null!, TextPrefab = null!;

    public static void Open(EnchantedPassive passive) =>
        Open<BattleStatusDisplayCharaPassiveDetail>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayCharaPassiveDetail").passive = passive;

    public static string SideOf(Character unit) => unit.Faction switch
    {
        FACTION.PLAYER => "P",
        FACTION.ENEMY => "E",
        FACTION.GIMMICK => "G",
        _ => "",
    };

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        // The stored level counts from zero: at Level 0 the skill is built for level 1, while the
        // values that depend on the level are read at index 0.
        var (skill, effect) = (new Passive(passive.Effect.Skill, passive.Effect.Level + 1).ActiveParam, passive.Effect.Effect);
        var gain = effect.levelDependParams[passive.Effect.Level];
        Add("master ID", $"{skill.id}");
        Add("名字", skill.name);
        Add("概要", passive.Effect.Skill.description_s);
        Add("說明", skill.Description, DescriptionHeight);
        Add("Lv", $"{skill.lv} /{skill.lvMax}");
        Add("效果值, 發動率", $"{gain.m_value} | {gain.m_percent}%");
        Add("經過回合", $"{passive.Turns}");
        Add("發動", Describe(passive.Effect.Owner));
        Add("對手", Describe(passive.Effect.Opponent));
        Add("對象", Describe(passive.Effect.Target));
        Add("效果種類", Describe(effect.effectType));
        Add("演出時機", Describe(effect.cutinTiming));
        Add("發動時機", Describe(effect.executeTiming));
        Add("解除條件 1", Describe(effect.releaseTiming1));
        Add("解除條件 2", Describe(effect.releaseTiming2));
        Add("次數限制", Describe(effect.countLimit));
        Add("執行命令", Describe(effect.command));
        Add("自身 狀態", Describe(effect.selfStatus));
        Add("對手 勢力", Describe(effect.opponentFaction));
        Add("對手 狀態", Describe(effect.opponentStatus));
        Add("判定對象 結果", Describe(effect.commandResult));
        Add("效果對象 範圍", Describe(effect.range));
        Add("效果對象 勢力", Describe(effect.targetFaction));
        Add("效果對象 狀態", Describe(effect.targetStatus));
        Add("效果對象 性質", Describe(effect.effectAttribute));
    }

    static string Describe(Character? unit) => unit == null ? "" : $"{SideOf(unit)} - {unit.Status.name}";

    /// <summary>
    /// Terms below 1 are greyed out, so those with a positive number stand out in the long list.
    /// </summary>
    static string Describe(Enum term) => Convert.ToInt32(term) is var number && number < 1 ? $"<color=#666666>[{number}] {term}</color>" : $"[{number}] {term}";

    void Add(string title, string body, float height = LineHeight)
    {
        var row = Live.Instantiate(TextPrefab, ContentGroup)!;
        row.Rect!.Size = row.Rect.Size with { Y = height };
        row.Find("Title")!.GetComponent<Text>()!.Value = title;
        var text = row.Find("Body")!.GetComponent<Text>()!;
        text.Value = body;
        // Only a row taller than one line gets here, such as the description with 74 against 24.
        // Its text starts at the top left and keeps its font size instead of being fitted to the
        // box.
        if (height > LineHeight)
            (text.Align, text.BestFit) = (Alignment.TopLeft, false);
    }
}
