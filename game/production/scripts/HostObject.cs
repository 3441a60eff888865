using System.Collections.Concurrent;
using System.Reflection;
using Lua;

namespace Game.Production;

/// <summary>
/// Something of the game in a script's hands. It shows the public operations of one class and nothing else: nodes, sounds
/// and the like, which are only handed on, show none.
/// </summary>
sealed class HostObject(LuaBox box, object value, Type? shown = null) : ILuaUserData
{
    static readonly ConcurrentDictionary<Type, LuaTable> Metatables = new();

    public object Value => value;

    public LuaBox Box => box;

    public LuaTable? Metatable
    {
        get => shown is null ? null : Metatables.GetOrAdd(shown, Show);
        set => throw new NotSupportedException();
    }

    public Span<LuaValue> UserValues => default;

    static LuaTable Show(Type type)
    {
        var operations = type.GetMethods(BindingFlags.Public | BindingFlags.Instance)
            .Where(method => method is { IsSpecialName: false, DeclaringType.Namespace: var home } && home == typeof(HostObject).Namespace)
            .GroupBy(method => method.Name);
        var table = new LuaTable();
        foreach (var operation in operations)
            table[operation.Key] = new HostOperation([.. operation]).AsFunction(operation.Key);
        return new LuaTable { ["__index"] = table, ["__metatable"] = false };
    }
}
