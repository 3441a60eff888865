using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Court;

/// <summary>What lies behind the pages: the living courtyard at home, a quiet picture everywhere else.</summary>
public sealed class BGController : SingletonBehaviour<BGController>
{
    const string DefaultTheme = "default";
    const string HomePicture = "UI/Home/Textures/home_bg", PlainPicture = "UI/Common/Textures/UIBG/sys_bg";

    SDCharacterController? courtyard;

    public SceneNode Custom2DBGParent = null!;
    public PictureSlot OtherBGImge = null!;

    /// <summary>Told when all that lies before the courtyard makes way for the view, with true, and when it comes back.</summary>
    public Signal<bool> ViewCleared { get; } = new();

    static DatabaseUser Mine => DatabaseUser.CreateAsMyAccount();

    /// <summary>The courtyard itself can be touched, while it is there.</summary>
    public Button? HomeScreenButton => courtyard != null ? courtyard.ScreenButton : null;

    /// <summary>The dress that the courtyard wears today, if it has a special one.</summary>
    public static RemodelingData? FindTheme() =>
        Mine.GetAll<RemodelingData>().Values.LastOrDefault(theme => theme.CheckFromTo(ServerSyncTime.Instance!.DateTimeNow));

    /// <summary>Who walks about: the player's own unit and those of the deck in use; of somebody else, those whom their profile names.</summary>
    public static List<Unit> FindParty(string memberId = "")
    {
        var ids = MemberAccount.IsMe(memberId) ? FindOwn() : DatabaseUser.CreateAsMember(memberId).GetOrNull<ProfileData>("0")?.m_card_id ?? [];
        return [.. ids.Distinct().Select(id => Mine.GetOrNull<Unit>(id)).OfType<Unit>()];
    }

    /// <summary>Builds the courtyard anew, in today's dress. A dress that isn't there leaves the usual one.</summary>
    /// <param name="memberId">Whose units walk about; "" for the player's own.</param>
    public IEnumerator Build(RemodelingData? theme, string memberId = "")
    {
        var loading = new TemplateLink(PathUtility.GetHomeCustomBGPath(theme?.name ?? DefaultTheme)).Request();
        yield return loading;
        if (loading.Result == null && theme != null)
        {
            yield return Build(theme: null, memberId);
            yield break;
        }
        Clear();
        if (loading.Result == null)
            yield break;
        courtyard = Live.Instantiate(loading.Result.GetInTree<SDCharacterController>(), Custom2DBGParent)!;
        OtherBGImge.Node.Active = false;
        yield return courtyard.Invite(FindParty(memberId));
    }

    public void Clear()
    {
        if (courtyard != null)
            courtyard.Node.DestroyNow();
        courtyard = null;
    }

    /// <summary>The picture behind all pages that have no place of their own.</summary>
    internal void ShowPlain(ScenePrefab page)
    {
        OtherBGImge.Node.Active = true;
        OtherBGImge.Show(page == ScenePrefab.Home ? HomePicture : PlainPicture);
    }

    static IEnumerable<string> FindOwn()
    {
        var storage = DataStorageWhenChangeScenePrefab.Instance!;
        var deck = Mine.GetOrNull<MemberDeck>(DeckSelectLocalSaveData.GetDeckNo() + 1)?.t_member_card_id ?? [];
        return deck.Select(card => storage.FindHaveUnit(card.ToString())?.StatusData.CharId ?? 0).Prepend(MemberData.CreateMine().CardId).Select(id => id.ToString());
    }
}
