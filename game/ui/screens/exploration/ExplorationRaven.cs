/*
 * Keeps the running figure and the passing way in step with the expedition. Bring loads the figure
 * once, and Run can be called with or without it, since the way moves either way.
 */
using Game.Chara;

namespace Game.UI.Screens.Exploration;

/// <summary>Runs for the party: while somebody explores, the way passes by behind it.</summary>
public sealed class ExplorationRaven(SceneNode place, ClipPlayer way)
{
    const long Id = 6006012;
    const float Size = 0.6f, RunSpeed = 1.5f;

    CharaImage? figure;

    public IEnumerator Bring()
    {
        // Later visits keep the figure they have, and without data for the unit none is made.
        if (figure != null || DataBaseManagerUtility.GetData<Unit>(Id) == null)
            yield break;
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(Id);
        yield return Delay.Until(() => figures.IsLoadEnd);
        figure = CharaImage.Create(Id, place);
        figure.Transform.LocalScale = new Vector3(Size, Size, 1);
    }

    public void Run(bool isRunning)
    {
        // The speed is set on a copy, so the shared motion data stays as it is.
        if (figure != null)
            figure.PlayMotion(isRunning ? MotionDataBase.GetData(Motion.Id.RUN) with { TimeScale = RunSpeed } : MotionDataBase.GetData(Motion.Id.IDLING));
        // The page calls this at every redraw, so a way that already passes by is left alone.
        if (!isRunning)
            way.Stop();
        else if (!way.IsPlaying)
            way.Play();
    }
}
