/*
 * Shows each slider's value in its text and raises Changed with the whole colour whenever one of
 * them moves.
 */
namespace Game.Tools;

/// <summary>A colour to be mixed from its parts.</summary>
public sealed class PreviewColorMenu : BaseBehaviour
{
    public List<Slider> Parts = [];
    public List<Text> Values = [];

    public Signal<Color> Changed { get; } = new();

    /// <summary>Red, green and blue.</summary>
    public Color GetColor() => new(Parts[0].Value, Parts[1].Value, Parts[2].Value);

    protected override void Start()
    {
        // Zip pairs them by position: a slider without a text would be neither shown nor heard.
        foreach (var (slider, text) in Parts.Zip(Values))
        {
            text.Value = $"{slider.Value:0.00}";
            slider.Changed.Add(value =>
            {
                text.Value = $"{value:0.00}";
                Changed.Invoke(GetColor());
            });
        }
    }
}
