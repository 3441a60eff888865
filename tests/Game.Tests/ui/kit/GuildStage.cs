using System.Net;
using System.Net.Sockets;
using Game.Http;

namespace Tests;

/// <summary>The game's services with the sample player signed in, for whatever shows what the player has.</summary>
public sealed class GuildStage : IDisposable
{
    /// <summary>Takes whatever is sent, and never answers.</summary>
    static readonly TcpListener Silence = Listen();

    /// <summary>Nobody is there. Other tests would wait for silence in every frame.</summary>
    static readonly Uri Nowhere = new("http://127.0.0.1:9/");

    readonly FrameStage frame = new();

    public GuildStage()
    {
        ServerCompositor.Use(new Uri($"http://{Silence.LocalEndpoint}/"));
        MemberAccount.Reset("7");
        SampleData.LoadMaster();
        SampleData.LoadPlayer();
        var texts = Stage.Run(TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE));
        Stage.StepUntil(() => texts.IsDone);
        Home = new SceneNode("home").AddComponent<DataStorageWhenChangeScenePrefab>();
        Home.Reload();
        Screen = new SceneNode("screen");
        Screen.AddComponent<Canvas>();
    }

    public TestStage Stage => frame.Stage;

    public DataStorageWhenChangeScenePrefab Home { get; }

    /// <summary>Where to put what is to be seen and touched.</summary>
    public SceneNode Screen { get; }

    public List<UICharacter> Units => [.. Home.HaveUnitList.Values];

    public void Press(string node) => frame.Press(node);

    public void Release(string node) => frame.Release(node);

    public void Tap(string node) => frame.Tap(node);

    public void PressBackKey() => frame.PressBackKey();

    public void Dispose()
    {
        ServerCompositor.Use(Nowhere);
        frame.Dispose();
    }

    static TcpListener Listen()
    {
        var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start(backlog: 500);
        return listener;
    }
}
