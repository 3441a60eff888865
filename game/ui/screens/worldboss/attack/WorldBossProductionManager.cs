using Game.Battle.Scene;
using Game.Chara;
using Game.Production;
using static Game.Production.ObjectListID;

namespace Game.UI.Screens.WorldBoss;

/// <summary>
/// Shows an attack on the world boss as the server has written it down, turn by turn. A script tells it; here it gets its stage,
/// its figures and the record. A routine can wait for the end.
/// </summary>
public sealed class WorldBossProductionManager : BaseBehaviour, IPending
{
    const string StagePath = "UI/WorldBoss/Prefabs/WorldBossStage";
    const string Script = "WorldBoss/WorldBossProduction";

    /// <summary>Takes the place of a boss that this game doesn't know yet.</summary>
    const string StandIn = "1001011";

    /// <summary>The record has a place for so many turns, whether they were played or not.</summary>
    const int Turns = 9;

    /// <summary>Where the boss's hand and the party's last column end; narrow windows show all of it from farther away.</summary>
    static readonly Vector3 Outermost = new(3.5f, 0, -2);

    /// <summary>Parts of the page's scene that would be in the way.</summary>
    static readonly string[] InTheWay = ["BackGround", "Footer"];

    Routine? closing;
    bool isOver;

    bool IPending.IsDone => isOver;

    WorldBossTotalDamageCanvas Total => Node.GetInTree<WorldBossTotalDamageCanvas>(includeInactive: true)!;

    /// <summary>Behind the loading screen, which goes when there is something to see.</summary>
    /// <param name="showResult">What comes when the attack is over; the stage stands until it has ended.</param>
    public static WorldBossProductionManager Play(WorldBossAttackProduction attack, Func<IEnumerator> showResult)
    {
        var manager = new SceneNode(nameof(WorldBossProductionManager)).AddComponent<WorldBossProductionManager>();
        manager.StartRoutine(manager.Steps(attack, showResult));
        return manager;
    }

    protected override void OnDestroyed()
    {
        isOver = true;
        BackButtonControllerUtility.RemoveAction(Skip);
        BattleHelper.ResetTimeScale();
    }

    static Unit? Find(string id) => DataBaseManagerUtility.GetData<Unit>(Ids.Number(id));

    IEnumerator Steps(WorldBossAttackProduction attack, Func<IEnumerator> showResult)
    {
        yield return StartRoutine(Show(attack, showResult));
        // Whatever went wrong here, the attack has been fought.
        if (closing == null)
        {
            NowLoading.Instance?.EndLoading();
            yield return StartRoutine(showResult());
        }
        Node.Destroy();
    }

    IEnumerator Show(WorldBossAttackProduction attack, Func<IEnumerator> showResult)
    {
        var party = attack.deck_card_ids.Select(Find).ToList();
        var boss = Find(attack.boss_card_id) ?? Find(StandIn);
        var all = party.Append(boss).OfType<Unit>().ToList();
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(all.Select(unit => (long)unit.id));
        var stage = Live.Resources.Request<SceneNode>(StagePath);
        yield return StartRoutine(BattlePreload.Run(all.Select(unit => unit.phylon)));
        yield return stage;
        yield return Delay.Until(() => figures.IsLoadEnd);

        var scene = Live.Instantiate(stage.Result, Node)!;
        var world = scene.Find("World")!;
        var camera = scene.GetInTree<MainCamera>()!;
        MainCamera.ScaleToIncludeCameraView(camera.getPivotObject!, camera.getCamera, Outermost, interval: 0.01f, limit: 2);
        var screen = ScreenProduction.Play(Node, Script, screen =>
        {
            foreach (var name in InTheWay)
                if (Live.Find(name) is { } node)
                    screen.Hide(node);
            UICamera.Instance?.getCamera.Clear = ClearMode.Nothing;
            screen.Stage.WorldData = WorldData.CreateDefault(world);
            for (var place = 0; place < party.Count; place++)
                if (party[place] is { } unit)
                    screen.Stage.SetObject(WORLD_BOSS_MEMBER + place, WorldBossFigure.Create(unit, world));
            if (boss != null)
                screen.Stage.SetObject(ATTACKER, WorldBossFigure.Create(boss, world, boss.scale / 100f));
            (screen.Stage.OtherDataList, screen.Stage.OtherArrayDataList) = (WriteData(attack, boss, showResult), WriteLists(attack));
        });
        BackButtonControllerUtility.AddAction(Skip);
        yield return screen;
        foreach (var unit in all)
            figures.Unload(unit.id, isForceUnload: false);
    }

