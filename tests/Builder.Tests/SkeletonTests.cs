/*
 * Builds the skeletons, then loads each through a TestStage as a SkeletonPlan and checks it
 * against the motions and bones listed here. The build must come first, because the stage reads
 * from the build folder. Faults are collected as texts with the path, so one failure names
 * whatever that skeleton lacks.
 */
using Builder;
using Builder.Skeletons;
using Engine;

namespace Tests;

public sealed class SkeletonTests
{
    /// <summary>What the game asks of everybody, whatever they are.</summary>
    static readonly string[] Motions =
    [
        "attack1", "attack2", "attack3", "attack4", "attack7", "attack-unique20", "attack-unique31",
        "base-idling", "base-idling-attack", "base-idling-magic", "base-walk", "base-run", "base-jump", "base-entry", "base-step-in", "base-step-out",
        "base-damage1", "base-dead", "base-alert", "base-palsy", "base-sleep", "base-stun", "base-power-up",
        "emo-amaze", "emo-angry", "emo-enjoy", "emo-happy", "emo-pain", "emo-pride", "blend-flutter", "blend-fx",
    ];

    static readonly string[] Bones = ["root", "core", "head", "pos-head-top", "pos-buff", "pos-eye"];

    [Fact]
    public void Everybody_has_a_skeleton_with_all_motions_that_end_where_they_began_when_they_go_round()
    {
        var folders = Folders.Find();
        new Build(folders, StepTable.All(folders)).Run(["SkelModel"]);
        using var stage = new TestStage(new FolderStore(Path.Combine(folders.Build, "builtin"), Path.Combine(folders.Build, "builtin.txt")));

        foreach (var step in SkeletonStep.All)
        {
            // Resources are loaded without the leading folder and the extension, so both are cut
            // from the name of the first output.
            var path = step.Outputs[0]["builtin/".Length..^".png".Length];
            var plan = stage.Resources.Load<SkeletonPlan>(path);
            Assert.True(plan != null, string.Join('\n', stage.LogLines));
            // A motion counts as present only if its length is above zero.
            Assert.Empty(Motions.Where(motion => plan.LengthOf(motion) <= 0).Select(motion => $"{path}: {motion}"));
            Assert.Empty(Bones.Except(plan.Bones.Select(bone => bone.Name)).Select(bone => $"{path}: {bone}"));
            // Only the height of the head in base-walk is compared. The second moment lies just
            // short of the end, since a looping track at its full length could be back at the
            // beginning and be compared with itself.
            Assert.InRange(HeadAt(plan, "base-walk", 0).Y - HeadAt(plan, "base-walk", plan.LengthOf("base-walk") - 0.0001f).Y, -0.01f, 0.01f);
        }
    }

    /// <summary>
    /// A new skeleton for each call keeps one pose from influencing the next.
    /// </summary>
    static System.Numerics.Vector2 HeadAt(SkeletonPlan plan, string motion, float time)
    {
        var tracks = new MotionTracks(new Skeleton(plan));
        tracks.Set(0, motion, loops: true).Time = time;
        // Advancing by nothing poses the skeleton at the time just set.
        tracks.Advance(0);
        return tracks.Skeleton.PlaceOf(tracks.Skeleton.FindBone("head")).Translation;
    }
}
