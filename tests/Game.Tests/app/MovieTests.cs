/*
 * Plays a MovieCanvas on a FrameStage and checks how it pauses, resumes, is skipped and ends. Open
 * counts the calls to the finish callback, and the tests expect just one, whichever way the film
 * ends. Questions on top of the film need time to open and close, so Opening frames pass between
 * inputs.
 */
using Game.UI.Kit;

namespace Tests;

public sealed class MovieTests : IDisposable
{
    const int Opening = 20;

    /// <summary>
    /// Not readonly, since one test puts a stage without the film in its place.
    /// </summary>
    FrameStage frame = new();
    int finished;

    public void Dispose() => frame.Dispose();

    [Fact]
    public void It_can_be_skipped_after_a_question_that_holds_it()
    {
        var movie = Open();
        frame.Stage.StepUntil(() => movie.Player.IsPlaying);

        frame.PressBackKey();
        Assert.False(movie.Player.IsPlaying);
        frame.Stage.Step(Opening);
        // The back key cancels the question that it opened before, and the film goes on.
        frame.PressBackKey();
        Assert.True(movie.Player.IsPlaying);

        frame.Stage.Step(Opening);
        frame.Tap("EndButton");
        frame.Stage.Step(Opening);
        frame.Tap("YesButton");
        frame.Stage.Step(Opening);
        Assert.Equal(1, finished);
    }

    [Fact]
    public void Who_comes_back_to_the_game_is_asked_before_it_goes_on()
    {
        var movie = Open();
        frame.Stage.StepUntil(() => movie.Player.IsPlaying);

        frame.Stage.NotifyPaused(true);
        Assert.False(movie.Player.IsPlaying);
        // Coming back doesn't start the film by itself; that takes the answer to the question.
        frame.Stage.NotifyPaused(false);
        frame.Stage.Step(Opening);
        frame.Tap("CancelButton");
        Assert.True(movie.Player.IsPlaying);
    }

    [Fact]
    public void Its_end_is_told_once()
    {
        Open();
        // Fewer frames a second make each step longer, so the end is reached in fewer steps.
        frame.Stage.Clock.TargetRate = 10;
        frame.Stage.StepUntil(() => finished > 0);
        // Steps on past the end, where a second call would show.
        frame.Stage.Step(Opening);
        Assert.Equal(1, finished);
    }

    [Fact]
    public void Without_the_film_it_is_over_at_once()
    {
        // The stage sets up services shared by the whole game, so the old one goes before the new
        // one starts.
        frame.Dispose();
        frame = new FrameStage(new Filmless(TestStage.BuiltResources));
        Open();
        frame.Stage.StepUntil(() => finished == 1);
    }

    MovieCanvas Open()
    {
        var movie = MovieCanvas.Create();
        movie.SetActionOnFinished(() => finished++);
        return movie;
    }

    /// <summary>
    /// Hands on all resources but lists no files under "Movie/", so the film can't be found.
    /// </summary>
    sealed class Filmless(IResourceStore store) : IResourceStore
    {
        public IReadOnlyList<string> FilesAt(string path) => path.StartsWith("Movie/") ? [] : store.FilesAt(path);

        public byte[] Read(string file) => store.Read(file);
    }
}
