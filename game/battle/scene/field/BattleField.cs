namespace Game.Battle.Scene;

/// <summary>The ground of the present wave, and the squares on it with all that they tell whoever acts.</summary>
public sealed class BattleField : BaseBehaviour, IBattleStage
{
    /// <summary>From the middle of one square to that of the next.</summary>
    public const float Spacing = 1 + Define.GROUND_TILE_MARGIN;

    const string TilePath = "Map/Prefabs/Tile";
    const int Flares = 5;

    /// <summary>Of game time.</summary>
    const double FlareSeconds = 0.2;

    const float Faint = 0.4f, Margin = 0.1f;

    /// <summary>How bright the light is in which grounds are painted.</summary>
    const float Daylight = 127 / 255f;

    /// <summary>By how much its pivot is stretched.</summary>
    const float CameraStep = 0.02f, FarthestCamera = 1.5f;

    readonly List<FieldSquare> squares = [];
    SceneNode? ground;
    int groundId = -1;

    /// <summary>What drifts through the picture, wherever the camera goes.</summary>
    SceneNode? air;
    int airId;
    Routine? building;
    bool isStale;

    /// <summary>Holds the squares. Productions let it grow and turn with the figures.</summary>
    public SceneNode Tiles = null!;

    public bool IsBusy => building is { IsDone: false };

    static BattleController Battle => BattleScene.Instance!.Battle!;

    static MapManager Map => Battle.GetMapManager();

    /// <summary>Where somebody stands on a square. The field lies around the middle of the world.</summary>
    public Vector3 PositionOf(int square)
    {
        var point = Map.GetCalcPointFromIndex(square);
        return new Vector3(point.x - (Map.Columns - 1) / 2f, 0, (Map.Rows - 1) / 2f - point.y) * Spacing;
    }

    /// <summary>How wide a square in the middle of the field appears, in the screen's points.</summary>
    public float SquareSize => Vector2.Distance(OnScreen(Vector3.Zero), OnScreen(new Vector3(Spacing, 0, 0)));

    public Vector2 OnScreen(Vector3 place) => Live.Find(nameof(MainCamera))?.GetComponent<Camera>()?.ToScreen(place) ?? default;

    /// <summary>The square that appears at a point of the screen; -1 beside the field.</summary>
    public int SquareAt(Vector2 screenPoint)
    {
        if (Live.Find(nameof(MainCamera)) is not { } node || node.GetComponent<Camera>() is not { } camera)
            return -1;
        var (from, way) = camera.RayAt(camera.FromScreen(screenPoint));
        if (way.Y >= 0)
            return -1;
        var place = (from - way * (from.Y / way.Y)) / Spacing;
        var point = new Point((int)MathF.Floor(place.X + Map.Columns / 2f), (int)MathF.Floor(Map.Rows / 2f - place.Z));
        return Map.IsOnMap(point) ? Map.GetCalcIndexFromPoint(point) : -1;
    }

    void IBattleStage.Build(int wave) => building = StartRoutine(Build(Battle.Data.GetWaveData(wave)));

    void IBattleStage.Refresh(Shown what) => isStale |= what.HasFlag(Shown.Ranges);

    void IBattleStage.Play(Outcome outcome) => HideRange();

    /// <summary>Nothing is in reach for whoever looks at the field.</summary>
    public void HideRange()
    {
        isStale = false;
        squares.ForEach(square => square.Show(default));
    }

    /// <summary>Lets squares flare up that will be struck; they stay marked.</summary>
    public IEnumerator Warn(IReadOnlyList<int> struck)
    {
        for (var flare = 0; flare < Flares * 2; flare++)
        {
            foreach (var square in struck)
                squares[square].Warn(flare % 2 == 0 ? 1 : 0);
            yield return Delay.Seconds(FlareSeconds);
        }
        Mark(struck);
    }

    /// <summary>Shows faintly where something will strike.</summary>
    public void Mark(IReadOnlyList<int> struck)
    {
        foreach (var square in struck)
            squares[square].Warn(Faint);
    }

    protected override void OnCreated() => BattleScene.Instance!.Join(this);

    protected override void LateStep()
    {
        if (!isStale)
            return;
        isStale = false;
        var ranges = new RangeDisplay(Battle);
        foreach (var (number, square) in squares.Index())
            square.Show(ranges.Of(number));
    }

    /// <summary>Larger fields are looked at from farther away.</summary>
    void ShowWhole()
    {
        if (Live.Find(nameof(MainCamera))?.GetComponent<MainCamera>() is not { getPivotObject: { } pivot } camera)
            return;
        var corner = new Vector3(Map.Columns * Spacing / 2 + Margin, 0, -Map.Rows * Spacing / 2);
        MainCamera.ScaleToIncludeCameraView(pivot, camera.getCamera, corner, CameraStep, FarthestCamera);
    }

    /// <param name="color">Grey is daylight.</param>
    static void Light(SceneNode ground, string color)
    {
        if (!Color.TryParse($"#{color}", out var light))
            return;
        foreach (var surface in ground.GetAllInTree<SurfaceRenderer>())
            surface.Color *= new Color(light.R / Daylight, light.G / Daylight, light.B / Daylight);
    }

    IEnumerator Build(BattleReady.Wave wave)
    {
        var tile = Live.Resources.Request<SceneNode>(TilePath);
        if (wave.background_id != groundId)
        {
            var loading = Live.Resources.Request<SceneNode>($"Map/3DMap/Map{wave.background_id:000000}");
            yield return loading;
            if (ground != null)
                ground.DestroyNow();
            (ground, groundId) = (Live.Instantiate(loading.Result, Node), wave.background_id);
            if (ground != null)
            {
                Light(ground, wave.background_color);
                Scenery.Attach(ground, BattleScene.Instance!.Units);
            }
        }
        if (wave.background_effect_id > 0 && wave.background_effect_id != airId)
        {
            var loading = Live.Resources.Request<SceneNode>($"Effect/Map/MapE_{wave.background_effect_id:0000}");
            yield return loading;
            if (air != null)
                air.Destroy();
            (air, airId) = (Live.Instantiate(loading.Result, Live.Find(nameof(MainCamera))), wave.background_effect_id);
        }
        yield return tile;
        for (var number = squares.Count; number < Map.Count; number++)
        {
            var square = Live.Instantiate(tile.Result, Tiles)!;
            square.Transform.LocalPosition = PositionOf(number);
            squares.Add(square.GetComponent<FieldSquare>()!);
        }
        HideRange();
        squares.ForEach(static square => square.Warn(0));
        ShowWhole();
        GetComponent<GroundPhotograph>()?.Follow(wave.bg_effect_off_ss_flg > 0 ? ground : null);
    }
}
