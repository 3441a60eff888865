/*
 * Finds by reflection which of the listed hooks a component type overrides and keeps the answer as
 * flags per type, so that the Component constructor pays for the reflection only when its type is
 * new.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

[Flags]
enum Hooks
{
    None = 0,
    Start = 1,
    StartSteps = 2,
    FixedStep = 4,
    FrameStep = 8,
    LateStep = 16,
    AnimationStep = 32,
}

/// <summary>Knows which hooks a component type overrides, so that the others cost nothing.</summary>
static class HookTable
{
    /// <summary>
    /// Concurrent because component constructors may run on any thread.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Hooks> Known = new();

    static readonly (Hooks Hook, string Method)[] Methods =
    [
        (Hooks.Start, nameof(Component.Start)),
        (Hooks.StartSteps, nameof(Component.StartSteps)),
        (Hooks.FixedStep, nameof(Component.FixedStep)),
        (Hooks.FrameStep, nameof(Component.FrameStep)),
        (Hooks.LateStep, nameof(Component.LateStep)),
        (Hooks.AnimationStep, nameof(Component.AnimationStep)),
    ];

    public static Hooks Of(Type type) => Known.GetOrAdd(type, Read);

    static Hooks Read(Type type)
    {
        var hooks = Hooks.None;
        foreach (var (hook, method) in Methods)
        {
            var found = type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes);
            // An override leads back to Component as its base definition; a method that merely
            // hides the hook doesn't and isn't counted. Overriding FrameStep and LateStep gives 8
            // | 16 = 24.
            if (found!.GetBaseDefinition().DeclaringType == typeof(Component) && found.DeclaringType != typeof(Component))
                hooks |= hook;
        }
        return hooks;
    }
}
