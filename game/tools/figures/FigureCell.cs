/*
 * Shows one unit in a cell of FigureWall, either as an animated figure loaded in a routine or as a
 * portrait. Show clears the figure the cell held before and, if a figure is wanted, starts Load.
 */
using Game.Chara;

namespace Game.Tools;

/// <summary>One of many units, as its figure or its portrait.</summary>
public sealed class FigureCell : Component
{
    public SceneNode Figure = null!;
    public PictureSlot Portrait = null!;
    public Text Label = null!;

    Routine? loading;

    public void Show(UICharacter unit, bool isFigure)
    {
        Label.Value = unit.StatusData.name;
        // A load still running for the former unit would otherwise put its figure into this cell
        // too.
        loading?.Stop();
        Figure.DestroyChildren();
        (Figure.Active, Portrait.Node.Active) = (isFigure, !isFigure);
        if (isFigure)
            loading = StartRoutine(Load(unit.charaData.charaMaster.id));
        else
            Portrait.Show(unit.ShortImagePath);
    }

    IEnumerator Load(int id)
    {
        SkelCharaInstanceManager.Instance!.LoadRequest(id);
        yield return Delay.Until(() => SkelCharaInstanceManager.Instance.IsLoadEnd);
        // Without data for the id the cell stays empty.
        if (SkelCharaInstanceManager.Instance.GetCharaData(id, useFlg: false) != null)
            CharaImage.Create(id, Figure).PlayMotion(Motion.Id.IDLING);
    }
}
