using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Server.Accounts;

/// <summary>The devices that signed up, their log-ins, and which player each of them plays.</summary>
sealed class AccountBook(Database database, ServerClock clock, TimeSpan lifetime)
{
    readonly ConcurrentDictionary<string, LogIn> logIns = [];

    /// <summary>A log-in that holds. The player is absent until the device has entered the game.</summary>
    public sealed record LogIn(string Account, long? Member, long Ends);

    /// <summary>
    /// False when the id belongs to someone else. A sign-up that is sent again, because its answer was lost, succeeds.
    /// </summary>
    public bool SignUp(string id, string password)
    {
        var secret = Secret.Of(password);
        return database.Execute("INSERT OR IGNORE INTO accounts VALUES ($1, $2, $3, NULL)", id, secret.Salt, secret.Hash) == 1
            || Find(id)!.Matches(password);
    }

    /// <summary>
    /// The token for a device's further requests, absent for a wrong password. A device that this server doesn't know,
    /// since its data was removed, is taken in anew: its first request tells it that its player is gone.
    /// </summary>
    public string? LogInWith(string id, string password)
    {
        if (Find(id) == null)
            SignUp(id, password);
        else if (!Find(id)!.Matches(password))
            return null;

        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        database.Execute("DELETE FROM log_ins WHERE ends < $1", clock.UnixSeconds);
        database.Execute("INSERT INTO log_ins VALUES ($1, $2, $3)", HashOf(token), id, clock.UnixSeconds + (long)lifetime.TotalSeconds);
        return token;
    }

    /// <summary>Absent for a token that never was or whose time has run out.</summary>
    public LogIn? Check(string token)
    {
        if (token.Length == 0)
            return null;
        if (!logIns.TryGetValue(token, out var logIn))
        {
            logIn = database.Query("SELECT account, member, ends FROM log_ins JOIN accounts ON account = id WHERE log_ins.hash = $1",
                row => new LogIn(row.GetString(0), row.IsDBNull(1) ? null : row.GetInt64(1), row.GetInt64(2)), HashOf(token)).FirstOrDefault();
            if (logIn == null)
                return null;
            logIns[token] = logIn;
        }
        return logIn.Ends > clock.UnixSeconds ? logIn : null;
    }

    /// <summary>Absent while the device has no player.</summary>
    public long? MemberOf(string account) =>
        database.Query("SELECT member FROM accounts WHERE id = $1", row => row.IsDBNull(0) ? (long?)null : row.GetInt64(0), account).FirstOrDefault();

    /// <summary>From now on the device plays this player.</summary>
    public void Assign(string account, long member)
    {
        database.Execute("UPDATE accounts SET member = $1 WHERE id = $2", member, account);
        logIns.Clear();
    }

    public void ExpireAll()
    {
        database.Execute("DELETE FROM log_ins");
        logIns.Clear();
    }

    Secret? Find(string id) =>
        database.Query("SELECT salt, hash FROM accounts WHERE id = $1", row => new Secret((byte[])row[0], (byte[])row[1]), id).FirstOrDefault();

    static byte[] HashOf(string token) => SHA256.HashData(Encoding.ASCII.GetBytes(token));
}
