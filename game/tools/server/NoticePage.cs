/*
 * Gathers text in SlackNotice and posts it when asked. The log button adds the latest lines to
 * what is gathered and shows the whole, and the clear button empties it. The channel and the
 * battle skill switch write straight to static properties, not to anything the page owns.
 */
namespace Game.Tools;

/// <summary>Tells other developers what has gone wrong here. Without the setting that says where, nothing is sent.</summary>
public sealed class NoticePage() : ToolPage(ToolGroup.Server, "錯誤通知")
{
    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        Form.Field("頻道", SlackNotice.Channel, text => SlackNotice.Channel = text);
        Form.Switch("記下戰鬥技能", BattleSkillLog.IsOn, isOn => BattleSkillLog.IsOn = isOn);
        Form.Actions(("記下最近的紀錄", () =>
        {
            foreach (var line in Log.Latest)
                SlackNotice.AppendText(line);
            Form.Tell(SlackNotice.Text);
        }), ("送出", Send), ("清空", () =>
        {
            SlackNotice.ClearText();
            Form.Tell("清空了。");
        }));
        if (!SlackNotice.IsWanted)
            Form.Tell("KORVID_NOTICE_URL 沒有設定，所以不會送出。");
    }

    void Send()
    {
        if (SlackNotice.Text == "")
            Form.Tell("還沒有記下任何東西。");
        // The result comes later through the callback: an empty error means it was sent.
        SlackNotice.Post(error => Form.Tell(error == "" ? "送出了。" : $"沒有送出：{error}"));
    }
}
