namespace Game.UI.Kit;

/// <summary>A few pages that explain a feature. Arrows, lamps and a flick turn them; whoever has closed them has read them.</summary>
public sealed partial class TutorialTipsCanvas : GameWindow
{
    const string TemplatePath = "UI/Tutorial/Prefabs/TutorialTipsCanvas";

    Category category;

    public Text TitleText = null!;
    public PagedView Pages = null!;
    public SceneNode Slides = null!;
    public Button PrevButton = null!;
    public Button NextButton = null!;
    public Button CloseButton = null!;

    /// <summary>Opens as soon as all pages are there, and ends when the player has closed them. A page that can't be had is left out.</summary>
    /// <param name="only">The numbers of the pages that are shown; without them all are.</param>
    public static IEnumerator Show(Category category, IEnumerable<int>? only = null)
    {
        var tips = Contents[category];
        var loads = (only ?? Enumerable.Range(1, tips.Count)).Select(number => (
            Slide: ResourceLoader.Instance!.LoadRequest<SceneNode>($"UI/Tutorial/Prefabs/Tips/{tips.Name}/{tips.Name}{number}", isLoadAssetBundle: true),
            Picture: ResourceLoader.Instance.LoadRequest<Sprite>($"UI/Tutorial/Textures/Tips/tutorial_{tips.Name}{number}", isLoadAssetBundle: true))).ToList();
        MinimumProgressDisplay.Show();
        foreach (var (slide, picture) in loads)
        {
            yield return slide;
            yield return picture;
        }
        MinimumProgressDisplay.Hide();
        var pages = loads.Where(static load => load.Slide.Get<SceneNode>() != null).ToList();
        if (pages.Count == 0)
            yield break;
        var window = Open<TutorialTipsCanvas>(TemplatePath);
        window.category = category;
        window.TitleText.Value = TextManager.Get(tips.Title);
        foreach (var (slide, picture) in pages)
            Live.Instantiate(slide.Get<SceneNode>()!, window.Slides)!.Find("Picture")!.AddComponentWithCheck<PictureSlot>().Show(picture.Get<Sprite>());
        yield return window;
    }

    protected override void Start()
    {
        PrevButton.SetButtonOnClick(() => Turn(-1));
        NextButton.SetButtonOnClick(() => Turn(1));
        CloseButton.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);
        Pages.SetPages(Slides.Children.Count, Pages.Node.AddRect().Width);
    }

    protected override void OnBack()
    {
        MemberAchievement.Instance.FinishSubTutorial((int)category);
        MemberAchievement.Save();
        Close();
    }

    /// <summary>After the last page comes the first.</summary>
    void Turn(int way) => Pages.GoTo((Pages.PageInView + way + Pages.Pages) % Pages.Pages);
}
