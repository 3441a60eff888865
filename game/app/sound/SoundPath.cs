namespace Korvid;

/// <summary>Resource paths of sounds by their numbers.</summary>
static class SoundPath
{
    public static string OfEffect(int id) => $"Sound/SE/SE_{id:D6}";

    public static string OfMusic(int id) => $"Sound/BGM/bgm_{id:D6}";
}
