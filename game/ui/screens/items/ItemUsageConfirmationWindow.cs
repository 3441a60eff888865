namespace Game.UI.Screens.Items;

/// <summary>
/// Asks before items are used, with their counts before and after. It answers once, by a callback or to the routine that
/// waits for it.
/// </summary>
public sealed class ItemUsageConfirmationWindow : GameWindow
{
    const string TemplatePath = "UI/Unit/Prefabs/ItemUsageConfirmationWindow";

    public Text Title = null!;
    public SceneNode ItemGrid = null!;
    public SceneNode AttentionText = null!;
    public Toggle checkBox = null!;
    public Text ToggleText = null!;

    /// <summary>One for each <see cref="ButtonMode"/>.</summary>
    public List<SceneNode> ButtonSets = [];

    public Button OKButton = null!, GotoShopButton = null!;
    public Button CancelButton = null!, CloseButton = null!, CloseButton2 = null!;

    Action? OKCallback, CancelCallback;

    public enum ButtonMode
    {
        DEFAULT = 0,

        /// <summary>What is missing can be bought.</summary>
        GOTO_SHOP = 1,
        CLOSE_ONLY = 2,
    }

    /// <summary>Whether the answer was yes, or the way to the shop.</summary>
    public bool IsAccepted { get; private set; }

    public static ItemUsageConfirmationWindow Create(SceneNode? parent = null) => Open<ItemUsageConfirmationWindow>(TemplatePath, parent);

    /// <summary>Shows a row for each item. Callers can put further rows into <see cref="ItemGrid"/>.</summary>
    public void Open(string text, ButtonMode buttons, ConfirmationWindowData data, int sortOrder = TemplateOrder)
    {
        if (sortOrder != TemplateOrder)
            SetSortingOrder(sortOrder);
        Title.Value = text;
        for (var i = 0; i < ButtonSets.Count; i++)
            ButtonSets[i].Active = i == (int)buttons;
        SetAttentionActive(data.IsAttention);
        (OKCallback, CancelCallback) = (data.okCallback, data.cancelCallback);
        for (var i = 0; i < data.dataList.Count; i++)
            if (data.transitionLvList?[i] is [var oldLv, var newLv])
                UsageItem.CreateWithLv(ItemGrid).SetLvAndItemData(data.dataList[i], data.nextCntList[i], oldLv, newLv);
            else
                UsageItem.Create(ItemGrid).SetItemData(data.dataList[i], data.nextCntList[i]);
    }

    /// <summary>Says that diamonds that were bought go first.</summary>
    public void SetAttentionActive(bool isShown) => AttentionText.Active = isShown;

    /// <summary>Has the player tick a line before the answer can be yes.</summary>
    public void SetChecBoxActive(bool isShown, string? toggleText = null)
    {
        checkBox.IsOn = false;
        checkBox.Node.Active = isShown;
        if (!string.IsNullOrEmpty(toggleText))
            ToggleText.Value = toggleText;
        OKButton.Interactable = !isShown;
    }

    public void OnOK() => Answer(true, OKCallback);

    public void OnCancel() => Answer(false, CancelCallback);

    protected override void OnBack() => OnCancel();

    protected override void OnCreated()
    {
        base.OnCreated();
        OKButton.SetButtonOnClick(OnOK);
        GotoShopButton.SetButtonOnClick(OnOK);
        CancelButton.SetButtonOnClick(OnCancel);
        CloseButton.SetButtonOnClick(OnCancel);
        CloseButton2.SetButtonOnClick(OnCancel);
        checkBox.SetToggleOnClick(() => OKButton.Interactable = checkBox.IsOn);
        SetChecBoxActive(false);
    }

    void Answer(bool isAccepted, Action? callback)
    {
        if (!IsOpen)
            return;
        IsAccepted = isAccepted;
        Close();
        callback?.Invoke();
    }

    /// <param name="nextCntList">For each item, how many there would be.</param>
    /// <param name="transitionLvList">For each item, the level before and after, where it raises one.</param>
    /// <param name="IsAttention">Whether diamonds are spent.</param>
    public sealed record ConfirmationWindowData(
        IReadOnlyList<ItemData> dataList, IReadOnlyList<int> nextCntList, IReadOnlyList<int[]>? transitionLvList = null,
        Action? okCallback = null, Action? cancelCallback = null, bool IsAttention = false);
}
