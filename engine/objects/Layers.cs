namespace Engine;

/// <summary>The 32 layers by name. The game names its own before it loads anything.</summary>
public static class Layers
{
    static readonly string?[] Names = new string?[32];

    static Layers() => Names[0] = "Default";

    public static void Name(int number, string name) => Names[number] = name;

    /// <summary>The layer's number, -1 when no layer has this name.</summary>
    public static int Find(string name) => Array.IndexOf(Names, name);

    public static int Number(string name) => Find(name) is >= 0 and var number ? number : throw new ArgumentException($"no layer \"{name}\"");
}
