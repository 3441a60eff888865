namespace Server.Areas;

/// <summary>What a player may be called. Other players see the name in texts that carry colour marks.</summary>
static class NameRule
{
    const int Longest = 8;

    static readonly string[] Forbidden = ["<", ">", "\\", "管理員", "官方", "客服"];

    public static void Check(string name)
    {
        Refusal.If(name.Length is 0 or > Longest || string.IsNullOrWhiteSpace(name), ErrorCode.NameLength);
        Refusal.If(name.Any(char.IsControl) || name.Any(char.IsSurrogate), ErrorCode.NameWords);
        Refusal.If(Forbidden.Any(name.Contains), ErrorCode.NameWords);
    }
}
