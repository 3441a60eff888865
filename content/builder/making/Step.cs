namespace Builder;

/// <summary>One thing that the build makes. It runs again only when something that it is made from has changed.</summary>
public abstract class Step
{
    /// <summary>Paths below the build folder.</summary>
    public abstract IReadOnlyList<string> Outputs { get; }

    /// <summary>Files and folders below content/ that it is made from, the code that makes it included.</summary>
    public abstract IReadOnlyList<string> Sources { get; }

    /// <summary>Outputs of other steps that it reads.</summary>
    public virtual IReadOnlyList<string> Needs => [];

    /// <summary>Values from a table of steps that the result depends on, so that a changed row makes that row alone again.</summary>
    public virtual string Settings => "";

    /// <summary>Runs on any thread, at the same time as other steps.</summary>
    public abstract void Make(Folders folders);
}
