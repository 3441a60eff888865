using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The one vertex format. Positions are in the world, so that everything a camera sees goes up in one piece; colours
/// are 8 bit a channel with premultiplied alpha.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, Vector2 uv, uint color)
{
    public Vector3 Position = position;

    /// <summary>Place in the texture; (0, 0) is its lower left corner.</summary>
    public Vector2 Uv = uv;

    public uint Color = color;

    /// <summary>The bits of a packed colour without its alpha. A vertex that has none only adds light.</summary>
    public const uint Colors = 0x00FFFFFF;

    /// <summary>Packs a colour for a vertex: red in the lowest byte, alpha multiplied in.</summary>
    public static uint Pack(Color color)
    {
        var alpha = Math.Clamp(color.A, 0, 1);
        return Byte(color.R * alpha) | Byte(color.G * alpha) << 8 | Byte(color.B * alpha) << 16 | Byte(alpha) << 24;
    }

    static uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
