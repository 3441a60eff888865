namespace Game.Production;

// Commands of those who take part, as each of them does them in battles.
public partial class SkillProductionBase
{
    /// <summary>Game time after which a command is given up, whatever it waits for.</summary>
    const double LongestCommand = 15;

    /// <summary>Lets somebody do one of his own commands. What is returned ends with it; meanwhile others can do theirs.</summary>
    /// <param name="command">Which of his productions; 0 is the normal attack.</param>
    /// <param name="damage">Comes to the sum with the hits.</param>
    public virtual Routine PlayCommand(ObjectListID actor, int command, ObjectListID[] targets, int damage = 0)
    {
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            if (FindFigure(actor) is not { } figure)
                yield break;
            var guest = Manager.TakeGuest();
            var shown = 0;
            guest.Struck += Show;
            TakePlaces(guest, actor, figure, targets);
            var production = guest.CreateUniqueCommand(figure.Status.phylon, command, figure.Status.atktype);
            guest.PlayProduction(production);
            var end = Live.Clock.Time + LongestCommand;
            yield return Delay.Until(() => guest.IsProductionFinished(production) || Live.Clock.Time > end);
            Show(ObjectListID.ATTACKER, 0, 100);
            guest.Struck -= Show;
            Manager.ReleaseGuest(guest);

            void Show(ObjectListID attacker, int index, int percent)
            {
                var before = damage * shown / 100;
                shown = index > 0 ? shown : Math.Min(shown + percent, 100);
                if (damage * shown / 100 > before)
                    ShowWorldBossTotalDamage(damage * shown / 100 - before);
            }
        }
    }

    /// <summary>What is returned ends when nobody does a command any more.</summary>
    public virtual Routine WaitForCommands()
    {
        return StartSubCoroutine(Steps());

        IEnumerator Steps()
        {
            yield return Delay.Until(() => Manager.AreGuestsFree);
        }
    }

    /// <summary>Ends all of these commands at once.</summary>
    public virtual void EndCommands() => Manager.EndGuests();

    void TakePlaces(ProductionObjectManager guest, ObjectListID actor, IStageFigure figure, ObjectListID[] targets)
    {
        var way = figure.FacesRight ? 1 : -1;
        guest.WorldData = new WorldData(Manager.WorldObject, new Location(default, figure.FacesRight), new Location(new Point(way, 0), true));
        guest.TargetCountFromSource = targets.Length;
        guest.SetObject(ObjectListID.ATTACKER, Manager.GetSceneNode(actor));
        for (var i = 0; i < Math.Min(targets.Length, ObjectListIDBankMax.TARGET); i++)
            guest.SetObject(ObjectListID.TARGET + i, Manager.GetSceneNode(targets[i]));
        guest.SetObject(ObjectListID.BASEPOINT, guest.GetSceneNode(ObjectListID.TARGET));
    }
}
