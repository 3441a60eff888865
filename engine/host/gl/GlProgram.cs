/*
 * Builds an OpenGL program from a vertex and a fragment text, and sorts the uniforms that the
 * driver reports into further pictures and plain values. GlDevice calls Use when the program
 * changes, sets Sight, TowardsCamera and Flip itself, and calls Apply for each batch. Use has to
 * come first, because uniforms go to the program in use.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A compiled shader and the places of its values.</summary>
sealed class GlProgram
{
    /// <summary>
    /// GLSL wants the version before all else, so Compile puts Head in front and PLAIN follows it;
    /// shader texts must not bring a version line.
    /// </summary>
    const string Head = "#version 330 core\n", Plain = "#define PLAIN\n";

    /// <summary>
    /// Kept out of the material's values: GlDevice sets the first three, and picture stays at a
    /// sampler's initial unit, 0, where GlDevice binds the batch's texture.
    /// </summary>
    static readonly string[] OwnUniforms = ["sight", "towardsCamera", "flip", "picture"];

    readonly GL gl;
    readonly uint id;
    /// <summary>
    /// Whatever is neither a sampler2D nor a float is sent as four numbers, so a shader's other
    /// values must be vec4.
    /// </summary>
    readonly (int Place, string Name, bool IsNumber)[] values;
    readonly (int Place, string Name)[] textures;
    (Material? Material, int Version, Shader? Shader) applied;

    public GlProgram(GL gl, string vertexText, string fragmentText, bool isPlain)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        var parts = new[] { Compile(ShaderType.VertexShader, vertexText), Compile(ShaderType.FragmentShader, (isPlain ? Plain : "") + fragmentText) };
        foreach (var part in parts)
            gl.AttachShader(id, part);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidDataException($"The shader can't be linked: {gl.GetProgramInfoLog(id)}");
        // OpenGL only marks attached shaders for deletion; they live on as long as the program
        // needs them.
        foreach (var part in parts)
            gl.DeleteShader(part);

        (Sight, TowardsCamera, Flip) = (Place("sight"), Place("towardsCamera"), Place("flip"));
        // Only active uniforms are listed: one that the compiler dropped as unused is never looked
        // up in a material.
        var uniforms = Enumerable.Range(0, gl.GetProgram(id, ProgramPropertyARB.ActiveUniforms))
            .Select(index => (Name: gl.GetActiveUniform(id, (uint)index, out _, out var type), Type: type))
            .Where(uniform => !OwnUniforms.Contains(uniform.Name)).ToArray();
        values = [.. uniforms.Where(uniform => uniform.Type != UniformType.Sampler2D)
            .Select(uniform => (Place(uniform.Name), uniform.Name, uniform.Type == UniformType.Float))];
        textures = [.. uniforms.Where(uniform => uniform.Type == UniformType.Sampler2D).Select(uniform => (Place(uniform.Name), uniform.Name))];
    }

    public int Sight { get; }

    /// <summary>The way from what is seen to the camera.</summary>
    public int TowardsCamera { get; }

    /// <summary>Pictures have their first row at the top, what cameras drew at the bottom.</summary>
    public int Flip { get; }

    public void Use() => gl.UseProgram(id);

    /// <summary>Hands over the material's values and further pictures.</summary>
    public void Apply(Material material, Shader shader, Action<Texture, int> bind)
    {
        for (var i = 0; i < textures.Length; i++)
        {
            // Unit 0 belongs to the batch's own texture, so the first further picture takes unit
            // 1. Binding is repeated on every call, since other programs share these units; a name
            // the material lacks gets white.
            gl.Uniform1(textures[i].Place, i + 1);
            bind(material.Textures.GetValueOrDefault(textures[i].Name) ?? Texture.White, i + 1);
        }
        // A program keeps its uniform values while others are in use, so equal material, version
        // and shader need no new upload.
        if (applied.Equals((material, material.Version, shader)))
            return;
        applied = (material, material.Version, shader);
        foreach (var (place, name, isNumber) in values)
        {
            var value = material.GetVector(name, shader);
            if (isNumber)
                gl.Uniform1(place, value.X);
            else
                gl.Uniform4(place, value);
        }
    }

    /// <summary>
    /// Gives -1 for a name that is not active, and OpenGL silently ignores values set at -1.
    /// </summary>
    int Place(string name) => gl.GetUniformLocation(id, name);

    uint Compile(ShaderType type, string text)
    {
        var part = gl.CreateShader(type);
        gl.ShaderSource(part, Head + text);
        gl.CompileShader(part);
        if (gl.GetShader(part, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidDataException($"The shader can't be compiled: {gl.GetShaderInfoLog(part)}");
        return part;
    }
}
