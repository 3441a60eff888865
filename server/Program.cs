/*
 * Reads the arguments, starts a LocalServer, prints its address and sleeps until SIGINT or SIGTERM
 * arrives. Wrong arguments print the usage and end with code 2, an orderly stop with 0.
 */
using System.Runtime.InteropServices;
using Server;

const string Usage = """
    Starts the game's server alone.
      --data FOLDER      where players are kept
      --content FOLDER   what the content builder made (default: content/build)
      --port N           default: any free port
      --player new|ready where new players begin (default: new)
    """;

// Arguments are taken in pairs, and the last one wins if an option is given twice. A single word
// left over is skipped here and caught by the odd count below.
var given = new Dictionary<string, string>();
for (var i = 0; i + 1 < args.Length; i += 2)
    given[args[i]] = args[i + 1];

string[] known = ["--data", "--content", "--port", "--player"];
// Missing options are parsed from their defaults, so port and player are set whenever this check
// passes. "new" also replaces the Ready that ServerOptions would choose by itself.
if (args.Length % 2 == 1 || given.Keys.Except(known).Any() || !given.ContainsKey("--data")
    || !int.TryParse(given.GetValueOrDefault("--port", "0"), out var port)
    || !Enum.TryParse<NewPlayer>(given.GetValueOrDefault("--player", "new"), ignoreCase: true, out var player))
{
    Console.Error.WriteLine(Usage);
    return 2;
}

// Made before the signals are registered, because End sets it and may run at any moment after
// that.
var ended = new ManualResetEventSlim();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);

using var server = LocalServer.Start(new ServerOptions
{
    DataFolder = given["--data"],
    ContentFolder = given.GetValueOrDefault("--content", "content/build"),
    Port = port,
    NewPlayer = player,
});
// With port 0 the system picks the port, so this line is how the caller learns it.
Console.WriteLine(server.Address);
ended.Wait();
return 0;

void End(PosixSignalContext signal)
{
    // Keeps the signal from killing the process at once: the main thread wakes from Wait, returns,
    // and the using declarations dispose of the server.
    signal.Cancel = true;
    ended.Set();
}
