using Game.Chara;
using Game.Chara.Skel;
using Game.Data.Model;
using Game.Network.Api.Battlej;
using Game.Production;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>
/// What runs without a battle have brought. Somebody of the party passes through above and meets an enemy a run; what is
/// found falls into the panels below. That is told by a script, which opens the panels and calls for the experience.
/// </summary>
public sealed class BattleSkipResultWindow : GameWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/BattleSkip/BattleSkipResultWindow";
    const string Script = "BattleSkip/BattleSkip";
    const int RankUpSound = 20;

    // Places that the script knows, besides the attacker and the targets.
    const ObjectListID ScrollPlace = ObjectListID.BASEPOINT;
    const ObjectListID FirstPanel = ObjectListID.HELPER;

    int runsTold;
    int points;
    bool isOver;

    public PictureSlot Place = null!;

    /// <summary>Where the figures stand.</summary>
    public SceneNode Ground = null!;

    public ScrollView ScrollRect = null!;
    public SceneNode PanelPrefab = null!;
    public LevelGauge RankGauge = null!;
    public Text RankNum = null!;
    public Animator RankUpAnim = null!;
    public SceneNode UserExpUpText = null!;
    public ResultMessageWindow Messages = null!;
    public Button CloseButton = null!;

    /// <param name="before">The player as he was.</param>
    public static BattleSkipResultWindow Open(string place, UICharacter fighter, (int Rank, int Points) before, Skip.Response answer)
    {
        var window = Open<BattleSkipResultWindow>(TemplatePath);
        window.Place.Show(place);
        window.StartRoutine(window.Tell(fighter, before, answer));
        return window;
    }

    /// <summary>Nothing can be missed: it closes only when all was told.</summary>
    protected override void OnBack()
    {
        if (isOver)
            Close();
    }

    IEnumerator Tell(UICharacter fighter, (int Rank, int Points) before, Skip.Response answer)
    {
        CloseButton.Interactable = false;
        CloseButton.SetButtonOnClick(OnBack);
        UserExpUpText.Active = answer.extra.member_exp_bonus == 1;
        points = before.Points;
        RankNum.Value = $"{before.Rank}";
        RankGauge.Show(LevelsType.UserExp, before.Rank, before.Points);
        RankGauge.LevelReached.Add(CallRank);

        var (extra, panels) = (answer.extra, MakePanels(answer.extra));
        var enemies = extra.rewards.ConvertAll(reward => Ids.Number(reward.enemy_id));
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest([fighter.StatusData.CharId, .. enemies]);
        yield return Delay.Until(() => figures.IsLoadEnd);
        yield return ScreenProduction.Play(Node, Script, screen =>
        {
            screen.Put(ObjectListID.ATTACKER, CharaImage.Create(fighter.StatusData.CharId, Ground).Node);
            for (var run = 0; run < enemies.Count; run++)
                screen.Put(ObjectListID.TARGET + run, CharaImage.CreateOpponent(enemies[run], Ground).Node);
            screen.Put(ScrollPlace, ScrollRect.Node);
            for (var i = 0; i < panels.Count; i++)
                screen.Put(FirstPanel + i, panels[i].Node);
            screen.Stage.OtherDataList = [new(extra.rewards.Count), new(panels.Count), new(() => Learn(extra.rewards))];
        });

        // Whatever became of the picture, everything that was found is there.
        panels.ForEach(panel => panel.Node.Active = true);
        while (runsTold < extra.rewards.Count)
            Learn(extra.rewards);
        if (answer.Get(Network.Api.ApiResponse.Members).FirstOrDefault() is { } me)
            yield return RankGauge.Run(me.lv, me.exp_sum);
        yield return Messages.Tell([.. extra.level_up_message, .. extra.message]);
        (isOver, CloseButton.Interactable) = (true, true);
    }

    List<BattleSkipResultPanel> MakePanels(Skip.Extra extra)
    {
        var panels = new List<BattleSkipResultPanel>();
        for (var run = 0; run < extra.rewards.Count; run++)
            Add().SetResult(run + 1, extra.rewards[run]);
        if (extra.bonus_reward.Count > 0)
            Add().SetBonus(extra.bonus_reward);
        panels.ForEach(panel => panel.Node.Active = false);
        return panels;

        BattleSkipResultPanel Add()
        {
            panels.Add(Live.Instantiate(PanelPrefab, ScrollRect.Content)!.GetComponent<BattleSkipResultPanel>()!);
            return panels[^1];
        }
    }

    void Learn(List<Skip.Reward> rewards)
    {
        if (runsTold >= rewards.Count)
            return;
        points += rewards[runsTold++].player_exp;
        RankGauge.Run(Levels.GetExpTbl(LevelsType.UserExp).Count(level => level.param2 <= points), points);
    }

    void CallRank(int rank)
    {
        RankNum.Value = $"{rank}";
        RankUpAnim.Node.Active = false;
        RankUpAnim.Node.Active = true;
        SoundPlayer.PlaySE(RankUpSound);
    }
}
