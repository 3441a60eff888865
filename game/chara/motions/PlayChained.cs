/*
 * Sets the first motion on its track at once and queues the others behind it, each on the track
 * its own data names.
 */
namespace Game.Chara;

/// <summary>Plays motions one after another. It has finished when the track of the first one has.</summary>
public class PlayChained(params IReadOnlyList<MotionData> motions) : Command
{
    public override void Execute(Framework.DataSet? dataSet)
    {
        // Any other data set, or null, finishes the command at once, so that it does not stay
        // open.
        if (dataSet is DataSet { Model: var model })
            Begin(model.GetExt().GetAnimation());
        else
            Finish();
    }

    protected virtual void Begin(Controller animation)
    {
        // Needs at least one motion; SkelModel.PlayMotion turns empty lists away beforehand.
        var first = motions[0];
        Shape(animation.Set((int)first.Track, first.Name, first.Loop), first);
        animation.AddFinishHandler((int)first.Track, Finish);
        foreach (var next in motions.Skip(1))
            Shape(animation.Add((int)next.Track, next.Name, next.Loop), next);
    }

    static void Shape(PlayedMotion played, MotionData motion) => (played.Speed, played.MixSeconds) = (motion.TimeScale, motion.MixDuration);
}
