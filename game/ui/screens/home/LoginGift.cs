using static Game.Data.Model.MemberLoginBonus.SeatInfo;

namespace Game.UI;

/// <summary>The gift of one day.</summary>
public sealed class LoginGift : Component
{
    public Text Day = null!;
    public CommonIcon Icon = null!;
    public SceneNode Today = null!;
    public SceneNode Stamp = null!;

    /// <param name="today">Its day is stamped just now, if that is new; those before it have been.</param>
    public void Show(ItemData gift, int today, bool isNew)
    {
        Day.Value = $"第{gift.day}天";
        Icon.CreateIcon(gift.item_id, gift.item_type, gift.item_num);
        Today.Active = gift.day == today;
        Stamp.Active = gift.day < today || gift.day == today && isNew;
        if (gift.day == today && isNew)
            Stamp.GetComponent<ClipPlayer>()!.Play("stamp");
    }
}
