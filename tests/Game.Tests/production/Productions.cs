using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tests;

static class Productions
{
    /// <summary>Classes are found by name in what is loaded when the first is looked for, and no test names any of these.</summary>
    [ModuleInitializer]
    internal static void Load() => Assembly.Load(nameof(Productions));
}
