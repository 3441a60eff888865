using System.Security.Cryptography;

namespace Game.Net;

/// <summary>What this machine logs in with: made up by itself, never seen by the player.</summary>
public sealed record Account(string UniqueId, string Password)
{
    const int PasswordLength = 64;
    const string Letters = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";

    public static Account CreateNew() => new(Guid.NewGuid().ToString(), RandomNumberGenerator.GetString(Letters, PasswordLength));
}
