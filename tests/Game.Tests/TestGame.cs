using Game;
using Game.Network;
using Server;

namespace Tests;

/// <summary>The game's services on a manual clock, with a real server on a folder of its own.</summary>
public sealed class TestGame : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("korvid-server-");

    public TestGame()
    {
        Stage = new TestStage();
        Server = StartServer();
        ServerCompositor.Use(Server.Address);
        SharedObject.Init();
    }

    public TestStage Stage { get; }

    public LocalServer Server { get; }

    /// <summary>The open dialog, if there is one.</summary>
    public MessageDialogCanvas? Dialog => World.Find(nameof(MessageDialogCanvas))?.GetComponent<MessageDialogCanvas>();

    /// <summary>Runs until somebody calls back, and returns what they were told.</summary>
    public T WaitFor<T>(Action<Action<T>> start)
    {
        var (done, result) = (false, default(T));
        start(answer => (done, result) = (true, answer));
        Stage.StepUntil(() => done);
        return result!;
    }

    /// <summary>Waits for a dialog that says this, and answers it.</summary>
    public void Answer(string part)
    {
        Stage.StepUntil(() => Dialog is { IsOpen: true });
        Assert.Contains(part, Dialog!.Message);
        Dialog!.OnOK();
        Stage.Step();
    }

    public void Dispose()
    {
        Stage.Dispose();
        Server.Dispose();
        folder.Delete(recursive: true);
    }

    LocalServer StartServer() => LocalServer.Start(new ServerOptions
    {
        DataFolder = Path.Combine(folder.FullName, "data"),
        ContentFolder = Path.Combine(folder.FullName, "content"),
        NewPlayer = NewPlayer.Ready,
        Log = _ => { },
    });
}
