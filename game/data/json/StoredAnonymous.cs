using System.Reflection;
using System.Text.Json;

namespace Game.Data;

/// <summary>An anonymous object, written by its properties: for what is sent once and never read back.</summary>
sealed class StoredAnonymous<T> : StoredType<T>
{
    static readonly PropertyInfo[] Properties = typeof(T).GetProperties();

    public override T Empty => throw new NotSupportedException();

    public override void Read(ref Utf8JsonReader reader, ref T value) => throw new NotSupportedException();

    public override void Write(Utf8JsonWriter writer, T value)
    {
        writer.WriteStartObject();
        foreach (var property in Properties)
        {
            writer.WritePropertyName(property.Name);
            Get(property.PropertyType).WriteBoxed(writer, property.GetValue(value));
        }
        writer.WriteEndObject();
    }
}
