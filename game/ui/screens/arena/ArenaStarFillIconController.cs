namespace Game.UI.Screens.Arena;

/// <summary>The star of a mission in the arena.</summary>
public sealed class ArenaStarFillIconController : Component
{
    public SceneNode FillStar = null!;

    public void Fill(bool isDone) => FillStar.Active = isDone;
}
