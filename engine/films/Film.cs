namespace Engine;

/// <summary>
/// Pictures that move, with their sounds. Everything in it is loaded with it. <see cref="FilmReader"/> tells how it is
/// written, <see cref="FilmPlayer"/> shows it.
/// </summary>
public sealed class Film : EngineObject
{
    internal Film(Vector2 size, FilmScene[] scenes, IEnumerable<FilmSound> sounds)
    {
        (Size, Scenes) = (size, scenes);
        Seconds = scenes.Select(scene => scene.End).DefaultIfEmpty().Max();
        Sounds = [.. sounds.OrderBy(sound => sound.Start)];
    }

    /// <summary>What its places are counted in, from the middle.</summary>
    public Vector2 Size { get; }

    public float Seconds { get; }

    internal FilmScene[] Scenes { get; }

    internal FilmSound[] Sounds { get; }
}

/// <summary>A part of a film. Its clips move what the template holds: once, or again and again.</summary>
sealed record FilmScene(float Start, float Seconds, SceneNode Template, Clip[] Clips)
{
    public float End => Start + Seconds;
}

sealed record FilmSound(float Start, SoundClip Clip, float Volume);
