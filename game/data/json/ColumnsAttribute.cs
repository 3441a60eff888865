namespace Game.Data;

/// <summary>
/// Lays the fields of a nested record side by side with those of the record that holds it, each behind a prefix:
/// for tables that repeat a group of columns.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ColumnsAttribute(string prefix) : Attribute
{
    public string Prefix => prefix;
}
