using System.Security.Cryptography;
using System.Text;
using Game.Data;

namespace Game.Data.Local;

/// <summary>The key that this player's files are enciphered with: made at the first start, unless the setting names one.</summary>
static class SaveKey
{
    const string Setting = "KORVID_SAVE_KEY";
    const int Length = 32;

    /// <summary>For what nobody is to keep.</summary>
    public static readonly byte[] Blank = new byte[Length];

    public static byte[] Get()
    {
        if (Environment.GetEnvironmentVariable(Setting) is { Length: > 0 } chosen)
            return chosen.Length == Length && Ascii.IsValid(chosen)
                ? Encoding.ASCII.GetBytes(chosen)
                : throw new InvalidOperationException($"{Setting} must have {Length} plain characters.");

        var path = Path.Combine(Live.Device.DataFolder, "save.key");
        if (File.Exists(path) && File.ReadAllBytes(path) is { Length: Length } key)
            return key;
        key = Encoding.ASCII.GetBytes(RandomNumberGenerator.GetString(SaveEnvelope.PasswordChars, Length));
        WholeFile.Write(path, file => file.Write(key));
        return key;
    }
}
