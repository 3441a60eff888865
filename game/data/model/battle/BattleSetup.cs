namespace Game.Data.Model;

/// <summary>All that a battle scene needs: the battle, the units that fight it, and what the screen before knew.</summary>
public sealed class BattleSetup
{
    public int t_member_id;
    public List<MemberCard> t_member_cards = [];
    public List<MemberEquip> t_member_eqs = [];
    public List<MemberSoulEquip> t_member_soul_eqs = [];
    public List<MemberItem> t_member_items = [];
    public MemberFormation? t_member_formation;
    public List<MemberStory> t_member_story = [];
    public BattleReady battle = new();

    // The unit that somebody lends
    public MemberCard? t_follow_member_card;
    public List<MemberEquip> t_follow_member_eqs = [];
    public List<MemberSoulEquip> t_follow_member_soul_eqs = [];
    public MemberCardRebirth? t_follow_member_card_rebirth;

    // Not the server's: the screen that starts the battle fills these in
    public StageMissionData missionData = new();
    public bool stageIsCleared;
    public MemberFriend? memberFriend;

    /// <summary>The scene that is told before the battle, "" for none.</summary>
    public string StoryBefore => t_member_story is [{ story_no: > 0 } story, ..] ? $"{story.story_no}" : "";

    /// <summary>Puts the lent unit and what it wears into its owner's tables.</summary>
    public void RegisterSupport()
    {
        if (battle.follow_member_id is "" or "0" || t_follow_member_card == null)
            return;
        var owner = DatabaseUser.CreateAsMember(battle.follow_member_id);
        owner.Register(t_follow_member_card);
        owner.Register(t_follow_member_eqs);
        owner.Register(t_follow_member_soul_eqs);
        owner.Register(t_follow_member_card_rebirth);
        owner.Register(memberFriend);
    }

    /// <summary>An ace that has left the deck leaves its place to the first unit.</summary>
    public void CorrectAce()
    {
        var hasAce = t_member_cards.Exists(card => card.id == battle.t_member_ace_card_id);
        if (battle.m_ace_bonuses.Count > 0 && !hasAce && t_member_cards.Count > 0)
            battle.t_member_ace_card_id = t_member_cards[0].id;
    }

    /// <summary>The missions that the battle shows, and those that were done before.</summary>
    public sealed class StageMissionData
    {
        public bool enabled;
        public List<int> clearNoList = [];
        public List<string> arena_mission_strList = [];
    }
}
