namespace Game.UI.Kit;

/// <summary>Three great buttons that walk round until the wanted one stands in front. Each has a holder of its own, which the animation's carriers take along.</summary>
/// <param name="carriers">In front, on the right and on the left.</param>
sealed class ButtonRing(IReadOnlyList<Button> buttons, IReadOnlyList<SceneNode> carriers, Animator animator)
{
    const string Layer = "btn_Rotation";

    readonly List<(Vector2 Anchored, Vector3 Scale)> places = carriers.Select(carrier => (carrier.AddRect().Anchored, carrier.Transform.LocalScale)).ToList();

    /// <summary>Which button stands in front.</summary>
    public int Front { get; private set; }

    public IEnumerator Turn(int next)
    {
        var holders = buttons.Select(button => button.Node.Parent!).ToList();
        var homes = holders.ConvertAll(holder => holder.Parent!);
        for (var i = 0; i < holders.Count; i++)
        {
            buttons[i].Interactable = true;
            holders[i].SetParent(carriers[PlaceOf(i)], keepWorld: false);
            holders[i].AddRect().Anchored = Vector2.Zero;
            holders[i].Transform.LocalScale = Vector3.One;
        }
        var isLeft = PlaceOf(next) == 2;
        Front = next;
        animator.Trigger(isLeft ? "Rotation1" : "Rotation2");
        // Until the next step of the animator the last turn's end is still there.
        yield return Delay.Until(() => !animator.IsIn("End", Layer));
        yield return Delay.Until(() => animator.IsIn("End", Layer));
        for (var i = 0; i < holders.Count; i++)
        {
            holders[i].SetParent(homes[i], keepWorld: false);
            (holders[i].AddRect().Anchored, holders[i].Transform.LocalScale) = places[PlaceOf(i)];
        }
    }

    int PlaceOf(int number) => (number - Front + buttons.Count) % buttons.Count;
}
