using Game.Chara;
using Game.Production;

namespace Game.UI.Screens.Quests;

/// <summary>
/// Base of the windows in which somebody of a party passes through above, meets one thing after the other, and a panel opens
/// below for each. That is told by a script.
/// </summary>
public abstract class PassageWindow : GameWindow
{
    // Places that the scripts know, besides the attacker and the targets.
    const ObjectListID ScrollPlace = ObjectListID.BASEPOINT;
    const ObjectListID FirstPanel = ObjectListID.HELPER;

    /// <summary>Where it happens.</summary>
    public PictureSlot Place = null!;

    /// <summary>Where the figures stand.</summary>
    public SceneNode Ground = null!;

    public ScrollView ScrollRect = null!;
    public SceneNode PanelPrefab = null!;
    public Button CloseButton = null!;

    protected ScreenProduction? Show { get; private set; }

    /// <summary>Makes a panel, which the script opens.</summary>
    protected T AddPanel<T>() where T : Component
    {
        var panel = Live.Instantiate(PanelPrefab, ScrollRect.Content)!;
        panel.Active = false;
        return panel.GetComponent<T>()!;
    }

    /// <param name="passer">Without somebody, nobody is seen.</param>
    /// <param name="enemies">Whom he meets, in their order; -1 where it is nobody.</param>
    /// <param name="prepare">Says what else the script needs to know.</param>
    protected IEnumerator Tell(string script, UICharacter? passer, IReadOnlyList<long> enemies, Action<ScreenProduction> prepare)
    {
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(enemies.Append(passer?.StatusData.CharId ?? -1));
        yield return Delay.Until(() => figures.IsLoadEnd);
        var panels = ScrollRect.Content!.Children.ToList();
        yield return Show = ScreenProduction.Play(Node, script, screen =>
        {
            if (passer != null)
                screen.Put(ObjectListID.ATTACKER, CharaImage.Create(passer.StatusData.CharId, Ground).Node);
            for (var i = 0; i < enemies.Count; i++)
                if (enemies[i] >= 0)
                    screen.Put(ObjectListID.TARGET + i, CharaImage.CreateOpponent(enemies[i], Ground).Node);
            for (var i = 0; i < panels.Count; i++)
                screen.Put(FirstPanel + i, panels[i]);
            screen.Put(ScrollPlace, ScrollRect.Node);
            prepare(screen);
        });

        // Whatever became of the picture, everything that was found is there.
        panels.ForEach(panel => panel.Active = true);
    }
}
