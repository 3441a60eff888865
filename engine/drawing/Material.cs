using System.Globalization;

namespace Engine;

/// <summary>How a surface is drawn: a shader, with values and pictures by name. A switch is a value of 1.</summary>
public sealed class Material : EngineObject
{
    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<string, Texture> textures = [];
    Shader shader;
    int queueOffset;
    (Shader?, int) checkedFor;
    bool isPlain;

    public Material(Shader? shader = null) => (this.shader, Blend) = (shader ?? Shader.Common, (shader ?? Shader.Common).Blend);

    /// <summary>It can change under the values, which stay, and brings its own way of mixing.</summary>
    public Shader Shader
    {
        get => shader;
        set => (shader, Blend, Version) = (value, value.Blend, Version + 1);
    }

    public BlendMode Blend { get; set; }

    /// <summary>Within one sorting order, lower queues are drawn first. A change counts from the shader's own queue on.</summary>
    public int Queue
    {
        get => shader.Queue + queueOffset;
        set => queueOffset = value - shader.Queue;
    }

    /// <summary>The main colour.</summary>
    public Color Color
    {
        get => (Color)GetVector("_Color");
        set => Set("_Color", value);
    }

    /// <summary>The main picture, for renderers that bring none.</summary>
    public Texture? Texture => textures.GetValueOrDefault("_MainTex");

    public IReadOnlyDictionary<string, Texture> Textures => textures;

    /// <summary>Grows with every change, for whoever keeps something prepared.</summary>
    public int Version { get; private set; }

    /// <summary>Whether a value or picture of this name means anything here.</summary>
    public bool Has(string name) => values.ContainsKey(name) || textures.ContainsKey(name) || shader.Values.ContainsKey(name);

    public void Set(string name, float value) => Set(name, new Vector4(value));

    public void Set(string name, Vector4 value)
    {
        if (values.TryGetValue(name, out var old) && old == value)
            return;
        values[name] = value;
        Version++;
    }

    public void Set(string name, Texture texture)
    {
        textures[name] = texture;
        Version++;
    }

    public void Switch(string name, bool on) => Set(name, on ? 1 : 0);

    public float GetFloat(string name) => GetVector(name).X;

    public Vector4 GetVector(string name) => GetVector(name, shader);

    /// <summary>The value that counts when another shader draws in place of the material's own.</summary>
    internal Vector4 GetVector(string name, Shader drawnWith) =>
        values.TryGetValue(name, out var own) ? own : drawnWith.Values.GetValueOrDefault(name);

    /// <summary>Whether none of a shader's extras are in use.</summary>
    internal bool IsPlain(Shader drawnWith)
    {
        if (!checkedFor.Equals((drawnWith, Version)))
            (checkedFor, isPlain) = ((drawnWith, Version), !UsesExtras(drawnWith));
        return isPlain;
    }

    bool UsesExtras(Shader drawnWith) => drawnWith.Extras.Any(name => GetVector(name, drawnWith) != Vector4.Zero);

    /// <summary>A copy of its own for one renderer; it keeps the name, which game code asks for.</summary>
    public Material Copy()
    {
        var copy = new Material(shader) { Name = Name, Blend = Blend, queueOffset = queueOffset };
        foreach (var (name, value) in values)
            copy.values[name] = value;
        foreach (var (name, texture) in textures)
            copy.textures[name] = texture;
        return copy;
    }

    /// <summary>Reads one element: shader, blend and queue have these names; everything else is a value or a picture's path.</summary>
    internal static Material Read(ResourceFile file)
    {
        var element = TemplateElement.Parse(file.File, file.ReadText());
        var material = new Material();
        if (element["shader"] is { } path)
            material.Shader = file.Resources.Load<Shader>(path) ?? throw element.Fail($"there is no shader \"{path}\"");
        foreach (var (name, text) in element.Attributes)
            if (name == "blend")
                material.Blend = Enum.Parse<BlendMode>(text, ignoreCase: true);
            else if (name == "queue")
                material.Queue = int.Parse(text, CultureInfo.InvariantCulture);
            else if (name != "shader" && ReadValue(text) is { } value)
                material.Set(name, value);
            else if (name != "shader")
                material.Set(name, file.Resources.Load<Texture>(text) ?? throw element.Fail($"{name}: no value and no picture \"{text}\""));
        return material;
    }

    /// <summary>Reads "0.5", "1 0 0 1", "#ff8800" or "yes".</summary>
    internal static Vector4? ReadValue(string text) => KeyedValue.Parse(text)?.At(0);
}
