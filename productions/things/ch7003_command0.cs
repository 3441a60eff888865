namespace Productions;

/// <summary>A bomb that was hit too hard.</summary>
public class ch7003_command0 : PassiveExplosion;
