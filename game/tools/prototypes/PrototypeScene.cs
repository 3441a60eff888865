namespace Game.Tools;

/// <summary>A screen from the game's first days. Closing it leads to the developers' hub: the game has others in its place now.</summary>
public class PrototypeScene : BaseBehaviour
{
    public Button CloseButton = null!;

    protected override void OnCreated()
    {
        CloseButton.SetButtonOnClick(Close);
        BackButtonControllerUtility.AddAction(Close);
    }

    protected override void OnDestroyed() => BackButtonControllerUtility.RemoveAction(Close);

    void Close() => SceneLoader.Instance!.ChangeScene(SceneList.DEBUG);
}
