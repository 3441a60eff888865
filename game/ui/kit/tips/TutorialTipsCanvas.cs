using Game.Member;
using Game.UI.Extensions;
using Korvid;

namespace Game.UI;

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

    public static TutorialTipsCanvas Open(Category category)
    {
        var window = Open<TutorialTipsCanvas>(TemplatePath);
        window.category = category;
        return window;
    }

    protected override void Start()
    {
        PrevButton.SetButtonOnClick(() => Turn(-1));
        NextButton.SetButtonOnClick(() => Turn(1));
        CloseButton.SetButtonOnClick(OnBack, SoundPlayer.SE_CANCEL);
        if (Contents.TryGetValue(category, out var tips))
        {
            TitleText.Value = TextManager.Get(tips.Title);
            StartRoutine(Fill(tips));
        }
    }

    protected override void OnBack()
    {
        // Without a single page nothing was read.
        if (Pages.Pages > 0)
        {
            MemberAchievement.Instance.FinishSubTutorial((int)category);
            MemberAchievement.Save();
        }
        Close();
    }

    /// <summary>After the last page comes the first.</summary>
    void Turn(int way)
    {
        if (Pages.Pages > 0)
            Pages.GoTo((Pages.PageInView + way + Pages.Pages) % Pages.Pages);
    }

    /// <summary>A page that can't be had is left out.</summary>
    IEnumerator Fill(Tips tips)
    {
        var loads = Enumerable.Range(1, tips.Count).Select(number => (
            Slide: ResourceLoader.Instance!.LoadRequest<SceneNode>($"UI/Tutorial/Prefabs/Tips/{tips.Name}/{tips.Name}{number}", isLoadAssetBundle: true),
            Picture: ResourceLoader.Instance.LoadRequest<Sprite>($"UI/Tutorial/Textures/Tips/tutorial_{tips.Name}{number}", isLoadAssetBundle: true))).ToList();
        foreach (var (load, picture) in loads)
        {
            yield return load;
            yield return picture;
            if (load.Get<SceneNode>() is { } template)
                Live.Instantiate(template, Slides)!.Find("Picture")!.AddComponentWithCheck<PictureSlot>().Show(picture.Get<Sprite>());
        }
        Pages.SetPages(Slides.Children.Count, Pages.Node.AddRect().Width);
        if (Pages.Pages == 0)
            Close();
    }
}
