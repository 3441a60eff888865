/*
 * Checks that records survive a sudden end once Keep has run. The files of an open database are
 * copied to a second folder, one of them is removed or spoiled, and a new database is opened on
 * what is left.
 */
using Server.Store;

namespace Tests;

public sealed class DatabaseTests : IDisposable
{
    readonly DirectoryInfo played = Directory.CreateTempSubdirectory("korvid-database-"), left = Directory.CreateTempSubdirectory("korvid-database-");

    public void Dispose()
    {
        played.Delete(recursive: true);
        left.Delete(recursive: true);
    }

    [Theory]
    [InlineData("the journal is gone")]
    [InlineData("the file is damaged")]
    public void After_a_sudden_end_what_was_kept_in_time_is_there_though(string damage)
    {
        using var database = Database.Open(played.FullName, _ => { });
        Write(1);
        // Only the first record is promised: the second is written after Keep, and nothing is
        // asserted about it.
        database.Keep();
        Write(2);
        // Copied while the database is still open, as SQLite tidies up its journal when it is
        // closed in good order.
        foreach (var file in played.GetFiles())
            file.CopyTo(Path.Combine(left.FullName, file.Name));
        if (damage == "the file is damaged")
            File.WriteAllText(Path.Combine(left.FullName, "server.db"), "Nothing that a database could be.");
        else
            File.Delete(Path.Combine(left.FullName, "server.db-wal"));

        using var next = Database.Open(left.FullName, _ => { });
        Assert.Contains(1, next.Query("SELECT member FROM records", row => row.GetInt32(0)));

        void Write(int member) => database.Together(() => database.Execute("INSERT INTO records VALUES ($1, 'kind', 'id', '{}')", member));
    }
}
