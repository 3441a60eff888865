namespace Game.UI.Screens.Units;

/// <summary>A board that is laid before a unit where it grows.</summary>
public interface IUnitStrongly
{
    /// <summary>The board with all that is seen together with it.</summary>
    IReadOnlyList<SceneNode> Parts { get; }

    /// <summary>Whether there is something that the server hasn't heard of.</summary>
    bool HasNews { get; }

    /// <summary>Told once, before anything else.</summary>
    void Init(UnitStronglyCanvas page);

    /// <summary>Shows what can be done for a unit.</summary>
    /// <param name="isAnother">Whether another unit stood there before.</param>
    void Open(UICharacter unit, bool isAnother);

    /// <summary>Finishes what is under way and tells the server. The next unit, board or page comes afterwards.</summary>
    IEnumerator Close();
}
