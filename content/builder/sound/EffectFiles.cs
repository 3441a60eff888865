namespace Builder.Sound;

/// <summary>All effects, each under all its numbers. They are made in one go, which takes no longer than one of them with the encoder's start.</summary>
sealed class EffectFiles(ILookup<string, int> effects) : Step
{
    public override IReadOnlyList<string> Outputs => [.. effects.SelectMany(numbers => numbers).Select(FileOf)];

    public override IReadOnlyList<string> Sources => ["builder/sound/effects", "builder/sound/audio"];

    public override string Settings => string.Join('\n', effects.Select(numbers => $"{numbers.Key} {string.Join(' ', numbers)}"));

    public override void Make(Folders folders)
    {
        var sounds = effects.AsParallel().AsOrdered().Select(numbers => Effect.Find(numbers.Key).Render()).ToArray();
        foreach (var (numbers, file) in effects.Zip(Ogg.Pack(folders, sounds)))
            foreach (var number in numbers)
                File.WriteAllBytes(folders.Output(FileOf(number)), file);
    }

    static string FileOf(int number) => $"builtin/Sound/Se/SE_{number:000000}.ogg";
}
