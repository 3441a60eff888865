using Game.Data.DataGroup;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

/// <summary>The guild's courtyard, as far as it is open: who the player is, and the way back.</summary>
public sealed class HomeScene : BaseScene
{
    public Text NameText = null!;
    public Text RankText = null!;
    public Button BackButton = null!;

    protected override IEnumerator Setup()
    {
        var me = MemberData.CreateMine();
        NameText.Value = me.Name;
        RankText.Value = me.Rank.ToString();
        BackButton.SetButtonOnClick(() => NowLoading.Instance!.LeaveFor(SceneList.TITLE));
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.TENKU);
        NowLoading.Instance!.EndLoading();
        yield break;
    }
}
