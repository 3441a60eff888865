/*
 * Fills item and equipment icons from the sample data and checks which of their parts are shown.
 * The icons are made from their real templates on the screen of a GuildStage, where the sample
 * player is signed in.
 */
using Game.UI.Kit;

namespace Tests;

public sealed class ItemIconTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Theory]
    [InlineData(true, 3, true, "×3")]       // a unit's own stone bears its face
    [InlineData(false, 0, false, "")]       // stones for any unit don't
    public void Summon_stones_show_whom_they_summon(bool isOwn, int count, bool hasFace, string label)
    {
        var unit = guild.Units[0].StatusData.CharId;
        // A stone belongs to a unit when its id is that unit's CharId. The picture number is the
        // same in both cases, so it can't be what decides.
        var item = new Item { id = isOwn ? unit : 2702, item_type = (int)ItemData.ItemType.SummonStone, pic_id = 2702 };
        var icon = Template.Create<ItemNumIcon>("UI/Item/Prefabs/ItemNumIcon", guild.Screen);
        // The icon first shows a stone with a face and no owned count, so the second call also has
        // to take away what the first one left.
        icon.SetItemData(new ItemData(new Item { id = unit, item_type = (int)ItemData.ItemType.SummonStone }, null));

        icon.SetItemData(new ItemData(item, new MemberItem { item_num = count }));

        // A count of 3 reads ×3, while 0 leaves the label empty.
        Assert.Equal((hasFace, label), (icon.UnitIconPos.Active, icon.CntText.Value));
    }

    /// <summary>A prize or a product is only a kind. What a mana stone is worth turns out when somebody has it.</summary>
    [Theory]
    [InlineData(Equip.CATEGORY.Weapon, true)]
    [InlineData(Equip.CATEGORY.ManaStone, false)]
    public void Equipment_that_nobody_has_yet_shows_the_worth_of_its_kind(Equip.CATEGORY category, bool isKnown)
    {
        // The kind with the highest rank is taken, so that a rank left at its lowest value would
        // be noticed.
        var kind = DataBaseManagerUtility.GetDBUser().GetAll<Equipment>().Values.Where(kind => kind.eq_category == (int)category).MaxBy(kind => kind.rank)!;
        var icon = Template.Create<CommonIcon>("UI/Common/Prefabs/CommonIcon", guild.Screen);

        icon.CreateIcon(int.Parse(kind.id), ServerConst.ITEM_TYPE_EQ, 1);

        var piece = icon.TargetIcon!.GetComponent<EquipIcon>()!;
        // The data carries the kind's rank in both cases; only the display of rank and rarity
        // depends on the category.
        Assert.Equal((kind.rank, isKnown, isKnown), ((int)piece.EquipData!.Rank, piece.Rank.Enabled, piece.Rare.Enabled));
    }
}
