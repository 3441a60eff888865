namespace Game.UI.Screens.Units;

/// <summary>What a unit brings that has reached its last star, or will bring.</summary>
public sealed class MaxRareRewardWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/MaxRareRewardWindow", IconPath = "UI/Common/Prefabs/CommonIcon";

    public Text CharaName = null!;
    public Text InfoText = null!;

    /// <summary>Behind the words.</summary>
    public SceneNode InfoTextGround = null!;

    /// <summary>The player has had it.</summary>
    public Image GetMark = null!;

    public SceneNode CharStatusPos = null!;
    public Button CloseButton = null!;

    /// <summary>A place for each gift, and what lies over it once it was given.</summary>
    public List<SceneNode> ItemPosList = [];
    public List<Image> ItemHideObjList = [];

    /// <summary>Asked for: says whether it was given already.</summary>
    public static MaxRareRewardWindow Open(UICharacter unit, IReadOnlyList<MemberItem> rewards, bool isRareReward)
    {
        var window = Open(unit, rewards, isRareReward ? TextManager.ColoringText(ColorCodeConst.STRING_YELLOW, TextManager.Get(TextId.MAX_EVOLUTION_ACQUIRED)) : "");
        window.GetMark.Enabled = isRareReward;
        foreach (var cover in window.ItemHideObjList.Take(rewards.Count))
            cover.Enabled = isRareReward;
        return window;
    }

    /// <summary>Just won.</summary>
    public static MaxRareRewardWindow Open(UICharacter unit, IReadOnlyList<MemberItem> rewards) =>
        Open(unit, rewards, TextManager.Get(TextId.MAX_EVOLUTION_INFO));

    protected override void Start() => CloseButton.SetButtonOnClick(Close);

    static MaxRareRewardWindow Open(UICharacter unit, IReadOnlyList<MemberItem> rewards, string info)
    {
        var window = Open<MaxRareRewardWindow>(TemplatePath);
        window.CharaName.Value = unit.StatusData.fullName;
        (window.InfoText.Value, window.InfoTextGround.Active) = (info, info != "");
        CharStatusController.Create(window.CharStatusPos, NoExp: false).SetData(0, unit);
        for (var i = 0; i < window.ItemPosList.Count; i++)
        {
            window.ItemPosList[i].Active = i < rewards.Count;
            if (i < rewards.Count)
                Template.Create<CommonIcon>(IconPath, window.ItemPosList[i]).CreateIcon(rewards[i].item_id, rewards[i].item_type, rewards[i].item_num);
        }
        return window;
    }
}
