/*
 * Lets units swap places by dragging and formations change by paging. Start gives each place and
 * the icon on it the same number and subscribes to drops; a drop swaps two entries of party, and
 * ShowParty redraws the icons. The pager calls ShowFormation with the number to show.
 */
using Game.UI.Screens.Decks;

namespace Game.Tools;

/// <summary>Shows what can be carried and leafed through: five of the party change places, formations follow one another.</summary>
public sealed class PartyPage : BasePagePrefab
{
    public List<DragIcon> Members = [];
    public List<DropPlace> Places = [];
    public WrapPager Formations = null!;
    public PositionMarks Marks = null!;
    public Text FormationName = null!;

    List<UICharacter> party = [];
    List<FormationData> formations = [];

    protected override void Start()
    {
        party = [.. DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values.Take(Members.Count)];
        formations = FormationData.CreateAllListFromDB(DatabaseUser.CreateAsMyAccount());
        for (var i = 0; i < Places.Count; i++)
        {
            (Places[i].Place, Members[i].Place) = (i, i);
            Places[i].Dropped.Add(Change(i));
        }
        Formations.Setup(formations.Count, 0, ShowFormation);
        ShowFormation(0);
        ShowParty();
    }

    /// <summary>
    /// Icons keep their numbers and the units move: dropping icon 3 on place 0 swaps party[3] and
    /// party[0].
    /// </summary>
    Action<DragIcon> Change(int place) => icon =>
    {
        (party[place], party[icon.Place]) = (party[icon.Place], party[place]);
        ShowParty();
    };

    void ShowParty()
    {
        // Runs over party, which may be shorter than Members when the player has few units.
        for (var i = 0; i < party.Count; i++)
            Members[i].Node.GetInTree<UnitIconController>()!.UpdateItem(party[i]);
    }

    void ShowFormation(int number)
    {
        Marks.SetFormation(formations[number]);
        FormationName.Value = formations[number].mFormation.name;
    }
}
