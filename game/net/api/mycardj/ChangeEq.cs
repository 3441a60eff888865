namespace Game.Net.Api.MyCardj;

/// <summary>Turns a unit into soul equipment. The unit is gone, with all that it had gained by rebirth.</summary>
public static class ChangeEq
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string cardId, int type) =>
            Post("mycardj/change_eq", handling, new { id = cardId, type });
    }

    public sealed class Response() : ApiResponse(
        Cards.Remove, new Records<MemberCardRebirth>(Cards.Key).Remove,
        Members, Items, MarkSoulEquips, SoulEquips, Equips, DeckEquips, WorldBossDeckEquip)
    {
        /// <summary>What the unit has become. The soul equipment that it wore, always of another kind, is free now and comes along.</summary>
        public MemberSoulEquip FindMade(string kind) => Get(SoulEquips).First(soul => soul.m_eq_id == kind);
    }
}
