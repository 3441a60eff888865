using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>Lets states act, and knows which of them reach beyond their holders.</summary>
public sealed class TacticalStateManager(BattleController battle)
{
    // The kinds of state that spread to the squares around their holder, and how far.
    static readonly Dictionary<Group.Id, int> Reach = new()
    {
        [Group.Id.StateAdditionToGroundInRange1] = 1,
        [Group.Id.StateAdditionToGroundInRange2] = 2,
    };

    public BattleController Battle => battle;

    /// <summary>Lets a state do at once all that it does, and tells the stage of what can be seen.</summary>
    public void Execute(State state, Character holder)
    {
        foreach (var element in state.GetElementAll())
            foreach (var target in SelectTargetCharacter(element.target, holder))
                Execute(state, element, target);
    }

    /// <summary>What others spread onto a square and what acts there on this side: gifts of its own units, burdens of the others.</summary>
    public List<Element> SelectEffectiveToSelfFactionFromGround(FACTION faction, int square)
    {
        var acting = new List<Element>();
        foreach (var unit in battle.GetCharaManager().GetAll().Where(unit => !unit.IsDead && unit.State.HasSomething()))
        {
            var target = unit.IsMyFaction(faction) ? Target.Id.Mikata : Target.Id.Teki;
            foreach (var state in unit.State.GetController().SelectByGroup(Reach.Keys).Where(state => Reaches(unit, square, Reach[state.GetGroup()])))
                acting.AddRange(state.GetElementAll().Where(element => element.IsEqual(target)));
        }
        return acting;
    }

    // Not the holder's own square.
    bool Reaches(Character unit, int square, int steps)
    {
        var offset = battle.GetMapManager().GetCalcPointFromIndex(square) - unit.GetPosPoint();
        return Math.Abs(offset.x) + Math.Abs(offset.y) is var distance && distance > 0 && distance <= steps;
    }

    IReadOnlyList<Character> SelectTargetCharacter(Target.Id target, Character holder) => target switch
    {
        Target.Id.Teki => battle.GetCharaManager().GetByFaction(holder.GetEnemyFaction()),
        Target.Id.Mikata => battle.GetCharaManager().GetByFaction(holder.Faction),
        Target.Id.Self => [holder],
        _ => [],
    };

    void Execute(State state, Element element, Character target)
    {
        switch (element.effect.id)
        {
            case Effect.Id.HPDamage:
                var damage = AmountFor(target, element);
                target.Damage(damage);
                battle.Stage.Ail(target, state, new Hit(null, target, HitKind.Damage, damage));
                break;
            case Effect.Id.HPHealing:
                var cure = target.State.HasState(Group.Id.CureInhibition) ? 0 : AmountFor(target, element);
                target.Cure(cure);
                battle.Stage.Ail(target, state, new Hit(null, target, HitKind.Cure, cure));
                break;
            case Effect.Id.CanNotAction or Effect.Id.OverHeat or Effect.Id.Shield or Effect.Id.Barrier:
                battle.Stage.Ail(target, state, null);
                break;
        }
    }

    static long AmountFor(Character target, Element element) => element.unit == EnhancementEffect.Unit.Percentage
        ? (long)(element.GetValue() / 100.0 * target.Enhanced.TotalHpMax())
        : element.GetValue();
}
