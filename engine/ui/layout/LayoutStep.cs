namespace Engine;

/// <summary>Something that knows how large it wants to be.</summary>
public interface IPreferred
{
    float PreferredWidth { get; }

    /// <summary>At the present width.</summary>
    float PreferredHeight { get; }
}

/// <summary>Gives rectangles their sizes and places, every frame before drawing, parents first.</summary>
public abstract class LayoutStep : Component
{
    /// <summary>Works at once; also in a created hook.</summary>
    public abstract void Run();

    protected internal override void OnEnabled() => Live.Stage.Interface.Layouts.Add(this);

    protected internal override void OnDisabled() => Live.Stage.Interface.Layouts.Remove(this);
}
