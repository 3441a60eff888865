/*
 * Turns plain bytes into an enciphered file and back. Seal writes the vector and then the cipher
 * text, each behind a four-byte length; Open takes them off in the same order and undoes first the
 * Base64, then the cipher. The vector travels in the file, so Open needs only the key. What Open
 * can't read ends as InvalidDataException, the one error that TwinFile treats as a damaged file.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Game.Data;

/// <summary>
/// The form of every enciphered file: the initialisation vector and the cipher text, each behind its length.
/// The cipher is AES-256 in CBC mode, its text Base64.
/// </summary>
static class SaveEnvelope
{
    /// <summary>
    /// All of them are ASCII, one byte each; the cast in CreateVector and the encoding of a new key
    /// in SaveKey rely on that.
    /// </summary>
    public const string PasswordChars = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    const int VectorLength = 16;

    public static byte[] Seal(ReadOnlySpan<byte> text, byte[] key, byte[] vector)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        var cipher = Encoding.ASCII.GetBytes(Convert.ToBase64String(aes.EncryptCbc(text, vector)));
        // For 20 bytes of text the cipher pads to 32, Base64 makes 44 of them, and the file has 4
        // + 16 + 4 + 44 = 68 bytes.
        return [.. Length(vector), .. vector, .. Length(cipher), .. cipher];
    }

    /// <exception cref="InvalidDataException">The file is damaged, or another key made it.</exception>
    public static byte[] Open(ReadOnlySpan<byte> file, byte[] key)
    {
        var vector = Take(ref file);
        var cipher = Take(ref file);
        // The two runs must use up the whole file: bytes left over count as damage.
        if (vector.Length != VectorLength || !file.IsEmpty)
            throw new InvalidDataException("The file is damaged.");
        try
        {
            using var aes = Aes.Create();
            aes.Key = key;
            return aes.DecryptCbc(Decode(cipher), vector);
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            throw new InvalidDataException("The file can't be deciphered.", error);
        }
    }

    /// <summary>Drawn with the game's own dice, which a write therefore moves on.</summary>
    public static byte[] CreateVector()
    {
        var vector = new byte[VectorLength];
        for (var i = 0; i < vector.Length; i++)
            vector[i] = (byte)PasswordChars[nsRandom.Range(0, PasswordChars.Length)];
        return vector;
    }

    static ReadOnlySpan<byte> Decode(ReadOnlySpan<byte> base64)
    {
        // Sized for the longest possible result; padding can make the real one shorter, so only
        // the decoded length is returned.
        var bytes = new byte[Base64.GetMaxDecodedFromUtf8Length(base64.Length)];
        return Base64.DecodeFromUtf8(base64, bytes, out _, out var length) == OperationStatus.Done
            ? bytes.AsSpan(0, length)
            : throw new FormatException("The cipher text is no Base64.");
    }

    static byte[] Length(byte[] run)
    {
        var length = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(length, run.Length);
        return length;
    }

    static ReadOnlySpan<byte> Take(ref ReadOnlySpan<byte> file)
    {
        // The length is checked by subtraction, since adding four to a huge length could overflow
        // and pass.
        if (!BinaryPrimitives.TryReadInt32LittleEndian(file, out var length) || length < 0 || length > file.Length - sizeof(int))
            throw new InvalidDataException("The file is cut short.");
        var run = file.Slice(sizeof(int), length);
        // Moves the caller's own span past this run, so that the next call begins at the next
        // length.
        file = file[(sizeof(int) + length)..];
        return run;
    }
}
