using Game.Data;
using Game.Framework;
using Game.UI;

namespace Productions;

/// <summary>
/// Plays productions on a bare stage, for whoever writes them. The line tells what: "commonSlash1 5001-01-01 right 3 x2" is
/// the production, who acts, to which side (also "up" and "down"), against how many, and how fast. All but the first may be
/// left out. A name with a slash is a script. The list writes the first two. In battles only normal attacks strike up or down.
/// </summary>
public sealed class ProductionTrial : Component
{
    const string Scripts = "Lua/Production", Figures = "SkelModel", Figure = "CharaSD-";

    /// <summary>There are no numbers for more.</summary>
    const int MostTargets = EFFECT - TARGET;

    static readonly string[] Enemies = ["9001-01-02", "9002-01-03", "9003-01-04", "9004-01-05", "9005-01-03", "9006-01-01"];

    public DropDown Names = null!;
    public InputField Line = null!;
    public Button PlayButton = null!;
    public Text Shares = null!;

    ProductionObjectManager stage = null!;
    SkillProductionBase? production;
    SceneNode? figures;
    List<string> names = [];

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

    protected override void Start()
    {
        PlayButton.Clicked.Add(Play);
        names = [.. FindNames()];
        Names.Options = ["選擇演出", .. names.Select(Describe)];
        Names.ShowChoice();
        Names.Changed.Add(Choose);
        Line.Changed.Add(line => Names.Value = 1 + names.IndexOf(line.Split(' ')[0]));
    }

    protected override void FrameStep()
    {
        if (production is null || !stage.IsProductionFinished(production))
            return;
        stage.RemoveProduction(production);
        production = null;
        Shares.Value += " 完";
    }

    /// <summary>Those of heroes and beasts come first.</summary>
    static IEnumerable<string> FindNames() => typeof(ProductionTrial).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(SkillProductionBase)) && !type.IsAbstract).Select(type => type.Name)
        .Concat(Live.Resources.PathsIn(Scripts).Select(path => path[(Scripts.Length + 1)..]))
        .OrderBy(name => !name.StartsWith("ch")).ThenBy(name => name, StringComparer.Ordinal);

    /// <summary>"ch3001_command1" belongs to the family 3001.</summary>
    static string? FamilyOf(string name) => name.Split('_') is [['c', 'h', .. { Length: 4 } family], _] ? family : null;

    static string Describe(string name) =>
        FamilyOf(name) is { } family && DataBaseManagerUtility.GetDBUser().GetAll<Game.Data.Model.Unit>().Values.FirstOrDefault(unit => $"{unit.phylon}" == family) is { } unit ? $"{name} {unit.name}" : name;

    /// <summary>Whose command it is acts; the other words stay.</summary>
    void Choose(int choice)
    {
        var words = Line.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (choice == 0 || words.FirstOrDefault() == names[choice - 1])
            return;
        var look = FamilyOf(names[choice - 1]) is { } family ? Live.Resources.PathsIn(Figures).FirstOrDefault(path => path.Contains($"{Figure}{family}-")) : null;
        Line.Value = string.Join(' ', [names[choice - 1], .. look is null ? [] : new[] { look[(look.LastIndexOf(Figure) + Figure.Length)..] }, .. words.Skip(1).Where(word => !word.Contains('-'))]);
    }

    void Play()
    {
        var words = Line.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || production is not null)
            return;
        var look = words.FirstOrDefault(word => word.Contains('-'), "5001-01-01");
        var targets = words.Select(word => int.TryParse(word, out var count) ? count : 0).FirstOrDefault(count => count > 0, 1);
        targets = Math.Min(targets, MostTargets);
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
