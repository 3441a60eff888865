/*
 * Tests two rules of DrawList: sorting is stable, and entries with a destroyed texture are
 * dropped.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class DrawListTests
{
    [Fact]
    public void Equal_keys_keep_the_order_in_which_they_came()
    {
        var (list, material, random) = (new DrawList(), new Material(), new Random(3));
        // With 500 entries and only 20 possible keys, ties are certain.
        var keys = Enumerable.Range(0, 500).Select(_ => random.Next(20)).ToArray();
        for (var i = 0; i < keys.Length; i++)
            list.Add(SortKey.InCanvas(keys[i], 3000, 0), material, Texture.White, [new Vertex(new Vector3(i, 0, 0), default, 0)], [0]);

        list.Finish();

        // LINQ's OrderBy is stable and so serves as the model. Each entry adds one vertex, so an
        // index is also the entry's number.
        Assert.Equal(Enumerable.Range(0, keys.Length).OrderBy(i => keys[i]).Select(i => (uint)i), list.Indices.ToArray());
    }

    [Fact]
    public void A_dead_texture_draws_nothing()
    {
        var (list, texture) = (new DrawList(), new Texture(1, 1));
        texture.DestroyNow();

        list.Add(default, new Material(), texture, [default], [0]);

        Assert.Equal(0, list.Vertices.Length);
    }
}
