/*
 * Builds the views over the field and passes on to them what the battle reports. Stage callbacks
 * bring turns, plates and falls, HitShown brings each hit as it appears, and the productions tell
 * when an outcome has been shown. The rules run ahead of the pictures, so gauges first follow the
 * hits through OnHit and are set right by Settle, at each turn and after each outcome. FrameStep
 * counts the time to think, while LateStep adds, steps and removes the UnitHud of each unit and
 * hides the layers when the field is unseen. IsBusy tells when a view still needs time.
 */
using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>All that lies over the field while a battle runs: gauges and signs over heads, numbers, plates, banners, and the battle's own screen.</summary>
public sealed class BattleHud : BaseBehaviour, IBattleStage
{
    /// <summary>So long somebody can think better of letting the party fight by itself, at any speed.</summary>
    const int FramesToThink = 60;

    readonly Dictionary<Character, UnitHud> units = [];
    SceneNode gauges = null!, signs = null!;
    Canvas[] layers = [];
    int framesThought;
    /// <summary>
    /// An empty list of passive plates sets isTurnOver, and Build sets isBetweenWaves; the next
    /// Turn clears both.
    /// </summary>
    bool isTurnOver, isBetweenWaves;

    public BattleCanvas Canvas { get; private set; } = null!;

    public BehaviourOrderView Order { get; private set; } = null!;

    public SituationCanvas Plates { get; private set; } = null!;

    public BossHpCanvas Boss { get; private set; } = null!;

    public BattleBanners Banners { get; private set; } = null!;

    public HitNumbers Numbers { get; private set; } = null!;

    public TotalDamageCanvas Total { get; private set; } = null!;

    public SelectPointerView Pointer { get; private set; } = null!;

    /// <summary>
    /// Three reasons to wait: the player may still take back automatic play, the boss gauge is
    /// filling, or the turn is over and its plates are being read. With framesThought at 59 the
    /// first still holds, at 60 no more.
    /// </summary>
    public bool IsBusy => (IsHandingOver && framesThought < FramesToThink) || Boss.IsFilling || (isTurnOver && Plates.IsBeingRead);

    /// <summary>Automatic play was switched on while the battle waits for the player.</summary>
    static bool IsHandingOver => Battle.Asks == Question.Turn && Battle.GetBattleSettings().IsAuto;

    static BattleScene Scene => BattleScene.Instance!;

    static BattleController Battle => Scene.Battle!;

    void IBattleStage.Announce(Notice notice)
    {
        if (notice is Notice.StageClear)
            Canvas.Hide();
    }

    void IBattleStage.Build(int wave)
    {
        isBetweenWaves = true;
        Boss.Hide();
    }

    void IBattleStage.Enter(IReadOnlyList<Character> entered, Entrance entrance)
    {
        // They are there when the first of them has his turn.
        foreach (var path in entered.SelectMany(BattleCanvas.PicturesOf))
            ResourceLoader.Instance!.LoadRequest<Sprite>(path, isLoadAssetBundle: true);
        // The list pattern matches exactly one boss: with none or several no gauge is opened.
        // After Entrance.Bosses it opens as new, after AtOnce not.
        if (entrance is Entrance.Bosses or Entrance.AtOnce && Battle.GetCharaManager().GetBossMonster() is [var boss])
            Boss.Open(boss, isNew: entrance != Entrance.AtOnce);
    }

    void IBattleStage.Turn(Character? unit, GimmickBase? gimmick)
    {
        isTurnOver = isBetweenWaves = false;
        Settle();
        Canvas.Disp();
        // On the turn of a gimmick, or of nobody, the canvas keeps the unit it had.
        if (unit is { IsGimmick: false })
            Canvas.Turn(unit);
        Order.Refresh(Battle);
        if (Order.Moving is { } moving)
            Scene.HoldNextPlay(moving);
    }

    void IBattleStage.Refresh(Shown what)
    {
        if (what.HasFlag(Shown.Order))
            Order.Refresh(Battle);
        if (what.HasFlag(Shown.Ranges))
            ShowAims();
        if (what.HasFlag(Shown.Units))
            ShowStates();
    }

    void IBattleStage.Play(Outcome outcome) => HideAims();

    void IBattleStage.Ail(Character unit, State state, Hit? hit)
    {
        // States such as Shield or Barrier come without a hit, and then no number appears.
        if (hit is { } shown)
            Numbers.Show(shown);
    }

    /// <summary>A turn isn't over before its passive skills have been read; all else goes on beside their plates.</summary>
    void IBattleStage.Say(PlateKind kind, IReadOnlyList<Plate> plates)
    {
        Plates.Show(kind, plates);
        // Other kinds leave this alone: passive plates still to be shown keep the turn open, an
        // empty list closes it.
        if (kind == PlateKind.Passive)
            isTurnOver = plates.Count == 0;
    }

    void IBattleStage.Fall(IReadOnlyList<Character> fallen)
    {
        foreach (var unit in fallen)
        {
            Order.Remove(unit);
            // The hud is only told to fall; LateStep takes it away once it is gone.
            units.GetValueOrDefault(unit)?.Fall();
        }
    }

    void IBattleStage.End(BattleWinLose result)
    {
        HideAims();
        Canvas.Hide();
    }

