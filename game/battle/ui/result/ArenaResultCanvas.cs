/*
 * Adds to the common result screen what an arena victory needs: stars for the missions, the points
 * left for another fight, and a separate line for honour. Open hands over the gains, which the
 * base class reads through Gains, and both the button and the base class go on through GoOn.
 */
using Game.Net.Api.Battlej;

namespace Game.Battle.UI;

/// <summary>An opponent in the arena is beaten. News of honour name it apart from the points.</summary>
public sealed class ArenaResultCanvas : ResultScreen
{
    const string Points = "勝利pt", Honour = "名譽之證";

    Net.Api.Arenaj.Result.Extra gains = null!;

    public SceneNode MessageHonorObj_ = null!;
    public Text MessageHonorText_ = null!, BpNumText = null!, EquipLimitText = null!;
    public Button ArenaButton = null!;

    protected override BattleOutcome Gains => gains;

    public static ArenaResultCanvas Open(Net.Api.Arenaj.Result.Extra gains)
    {
        var screen = Template.Create<ArenaResultCanvas>("UI/BattleResult/Prefabs/ArenaResultCanvas");
        screen.gains = gains;
        return screen;
    }

    protected override void Start()
    {
        base.Start();
        ShowStars(gains.arena_missions);
        ArenaButton.SetButtonOnClick(GoOn);
        var me = MemberData.CreateMine();
        me.ReloadBpNow();
        // The second number is what would be left after one more fight: with 3 points the text
        // gets 3 and 2. At 0 the red text is taken.
        BpNumText.Value = TextManager.GetFormat(me.BpNow > 0 ? TextId.BATTLE_RESULT_RETRY_AP : TextId.BATTLE_RESULT_RETRY_AP_RED, me.BpNow, me.BpNow - 1);
        EquipLimitText.Value = me.IsOverLimitNumOfEquipment() ? TextManager.Get(TextId.BATTLE_RESULT_RETRY_OVER_LIMIT_EQUIP) : "";
    }

    protected override IEnumerator Tell(string news)
    {
        var lines = news.Split('\n');
        // Needs a second line that contains Honour and a first that begins with Points; other news
        // goes to the base class whole.
        MessageHonorObj_.Active = lines is [_, var honour, ..] && news.StartsWith(Points, StringComparison.Ordinal) && honour.Contains(Honour);
        if (!MessageHonorObj_.Active)
            return base.Tell(news);
        MessageHonorText_.Value = lines[1];
        return base.Tell(lines[0]);
    }

    protected override void GoOn()
    {
        if (Leave())
            BattleKeeper.GoToArena();
    }
}
