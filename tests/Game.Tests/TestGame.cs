using Game.App;
using Game.Http;
using Game.Net.Api;
using Game.UI;
using Server;

namespace Tests;

/// <summary>The game's services on a manual clock, with a real server on a folder of its own.</summary>
public sealed class TestGame : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("korvid-server-");
    readonly NewPlayer newPlayer;
    readonly string content;

    /// <param name="content">What the server has; without it, all that was built.</param>
    public TestGame(NewPlayer newPlayer = NewPlayer.Ready, string? content = null)
    {
        (this.newPlayer, this.content) = (newPlayer, content ?? BuiltContent.Folder);
        Stage = new TestStage(TestStage.BuiltResources);
        Server = StartServer();
        SharedObject.Init();
    }

    public TestStage Stage { get; private set; }

    public LocalServer Server { get; private set; }

    /// <summary>Where the server keeps all that it knows.</summary>
    public string ServerFile => Path.Combine(folder.FullName, "server.db");

    /// <summary>Kills the game, and starts it again on what it has kept.</summary>
    public void Restart()
    {
        Stage = Stage.StartAgain();
        SharedObject.Init();
    }

    /// <summary>Ends game and server as a player does, and starts both again on what they have kept.</summary>
    public void Restart(Action meanwhile)
    {
        Stage.NotifyQuitting();
        Server.Dispose();
        Stage = Stage.StartAgain();
        meanwhile();
        Server = StartServer();
        SharedObject.Init();
    }

    public void RestartServer()
    {
        Server.Dispose();
        Server = StartServer();
    }

    /// <summary>The open dialog, if there is one.</summary>
    public MessageDialogCanvas? Dialog => Live.Find(nameof(MessageDialogCanvas))?.GetComponent<MessageDialogCanvas>();

    /// <summary>Runs until somebody calls back, and returns what they were told.</summary>
    public T WaitFor<T>(Action<Action<T>> start)
    {
        var (done, result) = (false, default(T));
        start(answer => (done, result) = (true, answer));
        Stage.StepUntil(() => done);
        return result!;
    }

    /// <summary>Sends a request and waits for its answer, whatever it is.</summary>
    public T Ask<T>(Action<ResponseHandling<T>> fetch) => WaitFor<T>(done => fetch(ResponseHandling<T>.Create(done, done)));

    /// <summary>Waits for a dialog that says this, and answers it.</summary>
    public void Answer(string part)
    {
        Stage.StepUntil(() => Dialog is { IsOpen: true });
        Assert.Contains(part, Dialog!.Message.Value);
        Dialog!.OnOK();
        Stage.Step();
    }

    /// <summary>Plays a script as a player would.</summary>
    public void Play(string script)
    {
        var player = new ScriptPlayer(Stage, Script.Parse(script), pictures: "");
        Stage.StepUntil(() => player.IsDone, seconds: 60);
        Assert.True(player.Failure is null, player.Failure);
    }

    public void Dispose()
    {
        Stage.Dispose();
        Server.Dispose();
        folder.Delete(recursive: true);
    }

    LocalServer StartServer()
    {
        var server = LocalServer.Start(new ServerOptions
        {
            DataFolder = folder.FullName,
            ContentFolder = content,
            NewPlayer = newPlayer,
            Log = Log.Warn,
        });
        ServerCompositor.Use(server.Address);
        return server;
    }
}
