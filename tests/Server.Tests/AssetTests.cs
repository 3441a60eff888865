/*
 * Asks a test server for bundles and news pictures and checks which file each answer comes from.
 * Every test fills a temporary content folder through Write before it starts the server on it, and
 * Describe turns a bundle into text that can be compared.
 */
using System.IO.Compression;
using System.Text;

namespace Tests;

public sealed class AssetTests : IDisposable
{
    readonly DirectoryInfo content = Directory.CreateTempSubdirectory("korvid-content-");

    public void Dispose() => content.Delete(recursive: true);

    [Theory]
    [InlineData("ui/made", "made")]                     // what the builder has packed, as it is
    [InlineData("ui/drawn", "drawn.png=drawing")]       // what only the game itself has, packed now
    [InlineData("ui/icons/icon7", "icon7.png=stand-in")]
    [InlineData("ui/nothing", null)]
    [InlineData("../lists/secret", null)]
    public void A_bundle_is_what_was_made_or_what_stands_in_for_it(string name, string? expected)
    {
        Write("bundles/ui/made", "made");
        Write("lists/secret", "secret");
        Write("builtin/UI/Drawn.png", "drawing");
        Write("builtin/Defaults/item07.png", "stand-in");
        Write("builtin.txt", "UI/Drawn.png\nDefaults/item07.png\n");
        Write("defaults.json", """{"ui/icons/*":"Defaults/item##"}""");
        using var server = new TestServer(content: content.FullName);

        var bundle = server.Download($"bundle/01.00.00/Android/{name}");

        Assert.Equal(expected, bundle == null ? null : Describe(bundle));
    }

    [Theory]
    [InlineData("spring.png", "drawing")]
    [InlineData("autumn.png", null)]
    public void A_picture_of_the_news_is_there_or_missing_but_never_empty(string name, string? expected)
    {
        Write("builtin/Banner/Textures/spring.png", "drawing");
        using var server = new TestServer(content: content.FullName);

        // A missing picture has to come back as null; an answer without any bytes would fail the
        // second case.
        Assert.Equal(expected, server.Download($"info/img/{name}") is { } picture ? Encoding.UTF8.GetString(picture) : null);
    }

    void Write(string path, string text)
    {
        var file = Path.Combine(content.FullName, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    static string Describe(byte[] bundle)
    {
        // A zip archive begins with the letters PK, while the ready-made bundle here is plain text
        // that begins with another letter. A packed bundle must have exactly one entry, or Single
        // throws.
        if (bundle[0] != 'P')
            return Encoding.UTF8.GetString(bundle);
        using var zip = new ZipArchive(new MemoryStream(bundle));
        using var entry = new StreamReader(zip.Entries.Single().Open());
        return $"{zip.Entries[0].Name}={entry.ReadToEnd()}";
    }
}
