/*
 * Links the member's account through a request that may have to be sent twice. Check sends it
 * without leave to overwrite; if the server reports an existing link, ShowFound presents what it
 * sent along and the window stays open. Confirm sends the same request with overwrites set to 1.
 */
using Game.Net.Api.App;
using Game.UI.Screens.Account;
using Memberj = Game.Net.Api.Memberj;

namespace Game.UI.Screens.Home;

/// <summary>Links this game to a password, so that it can be taken along to another machine.</summary>
public sealed class SuccessionCanvas : SuccessionWindow
{
    const string TemplatePath = "UI/Succession/Prefabs/SuccessionCanvas";

    public Button KestrowBtn = null!;

    protected override TakeOver.Purpose Purpose => TakeOver.Purpose.Link;

    public static SuccessionCanvas Open() => Open<SuccessionCanvas>(TemplatePath);

    protected override void Start()
    {
        base.Start();
        KestrowBtn.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadOnFullScreen(TextManager.Get(TextId.INQUIRY), KestrowSystem.GetKestrowMemberURL()));
        // The id field only displays who is being linked: it is filled from the account and
        // locked.
        MailInput.Value = DisplayId.Of(MemberAccount.Instance.GetMemberId()).ToString();
        MailInput.Interactable = false;
    }

    protected override IEnumerator Check() => Link(overwrites: 0);

    protected override IEnumerator Confirm() => Link(overwrites: 1);

    IEnumerator Link(int overwrites)
    {
        yield return Connection.Wait<Memberj.TakeOver.Response>(answer => Memberj.TakeOver.Request.Fetch(answer, Token, overwrites), out var linked);
        // This refusal is caught before Tell because it leads to a choice, not to an error
        // message. Other failures go through Tell and leave the window open for another try.
        if (!linked.HasSucceeded && linked.Response?.error_cd == ErrorCode.ERROR_CD_ALREADY_MEMBER_LINKAGE)
        {
            ShowFound(linked.Response.extra);
            yield break;
        }
        yield return Connection.Tell(linked, Refusals);
        if (!linked.HasSucceeded)
            yield break;
        yield return MessageDialogCanvas.Tell(TextId.SUCCESSION_COMPLETE_MESSAGE_2);
        Close();
    }
}