    /// <summary>0 the boss and its size, 1 to 3 how many turns and actions and when the boss fell, 4 to 7 what the script calls.</summary>
    OtherData[] WriteData(WorldBossAttackProduction attack, Unit? boss, Func<IEnumerator> showResult)
    {
        var end = new OtherData();
        end.SetEvent(() => end.Bool = closing is { IsDone: true });
        return [new(boss?.id ?? 0, boss?.scale ?? 0), new(attack.turn), new(attack.action_num), new(attack.defeat_turn), new(Uncover), new(() => Finish(showResult)), end, new(Total.ComeForward)];
    }

    /// <summary>
    /// 0 the party by places, 1 the damage of each turn; then for each of nine turns its commands (2 to 10), who fell (11 to 19), and 20
    /// who was left. Beyond that the damage of each command (21 to 29), whom the boss struck (30 to 38), and the picture of who
    /// stepped forward (39 to 47).
    /// </summary>
    static OtherArrayData[] WriteLists(WorldBossAttackProduction attack)
    {
        var turns = Enumerable.Range(0, Turns).Select(turn => attack.turn_commands.ElementAtOrDefault(turn)?.commands ?? []).ToList();
        return
        [
            new() { Integer = attack.MakeDeckCardIdList() },
            new() { Integer = attack.MakeTurnDamage(Turns) },
            .. turns.Select(Describe),
            .. Enumerable.Range(0, Turns).Select(turn => new OtherArrayData { Integer = attack.turn_deads.ElementAtOrDefault(turn)?.m_card_ids ?? [0] }),
            new() { Integer = attack.MakeAliveCardIdList() },
            .. turns.Select(commands => new OtherArrayData { Integer = [.. commands.Select(command => command.damage)] }),
            .. turns.Select(commands => new OtherArrayData { Integer = [.. commands.SelectMany(command => command.target_card_ids)] }),
            .. turns.Select(commands => new OtherArrayData { String = [.. commands.Where(command => command.IsPlayerCommand() && command.command_type > 0).Select(PictureOf)] }),
        ];
    }

    static string PictureOf(WorldBossAttackProduction.TurnCommand command) =>
        DataBaseManagerUtility.GetData<Unit>(command.m_card_id) is { } unit ? PathUtility.GetBustupCharaTexturePath(unit.phylon, unit.version, unit.attribute) : "";

    static OtherArrayData Describe(WorldBossAttackProduction.TurnCommand[] commands) => commands.Length == 0
        ? new() { Integer = [0], String = [""], Bool = [true], Float = [0] }
        : new()
        {
            Integer = [.. commands.Select(command => command.m_card_id)],
            String = [.. commands.Select(command => command.command_name)],
            Bool = [.. commands.Select(command => command.IsPlayerCommand())],
            Float = [.. commands.Select(command => StoredSettings.SkipsProductions && command.IsPlayerCommand() ? 0 : command.command_type * 10f)],
        };

    void Uncover()
    {
        // It was drawn behind the loading screen, so that the first hit doesn't wait for its letters.
        Total.Hide();
        StoredSettings.UseSpeed();
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.THRILL_BT);
        SoundPlayer.SetVolumeBGM();
        NowLoading.Instance?.EndLoading();
        StartRoutine(Steps());

        // Pages can't be left meanwhile, but the key works.
        static IEnumerator Steps()
        {
            yield return Delay.Until(() => NowLoading.Instance is not { IsRunning: true });
            BackButtonControllerUtility.Enable();
        }
    }

    void Finish(Func<IEnumerator> showResult)
    {
        BackButtonControllerUtility.RemoveAction(Skip);
        BattleHelper.ResetTimeScale();
        closing = StartRoutine(showResult());
    }

    /// <summary>As a touch of the button does.</summary>
    void Skip()
    {
        if (Node.Find("FrontCanvas")?.GetInTree<Button>() is { } button)
            Live.Events.Click(button.Node);
    }
}
