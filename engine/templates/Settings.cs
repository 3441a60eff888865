using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>A property that templates fill and copies take over. Public fields are settings without saying so.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SettingAttribute : Attribute;

/// <summary>A class whose objects a template writes out inside a component, and which a copy gets for its own.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TemplateRecordAttribute : Attribute;

/// <summary>One field or property that a template can fill.</summary>
sealed record Setting(string Name, Type Type, Func<object, object?> Get, Action<object, object?> Set);

/// <summary>The settings of a type, in order of declaration, base classes first.</summary>
sealed class Settings
{
    static readonly ConcurrentDictionary<Type, Settings> Known = new();

    readonly Dictionary<string, Setting> byName;

    Settings(Type type)
    {
        All = Read(type).ToArray();
        byName = All.ToDictionary(setting => setting.Name);
    }

    public Setting[] All { get; }

    public Setting? this[string name] => byName.GetValueOrDefault(name);

    public static Settings Of(Type type) => Known.GetOrAdd(type, static type => new Settings(type));

    static IEnumerable<Setting> Read(Type type)
    {
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        if (type.BaseType is { } parent && parent != typeof(object))
            foreach (var setting in Read(parent))
                yield return setting;
        foreach (var property in type.GetProperties(Own))
            if (property.IsDefined(typeof(SettingAttribute)))
                yield return new Setting(property.Name, property.PropertyType, property.GetValue, property.SetValue);
        foreach (var field in type.GetFields(Own))
            if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType))
                yield return new Setting(field.Name, field.FieldType, field.GetValue, field.SetValue);
    }
}
