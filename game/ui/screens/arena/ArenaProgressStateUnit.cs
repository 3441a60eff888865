namespace Game.UI.Screens.Arena;

/// <summary>One of the ten opponents of a rank, small: three stars for who was beaten, or the word that the player has lost.</summary>
public sealed class ArenaProgressStateUnit : Component
{
    const string TemplatePath = "UI/Arena/Parts/DefenderSlot";

    public UnitIconController UnitIcon = null!;

    /// <summary>Lies over somebody who was beaten.</summary>
    public SceneNode Beaten = null!;

    public SceneNode LoseText = null!;
    public SceneNode WinBase = null!;
    public List<SceneNode> WinImage = [];

    public static ArenaProgressStateUnit Create(SceneNode parent) => Template.Create<ArenaProgressStateUnit>(TemplatePath, parent);

    public void UpdateData(ArenaData.DEFENDER_INFO? opponent)
    {
        UnitIcon.Node.Active = opponent != null;
        LoseText.Active = opponent is { LoseFlag: true };
        Beaten.Active = WinBase.Active = opponent is { LoseFlag: false, WinFlag: true };
        if (opponent == null)
            return;
        var leader = opponent.GetOrCreateCardInfo(1).DefenderCard;
        UnitIcon.UpdateItem(UICharacter.CreateForShow(leader.m_card_id, leader.rare));
        UnitIcon.HideLabel();
        UnitIcon.SetEnableRareImage(false);
        foreach (var (star, isDone) in WinImage.Zip([opponent.WinCompleteFlag, opponent.SurviveCompleteFlag, opponent.TurnCountCompleteFlag]))
            star.Active = isDone;
    }
}
