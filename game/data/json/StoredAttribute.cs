namespace Game.Data;

/// <summary>Makes a private field part of the stored form, as public fields are anyway.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredAttribute : Attribute;
