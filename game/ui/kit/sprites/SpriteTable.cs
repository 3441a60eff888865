namespace Game.UI.Kit;

/// <summary>Pictures of an atlas by number, "" for none. Numbers before the first and after the last get these.</summary>
public sealed class SpriteTable(string atlas, params string[] names)
{
    public string Atlas => atlas;

    public IReadOnlyList<string> Names => names;

    public Sprite? this[int number] => Live.Resources.Load<Atlas>(atlas)?[names[Math.Clamp(number, 0, names.Length - 1)]];

    /// <summary>Hides the image when there is nothing to show in it.</summary>
    public void Show(Image image, int number)
    {
        image.Sprite = this[number];
        image.Enabled = image.Sprite is not null;
    }
}
