namespace Game.UI.Kit;

/// <summary>
/// Something that is shown over everything once: it plays its clip, or its animator up to the state "End", and goes. A
/// routine can wait for its end.
/// </summary>
public class OneShotBanner : BaseCanvas, IPending
{
    /// <summary>Heard when it begins; 0 for none.</summary>
    public int Sound;

    public float SoundPitch = 1;

    /// <summary>How much faster the clip runs than it was made.</summary>
    public float Speed = 1;

    /// <summary>Whether it is still there when the clip has ended, until its owner takes it away.</summary>
    public bool Stays;

    public bool IsPlayEnd { get; private set; }

    bool IPending.IsDone => IsPlayEnd;

    /// <summary>Makes a banner, which is seen from <see cref="Play"/> on.</summary>
    public static T Create<T>(string template, SceneNode? parent = null) where T : OneShotBanner
    {
        var banner = Template.Create<T>(template, parent);
        banner.Hide();
        return banner;
    }

    /// <summary>Plays a clip, or the one that the banner has for this.</summary>
    public OneShotBanner Play(string clip = "")
    {
        StartRoutine(Steps(clip));
        return this;
    }

    /// <summary>What it lies on was put away in the middle of it: the rest isn't shown later.</summary>
    protected override void OnDisabled()
    {
        if (!IsPlayEnd && !Stays)
            Node.Destroy();
    }

    protected override void OnDestroyed() => IsPlayEnd = true;

    IEnumerator Steps(string clip)
    {
        Disp();
        if (Sound != 0)
            SoundPlayer.PlaySE(Sound, pitch: SoundPitch);
        if (GetComponent<ClipPlayer>() is { } player)
        {
            foreach (var state in player.States)
                state.Speed = Speed;
            if (clip == "")
                player.Play();
            else
                player.Play(clip);
            yield return Delay.Until(() => !player.IsPlaying);
        }
        if (GetComponent<Animator>() is { } animator)
            yield return animator.WaitTillStateIsReached("End");
        IsPlayEnd = true;
        if (!Stays)
            Node.Destroy();
    }
}
