namespace Engine;

/// <summary>Calls foreign code so that its failure is logged and ends that call alone.</summary>
public static class Guard
{
    public static void Run(Component component, Action<Component> call)
    {
        try
        {
            call(component);
        }
        catch (Exception error)
        {
            Report(component, error);
        }
    }

    /// <summary>Runs a callback that somebody registered; <paramref name="where"/> names it in the log.</summary>
    public static void Run(object? where, Action call)
    {
        try
        {
            call();
        }
        catch (Exception error)
        {
            Report(where, error);
        }
    }

    public static void Report(object? where, Exception error) => Log.Error($"{Describe(where)}: {error}");

    static string Describe(object? where) => where switch
    {
        null => "callback",
        Component component when component.Node is { } node => $"{component.GetType().Name} on {node.Path}",
        SceneNode node => node.Path,
        string text => text,
        _ => where.GetType().Name,
    };
}
