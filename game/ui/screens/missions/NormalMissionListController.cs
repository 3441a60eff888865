/*
 * Lists the player's daily or overall missions, whichever the toggles choose, and collects a
 * reward when a row asks for it. The lists aren't taken from the server's answers: a request is
 * awaited first, then Reload reads both lists anew from the player's database and refreshes badges
 * and rows together. The page loads once on entry, and again after a refused receipt; a successful
 * one needs only Reload.
 */
using Missionj = Game.Net.Api.Missionj;

namespace Game.UI.Screens.Missions;

/// <summary>The missions of the day and of the whole journey, and what they bring.</summary>
public sealed class NormalMissionListController : BasePagePrefab
{
    const int EntryLine = 42, RewardLine = 46, MostShown = 99;

    static readonly Dictionary<int, TextId> Refusals = new()
    {
        [ErrorCode.ERROR_CD_MISSION_NOT_CLEAR] = TextId.NORMAL_MISSION_RECEIVE_ERROR_NOT_CLEAR,
        [ErrorCode.ERROR_CD_MISSION_RECEIPTED] = TextId.NORMAL_MISSION_RECEIVE_ERROR_RECEIPTED,
    };

    /// <summary>
    /// Empty until the first Reload, which replaces both lists whole.
    /// </summary>
    List<MemberMissionBase> dailies = [], totals = [];
    SoundSource? voice;

    public InfiniteScrollCustom infiniteScroll = null!;
    public Toggle DailiesToggle = null!;
    public Toggle TotalsToggle = null!;
    public SceneNode dailiesBatchObj = null!;
    public SceneNode totalsBatchObj = null!;
    public Text dailiesBatchNumText = null!;
    public Text totalsBatchNumText = null!;
    public Text InfoText = null!;

    /// <summary>
    /// Worked out at each use, so a changed toggle needs a call to Show before the scroll's count
    /// fits the list again.
    /// </summary>
    List<MemberMissionBase> Shown => TotalsToggle.IsOn ? totals : dailies;

    protected override IEnumerator? StartScene()
    {
        yield return Load(keepPosition: false);
        Say(EntryLine);
    }

    public override void EndScene() => SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    protected override void Start()
    {
        // Bound once: the lambda looks up Shown when a row is filled, so it follows later reloads
        // and toggles without a new binding.
        infiniteScroll.Bind<NormalMissionPanelController>((index, row) =>
            row.UpdatePanel(Shown[index], showsLevel: TotalsToggle.IsOn, (mission, reward) => StartRoutine(Receive(mission, reward))));
        DailiesToggle.SetToggleOnClick(() => Show(keepPosition: false));
    }

    IEnumerator Load(bool keepPosition)
    {
        yield return Connection.Ask<Missionj.Index.Response>(Missionj.Index.Request.Fetch, out _, Refusals);
        Reload(keepPosition);
    }

    IEnumerator Receive(MemberMissionBase mission, string reward)
    {
        yield return Connection.Ask<Missionj.Receive.Response>(
            answer => Missionj.Receive.Request.Fetch(answer, mission.mission_type),
            out var received, Refusals);
        if (!received.HasSucceeded)
        {
            // The day has ended meanwhile, or the reward was taken elsewhere.
            yield return Load(keepPosition: true);
            yield break;
        }
        // The badges at home count missions too.
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        DataStorageWhenChangeScenePrefab.Instance!.Reload();
        Reload(keepPosition: true);
        // The reward's name was read from the row at the tap, so refilling the rows just before
        // doesn't change it.
        InfoText.Value = TextManager.GetFormat(TextId.MISSION_RECEIVED, reward);
        Say(RewardLine);
    }

    void Reload(bool keepPosition)
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        dailies = [.. mine.GetAll<MemberMissionDailies>().Values];
        totals = [.. mine.GetAll<MemberMissionTotals>().Values];
        ShowWaiting(dailies, dailiesBatchObj, dailiesBatchNumText);
        ShowWaiting(totals, totalsBatchObj, totalsBatchNumText);
        Show(keepPosition);
    }

    /// <summary>
    /// The position is kept after a receipt, so that the player stays where they tapped, but not
    /// when the other list is chosen.
    /// </summary>
    void Show(bool keepPosition)
    {
        infiniteScroll.Count = Shown.Count;
        infiniteScroll.Reload(keepPosition);
    }

    static void ShowWaiting(List<MemberMissionBase> missions, SceneNode badge, Text number)
    {
        // With 120 rewards waiting the badge reads 99; with none it is hidden.
        var count = missions.Count(mission => mission.isCanGet());
        badge.Active = count > 0;
        number.Value = Math.Min(count, MostShown).ToString();
    }

    void Say(int line) => voice = SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, line);
}
