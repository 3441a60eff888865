/*
 * Covers the node tree: copying, reparenting, lookup by name, sibling order, stretched rectangles
 * and destroying children in a loop. The tests never step the stage, so each effect must be
 * visible as soon as the call returns. Pair holds two node references and records what they were
 * in its created hook, which shows how a copy is wired. AssertNear absorbs the rounding of rotated
 * and mirrored transforms.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class NodeTests : IDisposable
{
    readonly TestStage stage = new();

    public NodeTests() => Probe.Log = [];

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_copy_points_into_itself_where_its_model_did_and_shares_the_rest()
    {
        var outside = new SceneNode("outside");
        var model = new SceneNode("model");
        var inner = new SceneNode("inner");
        inner.SetParent(model);
        var pair = model.AddComponent<Pair>();
        (pair.Inside, pair.Outside) = (inner, outside);

        // Copying a component copies its whole node with the children. A reference to a node
        // within the model is turned to its counterpart in the copy, and one to a node outside is
        // kept.
        var copy = Live.Instantiate(pair)!;

        Assert.Equal("model(Clone)", copy.Node.Name);
        // The model's own hook ran inside AddComponent, before the fields were set, and saw two
        // nulls. These values therefore come from the copy's hook, so references must be in place
        // before it runs.
        Assert.Equal((copy.Node.Children[0], outside), copy.FoundWhenCreated);
        Assert.Null(Live.Instantiate((SceneNode?)null));
        Assert.Single(stage.LogLines);
    }

    [Fact]
    public void A_turned_node_comes_back_unchanged_from_a_mirrored_parent()
    {
        var mirror = new SceneNode("mirror");
        mirror.Transform.LocalScale = new Vector3(-1, 1, 1);
        mirror.Transform.LocalPosition = new Vector3(5, 2, 0);
        var node = new SceneNode("node");
        node.Transform.LocalAngles = new Vector3(0, 0, 30);
        node.Transform.LocalPosition = new Vector3(1, 2, 3);
        var corner = node.Transform.ToWorld(Vector3.UnitX);

        // The world placement is kept, so the parent's mirroring has to be cancelled by a local
        // scale of -1 in X. The local position becomes (4, 0, 3), because X is counted backwards
        // from 5.
        node.SetParent(mirror);
        AssertNear(corner, node.Transform.ToWorld(Vector3.UnitX));
        AssertNear(new Vector3(-1, 1, 1), node.Transform.LocalScale);

        node.SetParent(null);
        AssertNear(new Vector3(0, 0, 30), node.Transform.LocalAngles);
        AssertNear(new Vector3(1, 2, 3), node.Transform.LocalPosition);
        AssertNear(Vector3.One, node.Transform.LocalScale);
    }

    [Fact]
    public void Nodes_are_found_by_name_in_scene_order_and_only_while_active()
    {
        var first = new SceneNode("group");
        var deep = new SceneNode("target");
        deep.SetParent(first);
        var late = new SceneNode("target");

        // Scene order goes down into a node before it moves on to the next root, so the nested
        // target comes before the later one.
        Assert.Same(deep, Live.Find("target"));
        first.Active = false;
        Assert.Same(late, Live.Find("target"));
        Assert.Null(first.Find("target"));
        Assert.Same(deep, first.Find("target", includeInactive: true));
        // The search begins at the node itself unless includeRoot is false, and this node has no
        // children to find.
        Assert.Null(deep.Find("target", includeInactive: true, includeRoot: false));
        late.Name = "renamed";
        Assert.Null(Live.Find("target"));
    }

    [Fact]
    public void Siblings_keep_their_order_when_one_moves()
    {
        var parent = new SceneNode("parent");
        foreach (var name in new[] { "a", "b", "c", "d" })
            new SceneNode(name).SetParent(parent);

        // Moving d to 1 gives a d b c. An index past the end is taken as the last place, so a then
        // goes behind c.
        parent.Children[3].SiblingIndex = 1;
        parent.Children[0].SiblingIndex = 99;

        Assert.Equal("d b c a", string.Join(' ', parent.Children.Select(child => child.Name)));
        Assert.Equal([0, 1, 2, 3], parent.Children.Select(child => child.SiblingIndex));
    }

    [Fact]
    public void A_stretched_rectangle_follows_its_parent_at_once()
    {
        var parent = new SceneNode("parent").AddRect();
        parent.Extent = new Vector2(480, 800);
        var node = new SceneNode("child");
        node.SetParent(Live.Find("parent"), keepWorld: false);
        var rect = node.AddRect();
        // The size is what the margins leave: 480 - 10 - 30 = 440 and 800 - 20 - 40 = 740. The
        // position is counted from the parent's centre, so unequal margins shift it by (10 - 30) /
        // 2 and (20 - 40) / 2.
        rect.Stretch(left: 10, bottom: 20, right: 30, top: 40);
        Assert.Equal(new Vector2(440, 740), rect.Size);
        Assert.Equal(new Vector3(-10, -10, 0), node.Transform.LocalPosition);

        parent.Extent = new Vector2(480, 900);
        Assert.Equal(840, rect.Height);

        // Centring keeps the size of 440 by 840 and changes the margins instead: (480 - 440) / 2 =
        // 20 and (900 - 840) / 2 = 30.
        node.Transform.LocalPosition = Vector3.Zero;
        Assert.Equal(new Vector2(20, 30), rect.OffsetMin);
    }

    public sealed class Pair : Component
    {
        public SceneNode? Inside;
        public SceneNode? Outside;

        public (SceneNode?, SceneNode?) FoundWhenCreated { get; private set; }

        protected override void OnCreated() => FoundWhenCreated = (Inside, Outside);
    }

    static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"expected {expected}, got {actual}");

    [Fact]
    public void A_loop_over_children_goes_on_when_they_go()
    {
        var parent = new SceneNode("parent");
        for (var i = 0; i < 3; i++)
            new SceneNode($"child {i}").SetParent(parent, keepWorld: false);

        // Each call removes a child from the list being walked, which an ordinary List enumerator
        // answers with an exception.
        foreach (var child in parent.Children)
            child.DestroyNow();

        Assert.Empty(parent.Children);
    }
}
