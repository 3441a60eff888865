using Game.Data.Model;
using Game.UI.Extensions;
using Korvid;
using static Game.Data.Model.MemberLoginBonus;

namespace Game.UI;

/// <summary>The sheet with the gifts for coming back, and today's stamp on it.</summary>
public sealed class LoginBonusCanvas : GameWindow
{
    const string TemplatePath = "UI/Home/Prefabs/LoginBonusCanvas";

    SeatInfo sheet = null!;
    bool isNew;

    public Text Message = null!;
    public SceneNode Gifts = null!;
    public SceneNode Gift = null!;
    public Button OkButton = null!;

    /// <param name="isNew">Whether the last gift is given just now.</param>
    public static LoginBonusCanvas Open(SeatInfo sheet, bool isNew)
    {
        var window = Open<LoginBonusCanvas>(TemplatePath);
        (window.sheet, window.isNew) = (sheet, isNew);
        return window;
    }

    protected override void Start()
    {
        Message.Value = sheet.message;
        foreach (var gift in sheet.current_seat)
            Live.Instantiate(Gift, Gifts)!.GetComponent<LoginGift>()!.Show(gift, sheet.current_day, isNew);
        OkButton.SetButtonOnClick(Close);
    }
}
