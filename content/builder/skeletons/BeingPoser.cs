/*
 * Reads a score's controls at one frame and writes them into a pose for the bones. A control that
 * the score lacks comes from the stance, and one that both lack leaves its part at rest. Wind is
 * read apart from the pose and has no such fallback.
 */
using System.Numerics;

namespace Builder.Skeletons;

/// <summary>Turns the controls of a score into a being's pose: each part has one of its own name.</summary>
sealed class BeingPoser(Body body, Score stance) : IPoser
{
    public Pose At(Score score, float frame)
    {
        var pose = new Pose(body);
        // A motion that adds gets the untouched pose, without the stance filling it in.
        if (score.Adds)
            return pose;
        float[]? Read(string control) => score.At(control, frame) ?? stance.At(control, stance.FrameUnder(score, frame));
        foreach (var piece in body.Pieces)
        {
            // Holds turn, x and y; the turn changes its sign, and missing numbers count as 0.
            var turn = Read(piece.Name) ?? [0];
            var size = Read(piece.Name + "-size") ?? [1, 1];
            pose[piece.Name] = new Stand(-turn[0], new(turn.ElementAtOrDefault(1), turn.ElementAtOrDefault(2)), new(size[0], size.ElementAtOrDefault(1)));
        }
        var (all, squeeze) = (Read("all") ?? [0, 0, 0], Read("size")?[0] ?? 0);
        // A squeeze of 0.1 makes the being 1.1 high and 0.94 wide.
        pose["root"] = new Stand(all.ElementAtOrDefault(2), new(-all[0], all.ElementAtOrDefault(1)), new(1 - squeeze * 0.6f, 1 + squeeze));
        return pose;
    }

    public Vector2 WindAt(Score score, float frame) => score.At("wind", frame) is { } wind ? new(wind[0], wind.ElementAtOrDefault(1)) : Vector2.Zero;
}
