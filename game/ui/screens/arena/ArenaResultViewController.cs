namespace Game.UI.Screens.Arena;

/// <summary>An arena is over: the cup, the place, the points and the reward. A touch goes on.</summary>
public sealed class ArenaResultViewController : GameWindow
{
    const string TemplatePath = "UI/Arena/Prefabs/ArenaResultView";
    const int TopPlaces = 100;

    ArenaResultInfo result = null!;

    public Image ResultImage = null!;

    /// <summary>By the grade, the best one first. The last is for taking part.</summary>
    public List<Sprite> Pictures = [];

    public Text RankText = null!;
    public Text PointText = null!;
    public Text ArenaTitleText = null!;
    public Text RewardText = null!;

    /// <summary>Sinks over who has done well.</summary>
    public SceneNode Effect = null!;

    public Button Handler = null!;

    public static ArenaResultViewController Open(ArenaResultInfo result)
    {
        var view = Open<ArenaResultViewController>(TemplatePath);
        view.result = result;
        return view;
    }

    protected override void Start()
    {
        Handler.SetButtonOnClick(Close);
        ArenaTitleText.Value = TextManager.GetFormat(TextId.ARENA_RESULT_TITLE, result.name);
        PointText.Value = TextManager.GetFormat(TextId.ARENA_RESULT_POINT, result.point);
        RewardText.Value = result.reward;

        var grade = result.effect is > 0 and var given && given < Pictures.Count ? given : Pictures.Count;
        var isPraised = grade < Pictures.Count;
        ResultImage.Sprite = Pictures[grade - 1];
        Effect.Active = isPraised;
        RankText.Value = isPraised
            ? TextManager.GetFormat(result.rank <= TopPlaces ? TextId.ARENA_RESULT_RANK_TOP100 : TextId.ARENA_RESULT_RANK, result.rank)
            : TextManager.Get(TextId.ARENA_RESULT_RANK_OUT_OF_RANGE);
        if (grade == 1 && RankText.Node.GetComponent<GradientColor>() is { } gradient)
            (gradient.firstColor, gradient.secondColor) = (Utility.ToColor("#FFD449"), Utility.ToColor("#FF8A00"));

        // The way to the arena needs to call nobody any more.
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<ArenaButtonText>("0") is { } button)
            button.arena_result = 0;
    }
}
