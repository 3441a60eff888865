namespace Engine;

/// <summary>Something to tap.</summary>
public class Button : Control, IPointerClick
{
    public Signal Clicked { get; } = new();

    /// <summary>The enter key taps it, if it is the only one of its kind within reach.</summary>
    [Setting]
    public bool Confirms { get; set; }

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (Interactable)
            Clicked.Invoke();
    }
}
