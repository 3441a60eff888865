/*
 * Shows how this machine and its player are known, in rows that are read again after each action.
 * Add pairs the text of a row with a function that reads its value, and Refresh runs all these
 * functions, so an action only has to change the state and call Refresh. Forget wipes the account
 * and the records that hang on it, once no other scene runs and the user has agreed.
 */
using System.Runtime.InteropServices;

namespace Game.Tools;

/// <summary>How this machine is known at the server, and the way to begin anew as somebody else.</summary>
public sealed class AccountPage() : ToolPage(ToolGroup.Player, "帳號")
{
    const string Nothing = "(nothing)", Hidden = "********";

    readonly List<(Text Text, Func<string> Read)> facts = [];

    /// <summary>
    /// The page opens without a sign-in, so there may be no account or token yet; the readers then
    /// fall back to Nothing.
    /// </summary>
    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        Form.Section("Trellis");
        Add("UniqueID", () => AccountStorage.Load()?.UniqueId ?? Nothing);
        // Tells only whether there is a password; the token below is treated alike.
        Add("Password", () => AccountStorage.Load() == null ? Nothing : Hidden);
        Add("Token", () => Authentication.Instance!.Token == null ? Nothing : Hidden);
        Form.Actions(("登入", () => Authentication.Instance!.Execute(_ => Refresh())), ("刪除Token", () =>
        {
            Authentication.Instance!.ForgetLogIn();
            Refresh();
            MessageDialogCanvas.Tell("刪除了認證token.\n需要與取得Trellis再次認證.");
        }));
        Form.Section("玩家");
        Add("MemberID", () => MemberAccount.IsRegistered ? MemberAccount.Instance.GetMemberId() : Nothing);
        Add("App ver", () => WebServer.AppVersion);
        Add("Res ver", () => MemberAccount.Instance.GetResourceVersion());
        Add("OS", () => RuntimeInformation.OSDescription);
        Add("片尾故事", () => MemberAchievement.Instance.playedEndingStoryNo is { Length: > 0 } story ? $"(結束) story_no {story}" : "(未結束)");
        Form.Actions(("重看片尾", () =>
        {
            // An empty number is what the row above reads as an ending that has not been played.
            MemberAchievement.Instance.SetPlayedEndingStoryNo("");
            MemberAchievement.Save();
            Refresh();
        }), ("刪除帳號", () => StartRoutine(Forget())));
        Form.Section("資源版本");
        var isForced = Form.Switch("指定資源版本", isOn: false);
        var version = Form.Field("指定的版本", MemberAccount.Instance.GetResourceVersion());
        // The server alone decides which files belong together.
        isForced.Interactable = version.Interactable = false;
        // Add only stores the readers, so this call gives the rows their first values.
        Refresh();
    }

    void Add(string name, Func<string> read) => facts.Add((Form.Fact(name), read));

    void Refresh()
    {
        foreach (var (text, read) in facts)
            text.Value = read();
    }

    IEnumerator Forget()
    {
        if (!IsAlone())
            yield break;
        var question = MessageDialogCanvas.Ask("刪除的話就會視為是新玩家.\n可以嗎?");
        yield return question;
        if (!question.IsAccepted)
            yield break;
        Authentication.Instance!.ForgetAccount();
        MemberAccount.Delete();
        MemberAchievement.Delete();
        MemberAchievement.Reset();
        BattleLocalSaveData.Delete();
        DatabaseManager.Instance!.Clear();
        Refresh();
    }
}
