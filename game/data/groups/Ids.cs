namespace Game.Data;

/// <summary>Ids are numbers that the server sends as text. "0" and no text at all stand for nobody and nothing.</summary>
public static class Ids
{
    /// <summary>0 for a text that is no number.</summary>
    public static long Number(string id) => long.TryParse(id, out var number) ? number : 0;

    public static bool IsNobody(string id) => id is "" or "0";
}
