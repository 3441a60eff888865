using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>A moment of a clip at which a component's method runs, with one argument or none.</summary>
sealed record ClipCall(float Time, string Method, string? Argument)
{
    /// <summary>Calls the nearest component that has the method, a public one: on the node itself or above it.</summary>
    public void Run(SceneNode node)
    {
        for (var holder = node; holder is not null; holder = holder.Parent)
            foreach (var component in holder.Components)
                if (component.GetType().GetMethod(Method) is { } method)
                {
                    Guard.Run(component, () => method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, Arguments(method), CultureInfo.InvariantCulture));
                    return;
                }
        Log.Warn($"{node.Path}: a clip calls {Method}, which no component has.");
    }

    object?[] Arguments(MethodInfo method) =>
        [.. method.GetParameters().Select(parameter => Convert.ChangeType(Argument ?? "0", parameter.ParameterType, CultureInfo.InvariantCulture))];
}
