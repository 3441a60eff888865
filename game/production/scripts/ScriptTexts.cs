using System.Text.RegularExpressions;
using Lua;
using Lua.Standard;

namespace Game.Production;

/// <summary>Counts the texts that scripts make: doubled again and again, one of them would soon fill all memory.</summary>
sealed partial class ScriptTexts
{
    const int MostCharacters = 2_000_000;

    /// <summary>What makes texts from others.</summary>
    static readonly string[] Makers = ["format", "lower", "reverse", "sub", "upper"];

    readonly LuaState state;
    readonly LuaTable joining = new() { ["__metatable"] = false };
    long made;

    public ScriptTexts(LuaState state)
    {
        this.state = state;
        joining["__concat"] = new LuaFunction("join", (context, _) => new(context.Return(Join(context.GetArgument(0), context.GetArgument(1)))));
        state.OpenDebugLibrary();
        state.CallAsync(state.Environment["debug"].Read<LuaTable>()["setmetatable"], [true, joining], default).GetAwaiter().GetResult();
        state.Environment["debug"] = LuaValue.Nil;
        var texts = state.Environment["string"].Read<LuaTable>();
        foreach (var maker in Makers)
            texts[maker] = Counted(maker, texts[maker], static call => call.Arguments.ToArray());
        var tables = state.Environment["table"].Read<LuaTable>();
        tables["concat"] = Counted("concat", tables["concat"], FindParts);
    }

    /// <summary>
    /// Two texts are joined without asking anybody, but truth and text are not: "a .. b" becomes "a ..true.. b", which
    /// comes to <see cref="Join"/>.
    /// </summary>
    public static string Watch(string script) => Words().Replace(script, static word => word.Value == ".." ? "..true.." : word.Value);

    /// <summary>Comments and texts, which may hold dots of their own, and what consists of dots. What has no end goes on to the file's.</summary>
    [GeneratedRegex("""--\[(=*)\[.*?(?:\]\1\]|\z)|--[^\r\n]*|\[(=*)\[.*?(?:\]\2\]|\z)|"(?>(?:[^"\\]|\\.)*)"?|'(?>(?:[^'\\]|\\.)*)'?|\.\.\.?""", RegexOptions.Singleline)]
    private static partial Regex Words();

    /// <summary>From the right: first truth and the right text, which wait in a table, then the left text and that table.</summary>
    LuaValue Join(LuaValue left, LuaValue right)
    {
        if (left.Type == LuaValueType.Boolean)
            return new LuaTable { Metatable = joining, [1] = right };
        LuaValue[] parts = [left, right.TryRead<LuaTable>(out var waiting) ? waiting[1] : right];
        if (!Array.TrueForAll(parts, IsText))
            throw new LuaRuntimeException(state, "only texts and numbers can be joined", 1);
        Count(parts);
        return $"{parts[0]}{parts[1]}";
    }

    LuaFunction Counted(string name, LuaValue maker, Func<LuaFunctionExecutionContext, IEnumerable<LuaValue>> findParts) => new(name, async (call, cancel) =>
    {
        Count(findParts(call));
        return call.Return(await state.CallAsync(maker, call.Arguments.ToArray(), cancel));
    });

    static IEnumerable<LuaValue> FindParts(LuaFunctionExecutionContext call)
    {
        var parts = call.GetArgument<LuaTable>(0);
        var between = call.HasArgument(1) ? call.GetArgument(1) : "";
        var last = call.HasArgument(3) ? call.GetArgument<double>(3) : parts.ArrayLength;
        for (var i = call.HasArgument(2) ? call.GetArgument<double>(2) : 1; i <= last && IsText(parts[i]); i++)
        {
            yield return parts[i];
            yield return between;
        }
    }

    static bool IsText(LuaValue value) => value.Type is LuaValueType.String or LuaValueType.Number;

    /// <summary>A table may answer with any text: it counts as more than there may be.</summary>
    void Count(IEnumerable<LuaValue> parts)
    {
        foreach (var part in parts)
            if ((made += part.Type == LuaValueType.Table ? MostCharacters : part.TryRead<string>(out var text) ? text.Length : 1) > MostCharacters)
                throw new LuaRuntimeException(state, "it makes too much text", 1);
    }
}
