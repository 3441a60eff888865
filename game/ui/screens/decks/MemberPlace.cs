namespace Game.UI.Screens.Decks;

/// <summary>A place of a party. Who stands there can be carried to another one, and steps aside for whoever is carried here.</summary>
public sealed class MemberPlace : Component, IPointerClick
{
    const double StepSeconds = 0.12;
    const float CrowdedScale = 0.75f;

    static readonly Vector3 Rest = Vector3.Zero;

    public DropPlace Drop = null!;
    public DragIcon Icon = null!;
    public UnitIconController Unit = null!;

    /// <summary>The number of the place, in the colour of its line; large parties have none.</summary>
    public Image? DeckNumImage;

    /// <summary>Told when the place itself was tapped, not who stands there.</summary>
    public Signal Tapped { get; } = new();

    /// <summary>Lets those who stand on some places change them. Whoever is in the way steps aside.</summary>
    /// <param name="dropped">Told who was carried to which place.</param>
    public static void Join(IReadOnlyList<MemberPlace> places, Action<DragIcon, int> dropped, bool makesRoom = true)
    {
        for (var i = 0; i < places.Count; i++)
        {
            var (place, member) = (i, places[i]);
            member.Drop.Dropped.Add(icon => dropped(icon, place));
            if (makesRoom)
                member.Drop.Hovered.Add(newcomer => MakeRoom(member, newcomer));
        }

        void MakeRoom(MemberPlace member, DragIcon? newcomer)
        {
            if (newcomer == null)
                member.StepBack();
            else
                member.StepAside(newcomer.Place < 0 ? null : places[newcomer.Place]);
        }
    }

    public void OnPointerClick(PointerEvent pointer) => Tapped.Invoke();

    /// <param name="line">0 in front, 1 behind.</param>
    public void Show(int place, int line, UICharacter? unit, UnitOrder.SortType sortType, Action<UICharacter>? tap, Action<UICharacter>? hold)
    {
        (Drop.Place, Icon.Place) = (place, place);
        if (DeckNumImage != null)
            DeckNumImage.Sprite = DeckSprites.Places(line)[place];
        Unit.Node.Active = unit != null;
        Unit.UpdateItem(place, unit, sortType: sortType, callback: tap, longCallback: hold);
        Unit.InfoTextLabel.Clear();
        if (DragIcon.Carried == Icon)
            return;
        Live.Tweens.Stop(Icon.Transform);
        (Icon.Transform.LocalPosition, Icon.Transform.LocalScale) = (Rest, Vector3.One);
    }

    /// <summary>Glides in from where a finger has let it go.</summary>
    public void ArriveFrom(Vector3 place)
    {
        Icon.Transform.LocalPosition = Transform.ToLocal(place);
        Icon.Transform.MoveLocalTo(Rest, StepSeconds).InRealTime();
    }

    /// <summary>Makes room: by going where the newcomer stood, or, for one from outside, by making itself small.</summary>
    void StepAside(MemberPlace? to)
    {
        if (DragIcon.Carried == Icon)
            return;
        Icon.Node.AddComponentWithCheck<CanvasGroup>().TakesTouches = false;
        if (to != null)
            Icon.Transform.MoveLocalTo(Transform.ToLocal(to.Transform.Position), StepSeconds).InRealTime();
        else
            Icon.Transform.ScaleTo(CrowdedScale, StepSeconds).InRealTime();
    }

    void StepBack()
    {
        if (DragIcon.Carried == Icon)
            return;
        Icon.Node.AddComponentWithCheck<CanvasGroup>().TakesTouches = true;
        Icon.Transform.MoveLocalTo(Rest, StepSeconds).InRealTime();
        Icon.Transform.ScaleTo(1, StepSeconds).InRealTime();
    }
}
