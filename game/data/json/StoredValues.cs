/*
 * Reads and writes the plain values: text, flags and numbers. Reading is lenient about the token,
 * so a number may come quoted and a text may come as a bare number, while writing uses one form
 * for each type. What cannot be converted goes to Misfits and leaves the value as it was.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Game.Data;

sealed class StoredText : StoredType<string?>
{
    public override string Empty => "";

    public override void Read(ref Utf8JsonReader reader, ref string? value)
    {
        if (reader.TokenType == JsonTokenType.String)
            value = reader.GetString();
        else if (reader.TokenType == JsonTokenType.Number)
            value = Encoding.UTF8.GetString(reader.ValueSpan);
        else
            Misfits.PassOver<string>(ref reader);
    }

    public override void Write(Utf8JsonWriter writer, string? value) => writer.WriteStringValue(value ?? "");
}

sealed class StoredFlag : StoredType<bool>
{
    public override bool Empty => false;

    public override void Read(ref Utf8JsonReader reader, ref bool value)
    {
        // The span has no quotes, so true, "true", 1 and "1" are read alike. A digit must stand
        // alone, so 10 is no flag, but of a word only the first letter counts.
        if (reader.ValueSpan is [(byte)'1'] or [(byte)'t', ..])
            value = true;
        else if (reader.ValueSpan is [(byte)'0'] or [(byte)'f', ..])
            value = false;
        else
            Misfits.PassOver<bool>(ref reader);
    }

    public override void Write(Utf8JsonWriter writer, bool value) => writer.WriteBooleanValue(value);
}

sealed class StoredNumber<T> : StoredType<T> where T : struct, INumberBase<T>
{
    public override T Empty => T.Zero;

    public override void Read(ref Utf8JsonReader reader, ref T value)
    {
        // A number that does not fit also fails here: 300 for a byte leaves the old value. For an
        // int, 2.0 passes the second attempt of TryParse as 2, while 2.5 fails both.
        if (reader.TokenType is JsonTokenType.Number or JsonTokenType.String && TryParse(reader.ValueSpan, out var number))
            value = number;
        else if (reader.TokenType is JsonTokenType.True or JsonTokenType.False)
            value = reader.TokenType == JsonTokenType.True ? T.One : T.Zero;
        else
            Misfits.PassOver<T>(ref reader);
    }

    public override void Write(Utf8JsonWriter writer, T value)
    {
        // Room enough for the longest number, such as the 24 characters of
        // -1.7976931348623157E+308.
        Span<byte> text = stackalloc byte[64];
        // JSON has no form for NaN or infinity, and the raw write below would not catch them, so
        // they become 0.
        var writable = T.IsFinite(value) ? value : T.Zero;
        writable.TryFormat(text, out var length, default, CultureInfo.InvariantCulture);
        writer.WriteRawValue(text[..length], skipInputValidation: true);
    }

    // Nearly all numbers are plain digits, and those are read much faster.
    static bool TryParse(ReadOnlySpan<byte> text, out T number) =>
        T.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number)
        || T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
