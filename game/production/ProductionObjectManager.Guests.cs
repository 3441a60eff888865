namespace Game.Production;

// Commands that are parts of a longer production, many at once. Each has a stage of its own, as in a battle.
public sealed partial class ProductionObjectManager
{
    readonly List<ProductionObjectManager> guests = [];
    readonly Stack<ProductionObjectManager> free = [];

    internal bool AreGuestsFree => free.Count == guests.Count;

    /// <summary>A clear stage for one command.</summary>
    internal ProductionObjectManager TakeGuest()
    {
        if (free.TryPop(out var known))
            return known;
        var guest = Create(Node);
        guest.Name = "Guest";
        guests.Add(guest);
        return guest;
    }

    internal void ReleaseGuest(ProductionObjectManager guest)
    {
        guest.RemoveProductionAll();
        free.Push(guest);
    }

    /// <summary>Ends all commands that still play, at once.</summary>
    internal void EndGuests()
    {
        foreach (var guest in guests)
            guest.RemoveProductionAll();
    }
}
