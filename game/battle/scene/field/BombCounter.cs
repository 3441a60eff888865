/*
 * Create hangs a counter on the head layer and lets it follow the bomb, Show sets its number, and
 * LateStep hides or removes it as the bomb's state demands.
 */
using Game.Chara;

namespace Game.Battle.Scene;

/// <summary>How much a bomb can still take. It stands over the bomb and goes with it.</summary>
public sealed class BombCounter : Component
{
    const string TemplatePath = "MapGimmick/Prefabs/GimmickCounter";

    public Text Number = null!;

    CharacterView bomb = null!;

    public static BombCounter Create(CharacterView bomb, long count)
    {
        var counter = Live.Instantiate(Live.Resources.Load<SceneNode>(TemplatePath), BattleScene.Instance!.Heads)!.GetComponent<BombCounter>()!;
        counter.bomb = bomb;
        counter.Show(count);
        // A model without this bone is followed at the bomb's own position.
        var middle = ((SpriteModel)bomb.Model.GetExt()).GetBone("core");
        counter.Node.AddComponent<HudFollower>().Follow(bomb.Node, () => middle?.Position ?? bomb.Transform.Position);
        return counter;
    }

    public void Show(long count) => Number.Value = $"{count}";

    protected override void LateStep()
    {
        // Scaling to 0 hides the number but leaves the node active.
        if (bomb == null)
            Node.Destroy();
        else
            Transform.LocalScale = new Vector3(bomb.Model.GetSkeletonAnimation().IsAwake && bomb.Model.GetSkeletonAnimation().Enabled ? 1 : 0);
    }
}
