namespace Engine;

public enum BlendMode
{
    /// <summary>Covers by alpha.</summary>
    Alpha,
    Add,
    Subtract,
    Multiply,
    /// <summary>Darkens by the inverted colour.</summary>
    Negative,
    /// <summary>Draws over everything without mixing.</summary>
    Opaque,
}

/// <summary>How a surface is drawn: a shader, its values and switches by name, and the way it mixes with what is there.</summary>
public sealed class Material(string shader) : EngineObject
{
    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<string, Texture> textures = [];
    readonly HashSet<string> switches = [];

    /// <summary>Resource name of the shader. It can change under the values, which stay.</summary>
    public string Shader { get; set; } = shader;

    public BlendMode Blend { get; set; }

    /// <summary>Within one sorting order, lower queues are drawn first.</summary>
    public int Queue { get; set; } = 3000;

    public IReadOnlyDictionary<string, Vector4> Values => values;

    public IReadOnlyDictionary<string, Texture> Textures => textures;

    public IReadOnlySet<string> Switches => switches;

    /// <summary>Grows with every change, for whoever keeps something prepared.</summary>
    public int Version { get; private set; }

    public bool Has(string name) => values.ContainsKey(name) || textures.ContainsKey(name);

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, Vector4 value)
    {
        values[name] = value;
        Version++;
    }

    public void Set(string name, Texture texture)
    {
        textures[name] = texture;
        Version++;
    }

    public float GetFloat(string name) => values.GetValueOrDefault(name).X;

    public Vector4 GetVector(string name) => values.GetValueOrDefault(name);

    public void Switch(string name, bool on)
    {
        if (on ? switches.Add(name) : switches.Remove(name))
            Version++;
    }

    /// <summary>A copy of its own for one renderer; it keeps the name, which game code asks for.</summary>
    public Material Copy()
    {
        var copy = new Material(Shader) { Name = Name, Blend = Blend, Queue = Queue };
        foreach (var (name, value) in values)
            copy.values[name] = value;
        foreach (var (name, texture) in textures)
            copy.textures[name] = texture;
        copy.switches.UnionWith(switches);
        return copy;
    }
}