    protected override void Start()
    {
        gauges = Layer("HpGuageCanvas", SortingOrderList.UI_HP_GUAGE);
        signs = Layer("HudRootObject", SortingOrderList.UI_001);
        layers = [.. ((SceneNode[])[gauges, signs, Scene.Heads]).Select(static layer => layer.GetInTree<Canvas>(includeInactive: true)!)];
        Numbers = Child("DamageProduction").AddComponent<HitNumbers>();
        Canvas = Template.Create<BattleCanvas>("UI/Battle/Prefabs/BattleCanvas", Node);
        Order = Canvas.GetComponent<BehaviourOrderView>()!;
        Plates = Template.Create<SituationCanvas>("UI/Battle/Prefabs/SituationCanvas", Node);
        Boss = Template.Create<BossHpCanvas>("UI/Battle/Prefabs/BossHPCanvas", Node);
        Banners = Node.AddComponent<BattleBanners>();
        // Needed by Banners.Height, which LateStep reads each frame, and by the offset of the name
        // plate.
        Banners.Boss = Boss;
        Total = Template.Create<TotalDamageCanvas>("UI/Battle/Prefabs/TotalDamageCanvas", Node);
        Pointer = Template.Create<SelectPointerView>("UI/Battle/Prefabs/SelectPointerView/SelectPointerView", signs);
        Canvas.Hide();
        Boss.Hide();
        Order.Tapped += unit =>
        {
            if (Battle.Asks == Question.Turn && Scene.Units.Of(unit) is { } view)
                Pointer.Show(view);
        };
        Scene.HitShown += OnHit;
        // Joined after the views are built, since the callbacks use them without a null check.
        Scene.Join(this);
        if (Scene.Node.GetInTree<BattleProductions>() is { } productions)
        {
            Numbers.Follow(productions.Stage);
            productions.Shown += OnShown;
        }
    }

    protected override void FrameStep()
    {
        // Frames count only while the clock runs, so a paused game uses up none of them; switching
        // automatic play off starts again at 0.
        if (Scene.Battle != null && Live.Clock.Scale > 0)
            framesThought = IsHandingOver ? framesThought + 1 : 0;
        if (InputManager.Instance is { IsButtonDown: true })
            Pointer.Hide();
    }

    protected override void LateStep()
    {
        ClearView(Scene.Field.Tiles.Active);
        Plates.Lower(Banners.Height);
        // New units are looked for only when the counts differ, and the key check keeps the huds
        // that exist.
        if (Scene.Units.All.Count != units.Count)
            foreach (var view in Scene.Units.All)
                if (!units.ContainsKey(view.Unit))
                    units[view.Unit] = new UnitHud(view, gauges, signs);
        foreach (var (unit, hud) in units)
            if (hud.IsGone)
            {
                hud.Remove();
                units.Remove(unit);
                // The dictionary has just been changed, so the walk ends here: at most one hud
                // leaves per frame, and those after it step again in the next.
                break;
            }
            else
                hud.Step();
    }

    /// <summary>Special commands have the screen to themselves.</summary>
    void ClearView(bool isFieldSeen)
    {
        foreach (var layer in layers)
            layer.Enabled = isFieldSeen;
        Canvas.ShowWhoActs(isFieldSeen && !isBetweenWaves);
    }

    SceneNode Child(string name)
    {
        var node = new SceneNode(name);
        node.SetParent(Node, keepWorld: false);
        return node;
    }

    SceneNode Layer(string name, int order)
    {
        var layer = Live.Instantiate(Live.Resources.Load<SceneNode>("UI/Common/Prefabs/CommonCanvas"), Node)!;
        layer.Name = name;
        layer.GetInTree<Canvas>(includeInactive: true)!.SortingOrder = order;
        return layer;
    }

    void OnHit(Hit hit)
    {
        // Neither a cool time nor a miss moves health, so the gauges and the total are left alone.
        if (hit.Kind == HitKind.CoolTime || hit.IsMiss)
            return;
        units.GetValueOrDefault(hit.On)?.Gauge.Take(hit);
        Order.Take(hit);
        Boss.Take(hit);
        Canvas.Take(hit);
        // Healing does not count towards the total, nor does damage outside a shown action.
        if (hit.Kind == HitKind.Damage && Numbers.IsActionShown)
            Total.Add(hit.Amount);
    }

    void Settle()
    {
        Total.End();
        foreach (var hud in units.Values)
            hud.Gauge.Settle();
        Boss.Settle();
        Canvas.Settle();
        ShowStates();
    }

    void ShowStates()
    {
        foreach (var hud in units.Values)
            hud.ShowStates();
        Canvas.ShowStates();
    }

    void OnShown(Outcome outcome)
    {
        Settle();
        Banners.RemoveName();
        Order.Tell(outcome);
    }

    void ShowAims()
    {
        Pointer.Hide();
        // With nobody in control the icons stay as they were.
        if (Battle.Param.ControlChara is not { } executor)
            return;
        foreach (var (unit, hud) in units)
        {
            var state = CommandIcons.Of(Battle, executor, unit);
            hud.Icon.RequestNext(state);
            Order.Mark(unit, state, executor);
        }
    }

    void HideAims()
    {
        // Runs when a command plays and when the battle ends, so no aim from the choosing is left
        // over the field or in the order.
        foreach (var hud in units.Values)
            hud.Icon.RequestNext(CommandIcon.State.Normal);
        Order.Unmark();
    }
}
