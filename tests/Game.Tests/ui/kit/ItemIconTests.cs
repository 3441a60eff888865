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
        var item = new Item { id = isOwn ? unit : 2702, item_type = (int)ItemData.ItemType.SummonStone, pic_id = 2702 };
        var icon = Template.Create<ItemNumIcon>("UI/Item/Prefabs/ItemNumIcon", guild.Screen);
        icon.SetItemData(new ItemData(new Item { id = unit, item_type = (int)ItemData.ItemType.SummonStone }, null));

        icon.SetItemData(new ItemData(item, new MemberItem { item_num = count }));

        Assert.Equal((hasFace, label), (icon.UnitIconPos.Active, icon.CntText.Value));
    }
}
