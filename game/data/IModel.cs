namespace Game.Data;

/// <summary>A record that the local database keeps.</summary>
public interface IModel
{
    /// <summary>The text under which the record stands in its table.</summary>
    string GetKey();
}
