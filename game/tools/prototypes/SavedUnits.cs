namespace Game.Tools;

/// <summary>Fills the list on its node with the units that the save begins with. Whom the game no longer knows is passed over.</summary>
public sealed class SavedUnits : Component
{
    /// <summary>Figures or portraits.</summary>
    public bool AreFigures;

    InfiniteScrollCustom list = null!;

    public void Show(bool areFigures)
    {
        AreFigures = areFigures;
        list.Refill();
    }

    protected override void Start()
    {
        var save = MainLocalSaveData.Instance;
        // The title begins one, and a scene that is opened by itself has come past it.
        if (save.CharaId.Count == 0)
            (save = new MainLocalSaveData()).Init();
        var units = save.CharaId.Select(id => UICharacter.CreateForShow(id)).OfType<UICharacter>().ToList();
        list = GetComponent<InfiniteScrollCustom>()!;
        list.Bind<FigureCell>((index, cell) => cell.Show(units[index], AreFigures));
        list.Count = units.Count;
        list.Reload();
    }
}
