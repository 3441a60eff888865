namespace Game.UI.Screens.Units;

/// <summary>Lies over a card whose unit a quest doesn't admit, and says why.</summary>
public sealed class AttributeDisableObject : Component
{
    public SceneNode Mask = null!;
    public Text Text = null!;

    /// <summary>What takes taps on the card, where there is something.</summary>
    public Button? Button;

    /// <param name="types">The elements that the quest admits; none for all.</param>
    public void ChangeAttribute(IReadOnlyList<int> types, int attribute, bool isCharaData)
    {
        Mask.Active = isCharaData && types.Count > 0 && !types.Contains(attribute);
        if (Button != null)
            Button.Enabled = !Mask.Active;
        Text.Value = TextManager.GetFormat(
            TextId.QUEST_DECK_DISABLE_ATTRIBUTE, ElementAttribute.GetAttributeString((ElementAttribute.Type)attribute));
    }
}
