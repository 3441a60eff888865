using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Compiles shaders when they are first used. Those that differ only in their settings share a program.</summary>
sealed class GlPrograms(GL gl)
{
    // By the text's identity: comparing letters would take longer than drawing.
    readonly Dictionary<object, GlProgram> whole = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<object, GlProgram> plain = new(ReferenceEqualityComparer.Instance);

    /// <param name="isPlain">Without what the shader's extras need.</param>
    public GlProgram Find(Shader shader, bool isPlain)
    {
        var programs = isPlain ? plain : whole;
        if (!programs.TryGetValue(shader.Text, out var program))
            programs[shader.Text] = program = Compile(shader, isPlain);
        return program;
    }

    GlProgram Compile(Shader shader, bool isPlain)
    {
        try
        {
            return new GlProgram(gl, Shader.ReadOwn("common.vert"), shader.Text, isPlain);
        }
        catch (InvalidDataException error) when (!ReferenceEquals(shader.Text, Shader.Common.Text))
        {
            Log.Error($"{shader}: {error.Message}");
            return Find(Shader.Common, isPlain);
        }
    }
}
