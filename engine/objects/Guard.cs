namespace Engine;

/// <summary>Calls foreign code so that its failure is logged and ends that call alone.</summary>
public static class Guard
{
    /// <summary>Runs a callback that somebody registered; <paramref name="where"/> names it in the log.</summary>
    public static void Run(object? where, Action call) => Run(where, call, static call => call());

    public static void Run(Component component, Action<Component> call) => Run(component, component, call);

    public static void Run<T>(object? where, T argument, Action<T> call)
    {
        try
        {
            call(argument);
        }
        catch (Exception error)
        {
            Report(where, error);
        }
    }

    /// <summary>Calls everybody who registered for something, in their order; the failure of one doesn't keep the others from it.</summary>
    public static void RunAll(Action? callbacks)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
            Run(callback.Target, callback);
    }

    public static void RunAll<T>(Action<T>? callbacks, T value)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
            Run(callback.Target, value, callback);
    }

    public static void Report(object? where, Exception error) => Log.Error($"{Describe(where)}: {error}");

    static string Describe(object? where) => where switch
    {
        null => "callback",
        Component component when component.Node is { } node => $"{component.GetType().Name} on {node.Path}",
        SceneNode node => node.Path,
        string text => text,
        // What a lambda remembers is an object of a nameless class inside the one that wrote it.
        _ when where.GetType() is { DeclaringType: { } writer } type && type.Name.StartsWith('<') => writer.Name,
        _ => where.GetType().Name,
    };
}
