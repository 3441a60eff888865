/*
 * Runs a page for trying commands and chains on a battle field. It leaves setup data for the
 * battle, waits until that battle exists, and only then builds the CommandTrial that does the
 * placing, aiming and playing. The controls and the pointer call the trial, mostly only while
 * nothing plays. Play closes the panel's tab, and Watch, called each frame, times the run and
 * afterwards restores the units and the tab.
 */
using Game.Battle;
using Game.Battle.Scene;
using Game.Battle.UI;
using Game.Production;

namespace Game.Tools;

/// <summary>
/// Tries anybody's commands on a real field, by the rules and with all that battles show: choose who acts, tap a square to
/// aim there, and play. The other mouse button puts whoever acts onto a square. Chains line everybody up by themselves.
/// </summary>
public sealed class CommandPreviewController : BaseBehaviour
{
    /// <summary>
    /// Chosen at the start if the player has it, else the first in the list.
    /// </summary>
    const int FirstUnit = 5001011;
    const int FirstSquare = 15;

    /// <summary>
    /// Runs parallel to GroundNames: choice 7 is ground 12 under the eighth name. Both must change
    /// together.
    /// </summary>
    static readonly int[] Grounds = [1, 2, 3, 4, 5, 6, 7, 12, 13, 14, 17];
    static readonly string[] GroundNames = ["公會", "草原", "森林", "遺跡", "旅店", "召喚之間", "火山", "草原（夜）", "森林（夜）", "遺跡（夜）", "火山（夜）"];
    static readonly string[] Elements = ["無", "炎", "水", "木", "光", "闇"];

    public DropDown Characters = null!;
    public InputField Number = null!;
    public DropDown Ground = null!;
    public DropDown Speed = null!;
    public List<Button> Skills = [];
    public List<Text> SkillNames = [];
    public Button SkillDoneButton = null!;
    public Toggle CommandTab = null!;
    public DropDown Chains = null!;
    public Button ChainButton = null!;
    public Toggle ChainTab = null!;
    public Toggle Preparing = null!;
    public Toggle FacesRight = null!;
    public Text Elapsed = null!;
    public PreviewColorMenu Light = null!;
    public PreviewMovableCamera Eye = null!;
    public HitNumbers Numbers = null!;

    CommandTrial trial = null!;
    List<Unit> units = [];
    /// <summary>
    /// The tab that Play closed, to be opened again; null while nothing started from here is
    /// running.
    /// </summary>
    Toggle? playedFrom;
    double seconds;
    bool wasPlaying;

    static BattleScene Scene => BattleScene.Instance!;

    /// <summary>
    /// The setup is left before StartSteps waits for the battle, and is taken away again when the
    /// page goes.
    /// </summary>
    protected override void OnCreated() =>
        ShareObjectManager.Instance!.SetData(new BattleSetupInfo { settings = new() { OnlyTriesCommands = true, IsDebugable = true }, party = [] });

    protected override void OnDestroyed() => ShareObjectManager.Instance?.RemoveData<BattleSetupInfo>();

