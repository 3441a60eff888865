/*
 * Reads by index the values that lie in the manager's two lists, one of single values and one of
 * arrays, and tells who acts, how large and facing which way. The typed getters go through
 * OtherDataAt or OtherArrayDataAt, so a missing entry ends as 0, an empty text, false or an empty
 * array, not as an exception.
 */
namespace Game.Production;

// What callers hand to a production. Values that nobody gave are empty.
public partial class SkillProductionBase
{
    public virtual int GetOtherDataInteger(int index) => OtherDataAt(index)?.Integer ?? 0;

    public virtual float GetOtherDataFloat(int index) => OtherDataAt(index)?.Float ?? 0;

    public virtual string GetOtherDataString(int index) => OtherDataAt(index)?.String ?? "";

    public virtual bool GetOtherDataBool(int index) => OtherDataAt(index) is { Bool: true };

    /// <summary>Calls back whoever plays this.</summary>
    public virtual void PlayOtherEvent(int index) => OtherDataAt(index)?.Event?.Invoke();

    public virtual int[] GetOtherArrayDataInteger(int index) => OtherArrayDataAt(index)?.Integer ?? [];

    public virtual float[] GetOtherArrayDataFloat(int index) => OtherArrayDataAt(index)?.Float ?? [];

    public virtual string[] GetOtherArrayDataString(int index) => OtherArrayDataAt(index)?.String ?? [];

    public virtual bool[] GetOtherArrayDataBool(int index) => OtherArrayDataAt(index)?.Bool ?? [];

    public virtual int GetAttackerID() => (int)attackerID;

    public virtual int GetAttackerIndex() => attackerIndex;

    /// <summary>How many squares the command hits, or what the caller says.</summary>
    public virtual int GetTargetCount() => Manager.TargetCountFromSource ?? Manager.WorldData.Range?.Count ?? 0;

    public virtual float GetAttackerScale() => attackerScale;

    public virtual bool GetIsDirectionRight() => isDirectionRight;

    /// <summary>
    /// Turns nothing by itself: PaintBackground reads the side when it is called, so a background
    /// already painted stays as it is.
    /// </summary>
    public virtual void SetIsDirectionRight(bool isRight) => isDirectionRight = isRight;

    /// <summary>
    /// Takes any index: with two entries, 2 and -1 both lead to the getters' empty values.
    /// </summary>
    OtherData? OtherDataAt(int index) => Manager.OtherDataList.ElementAtOrDefault(index);

    OtherArrayData? OtherArrayDataAt(int index) => Manager.OtherArrayDataList.ElementAtOrDefault(index);
}
