using Game.Data;

namespace Builder.Master;

// Tables that the server alone reads. What the game reads as well has the game's own records.

/// <summary>How far a unit of a rarity can grow, and what it is worth.</summary>
public sealed class RarityRule : IModel
{
    public int rare;
    public int lv_max;

    /// <summary>Levels that each awakening adds to that.</summary>
    public int lv_awakening;

    public int price;

    public string GetKey() => rare.ToString();
}

/// <summary>What it takes to bring equipment to a build-up level, and how often that succeeds, in percent.</summary>
public sealed class BuildUpRule : IModel
{
    public int lv;
    public int mana;
    public int rate;
    public int premium_rate;

    public string GetKey() => lv.ToString();
}

/// <summary>Gifts for consecutive days.</summary>
public sealed class LoginSheet : IModel
{
    public int id;
    public int shop;
    public string name = "";
    public string message = "";
    public List<Prize> days = [];

    public string GetKey() => id.ToString();
}

/// <summary>A scene that is told at home after a stage, or at once.</summary>
public sealed class HomeStory : IModel
{
    public int id;
    public int m_quest_stage_id;

    public string GetKey() => id.ToString();
}

/// <summary>News for the notice board.</summary>
public sealed class Notice : IModel
{
    public int id;
    public int category;
    public string picture = "";
    public string title = "";
    public string body = "";

    public string GetKey() => id.ToString();
}

/// <summary>A stretch of the long way down that parties explore by themselves.</summary>
public sealed class ExplorationPlace : IModel
{
    public int id;
    public string name = "";

    /// <summary>The first floor of the stretch; it ends where the next one begins.</summary>
    public int floor;

    public int bg_no;
    public List<int> enemies = [];
    public List<string> hints = [];
    public List<string> won = [];
    public List<string> lost = [];
    public List<Prize> prizes = [];

    public string GetKey() => id.ToString();
}

/// <summary>The lottery of a new player's first day.</summary>
public sealed class TutorialLottery : IModel
{
    public int gacha_num;
    public string banner = "";
    public string banner_text = "";
    public string serif_intro = "";
    public string serif_playing = "";
    public string serif_finish = "";
    public List<int> units = [];

    /// <summary>One of them answers to every draw.</summary>
    public List<int> stars = [];

    /// <summary>With whom the first own battle is fought, beside those that were drawn.</summary>
    public List<int> party = [];

    public string GetKey() => "0";
}
