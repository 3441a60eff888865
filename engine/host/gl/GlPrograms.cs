using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Compiles shaders when they are first used. Those that differ only in their settings share a program.</summary>
sealed class GlPrograms(GL gl)
{
    readonly ConditionalWeakTable<Shader, GlProgram> byShader = [];
    readonly Dictionary<string, GlProgram> byText = [];

    public GlProgram this[Shader shader]
    {
        get
        {
            if (!byShader.TryGetValue(shader, out var program))
                byShader.Add(shader, program = Find(shader));
            return program;
        }
    }

    GlProgram Find(Shader shader)
    {
        if (byText.TryGetValue(shader.Text, out var known))
            return known;
        try
        {
            return byText[shader.Text] = new GlProgram(gl, Shader.ReadOwn("common.vert"), shader.Text);
        }
        catch (InvalidDataException error) when (shader.Text != Shader.Common.Text)
        {
            Log.Error($"{shader}: {error.Message}");
            return byText[shader.Text] = Find(Shader.Common);
        }
    }
}
