/*
 * Tests MasterData on a copy of the game's real sources, so that a test can spoil or change a file
 * without touching them. The constructor copies three source folders into a temporary one; a test
 * then edits a line with Change, calls Make and looks at the error or at the written tables. The
 * tests rely on texts in the real content, so editing that content can break them.
 */
using System.Text;
using System.Text.RegularExpressions;
using Builder;
using Builder.Master;
using Game.Data;

namespace Tests;

public sealed class MasterDataTests : IDisposable
{
    readonly Folders folders = new(Directory.CreateTempSubdirectory("korvid-master").FullName, Directory.CreateTempSubdirectory("korvid-build").FullName);

    public MasterDataTests()
    {
        var sources = Folders.Find();
        foreach (var folder in new[] { "master", "stories", "sound" })
        {
            foreach (var file in Directory.GetFiles(sources.Source(folder), "*", SearchOption.AllDirectories))
            {
                // The path relative to the content folder is kept, since the tests and MasterData
                // look files up by it.
                var copy = folders.Source(Path.GetRelativePath(sources.Content, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
        }
    }

    public void Dispose()
    {
        Directory.Delete(folders.Content, recursive: true);
        Directory.Delete(folders.Build, recursive: true);
    }

    /// <summary>
    /// Each row replaces a text in the hero's file and names a part of the message that must
    /// follow.
    /// </summary>
    [Theory]
    [InlineData("hp_def: 1000", "hp_deff: 1000", "Unit has no hp_deff")]
    [InlineData("ai_id: 1", "ai_id: 77", "ai_id: there is no AI 77")]
    [InlineData("atk_type: SWORD", "atk_type: SPOON", "AttackType has no SPOON")]
    [InlineData("spd: 101", "spd: fast", "\"fast\" is no number")]
    [InlineData("range: around", "range: moon", "there is no CharaCommandRange \"moon\"")]
    [InlineData("[value:ATTACK]", "[value:ATACK]", "[value:ATACK]: there is no such effect")]
    public void A_mistake_is_reported_with_its_place(string right, string wrong, string message)
    {
        var line = Change("master/heroes/5001-jinyu.yaml", right, wrong);

        var report = Assert.Throws<SourceException>(Make).Message;

        // The place is given as content/..., though the copy lies in a temporary folder of another
        // name.
        Assert.Matches($@"^content/master/heroes/5001-jinyu.yaml:\d+: ", report);
        Assert.Contains(message, report);
        // A row's own mistakes may only be found with the row's beginning.
        Assert.InRange(int.Parse(report.Split(':')[1]), 1, line);
    }

    [Fact]
    public void A_stage_is_changed_in_its_file_alone()
    {
        Make();
        // Shows that the scale isn't there beforehand; otherwise the last check would prove
        // nothing.
        Assert.DoesNotContain("\"name\":\"守塔隊長\",\"scale\":200", File.ReadAllText(folders.Output("master/data19.json")));

        Change("master/chapters/1-dark-route.yaml", "{ name: 守塔隊長 }", "{ name: 守塔隊長, scale: 200 }");
        Make();

        Assert.Contains("\"name\":\"守塔隊長\",\"scale\":200", File.ReadAllText(folders.Output("master/data19.json")));
    }

    [Fact]
    public void Every_record_reads_its_rows_and_writes_them_back_unchanged()
    {
        Make();
        foreach (var (file, type) in MasterData.TableFiles)
        {
            // A table is written as one row per line between an opening and a closing line, which
            // are cut off here. Rows are compared as text, so the order and form of the fields
            // count, too.
            var rows = File.ReadAllLines(folders.Output(file))[1..^1].Select(line => line.TrimEnd(',')).ToList();
            Assert.NotEmpty(rows);
            Assert.All(rows, row => Assert.Equal(row, RecordJson.Write(RecordJson.Read(type, Encoding.UTF8.GetBytes(row)))));
        }
    }

    /// <summary>What is in no drop, lottery, shop or reward can't be owned, though screens ask for it.</summary>
    [Fact]
    public void Everything_can_be_got_somewhere()
    {
        string[] countedByTheServer = ["鑽石", "里程點數"];
        Make();
        string Read(string table) => File.ReadAllText(folders.Output($"master/{table}.json"));
        var sources = string.Concat(Directory.GetFiles(folders.Output("master/server")).Select(File.ReadAllText)) + Read("data10") + Read("data22") + Read("data23");
        // Takes single ids and lists alike: item_id":[12,13] gives 12 and 13. A comma after a
        // single id leaves an empty piece, which equals no id.
        var given = Regex.Matches(sources, @"item_id(?:_shop)?"":\[?([\d,]+)").SelectMany(found => found.Groups[1].Value.Split(',')).ToHashSet();

        // A dot doesn't match a line break, so each match stays within one row. Rows with
        // eq_category 5 between id and name are left out.
        var missing = Regex.Matches(Read("data16") + Read("data9"), @"""id"":""?(\d+)""?.*""name"":""([^""]+)""")
            .Where(row => !given.Contains(row.Groups[1].Value) && !row.Value.Contains("\"eq_category\":5"))
            .Select(row => row.Groups[2].Value);

        Assert.Empty(missing.Except(countedByTheServer));
    }

    void Make() => new MasterData(folders).Make(folders);

    /// <summary>Returns the number of the changed line.</summary>
    int Change(string file, string before, string after)
    {
        var lines = File.ReadAllLines(folders.Source(file));
        // Only the first line with the text is changed. If there is none, the index is -1 and the
        // next line throws, so a test can't pass without its change.
        var line = Array.FindIndex(lines, text => text.Contains(before));
        lines[line] = lines[line].Replace(before, after);
        File.WriteAllLines(folders.Source(file), lines);
        // Reports count lines from 1, the array from 0.
        return line + 1;
    }
}
