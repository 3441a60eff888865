/*
 * Draws a boss's picture, level and name, either from its record or from bare values. The record's
 * overload calls the other one and then adds the element, which it finds through the boss's unit
 * card.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>Who the boss is: picture, element, level and name.</summary>
public sealed class WorldBossFace : Component
{
    public PictureSlot bossImage = null!;
    public Image? bossAttributeImage;
    public Text bossLvText = null!;
    public Text bossNameText = null!;

    public void Show(WorldBossData boss)
    {
        Show(boss.m_world_boss_id, boss.name, boss.lv);
        // A card that isn't found counts as attribute 0.
        if (bossAttributeImage != null)
            ElementSprites.Icons.Show(bossAttributeImage, DataBaseManagerUtility.GetData<Unit>(boss.card_id)?.attribute ?? 0);
    }

    public void Show(string id, string name, int level)
    {
        bossImage.Show(PathUtility.GetWorldBossPath(id));
        bossLvText.Value = TextManager.GetFormat(TextId.WORLDBOSS_BOSS_LV_TEXT, level);
        bossNameText.Value = name;
    }
}
