/*
 * Builds a new player in memory from the JSON file named after the chosen kind of start. Fill
 * copies the file's rows first, then sets what depends on the id and the moment, and last goes
 * over the presents and equipment that the file brought. It writes nothing to the database itself.
 */
using System.Text.Json;
using Server.Areas;

namespace Server.Store;

/// <summary>What a new player owns, copied from the files that a game designer writes.</summary>
sealed class NewPlayers(ServerOptions options, MasterData master, ServerClock clock)
{
    const int FirstStep = 1;

    public Player Fill(long id)
    {
        var player = new Player(id);
        var path = Path.Combine(options.ContentFolder, "master", "players", $"{options.NewPlayer.ToString().ToLowerInvariant()}.json");
        if (File.Exists(path))
            Copy(path, player);

        var now = ServerClock.Write(clock.Now);
        var member = player.Members.Only ?? new Member();
        // The id is the key, so the record from the file has to leave the table before its id
        // changes.
        player.Members.Clear();
        member.id = id.ToString();
        member.created = member.modified = member.act_max_date = member.bp_max_date = now;
        player.Members.Put(member);
        player.Accounts.Put(new MemberAccount { t_member_id = member.id });
        player.PreMembers.Put(new PreMember { id = member.id, t_member_id = member.id, state = FirstStep, knows_the_game = options.NewPlayer != NewPlayer.New });
        player.AutoSale.Put(new AutoSaleConfig());
        foreach (var present in player.Presents.All.ToList())
            Presents.Put(player, present, clock.Now);
        // Found one after the other, the last one just now.
        foreach (var (index, piece) in player.Equips.All.Index())
        {
            // Of three pieces, the first is dated two hours ago, the second one hour ago and the
            // third now.
            piece.created = ServerClock.Write(clock.Now.AddHours(index + 1 - player.Equips.All.Count));
            BuildUp.Prepare(piece, master, options.Random);
        }
        foreach (var soul in player.SoulEquips.All)
            soul.created = now;
        return player;
    }

    static void Copy(string path, Player player)
    {
        using var file = JsonDocument.Parse(File.ReadAllBytes(path));
        foreach (var table in player.Tables)
        {
            if (!file.RootElement.TryGetProperty(table.Kind, out var rows))
                continue;
            // A table may stand in the file as a single object; it is then read as an array of
            // one.
            foreach (var row in rows.ValueKind == JsonValueKind.Array ? rows.EnumerateArray().ToArray() : [rows])
                table.Put(row);
        }
    }
}
