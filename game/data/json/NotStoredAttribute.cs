namespace Game.Data;

/// <summary>Keeps a public field, or every field of a type, out of the stored form.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class NotStoredAttribute : Attribute;
