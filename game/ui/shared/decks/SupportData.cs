using Game.Data.Model;

namespace Game.UI;

/// <summary>Somebody who helps in a quest, and the unit that they lend.</summary>
public sealed record SupportData(MemberFriend MemberData, UICharacter CharacterData)
{
    /// <summary>Finds whom the player has chosen for the next quest; null for nobody.</summary>
    public static SupportData? FindChosen() =>
        DataStorageWhenChangeScenePrefab.Instance!.SupportMemberID is not ("" or "0") and var id
        && DatabaseUser.CreateAsMember(id).GetOrNull<MemberFriend>(id) is { } friend
        && UICharacter.CreateSupportUICharaData(friend) is { } unit
            ? new SupportData(friend, unit)
            : null;
}
