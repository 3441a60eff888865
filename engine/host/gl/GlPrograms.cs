using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Finds the program for a shader's name. A text resource "Shaders/NAME" holds a fragment shader of its own; every other
/// name is served by the common one.
/// </summary>
sealed class GlPrograms(GL gl, Resources resources)
{
    readonly Dictionary<string, GlProgram> byName = [];
    GlProgram? common;

    public GlProgram this[string name] => byName.TryGetValue(name, out var known) ? known : byName[name] = Find(name);

    GlProgram Common => common ??= new GlProgram(gl, ReadOwn("common.vert"), ReadOwn("common.frag"));

    GlProgram Find(string name)
    {
        if (!resources.Exists("Shaders/" + name) || resources.Load<TextResource>("Shaders/" + name) is not { } text)
            return Common;
        try
        {
            return new GlProgram(gl, ReadOwn("common.vert"), text.Text);
        }
        catch (InvalidDataException error)
        {
            Log.Error($"Shaders/{name}: {error.Message}");
            return Common;
        }
    }

    static string ReadOwn(string name)
    {
        using var reader = new StreamReader(typeof(GlPrograms).Assembly.GetManifestResourceStream(name)!);
        return reader.ReadToEnd();
    }
}
