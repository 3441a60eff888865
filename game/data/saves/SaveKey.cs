using System.Security.Cryptography;
using System.Text;

namespace Game.Data;

/// <summary>The keys that this player's files are enciphered with: one made at the first start, and the one that the setting names.</summary>
public static class SaveKey
{
    const string Setting = "KORVID_SAVE_KEY";
    const int Length = 32;

    /// <summary>For what nobody is to keep.</summary>
    internal static readonly byte[] Blank = new byte[Length];

    /// <summary>What is wrong with the setting, for whoever starts the game; null when it can be used.</summary>
    public static string? Complaint =>
        Chosen is { } key && (key.Length != Length || !Ascii.IsValid(key)) ? $"{Setting} must have {Length} plain characters." : null;

    static string? Chosen => Environment.GetEnvironmentVariable(Setting) is { Length: > 0 } key ? key : null;

    /// <summary>The key for what is written now.</summary>
    internal static byte[] Get() => All()[0];

    /// <summary>Every key that a file may have. The data folder's own is the last.</summary>
    internal static byte[][] All()
    {
        if (Complaint is { } complaint)
            throw new InvalidOperationException(complaint);
        return Chosen is { } chosen ? [Encoding.ASCII.GetBytes(chosen), Own()] : [Own()];
    }

    static byte[] Own()
    {
        var path = Path.Combine(Live.Device.DataFolder, "save.key");
        if (TwinFile.Read(path, static file => file.Length == Length ? file : throw new InvalidDataException("It is no key.")) is { } key)
            return key;
        key = Encoding.ASCII.GetBytes(RandomNumberGenerator.GetString(SaveEnvelope.PasswordChars, Length));
        TwinFile.Write(path, key);
        return key;
    }
}
