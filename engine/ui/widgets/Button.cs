namespace Engine;

/// <summary>Something to tap.</summary>
public class Button : Control, IPointerClick
{
    public Signal Clicked { get; } = new();

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Interactable)
            Clicked.Invoke();
    }
}
