namespace Game.UI.Screens.Shops;

/// <summary>Base of the windows that ask before something is bought.</summary>
public abstract class PurchaseQuestion : GameWindow
{
    /// <summary>How many the player has agreed to take; 0 for none.</summary>
    public int Wanted { get; private set; }

    protected void Accept(int number)
    {
        Wanted = number;
        Close();
    }
}
