namespace Engine;

/// <summary>
/// Everything that one camera draws in a frame. Whoever draws adds triangles in any order; the list sorts them and
/// joins neighbours with the same material and texture, so that few calls remain. It keeps its memory.
/// </summary>
public sealed class DrawList
{
    Vertex[] vertices = new Vertex[4096];
    uint[] indices = new uint[8192];
    uint[] sorted = new uint[8192];
    Part[] parts = new Part[256];
    SortKey[] keys = new SortKey[256];
    int[] order = new int[256];
    int[] aside = new int[256];
    DrawBatch[] batches = new DrawBatch[64];
    int vertexCount;
    int indexCount;
    int partCount;
    int batchCount;

    public ReadOnlySpan<Vertex> Vertices => vertices.AsSpan(0, vertexCount);

    /// <summary>Three a triangle, back to front; filled by <see cref="Finish"/>.</summary>
    public ReadOnlySpan<uint> Indices => sorted.AsSpan(0, indexCount);

    public ReadOnlySpan<DrawBatch> Batches => batches.AsSpan(0, batchCount);

    public void Clear() => vertexCount = indexCount = partCount = batchCount = 0;

    /// <summary>Adds triangles. Indices count from the first vertex given here. With a dead texture there is nothing to see.</summary>
    public void Add(SortKey key, Material material, Texture texture, ReadOnlySpan<Vertex> corners, ReadOnlySpan<ushort> triangles)
    {
        if (texture.IsDestroyed)
            return;
        Fit(ref vertices, vertexCount + corners.Length);
        Fit(ref indices, indexCount + triangles.Length);
        corners.CopyTo(vertices.AsSpan(vertexCount));
        var target = indices.AsSpan(indexCount, triangles.Length);
        for (var i = 0; i < triangles.Length; i++)
            target[i] = (uint)vertexCount + triangles[i];

        if (partCount > 0 && keys[partCount - 1] == key && parts[partCount - 1].GoesWith(material, texture))
            parts[partCount - 1].Count += triangles.Length;
        else
        {
            Fit(ref parts, partCount + 1);
            Fit(ref keys, partCount + 1);
            keys[partCount] = key;
            parts[partCount++] = new Part { Material = material, Texture = texture, First = indexCount, Count = triangles.Length };
        }
        vertexCount += corners.Length;
        indexCount += triangles.Length;
    }

    /// <summary>Sorts what was added; equal keys keep the order of adding.</summary>
    public void Finish()
    {
        Fit(ref sorted, indexCount);
        Sort();
        var written = 0;
        batchCount = 0;
        for (var i = 0; i < partCount; i++)
        {
            ref var part = ref parts[order[i]];
            indices.AsSpan(part.First, part.Count).CopyTo(sorted.AsSpan(written));
            if (batchCount > 0 && part.GoesWith(batches[batchCount - 1].Material, batches[batchCount - 1].Texture))
                batches[batchCount - 1].Count += part.Count;
            else
            {
                Fit(ref batches, batchCount + 1);
                batches[batchCount++] = new DrawBatch { Material = part.Material, Texture = part.Texture, First = written, Count = part.Count };
            }
            written += part.Count;
        }
    }

    /// <summary>Merges the runs that are in order already, until one is left. There are few, since canvases come in order.</summary>
    void Sort()
    {
        Fit(ref order, partCount);
        Fit(ref aside, partCount);
        for (var i = 0; i < partCount; i++)
            order[i] = i;
        while (EndOfRun(0) < partCount)
            for (var start = 0; start < partCount;)
                start = MergeRuns(start);
    }

    int EndOfRun(int start)
    {
        var end = start + 1;
        while (end < partCount && keys[order[end - 1]].Bits <= keys[order[end]].Bits)
            end++;
        return Math.Min(end, partCount);
    }

    /// <summary>Merges the run that starts here with the next one and returns where they end; equals keep their order.</summary>
    int MergeRuns(int start)
    {
        var middle = EndOfRun(start);
        if (middle == partCount)
            return partCount;
        var end = EndOfRun(middle);
        var count = middle - start;
        order.AsSpan(start, count).CopyTo(aside);
        var (first, second, to) = (0, middle, start);
        while (first < count && second < end)
            order[to++] = keys[order[second]].Bits < keys[aside[first]].Bits ? order[second++] : aside[first++];
        aside.AsSpan(first, count - first).CopyTo(order.AsSpan(to));
        return end;
    }

    static void Fit<T>(ref T[] array, int count)
    {
        if (array.Length < count)
            Array.Resize(ref array, Math.Max(count, array.Length * 2));
    }

    struct Part
    {
        public Material Material;
        public Texture Texture;
        public int First;
        public int Count;

        public readonly bool GoesWith(Material material, Texture texture) =>
            ReferenceEquals(Material, material) && ReferenceEquals(Texture, texture);
    }
}

/// <summary>One draw call: a run of indices with the same material and texture.</summary>
public struct DrawBatch
{
    public Material Material;
    public Texture Texture;
    public int First;
    public int Count;
}
