using Game.Production;
using Lua;

namespace Game.Battle.Scene;

/// <summary>
/// Loads before the first turn what a battle's productions will need. Two scripts decide what that is; should they fail,
/// everything loads when it is wanted.
/// </summary>
static class BattlePreload
{
    static readonly string[] Scripts = ["Lua/Production/Skill/LoadSkillData", "Lua/Load/BattleLoad"];

    /// <summary>To be yielded: until all has come.</summary>
    public static IEnumerator Run(BattleController battle) => Run(FindFamilies(battle));

    /// <param name="families">Of those who will act; some may come more than once.</param>
    public static IEnumerator Run(IEnumerable<int> families)
    {
        var box = new LuaBox();
        var loads = new List<IPending>();
        box.Globals["LoadRequest"] = Function("LoadRequest", call => loads.Add(Live.Resources.Request<SceneNode>(call.GetArgument<string>(0))));
        box.Globals["LoadRequestSE"] = Function("LoadRequestSE", static call => SoundPlayer.LoadSE(call.GetArgument<int>(0)));
        box.Globals["LoadRequestVoice"] = new LuaFunction("LoadRequestVoice", static (call, _) =>
            new(call.Return(SoundPlayer.LoadVoice(call.GetArgument<int>(0), call.GetArgument<int>(1)))));
        box.Globals["GetCharaIDList"] = new LuaFunction("GetCharaIDList", (call, _) => new(call.Return(MakeTable(families))));
        foreach (var name in Scripts)
        {
            var script = Live.Resources.Request<TextResource>(name);
            yield return script;
            if (script.Result is not { } file)
                yield break;
            box.Run(name, file.Text);
        }
        foreach (var load in loads)
            yield return load;
    }

    /// <summary>The families of all who will fight: the party, then wave after wave. Some come more than once.</summary>
    static IEnumerable<int> FindFamilies(BattleController battle)
    {
        var data = battle.Data;
        return data.MemberCards.Select(card => (long)card.m_card_id)
            .Concat(Enumerable.Range(0, data.WaveNum).SelectMany(data.GetMonsterCardIdList))
            .Select(id => DataBaseManagerUtility.GetData<Unit>(id)?.phylon ?? 0);
    }

    static LuaFunction Function(string name, Action<LuaFunctionExecutionContext> action) => new(name, (call, _) =>
    {
        action(call);
        return new(call.Return());
    });

    static LuaTable MakeTable(IEnumerable<int> values)
    {
        var table = new LuaTable();
        foreach (var (i, value) in values.Index())
            table[i + 1] = value;
        return table;
    }
}
