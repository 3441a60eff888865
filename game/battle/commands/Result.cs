using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>What a command would do: to its executor and to each target.</summary>
public static class Result
{
    /// <summary>The outcome of one request.</summary>
    public sealed class Command(Request request)
    {
        public CharaStatus Executor { get; } = new(request.Executor, request.ExecutorGimmick);

        /// <summary>In the order of the request's targets.</summary>
        public List<CharaStatus> Targets { get; } = [.. request.Targets.Select(target => new CharaStatus(target, null))];

        public Character_command command => request.Command;

        /// <summary>Who acts: a unit or a gimmick's body. A gimmick without one leaves nobody.</summary>
        public Character? Actor => Executor.Character;

        public List<Request.Option> Options => request.Options;
    }

    /// <summary>The outcome for one unit.</summary>
    public sealed class CharaStatus(Character? character, GimmickBase? gimmick)
    {
        /// <summary>The unit, or the body of the gimmick if it has one.</summary>
        public Character? Character => character ?? gimmick?.GetCharacter();

        /// <summary>Only where a gimmick acts.</summary>
        public GimmickBase? Gimmick => gimmick;

        public List<Hp> HpList { get; } = [];

        public List<CoolTime> CoolTimeList { get; } = [];

        public List<StateOrder> StateList { get; } = [];

        public bool IsJudgeCritical { get; set; }

        public bool IsJudgeMiss { get; set; }

        public bool IsJudgeBuffState { get; set; }

        public bool IsJudgeDebuffState { get; set; }

        public bool IsJudgeBadState { get; set; }

        /// <summary>All that the unit loses by the command.</summary>
        public long Damage => Sum(ChangeType.Damage);

        public void AddDamage(long value, bool isAppliedAttribute = true) => HpList.Add(new(ChangeType.Damage, value, isAppliedAttribute));

        public void AddCure(long value) => HpList.Add(new(ChangeType.Cure, value));

        public bool Changes(ChangeType type) => HpList.Exists(change => change.Type == type);

        public long Sum(ChangeType type) => HpList.Where(change => change.Type == type).Sum(change => change.Value);

        /// <summary>The states that come, or those that go.</summary>
        public IEnumerable<State> States(OrderType order) => StateList.Where(state => state.Order == order).Select(state => state.Data);

        public bool Has(OrderType order, Group.Id group) => States(order).Any(state => state.IsEqual(group));

        /// <summary>Notes of what kind a state is that was judged to come.</summary>
        public void SetJudgeState(CommandEffectType type)
        {
            IsJudgeBuffState |= CharaCommand.IsBuffEffect(type);
            IsJudgeDebuffState |= CharaCommand.IsDeBuffEffect(type);
            IsJudgeBadState |= CharaCommand.IsStatusEffect(type);
        }
    }

    /// <summary>One change of HP.</summary>
    /// <param name="IsAppliedAttribute">Whether elements count in it.</param>
    public sealed record Hp(ChangeType Type, long Value, bool IsAppliedAttribute = true);

    /// <summary>One change of cool time, in turns.</summary>
    public sealed record CoolTime(ChangeType Type, int Value);

    /// <summary>A state that comes or goes.</summary>
    public sealed record StateOrder(State Data, OrderType Order);

    public enum ChangeType
    {
        Damage = 1,
        Cure = 2,
    }

    public enum OrderType
    {
        Addition = 1,
        Delete = 2,
    }
}
