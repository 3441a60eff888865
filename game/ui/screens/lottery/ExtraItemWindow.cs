/*
 * Shows an extra item with its icon and a message that names it, and closes on a tap on the screen
 * button.
 */
namespace Game.UI.Screens.Lottery;

/// <summary>Tells what comes on top of a draw. The next tap closes it.</summary>
public sealed class ExtraItemWindow : GameWindow
{
    const string TemplatePath = "UI/Gacha/Prefabs/ExtraItemWindow";

    public Text Message = null!;
    public CommonIcon Icon = null!;
    public Button Screen = null!;

    public static ExtraItemWindow Create(MemberItem item)
    {
        var window = Open<ExtraItemWindow>(TemplatePath);
        // The icon gets 0 as its number, since the message tells the count. It must be created
        // first: the name below is read from it.
        window.Icon.CreateIcon(item.item_id, item.item_type, 0);
        window.Message.Value = TextManager.GetFormat(TextId.EXTRA_ITEM_MSG, window.Icon.GetTargetName(), item.item_num);
        return window;
    }

    protected override void Start() => Screen.SetButtonOnClick(Close);
}
