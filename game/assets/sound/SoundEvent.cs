namespace Game.Assets;

/// <summary>Lets the clips of an animation play effects: they call its method.</summary>
public sealed class SoundEvent : BaseBehaviour
{
    public void PlaySeEvent(int seId) => SoundPlayer.PlaySE(seId);
}
