namespace Engine;

/// <summary>How a text is set where its tags say nothing else.</summary>
record struct TextStyle(float Size, FontWeight Weight, float LineSpacing, bool HasTags);
