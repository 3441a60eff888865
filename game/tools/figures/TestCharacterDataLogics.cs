/*
 * Shows changes in unit values by comparing freshly computed ones with stored ones. Test reads the
 * stored records, builds each expected unit, and sends the block from Compare through Tell to the
 * form and, if wanted, to the channel. Record writes a new set from the player's own units; Test
 * does not read that file until it has been put in place of the stored one.
 */
namespace Game.Tools;

/// <summary>
/// Works out units from stored records and compares them with what they were worth before: whoever has changed how units
/// grow, or their data, sees what has moved.
/// </summary>
public sealed class TestCharacterDataLogics() : ToolPage(ToolGroup.Figures, "數值檢查")
{
    const string DataPath = "TextData/characters", NewFile = "characters.json";
    const int Sampled = 5;

    Toggle showsAll = null!, informs = null!;

    protected override void Start()
    {
        showsAll = Form.Switch("全部列出", isOn: false);
        informs = Form.Switch("通知頻道", isOn: false);
        Form.Actions(("檢查", Test), ("記下現在的值", Record));
    }

    void Test()
    {
        var data = RecordJson.Read<CharacterTestData>(Live.Resources.Load<TextResource>(DataPath)!.Text);
        foreach (var expected in data.test_results)
            Tell(data.Make(expected.m_card_id) is { } unit ? Compare(unit, expected) : $"## {expected.m_card_id}\nUICharacter == null");
        // Tell has gathered the blocks by now, so they go out as one post. The text is cleared on
        // success and kept after an error.
        if (informs.IsOn)
            SlackNotice.Post(error =>
            {
                Form.Tell(error == "" ? "送出了。" : $"沒有送出：{error}");
                if (error == "")
                    SlackNotice.ClearText();
            });
    }

    string Compare(UICharacter unit, CharacterTestData.Result expected)
    {
        var (now, before) = (CharacterTestData.Result.Of(unit).List(), expected.List());
        // The union of both key sets keeps a skill that exists on one side: a lost one reads as a
        // dash against ID 7 Lv 3, and counts as a difference.
        var rows = now.Keys.Union(before.Keys).Select(name => (Name: name, Now: now.GetValueOrDefault(name, "-"), Before: before.GetValueOrDefault(name, "-")))
            .Select(row => (IsSame: row.Now == row.Before, Line: $"{row.Name} {row.Now} : {row.Before}")).ToList();
        var wrong = rows.Count(row => !row.IsSame);
        // The heading is put before the filtered rows, so a unit without differences still gets
        // its line; 2 wrong of 20 shows as 2/20.
        return string.Join('\n', rows.Where(row => showsAll.IsOn || !row.IsSame).Select(row => $"  [{(row.IsSame ? "○" : "╳")}] {row.Line}")
            .Prepend($"## {unit.StatusData.fullName}：{(wrong == 0 ? $"○ {rows.Count}" : $"<color=#ff7a66>╳ {wrong}/{rows.Count}</color>")}"));
    }

    void Tell(string block)
    {
        Form.Tell(block);
        if (informs.IsOn)
            SlackNotice.AppendText(block);
    }

    /// <summary>The player's strongest, with all that they wear.</summary>
    void Record()
    {
        // Strength is attack with equipment; with fewer than five units, all are taken.
        var units = DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values.OrderByDescending(unit => unit.StatusDataInEquip.atk).Take(Sampled).ToList();
        // The keys of the cards pick out the equipment these units wear, so that Make can rebuild
        // them with it.
        var cards = units.Select(unit => unit.charaData.charaMember!.GetKey()).ToList();
        var mine = DatabaseUser.CreateAsMyAccount();
        File.WriteAllText(Path.Combine(Live.Device.DataFolder, NewFile), RecordJson.Write(new CharacterTestData
        {
            t_member_cards = [.. units.Select(unit => unit.charaData.charaMember!)],
            t_member_card_rebirth = [.. units.Select(unit => unit.charaData.charaMemberRebirth).OfType<MemberCardRebirth>()],
            t_member_eqs = [.. mine.GetAll<MemberEquip>().Values.Where(piece => cards.Contains(piece.t_member_card_id))],
            t_member_soul_eqs = [.. mine.GetAll<MemberSoulEquip>().Values.Where(piece => cards.Contains(piece.t_member_card_id))],
            test_results = units.ConvertAll(CharacterTestData.Result.Of),
        }));
        Form.Tell($"{Live.Device.DataFolder}/{NewFile} → tests/demo/{DataPath}.json");
    }
}
