using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Server.Accounts;

/// <summary>Lets players go on with another device: on the old one they set a password, on the new one they are asked for it.</summary>
sealed class TakeOvers(Database database)
{
    readonly ConcurrentDictionary<string, Pass> passes = [];

    /// <summary>What a token allows: to play this player, or to set this password.</summary>
    public sealed record Pass(long Member, Secret? Password);

    public string Offer(long member, string password) => Issue(new Pass(member, Secret.Of(password)));

    /// <summary>Absent when the password doesn't fit, or nobody has set one.</summary>
    public string? Enter(long member, string password)
    {
        var secret = database.Query("SELECT salt, hash FROM members WHERE id = $1 AND hash IS NOT NULL",
            row => new Secret((byte[])row[0], (byte[])row[1]), member).FirstOrDefault();
        return secret?.Matches(password) == true ? Issue(new Pass(member, null)) : null;
    }

    public Pass? Find(string token) => passes.GetValueOrDefault(token);

    public void SetPassword(long member, Secret password) =>
        database.Execute("UPDATE members SET salt = $1, hash = $2 WHERE id = $3", password.Salt, password.Hash, member);

    string Issue(Pass pass)
    {
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        passes[token] = pass;
        return token;
    }
}
