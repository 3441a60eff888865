using System.Globalization;
using static Game.Data.Model.RebirthConfig;

namespace Game.UI.Screens.Units;

/// <summary>The eight values of a unit: as they are, or before and after a change.</summary>
public sealed class UnitStatusPage1 : Component
{
    /// <summary>The values in their order, each with the kind of rebirth that colours it.</summary>
    static readonly (string Rebirth, TextId? Format, Func<CharaStatus, int> Read)[] Values =
    [
        (TypeHP, null, status => status.hp),
        (TypeATK, null, status => status.atk),
        (TypeDEF, null, status => status.def),
        (TypeSPD, null, status => status.spd),
        (TypeCRI_PER, TextId.PERCENT, status => status.criPer),
        (TypeCRI_DMG, TextId.PERCENT, status => status.criDmg),
        (TypeMOVE, null, status => status.move),
        (TypeCT, null, ReadCoolTime),
    ];

    readonly List<CountedText> counted = [];

    public List<Text> ValueList = [];

    /// <summary>Only where changes are shown. Values that stay the same keep their place meanwhile.</summary>
    public SceneNode? BeforeAfterStatusObj;

    public List<Text> BeforeList = [];
    public List<Text> AfterList = [];

    /// <summary>Writes the values as they are, which are those before a change, too.</summary>
    public void UpdateStatus(CharaStatus status)
    {
        for (var i = 0; i < Values.Length; i++)
        {
            var (text, color) = (Write(i, Values[i].Read(status)), GradeColors.Of(status.rebirthCnts.GetValueOrDefault(Values[i].Rebirth)));
            (ValueList[i].Value, ValueList[i].Color) = (text, color);
            if (i < BeforeList.Count)
                (BeforeList[i].Value, BeforeList[i].Color) = (text, color);
        }
    }

    /// <summary>Shows beside each value what it becomes, if it changes: it counts up from what it was.</summary>
    public void UpdateUnitAfterStatus(CharaStatus before, CharaStatus after)
    {
        if (BeforeAfterStatusObj == null)
            return;
        BeforeAfterStatusObj.Active = true;
        for (var i = 0; i < AfterList.Count; i++)
        {
            var (old, next) = (Values[i].Read(before), Values[i].Read(after));
            if (!AfterList[i].Node.Active)
                counted[i].Set(old);
            ShowAsChange(i, next != old);
            AfterList[i].Color = ChangeColors.Of(next - old);
            counted[i].Show(next);
        }
    }

    /// <summary>Shows the values alone again.</summary>
    public void HideChanges()
    {
        if (BeforeAfterStatusObj == null)
            return;
        BeforeAfterStatusObj.Active = false;
        for (var i = 0; i < AfterList.Count; i++)
            ShowAsChange(i, false);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < AfterList.Count; i++)
        {
            var place = i;
            counted.Add(new CountedText(AfterList[i], value => Write(place, value)));
        }
    }

    void ShowAsChange(int place, bool isChange)
    {
        ValueList[place].Node.Active = !isChange;
        BeforeList[place].Node.Active = AfterList[place].Node.Active = isChange;
    }

    static string Write(int place, int value) =>
        Values[place].Format is { } format ? TextManager.GetFormat(format, value) : NumberText.Of(value);

    /// <summary>What rebirths take off the cool times, as the server words it.</summary>
    static int ReadCoolTime(CharaStatus status) =>
        DatabaseUser.CreateAsMyAccount().GetOrNull<RebirthConfig>("0") is { } config
        && config.RebirthParamList.GetValueOrDefault(TypeCT)?.ElementAtOrDefault(status.rebirthCnts.GetValueOrDefault(TypeCT) - 1) is { } step
        && int.TryParse(step.enh_str, CultureInfo.InvariantCulture, out var turns)
            ? turns
            : 0;
}
