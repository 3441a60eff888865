/*
 * Turns a unit into its record for the battle save, and puts such a record back onto a unit that
 * has been placed anew. Passives are stored here, but BattleController restores them itself, once
 * all units have their status and states back.
 */
using Game.Data.Battle.Tactical;

namespace Game.Battle;

/// <summary>What the battle save keeps of one unit.</summary>
static class SavedUnit
{
    public static BattleLocalSaveData.CharaInfo Store(Character unit)
    {
        var status = new SavedStatus();
        status.Set(unit.Status);
        var record = new BattleLocalSaveData.CharaInfo
        {
            createIndex = unit.GetCreateIndex(),
            status = status,
            direction = unit.FacesRight ? 1 : 0,
            situation = (int)unit.CharaSituation.Data,
            commandInfoList = unit.Commands.getCommandList().ConvertAll(command => command.GetCommandInfo().Clone()),
            commandPreparetionData = unit.Commands.getPreparetionData().Clone(),
            elementInfoList = unit.State.GetController().SelectAll().ConvertAll(Store),
        };
        unit.StorePassives(record);
        return record;
    }

    public static void Restore(Character unit, BattleLocalSaveData.CharaInfo saved)
    {
        // Checked before anything is written. Resume passes this exception on as it is, and
        // BattleOpening then deletes the stored battle.
        if (saved.status.CharId != unit.Status.CharId)
            throw new InvalidDataException($"Unit {saved.createIndex} isn't the one that was saved.");
        unit.Status.Set(saved.status);
        unit.FacesRight = saved.direction != 0;
        unit.CharaSituation.Data = (CharaSituation.SituationType)saved.situation;
        // Commands are matched by position alone, so both lists must have the same order.
        foreach (var (command, info) in unit.Commands.getCommandList().Zip(saved.commandInfoList))
            command.SetCommandInfo(info);
        unit.Commands.setPreparetionData(saved.commandPreparetionData);
        // Cleared first, so that the saved states don't come on top of those the unit already
        // carries.
        unit.State.ResetAll();
        foreach (var state in saved.elementInfoList)
            unit.State.GetController().Add(Restore(state, unit));

        // The ground may have killed it before anybody has seen it fall.
        if (unit.Status.hp <= 0)
            unit.SetDeadFlag(true);
    }

    static BattleLocalSaveData.ELementInfo Store(State state) => new() { id = (int)state.GetGroup(), elements = [.. state.GetElementAll().Select(RecordJson.Copy)] };

    /// <summary>
    /// The record has only the group's number and the elements, so the unit that carries the state
    /// becomes its root.
    /// </summary>
    static State Restore(BattleLocalSaveData.ELementInfo saved, Character unit) =>
        new((Group.Id)saved.id, Root.CreateAsCharacter(unit), saved.elements.ConvertAll(RecordJson.Copy));
}
