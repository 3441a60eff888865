/*
 * Shows the picture at an index clamped to the list, which must not be empty: of three, index 5
 * shows the last.
 */
namespace Game.Battle.UI;

/// <summary>A button whose picture tells its state.</summary>
public sealed class LoopImageButton : Component
{
    public List<Sprite> LOOP_SPRITE_IMAGE = [];

    public Button Button => GetComponent<Button>()!;

    public void ChangeImage(int index) => GetComponent<Image>()!.Sprite = LOOP_SPRITE_IMAGE[Math.Clamp(index, 0, LOOP_SPRITE_IMAGE.Count - 1)];
}
