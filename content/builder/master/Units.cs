/*
 * Builds the rows of heroes, enemies and other things that fight, along with the commands,
 * passives, family and soul equipment that come with them. ReadHero, ReadEnemy and ReadThing all
 * go through Read, then change the row it returns, which is the very object in the tables.
 * ReadEnemy also records letters and extra columns, which Waves asks for by FindEnemy and FindWay,
 * so enemies must be read before any stage.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Heroes and enemies, each with all that belongs to it alone.</summary>
sealed class Units(Tables tables, Commands commands, Passives passives, Node balance)
{
    const int SoulEquipmentCategory = 5;
    const int SummonStoneType = 27;

    /// <summary>
    /// A plain factor, not a percentage: with 10, an hp_def of 120 makes an hp_max of 1200.
    /// </summary>
    readonly int growth = balance.Get("unit_growth").Number;
    readonly List<int> stoneMedals = [.. balance.List("stone_medals").Select(medals => medals.Number)];
    /// <summary>
    /// Waves asks with lower-case letters only, since a capital there marks a boss, so enemies have
    /// to be given lower-case ones.
    /// </summary>
    readonly Dictionary<char, Unit> letters = [];
    readonly Dictionary<int, Node> ways = [];

    public Unit ReadHero(Node source)
    {
        var unit = Read(source);
        // The list starts at rarity 1, so it needs an entry for each rarity that a hero can have.
        unit.sell = stoneMedals[unit.rare - 1];
        // The stone has the hero's own id, which therefore must not be taken by an item from
        // elsewhere; Tables reports a second row with the same key and keeps the first.
        tables.Add(new Item
        {
            id = unit.id,
            pic_id = unit.id,
            sort = unit.sort,
            name = $"{unit.name}的召喚石",
            description = $"集滿{unit.piece_num}個，就能呼喚{unit.name}加入公會。",
            item_category = 2,
            item_type = SummonStoneType,
            view_tab = 2,
        }, source);
        return unit;
    }

    /// <summary>Stages draw an enemy as a letter.</summary>
    public Unit ReadEnemy(Node source)
    {
        var unit = ReadThing(source);
        foreach (var letter in source.Get("letter").Text)
            if (!letters.TryAdd(letter, unit))
                source.Wrong($"{letter} already stands for {letters[letter].name}", 0);
        // Kept aside because these are columns of a monster, not of a unit; Waves fills them in
        // for each enemy it places.
        if (source.Find("in_waves") is { } way)
            ways[unit.id] = way;
        return unit;
    }

    /// <summary>What an enemy has besides wherever it is placed, by the columns of a wave's monsters.</summary>
    public Node? FindWay(Unit kind) => ways.GetValueOrDefault(kind.id);

    /// <summary>What fights without being anybody's: enemies, and things on the field that act.</summary>
    public Unit ReadThing(Node source)
    {
        // Both flags are set after the source has been read, so the source can't change them.
        var unit = Read(source);
        unit.is_monster = 1;
        unit.hide_flg = 1;
        return unit;
    }

    public Unit? FindEnemy(char letter) => letters.GetValueOrDefault(letter);

    /// <summary>A unit that differs from another one in a few columns only.</summary>
    public void ReadLike(Node source)
    {
        // The source has to give a new id, or the copy clashes with its model. Nothing is derived
        // again: a changed hp_def doesn't alter hp_max.
        if (Find(source.Get("like")) is { } model)
            tables.Add(Row.Fill(model.Clone(), source, "like"), source);
    }

    /// <summary>The tutorial's doubles, whose ids tell nothing, have no names here.</summary>
    public Unit? Find(Node name) => tables.Find<Unit>(name, unit => unit.id / 1000 == unit.phylon ? unit.name : "");

    Unit Read(Node source)
    {
        // An id tells the family, the variant and the element.
        var id = source.Get("id").Number;
        // The id 12034 is family 12, variant 3, element 4. The other values are defaults that the
        // source may override below.
        var unit = new Unit
        {
            id = id,
            phylon = id / 1000,
            version = id / 10 % 100,
            attribute = id % 10,
            sort = tables.All<Unit>().Count() + 1,
            piece_num = 10,
            scale = 100,
            cri_per = 5,
            cri_damage = 50,
            move = 3,
            lv_max = 140,
        };
        // The keys named here have readers of their own. This has to come before the rest, which
        // needs columns such as hp_def, atk_type and rare from the source.
        Row.Fill(unit, source, "letter", "in_waves", "commands", "passives", "soul_equipment", "awakening");
        unit.hp_max = unit.hp_def * growth;
        unit.atk_max = unit.atk_def * growth;
        unit.def_max = unit.def_def * growth;

        ReadCommands(unit, source);
        ReadPassives(unit, source);
        ReadAwakening(unit, source.Find("awakening") ?? balance.Get("awakening"));
        if (source.Find("soul_equipment") is { } equipment)
            unit.m_eq_id = ReadSoulEquipment(unit, equipment).id;
        // The first unit of a family to be read gives the family its name and its place in the
        // order.
        if (tables.All<Phylons>().All(family => family.id != unit.phylon.ToString()))
            tables.Add(new Phylons { id = unit.phylon.ToString(), sort = unit.sort, name = unit.name }, source);
        return tables.Add(unit, source);
    }

    void ReadCommands(Unit unit, Node source)
    {
        // A plain entry names a command that is already in the tables, by id or name; an unknown
        // one is reported and leaves 0. Otherwise the index replaces the id's last digit: the
        // second command of unit 12034 is 12031, in column m_acommand_id2.
        foreach (var (index, command) in source.List("commands").Index())
        {
            // A variant may fight like another one of its family.
            var id = command.IsPlain
                ? tables.Find<CharaCommand>(command, known => known.name)?.id ?? 0
                : commands.Read(command, unit.id / 10 * 10 + index, unit.phylon, index, index == 0 ? unit.atk_type : unit.attribute).id;
            Row.Set(unit, $"m_acommand_id{index + 1}", id);
        }
        // Comes after the loop, which sets the first command. A unit without one gets a range of
        // 1.
        unit.range = tables.All<CharaCommand>().FirstOrDefault(command => command.id == unit.m_acommand_id1)?.distance ?? 1;
    }

    void ReadPassives(Unit unit, Node source)
    {
        foreach (var (passive, index) in source.List("passives").Numbered())
        {
            // Counted from 1, so the first passive of unit 12034 is 12031. The digit 9 belongs to
            // the passive of the soul equipment. Commands may have the same numbers, as they are
            // in another table.
            var id = passive.IsPlain
                ? tables.Find<PassiveSkill>(passive, known => known.name)?.id ?? 0
                : passives.Read(passive, unit.id / 10 * 10 + index).id;
            Row.Set(unit, $"m_pcommand_id{index}", id);
        }
    }

    static void ReadAwakening(Unit unit, Node steps)
    {
        foreach (var (step, number) in steps.Items.Numbered())
        {
            // The first step "atk 3" sets lb_status1 to atk and lb_value1 to 3. A malformed step
            // is reported and leaves its columns unset, while later steps keep their numbers.
            if (step.Text.Split(' ') is not [var status, var text] || !int.TryParse(text, out var value))
            {
                step.Wrong("an awakening step is a status and a value, as in \"atk 3\"", 0);
                continue;
            }
            Row.Set(unit, $"lb_status{number}", status);
            Row.Set(unit, $"lb_value{number}", value);
        }
    }

    Equipment ReadSoulEquipment(Unit unit, Node source)
    {
        var equipment = Row.Fill(new Equipment
        {
            id = unit.id.ToString(),
            pic_id = unit.phylon,
            eq_category = SoulEquipmentCategory,
            eq_type = 1,
            rare = unit.rare,
            rank = 1,
            sort = unit.sort,
            phylon = unit.phylon,
            attribute = unit.attribute,
        }, source, "passive");
        if (source.Find("passive") is { } passive)
            equipment.m_pcommand_id = passives.Read(passive, unit.id / 10 * 10 + 9).id;
        return tables.Add(equipment, source);
    }
}
