/// <summary>What the timelines of all commands share.</summary>
public abstract class CommandProduction : SkillProductionBase
{
    protected ObjectListID attacker, base_point = BASEPOINT, target = TARGET;

    protected int elementType => (int)GetCharacterElementType(attacker);

    protected T ByElement<T>(T fire, T water, T tree, T light, T dark, T other) => ByElement(attacker, fire, water, tree, light, dark, other);

    protected T ByElement<T>(ObjectListID character, T fire, T water, T tree, T light, T dark, T other) => GetCharacterElementType(character) switch
    {
        ElementAttribute.Type.Fire => fire,
        ElementAttribute.Type.Water => water,
        ElementAttribute.Type.Tree => tree,
        ElementAttribute.Type.Light => light,
        ElementAttribute.Type.Darkness => dark,
        _ => other,
    };

    /// <summary>Numbers of the targets that are still there.</summary>
    protected IEnumerable<int> PresentTargets() => Enumerable.Range(0, GetTargetCount()).Where(i => ObjectIsExist(target + i));

    /// <summary>Takes away parts of an effect that this command doesn't want to show.</summary>
    protected void DestroyChildren(ObjectListID objectId, params string[] names)
    {
        foreach (var name in names)
            DestroySceneNode(GetFindChildObject(objectId, name));
    }
}
