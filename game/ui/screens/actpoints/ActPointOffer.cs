namespace Game.UI.Screens.ActPoints;

/// <summary>Something that brings action points back or helps for a while.</summary>
/// <param name="Action">The word on its button.</param>
sealed record ActPointOffer(ItemData Item, string Text, TextId Action, Func<IEnumerator> Use);
