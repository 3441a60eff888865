/*
 * Runs Kestrel on a socket that the caller has already bound, and passes each request to a Router.
 * Start makes the GameServer first, since the router needs it, and the returned WebHost owns both
 * server and application. Dispose takes them down in the opposite order.
 */
using System.Net;
using System.Net.Sockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace Server.Http;

/// <summary>The web server with nothing in it but what this game asks for.</summary>
sealed class WebHost : IDisposable
{
    /// <summary>
    /// 4 &lt;&lt; 20 is 4,194,304 bytes, or 4 MiB; Kestrel refuses to read a longer body.
    /// </summary>
    const int LargestRequest = 4 << 20;

    readonly WebApplication application;

    WebHost(WebApplication application, GameServer server)
    {
        this.application = application;
        Server = server;
    }

    public GameServer Server { get; }

    public static WebHost Start(Socket listener, ServerOptions options, FaultSwitch faults)
    {
        GameServer? server = null;
        try
        {
            server = new GameServer(options);
            // The router compares the port in each Host header with this one, so it has to be the
            // listener's own.
            var router = new Router(server, faults, LocalServer.AddressOf(listener).Port);
            var application = Build(listener);
            application.Run(router.Answer);
            application.Start();
            return new WebHost(application, server);
        }
        catch
        {
            // No WebHost exists yet that could dispose of the server; it is null if its own
            // constructor threw.
            server?.Dispose();
            throw;
        }
    }

    static WebApplication Build(Socket listener)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestRequest;
            kestrel.Listen((IPEndPoint)listener.LocalEndPoint!);
        });
        // Kestrel gets the open listener instead of binding the address a second time. Every
        // endpoint would get this same socket, so there can be only one Listen above.
        builder.Services.Configure<SocketTransportOptions>(transport => transport.CreateBoundListenSocket = _ => listener);
        builder.Services.AddSingleton<IHostLifetime, OwnersLifetime>();
        return builder.Build();
    }

    public void Dispose()
    {
        // Running requests get one second to finish before the stop is forced.
        using (var patience = new CancellationTokenSource(TimeSpan.FromSeconds(1)))
            application.StopAsync(patience.Token).GetAwaiter().GetResult();
        ((IDisposable)application).Dispose();
        // Comes last because requests use the server until the application has stopped.
        Server.Dispose();
    }

    /// <summary>Whoever started the server ends it; by itself it would catch the signals that are meant for the whole program.</summary>
    sealed class OwnersLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
