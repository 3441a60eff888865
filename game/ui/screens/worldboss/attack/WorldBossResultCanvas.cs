using Game.Battle.UI;

namespace Game.UI.Screens.WorldBoss;

/// <summary>After an attack on the world boss: its grade, what it was worth, who did most, and what was left behind. A routine can wait until it is closed.</summary>
public sealed class WorldBossResultCanvas : BaseCanvas, IPending
{
    const string TemplatePath = "UI/WorldBoss/Prefabs/WorldBossResultCanvas";
    /// <summary>Which piece of the player's a find has become, the answer doesn't say.</summary>
    const int Unknown = -1;

    const int Heroes = 3, Fanfare = 7051, RecordSound = 18, ChestSound = 10, OpenSound = 7009;

    /// <summary>In real time, as the motions are: until the grade has fallen into place, a record was called out, and all chests must be open.</summary>
    const double GradeSeconds = 1.1, RecordSeconds = 0.8, LongestSeconds = 8;

    /// <summary>Where those who did most stand, by how many there are.</summary>
    static readonly float[][] Places = [[], [0], [-80, 80], [-140, 0, 136]];

    WorldBossAttackResult result = null!;
    Action openLog = null!;
    bool isClosed;

    public Image BattleRankImage = null!;
    public Animator ScoreAnimator = null!;
    public Text TotalDamageText = null!;
    public Text TotalScoreText = null!;
    public Text SurvivorBonusText = null!;

    /// <summary>The three who did most, in their order.</summary>
    public List<UnitIconController> Mvp = [];

    public SceneNode NewRecordObject = null!;
    public ClearGetItemPage GetItemPage = null!;
    public Button CloseButton = null!;
    public Button LogButton = null!;

    bool IPending.IsDone => isClosed;

    public static WorldBossResultCanvas Create(WorldBossAttackResult result, Action openLog)
    {
        var canvas = Template.Create<WorldBossResultCanvas>(TemplatePath);
        (canvas.result, canvas.openLog) = (result, openLog);
        return canvas;
    }

    protected override void OnDestroyed() => BackButtonControllerUtility.RemoveAction(Close);

    protected override IEnumerator StartSteps()
    {
        BackButtonControllerUtility.AddAction(Close);
        Setup();
        SoundPlayer.PlaySE(Fanfare, isTimeScale: false);
        yield return Delay.RealSeconds(GradeSeconds);
        if (result.new_best_score == 1)
        {
            ScoreAnimator.Trigger("NewRecordOpen");
            SoundPlayer.PlaySE(RecordSound, isTimeScale: false);
            yield return Delay.RealSeconds(RecordSeconds);
        }
        if (result.drop_items.Length > 0)
        {
            GetItemPage.Node.Active = true;
            SoundPlayer.PlaySE(ChestSound, isTimeScale: false);
            PlaySEDelay(OpenSound, 0.5, isTimeScale: false);
            var end = Live.Clock.RealTime + LongestSeconds;
            yield return Delay.Until(() => GetItemPage.IsOver || Live.Clock.RealTime > end);
        }
        CloseButton.Node.Active = true;
        LogButton.Node.Active = result.log_enabled == 1;
        BackButtonControllerUtility.Enable();
    }

    void Setup()
    {
        BattleRankImage.Sprite = WorldBossSprites.OfRank(result.score_rank);
        TotalDamageText.Value = NumberText.Of(result.damage);
        TotalScoreText.Value = NumberText.Of(result.score);
        SurvivorBonusText.Value = TextManager.GetFormat(TextId.WORLDBOSS_SURVIVOR_BONUS, result.left_alive_num, result.bonus_per);
        NewRecordObject.Active = result.new_best_score == 1;
        var best = result.damage_ranking.Take(Heroes).Select(unit => UICharacter.CreateForShow(unit.m_card_id, unit.rare, unit.lv)).OfType<UICharacter>().ToList();
        for (var place = 0; place < Mvp.Count; place++)
        {
            var stand = Mvp[place].Node.Parent!;
            stand.Active = place < best.Count;
            if (place >= best.Count)
                continue;
            stand.AddRect().Anchored = new Vector2(Places[best.Count][place], 0);
            Mvp[place].UpdateItem(best[place]);
            Mvp[place].HideLabel();
        }
        GetItemPage.Node.Active = false;
        GetItemPage.ShowFinds(result.drop_items.Select(item => new RewardItem { id = Unknown, item_id = item.item_id, item_type = item.item_type, item_num = item.item_num }));
        CloseButton.Node.Active = LogButton.Node.Active = false;
        CloseButton.SetButtonOnClick(Close);
        LogButton.SetButtonOnClick(openLog);
    }

    /// <summary>The back key rests until everything has been seen.</summary>
    void Close()
    {
        if (!CloseButton.Node.Active)
            return;
        isClosed = true;
        BackButtonControllerUtility.RemoveAction(Close);
    }
}
