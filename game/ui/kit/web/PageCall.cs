/*
 * Splits the text of an onclick or onload into a name and trimmed arguments, at every comma,
 * without regard to quotes.
 */
namespace Game.UI.Kit;

/// <summary>What a page asks the game to do: <c>name(argument, …)</c>.</summary>
public sealed record PageCall(string Name, IReadOnlyList<string> Arguments)
{
    public static PageCall? Parse(string text)
    {
        var open = text.IndexOf('(');
        if (open < 1)
            return null;
        var close = text.LastIndexOf(')');
        var arguments = close > open ? text[(open + 1)..close] : "";
        // Splitting empty text gives one empty entry, so "close()" has one argument and
        // Arguments[0] exists after every successful parse.
        return new PageCall(text[..open].Trim(), [.. arguments.Split(',').Select(argument => argument.Trim())]);
    }

    public int? Number(int index) => index < Arguments.Count && int.TryParse(Arguments[index], out var number) ? number : null;
}
