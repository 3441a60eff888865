namespace Game.UI.Screens.Units;

/// <summary>A row of lanterns for a unit's awakenings. Each can be lit twice.</summary>
public sealed class UnitAwakening : Component
{
    const string LampTemplatePath = "UI/Unit/Prefabs/AwakeLamp";

    /// <summary>By how often a lantern is lit.</summary>
    static readonly SpriteTable Lamps = new("UI/Unit/Atlas/Char_list_atlas", "char_awakening01", "char_awakening02", "char_awakening03");

    public List<Image> awakening = [];

    public void UpdateAwakening(int count)
    {
        for (var i = 0; i < awakening.Count; i++)
            awakening[i].Sprite = Lamps[(count - i + awakening.Count - 1) / awakening.Count];
    }

    /// <summary>Lights the lantern of the latest awakening.</summary>
    public void StartAnimation(int nextAwakening)
    {
        var lamp = awakening[(nextAwakening - 1) % awakening.Count];
        Template.Create<AwakeLampController>(LampTemplatePath, lamp.Node).SetCallback(() => UpdateAwakening(nextAwakening));
    }
}
