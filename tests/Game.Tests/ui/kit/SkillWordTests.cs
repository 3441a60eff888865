/*
 * Builds skills from small hand-made records and checks the words, numbers and level rows that the
 * skill model makes of them. One test instead goes through the skills of the guild's units, and
 * the last draws ranges on the grid of squares.
 */
using Game.UI.Kit;
using Game.UI.Screens.Units;

namespace Tests;

public sealed class SkillWordTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void A_level_more_colours_the_numbers_that_it_changes()
    {
        // The number in a placeholder is an effect's type: [per30] is filled from the effect of
        // type 30. An effect_lv row holds what its level adds, not the new total.
        var command = RecordJson.Read<CharaCommand>(
            """
            {"description":"攻擊力#提升[per30]%，[turn30]回合","lv_max":3,"effect":[{"type":30,"per":10,"turn":2}],"effect_lv":[{"lv":2,"type":30,"per":5}]}
            """);
        var (old, next) = (new CommonSkillOfActiveAndPassive(new Skill(command, 1)), new CommonSkillOfActiveAndPassive(new Skill(command, 2)));

        // Level 2 gives 10 + 5 = 15, which is coloured because it differs from level 1. The turns
        // stay 2 and plain, and the # is gone from the text.
        Assert.Equal("攻擊力提升<color=#9BFF30>15</color>%，2回合", CommonSkillOfActiveAndPassive.DiffSetData(old, next));
        Assert.Equal((TextId.SORT_ATK, TextId.PLUS_RATIO), next.FindWords(next.EffectLvParamList[0].type));
        Assert.Null(next.FindWords((int)CommandEffectType.KNOCK_BACK));
    }

    [Fact]
    public void A_passive_skill_lists_what_each_level_adds()
    {
        var skill = new PassiveSkill { id = 1, lv_max = 3, description = "[value1]" };
        // One value for each level, from level 1 on. ATK_UP stands still at level 2, which is the
        // case of interest below.
        skill.effects.Add(Effect(PassiveSkill.EEffectType.ATK_UP, 10, 10, 14));
        skill.effects.Add(Effect(PassiveSkill.EEffectType.DEF_UP, 1, 2, 3));

        var model = new CommonSkillOfActiveAndPassive(new Passive(skill, 3));

        Assert.Equal([14, 3], model.EffectParamList.Select(effect => effect.value));
        // Rows hold the step from the level before, and a step of 0 makes no row: 10 to 10 is left
        // out, 1 to 2 gives (2, 1), 10 to 14 gives (3, 4) and 2 to 3 gives (3, 1).
        Assert.Equal([(2, 1), (3, 4), (3, 1)], model.EffectLvParamList.Select(row => (row.lv, row.value)));
    }

    /// <summary>Each costs an orb.</summary>
    [Fact]
    public void Every_level_of_a_skill_that_can_be_learned_brings_something()
    {
        var skills = guild.Home.GetUnitListAll().SelectMany(SkillTabs.SkillsOf).OfType<CommonSkillOfActiveAndPassive>().ToList();

        // Keeps the next check from passing on an empty list, and makes sure that active skills
        // with something other than an attack are among those tried.
        Assert.Contains(skills, skill => skill.isActiveSkill && skill.EffectParamList[0].type != (int)CommandEffectType.ATTACK);
        // With lvMax 4 the rows must name levels 2, 3 and 4 in this order. Distinct is needed
        // because one level may raise several effects.
        Assert.All(skills, skill => Assert.Equal(Enumerable.Range(2, skill.CommonParam.lvMax - 1), skill.EffectLvParamList.Select(row => row.lv).Distinct()));
    }

    /// <summary>
    /// A position reads x,y,type. In the first case 0,0 is the middle, Square33, and 0,1 lies below
    /// it on Square32. Type 5 fills the squares and adds words, while type 7 and an empty range
    /// both leave them blank and say that there is no range.
    /// </summary>
    [Theory]
    [InlineData("0,0,1 0,1,3", "square-origin square-hit square-none", null)]
    [InlineData("0,0,5 0,1,1", "square-hit square-hit square-hit", "敵方全體")]
    [InlineData("0,0,7", "square-none square-none square-none", "無範圍")]
    [InlineData("", "square-none square-none square-none", "無範圍")]
    public void A_range_is_drawn_around_the_unit_or_said_in_words(string range, string middleBelowRight, string? words)
    {
        var grid = Template.Create<UnitSkillDispRange>("UI/Unit/Prefabs/SkillDispRange", guild.Screen);
        var positions = range.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(position => position.Split(',').Select(int.Parse).ToArray())
            .Select(parts => new UISkillRange.Position { x = parts[0], y = parts[1], type = parts[2] });

        grid.SetSquare([.. positions]);

        string At(string square) => grid.Squares.Find(square)!.GetComponent<Image>()!.Sprite!.Name;
        Assert.Equal(middleBelowRight, $"{At("Square33")} {At("Square32")} {At("Square43")}");
        // Null stands for a text that is switched off, whatever it may still hold.
        Assert.Equal(words, grid.SquareText.Enabled ? grid.SquareText.Value : null);
    }

    static PassiveSkill.Item Effect(PassiveSkill.EEffectType type, params int[] values) => new(
        default, default, default, default, default, default, default, default, default, default, default, default, default, default,
        type, [.. values.Select(value => new PassiveSkill.Item.LevelDependParam(value, 0))]);
}
