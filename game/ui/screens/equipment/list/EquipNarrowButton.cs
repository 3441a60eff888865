namespace Game.UI.Screens.Equipment;

/// <summary>Which pieces a list shows: all, those that are worn, those that aren't. While one sells, it takes all of them.</summary>
public sealed class EquipNarrowButton : Component
{
    NarrowType chosen;
    bool isSelling;

    public Button EquipNarrowingButton = null!;
    public Image EquipNarrowingImage = null!;
    public Text EquipNarrowingText = null!;

    /// <summary>One for each <see cref="NarrowType"/>.</summary>
    public List<Sprite> NarrowingImageList = [];

    public enum NarrowType
    {
        NONE = 0,
        EQUIP = 1,
        NOT_EQUIP = 2,
        SELL = 3,
    }

    public NarrowType NowNarrowType => isSelling ? NarrowType.SELL : chosen;

    /// <summary>Told when something else is to be shown.</summary>
    public Signal Changed { get; } = new();

    /// <summary>Told when all pieces are to be taken.</summary>
    public Signal AllTaken { get; } = new();

    public bool Fits(EquipData piece) => NowNarrowType switch
    {
        NarrowType.EQUIP => piece.IsEquipped,
        NarrowType.NOT_EQUIP => !piece.IsEquipped,
        _ => true,
    };

    /// <summary>What was chosen before holds again afterwards.</summary>
    public void SetSelling(bool isSelling)
    {
        this.isSelling = isSelling;
        Show();
    }

    protected override void OnCreated() => EquipNarrowingButton.SetButtonOnClick(() =>
    {
        if (isSelling)
        {
            AllTaken.Invoke();
            return;
        }
        chosen = (NarrowType)(((int)chosen + 1) % (int)NarrowType.SELL);
        Show();
        Changed.Invoke();
    });

    void Show()
    {
        EquipNarrowingImage.Sprite = NarrowingImageList[(int)NowNarrowType];
        EquipNarrowingText.Value = TextManager.Get(TextId.EQUIPMENT_NARROW_ALL + (int)NowNarrowType);
    }
}
