namespace Game.Data.Model;

/// <summary>Whom an effect reaches, seen from the acting unit.</summary>
public enum CommandEffectTarget
{
    /// <summary>The opposing side.</summary>
    TEKI = 0,

    /// <summary>The own side.</summary>
    MIKATA = 1,

    ALL = 2,

    /// <summary>The acting unit itself.</summary>
    JIBUN = 3,
}
