using Game.Chara;
using static Game.Data.Battle.Tactical.Group;

namespace Game.Battle.Scene;

/// <summary>How a state shows on whoever is in it: by its icon, and what isn't a mere value by a colour and an effect, too.</summary>
/// <param name="Number">By it the state's pictures and its effect are named.</param>
/// <param name="Bone">Where on the figure the effect plays.</param>
public sealed record StateLook(int Number, Color Color = default, string Bone = "")
{
    static readonly Dictionary<Id, StateLook> Looks = new()
    {
        [Id.Poison] = new(10, Color.FromBytes(0, 127, 0), "pos-head-top"),
        [Id.Palsy] = new(11, Color.FromBytes(252, 167, 57), "root"),
        [Id.Sleep] = new(12, Color.FromBytes(89, 196, 193), "pos-head-top"),
        [Id.Stone] = new(13, Color.White, "head"),
        [Id.Seal] = new(14, Color.FromBytes(79, 84, 142), "pos-buff"),
        [Id.Confusion] = new(15, Color.FromBytes(118, 215, 47), "pos-head-top"),
        [Id.Blind] = new(16, Color.FromBytes(109, 109, 109), "pos-eye"),
        [Id.Slow] = new(17, Color.FromBytes(64, 120, 83), "root"),
        [Id.Burn] = new(18, Color.FromBytes(255, 84, 32), "root"),
        [Id.Stun] = new(19, Color.FromBytes(255, 242, 26), "pos-head-top"),
        [Id.AutoHeal] = new(20, Color.FromBytes(255, 177, 214), "pos-buff"),
        [Id.OverHeat] = new(21, Color.FromBytes(234, 21, 21), "root"),
        [Id.CureInhibition] = new(22, Color.White, "root"),
        [Id.Shield] = new(23, Color.White, "pos-buff"),
        [Id.Barrier] = new(24, Color.White, "pos-buff"),
        [Id.Immunity] = new(25, Color.White, "pos-buff"),
        [Id.HPMaxUp] = new(30), [Id.ATKUp] = new(30), [Id.DEFUp] = new(31), [Id.SPDUp] = new(32), [Id.CRIPUp] = new(33), [Id.CRIDUp] = new(34), [Id.MOVUp] = new(35),
        [Id.HPMaxDown] = new(40), [Id.ATKDown] = new(40), [Id.DEFDown] = new(41), [Id.SPDDown] = new(42), [Id.CRIPDown] = new(43), [Id.CRIDDown] = new(44), [Id.MOVDown] = new(45),
    };

    /// <summary>The states that show on a figure.</summary>
    public static IEnumerable<KeyValuePair<Id, StateLook>> OnFigures => Looks.Where(static entry => entry.Value.Bone != "");

    /// <summary>Its small sign.</summary>
    public Sprite? Icon => Live.Resources.Load<Sprite>($"UI/Prefabs/CharaState/StateAtlas#state-{Number}");

    public string Effect => $"Effect/StateEffect/2DE002_{Number:0000}";

    /// <summary>Null for what players don't see.</summary>
    public static StateLook? Find(Id group) => Looks.GetValueOrDefault(group);

    /// <summary>What stands on the sign: the turns that are left, or the uses of a barrier. A shield lasts as long as it is strong.</summary>
    /// <param name="turnsGone">Turns that will be over by then.</param>
    public static string CountOf(State state, int turnsGone = 0) => state.GetGroup() switch
    {
        Id.Shield => "",
        Id.Barrier => $"{state.GetRemainingTimes()}",
        _ => $"{Math.Max(0, state.GetRemainingTurn() - turnsGone)}",
    };

    /// <summary>What a unit does while nobody wants anything of it.</summary>
    public static Motion.Id IdlingOf(CharacterState state) =>
        state.CanAction() ? Motion.Id.IDLING
        : state.HasState(Id.Palsy) ? Motion.Id.BASE_PALSY
        : state.HasState(Id.Sleep) ? Motion.Id.BASE_SLEEP
        : state.HasState(Id.Stun) ? Motion.Id.BASE_STUN
        : Motion.Id.BASE_ALERT;

    /// <summary>How a unit takes it when the state acts on it; a barrier leaves it cold.</summary>
    public static Motion.Id? ReactionTo(Id group) => group switch
    {
        Id.Barrier => null,
        Id.AutoHeal => Motion.Id.POWER_UP,
        _ => Motion.Id.POWER_DOWN,
    };
}
