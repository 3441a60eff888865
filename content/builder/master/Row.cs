/*
 * Copies values from source nodes into the public fields of records by reflection. Fill walks the
 * names in a node and reads each value by the field's type, calling itself for nested records,
 * while Set writes values that the program has computed. The two differ on an unknown column: Fill
 * reports it as a mistake in the source, Set passes over it.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Fills records from the sources: a column has the name of the record's field.</summary>
static class Row
{
    /// <summary>Columns in which the sources name a code, where the record holds its number.</summary>
    static readonly Dictionary<string, Type> Codes = new()
    {
        ["atk_type"] = typeof(AttackType),
        ["cutin_timing"] = typeof(PassiveSkill.ECutinTiming),
        ["execute_timing"] = typeof(PassiveSkill.EExecuteTiming),
        ["release_timing_1"] = typeof(PassiveSkill.EReleaseTiming),
        ["release_timing_2"] = typeof(PassiveSkill.EReleaseTiming),
        ["limit_count"] = typeof(PassiveSkill.ECountLimit),
        ["execute_command"] = typeof(PassiveSkill.ECommand),
        ["self_status"] = typeof(PassiveSkill.EStatusSelf),
        ["opponent_faction"] = typeof(PassiveSkill.EEffectGroup),
        ["opponent_state"] = typeof(PassiveSkill.EStatusOpponent),
        ["result_command"] = typeof(PassiveSkill.ECommandResult),
        ["target_range"] = typeof(PassiveSkill.EEffectRange),
        ["target_faction"] = typeof(PassiveSkill.EEffectGroup),
        ["target_status"] = typeof(PassiveSkill.EEffectStatus),
        ["target_attribute"] = typeof(PassiveSkill.EEffectAttribute),
        ["effect_type"] = typeof(PassiveSkill.EEffectType),
    };

    /// <summary>Takes every column of the source but those that its reader treats itself.</summary>
    public static T Fill<T>(T row, Node source, params ReadOnlySpan<string> treated) where T : class
    {
        // Only names present in the source are written, so values already in the row survive.
        // Callers use this to set defaults first or to fill one row from two nodes.
        foreach (var (key, value) in source.Entries)
        {
            if (treated.Contains(key.Text))
                continue;
            if (Find(row.GetType(), key.Text) is { } field)
                field.SetValue(row, Read(field, value));
            else
                key.Wrong($"{row.GetType().Name} has no {key.Text}", 0);
        }
        return row;
    }

    /// <summary>Columns that are computed. What a kind of row doesn't have is left out.</summary>
    public static T Set<T>(T row, object values) where T : class
    {
        foreach (var value in values.GetType().GetProperties())
            Set(row, value.Name, value.GetValue(values)!);
        return row;
    }

    /// <summary>
    /// The value is converted to the field's type, so a number may be given for a text field.
    /// </summary>
    public static void Set(object row, string column, object value)
    {
        if (Find(row.GetType(), column) is { } field)
            field.SetValue(row, Convert.ChangeType(value, field.FieldType, CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Names must match exactly, including case; properties and private fields are not found.
    /// </summary>
    static FieldInfo? Find(Type type, string name) => type.GetField(name, BindingFlags.Instance | BindingFlags.Public);

    /// <summary>
    /// Codes goes by the field's name alone, whatever record it belongs to. A new field with one of
    /// those names will expect a code's name too.
    /// </summary>
    static object Read(FieldInfo field, Node value) => Codes.TryGetValue(field.Name, out var codes)
        ? Convert.ChangeType(Code(codes, value), field.FieldType)
        : Read(field.FieldType, value);

    static object Read(Type type, Node value)
    {
        if (type == typeof(string))
            return value.Text;
        // All numbers are read as long and then narrowed; one that doesn't fit the field's type
        // makes ChangeType throw instead of adding a problem.
        if (type.IsPrimitive)
            return Convert.ChangeType(value.LongNumber, type);
        // What is neither text, number nor list is a nested record. It is created anew, so an
        // object that the field held before is replaced.
        if (!typeof(IList).IsAssignableFrom(type))
            return Fill(Activator.CreateInstance(type)!, value);
        // The element type is the list's first generic argument. Elements may themselves be
        // records, and a single value in the source makes a list of one.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var item in value.Items)
            list.Add(Read(type.GetGenericArguments()[0], item));
        return list;
    }

    public static T Code<T>(Node value) where T : struct, Enum => (T)Enum.ToObject(typeof(T), Code(typeof(T), value));

    /// <summary>
    /// TryParse also takes digits, even for a number that the enum lacks; IsDefined turns those
    /// away. A wrong name is reported and counts as 0.
    /// </summary>
    static long Code(Type codes, Node value) => Enum.TryParse(codes, value.Text, out var code) && Enum.IsDefined(codes, code)
        ? Convert.ToInt64(code)
        : value.Wrong($"{codes.Name} has no {value.Text}", 0L);
}
