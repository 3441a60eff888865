/*
 * Checks how a game brings its copy of the master tables up to date. It sends the version it has
 * to update_list, which names whole files for a new game or the numbers of the tables that
 * changed, and update_diff then sends the changed rows of one table. The test of a changed row
 * works in a content folder of its own, so that it can rewrite a table.
 */
using System.Text.Json.Nodes;

namespace Tests;

public class MasterUpdateTests
{
    /// <summary>
    /// Sent as the version of a game that has no tables yet; the answer also tells the current
    /// version.
    /// </summary>
    const string Nothing = "00000000000000";

    [Fact]
    public void A_new_game_gets_every_table_as_a_file_and_is_current_then()
    {
        using var server = new TestServer().Enter();

        var update = server.Ask("masterj/update_list", masterVersion: Nothing)["extra"]!;

        var files = update["file_names"]!.AsArray();
        // A fixed number: adding or dropping a table means changing it here.
        Assert.Equal(24, files.Count);
        Assert.All(files, file => Assert.NotEmpty(JsonNode.Parse(server.Download((string)file!["name"]!)!)!["master"]!.AsArray()));
        // Asking with the version just received gives update type 0, nothing to fetch.
        Assert.Equal(0, (int)server.Ask("masterj/update_list", masterVersion: (string)update["version"]!)["extra"]!["update_type"]!);
    }

    [Fact]
    public void After_one_changed_row_only_that_row_is_sent()
    {
        var content = Directory.CreateTempSubdirectory("korvid-content-");
        try
        {
            var items = Path.Combine(content.CreateSubdirectory("master").FullName, "data16.json");
            File.WriteAllText(items, """{"master":[{"id":1,"name":"a"},{"id":2,"name":"b"}]}""");
            using var server = new TestServer(content: content.FullName).Enter();
            var before = (string)server.Ask("masterj/update_list", masterVersion: Nothing)["extra"]!["version"]!;

            File.WriteAllText(items, """{"master":[{"id":1,"name":"a"},{"id":2,"name":"c"}]}""");
            // The file now holds the new row only, so the server has to know from before the
            // restart what version "before" contained.
            server.Restart();

            Assert.Equal("[16]", server.Ask("masterj/update_list", masterVersion: before)["extra"]!["diff_master"]!.ToJsonString());
            var rows = server.Ask("masterj/update_diff", new { id = 16 }, masterVersion: before)["extra"]!["master"]!;
            // Row 1 is unchanged and left out. The rows come as JSON inside a string, hence the
            // comparison with text.
            Assert.Equal("""{"master":[{"id":2,"name":"c"}]}""", (string)rows!);
        }
        finally
        {
            // The server belongs to the try block and is disposed of before this runs, so the
            // folder is no longer in use.
            content.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData("master/../players/ready.json")]
    [InlineData("master/%2e%2e/%2e%2e/server.db")]
    [InlineData("master/data8.json")]
    public void A_file_that_is_not_listed_is_not_opened(string path)
    {
        using var server = new TestServer();

        // Download gives null for a refused path. Two of the paths lead out of the master folder,
        // one of them encoded; the third stays inside but isn't on the list.
        Assert.Null(server.Download(path));
    }
}
