namespace Game.UI;

/// <summary>What the game's own cameras share: a way of clearing that can be changed for a while.</summary>
public abstract class SceneCamera : BaseBehaviour
{
    ClearMode m_backupClearFlags;

    public Camera getCamera => GetComponent<Camera>()!;

    public void setClearFlags(ClearMode mode)
    {
        m_backupClearFlags = getCamera.Clear;
        getCamera.Clear = mode;
    }

    public void restoreClearFlags() => getCamera.Clear = m_backupClearFlags;
}
