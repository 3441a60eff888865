/*
 * Plays motions on one figure, singly or as a chain, and tints it with four sliders. Enter loads a
 * unit, replaces the model, paints it and lets it idle; the motion buttons either play at once or
 * add to chain, which the play button hands to Play. Until the first load ends model is null, and
 * Paint and Play then do nothing.
 */
using Game.Chara;

namespace Game.Tools;

/// <summary>Lets anybody play any motion, or several in a row, in any colour.</summary>
public sealed class MotionPreview() : WatchPage(ToolGroup.Figures, "動作")
{
    /// <summary>Figures stand on their place.</summary>
    const float Feet = -110;

    readonly List<Motion.Id> chain = [];
    readonly List<Slider> colors = [];
    CharaImage? model;
    Text news = null!;

    protected override void Start()
    {
        base.Start();
        var units = DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values.ToList();
        var who = Form.Choice("角色", units.Select(unit => $"{unit.id} {unit.name}"), index => StartRoutine(Enter(units[index].id)));
        Form.Field("編號").Ended.Add(text =>
        {
            // The text must match the id digit for digit; otherwise the message tells an unknown
            // number from text that is no number.
            if (units.FindIndex(unit => $"{unit.id}" == text) is >= 0 and var index)
                who.Value = index;
            else
                news.Value = int.TryParse(text, out _) ? $"沒有角色 {text}" : "ID請輸入數字";
        });
        news = Form.Fact("狀況");
        var isChain = Form.Switch("連續動作", isOn: false);
        Form.Actions(("清空", () =>
        {
            chain.Clear();
            news.Value = "";
        }), ("連續播放", () => Play(chain)));
        Form.Menu(Enum.GetValues<Motion.Id>().Where(id => id is not (Motion.Id.INVALID or Motion.Id.NUM)).Order().Select(id => ($"{id}", (Action)(() =>
        {
            if (!isChain.IsOn)
            {
                Play([id]);
                return;
            }
            // Here the motion is just gathered; playing the chain does not empty it, the clear
            // button does.
            chain.Add(id);
            news.Value = string.Join(" → ", chain);
        }))));
        foreach (var part in (string[])["紅", "綠", "藍", "不透明"])
            colors.Add(Form.Amount(part, 0, 1, 1, _ => Paint()));
        StartRoutine(Enter(units[0].id));
    }

    /// <summary>Takes the place of whoever stands there.</summary>
    IEnumerator Enter(int id)
    {
        SkelCharaInstanceManager.Instance!.LoadRequest(id);
        yield return Delay.Until(() => SkelCharaInstanceManager.Instance.IsLoadEnd);
        // The old model goes after the wait, so the place is not empty while the next one loads.
        if (model != null)
            model.Node.Destroy();
        model = CharaImage.Create(id, View);
        model.Node.Rect!.Anchored = new Vector2(0, Feet);
        ((ImageModel)model.GetExt()).SetRaycastTarget(false);
        Paint();
        model.PlayMotion(Motion.Id.IDLING);
    }

    void Paint()
    {
        // The pattern asks for exactly four sliders, so a call while they are still being added
        // does nothing.
        if (model != null && colors is [var red, var green, var blue, var alpha])
            model.SetColor(new Color(red.Value, green.Value, blue.Value, alpha.Value));
    }

    void Play(List<Motion.Id> motions)
    {
        if (motions.Count == 0 || model == null)
            return;
        // Fixed as text now, so the closing message names the motions of this run even if chain
        // has changed since.
        var names = string.Join(" → ", motions);
        news.Value = names;
        model.PlayMotion(motions, () => news.Value = $"{names}　complete");
    }
}
