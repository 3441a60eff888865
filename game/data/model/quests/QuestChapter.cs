/*
 * Joins a chapter's data with a selectable flag, which stays false until SetSelectable turns it
 * on; GetKey returns the id unchanged.
 */
namespace Game.Data.Model;

/// <summary>A chapter of the story.</summary>
public sealed class QuestChapter : IModel
{
    public string id = "";
    public string m_quest_map_id = "";
    public string name = "";
    public string message = "";

    bool selectable;

    public string GetKey() => id;

    public bool CanSelect() => selectable;

    public void SetSelectable(bool value) => selectable = value;
}
