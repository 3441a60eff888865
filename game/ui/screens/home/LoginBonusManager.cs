using Game.Production;
using Game.UI.Screens.Items;

namespace Game.UI.Screens.Home;

/// <summary>Shows the gifts for coming back, one sheet after another, over the page that is open. A routine can wait for each of these.</summary>
public static class LoginBonusManager
{
    const string Script = "LoginBonus/LoginBonusProduction";

    /// <summary>What has come since it was shown last; at once over if nothing has.</summary>
    public static IEnumerator ShowNew()
    {
        foreach (var bonus in DatabaseUser.CreateAsMyAccount().GetAll<MemberLoginBonus>().Values.Where(bonus => bonus.is_new > 0).ToList())
        {
            var playing = Show(bonus, bonus.current_data);
            bonus.is_new = 0;
            yield return playing;
        }
    }

    /// <param name="sheet">The present one or the next.</param>
    public static ScreenProduction Show(MemberLoginBonus bonus, MemberLoginBonus.SeatInfo sheet) => ScreenProduction.Play(null, Script, screen =>
    {
        screen.AddCanvas();
        screen.Stage.OtherDataList =
        [
            new(bonus.get_type), new(sheet.title_pic_id), new(sheet.band_pic_id), new(bonus.is_new), new(text: sheet.message), new(sheet.current_day),
            WriteGift(sheet.last_item), new(sheet.current_seat.Count), .. sheet.current_seat.Select(WriteGift),
        ];
        screen.Stage.OtherArrayDataList = [new() { String = [.. sheet.current_seat.Select(gift => ItemTransition.FindIcon(gift.item_type, gift.item_id) ?? "")] }];
    });

    /// <summary>Of a thing that no table knows, nothing is said.</summary>
    static OtherData WriteGift(MemberLoginBonus.SeatInfo.ItemData gift) =>
        DataBaseManagerUtility.GetData<Item>(gift.item_id) is { } item ? new(item.pic_id, text: NumberText.Times(gift.item_num)) : new(-1);
}
