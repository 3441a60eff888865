namespace Game.Data.Model;

/// <summary>What a skill screen says about one level of a command or passive skill.</summary>
public sealed class EffectText
{
    public string lv = "";
    public string str = "";
}
