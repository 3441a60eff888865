namespace Engine;

/// <summary>Where a line may end: between Chinese characters and after Latin words, but never before a full stop or after an opening bracket.</summary>
static class LineBreaks
{
    const string NeverFirst = "，。、；：？！…—‥・·」』）】》〉〕｝”’％℃ー々～,.;:?!)]}%>";
    const string NeverLast = "「『（【《〈〔｛“‘([{<$＄#＃";

    public static bool MayBreak(int before, int after)
    {
        if (before is ' ' or '\u3000')
            return after is not (' ' or '\u3000');
        if (after is ' ' || NeverFirst.Contains((char)after) || NeverLast.Contains((char)before))
            return false;
        return IsIdeograph(before) || IsIdeograph(after) || before == '-' && !char.IsAsciiDigit((char)after);
    }

    /// <summary>Chinese, Japanese and full-width signs, each of which stands for itself.</summary>
    static bool IsIdeograph(int character) => character >= 0x2E80 && character is not (>= 0xD800 and < 0xF900) || character is >= 0x2190 and < 0x2C00;
}
