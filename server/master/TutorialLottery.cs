namespace Server.Master;

/// <summary>The lottery of a new player's first day.</summary>
sealed class TutorialLottery : IRecord
{
    public int gacha_num;
    public List<int> units = [];

    /// <summary>One of them answers to every draw.</summary>
    public List<int> stars = [];

    /// <summary>With whom the first own battle is fought, beside those that were drawn.</summary>
    public List<int> party = [];

    public string GetKey() => "0";
}
