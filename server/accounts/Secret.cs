using System.Security.Cryptography;

namespace Server.Accounts;

/// <summary>A password as it is kept: nobody who reads the file learns it.</summary>
sealed record Secret(byte[] Salt, byte[] Hash)
{
    const int Rounds = 20_000;

    public static Secret Of(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return new Secret(salt, Derive(password, salt));
    }

    public bool Matches(string password) => CryptographicOperations.FixedTimeEquals(Hash, Derive(password, Salt));

    static byte[] Derive(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, 32);
}
