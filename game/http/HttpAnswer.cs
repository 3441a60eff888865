using System.IO.Compression;

namespace Game.Http;

/// <summary>What came back from one attempt.</summary>
/// <param name="Status">0 when nobody answered.</param>
/// <param name="Body">Unpacked, if it came packed.</param>
/// <param name="Error">Why the transfer broke off; empty when it did not.</param>
public sealed record HttpAnswer(int Status, byte[] Body, IReadOnlyDictionary<string, string> Headers, string Error = "")
{
    /// <summary>Whatever the listener has read out of the body on another thread.</summary>
    public object? Content { get; init; }

    /// <summary>As a server on the way says it that has waited too long.</summary>
    public static HttpAnswer TimedOut { get; } = new(504, [], new Dictionary<string, string>());

    public static HttpAnswer None(string error) => new(0, [], new Dictionary<string, string>(), error);

    /// <summary>No server has more to say at once; whoever sends more wants the machine's memory.</summary>
    public const int MostBytes = 64 << 20;
    const int PartBytes = 1 << 16;

    /// <summary>Servers may pack what they send, and say so only by its first two bytes.</summary>
    public static byte[] Unpack(byte[] body)
    {
        if (body is not [0x1F, 0x8B, ..])
            return body;
        using var packed = new GZipStream(new MemoryStream(body), CompressionMode.Decompress);
        using var plain = new MemoryStream();
        var part = new byte[PartBytes];
        for (int length; (length = packed.Read(part)) > 0; plain.Write(part, 0, length))
            if (plain.Length > MostBytes)
                throw new InvalidDataException("The answer is too long.");
        return plain.ToArray();
    }
}
