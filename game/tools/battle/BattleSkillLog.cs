/*
 * Logs the commands used in battles while the switch is on. Switching it on makes a node that is
 * kept apart from the scenes; each frame it looks for a battle scene that it hasn't joined, and
 * the outcomes played there become lines of text.
 */
using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>Writes down who uses which skill in every battle, as long as it is on.</summary>
public sealed class BattleSkillLog : Component, IBattleStage
{
    /// <summary>
    /// Each thread has its own, so the switch works only for the thread that sets it.
    /// </summary>
    [ThreadStatic] static BattleSkillLog? running;

    BattleScene? joined;

    /// <summary>For this run of the game.</summary>
    public static bool IsOn
    {
        get => running != null;
        set
        {
            if (value == IsOn)
                return;
            if (running != null)
                running.Node.Destroy();
            running = value ? new SceneNode(nameof(BattleSkillLog)).AddComponent<BattleSkillLog>() : null;
            if (running != null)
                Live.Scenes.Keep(running.Node);
        }
    }

    void IBattleStage.Play(Outcome outcome)
    {
        if (IsOn && outcome is { Executor: { } unit, Command: { } command })
            SlackNotice.AppendText($"{unit.Status.name}: {command.GetName()} ({outcome.Hits.Count} hits)");
    }

    protected override void FrameStep()
    {
        if (BattleScene.Instance is not { Battle: not null } scene || ReferenceEquals(scene, joined))
            return;
        // Remembered so that a scene is joined once, not every frame.
        joined = scene;
        scene.Join(this);
    }
}
