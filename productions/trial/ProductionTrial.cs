using Game.Framework;
using Game.UI;

namespace Productions;

/// <summary>
/// Plays productions on a bare stage, for whoever writes them. The line tells what: "commonSlash1 5001-01-01 right 3 x2" is
/// the production, who acts, to which side (also "up" and "down"), against how many, and how fast. All but the first may be
/// left out. A name with a slash is a script.
/// </summary>
public sealed class ProductionTrial : Component
{
    static readonly string[] Enemies = ["9001-01-02", "9002-01-03", "9003-01-04", "9004-01-05", "9005-01-03", "9006-01-01"];

    public InputField Line = null!;
    public Button PlayButton = null!;
    public Text Shares = null!;

    ProductionObjectManager stage = null!;
    SkillProductionBase? production;
    SceneNode? figures;

    protected override void OnCreated()
    {
        stage = ProductionObjectManager.Create(null);
        stage.Struck += (_, index, percent) =>
        {
            if (index == 0)
                Shares.Value += $" {percent}%";
        };
        // Otherwise the interface would wipe out the field.
        UICamera.Instance?.setClearFlags(ClearMode.Nothing);
    }

    protected override void OnDestroyed() => UICamera.Instance?.restoreClearFlags();

    protected override void Start() => PlayButton.Clicked.Add(Play);

    protected override void FrameStep()
    {
        if (production is null || !stage.IsProductionFinished(production))
            return;
        stage.RemoveProduction(production);
        production = null;
        Shares.Value += " 完";
    }

    void Play()
    {
        var words = Line.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || production is not null)
            return;
        var look = words.FirstOrDefault(word => word.Contains('-'), "5001-01-01");
        var targets = words.Select(word => int.TryParse(word, out var count) ? count : 0).FirstOrDefault(count => count > 0, 1);
        var speed = words.Select(word => word is ['x', .. var times] && int.TryParse(times, out var known) ? known : 0).FirstOrDefault(times => times > 0, 1);
        BattleHelper.UseBattleSpeed(speed);
        Prepare(look, targets, facesRight: words.Contains("right"), rows: words.Contains("up") ? 1 : words.Contains("down") ? -1 : 0);
        production = stage.CreateToldOrWritten(words[0]);
        Shares.Value = production is null ? $"沒有演出：{words[0]}" : "";
        if (production is not null)
            stage.PlayProduction(production, isScale: true);
    }

    /// <summary>Who acts stands two squares away from the first target; the others stand around that.</summary>
    /// <param name="rows">1 if the targets stand behind who acts, as the player sees it, -1 if before.</param>
    void Prepare(string look, int targets, bool facesRight, int rows)
    {
        figures?.DestroyNow();
        figures = new SceneNode("Figures");
        var way = rows == 0 ? new Point(facesRight ? 1 : -1, 0) : new Point(0, rows);
        stage.WorldData = new WorldData(figures, new Location(new Point(2, 2), facesRight), new Location(new Point(2 + way.x, 2 - way.y), true), TurnsField: true);
        stage.TargetCountFromSource = targets;
        Put(ATTACKER, TrialFigure.Create(look, Square(-way.x, -way.y), facesRight, figures));
        Put(BASEPOINT, stage.CreateEmptyObject("base_point"), Square(way.x, way.y));
        for (var i = 0; i < targets; i++)
        {
            // Around the first one, a row after another.
            var (ahead, aside) = ((i + 1) / 3, (i + 1) % 3 - 1);
            Put(TARGET + i, TrialFigure.Create(
                Enemies[i % Enemies.Length], Square(way.x * (1 + ahead) + way.y * aside, way.y * (1 + ahead) + way.x * aside), !facesRight, figures));
        }
    }

    void Put(ObjectListID id, SceneNode node, Vector3? at = null)
    {
        node.Transform.LocalPosition = at ?? node.Transform.LocalPosition;
        stage.SetObject(id, node);
    }

    static Vector3 Square(int column, int row) => new Vector3(column, 0, row) * (1 + Define.GROUND_TILE_MARGIN);
}
