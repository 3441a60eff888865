namespace Engine;

/// <summary>A scene of a film that is being played: its nodes are switched on while its time is.</summary>
sealed class FilmStage
{
    readonly FilmScene scene;
    readonly ClipPose[] poses;

    public FilmStage(FilmScene scene, SceneNode ground)
    {
        this.scene = scene;
        Root = Live.Instantiate(scene.Template, ground)!;
        poses = [.. scene.Clips.Select(clip => new ClipPose(clip, Root))];
        foreach (var pose in poses)
            pose.Begin();
    }

    public SceneNode Root { get; }

    public void Show(double time)
    {
        var moment = time - scene.Start;
        Root.Active = moment > -Clock.Tolerance && moment + Clock.Tolerance < scene.Seconds;
        if (Root.Active)
            foreach (var pose in poses)
                pose.Show(moment, pose.Clip.Loops);
    }
}
