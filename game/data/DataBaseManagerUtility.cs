namespace Game.Data;

/// <summary>Short ways to the records of whoever plays.</summary>
public static class DataBaseManagerUtility
{
    // Plays as long as no account is stored: in the tutorial and in developers' scenes.
    const string NobodyYet = "dummy-member";

    public static DatabaseUser GetDBUser() =>
        MemberAccount.IsExist() ? DatabaseUser.CreateAsMyAccount() : DatabaseUser.CreateAsMember(NobodyYet);

    public static string GetMemberId() => GetDBUser().GetMemberId();

    public static T? GetData<T>(long id) where T : class, IModel => GetDBUser().GetOrNull<T>(id);

    public static bool IsExistData<T>(long id) where T : class, IModel => GetData<T>(id) != null;

    public static List<FormationLvs> GetFormationLvsDataList(int formationId) =>
        GetDBUser().GetAll<FormationLvs>().Values.Where(level => level.m_formation_id == formationId).ToList();
}
