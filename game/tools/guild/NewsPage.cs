/*
 * Fills a page with an endless row of pictures, a line of running news and two buttons. One opens
 * a LetterWindow over this page, the other runs Warn, which plays a banner.
 */
namespace Game.Tools;

/// <summary>Shows pages that go round without an end, a line of news, and a banner.</summary>
public sealed class NewsPage : BasePagePrefab
{
    const string BannerPath = "UI/Battle/Prefabs/BattleBossWarningCanvas";

    static readonly string[] Pictures = ["banner11", "banner1", "banner12", "banner13", "banner15"];

    public InfiniteScrollCustom Banners = null!;
    public TickerView News = null!;
    public Button BannerButton = null!;
    public Button LetterButton = null!;

    protected override void Start()
    {
        Banners.Bind<PictureSlot>((index, picture) => picture.Show($"Banner/Textures/{Pictures[index]}"));
        Banners.Count = Pictures.Length;
        // Comes after Bind and Count, as the reload draws cells with both.
        Banners.Reload();
        News.SetData("渡鴉的信：今天的森林比平常安靜，冒險前別忘了帶上足夠的藥草，也別忘了把空瓶子帶回來。");
        BannerButton.SetButtonOnClick(() => StartRoutine(Warn()));
        LetterButton.SetButtonOnClick(() => LetterWindow.Create(Node));
    }

    IEnumerator Warn()
    {
        // Disabled until the banner has played, so a second one cannot be started on top of it.
        BannerButton.Interactable = false;
        var banner = Live.Instantiate(Live.Resources.Load<SceneNode>(BannerPath), Node)!.AddComponent<OneShotBanner>();
        yield return banner.Play();
        BannerButton.Interactable = true;
    }
}
