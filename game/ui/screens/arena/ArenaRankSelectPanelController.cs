/*
 * Draws one rank as a row of the selection list, with its ten opponent slots, its reward and the
 * missions done. Show decides from the wins in the rank before whether this one is open, and only
 * an open one can be clicked. A click hands the rank's number to the callback given to Show.
 */
using static Game.Data.ArenaData;

namespace Game.UI.Screens.Arena;

/// <summary>A rank of the arena: who waits there, how the player has done, and what it brings. A closed one says how it opens.</summary>
public sealed class ArenaRankSelectPanelController : Component
{
    const int Slots = 10, Missions = 3;

    readonly List<ArenaProgressStateUnit> slots = [];
    Action<int>? choose;
    int rank;

    /// <summary>Where the ten opponents stand.</summary>
    public SceneNode IconPos = null!;

    public SceneNode DisableObject = null!;
    public Text DisableDependencyRankName = null!;
    public Text PresentName = null!;
    public Text ClosedName = null!;
    public Text MissionStatus = null!;
    public PictureSlot ItemIcon = null!;
    public SceneNode ItemGot = null!;
    public Text ItemNum = null!;
    public Button PanelButton = null!;
    public Image Emblem = null!;
    public Image ClosedEmblem = null!;

    /// <summary>Marks the rank that the entrance shows.</summary>
    public SceneNode Here = null!;

    /// <param name="before">The rank below, in which this one is opened; none for the first.</param>
    public void Show(RANK_INFO info, RANK_INFO? before, Action<int> choose)
    {
        (rank, this.choose) = (info.RankNo, choose);
        Emblem.Sprite = ClosedEmblem.Sprite = ArenaSprites.OfRank(rank);
        PresentName.Value = ClosedName.Value = info.Rank.name;
        Here.Active = DataStorageWhenChangeScenePrefab.Instance!.Arena.GetRankInfo() == info;

        // The first rank has none before it and is treated as if ten wins had been made there. If
        // open_rank_win is 7, six wins in the rank before leave this one closed and seven open it.
        var isOpen = (before?.GetWinCount() ?? Slots) >= info.Rank.open_rank_win;
        (PanelButton.Interactable, DisableObject.Active) = (isOpen, !isOpen);
        DisableDependencyRankName.Value = isOpen ? "" : TextManager.GetFormat(TextId.ARENA_DEPENDENCY_RANK, before?.Rank.name ?? "", info.Rank.open_rank_win);

        ItemIcon.Show(DataBaseManagerUtility.GetData<Item>(info.Rank.m_item_id) is { } item ? PathUtility.GetItemIconPath(item.pic_id) : "");
        ItemNum.Value = NumberText.Times(info.Rank.item_num);
        ShowMissions(info.DefenderInfos);
    }

    /// <summary>
    /// Rank and callback are read at the click, so this one handler stays right when Show gives the
    /// row another rank.
    /// </summary>
    protected override void Start() => PanelButton.SetButtonOnClick(() => choose?.Invoke(rank));

    void ShowMissions(List<DEFENDER_INFO> opponents)
    {
        // The slots are created at the first showing and used again afterwards; without this check
        // each Show would add ten more.
        while (slots.Count < Slots)
            slots.Add(ArenaProgressStateUnit.Create(IconPos));
        // Opponents are found by their number, 1 to 10, and not by their place in the list. A
        // number that nobody has passes null, which empties the slot.
        for (var i = 0; i < Slots; i++)
            slots[i].UpdateData(opponents.Find(info => info.Defender.no == i + 1));

        var done = opponents.Sum(info => new[] { info.WinCompleteFlag, info.SurviveCompleteFlag, info.TurnCountCompleteFlag }.Count(isDone => isDone));
        // Counts only the opponents that are there: ten of them make 30 missions. With 28 done the
        // text gets 28 and 30, and ItemGot stays hidden until both are equal.
        var all = Missions * opponents.Count;
        ItemGot.Active = done == all;
        MissionStatus.Value = done == all
            ? TextManager.Get(TextId.ARENA_RANK_SELECT_FINISHED_TEXT)
            : TextManager.GetFormat(TextId.ARENA_RANK_SELECT_MISSION_STATE, done, all);
    }
}
