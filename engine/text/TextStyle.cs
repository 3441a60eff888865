namespace Engine;

/// <summary>How a text is set where its tags say nothing else.</summary>
/// <param name="Font">Letters of its own in place of the game's.</param>
record struct TextStyle(float Size, FontWeight Weight, float LineSpacing, bool HasTags, FontFace? Font = null);
