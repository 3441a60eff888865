/*
 * Checks that a board with an ObjectBillboard lines up with the camera's direction after a frame,
 * before and after its parent is turned.
 */
using System.Numerics;
using Game.UI;

namespace Tests;

public sealed class BillboardTests
{
    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(true, 180, -1)]
    public void It_turns_to_the_camera_whatever_its_parent_does(bool isEffect, float lean, float facing)
    {
        using var stage = new TestStage();
        // Nothing here hands the camera to the billboard; the node only bears its name.
        var eye = new SceneNode(nameof(MainCamera));
        eye.Transform.LocalAngles = new Vector3(30, 60, 0);
        var parent = new SceneNode("parent");
        var board = new SceneNode("board");
        board.SetParent(parent);
        board.AddComponent<ObjectBillboard>().isEffect = isEffect;
        stage.Step();
        AssertNear(Forward(eye) * facing, Forward(board));

        parent.Transform.LocalAngles = new Vector3(0, lean, 0);
        stage.Step();
        AssertNear(Forward(eye), Forward(board));
    }

    static Vector3 Forward(SceneNode node) => Vector3.Transform(Vector3.UnitZ, node.Transform.Rotation);

    static void AssertNear(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{expected} {actual}");
}
