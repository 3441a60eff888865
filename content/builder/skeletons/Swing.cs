using System.Numerics;

namespace Builder.Skeletons;

/// <summary>
/// Lets what hangs loose follow a body's motion: each strand is a chain of pendulums that springs back to its shape. A round
/// is played several times, until its end meets its beginning.
/// </summary>
static class Swing
{
    const int StepsPerFrame = 6;
    const float Step = 1f / 60 / StepsPerFrame;
    const int RoundsBefore = 4, RestBefore = 60;

    /// <summary>The share of a joint's jolts that reaches the strand; all of it would look like wet rope.</summary>
    const float Jolt = 0.55f;

    /// <summary>Nothing hangs lower: there is the ground.</summary>
    const float Ground = 8;

    /// <summary>Adds the strands' turns to the poses, one a frame.</summary>
    public static void Apply(Body body, Pose[] poses, Func<int, Vector2> wind, bool loops)
    {
        foreach (var strand in body.Strands)
        {
            var places = poses.Select(pose => pose.PlaceOf(strand.Parent)).ToArray();
            var chain = new Chain(strand, body.JointOf(strand.Parent), places[0]);
            if (loops)
                for (var round = 0; round < RoundsBefore; round++)
                    for (var frame = 0; frame < poses.Length - 1; frame++)
                        chain.Move(places[frame], places[frame + 1], wind(frame));
            else
                for (var frame = 0; frame < RestBefore; frame++)
                    chain.Move(places[0], places[0], wind(0));
            for (var frame = 0; frame < poses.Length; frame++)
            {
                for (var i = 0; i < strand.Count; i++)
                    poses[frame].Turn(strand.BoneName(i), chain.TurnOf(i, places[frame].Turn));
                if (frame + 1 < poses.Length)
                    chain.Move(places[frame], places[frame + 1], wind(frame));
            }
        }
    }

    /// <summary>The strand in motion. Turns are seen from the ground, in degrees from the rest.</summary>
    sealed class Chain
    {
        readonly Strand strand;
        readonly Vector2 root;
        readonly float[] turns;
        readonly float[] speeds;
        readonly Vector2[] joints;
        readonly Vector2[] velocities;

        public Chain(Strand strand, Vector2 parentJoint, (Vector2 Joint, float Turn) parent)
        {
            (this.strand, root) = (strand, strand.Joints[0] - parentJoint);
            turns = [.. Enumerable.Repeat(parent.Turn, strand.Count)];
            speeds = new float[strand.Count];
            joints = new Vector2[strand.Count];
            velocities = new Vector2[strand.Count];
            PlaceJoints(parent);
        }

        public float TurnOf(int index, float parentTurn) => turns[index] - (index == 0 ? parentTurn : turns[index - 1]);

        public void Move((Vector2 Joint, float Turn) from, (Vector2 Joint, float Turn) to, Vector2 wind)
        {
            for (var step = 1; step <= StepsPerFrame; step++)
            {
                var share = (float)step / StepsPerFrame;
                var parent = (Vector2.Lerp(from.Joint, to.Joint, share), from.Turn + (to.Turn - from.Turn) * share);
                var before = (Vector2[])joints.Clone();
                PlaceJoints(parent);
                for (var i = 0; i < strand.Count; i++)
                {
                    var velocity = (joints[i] - before[i]) / Step;
                    Push(i, i == 0 ? parent.Item2 : turns[i - 1], (velocity - velocities[i]) / Step, wind);
                    velocities[i] = velocity;
                }
            }
        }

        void Push(int i, float parentTurn, Vector2 jolt, Vector2 wind)
        {
            var feel = strand.Feel;
            var way = strand.Joints[i + 1] - strand.Joints[i];
            var rest = MathF.Atan2(way.Y, way.X);
            var now = rest + turns[i] * MathF.PI / 180;
            var across = new Vector2(-MathF.Sin(now), MathF.Cos(now));
            var hang = MathF.Sin(-MathF.PI / 2 - now) - MathF.Sin(-MathF.PI / 2 - rest);
            var force = feel.Spring * (parentTurn - turns[i])
                + feel.Weight * feel.Spring * 50 * hang
                - Jolt * Vector2.Dot(jolt, across) / way.Length() * 180 / MathF.PI
                + Vector2.Dot(wind, across) * feel.Wind * 4000;
            var tip = joints[i].Y + Turned(way, turns[i]).Y;
            // What stands upright on the ground gives way towards its shape.
            if (tip < Ground)
                force += (Ground - tip) * (across.Y + 0.5f * MathF.Sign(parentTurn - turns[i])) * 1200;
            speeds[i] = (speeds[i] + force * Step) * MathF.Exp(-feel.Rest * Step);
            turns[i] += speeds[i] * Step;
            if (MathF.Abs(turns[i] - parentTurn) > feel.MostBend)
                (turns[i], speeds[i]) = (parentTurn + MathF.CopySign(feel.MostBend, turns[i] - parentTurn), 0);
        }

        void PlaceJoints((Vector2 Joint, float Turn) parent)
        {
            joints[0] = parent.Joint + Turned(root, parent.Turn);
            for (var i = 1; i < strand.Count; i++)
                joints[i] = joints[i - 1] + Turned(strand.Joints[i] - strand.Joints[i - 1], turns[i - 1]);
        }

        static Vector2 Turned(Vector2 way, float degrees) => Vector2.Transform(way, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));
    }
}
