namespace Game.Production;

/// <summary>Lays the light of an effect over the whole scene, below all windows. Its clip leads the colour.</summary>
public sealed class ProductionBattleFader : BaseBehaviour
{
    FaderCanvas? fader;

    [Setting]
    public Color Color
    {
        get => fader == null ? Color.Clear : fader.BackGround.Color;
        set
        {
            if (fader == null)
            {
                fader = FaderCanvas.Create();
                fader.ChangeSortingOrder(SortingOrderList.UI_BACK_FADER);
            }
            fader.SetFadeColor(value);
            fader.BackGround.Enabled = value.A > 0;
        }
    }

    protected override void OnDestroyed()
    {
        if (fader != null)
            fader.Node.Destroy();
    }
}
