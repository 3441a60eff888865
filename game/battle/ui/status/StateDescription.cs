/*
 * Turns a battle state into the strings that the status display shows. The constructor does all
 * the work once: it looks up the text ids for the state's group, puts the strength of the main
 * element into the effect text, and picks the counter that suits the group. The results are
 * read-only and don't follow later changes of the state, so a fresh view needs a new object.
 */
using Game.Data.Battle.Tactical;
using static Game.Data.Battle.Tactical.Group.Id;
using static Game.Framework.TextId;

namespace Game.Battle.UI;

/// <summary>What players read of a state.</summary>
public sealed class StateDescription
{
    /// <summary>
    /// Also decides which states are visible: a group without an entry here yields only empty
    /// strings, so a new group needs its entry before players can read about it.
    /// </summary>
    static readonly Dictionary<Group.Id, (TextId Name, TextId Effect)> Texts = new()
    {
        [Poison] = (POISON, STATE_DESC_EF_POISON),
        [Palsy] = (PARALYSIS, STATE_DESC_EF_PARALYSIS),
        [Sleep] = (SLEEP, STATE_DESC_EF_SLEEP),
        [Stone] = (STONE, STATE_DESC_EF_STONE),
        [Seal] = (SEAL, STATE_DESC_EF_SEAL),
        [Confusion] = (CONFUSION, STATE_DESC_EF_CONFUSION),
        [Blind] = (DARKNESS, STATE_DESC_EF_DARKNESS),
        [Slow] = (CANT_MOVE, STATE_DESC_EF_CANT_MOVE),
        [Burn] = (BURN, STATE_DESC_EF_BURN),
        [Stun] = (STAN, STATE_DESC_EF_STAN),
        [AutoHeal] = (AUTO_HEAL, STATE_DESC_EF_AUTO_HEAL),
        [OverHeat] = (OVER_HEAT, STATE_DESC_EF_OVER_HEAT),
        [CureInhibition] = (CURE_INHIBITION, STATE_DESC_EF_CURE_INHIBITION),
        [Shield] = (SHIELD, STATE_DESC_EF_SHIELD),
        [Group.Id.Barrier] = (BARRIER, STATE_DESC_EF_BARRIER),
        [Immunity] = (IMMUNITY, STATE_DESC_EF_IMMUNITY),
        [HPMaxUp] = (STATE_NAME_HPMAX_UP, STATE_DESC_EF_HPMAX_UP),
        [ATKUp] = (STATE_NAME_ATK_UP, STATE_DESC_EF_ATK_UP),
        [DEFUp] = (STATE_NAME_DEF_UP, STATE_DESC_EF_DEF_UP),
        [SPDUp] = (STATE_NAME_SPD_UP, STATE_DESC_EF_SPD_UP),
        [CRIPUp] = (STATE_NAME_CRIP_UP, STATE_DESC_EF_CRIP_UP),
        [CRIDUp] = (STATE_NAME_CRID_UP, STATE_DESC_EF_CRID_UP),
        [MOVUp] = (STATE_NAME_MOVE_UP, STATE_DESC_EF_MOVE_UP),
        [HPMaxDown] = (STATE_NAME_HPMAX_DOWN, STATE_DESC_EF_HPMAX_DOWN),
        [ATKDown] = (STATE_NAME_ATK_DOWN, STATE_DESC_EF_ATK_DOWN),
        [DEFDown] = (STATE_NAME_DEF_DOWN, STATE_DESC_EF_DEF_DOWN),
        [SPDDown] = (STATE_NAME_SPD_DOWN, STATE_DESC_EF_SPD_DOWN),
        [CRIPDown] = (STATE_NAME_CRIP_DOWN, STATE_DESC_EF_CRIP_DOWN),
        [CRIDDown] = (STATE_NAME_CRID_DOWN, STATE_DESC_EF_CRID_DOWN),
        [MOVDown] = (STATE_NAME_MOVE_DOWN, STATE_DESC_EF_MOVE_DOWN),
    };

    /// <summary>Empty for a state that players don't see.</summary>
    public StateDescription(State state)
    {
        // The properties already hold empty strings at this point, so returning early leaves a
        // description that can be read without null checks.
        if (!Texts.TryGetValue(state.GetGroup(), out var texts) || state.GetMainElement() is not { } element)
            return;
        name = TextManager.Get(texts.Name);
        // The sign is dropped, as rises and falls have groups and texts of their own: -20 in
        // percent becomes "20%".
        var amount = Math.Abs(element.GetValue()) + (element.unit == EnhancementEffect.Unit.Percentage ? "%" : "");
        // A text without the placeholder stays as it is, so effects that have no strength to tell
        // need no special case.
        effect = TextManager.Get(texts.Effect).Replace("{0}", amount);
        (remain, limit, limitUnit) = state.GetGroup() switch
        {
            Shield => (NumberText.Of(element.GetValue()), NumberText.Of(element.GetValue()), TextManager.Get(SORT_HP)),
            Group.Id.Barrier => (state.GetRemainingTimes().ToString(), state.GetLimitTimes().ToString(), TextManager.Get(STATE_LIMIT_UNIT_TIMES)),
            _ => (state.GetRemainingTurn().ToString(), state.GetLimitTurn().ToString(), TextManager.Get(STATE_LIMIT_UNIT_TURN)),
        };
    }

    public string name { get; } = "";

    /// <summary>What is left: turns, uses, or the strength of a shield.</summary>
    public string remain { get; } = "";

    /// <summary>
    /// For a shield this equals what is left, as both read the present value of the main element.
    /// </summary>
    public string limit { get; } = "";

    /// <summary>What <see cref="remain"/> and <see cref="limit"/> count.</summary>
    public string limitUnit { get; } = "";

    public string effect { get; } = "";
}
