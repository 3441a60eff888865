namespace Game.UI.Screens.Arena;

/// <summary>Where somebody stands in the arena: rosette, place and points.</summary>
public sealed class ArenaRankingIcon : Component
{
    const int LastPlace = 10000;
    const string None = "- ";

    public Image Icon = null!;
    public Text Ranking = null!;
    public Text Point = null!;

    /// <summary>Below 0 for somebody who hasn't fought.</summary>
    public void SetPoint(int point) => Point.Value = TextManager.GetFormat(TextId.ARENA_SCORE_POINT, point < 0 ? None : point);

    public void SetRanking(int ranking, int pictureId)
    {
        Ranking.Value = ranking > LastPlace
            ? TextManager.Get(TextId.ARENA_RANKING_OUTOFRANGE)
            : TextManager.GetFormat(TextId.ARENA_SCORE_RANK, ranking < 0 ? None : ranking);
        Icon.Sprite = ArenaSprites.OfPlace(pictureId);
    }
}
