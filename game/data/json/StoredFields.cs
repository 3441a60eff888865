/*
 * Flattens a record type into columns, one for each stored field, and moves their values between
 * JSON and the record's own memory. The constructor lists the columns first and then compiles the
 * locator from them, so a column's index ties together its key, its stored type and its address.
 * Read matches incoming keys to columns in whatever order they come, while Write goes through the
 * columns in order. Both are given the place that holds the record: for a struct its own bytes,
 * for a class the variable with the reference.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Text.Json;

namespace Game.Data;

/// <summary>The stored fields of a record type: their keys, their types, and where they lie in a record.</summary>
sealed class StoredFields
{
    const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly Column[] columns;
    readonly Locator locate;

    /// <summary>Finds a field from the place that holds the record.</summary>
    delegate ref byte Locator(ref byte record, int column);

    public StoredFields(Type type)
    {
        columns = ColumnsOf(type, "", []).ToArray();
        locate = MakeLocator(type, columns);
    }

    public void Read(ref Utf8JsonReader reader, ref byte record)
    {
        var expected = 0;
        // Each turn must begin on a property name, so a column's Read has to leave the reader on
        // the last token of its value.
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var found = Find(ref reader, expected);
            reader.Read();
            if (found < 0)
            {
                // Passes over a nested object or array whole; otherwise its inner keys would be
                // taken for keys of this record.
                reader.Skip();
                continue;
            }
            columns[found].Type.Read(ref reader, ref locate(ref record, found));
            // With columns a, b, c and keys a, c, b: c is found from index 1 on, which sets
            // expected to 3, and b then by the second loop of Find.
            expected = found + 1;
        }
    }

    public void Write(Utf8JsonWriter writer, ref byte record)
    {
        writer.WriteStartObject();
        for (var i = 0; i < columns.Length; i++)
        {
            ref var place = ref locate(ref record, i);
            // A null record is left out together with its key, so reading it back leaves that
            // field as it was.
            if (!columns[i].Type.IsPresent(ref place))
                continue;
            writer.WritePropertyName(columns[i].Key);
            columns[i].Type.Write(writer, ref place);
        }
        writer.WriteEndObject();
    }

    // Keys nearly always come in the order of declaration, so the search begins behind the last one found.
    int Find(ref Utf8JsonReader reader, int expected)
    {
        for (var i = expected; i < columns.Length; i++)
            if (reader.ValueTextEquals(columns[i].Key.EncodedUtf8Bytes))
                return i;
        for (var i = 0; i < expected; i++)
            if (reader.ValueTextEquals(columns[i].Key.EncodedUtf8Bytes))
                return i;
        return -1;
    }

    static IEnumerable<Column> ColumnsOf(Type type, string prefix, FieldInfo[] holders)
    {
        // DeclaredOnly yields the fields of one class at a time, so the base classes are walked
        // here, and their columns come first.
        var inherited = type.BaseType is { } parent && parent != typeof(object) && parent != typeof(ValueType)
            ? ColumnsOf(parent, prefix, holders)
            : [];
        return inherited.Concat(type.GetFields(Own)
            .Where(IsStored)
            .OrderBy(field => field.MetadataToken)
            .SelectMany(field => ColumnsOf(field, prefix, [.. holders, field])));
    }

    static IEnumerable<Column> ColumnsOf(FieldInfo field, string prefix, FieldInfo[] path)
    {
        // A group has no key of its own: its fields join this record's under the prefix, so prefix
        // "a_" and field "x" give the key "a_x".
        if (field.GetCustomAttribute<ColumnsAttribute>() is { } group)
            return ColumnsOf(field.FieldType, prefix + group.Prefix, path);
        return StoredType.Find(field.FieldType) is { } type
            ? [new Column(JsonEncodedText.Encode(prefix + field.Name), type, path)]
            : [];
    }

    static bool IsStored(FieldInfo field) => field.IsPublic
        ? !field.IsDefined(typeof(NotStoredAttribute))
        : field.IsDefined(typeof(StoredAttribute));

    // One small method a type, compiled at its first use, in place of reflection at every field of every row.
    static Locator MakeLocator(Type type, Column[] columns)
    {
        var place = typeof(byte).MakeByRefType();
        var method = new DynamicMethod("Locate", place, [place, typeof(int)], type, skipVisibility: true);
        var code = method.GetILGenerator();
        var labels = columns.Select(_ => code.DefineLabel()).ToArray();
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Switch, labels);
        code.Emit(OpCodes.Ldarg_0);     // for a record without fields, which is never asked
        code.Emit(OpCodes.Ret);
        foreach (var (column, label) in columns.Zip(labels))
        {
            code.MarkLabel(label);
            code.Emit(OpCodes.Ldarg_0);
            // The place of a class instance holds a reference, which must be loaded before its
            // fields can be reached.
            if (!type.IsValueType)
                code.Emit(OpCodes.Ldind_Ref);
            // For the path a, b, c this loads a, then b, and the address taken below is that of c.
            foreach (var holder in column.Path[..^1])
                code.Emit(OpCodes.Ldfld, holder);
            code.Emit(OpCodes.Ldflda, column.Path[^1]);
            code.Emit(OpCodes.Ret);
        }
        return method.CreateDelegate<Locator>();
    }

    readonly record struct Column(JsonEncodedText Key, StoredType Type, FieldInfo[] Path);
}
