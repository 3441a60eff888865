namespace Game.UI.Screens.WorldBoss;

/// <summary>The boss is for guilds that have, or once had, enough strong units.</summary>
public static class WorldBossGate
{
    const int Rarity = 5, Units = 5;

    public static bool IsOpen => Passed.WorldBossAlreadyOpenFlg;

    public static bool IsBossThere => DatabaseUser.CreateAsMyAccount().GetOrNull<WorldBossInSession>("0") is { world_boss_in_session: true };

    /// <summary>What it takes, for whoever stands before it.</summary>
    public static string Condition => TextManager.GetFormat(TextId.WORLDBOSS_OPEN_CONDITIONS, Rarity, Units);

    static WorldBossAlreadyOpenFlgLocalSaveData Passed => WorldBossAlreadyOpenFlgLocalSaveData.Instance;

    /// <summary>Opens it for good to a guild that has become strong enough. Returns whether it has opened just now.</summary>
    public static bool TryOpen()
    {
        if (IsOpen || !IsBossThere || DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values.Count(unit => unit.StatusData.rare >= Rarity) < Units)
            return false;
        Passed.WorldBossAlreadyOpenFlg = true;
        WorldBossAlreadyOpenFlgLocalSaveData.Save();
        return true;
    }
}
