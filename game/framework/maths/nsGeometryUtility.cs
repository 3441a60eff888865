namespace Game.Framework;

public static class nsGeometryUtility
{
    /// <summary>
    /// What a camera sees lies in front of these six: left, right, bottom, top, near and far. A point's distance from
    /// one is <see cref="Plane.DotCoordinate"/>, below zero outside.
    /// </summary>
    /// <param name="matrix">The camera's view, then its projection.</param>
    public static void CalculateFrustumPlanes(Matrix4x4 matrix, Span<Plane> planes)
    {
        var columns = Matrix4x4.Transpose(matrix);
        var (across, up, depth, all) = (Row(columns, 0), Row(columns, 1), Row(columns, 2), Row(columns, 3));
        ReadOnlySpan<Vector4> limits = [all + across, all - across, all + up, all - up, depth, all - depth];
        for (var i = 0; i < limits.Length; i++)
            planes[i] = Plane.Normalize(new Plane(limits[i]));
    }

    static Vector4 Row(in Matrix4x4 matrix, int index) => new(matrix[index, 0], matrix[index, 1], matrix[index, 2], matrix[index, 3]);
}
