using Lua;

namespace Game.Production;

/// <summary>A production whose timeline is a script. It has functions of the same names as the classes of others have.</summary>
public class ScriptedProduction : SkillProductionBase
{
    const string LUA_SCRIPT_PATH = "Lua/Production/";

    /// <summary>What every script finds ready.</summary>
    const string CommonFile = "common";

    /// <summary>A script that yields so often in one frame without waiting for anything doesn't do it on purpose.</summary>
    const int MostIdleSteps = 1000;

    static readonly string[] Preparations = ["Preparation_Se", "Preparation_Bg", "Preparation_Character", "Preparation_Camera", "Preparation_Other"];

    readonly LuaBox box = new();
    readonly List<LuaState> luaCoroutineQueue = [];
    string luaFileName = "";
    bool hasFailed;

    public static bool Exists(string file) =>
        ResourceLoader.Instance is { } loader ? loader.IsExistFile(LUA_SCRIPT_PATH + file) : Live.Resources.Exists(LUA_SCRIPT_PATH + file);

    /// <param name="fileName">Its path among the scripts of productions.</param>
    public void SetLuaFilename(string fileName) => luaFileName = fileName;

    /// <summary>Starts a function of the script beside whatever else runs; it has come to its first wait when this returns.</summary>
    public virtual Routine StartSubCoroutine(string function, params LuaValue[] arguments) => StartSubCoroutine(Drive(function, box.Begin(function), arguments));

    /// <summary>Makes a routine that <see cref="StartSubCoroutineByIndex"/> starts later, by the number that this returns.</summary>
    public virtual int LuaCoroutineCreate(string function)
    {
        if (box.Begin(function) is { } routine)
            luaCoroutineQueue.Add(routine);
        return luaCoroutineQueue.Count - 1;
    }

    public virtual Routine StartSubCoroutineByIndex(int index, params LuaValue[] arguments) =>
        StartSubCoroutine(Drive($"{luaFileName} {index}", luaCoroutineQueue.ElementAtOrDefault(index), arguments));

    /// <summary>Runs another file in the same box; without it the production ends.</summary>
    public virtual Routine LuaDoFile(string file)
    {
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            if (!Run(file))
                Exit(isStopSE: true);
            yield return null;
        }
    }

    protected override IEnumerator Preparation()
    {
        Bind();
        foreach (var file in new[] { CommonFile, luaFileName })
        {
            if (ResourceLoader.Instance is { } loader)
                yield return loader.LoadRequest<TextResource>(LUA_SCRIPT_PATH + file, isLoadAssetBundle: true);
            if (Run(file))
                continue;
            Exit();
            yield break;
        }
        foreach (var function in Preparations.Where(function => box.Globals[function].Type == LuaValueType.Function))
            yield return StartSubCoroutine(function);
    }

    protected override IEnumerator Action()
    {
        yield return StartSubCoroutine("Action");
        if (hasFailed)
            Exit();
    }

    protected override void OnCommandSelect(int functionIndex) => StartSubCoroutine("ButtonClickEvent", functionIndex);

    bool Run(string file) => Live.Resources.Load<TextResource>(LUA_SCRIPT_PATH + file) is { } script && box.Run(file, script.Text);

    void Bind()
    {
        box.Globals["scr"] = LuaValue.FromUserData(new HostObject(box, this, typeof(ScriptedProduction)));
        box.Globals["poManager"] = LuaValue.FromUserData(new HostObject(box, Manager, typeof(ProductionObjectManager)));
        box.Globals["curve"] = ScriptGlobals.Curves(box);
        box.Globals["ObjectListID"] = ScriptGlobals.Members<ObjectListID>();
        box.Globals["BlendType"] = ScriptGlobals.Members<BlendType>();
        box.Globals["ElementAttributeType"] = ScriptGlobals.Members<ElementAttribute.Type>();
        box.Globals["TextId"] = ScriptGlobals.Members<TextId>();
        box.Globals["print"] = ScriptGlobals.Print;
        box.Globals["RandomRange"] = ScriptGlobals.RandomRange;
        box.Globals["RandomRangef"] = ScriptGlobals.RandomRangef;
        box.Globals["Now"] = ScriptGlobals.Now;
    }

    /// <summary>Takes a script's routine from wait to wait. What it waits for is the first thing that it yields.</summary>
    IEnumerator Drive(string name, LuaState? routine, LuaValue[] arguments)
    {
        for (var idleSteps = 0; routine is { CanResume: true };)
        {
            if (box.Resume(routine, name, arguments) is not { } yielded)
            {
                hasFailed = true;
                yield break;
            }
            var word = yielded.Length > 1 && yielded[0].TryRead<string>(out var first) ? first : "";
            if (word == "break")
                yield break;
            var wait = FindWait(word, yielded);
            idleSteps = wait is null ? idleSteps + 1 : 0;
            if (wait is not null)
                yield return wait;
            else if (idleSteps >= MostIdleSteps)
            {
                if (idleSteps == MostIdleSteps)
                    Log.Warn($"Script {name} yields again and again without waiting for anything.");
                yield return null;
            }
        }
    }

    object? FindWait(string word, LuaValue[] yielded) => word switch
    {
        "wait" => WaitFrame((int)yielded[1].Read<double>(), yielded.Length > 2 && yielded[2].ToBoolean()),
        "coroutine" => yielded[1].TryRead<HostObject>(out var handle) ? handle.Value : null,
        "waitLoadEffect" => waitLoadEffect(),
        "loadSkelResource" => LoadSkelResource((int)yielded[1].Read<double>()),
        _ => null,
    };
}
