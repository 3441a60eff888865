/*
 * Turns each drawn field into a wave row and one monster row for each enemy on it. Stages first
 * calls Measure on a stage's first wave, then Read on every wave with that size. Read looks each
 * letter up among the gimmicks and then among the enemies of Units; Enemy computes a monster's
 * figures from its kind, its level and the percentages in balance. Gimmicks get no rows here and
 * are written into the wave's meta_area.
 */
using Game.Data;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>
/// Reads the fields that stages draw: letters are enemies, capital ones bosses, signs are gimmicks. An enemy's
/// figures come from its kind and its level.
/// </summary>
sealed class Waves(Tables tables, Units units, Gimmicks gimmicks, Node balance)
{
    /// <summary>Written in place of a field whose enemies come from elsewhere, as in the arena.</summary>
    const string Empty = "empty";

    readonly Node growth = balance.Get("enemy_growth");
    readonly Node boss = balance.Get("boss");
    readonly Node reward = balance.Get("enemy_reward");

    // Fields that nobody has drawn.
    static readonly (int Rows, int Columns) Usual = (5, 6);

    /// <summary>The field of a stage is as large as its first wave is drawn.</summary>
    public static (int Rows, int Columns) Measure(Node wave)
    {
        var field = FieldOf(wave);
        // Dots count here, though Read drops them, so a field may have empty edges: four lines of
        // six letters give (4, 6) whatever stands on them.
        var squares = field.Text == Empty ? [] : Drawing.Read(field).ToList();
        return squares.Count == 0 ? Usual : (squares.Max(square => square.Y) + 1, squares.Max(square => square.X) + 1);
    }

    /// <summary>
    /// A wave is either just its drawing, or a node with the drawing under "field" and more beside
    /// it.
    /// </summary>
    static Node FieldOf(Node wave) => wave.IsPlain ? wave : wave.Get("field");

    /// <summary>The columns of one wave, whichever table it belongs to, and its enemies in the table of monsters.</summary>
    public T Read<T>(Node source, long id, int number, int level, int place, string light, int drop, (int Rows, int Columns) size) where T : class, IModel, new()
    {
        var field = FieldOf(source);
        var changes = source.Find("enemies");
        var isEmpty = field.Text == Empty;
        var squares = isEmpty ? [] : Drawing.Read(field).Where(square => square.Letter != '.').ToList();
        // Only reported: such a letter is still placed like the others.
        foreach (var (letter, x, y) in squares.Where(square => square.X >= size.Columns || square.Y >= size.Rows))
            field.Wrong($"{letter} stands outside the field of {size.Rows} lines with {size.Columns} letters", 0);

        var monsters = new List<Monster>();
        var placed = new List<string>();
        foreach (var (letter, x, y) in squares)
        {
            // Gimmicks are asked first, so a sign that is also an enemy's letter means the
            // gimmick. Monsters are numbered by how many there are already: the first in wave
            // 103201151 is 10320115101. Changes are looked up by the letter as drawn, so "a" and
            // "A" can have different ones, and each holds for all enemies drawn with that letter.
            if (gimmicks.Find(letter) is { } gimmick)
                placed.Add($"x={x}&y={y}&id={gimmick.id}");
            else if (units.FindEnemy(char.ToLowerInvariant(letter)) is { } kind)
                monsters.Add(Enemy(kind, letter, x, y, id * 100 + monsters.Count + 1, level, changes?.Find(letter.ToString()), field));
            else
                field.Wrong($"{letter} stands for nothing", 0);
        }
        if (monsters.Count == 0 && !isEmpty)
            field.Wrong("a wave needs enemies", 0);
        // Set last, so neither an enemy's own columns nor the wave's changes can replace them.
        // Waves of events use the same column.
        foreach (var monster in monsters)
        {
            monster.m_quest_wave_map_id = (int)id;
            monster.m_drop_id = drop;
        }

        // Asks the finished monsters rather than the letters, so one whose is_boss was set by its
        // columns counts too.
        var hasBoss = monsters.Any(monster => monster.is_boss != 0);
        var row = Row.Set(new T(), new
        {
            id,
            no = number,
            turn = 99,
            clear_type = hasBoss ? 2 : 1,
            background_id = place,
            background_effect_id = place,
            background_color = light,
            bg_effect_off_ss_flg = 1,
            meta_area = string.Join('#', placed),
            meta_monster = isEmpty ? "" : "100#" + string.Join('+', monsters.Select(monster => monster.id)),
        });
        // The wave's own columns come last and override the computed ones.
        if (!source.IsPlain)
            Row.Fill(row, source, "field", "enemies");
        return tables.Add(row, source);
    }

    Monster Enemy(Unit kind, char letter, int x, int y, long id, int level, Node? changes, Node at)
    {
        var isBoss = char.IsUpper(letter);
        // Level 1 has the kind's own figures. With 10 percent growth, an hp_def of 200 is 400 at
        // level 11, and 1200 for a boss at 300 percent. Divisions round down after each step.
        var monster = new Monster
        {
            id = id.ToString(),
            px = x,
            py = y,
            m_card_id = kind.id,
            ai_id = kind.ai_id,
            name = kind.name,
            scale = isBoss ? boss.Get("scale").Number : kind.scale,
            is_boss = isBoss ? 1 : 0,
            lv = level,
            hp = Grown(kind.hp_def, "hp", level, isBoss).ToString(),
            atk = Grown(kind.atk_def, "atk", level, isBoss),
            def = Grown(kind.def_def, "def", level, isBoss),
            spd = kind.spd * (isBoss ? boss.Get("spd").Number : 100) / 100,
            cri_per = kind.cri_per,
            move = kind.move,
        };
        // The figures in balance are those of level 1, and level 11 gives double. Rounding comes
        // before the boss's factor: 15 at level 2 is 16, and 80 for a boss.
        foreach (var column in new[] { "point", "mana", "exp", "exp_evo", "exp_card" })
            Row.Set(monster, column, reward.Get(column).Number * (level + 9) / 10 * (isBoss ? 5 : 1));
        // Commands grow slower than their owner.
        var commands = Math.Clamp(1 + level / 10, 1, PassiveSkill.PASSIVE_LEVEL_MAX);
        // All commands of an enemy share one level, which rises every ten levels: 1 up to level 9,
        // 2 from level 10, until the cap is reached.
        foreach (var (command, slot) in kind.GetActiveCommandIdList().Numbered())
        {
            Row.Set(monster, $"m_acommand_id{slot}", command);
            Row.Set(monster, $"m_acommand_lv{slot}", commands);
        }
        foreach (var (passive, slot) in kind.GetPassiveSkillIDList().Numbered())
        {
            // An empty slot holds 0 and gets level 0.
            Row.Set(monster, $"m_pcommand_id{slot}", passive);
            Row.Set(monster, $"m_pcommand_lv{slot}", passive == 0 ? 0 : commands);
        }
        // From the general to the particular: what the kind has everywhere, then what this wave
        // changes, which wins.
        if (units.FindWay(kind) is { } way)
            Row.Fill(monster, way);
        if (changes != null)
            Row.Fill(monster, changes);
        return tables.Add(monster, at);
    }

    // Growth and a boss's strength are given in percent.
    int Grown(int first, string column, int level, bool isBoss) =>
        first * (100 + growth.Get(column).Number * (level - 1)) / 100 * (isBoss ? boss.Get(column).Number : 100) / 100;
}
