namespace Engine;

/// <summary>How one type of resource is made from files with certain endings. Reading runs on any thread.</summary>
public sealed record ResourceFormat(Type Type, string[] Endings, Func<ResourceFile, EngineObject> Read)
{
    static readonly Dictionary<Type, ResourceFormat> Known = new[]
    {
        new ResourceFormat(typeof(SceneNode), [".xml"], TemplateReader.Read),
        new ResourceFormat(typeof(TemplatePart), [".xml"], TemplatePart.Read),
        new ResourceFormat(typeof(TextResource), [".txt", ".csv", ".tsv", ".json", ".lua"], file => new TextResource(file.ReadText())),
        new ResourceFormat(typeof(ByteResource), [""], file => new ByteResource(file.Read())),
        new ResourceFormat(typeof(Texture), [".png"], ReadPicture),
        new ResourceFormat(typeof(Sprite), [".png"], file => new Sprite(file.LoadNeeded<Texture>())),
        new ResourceFormat(typeof(Atlas), [".atlas.json"], Atlas.Read),
        new ResourceFormat(typeof(IResourceParts), [".atlas.json"], file => file.LoadNeeded<Atlas>()),
        new ResourceFormat(typeof(Shader), [".glsl"], file => new Shader(file.ReadText())),
        new ResourceFormat(typeof(Material), [".material"], Material.Read),
        new ResourceFormat(typeof(FontFace), [".ttf"], file => new FontFace(file.Read())),
        new ResourceFormat(typeof(CurveSet), [".curves"], CurveSet.Read),
        new ResourceFormat(typeof(ClipSet), [".clips"], ClipSet.Read),
        new ResourceFormat(typeof(AnimatorController), [".animator"], AnimatorController.Read),
        new ResourceFormat(typeof(SkeletonPlan), [".skel.json"], SkeletonPlan.Read),
        new ResourceFormat(typeof(Film), [".film"], FilmReader.Read),
        new ResourceFormat(typeof(SoundClip), [".ogg"], file => SoundClip.Read(file.Read())),
    }.ToDictionary(format => format.Type);

    public static IReadOnlyCollection<Type> Types => Known.Keys;

    public static ResourceFormat Of(Type type) =>
        Known.TryGetValue(type, out var format) ? format : throw new ArgumentException($"{type.Name} is no type of resource.");

    static Texture ReadPicture(ResourceFile file)
    {
        var picture = PngReader.Read(file.Read());
        // Pictures of an atlas are drawn at their size and lie too close to each other to be mixed, unless a figure is made of them.
        picture.Shrinks = !file.HasSibling(".atlas.json") || file.HasSibling(".skel.json");
        if (picture.Shrinks && file.Resources.Uploads.IsOn)
            picture.SmallerCopies = SmallerCopies.Of(picture.Pixels!, picture.Width, picture.Height);
        file.Resources.Uploads.Add(picture);
        return picture;
    }

    public static bool IsResource(Type type) => Known.ContainsKey(type);
}

/// <summary>One file that is being read into a resource.</summary>
public sealed class ResourceFile(Resources resources, IResourceStore store, string path, string file)
{
    /// <summary>For what the file itself refers to.</summary>
    public Resources Resources => resources;

    /// <summary>The resource path that was asked for.</summary>
    public string Path => path;

    /// <summary>The file's name in its store, for messages.</summary>
    public string File => file;

    public byte[] Read() => store.Read(file);

    public bool HasSibling(string ending) => store.FilesAt(path).Any(name => name.EndsWith(ending, StringComparison.OrdinalIgnoreCase));

    /// <summary>Loads what stands beside this file and what it is nothing without.</summary>
    internal T LoadNeeded<T>() where T : EngineObject => resources.Load<T>(path) ?? throw new NeededPartException();

    public string ReadText()
    {
        var bytes = Read();
        var start = bytes is [0xEF, 0xBB, 0xBF, ..] ? 3 : 0;
        return System.Text.Encoding.UTF8.GetString(bytes, start, bytes.Length - start);
    }
}

/// <summary>A resource can't be made because another one failed, which has been logged.</summary>
sealed class NeededPartException : Exception;

/// <summary>A resource that holds named parts of its own, as an atlas holds its pictures.</summary>
public interface IResourceParts
{
    IEnumerable<EngineObject> Parts { get; }
}

public sealed class TextResource(string text) : EngineObject
{
    public string Text => text;
}

public sealed class ByteResource(byte[] bytes) : EngineObject
{
    public byte[] Bytes => bytes;
}
