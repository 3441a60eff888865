namespace Game.Production;

/// <summary>Lays the light of an effect over the whole scene, below all windows, wherever the effect can be seen. Its clip leads the colour.</summary>
public sealed class ProductionBattleFader : BaseBehaviour
{
    FaderCanvas fader = null!;

    [Setting]
    public Color Color { get; set; } = Color.Clear;

    protected override void Start()
    {
        fader = FaderCanvas.Create();
        fader.ChangeSortingOrder(SortingOrderList.UI_BACK_FADER);
    }

    protected override void LateStep()
    {
        fader.SetFadeColor(Color);
        fader.BackGround.Enabled = Color.A > 0 && IsSeen();
    }

    protected override void OnDestroyed()
    {
        if (fader != null)
            fader.Node.Destroy();
    }

    /// <summary>Productions lead some cameras into another world.</summary>
    bool IsSeen()
    {
        foreach (var camera in Live.Stage.Cameras.All)
            if (camera.Mask.Has(Node.Layer))
                return true;
        return false;
    }
}
