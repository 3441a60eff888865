/*
 * Puts the game together, runs it and turns its end into an exit code. Run claims the data folder,
 * opens the host, starts a local server unless another is named, begins the chosen scene and hands
 * control to the host, with a condition for stopping. The using declarations undo this in reverse
 * order: the server goes first, then the host, and the claim on the folder last.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using Engine;
using Game.App;
using Game.Data;
using Game.Framework;
using Game.Http;
using Game.Tools;
using Game.UI;
using Server;
using Server.Assets;

namespace Desktop;

/// <summary>One run of the game, from the window to the exit code.</summary>
sealed class Session(Options options)
{
    const int ScriptFailed = 1;

    /// <summary>The interface's darkest colour, on which the first scene begins, too.</summary>
    static readonly Color Ground = Color.FromBytes(0x16, 0x1B, 0x36);

    public int Run()
    {
        // Battles find these by the names of their classes.
        Assembly.Load("Productions");
        // Read before anything opens, so that a missing script ends the run without a window.
        var script = options.Script is { } file ? Script.Parse(File.ReadAllText(file)) : null;
        var content = new Content();
        using var data = new DataFolder(options.DataFolder);
        // Comes after the claim: a second game in the same folder has failed by now and can't
        // touch the log of the running one.
        Log.WriteTo(Path.Combine(options.DataFolder, "log.txt"), former: Path.Combine(options.DataFolder, "log.last.txt"));
        using var host = new Host(new HostOptions
        {
            Title = "Korvid Tactics",
            Id = "korvid-tactics",
            DataFolder = options.SavesFolder,
            WindowSize = options.Size ?? new Vector2(480, 800),
            RemembersWindow = options.Size is null,
            IsHidden = options.IsHidden,
            Speed = options.Speed,
            StartPicture = content.FileAt("Desktop/Start.png"),
            StartGround = Ground,
            Icon = content.FileAt("Desktop/Icon.png"),
        }, content.Stores);
        var stage = host.Stage;
        var standIns = new StandIns(content.Folder);
        string? lostScene = null;
        stage.Scenes.Failed += scene => lostScene = scene;
        stage.Resources.Substitute = (_, path) => standIns.Find(path);
        var clock = new LaterClock();
        // Port 0 lets the server take any free one, so its address is known once it has started.
        // With a server elsewhere this is null, and the script's "server" command does nothing.
        using var server = options.Server is null ? new OwnServer(port => StartServer(content, port, clock)) : null;
        ServerCompositor.Use(options.Server ?? server!.Address);
        if (options.Scene == SceneList.BOOT)
            stage.Scenes.Change(SceneList.BOOT);
        else
            StartIn(options.Scene);
        if (options.ShowsLog)
            LogCatcher.Show();

        // For --script tests/a.txt this is the full path of tests. Without a script nothing uses
        // the value.
        var pictures = options.Pictures ?? Path.GetDirectoryName(Path.GetFullPath(options.Script ?? "."))!;
        var player = script is null ? null : new ScriptPlayer(stage, script, pictures, ("server", state => server?.Switch(state)), ("later", clock.MoveOn), ("fight", BattleHand.Fight))
        {
            Prints = { ["player"] = PlayerOverview.Write },
        };
        // Without a script player is null, and a lost scene alone meets this condition.
        host.Run(() => player is { IsDone: true } || lostScene is not null);
        foreach (var (path, standIn) in stage.Resources.Substituted.OrderBy(entry => entry.Key))
            Log.Info($"There is no {path} yet, {standIn} stands in");
        // Checked before the script's own failure, so a lost scene takes precedence; Program
        // prints the message and returns 1.
        if (lostScene is not null)
            throw new HostException($"The scene {lostScene} can't be shown: its files are missing or damaged. ./play mends them at its next start.");
        if (player?.Failure is not { } failure)
            return 0;
        Console.Error.WriteLine(failure);
        return ScriptFailed;
    }

    /// <summary>Begins in the middle of the game, with what the scenes before make ready.</summary>
    static void StartIn(string scene)
    {
        SharedObject.Init();
        TextManager.Instance!.StartRoutine(Steps());

        IEnumerator Steps()
        {
            // Each step waits for the one before: the texts, then SignedIn.Load for the two scenes
            // named below, and the change of scene last.
            yield return TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE);
            if (scene is SceneList.BATTLESCENE or SceneList.CLIPTEST)
                yield return SignedIn.Load();
            Live.Scenes.Change(scene);
        }
    }

    /// <summary>
    /// Called again with the former port when a script switches the server back on. The clock is
    /// the one that the script's "later" command moves, so the server's time jumps with it.
    /// </summary>
    LocalServer StartServer(Content content, int port, TimeProvider clock) => LocalServer.Start(new ServerOptions
    {
        DataFolder = Path.Combine(options.DataFolder, "server"),
        ContentFolder = content.Folder,
        Port = port,
        NewPlayer = options.Player,
        Clock = clock,
        Log = Log.Info,
    });
}
