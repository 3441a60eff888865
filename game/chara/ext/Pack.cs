using Game.Chara;
using Game.Chara.Skel;
using Game.Member;

namespace Game.SkelExt.Resource;

/// <summary>What the models of one look are built from: a skeleton with its drawing.</summary>
public sealed class Pack(SetupInfo look)
{
    /// <summary>From this version of the installed resources on, a template for each look names its skeleton.</summary>
    const int FirstVersionWithTemplates = 10500;

    public SkeletonPlan Skeleton { get; private set; } = SkeletonPlan.Empty;

    /// <summary>Ends in any case: the default figure stands in for a look that is missing or damaged.</summary>
    public IEnumerator Load()
    {
        SkeletonPlan? found = null;
        if (MemberAccount.Instance.GetResourceVersionNo() < FirstVersionWithTemplates)
            yield return Load<SkeletonPlan>(PathOf(look), skeleton => found = skeleton);
        else
            yield return Load<SceneNode>($"SkelModel/Prefabs/{look.CreateSDTextureName()}", template => found = template?.GetComponent<SkelModelDataList>()?.Skeleton);
        if (found is null)
            yield return Load<SkeletonPlan>(PathOf(SetupInfo.Default), skeleton => found = skeleton);
        Skeleton = found ?? Skeleton;
    }

    static string PathOf(SetupInfo look) => $"SkelModel/{look.CreateSDTextureName()}/{look.CreateSDTextureName()}";

    static IEnumerator Load<T>(string path, Action<T?> onLoaded) where T : EngineObject
    {
        var request = World.Resources.Request<T>(path);
        yield return request;
        onLoaded(request.Result);
    }
}
