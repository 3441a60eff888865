using Lua;
using Lua.Runtime;
using Lua.Standard;

namespace Game.Production;

/// <summary>
/// Runs scripts in a closed box: they come by download, and reach neither files nor programs nor anything else that isn't
/// given to them. One that never comes to a wait is ended.
/// </summary>
public sealed class LuaBox
{
    /// <summary>So many instructions between two waits take about a tenth of a second.</summary>
    const int MostInstructions = 5_000_000;
    const int InstructionsPerCount = 10_000;

    /// <summary>What the basic functions bring that opens files or code from elsewhere.</summary>
    static readonly string[] Doors = ["dofile", "loadfile", "load"];

    /// <summary>One call of these can take for ever, or all memory, and nobody could end it.</summary>
    static readonly string[] Endless = ["find", "match", "gmatch", "gsub", "rep"];

    readonly LuaState state = LuaState.Create();
    readonly Stack<Allowance> allowances = [];

    public LuaBox()
    {
        state.OpenBasicLibrary();
        state.OpenCoroutineLibrary();
        state.OpenMathLibrary();
        state.OpenStringLibrary();
        state.OpenTableLibrary();
        foreach (var door in Doors)
            state.Environment[door] = LuaValue.Nil;
        foreach (var search in Endless)
            state.Environment["string"].Read<LuaTable>()[search] = LuaValue.Nil;
        _ = new ScriptTexts(state);
        state.SetHook(new LuaFunction("count", Count), "", InstructionsPerCount);
    }

    public LuaTable Globals => state.Environment;

    /// <summary>Runs a whole file, which mostly defines functions. False when it failed, which has been logged.</summary>
    public bool Run(string name, string text) => Try(name, () =>
    {
        var file = state.Load(ScriptTexts.Watch(text), name);
        return Limited(limit => state.ExecuteAsync(file, limit).GetAwaiter().GetResult());
    }) is not null;

    /// <summary>Calls a function that doesn't wait, and returns what it returns; null when it failed.</summary>
    public LuaValue[]? Call(string function, params LuaValue[] arguments) =>
        Try(function, () => Limited(limit => state.CallAsync(Globals[function], arguments, limit).GetAwaiter().GetResult()));

    /// <summary>Makes a routine from a function, which can wait by yielding. Null when there is no such function.</summary>
    public LuaState? Begin(string function)
    {
        if (Globals[function].TryRead<LuaFunction>(out var steps))
            return state.CreateCoroutine(steps, isProtectedMode: true);
        Log.Error($"There is no script function {function}.");
        return null;
    }

    /// <summary>Runs a routine to its next wait and returns what it yields; null when it failed. It may be one that runs inside another's step.</summary>
    public LuaValue[]? Resume(LuaState routine, string name, params LuaValue[] arguments) => Try(name, () => Limited(limit =>
    {
        var stack = new LuaStack(Math.Max(arguments.Length, 1));
        stack.PushRange(arguments);
        var count = routine.ResumeAsync(stack, limit).GetAwaiter().GetResult();
        var results = stack.AsSpan()[..count];
        return results[0].ToBoolean() ? results[1..].ToArray() : throw new ScriptFailure(results[1].ToString());
    }));

    static LuaValue[]? Try(string name, Func<LuaValue[]> run)
    {
        try
        {
            return run();
        }
        catch (LuaCanceledException)
        {
            Log.Error($"Script {name}: it runs on without ever waiting, and was ended.");
        }
        catch (Exception error) when (error is ScriptFailure or LuaRuntimeException or LuaCompileException or LuaParseException)
        {
            Log.Error($"Script {name}: {error.Message}");
        }
        return null;
    }

    /// <summary>Each step that begins inside another one has its own allowance.</summary>
    T Limited<T>(Func<CancellationToken, T> run)
    {
        using var allowance = new Allowance();
        allowances.Push(allowance);
        try
        {
            return run(allowance.Token);
        }
        finally
        {
            allowances.Pop();
        }
    }

    ValueTask<int> Count(LuaFunctionExecutionContext context, CancellationToken _)
    {
        // An error thrown here could be caught by the script; a cancelled run can't.
        if (allowances.TryPeek(out var allowance) && ++allowance.Counts > MostInstructions / InstructionsPerCount)
            allowance.Cancel();
        return new(context.Return());
    }

    sealed class Allowance : CancellationTokenSource
    {
        public int Counts { get; set; }
    }

    sealed class ScriptFailure(string message) : Exception(message);
}
