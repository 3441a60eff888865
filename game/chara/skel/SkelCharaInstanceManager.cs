namespace Game.Chara.Skel;

/// <summary>Keeps the loaded character models.</summary>
public sealed class SkelCharaInstanceManager : Korvid.SingletonBehaviour<SkelCharaInstanceManager>;
