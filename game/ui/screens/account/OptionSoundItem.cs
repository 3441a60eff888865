/*
 * Turns a volume from 0 to 1 into a number of lit marks and back: a tap on Down or Up moves one
 * mark and reports the level as a share of the marks.
 */
namespace Game.UI.Screens.Account;

/// <summary>A volume in steps.</summary>
public sealed class OptionSoundItem : Component
{
    int level;

    public List<SceneNode> VolumeObjList = [];
    public Button Down = null!;
    public Button Up = null!;

    public void Init(float volume, Action<float> changed, int seId = SoundPlayer.SE_ENTER)
    {
        // With 10 marks, 0.74 becomes level 7.
        Show((int)MathF.Round(volume * VolumeObjList.Count));
        Down.SetButtonOnClick(() => Change(level - 1), seId);
        Up.SetButtonOnClick(() => Change(level + 1), seId);

        void Change(int wanted)
        {
            Show(wanted);
            // Show has limited the level by now, so a tap at either end reports the same volume
            // again.
            changed((float)level / VolumeObjList.Count);
        }
    }

    void Show(int wanted)
    {
        level = Math.Clamp(wanted, 0, VolumeObjList.Count);
        for (var i = 0; i < VolumeObjList.Count; i++)
            VolumeObjList[i].Active = i < level;
    }
}
