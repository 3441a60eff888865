namespace Game.Chara;

/// <summary>Plays one motion. A character that goes round with it already just goes on.</summary>
public sealed class Play(MotionData motion) : PlayChained(motion)
{
    protected override void Begin(Controller animation)
    {
        if (animation.IsLooping((int)motion.Track, motion.Name))
            Finish();
        else
            base.Begin(animation);
    }
}
