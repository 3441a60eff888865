namespace Game.UI.Screens.WorldBoss;

/// <summary>What the boss does when its turn comes: which turn, what, and where it strikes.</summary>
public sealed class WorldBossEnemyCommandItem : Component
{
    readonly List<Image> squares = [];

    public PictureSlot commandIcon = null!;
    public Text attackNoText = null!;
    public Text commandNameText = null!;
    public Text descriptionText = null!;

    /// <summary>Holds the squares of the party.</summary>
    public SceneNode rangeImageList = null!;

    public SceneNode Square = null!;

    /// <summary>Left alone, struck, aimed at.</summary>
    public List<Sprite> rangeSpriteList = [];

    public void UpdatePanel(int number, WorldBossCommand command)
    {
        commandIcon.Show(PathUtility.GetSkillIconPath(command.icon_pic_id, activeFlg: true));
        attackNoText.Value = TextManager.GetFormat(TextId.WORLDBOSS_ENEMY_COMMAND_PRIORITY, number);
        commandNameText.Value = command.name;
        descriptionText.Value = command.description;
        while (squares.Count < WorldBossVisit.Places)
            squares.Add(Live.Instantiate(Square, rangeImageList)!.GetComponent<Image>()!);
        for (var place = 0; place < squares.Count; place++)
            squares[place].Sprite = rangeSpriteList[command.range_ui.ElementAtOrDefault(place)];
    }
}
