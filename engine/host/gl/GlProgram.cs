using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A compiled shader and the places of its values.</summary>
sealed class GlProgram
{
    const string Head = "#version 330 core\nprecision highp float;\n";

    /// <summary>What a value is where the material doesn't say. Everything else is 0.</summary>
    static readonly Dictionary<string, Vector4> Defaults = new()
    {
        ["_TintColor"] = Vector4.One,
        ["_SecondaryColor"] = Vector4.One,
    };

    static readonly string[] OwnUniforms = ["sight", "towardsCamera", "flip", "picture"];

    readonly GL gl;
    readonly uint id;
    readonly (int Place, string Name, bool IsNumber, Vector4 Default)[] values;
    readonly (int Place, string Name)[] textures;
    Material? applied;
    int appliedVersion;

    public GlProgram(GL gl, string vertexText, string fragmentText)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        var parts = new[] { Compile(ShaderType.VertexShader, vertexText), Compile(ShaderType.FragmentShader, fragmentText) };
        foreach (var part in parts)
            gl.AttachShader(id, part);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidDataException($"The shader can't be linked: {gl.GetProgramInfoLog(id)}");
        foreach (var part in parts)
            gl.DeleteShader(part);

        (Sight, TowardsCamera, Flip) = (Place("sight"), Place("towardsCamera"), Place("flip"));
        var uniforms = Enumerable.Range(0, gl.GetProgram(id, ProgramPropertyARB.ActiveUniforms))
            .Select(index => (Name: gl.GetActiveUniform(id, (uint)index, out _, out var type), Type: type))
            .Where(uniform => !OwnUniforms.Contains(uniform.Name)).ToArray();
        values = uniforms.Where(uniform => uniform.Type != UniformType.Sampler2D)
            .Select(uniform => (Place(uniform.Name), uniform.Name, uniform.Type == UniformType.Float, Defaults.GetValueOrDefault(uniform.Name))).ToArray();
        textures = uniforms.Where(uniform => uniform.Type == UniformType.Sampler2D).Select(uniform => (Place(uniform.Name), uniform.Name)).ToArray();
    }

    public int Sight { get; }

    /// <summary>The way from what is seen to the camera.</summary>
    public int TowardsCamera { get; }

    /// <summary>Pictures have their first row at the top, what cameras drew at the bottom.</summary>
    public int Flip { get; }

    public void Use() => gl.UseProgram(id);

    /// <summary>Hands over the material's values, switches and further pictures.</summary>
    public void Apply(Material material, Action<Texture, int> bind)
    {
        for (var i = 0; i < textures.Length; i++)
        {
            gl.Uniform1(textures[i].Place, i + 1);
            bind(material.Textures.GetValueOrDefault(textures[i].Name) ?? Texture.White, i + 1);
        }
        if (ReferenceEquals(applied, material) && appliedVersion == material.Version)
            return;
        (applied, appliedVersion) = (material, material.Version);
        foreach (var (place, name, isNumber, otherwise) in values)
        {
            var value = material.Switches.Contains(name) ? Vector4.One : material.Values.TryGetValue(name, out var own) ? own : otherwise;
            if (isNumber)
                gl.Uniform1(place, value.X);
            else
                gl.Uniform4(place, value);
        }
    }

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
