/*
 * Joins a dungeon's record with three private values that have setters: whether it can be
 * selected, whether its stages are all cleared, and its tab. Until those setters run, it counts as
 * neither selectable nor cleared and belongs to the Event tab. The type number is cast unchecked,
 * so an unknown one yields a Type without a name.
 */
namespace Game.Data.Model;

/// <summary>The stages of one event, taken together.</summary>
public sealed class EventDungeon : IModel
{
    public string id = "";
    public int type;
    public int scene_id;
    public string banner = "";
    public string stage_banner = "";    // the banner id of its stages, and two digits: how many patterns it has
    public int sort;
    public string name = "";
    public string message = "";
    public int no_item_effect;
    public int status_disp = 1;

    bool selectable;
    bool stageIsAllCleared;
    Event.DisplayDivision displayDivision = Event.DisplayDivision.Event;

    public string GetKey() => id;

    public Type GetDungeonType() => (Type)type;

    public string GetBannerId() => banner;

    public string GetStageBannerId() => stage_banner;

    public bool CanSelect() => selectable;

    public void SetSelectable(bool value) => selectable = value;

    public bool IsAllCleared() => stageIsAllCleared;

    public void SetAllCleared(bool value) => stageIsAllCleared = value;

    public Event.DisplayDivision GetDisplayDivision() => displayDivision;

    public void SetDisplayDivision(Event.DisplayDivision value) => displayDivision = value;

    /// <summary>
    /// The pattern binds tighter than the "and", so status_disp governs both kinds: Chara with 1
    /// gives true, while DayOfWeek gives false whatever status_disp holds.
    /// </summary>
    public bool ShouledDisplayProgressStatus() => GetDungeonType() is Type.Chara or Type.Event && status_disp != 0;

    public enum Type
    {
        Normal = 1,
        DayOfWeek = 2,
        Chara = 3,
        Event = 4,
    }
}
