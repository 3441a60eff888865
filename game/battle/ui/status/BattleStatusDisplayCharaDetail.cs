/*
 * Lays out the tables that StatusLayers makes of a unit, one grid for each table and one text for
 * each cell. Open hands the unit over once the window exists, and Start reads it to fill in the
 * name and the sections. Colour and alignment are chosen from a cell's place and its text alone.
 */
namespace Game.Battle.UI;

/// <summary>A unit's values in layers, for developers.</summary>
public sealed class BattleStatusDisplayCharaDetail : GameWindow
{
    static readonly Color Heading = new(0, 1, 1);
    static readonly Color Nothing = new(0.5f, 0.5f, 0.5f);
    static readonly Color Negative = new(1, 0, 0);

    Character unit = null!;

    public Button CloseButton = null!, EnchantedPassiveButton = null!;
    public Text NameText = null!;
    public SceneNode ContentGroup = null!, SectionPrefab = null!, TextPrefab = null!;

    public static void Open(Character unit) =>
        Open<BattleStatusDisplayCharaDetail>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayCharaDetail").unit = unit;

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        // The fallen are only a picture of what they were.
        EnchantedPassiveButton.Interactable = !unit.IsDead;
        EnchantedPassiveButton.SetButtonOnClick(() => BattleStatusDisplayCharaPassive.Open(unit));
        NameText.Value = unit.Status.characterData?.status.fullName ?? unit.Status.name;
        foreach (var table in StatusLayers.Of(unit))
            Add(table);
    }

    void Add(string[][] table)
    {
        var grid = Live.Instantiate(SectionPrefab, ContentGroup)!.GetComponent<Grid>()!;
        // The first row sets the width for the whole grid, so a table needs at least one row, and
        // a row of another length would push later cells out of their columns.
        grid.ConstraintCount = table[0].Length;
        foreach (var (row, texts) in table.Index())
            foreach (var (column, text) in texts.Index())
            {
                // Only rows of eight cells begin with a title.
                var isTitle = column == 0 && texts.Length == 8 && row > 0;
                var cell = Live.Instantiate(TextPrefab, grid.Node)!.GetComponent<Text>()!;
                cell.Value = text;
                // The order of the tests matters: "0" is grey even in a heading, and a title that
                // begins with a minus keeps the heading colour. "-5" among the values turns red.
                cell.Color = text == "0" ? Nothing : row == 0 || isTitle ? Heading : text.StartsWith('-') ? Negative : Color.White;
                if (isTitle)
                    cell.Align = Alignment.Left;
            }
    }
}
