namespace Game.Battle.Map.Gimmick;

/// <summary>A thing on the field that does something to units.</summary>
public abstract partial class GimmickBase
{
    /// <summary>The body through which it acts and can be hit, if it has one.</summary>
    public virtual Character? GetCharacter() => null;
}
