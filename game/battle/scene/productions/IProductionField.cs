using Game.Production;

namespace Game.Battle.Scene;

/// <summary>The field of a battle, as productions need it: where everybody's figure is, and where it belongs.</summary>
public interface IProductionField
{
    /// <summary>Figures stand below it, and so does all that productions place.</summary>
    SceneNode World { get; }

    /// <summary>The tiles: a child of <see cref="World"/>, at its origin.</summary>
    SceneNode? Ground { get; }

    /// <summary>Somebody still runs to a square. Nobody strikes before he is there.</summary>
    bool IsMoving { get; }

    /// <summary>The node of a unit's figure, which has a component that is an <see cref="IStageFigure"/>.</summary>
    SceneNode? FindFigure(Character unit);

    /// <summary>Where somebody on a square stands, seen from <see cref="World"/>.</summary>
    Vector3 FindPlace(int square);

    /// <summary>Whether the tiles are seen, and the signs of states around figures.</summary>
    void Show(bool tiles, bool signs);

    /// <summary>Puts everybody who is seen onto his square, upright, idling, and turned to where he looks.</summary>
    void Settle();
}
