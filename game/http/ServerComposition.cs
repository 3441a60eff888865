namespace Game.Http;

/// <summary>Where one server is found.</summary>
/// <param name="Host">May carry a path behind the host's name.</param>
/// <param name="Port">Empty for the scheme's own.</param>
public sealed record ServerComposition(string Scheme, string Host, string Port)
{
    public static ServerComposition Of(Uri address) =>
        new(address.Scheme, address.Host + address.AbsolutePath.TrimEnd('/'), address.IsDefaultPort ? "" : address.Port.ToString());

    /// <summary>The address of a path on this server. Values become further parts of the path; empty ones are left out.</summary>
    public string CreateUrl(string path, params IEnumerable<object> values)
    {
        var slash = Host.IndexOf('/');
        var (name, prefix) = slash < 0 ? (Host, "") : (Host[..slash], Host[slash..]);
        var port = Port == "" ? "" : ":" + Port;
        var parts = values.Select(value => Uri.EscapeDataString(value.ToString()!)).Where(part => part != "").Select(part => "/" + part);
        return $"{Scheme}://{name}{port}{prefix}/{path.TrimStart('/')}{string.Concat(parts)}";
    }
}
