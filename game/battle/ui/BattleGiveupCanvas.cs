/*
 * Asks for a last confirmation and, once given, ends the battle by an order. BattleContinueCanvas
 * waits for the window and then reads IsAccepted, which stays false when cancelled.
 */
using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>Asks whether the battle is to be given up, and does it.</summary>
public sealed class BattleGiveupCanvas : GameWindow
{
    const int FarewellVoice = 12;

    public Text stage_name_text = null!;
    public Button cancel_button = null!, giveup_button = null!;

    public bool IsAccepted { get; private set; }

    static BattleController Battle => BattleScene.Instance!.Battle!;

    public static BattleGiveupCanvas Open() => Open<BattleGiveupCanvas>("UI/Battle/Prefabs/BattleGiveupCanvas");

    protected override void Start()
    {
        stage_name_text.Value = TextManager.Get(Battle.Data.IsArena ? TextId.ARENA_MENU_GIVEUP_INFO : TextId.BATTLE_MENU_GIVEUP_INFO);
        cancel_button.SetButtonOnClick(Close);
        giveup_button.SetButtonOnClick(GiveUp);
    }

    void GiveUp()
    {
        // Set before Close, since whoever waits for the window reads it afterwards.
        IsAccepted = true;
        Close();
        SoundPlayer.StopBGM();
        // Without a first member or its data only the voice is left out; the order is still given.
        if (Battle.Data.MakeBattleMemberList().FirstOrDefault() is { } first
            && DataBaseManagerUtility.GetData<Data.Model.Unit>(first.m_card_id) is { } unit)
            SoundPlayer.PlayVoice(unit.phylon, FarewellVoice);
        Battle.Give(new Order.GiveUp());
    }
}
