/*
 * Gives scripts logging, random numbers, game time and tables of constants. The functions are
 * static and keep no state: chance and time come from the live stage and clock. Members and Curves
 * build a new table on each call, so what a script changes in one doesn't reach another.
 */
using System.Reflection;
using Lua;

namespace Game.Production;

/// <summary>What scripts can name besides their own functions.</summary>
static class ScriptGlobals
{
    public static readonly LuaFunction Print = new("print", static (context, _) =>
    {
        Log.Info(string.Join(' ', context.Arguments.ToArray()));
        return new(context.Return());
    });

    /// <summary>A whole number from the first to the one before the last.</summary>
    public static readonly LuaFunction RandomRange = new("RandomRange", static (context, _) =>
    {
        // Both bounds lose their fractions first: (1.9, 4.2) gives 1, 2 or 3. An empty or reversed
        // range gives the first bound, as Next would throw on a reversed one.
        var (min, max) = ((int)context.GetArgument<double>(0), (int)context.GetArgument<double>(1));
        return new(context.Return(max <= min ? min : Live.Stage.Chance.Next(min, max)));
    });

    public static readonly LuaFunction RandomRangef = new("RandomRangef", static (context, _) =>
    {
        // A draw of 0.25 turns (2, 6) into 3; reversed bounds work too.
        var (min, max) = (context.GetArgument<double>(0), context.GetArgument<double>(1));
        return new(context.Return(min + (max - min) * Live.Stage.Chance.NextDouble()));
    });

    /// <summary>Seconds of game time.</summary>
    public static readonly LuaFunction Now = new("Now", static (context, _) => new(context.Return(Live.Clock.Time)));

    static readonly FieldInfo[] CurveFields = typeof(CustomCurveSet).GetFields(BindingFlags.Public | BindingFlags.Static);

    /// <summary>The numbers of an enumeration by their names.</summary>
    public static LuaTable Members<T>() where T : struct, Enum
    {
        var table = new LuaTable();
        foreach (var name in Enum.GetNames<T>())
            table[name] = Convert.ToInt32(Enum.Parse<T>(name));
        return table;
    }

    public static LuaTable Curves(LuaBox box)
    {
        var table = new LuaTable();
        // Without a class to show, the object has no metatable: scripts can only hand a curve on.
        foreach (var field in CurveFields)
            table[field.Name] = LuaValue.FromUserData(new HostObject(box, field.GetValue(null)!));
        return table;
    }
}
