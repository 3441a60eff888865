namespace Game.Chara;

/// <summary>What the models of one look are built from: a skeleton with its drawing.</summary>
public sealed class Pack(SetupInfo look)
{
    /// <summary>From this version of the installed resources on, a template for each look names its skeleton.</summary>
    const int FirstVersionWithTemplates = 10500;

    readonly bool hasTemplate = MemberAccount.Instance.GetResourceVersionNo() >= FirstVersionWithTemplates;

    public SkeletonPlan Skeleton { get; private set; } = SkeletonPlan.Empty;

    /// <summary>Where its files are: the same for all who look alike.</summary>
    public string Path => hasTemplate ? $"SkelModel/Prefabs/{look.CreateSDTextureName()}" : PathOf(look);

    /// <summary>Ends in any case: the default figure stands in for a look that is missing or damaged.</summary>
    public IEnumerator Load()
    {
        SkeletonPlan? found = null;
        yield return hasTemplate
            ? ResourceLoader.Instance!.LoadCoroutineImpl<SceneNode>(Path, isLoadAssetBundle: true, template => found = template?.GetComponent<SkelModelDataList>()?.Skeleton)
            : ResourceLoader.Instance!.LoadCoroutineImpl<SkeletonPlan>(Path, isLoadAssetBundle: true, skeleton => found = skeleton);
        if (found is null)
        {
            var standIn = Live.Resources.Request<SkeletonPlan>(PathOf(SetupInfo.Default));
            yield return standIn;
            found = standIn.Result;
        }
        Skeleton = found ?? Skeleton;
    }

    /// <summary>Lets go of the files. Models that are there keep what they are built from.</summary>
    public void Unload() => ResourceLoader.Instance?.UnLoadAsset(Path, isLoadAssetBundle: true);

    static string PathOf(SetupInfo look) => $"SkelModel/{look.CreateSDTextureName()}/{look.CreateSDTextureName()}";
}
