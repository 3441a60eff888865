namespace Builder.Sound;

/// <summary>All effects, each under all its numbers. Made in one go: they take less time than starting the encoder for each.</summary>
sealed class EffectFiles(ILookup<string, int> effects) : Step
{
    /// <summary>For voices that nobody has spoken yet.</summary>
    const string Silence = "builtin/Defaults/silence.ogg";

    public override IReadOnlyList<string> Outputs => [Silence, .. effects.SelectMany(numbers => numbers).Select(FileOf)];

    public override IReadOnlyList<string> Sources => ["builder/sound/effects", "builder/sound/audio"];

    public override string Settings => string.Join('\n', effects.Select(numbers => $"{numbers.Key} {string.Join(' ', numbers)}"));

    public override void Make(Folders folders)
    {
        var sounds = effects.AsParallel().AsOrdered().Select(numbers => Effect.Find(numbers.Key).Render()).ToArray();
        var files = Ogg.Pack(folders, [new([new float[Pcm.Samples(0.2)]]), .. sounds]);
        File.WriteAllBytes(folders.Output(Silence), files[0]);
        foreach (var (numbers, file) in effects.Zip(files.Skip(1)))
            foreach (var number in numbers)
                File.WriteAllBytes(folders.Output(FileOf(number)), file);
    }

    static string FileOf(int number) => $"builtin/Sound/Se/SE_{number:000000}.ogg";
}
