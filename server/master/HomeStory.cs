namespace Server.Master;

/// <summary>A scene that is told at home, once the player has come so far.</summary>
sealed class HomeStory : IRecord
{
    public int id;

    /// <summary>The stage that has to be won before; 0 for none.</summary>
    public int m_quest_stage_id;

    public string GetKey() => id.ToString();
}
