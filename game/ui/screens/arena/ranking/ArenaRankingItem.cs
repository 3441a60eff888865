namespace Game.UI.Screens.Arena;

/// <summary>Somebody on the ranking, with the party that has earned the points. The player's own row is gold.</summary>
public sealed class ArenaRankingItem : Component
{
    public ArenaRankingIcon RankingIcon = null!;

    /// <summary>Where the party stands.</summary>
    public SceneNode Units = null!;

    public Text LevelName = null!;
    public SceneNode AceIcon = null!;
    public SceneNode MineWindow = null!;

    public void UpdatePanel(ArenaRankingData player, bool isMine, bool hasAce)
    {
        LevelName.Value = TextManager.GetFormat(TextId.ARENA_DEFENDER_NAME, player.lv, player.name);
        MineWindow.Active = isMine;
        RankingIcon.SetPoint(player.point);
        RankingIcon.SetRanking(player.rank, player.pic_id);
        // The ace stands first; whoever has named none leads with the first.
        var party = player.CardDataList.ToList();
        var ace = hasAce ? party.FindIndex(unit => unit.id == player.ace_card_id) : 0;
        if (ace > 0)
        {
            party.Insert(0, party[ace]);
            party.RemoveAt(ace + 1);
        }
        AceIcon.Active = hasAce && party[0].id > 0;
        ArenaUnitIconController.Show(Units, party.Select(unit => (unit.id, unit.rare, unit.lv)));
    }
}
