/*
 * Lets a developer pick a server from the archive of PlayEnvironments, see which player it holds,
 * and switch to it, move it or remove it. Reload fills names and the options of the drop-down
 * together, so that Chosen finds the folder's real name by position while the list shows a
 * readable one. Changes to the archive go through Attempt, which turns the expected errors into a
 * message. Afterwards Reload rebuilds the list, or Show renews only the facts.
 */
using Game.Http;

namespace Game.Tools;

/// <summary>On which server the game is played, and as whom. Each server that was tried keeps its own player.</summary>
public sealed class PlayEnvironmentPage() : ToolPage(ToolGroup.Player, "遊玩環境")
{
    PlayEnvironments environments = null!;
    readonly Dictionary<string, Text> facts = [];
    DropDown choice = null!;
    IReadOnlyList<string> names = [];

    /// <summary>A server that no longer answers must not keep anybody from leaving it.</summary>
    public override bool NeedsPlayer => false;

    /// <summary>
    /// Needs names to be filled; Keep makes the folder of the current server before the first
    /// Reload.
    /// </summary>
    string Chosen => names[choice.Value];

    protected override void Start()
    {
        environments = new PlayEnvironments();
        // Asked before Keep, which deletes the mark that IsMixed looks for.
        if (environments.IsMixed)
            Form.Tell("上次沒有換完：現在的紀錄是兩位玩家混在一起的。兩位都還在下面，請再換一次。");
        Attempt(environments.Keep);
        // An attempt of its own, so that a failed copy doesn't keep the test servers from being
        // added.
        Attempt(environments.AddTests);
        choice = Form.Choice("環境", [], _ => Show());
        foreach (var fact in (string[])["狀態", "伺服器", "帳號服務", "玩家ID", "主資料", "資源"])
            facts[fact] = Form.Fact(fact);
        Form.Actions(("換到這裡", () => Attempt(Switch)), ("刪除", () => StartRoutine(Remove())));
        Form.Section("伺服器");
        var address = Form.Field("位址");
        Form.Actions(("加入", () => Attempt(() => Reload(environments.Add(address.Value)))), ("改成這個位址", () => Attempt(() => Move(address.Value))));
        Form.Actions(("帳號服務改到這裡", () => Attempt(() =>
        {
            environments.MoveParrowId(Chosen, address.Value);
            Show();
        })));
        Reload(PlayEnvironments.Current);
    }

    void Reload(string shown)
    {
        names = environments.Names;
        choice.Options = [.. names.Select(name => Uri.UnescapeDataString(name).Replace(PlayEnvironments.Home, "啟動時的伺服器"))];
        // A name that isn't in the list gives -1, which Max turns into the first entry.
        choice.Value = Math.Max(0, names.ToList().IndexOf(shown));
        choice.ShowChoice();
        Show();
    }

    void Show()
    {
        var account = environments.Read<MemberAccount>(Chosen);
        var server = environments.Read<ServerCompositionSaveData>(Chosen);
        facts["狀態"].Value = Chosen == PlayEnvironments.Current ? "使用中" : "";
        // A saved address comes first. Without one, only the current server can show the URL that
        // the game composes; for another the row stays empty. The next row works alike.
        facts["伺服器"].Value = server?.address is { Length: > 0 } address ? address : Chosen == PlayEnvironments.Current ? ServerCompositor.ComposeOfWeb.CreateUrl("") : "";
        facts["帳號服務"].Value = server?.parrowId is { Length: > 0 } service ? service : Chosen == PlayEnvironments.Current ? ServerCompositor.ComposeOfParrowId.CreateUrl("") : "";
        facts["玩家ID"].Value = account?.memberId is { Length: > 0 } id ? id : "未登錄";
        facts["主資料"].Value = account?.MasterDataVersion ?? "-";
        facts["資源"].Value = account?.ResourceVersion ?? "-";
    }

    void Switch()
    {
        // IsAlone gives its own message when it refuses, so nothing more is said here.
        if (Chosen == PlayEnvironments.Current || !IsAlone())
            return;
        environments.SwitchTo(Chosen);
        Reload(PlayEnvironments.Current);
        Form.Tell($"現在是：{choice.Options[choice.Value]}");
        // Pages that need a player would only offer to try again, for ever.
        FileRequest.Fetch("", answer =>
        {
            // Only silence counts: an error such as 404 still shows that a server is there.
            if (answer.Status == 0)
                Form.Tell("<color=#ff7a66>這個伺服器沒有回應。請換回來，或改成別的位址。</color>");
        });
    }

    void Move(string address)
    {
        // For another server only the copy in the archive changes, which no running scene uses.
        // For the current one the live record changes too, and the login is forgotten.
        if (Chosen == PlayEnvironments.Current && !IsAlone())
            return;
        environments.Move(Chosen, address);
        Show();
    }

    IEnumerator Remove()
    {
        if (Chosen == PlayEnvironments.Current)
        {
            Form.Tell("使用中的環境不能刪除。");
            yield break;
        }
        var question = MessageDialogCanvas.Ask($"{choice.Options[choice.Value]}\n\n刪除環境檔案。\n確定可以嗎?");
        yield return question;
        if (!question.IsAccepted)
            yield break;
        Attempt(() => environments.Remove(Chosen));
        // The removed name is gone from the list, so the choice goes back to the current server.
        Reload(PlayEnvironments.Current);
    }

    /// <summary>Says why something can't be done.</summary>
    void Attempt(Action change)
    {
        // A FormatException comes from an address without a usable http or https host, or from
        // moving the start's own server. Errors of other kinds than those caught pass through.
        try
        {
            change();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            Form.Tell($"<color=#ff7a66>{error.Message}</color>");
        }
    }
}
