using System.Reflection;
using System.Reflection.Metadata;

namespace Engine;

/// <summary>Finds component classes by their plain name, in every loaded assembly that knows the engine.</summary>
public static class ComponentTypes
{
    static readonly Lazy<ILookup<string, (Assembly Assembly, string FullName)>> ByName = new(Read);

    /// <summary>The class of this name; with its namespace where two share the plain one.</summary>
    public static Type? Find(string name)
    {
        var plain = name[(name.LastIndexOf('.') + 1)..];
        var found = ByName.Value[plain].Where(entry => plain == name || entry.FullName == name).Select(Load).OfType<Type>().ToArray();
        return found.Length == 1 ? found[0] : null;
    }

    static Type? Load((Assembly Assembly, string FullName) entry) =>
        entry.Assembly.GetType(entry.FullName) is { IsAbstract: false, IsGenericTypeDefinition: false } type && type.IsSubclassOf(typeof(Component)) ? type : null;

    static ILookup<string, (Assembly, string)> Read()
    {
        var engine = typeof(Component).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly == engine || assembly.GetReferencedAssemblies().Any(name => name.Name == engine.GetName().Name))
            .SelectMany(ReadNames)
            .ToLookup(entry => entry.Name, entry => (entry.Assembly, entry.FullName));
    }

    /// <summary>Reads the names from the assembly's tables: asking for the types would load every one of them, which takes long.</summary>
    static unsafe IEnumerable<(string Name, Assembly Assembly, string FullName)> ReadNames(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return [];
        var names = new MetadataReader(start, length);
        return names.TypeDefinitions.Select(names.GetTypeDefinition)
            .Select(type => (names.GetString(type.Name), assembly, FullNameOf(type, names))).ToArray();
    }

    static string FullNameOf(TypeDefinition type, MetadataReader names)
    {
        var name = names.GetString(type.Name);
        if (type.IsNested)
            return $"{FullNameOf(names.GetTypeDefinition(type.GetDeclaringType()), names)}+{name}";
        return type.Namespace.IsNil ? name : $"{names.GetString(type.Namespace)}.{name}";
    }
}
