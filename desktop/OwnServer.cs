using Server;

namespace Desktop;

/// <summary>The server inside the game. A script can switch it off and on again, to see how the game does without.</summary>
sealed class OwnServer : IDisposable
{
    readonly Func<int, LocalServer> start;
    LocalServer? running;

    /// <param name="start">Starts it at a port, or at any free one for 0. It returns at once; requests wait until the server is up.</param>
    public OwnServer(Func<int, LocalServer> start)
    {
        this.start = start;
        running = start(0);
        Address = running.Address;
    }

    public Uri Address { get; }

    /// <param name="state">"on" or "off".</param>
    public void Switch(string state)
    {
        if (state is not ("on" or "off"))
            throw new FormatException();
        Dispose();
        if (state == "on")
            running = start(Address.Port);
    }

    public void Dispose()
    {
        running?.Dispose();
        running = null;
    }
}
