/*
 * Offers a help page on the web and four kinds of letter to support. Start ties each letter button
 * to a subject and a body through Write. On a tap CreateMail builds a mailto link from them, with
 * the member's id, the system and the versions added, and Browser.Open passes it on.
 */
namespace Game.UI.Screens.Home;

/// <summary>Answers to common questions, and letters to those who help with the rest.</summary>
public sealed class InquiryCanvas : GameWindow
{
    const string TemplatePath = "UI/Inquiry/Prefabs/InquiryCanvas";

    /// <summary>Where letters go is a setting; without one the player fills it in.</summary>
    const string AddressSetting = "KORVID_INQUIRY_MAIL";

    public Button KestrowBtn = null!;
    public Button InquiryBtn = null!;
    public Button AboutTroubleBtn = null!;
    public Button AccountRecoveryBtn = null!;
    public Button DiamondPurchaseErrorBtn = null!;
    public Button CloseBtn = null!;

    public static InquiryCanvas Open() => Open<InquiryCanvas>(TemplatePath);

    protected override void Start()
    {
        KestrowBtn.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadOnFullScreen(TextManager.Get(TextId.INQUIRY), KestrowSystem.GetKestrowMemberURL()));
        Write(InquiryBtn, TextId.INQUIRY, TextId.INQUIRY_MAIL);
        Write(AboutTroubleBtn, TextId.INQUIRY_ABOUT_TROUBLE, TextId.INQUIRY_MAIL_ABOUT_TROUBLE);
        Write(AccountRecoveryBtn, TextId.INQUIRY_ACCOUNT_RECOVERY, TextId.INQUIRY_MAIL_ACCOUNT_RECOVERY);
        Write(DiamondPurchaseErrorBtn, TextId.INQUIRY_DIAMOND_PURCHASE_ERROR, TextId.INQUIRY_MAIL_DIAMOND_PURCHASE_ERROR);
        CloseBtn.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
    }

    /// <summary>
    /// The texts are looked up and the letter is built at the tap, so it carries the member id and
    /// versions of that moment.
    /// </summary>
    static void Write(Button button, TextId subject, TextId body) =>
        button.SetButtonOnClick(() => Browser.Open(CreateMail(TextManager.Get(subject), TextManager.Get(body))));

    /// <summary>A letter that says already who writes, and with which game.</summary>
    static string CreateMail(string subject, string body)
    {
        var me = MemberAccount.Instance;
        string[] versions = [WebServer.AppVersion, me.GetResourceVersion(), me.GetMasterDataVersion(), me.GetGameVersions()];
        // Each version gets a line of its own below the member id and the system.
        var about = $"{TextManager.Get(TextId.INQUIRY_SECTION_LINE)}{TextManager.Get(TextId.INQUIRY_ID)}{me.GetMemberId()}\nPC\n{Environment.OSVersion}\n"
            + string.Concat(versions.Select(version => $"{TextManager.Get(TextId.INQUIRY_VER)}{version}\n"));
        // Subject and body are escaped because a raw & or line break would cut the link apart:
        // "A&B" becomes "A%26B". An unset address adds nothing, which leaves "mailto:?subject=".
        return $"mailto:{Environment.GetEnvironmentVariable(AddressSetting)}"
            + $"?subject={Uri.EscapeDataString($"【{me.GetMemberId()}】{subject}")}&body={Uri.EscapeDataString($"{body}\n\n\n{about}")}";
    }
}
