namespace Game.UI;

public static class InputFieldExtensions
{
    /// <summary>Signs that take two places, as pictures do, are no letters of a name.</summary>
    public static void TakeNameLetters(this InputField field) => field.Check = (_, _, letter) => char.IsSurrogate(letter) ? '\0' : letter;
}
