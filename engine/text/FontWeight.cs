namespace Engine;

/// <summary>How strong letters are drawn; each weight is a font file of its own.</summary>
public enum FontWeight
{
    Medium,
    Bold,
    Black,
}
