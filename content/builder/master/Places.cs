namespace Builder.Master;

/// <summary>The numbers under which the pictures of places are kept.</summary>
sealed class Places(Node file)
{
    readonly Dictionary<string, int> numbers = file.Entries.ToDictionary(entry => entry.Key.Text, entry => entry.Value.Number);

    public int Find(Node name) => numbers.TryGetValue(name.Text, out var number) ? number : name.Wrong($"there is no place {name.Text}", 0);
}
