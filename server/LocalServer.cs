using System.Net;
using System.Net.Sockets;

namespace Server;

/// <summary>The game API, the gateway and the asset server in one process, behind one port that only this machine reaches.</summary>
public sealed class LocalServer : IDisposable
{
    static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);

    readonly CancellationTokenSource ending = new();
    readonly Task<WebHost> host;

    LocalServer(Socket listener, ServerOptions options)
    {
        Address = AddressOf(listener);
        Faults = new FaultSwitch();
        host = Task.Run(() => StartHost(listener, options));
    }

    public Uri Address { get; }

    /// <summary>Lets tests see the client meet trouble.</summary>
    public FaultSwitch Faults { get; }

    /// <summary>Returns at once: the port is open, and requests that come before the server is up wait in its queue.</summary>
    public static LocalServer Start(ServerOptions options)
    {
        var listener = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        listener.Bind(new IPEndPoint(IPAddress.Loopback, options.Port));
        listener.Listen();
        return new LocalServer(listener, options);
    }

    internal static Uri AddressOf(Socket listener) => new($"http://{listener.LocalEndPoint}");

    /// <summary>While the disk has no room the server tries again, and requests wait.</summary>
    WebHost StartHost(Socket listener, ServerOptions options)
    {
        while (true)
            try
            {
                return WebHost.Start(listener, options, Faults);
            }
            catch (Exception failure) when (Database.LacksRoom(failure) && !ending.IsCancellationRequested)
            {
                options.Log($"server: can't start yet: {failure.Message}");
                ending.Token.WaitHandle.WaitOne(Pause);
            }
            catch (Exception failure)
            {
                options.Log($"server: can't start: {failure}");
                listener.Dispose();
                throw;
            }
    }

    /// <summary>Every log-in is void from now on, as if its time had run out.</summary>
    public void ExpireLogIns() => host.Result.Server.Accounts.ExpireAll();

    public void Dispose()
    {
        ending.Cancel();
        if (host.ContinueWith(start => start.IsCompletedSuccessfully).Result)
            host.Result.Dispose();
    }
}
