namespace Engine;

/// <summary>
/// Reads films. A film holds scenes, one after the other unless a scene says <c>at</c>; later ones lie on top. In a scene
/// stand parts, which are templates in the film's folder of <c>parts</c>, for example
/// <c>&lt;picture of="Sky" size="480 900" at="0: 0 -50, 7: 0 50 linear" /&gt;</c>. What is no parameter of the part places
/// it as in a template or moves it as in a clip, by seconds from the scene's beginning; with <c>every</c> its movement
/// begins again after so many. <c>sound</c> is heard at its time.
/// </summary>
static class FilmReader
{
    public static Film Read(ResourceFile file)
    {
        var film = TemplateElement.Parse(file.File, file.ReadText());
        if (film.Name != "film" || film.Children.Find(child => child.Name != "scene") is not null)
            throw film.Fail("a film file holds <film> with a <scene> each");
        var parts = film["parts"] ?? throw film.Fail("<film> needs parts=\"…\", the folder of its parts");
        var scenes = FindStarts(film).ToArray();
        return new Film(
            new Vector2(ClipReader.Number(film, "width", 480), ClipReader.Number(film, "height", 800)),
            // Most of the time goes into pictures, which differ from scene to scene.
            [.. scenes.AsParallel().AsOrdered().Select(scene => new FilmSceneReader(file.Resources, parts).Read(scene.Element, scene.Start))],
            scenes.SelectMany(scene => scene.Element.Children.Where(IsSound).Select(sound => ReadSound(file.Resources, sound, scene.Start))));
    }

    static IEnumerable<(TemplateElement Element, float Start)> FindStarts(TemplateElement film)
    {
        var next = 0f;
        foreach (var scene in film.Children)
        {
            var start = ClipReader.Number(scene, "at", next);
            next = start + ClipReader.Number(scene, "seconds");
            yield return (scene, start);
        }
    }

    public static bool IsSound(TemplateElement element) => element.Name == "sound";

    static FilmSound ReadSound(Resources resources, TemplateElement sound, float start)
    {
        var path = sound["of"] ?? throw sound.Fail("<sound> needs of=\"…\", its path");
        var clip = resources.Load<SoundClip>(path) ?? throw sound.Fail($"there is no sound {path}");
        return new FilmSound(start + ClipReader.Number(sound, "at"), clip, ClipReader.Number(sound, "volume", 1));
    }
}
