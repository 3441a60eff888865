namespace Korvid;

/// <summary>Answers the back key with the topmost of the actions that open windows have pushed.</summary>
public sealed class BackButtonController : SingletonBehaviour<BackButtonController>;
