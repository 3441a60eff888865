namespace Engine;

/// <summary>Euler angles in degrees, applied z, x, y.</summary>
public static class Angles
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion ToRotation(Vector3 degrees) =>
        Quaternion.CreateFromYawPitchRoll(degrees.Y * ToRadians, degrees.X * ToRadians, degrees.Z * ToRadians);

    public static Vector3 FromRotation(Quaternion q)
    {
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        // Looking straight up or down, the turns about y and z are one: all of it is read as y.
        if (MathF.Abs(sinX) > 0.99999f)
            return Wrap(new Vector3(MathF.CopySign(90, sinX), 2 * MathF.Atan2(q.Y, q.W) / ToRadians, 0));
        return Wrap(new Vector3(
            MathF.Asin(sinX) / ToRadians,
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) / ToRadians,
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) / ToRadians));
    }

    /// <summary>The turn that points the z axis in a direction, with y as far up as it goes.</summary>
    public static Quaternion Toward(Vector3 direction)
    {
        if (direction == Vector3.Zero)
            return Quaternion.Identity;
        var (yaw, flat) = (MathF.Atan2(direction.X, direction.Z), MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z));
        return Quaternion.CreateFromYawPitchRoll(yaw, -MathF.Atan2(direction.Y, flat), 0);
    }

    /// <summary>The same angle between 0 and 360.</summary>
    public static float Wrap(float degrees)
    {
        var rest = degrees % 360;
        return rest < 0 ? rest + 360 : rest;
    }

    /// <summary>The shorter way from one angle to another, -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var way = Wrap(to - from);
        return way > 180 ? way - 360 : way;
    }

    static Vector3 Wrap(Vector3 degrees) => new(Wrap(degrees.X), Wrap(degrees.Y), Wrap(degrees.Z));
}
