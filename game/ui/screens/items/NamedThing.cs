namespace Game.UI.Screens.Items;

/// <summary>Whatever one can get, with its name.</summary>
public sealed class NamedThing : Component
{
    public CommonIcon Icon = null!;
    public Text NameText = null!;

    public void Show(MemberItem thing)
    {
        Icon.CreateIcon(thing.item_id, thing.item_type, thing.item_num);
        NameText.Value = Icon.GetTargetName();
    }
}
