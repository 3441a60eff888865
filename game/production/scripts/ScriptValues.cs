/*
 * Converts in both directions: ToScript turns the game's values into script values, and TryRead
 * turns script values into the type that a caller asks for. Both go through arrays item by item
 * and call themselves, so lists may hold lists. Vectors and colours are made by calling a function
 * of the box by name, and are recognised on the way back by their numeric fields alone. What has
 * no form of its own travels wrapped in a HostObject and is unwrapped when read.
 */
using Lua;

namespace Game.Production;

/// <summary>Carries values between scripts and the game. Vectors and colours are tables there, places and other enumerations numbers.</summary>
static class ScriptValues
{
    /// <summary>
    /// Number types not named here, such as byte, and collections that aren't arrays reach the last
    /// arm and become host objects.
    /// </summary>
    public static LuaValue ToScript(LuaBox box, object? value) => value switch
    {
        null => LuaValue.Nil,
        bool flag => flag,
        string text => text,
        int or float or double or long => Convert.ToDouble(value),
        Enum member => Convert.ToInt32(member),
        Vector2 v => Make(box, "Vector2", v.X, v.Y),
        Vector3 v => Make(box, "Vector3", v.X, v.Y, v.Z),
        Color c => Make(box, "Color", c.R, c.G, c.B, c.A),
        Array list => ToList([.. list.Cast<object?>().Select(item => ToScript(box, item))]),
        _ => LuaValue.FromUserData(new HostObject(box, value)),
    };

    public static LuaTable ToList(LuaValue[] items)
    {
        var list = new LuaTable(items.Length, 0);
        // Scripts count from 1, so item 0 goes to key 1; ReadList shifts the other way.
        for (var i = 0; i < items.Length; i++)
            list[i + 1] = items[i];
        return list;
    }

    /// <summary>
    /// Null stands for failure, so nil is refused even for a nullable type; only a wish for
    /// LuaValue itself accepts it. Whole-number targets drop the fraction (2.9 gives 2), and an
    /// enumeration's number isn't checked against its members.
    /// </summary>
    public static bool TryRead(LuaValue value, Type type, out object? read)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        read = value.Type switch
        {
            _ when type == typeof(LuaValue) => value,
            LuaValueType.Boolean when type == typeof(bool) => value.ToBoolean(),
            LuaValueType.String when type == typeof(string) => value.Read<string>(),
            LuaValueType.Number when type.IsEnum => Enum.ToObject(type, (int)value.Read<double>()),
            LuaValueType.Number when type == typeof(int) => (int)value.Read<double>(),
            LuaValueType.Number when type == typeof(float) => (float)value.Read<double>(),
            LuaValueType.Table => ReadTable(value.Read<LuaTable>(), type),
            LuaValueType.UserData when value.TryRead<HostObject>(out var host) && type.IsInstanceOfType(host.Value) => host.Value,
            _ => null,
        };
        return read is not null;
    }

    static object? ReadTable(LuaTable table, Type type)
    {
        if (type == typeof(Vector3) && Has(table, "x", "y", "z"))
            return new Vector3(Part(table, "x"), Part(table, "y"), Part(table, "z"));
        if (type == typeof(Vector2) && Has(table, "x", "y"))
            return new Vector2(Part(table, "x"), Part(table, "y"));
        if (type == typeof(Color) && Has(table, "r", "g", "b", "a"))
            return new Color(Part(table, "r"), Part(table, "g"), Part(table, "b"), Part(table, "a"));
        return type.IsArray ? ReadList(table, type.GetElementType()!) : null;
    }

    /// <summary>
    /// One item that TryRead refuses spoils the whole list. An empty table gives an empty array,
    /// which counts as read.
    /// </summary>
    static Array? ReadList(LuaTable table, Type type)
    {
        var list = Array.CreateInstance(type, table.ArrayLength);
        for (var i = 0; i < list.Length; i++)
        {
            if (!TryRead(table[i + 1], type, out var item))
                return null;
            list.SetValue(item, i);
        }
        return list;
    }

    static bool Has(LuaTable table, params ReadOnlySpan<string> parts)
    {
        foreach (var part in parts)
            if (table[part].Type != LuaValueType.Number)
                return false;
        return true;
    }

    /// <summary>
    /// Doesn't check the field's type itself; ReadTable calls Has first for that.
    /// </summary>
    static float Part(LuaTable table, string name) => (float)table[name].Read<double>();

    static LuaValue Make(LuaBox box, string kind, params LuaValue[] parts) => box.Call(kind, parts) is [var made, ..] ? made : LuaValue.Nil;
}
