using Game.Net.Api.Battlej;

namespace Game.UI.Screens.Quests;

/// <summary>What runs without a battle have brought. The script also calls for the experience.</summary>
public sealed class BattleSkipResultWindow : PassageWindow
{
    const string TemplatePath = "UI/Quest/Prefabs/BattleSkip/BattleSkipResultWindow";
    const string Script = "BattleSkip/BattleSkip";
    const int RankUpSound = 20;

    int runsTold;
    int points;
    bool isOver;

    public LevelGauge RankGauge = null!;
    public Text RankNum = null!;
    public Animator RankUpAnim = null!;
    public SceneNode UserExpUpText = null!;
    public ResultMessageWindow Messages = null!;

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

        var extra = answer.extra;
        var panels = MakePanels(extra);
        yield return Tell(Script, fighter, extra.rewards.ConvertAll(reward => Ids.Number(reward.enemy_id)),
            screen => screen.Stage.OtherDataList = [new(extra.rewards.Count), new(panels), new(() => Learn(extra.rewards))]);
        while (runsTold < extra.rewards.Count)
            Learn(extra.rewards);
        if (answer.Get(ApiResponse.Members).FirstOrDefault() is { } me)
            yield return RankGauge.Run(me.lv, me.exp_sum);
        yield return Messages.Tell([.. extra.level_up_message, .. extra.message]);
        (isOver, CloseButton.Interactable) = (true, true);
    }

    /// <summary>One for each run, and one more for what comes on top.</summary>
    int MakePanels(Skip.Extra extra)
    {
        for (var run = 0; run < extra.rewards.Count; run++)
            AddPanel<BattleSkipResultPanel>().SetResult(run + 1, extra.rewards[run]);
        if (extra.bonus_reward.Count == 0)
            return extra.rewards.Count;
        AddPanel<BattleSkipResultPanel>().SetBonus(extra.bonus_reward);
        return extra.rewards.Count + 1;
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
