namespace Server.Records;

/// <summary>Whom the player had sent against the world boss when the score was reached that stands in a ranking, by places.</summary>
sealed class RankedParty : IRecord
{
    public int category;
    public List<Fighter> fighters = [];

    public string GetKey() => category.ToString();

    /// <summary>As it was then; all are 0 for an empty place.</summary>
    public sealed class Fighter
    {
        public int m_card_id;
        public int rare;
        public int lv;
    }
}
