namespace Game.UI.Screens.Equipment;

/// <summary>One of the great deeds of the forge. Its button does it as soon as it stands in front.</summary>
public abstract class ForgeMode : Component
{
    protected const int SuccessSound = 7030, FailureSound = 7034;

    /// <summary>How long a deed takes whose answer names no time.</summary>
    protected const double SecondsOfWork = 0.5;

    public Button MainButton = null!;

    /// <summary>What is seen only while it stands in front.</summary>
    public List<SceneNode> Parts = [];

    /// <summary>Whether the deed can be done at once.</summary>
    public abstract bool IsReady { get; }

    /// <summary>Why there is nothing to be done; "" if there is.</summary>
    public abstract string Notice { get; }

    /// <summary>The chance to succeed, if the piece has none of its own.</summary>
    public virtual string? FixedRate => "100";

    protected EquipBuildUpController Forge { get; private set; } = null!;

    protected EquipData Piece => Forge.Piece;

    protected static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    public void Init(EquipBuildUpController forge) => Forge = forge;

    /// <summary>Shows what the piece has and what there is to pay with.</summary>
    public abstract void Show();

    public abstract void OnMainButton();

    protected static string WriteCount(int count, int most) => TextManager.Get(TextId.ENCHANT_BUILDUP_RESIDUE)
        + TextManager.GetFormat(TextId.SLASH1, count < most ? count : TextManager.ColoringText(ColorCodeConst.STRING_RED, count), most);

    /// <summary>How many stones there are, and how many it takes.</summary>
    internal static string WriteHeld(int held, int needed) =>
        TextManager.GetFormat(TextId.SLASH1, held >= needed ? held : TextManager.ColoringText(ColorCodeConst.STRING_RED, held), needed);
}
