/*
 * Calls out battle events over the field by instantiating banner prefabs and playing them. It
 * joins BattleScene when created, and the stage callbacks then pick the prefab and its words; Show
 * builds and starts it, and Write fills its texts. Two slots are kept apart: banner, whose playing
 * makes the stage busy, and name, the plate of a special command, which stays until RemoveName.
 * Boss has to be set before Height is read or a name is shown.
 */
using Game.Battle.Scene;
using Game.Production;

namespace Game.Battle.UI;

/// <summary>What is called out across the field: waves and their goals, bosses, dangers, victories, and the names of special commands.</summary>
public sealed class BattleBanners : BaseBehaviour, IBattleStage
{
    const float NameHeight = 46;

    /// <summary>
    /// A set, so that a gimmick that acts again is not announced a second time.
    /// </summary>
    readonly HashSet<GimmickBase> warnings = [];
    OneShotBanner? banner;
    OneShotBanner? name;

    /// <summary>Names stand below its health.</summary>
    public BossHpCanvas Boss = null!;

    /// <summary>
    /// Looks at the latest banner alone: a name plate holds nothing up, however long it stays.
    /// </summary>
    public bool IsBusy => banner != null && !banner.IsPlayEnd;

    /// <summary>How much of the field's upper edge is taken, with the boss's health.</summary>
    public float Height => Boss.Height + (name == null ? 0 : NameHeight);

    static BattleController Battle => BattleScene.Instance!.Battle!;

    /// <summary>It stands until the command has been shown.</summary>
    public void RemoveName()
    {
        if (name == null)
            return;
        name.Stays = false;
        name.Play("command_plate_root_out");
        name = null;
    }

    void IBattleStage.Announce(Notice notice)
    {
        if (notice is Notice.Wave)
        {
            var param = Battle.Param;
            var goals = Battle.GetMissionController().GetData(param.CurrentWaveNum);
            banner = Show("UI/Battle/Prefabs/BattleWaveStartCanvas", sound: 6008, pitch: 1.25f);
            // The wave number counts from zero, so number 0 of 3 waves reads WAVE 1/3.
            Write(banner, $"{goals.title}  WAVE {param.CurrentWaveNum + 1}/{param.BattleData.WaveNum}", TextManager.Get(goals.ClearConditionText), BattleWords.WhenLost(Battle));
        }
        else if (notice is Notice.Boss)
            banner = Show("UI/Battle/Prefabs/BattleBossWarningCanvas", sound: 9043);
        else if (notice is Notice.WaveWon)
            banner = Show("UI/Battle/Prefabs/Battle_Win", sound: 7049);
        else if (notice is Notice.StageClear)
        {
            BattleHelper.ResetTimeScale();
            SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.WIN, isLoop: false);
            banner = Show("UI/Battle/Prefabs/Battle_stageclear", sound: 0, speed: 0.7f);
        }
    }

    void IBattleStage.Act(GimmickBase gimmick, Character? thrown)
    {
        // Add returns false for a gimmick already in the set, and the type test comes first, so
        // other gimmicks are never put there.
        if (gimmick is not DamageGimmickWithWarning || !warnings.Add(gimmick))
            return;
        var master = gimmick.GetCreateGimmickInfo().m_master;
        banner = Show("UI/Battle/Prefabs/BattleGimmickWarning", sound: 9043);
        Write(banner, master?.name ?? "", master?.description_s ?? "", "");
    }

    void IBattleStage.Play(Outcome outcome)
    {
        // Done for every outcome, special or not, so the plate of the command before does not
        // stand beside a new one.
        RemoveName();
        if (outcome is { IsSpecial: true, Command: { } command, Executor: { } executor })
            ShowName(executor, outcome.IsCharging ? command.GetPreparationName() : command.GetName());
    }

    protected override void OnCreated() => BattleScene.Instance!.Join(this);

    void ShowName(Character executor, string words)
    {
        name = Show("UI/Battle/Prefabs/CommandPlateCanvas", sound: 0);
        name.Stays = true;
        Write(name, "command_name_text", words);
        var cloth = name.Node.Find("battle_command_base")!;
        // Moved down by the boss gauge's height as it is now; the plate is not moved again here if
        // that changes later.
        cloth.Transform.Rect!.Anchored -= new Vector2(0, Boss.Height);
        cloth.GetComponent<Image>()!.Sprite = Live.Resources.Load<Sprite>($"UI/Battle/Atlas/BattleAtlas#plate-{(executor.IsPlayer ? "own" : executor.IsEnemy ? "enemy" : "other")}");
    }

    OneShotBanner Show(string template, int sound, float pitch = 1, float speed = 1)
    {
        // Sound, pitch and speed are set before Play, so the banner starts with them.
        var shown = Live.Instantiate(Live.Resources.Load<SceneNode>(template), Node)!.AddComponent<OneShotBanner>();
        (shown.Sound, shown.SoundPitch, shown.Speed) = (sound, pitch, speed);
        return shown.Play();
    }

    static void Write(OneShotBanner banner, string title, string goal, string limit)
    {
        Write(banner, "wave_title_txt", title);
        Write(banner, "wave_mission_txt", goal);
        Write(banner, "wave_mission_behaviour_count_txt", limit);
    }

    static void Write(OneShotBanner banner, string node, string words) => banner.Node.Find(node)!.GetComponent<Text>()!.Value = words;
}
