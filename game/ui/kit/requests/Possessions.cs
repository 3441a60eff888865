namespace Game.UI.Kit;

/// <summary>Brings what the pages know of the player in line with an answer: exactly what it has changed, and nothing else.</summary>
public static class Possessions
{
    public static void Follow(this DataStorageWhenChangeScenePrefab home, ApiResponse answer)
    {
        var equips = KeysOf(answer.Get(ApiResponse.Equips));
        var soulEquips = KeysOf(answer.Get(ApiResponse.SoulEquips));
        var units = KeysOf(answer.Get(ApiResponse.Cards)).Concat(answer.Get(ApiResponse.Rebirths).Select(rebirth => rebirth.GetKey()))
            .Concat(Wearers()).ToList();

        home.Item.Reload(KeysOf(answer.Get(ApiResponse.Items)));
        home.Equip.Reload(equips);
        home.SoulEquip.Reload(soulEquips);
        // Stones make units that the player hasn't met yet known, or forgotten.
        if (answer.Get(ApiResponse.Items).Exists(item => item.item_type == ServerConst.ITEM_TYPE_SUMMONS_STONE))
            home.ReloadUnitData();
        else
            home.UpdateUnitData(units.Concat(Wearers()).Where(id => !Ids.IsNobody(id)).Distinct().ToList());

        // Both who wore a piece before and who wears it now.
        List<string> Wearers() =>
            [.. equips.Select(home.Equip.SelectById).Concat(soulEquips.Select(home.SoulEquip.SelectById)).Select(piece => piece?.GetMemberCardId() ?? "")];
    }

    static List<string> KeysOf<T>(List<T> records) where T : class, IModel => records.ConvertAll(record => record.GetKey());
}
