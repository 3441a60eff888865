namespace Engine;

// A component on the node that was hit, or on the nearest one above it, takes part in what the pointer does by
// implementing these. Disabled components are passed over.

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Told at the press, before anybody knows whether it becomes a drag.</summary>
public interface IPotentialDrag
{
    void OnPotentialDrag(PointerEvent pointer);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

/// <summary>Whoever implements this can be dragged.</summary>
public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}

public interface IDrop
{
    void OnDrop(PointerEvent pointer);
}

public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}

/// <summary>Refuses touches on its node's graphic at some points, or at all.</summary>
public interface ITouchFilter
{
    bool Takes(Vector2 screenPoint);
}