    protected override IEnumerator? StartSteps()
    {
        yield return Delay.Until(() => Scene.Battle != null);
        trial = new CommandTrial(Scene);
        Numbers.Follow(Scene.Node.GetInTree<BattleProductions>()!.Stage);
        units = [.. DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values];
        Characters.Options = [.. units.Select(unit => $"{unit.id} {unit.name} {Elements.ElementAtOrDefault(unit.attribute)}")];
        Characters.Value = Math.Max(units.FindIndex(unit => unit.id == FirstUnit), 0);
        Ground.Options = [.. GroundNames];
        // Set before the handlers are added, so the first ground is applied by hand at the end of
        // these steps.
        Ground.Value = 1;
        Speed.Options = ["× 1", "× 2", "× 4"];
        Characters.Changed.Add(_ => Enter(trial.Square));
        // Only a complete id chooses somebody; half-typed text changes nothing.
        Number.Changed.Add(text =>
        {
            if (units.FindIndex(unit => $"{unit.id}" == text) is >= 0 and var index)
                Characters.Value = index;
        });
        Ground.Changed.Add(choice => trial.ChangeGround(Grounds[choice]));
        // Choices 0, 1 and 2 give speeds 1, 2 and 4, in step with the options above.
        Speed.Changed.Add(choice => BattleHelper.UseBattleSpeed(1 << choice));
        FacesRight.Changed.Add(_ => Enter(trial.Square));
        for (var i = 0; i < Skills.Count; i++)
        {
            // The loop has a single i for all the handlers, so each needs its own copy; otherwise
            // every button would choose the number after the last.
            var command = i;
            Skills[i].SetButtonOnClick(() => Choose(command));
        }
        SkillDoneButton.SetButtonOnClick(() => Play(CommandTab));
        // Whoever strikes from behind needs nobody else.
        var chains = Scene.Battle!.Data.Chains.FindAll(chain => chain.chain_type != (int)ChainStatus.ChainType.BACK_ATTACK);
        // The options follow the filtered list, and so must every index taken from this control.
        Chains.Options = [.. chains.Select(chain => chain.name)];
        Chains.ShowChoice();
        Chains.Changed.Add(chain => trial.LineUp(chains[chain]));
        ChainTab.Changed.Add(isOn =>
        {
            if (isOn && !trial.IsChain && !trial.IsPlaying)
                trial.LineUp(chains[Chains.Value]);
        });
        CommandTab.Changed.Add(isOn =>
        {
            if (isOn && trial.IsChain && !trial.IsPlaying)
                Enter(FirstSquare);
        });
        ChainButton.SetButtonOnClick(() => Play(ChainTab));
        Light.Changed.Add(color => ProductionCamera.Find()?.SetCameraColor(color));
        BattleHelper.UseBattleSpeed(1);
        trial.ChangeGround(Grounds[Ground.Value]);
        Enter(FirstSquare);
    }

    protected override void FrameStep()
    {
        // Frames already run while StartSteps still waits for the battle.
        if (trial is null)
            return;
        Watch();
        Eye.IsAvailable = !trial.IsPlaying;
        // Nothing is aimed or placed during play, over the interface or off the field, where no
        // square of 0 or more is found.
        if (trial.IsPlaying || InputManager.Instance is not { IsPointerOverSceneNode: false } pointer || Scene.Field.SquareAt(Live.Input.Position) is not (>= 0 and var square))
            return;
        if (pointer is { IsWorldTapped: true, IsButtonDrag: false })
            trial.Aim(square);
        else if (Live.Input.WentDown(1))
            Enter(square);
    }

    /// <summary>Counts the real time of what plays, and puts everybody back when it is over.</summary>
    void Watch()
    {
        if (trial.IsPlaying && playedFrom != null)
        {
            // The first frame of a run starts from 0. Unscaled time is added, so a run at × 4
            // shows the shorter time it really took; 1.5 seconds at a target rate of 60 are 90
            // frames.
            seconds = wasPlaying ? seconds + Live.Clock.UnscaledDelta : 0;
            Elapsed.Value = $"{seconds:0.00} 秒　{seconds * Live.Clock.TargetRate:0} 格";
        }
        else if (!trial.IsPlaying && wasPlaying && playedFrom != null)
        {
            // Reached once, in the first frame after the end. The units are put back before the
            // tab opens, since its handler may place them anew.
            trial.Recover();
            playedFrom.IsOn = true;
            playedFrom = null;
        }
        // Has to come last, as both branches above compare with the frame before.
        wasPlaying = trial.IsPlaying;
    }

    /// <summary>The panel makes room for what there is to see.</summary>
    void Play(Toggle from)
    {
        // Asked before the tab closes: without a run, Watch would never open it again.
        if (!trial.CanPlay)
            return;
        (playedFrom = from).IsOn = false;
        Eye.IsAvailable = false;
        // Preparation applies to single commands only, never to chains.
        trial.Play(from == CommandTab && Preparing.IsOn);
    }

    void Enter(int square)
    {
        if (trial.IsPlaying)
            return;
        trial.Enter(int.Parse($"{units[Characters.Value].id}"), square, FacesRight.IsOn);
        for (var i = 0; i < Skills.Count; i++)
        {
            // A slot without a command keeps its button, but it can't be pressed.
            var name = trial.NameOf(i);
            (SkillNames[i].Value, Skills[i].Interactable) = (name ?? "沒有技能", name != null);
        }
    }

    void Choose(int command)
    {
        if (!trial.IsPlaying)
            trial.Choose(command);
    }
}
