using Game.UI.Screens.Units;

namespace Game.UI.Screens.Decks;

/// <summary>The parties together with a friend's unit, which takes the place of one member for the next quest.</summary>
public sealed class DeckListViewWithSupportController : DeckListViewController
{
    public CharStatusController SupportCharStatus = null!;

    /// <summary>The part of the card that sends the unit back.</summary>
    public SceneNode DeleteSupportPanel = null!;

    public SupportData? Support { get; private set; }

    /// <summary>Told after every change of party or support.</summary>
    public Signal SupportChanged { get; } = new();

    static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>Places the unit on the party that is shown. One that fights there already is not wanted twice.</summary>
    public void SetSupport(SupportData? support)
    {
        Support = support == null || IsInParty(support) ? null : support;
        if (Support == null)
            (Home.SupportMemberID, Home.SupportDeckPos) = ("", 0);
        SupportCharStatus.Node.Active = Support != null;
        if (Support != null)
        {
            SupportCharStatus.Node.SetParent(Members.Squares.Members[Home.SupportDeckPos], keepWorld: false);
            SupportCharStatus.SetData(Home.SupportDeckPos, Support.CharacterData, Shown.FormationData);
        }
        SupportChanged.Invoke();
    }

    /// <summary>The units that would fight, each once.</summary>
    public IEnumerable<UICharacter> Fighters => Members.Cards
        .Select(card => Support != null && card.GetDeckMemberNum == Home.SupportDeckPos ? Support.CharacterData : card.CharaData)
        .OfType<UICharacter>();

    public override void OnChangeFormation()
    {
        base.OnChangeFormation();
        if (Support != null)
            SupportCharStatus.SetFormation(Shown.FormationData);
    }

    protected override void ShowMembers()
    {
        base.ShowMembers();
        SetSupport(SupportData.FindChosen());
    }

    protected override void OnTap(PointerEvent pointer)
    {
        var removes = CardTaps.Hits(pointer, DeleteSupportPanel);
        if (Support == null || !removes && !CardTaps.Hits(pointer, SupportCharStatus.Node))
        {
            base.OnTap(pointer);
            return;
        }
        SoundPlayer.PlaySE(SoundPlayer.SE_ENTER);
        if (removes)
            SetSupport(null);
        else
            UnitDetailWindow.Open(Support);
    }

    bool IsInParty(SupportData support) => Members.Cards.Any(card =>
        card.GetDeckMemberNum != Home.SupportDeckPos && card.CharaData?.StatusData.CharId == support.CharacterData.StatusData.CharId);
}
