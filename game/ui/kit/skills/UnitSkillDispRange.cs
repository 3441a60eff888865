namespace Game.UI.Kit;

/// <summary>Draws the squares that a skill reaches around the unit. What reaches a whole side, or nothing, is said in words.</summary>
public sealed class UnitSkillDispRange : Component
{
    static readonly SpriteTable SquareSprite = new(
        "UI/Common/Atlas/CommonAtlas", "square-none", "square-origin", "square-help", "square-hit", "square-none");

    /// <summary>The cells in rows from the top, as they stand in the template.</summary>
    public SceneNode Squares = null!;

    public Text SquareText = null!;

    enum ColorType
    {
        NON_COLOR = 0,
        YELLOW = 1,
        BLUE = 2,
        RED = 3,
        WHOLE_ALLY = 4,
        WHOLE_ENEMY = 5,
        NO_RANGE = 6,
    }

    /// <summary>Where two positions name one square, the first counts.</summary>
    public void SetSquare(IReadOnlyList<UISkillRange.Position>? positions)
    {
        var whole = positions is [var first, ..] ? (ColorType)first.type : ColorType.NO_RANGE;
        SquareText.Enabled = whole >= ColorType.WHOLE_ALLY;
        if (!SquareText.Enabled)
        {
            Fill((x, y) => positions!.FirstOrDefault(position => position.x == x && position.y == y)?.type ?? 0);
            return;
        }
        var (color, text) = whole switch
        {
            ColorType.WHOLE_ALLY => (ColorType.BLUE, TextId.UNIT_SKILL_WHOLE_ALLY),
            ColorType.WHOLE_ENEMY => (ColorType.RED, TextId.UNIT_SKILL_WHOLE_ENEMY),
            _ => (ColorType.NON_COLOR, TextId.UNIT_SKILL_NO_RANGE),
        };
        SquareText.Value = TextManager.Get(text);
        Fill((_, _) => (int)color);
    }

    /// <param name="typeAt">What shows at a distance from the unit, which stands in the middle; y counts downwards, as on the field.</param>
    void Fill(Func<int, int, int> typeAt)
    {
        var width = (int)MathF.Sqrt(Squares.Children.Count);
        for (var i = 0; i < Squares.Children.Count; i++)
            Squares.Children[i].GetComponent<Image>()!.Sprite = SquareSprite[typeAt(i % width - width / 2, i / width - width / 2)];
    }
}
