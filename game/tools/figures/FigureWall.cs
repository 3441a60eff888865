/*
 * Fills a scrolling list with units, everybody or one party, and lets each cell draw a figure or a
 * portrait. Start prepares the choices and binds the cells; Show swaps the units and reloads the
 * list. Cells read units and isFigure when they are drawn, so the binding need not be renewed.
 */
namespace Game.Tools;

/// <summary>Everybody side by side, or a party, as figures or as portraits: so one sees who falls out of the picture.</summary>
public sealed class FigureWall() : ToolPage(ToolGroup.Figures, "大家")
{
    List<UICharacter> units = [];
    InfiniteScrollCustom list = null!;
    Toggle isFigure = null!;

    protected override void Start()
    {
        var everybody = DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values
            .Where(unit => unit.phylon > 0).Select(unit => UICharacter.CreateForShow(unit.id)).OfType<UICharacter>().ToList();
        var decks = DatabaseUser.CreateAsMyAccount().GetAll<MemberDeck>().Values.ToList();
        // Choice 0 is everybody, so choice 1 is decks[0]; places without a unit are dropped from a
        // party.
        Form.Choice("誰", [$"全部 {everybody.Count}", .. decks.Select(deck => $"隊伍{deck.deck_no:00}")], choice => Show(choice == 0
            ? everybody
            : [.. decks[choice - 1].t_member_card_id.Select(DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.GetValueOrDefault).OfType<UICharacter>()]));
        isFigure = Form.Switch("會動的模型", isOn: true, _ => Show(units));
        list = Live.Instantiate(Live.Resources.Load<SceneNode>("Tools/Figures"), Form.Space(540))!.GetInTree<InfiniteScrollCustom>()!;
        list.Bind<FigureCell>((index, cell) => cell.Show(units[index], isFigure.IsOn));
        // Comes last, as Show needs the list and the cells need the switch.
        Show(everybody);
    }

    void Show(List<UICharacter> chosen)
    {
        units = chosen;
        list.Count = units.Count;
        list.Reload();
    }
}
