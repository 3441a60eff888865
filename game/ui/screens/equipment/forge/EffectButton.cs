namespace Game.UI.Screens.Equipment;

/// <summary>An enchantment that can be strengthened, with what that takes; or the level that opens its place.</summary>
public sealed class EffectButton : Component
{
    static readonly Color Closed = Color.FromBytes(0x9A, 0xA0, 0xB8);

    static readonly TextId[] TypeNames =
    [
        TextId.HP, TextId.HP, TextId.ATK, TextId.ATK, TextId.DEF, TextId.DEF, TextId.SPD, TextId.CRI_PER, TextId.CRI_DMG, TextId.ST_MOVE,
        TextId.COIN, TextId.MANA, TextId.EXP,
    ];

    public Toggle ToggleButton = null!;
    public EnchantIcon EffectIcon = null!;
    public Text ButtonText = null!;
    public SceneNode InfusionRoot = null!;
    public PictureSlot InfusionIcon = null!;
    public Text InfusionText = null!;
    public Image Cursor = null!;

    /// <summary>Told when another one has been chosen, or none.</summary>
    public Signal Chosen { get; } = new();

    public bool IsChosen => ToggleButton.IsOn && ToggleButton.Interactable;

    /// <param name="isOpen">False where the piece has been enchanted as often as it can be.</param>
    public void SetEffect(EquipEnchantData enchant, bool isOpen)
    {
        var stones = DataStorageWhenChangeScenePrefab.Instance!.Item.SelectById(enchant.InfusionId);
        var held = stones?.GetHaveNum() ?? 0;
        var canBeChosen = isOpen && enchant.IsEffective() && held >= enchant.InfusionCnt;
        ToggleButton.Interactable = canBeChosen;
        if (!canBeChosen)
            ToggleButton.IsOn = false;
        EffectIcon.SetIconImage(enchant);
        ButtonText.Color = canBeChosen ? Color.White : Closed;
        InfusionRoot.Active = enchant.IsEffective();
        if (!enchant.IsEffective())
        {
            ButtonText.Value = TextManager.GetFormat(TextId.ENCHANT_OPEN_WITH, enchant.GetReleaseLevel());
            return;
        }
        InfusionIcon.Show(stones?.IconPath ?? "");
        InfusionText.Value = ForgeMode.WriteHeld(held, enchant.InfusionCnt);
        var words = Describe(enchant);
        ButtonText.Value = (canBeChosen ? TextManager.ColoringText(GradeColors.CodeOf(enchant.BuildUpCnt), words) : words) + TextManager.Get(TextId.ENCHANT_CHOICE);
    }

    /// <summary>Can't be chosen for a while; what is chosen stays so.</summary>
    public void Close() => ToggleButton.Interactable = false;

    protected override void OnCreated()
    {
        ToggleButton.SetToggleOnClick(Chosen.Invoke);
        ToggleButton.Changed.Add(isOn => Cursor.Enabled = isOn);
    }

    /// <summary>Whoever comes back chooses anew: chance may have put another enchantment here.</summary>
    protected override void OnDisabled() => ToggleButton.IsOn = false;

    static string Describe(EquipEnchantData enchant)
    {
        var (value, name) = (enchant.GetValue(), TextManager.Get(TypeNames[enchant.GetParamType() - 1]));
        var words = value == 0 ? name + value : name + TextManager.Get(value > 0 ? TextId.SPACE_PLUS : TextId.SPACE_MINUS) + value;
        return enchant.ShouldUseAsPercentage() ? TextManager.GetFormat(TextId.PERCENT, words) : words;
    }
}
