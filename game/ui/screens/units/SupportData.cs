namespace Game.UI.Screens.Units;

/// <summary>Somebody who helps in a quest, and the unit that they lend.</summary>
public sealed record SupportData(MemberFriend MemberData, UICharacter CharacterData)
{
    /// <summary>The helper's own id.</summary>
    public string GetKey => MemberData.t_members.id;

    /// <summary>Finds whom the player has chosen for the next quest; null for nobody.</summary>
    public static SupportData? FindChosen() =>
        DataStorageWhenChangeScenePrefab.Instance!.SupportMemberID is not ("" or "0") and var id ? Find(id) : null;

    /// <summary>Somebody that an answer of the server has told of, with the unit that they lend.</summary>
    public static SupportData? Find(string id) =>
        DatabaseUser.CreateAsMember(id).GetOrNull<MemberFriend>(id) is { } friend
        && UICharacter.CreateSupportUICharaData(friend) is { charaData.charaMember: not null } unit
            ? new SupportData(friend, unit)
            : null;
}
