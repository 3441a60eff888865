/*
 * Fills the tables with members and with the arena's ranks, their defenders and the units these
 * bring. Nothing is drawn at random: levels, names and units follow from positions by remainders,
 * so the same source gives the same people. ReadPeople has to run before ReadArena, which borrows
 * names from the members. Both need the units in the tables, and the arena the rarity rules too.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>The other guild masters, and those of them who defend the ranks of the arena.</summary>
sealed class Rivals(Tables tables, Rewards rewards)
{
    /// <summary>
    /// Serves twice: people get their ids from here on, and only units with a greater id count as
    /// heroes.
    /// </summary>
    const int FirstId = 900001;
    const int DefendersARank = 10;
    const int Party = 5;

    /// <summary>
    /// Built anew from the unit table at each use, so callers keep it in a local.
    /// </summary>
    List<Unit> Heroes => [.. tables.All<Unit>().Where(unit => unit.is_monster == 0 && unit.id > FirstId)];

    /// <summary>Each of the first words stands before each of the second ones, in a mixed order. The later ones have played longer.</summary>
    public void ReadPeople(Node file)
    {
        var heroes = Heroes;
        var (first, second) = (file.List("first").ToList(), file.List("second").ToList());
        // Each round through the first words shifts the second ones by one more. With 3 and 5
        // words, index 3 joins first 0 with second 4, and index 6 first 0 with second 3. No pair
        // repeats as long as first.Count + 1 and second.Count share no factor.
        var mixed = Enumerable.Range(0, first.Count * second.Count)
            .Select(index => (Name: first[index % first.Count].Text + second[(index + index / first.Count) % second.Count].Text, Source: first[index % first.Count]));
        foreach (var (index, (name, source)) in file.List("names").Select(name => (Name: name.Text, Source: name)).Concat(mixed).Index())
        {
            // Levels scatter from 3 to 42 and rise by 8 for every 60 people: index 10 gives 3 + 30
            // = 33, index 60 gives 3 + 20 + 8 = 31.
            var level = 3 + index * 7 % 40 + index / 60 * 8;
            tables.Add(new Game.Data.Model.Member
            {
                id = (FirstId + index).ToString(),
                name = name,
                lv = level,
                m_card_id = heroes[index % heroes.Count].id,
                t_member_card_lv = level,
            }, source);
        }
    }

    public void ReadArena(Node file)
    {
        foreach (var bonus in file.List("ace_bonuses"))
            tables.Add(Row.Fill(new ArenaAceBonus(), bonus), bonus);
        var missions = file.Get("missions").Items.Select(mission => mission.Text).ToList();
        foreach (var (source, index) in file.Get("ranks").Items.Numbered())
        {
            var (_, item, number) = rewards.Read(source.Get("gives"));
            var rank = Row.Fill(new ArenaRank { id = index, m_item_id = item, item_num = number }, source, "gives", "level");
            foreach (var (mission, place) in missions.Numbered())
            {
                Row.Set(rank, $"mission_str{place}", mission);
                Row.Set(rank, $"mission_max_num{place}", DefendersARank);
            }
            tables.Add(rank, source);
            for (var defender = 1; defender <= DefendersARank; defender++)
                AddDefender(index, defender, source.Get("level").Number, source);
        }
    }

    // Everybody brings other units, and the later ones of a rank are a little stronger.
    void AddDefender(int rank, int number, int level, Node source)
    {
        var people = tables.All<Game.Data.Model.Member>().ToList();
        var heroes = Heroes;
        // Defender 3 of rank 2 gets id 203 and the cards 2031 to 2035, the first being the ace.
        // Ids stay apart up to 99 defenders a rank and 9 slots.
        var id = rank * 100 + number;
        tables.Add(new ArenaDefender
        {
            id = id,
            rank = rank,
            no = number,
            name = people[id % people.Count].name,
            lv = level + number,
            ace_defender_card_id = id * 10 + 1,
        }, source);
        for (var slot = 1; slot <= Party; slot++)
        {
            var unit = heroes[(rank + number * 3 + slot * 2) % heroes.Count];
            // Halved without remainder, so defender 1 adds nothing and defender 10 adds 5. Every
            // third rank raises the least rarity by one, up to 6, and FindRarity goes higher only
            // if the level demands it.
            var unitLevel = level + number / 2;
            tables.Add(new ArenaDefenderCard
            {
                id = id * 10 + slot,
                t_arena_defender_id = id,
                no = slot,
                m_card_id = unit.id,
                rare = FindRarity(Math.Min(unit.rare + rank / 3, 6), unitLevel),
                lv = unitLevel,
            }, source);
        }
    }

    /// <summary>Whoever is beyond the highest level of a rarity has evolved.</summary>
    int FindRarity(int least, int level) =>
        tables.All<RarityRule>().Where(rule => rule.rare >= least).OrderBy(rule => rule.rare).First(rule => rule.lv_max >= level).rare;
}
