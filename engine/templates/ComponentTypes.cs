namespace Engine;

/// <summary>Finds component classes by their plain name, in every loaded assembly that knows the engine.</summary>
public static class ComponentTypes
{
    static readonly Lazy<ILookup<string, Type>> ByName = new(Read);

    /// <summary>The class of this name; with its namespace where two share the plain one.</summary>
    public static Type? Find(string name)
    {
        var plain = name[(name.LastIndexOf('.') + 1)..];
        var found = ByName.Value[plain].Where(type => plain == name || type.FullName == name).ToArray();
        return found.Length == 1 ? found[0] : null;
    }

    public static IEnumerable<Type> DerivedFrom(Type parent) => ByName.Value.SelectMany(types => types).Where(type => type.IsSubclassOf(parent));

    static ILookup<string, Type> Read()
    {
        var engine = typeof(Component).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly == engine || assembly.GetReferencedAssemblies().Any(name => name.Name == engine.GetName().Name))
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => !type.IsAbstract && !type.IsGenericTypeDefinition && type.IsSubclassOf(typeof(Component)))
            .ToLookup(type => type.Name);
    }
}
