namespace Server.Master;

/// <summary>A lottery: when it is open, and what its draws cost.</summary>
sealed class Lottery : IRecord
{
    public int id;
    public string name = "";
    public string description = "";

    /// <summary>0 for lotteries that have no place on the lottery's page.</summary>
    public int sort;

    public string start_date = "";

    /// <summary>Empty for one that ends with the week, and begins anew with the next.</summary>
    public string end_date = "";

    /// <summary>With what it is paid; several currencies are joined by "#".</summary>
    public string m_item_id = "";

    public int m_item_num;
    public int gacha_num;
    public int m_item_nums;
    public int gacha_nums;

    /// <summary>Draws a day; 0 for as many as one likes.</summary>
    public int limit_num;

    public string GetKey() => id.ToString();
}
