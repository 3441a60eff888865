using Game.UI.Screens.Items;
using Game.UI.Screens.Shops;

namespace Game.UI.Screens.WorldBoss;

/// <summary>The boss is there: how long, what one has done to it so far, and who goes next.</summary>
public sealed class WorldBossTopPage : Component
{
    WorldBossVisit visit = null!;
    UICharacter?[] party = [];

    public WorldBossFace Face = null!;
    public Countdown leftTimeText = null!;
    public Text scoreNumText = null!;
    public Text deckCountText = null!;
    public WorldBossDeckView worldBossDeckView = null!;
    public Text battleButtonNumText = null!;
    public Text battleButtonApText = null!;

    /// <summary>Glows behind the way to attack while one can.</summary>
    public SceneNode Ready = null!;

    /// <summary>The same behind the choice of a party, which comes first.</summary>
    public SceneNode ChooseFirst = null!;

    /// <summary>Tells where new action points are to be had.</summary>
    public SceneNode TiredText = null!;

    public PictureSlot CurrencyIcon = null!;
    public Text MedalText = null!;
    public Button scoreButton = null!, partyEditButton = null!, placeEditButton = null!, SetEquipButton = null!, practiceButton = null!, battleButton = null!;
    public Button detailButton = null!, dropButton = null!, logButton = null!, TradeButton = null!;

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Show(WorldBossVisit visit)
    {
        this.visit = visit;
        Face.Show(visit.Boss);
        leftTimeText.RunTo(visit.Turn!.Value, TimeWords.WorldBoss, frame: left => TextManager.GetFormat(TextId.WORLDBOSS_TOP_LEFT_TIME_TEXT, left));
        Refresh();
    }

    /// <summary>Shows what may have changed since: the party, the score, what is left.</summary>
    public void Refresh()
    {
        party = visit.FindParty();
        var (standing, count) = (visit.Standing, party.Count(unit => unit != null));
        worldBossDeckView.SetDeck(party);
        deckCountText.Value = $"{count}/{party.Length}";
        scoreNumText.Value = TextManager.GetFormat(TextId.WORLDBOSS_TOP_SCORE_POINT_TEXT, standing.score);
        battleButtonNumText.Value = TextManager.GetFormat(TextId.WORLDBOSS_TOP_BATTLE_BUTTON_NUM_TEXT, standing.left_attack_num);
        battleButtonApText.Value = standing.GetAttackNeedApText();
        placeEditButton.Interactable = practiceButton.Interactable = SetEquipButton.Interactable = count > 0;
        ChooseFirst.Active = count == 0;
        JudgeAttack();
        ShowMedals();
    }

    /// <summary>Without action points there is no attack; without attacks there is the way to more of them.</summary>
    public void JudgeAttack()
    {
        if (visit == null)
            return;
        var me = MemberData.CreateMine();
        me.ReloadActNow();
        TiredText.Active = me.ActNow < visit.Standing.attack_need_ap;
        battleButton.Interactable = Ready.Active = party.Any(unit => unit != null) && !TiredText.Active;
    }

    protected override void OnCreated()
    {
        logButton.SetButtonOnClick(() => WorldBossBattleLogCanvas.Open(TextId.WORLDBOSS_LOG_TITLE_LATEST, visit.Id));
        dropButton.SetButtonOnClick(() => ThingsWindow.Open(
            TextId.WORLDBOSS_TOP_DROP_WINDOW_TITLE, visit.Told.available_drop_items.ConvertAll(item => new MemberItem { item_id = item.item_id, item_type = item.item_type })));
        detailButton.SetButtonOnClick(() => WebViewCanvas.OpenAndLoadWithMemberData(TextManager.Get(TextId.WORLDBOSS_HEADER_TITLE), visit.Told.info_url));
        TradeButton.SetButtonOnClick(() => ShopListController.Open((int)ShopBanner.Type.UMBRA_MEDAL_TRADE, Refresh));
    }

    void ShowMedals()
    {
        var shop = DatabaseUser.CreateAsMyAccount().GetOrNull<ShopBanner>((int)ShopBanner.Type.UMBRA_MEDAL_TRADE);
        TradeButton.Node.Active = shop != null;
        if (shop?.GetItemIdList() is not [var first, ..] medals)
            return;
        CurrencyIcon.Show(Home.Item.SelectById(first)?.IconPath ?? "");
        MedalText.Value = NumberText.Of(medals.Sum(id => Home.Item.SelectById(id)?.GetHaveNum() ?? 0));
    }
}
