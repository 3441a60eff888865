using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Game.Data;

sealed class StoredRecord<T> : StoredType<T?> where T : new()
{
    // Fields are looked up when the first record of the type is read or written: most types never are in one run.
    readonly Lazy<StoredFields> fields = new(() => new StoredFields(typeof(T)));

    public override T Empty => new();

    public override bool IsPresent(ref byte place) => Unsafe.As<byte, T?>(ref place) != null;

    public override void Read(ref Utf8JsonReader reader, ref T? value)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
        {
            Misfits.PassOver<T>(ref reader);
            return;
        }
        value ??= new T();
        fields.Value.Read(ref reader, ref Unsafe.As<T, byte>(ref value));
        if (value is IRecordHooks hooks)
            hooks.OnAfterReading();
    }

    public override void Write(Utf8JsonWriter writer, T? value)
    {
        value ??= new T();
        if (value is IRecordHooks hooks)
            hooks.OnBeforeWriting();
        fields.Value.Write(writer, ref Unsafe.As<T, byte>(ref value));
    }
}
