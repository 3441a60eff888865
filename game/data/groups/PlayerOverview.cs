/*
 * Builds a plain-text report from the player's records, one titled section after another. Write
 * puts a header line first, then hands each section's lines as a lazy sequence to Section, which
 * indents and appends them, so records are read while the text grows. Unit, Deck and Quests turn
 * records into lines and look up related ones by id through Mine.
 */
using System.Text;

namespace Game.Data;

/// <summary>The player's units, decks, quests and items as the client knows them, for people who write scripts.</summary>
public static class PlayerOverview
{
    /// <summary>
    /// Asks for the account anew at each use; nothing is kept here between calls.
    /// </summary>
    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    public static string Write()
    {
        var text = new StringBuilder();
        var player = MemberData.CreateMine();
        text.AppendLine($"{player.Name}, rank {player.Rank}, {player.ActMax} AP, equipment {player.EquipNum}/{player.EquipNumMax}");
        // SelectMany, because one unit gives several lines: its values, then one for each piece it
        // wears.
        Section(text, "Units", Mine.GetAll<MemberCard>().Values.SelectMany(Unit));
        // An id of 0 marks an empty place, so decks with nobody in them are left out.
        Section(text, "Decks", DeckData.CreateListByMember(Mine.GetAll<MemberDeck>().Values, FormationData.CreateListFromDB(Mine))
            .Where(deck => deck.GetDeckIdList.Any(id => id != 0))
            .Select(Deck));
        Section(text, "Quests", Quests());
        Section(text, "Items", Mine.GetAll<MemberItem>().Values.Select(item => $"{Mine.GetOrNull<Item>(item.item_id)?.name} {item.item_num}"));
        return text.ToString();
    }

    static void Section(StringBuilder text, string title, IEnumerable<string> lines)
    {
        text.AppendLine(title);
        foreach (var line in lines)
            text.AppendLine("  " + line);
    }

    static IEnumerable<string> Unit(MemberCard card)
    {
        var unit = new CharacterData(card, Mine.GetOrNull<MemberCardRebirth>(card.id), ReferToDatabase.CreateUseMyDB());
        var (own, total) = (unit.status, unit.statusInEquip);
        yield return $"{card.id} {own.name} rarity {own.rare} level {own.lv}/{own.lv_max}: "
            + $"HP {Value(own.maxHp, total.maxHp)}, attack {Value(own.atk, total.atk)}, defence {Value(own.def, total.def)}, "
            + $"speed {Value(own.spd, total.spd)}, critical {Value(own.criPer, total.criPer)}% {Value(own.criDmg, total.criDmg)}%, "
            + $"move {Value(own.move, total.move)}";
        // These two spaces add to those of Section, which puts the pieces one step below their
        // unit.
        foreach (var piece in unit.EquipItemList.Values.OfType<EquipData>())
            yield return $"  wears {piece.parameter.Name} +{piece.BuildUpNum}";
    }

    /// <summary>
    /// Shows what equipment adds: 100 and 130 give "100+30", 100 and 100 just "100".
    /// </summary>
    static string Value(int own, int total) => total == own ? $"{own}" : $"{own}+{total - own}";

    static string Deck(DeckData deck)
    {
        // A place whose id finds no card shows "-"; a card whose unit record isn't found leaves an
        // empty name between the commas.
        var units = deck.GetDeckIdList.Select(id => Mine.GetOrNull<MemberCard>(id) is { } card ? Mine.GetOrNull<Unit>(card.m_card_id)?.name : "-");
        return $"{deck.GetDeckNo()} {deck.FormationData?.mFormation.name}: {string.Join(", ", units)}";
    }

    // Those that can be played.
    static IEnumerable<string> Quests()
    {
        var quests = new QuestDataStorage(Mine);
        foreach (var stage in quests.MakeAllList<Stage>())
            if (stage.CanSelect())
                yield return $"{stage.id} {stage.name}, {Describe(stage)}";
        foreach (var stage in quests.MakeAllList<EventStage>())
            if (stage.CanSelect())
                yield return $"{stage.id} {stage.name}, {Describe(stage)}";
    }

    static string Describe(StageState stage) => $"{stage.GetUseAp()} AP, {(stage.IsNew() ? "new" : "cleared")}";
}
