namespace Game.Chara;

/// <summary>A character that can be seen: it plays motions and takes on colours.</summary>
public abstract class SkelModel : BaseBehaviour
{
    readonly ColorAnimation m_colorAnim = new();
    SkelCharaData m_charaData = null!;
    Model m_model = null!;
    Processor m_commandProcessor = null!;

    public SkelCharaData GetCharaData() => m_charaData;

    /// <summary>The skeleton on its node.</summary>
    public Model GetExt() => m_model;

    /// <summary>While it is in process, it decides on the character's colour.</summary>
    public ColorAnimation GetColorAnim() => m_colorAnim;

    public Color GetColor() => m_model.GetSkeleton().Tint;

    public void SetColor(Color color) => m_model.GetSkeleton().Tint = color;

    /// <summary>Plays a motion from the next fixed step on. Calls back when it has ended: one that goes round, after a round.</summary>
    public PlayChained PlayMotion(Motion.Id id, Action? onFinished = null) => PlayMotion(MotionDataBase.GetData(id), onFinished);

    public PlayChained PlayMotion(MotionData motion, Action? onFinished = null) => Request(new Play(motion), onFinished);

    /// <summary>Plays motions one after another, and calls back when the last has ended. An empty list does nothing.</summary>
    public PlayChained? PlayMotion(IReadOnlyCollection<Motion.Id> ids, Action? onFinished = null) =>
        ids.Count == 0 ? null : Request(new PlayChained([.. ids.Select(MotionDataBase.GetData)]), onFinished);

    public bool HasAnimation(Motion.Id id) => m_model.GetAnimation().HasAnimation(MotionDataBase.GetData(id).Name);

    /// <summary>Whether the body does something that ends by itself.</summary>
    public bool IsPlayingMotion() => m_model.GetAnimation().IsPlaying((int)Motion.Track.MAIN);

    /// <summary>Makes a model of a character that has loaded.</summary>
    protected static T Create<T>(long charaId, SceneNode? parent) where T : SkelModel, new()
    {
        var node = new SceneNode(nameof(SkelModel));
        node.SetParent(parent, keepWorld: false);
        return AddToSceneNode<T>(charaId, node);
    }

    protected static T AddToSceneNode<T>(long charaId, SceneNode node) where T : SkelModel, new()
    {
        var model = node.AddComponent<T>();
        model.Init(SkelCharaInstanceManager.Instance!.GetCharaData(charaId, useFlg: true)
            ?? throw new InvalidOperationException($"Character {charaId} was never requested."));
        return model;
    }

    protected abstract Model AddExtension();

    protected override void Start() => m_commandProcessor.Run();

    protected override void FixedStep()
    {
        if (m_colorAnim.IsInProcess)
            SetColor(m_colorAnim.Current);
    }

    protected override void OnDestroyed() => m_colorAnim.ResetColor();

    void Init(SkelCharaData charaData)
    {
        m_charaData = charaData;
        m_model = AddExtension();
        m_model.Setup(charaData.Pack);
        m_commandProcessor = Node.AddComponent<Processor>();
        m_commandProcessor.SetDataSet(new DataSet(this));
    }

    PlayChained Request(PlayChained command, Action? onFinished)
    {
        if (onFinished is not null)
            command.SetCallbackOnFinished(onFinished);
        return Command.Request(command, m_commandProcessor);
    }
}
