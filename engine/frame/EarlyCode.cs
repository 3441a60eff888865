using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Compiles code before it is needed, beside the game. Otherwise the runtime does so when a method first runs, and the
/// frame in which a new page opens waits for all of its methods.
/// </summary>
public static class EarlyCode
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Returns at once. The work yields to everything else that the machine has to do.</summary>
    public static void Compile(params Assembly[] assemblies) =>
        new Thread(() => CompileAll(assemblies)) { IsBackground = true, Priority = ThreadPriority.Lowest, Name = nameof(EarlyCode) }.Start();

    static void CompileAll(Assembly[] assemblies)
    {
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.ContainsGenericParameters))
            foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null)
                    Compile(method);
    }

    static void Compile(MethodBase method)
    {
        try
        {
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
        catch (Exception error) when (error is TypeLoadException or BadImageFormatException or PlatformNotSupportedException)
        {
            // It will say so itself, should it ever run.
        }
    }
}
