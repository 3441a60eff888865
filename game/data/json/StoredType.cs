using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Game.Data;

/// <summary>
/// How the values of one type stand in JSON. A value is handed over as the place that holds it, whatever its type:
/// so the thirty thousand rows of a table are read without a single box.
/// </summary>
abstract class StoredType
{
    static readonly ConcurrentDictionary<Type, StoredType?> Known = new(new Dictionary<Type, StoredType?>
    {
        [typeof(string)] = new StoredText(),
        [typeof(bool)] = new StoredFlag(),
        [typeof(int)] = new StoredNumber<int>(),
        [typeof(long)] = new StoredNumber<long>(),
        [typeof(float)] = new StoredNumber<float>(),
        [typeof(double)] = new StoredNumber<double>(),
        [typeof(uint)] = new StoredNumber<uint>(),
        [typeof(ulong)] = new StoredNumber<ulong>(),
        [typeof(short)] = new StoredNumber<short>(),
        [typeof(byte)] = new StoredNumber<byte>(),
    });

    /// <summary>Takes the value at the reader; one of no use leaves the place as it is.</summary>
    public abstract void Read(ref Utf8JsonReader reader, ref byte place);

    public abstract void Write(Utf8JsonWriter writer, ref byte place);

    public abstract void WriteBoxed(Utf8JsonWriter writer, object? value);

    /// <summary>Whether the place holds anything to write.</summary>
    public virtual bool IsPresent(ref byte place) => true;

    public static StoredType Get(Type type) =>
        Find(type) ?? throw new NotSupportedException($"{type} has no stored form.");

    /// <summary>Null for what is never stored: engine objects, maps, delegates and the like.</summary>
    public static StoredType? Find(Type type) => Known.GetOrAdd(type, Create);

    static StoredType? Create(Type type)
    {
        if (type.IsEnum)
            return Find(type.GetEnumUnderlyingType());
        if (type.IsSZArray)
            return ListOf(typeof(StoredArray<>), type.GetElementType()!);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return ListOf(typeof(StoredList<>), type.GetGenericArguments()[0]);
        if (!IsRecord(type))
            return null;
        return Make(type.IsDefined(typeof(CompilerGeneratedAttribute), inherit: false) ? typeof(StoredAnonymous<>) : typeof(StoredRecord<>), type);
    }

    static StoredType? ListOf(Type list, Type element) =>
        Find(element) is { } stored ? Make(list, element, stored) : null;

    static StoredType Make(Type generic, Type argument, params object[] arguments) =>
        (StoredType)Activator.CreateInstance(generic.MakeGenericType(argument), arguments)!;

    static bool IsRecord(Type type) =>
        !type.IsAbstract
        && type.Namespace?.StartsWith("System") != true
        && type.Assembly != typeof(EngineObject).Assembly
        && !typeof(EngineObject).IsAssignableFrom(type)
        && !typeof(Delegate).IsAssignableFrom(type)
        && !type.IsDefined(typeof(NotStoredAttribute), inherit: true);
}

abstract class StoredType<T> : StoredType
{
    /// <summary>What stands in a list for an element of no use.</summary>
    public abstract T Empty { get; }

    public sealed override void Read(ref Utf8JsonReader reader, ref byte place) =>
        Read(ref reader, ref Unsafe.As<byte, T>(ref place));

    public sealed override void Write(Utf8JsonWriter writer, ref byte place) =>
        Write(writer, Unsafe.As<byte, T>(ref place));

    public sealed override void WriteBoxed(Utf8JsonWriter writer, object? value) => Write(writer, (T)value!);

    public abstract void Read(ref Utf8JsonReader reader, ref T value);

    public abstract void Write(Utf8JsonWriter writer, T value);
}
