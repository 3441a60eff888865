namespace Server.Store;

/// <summary>
/// A game whose connection broke sends its request again: it gets the same answer, and nothing is paid or given twice, not
/// even by a server that has started anew in between.
/// </summary>
sealed class LastAnswers(Database database)
{
    /// <summary>More requests than a game has on their way at once.</summary>
    const int Kept = 8;

    public byte[]? Find(Player player, string request) =>
        database.Query("SELECT answer FROM answers WHERE member = $1 AND request = $2", row => (byte[])row[0], player.Id, request).FirstOrDefault();

    public void Keep(Player player, string request, ReadOnlyMemory<byte> answer)
    {
        database.Execute("INSERT INTO answers (member, request, answer) VALUES ($1, $2, $3)", player.Id, request, answer.ToArray());
        database.Execute("DELETE FROM answers WHERE id IN (SELECT id FROM answers WHERE member = $1 ORDER BY id DESC LIMIT -1 OFFSET $2)", player.Id, Kept);
    }
}
