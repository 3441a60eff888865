using Game.Chara;

namespace Game.UI.Screens.Quests;

/// <summary>The guide on the map. She stands on the chosen episode, and runs along the trail to the next one.</summary>
public sealed class QuestGuideCharacter : Component
{
    const long Guide = 1001011;
    const float SecondsPerUnit = 0.004f;
    const float RunSpeed = 3;

    /// <summary>Stations nearer than this are where she stands.</summary>
    const float Here = 10;

    List<(Vector2 Place, bool LooksRight)> points = [];
    CharaImage? chara;
    Routine? walk;

    public Vector3 CharaScale = Vector3.One;

    Vector2 Place => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);

    /// <summary>Ends when she is there.</summary>
    public IEnumerator Setup()
    {
        if (chara != null)
            yield break;
        var figures = SkelCharaInstanceManager.Instance!;
        figures.LoadRequest(Guide);
        yield return Delay.Until(() => figures.IsLoadEnd);
        chara = CharaImage.Create(Guide, Node);
        ((ImageModel)chara.GetExt()).SetRaycastTarget(false);
        chara.PlayMotion(Motion.Id.FLUTTER);
    }

    public void SetPointData(IEnumerable<QuestEpisodeSelectItem> items) => points = items.Select(item =>
    {
        var place = Node.Parent!.Transform.ToLocal(item.StandPointObj.Transform.Position);
        return (new Vector2(place.X, place.Y), item.IsOnRight);
    }).ToList();

    /// <summary>Stands there at once.</summary>
    public void Entry(int index)
    {
        StandStill();
        Transform.LocalPosition = new Vector3(points[index].Place, 0);
        Look(points[index].LooksRight);
        chara!.PlayMotion(Motion.Id.IDLING);
    }

    /// <summary>Runs there past all stations between. Already on her way, she goes on from where she is.</summary>
    public void MoveToPointByIndex(int index)
    {
        var way = WayTo(index).ToList();
        // She was just passing by.
        if (way.Count == 0)
            way.Add(points[index]);
        StandStill();
        walk = StartRoutine(Walk(way));
    }

    void StandStill()
    {
        walk?.Stop();
        Live.Tweens.Stop(Node);
    }

    /// <summary>The trail only leads down, or back up.</summary>
    IEnumerable<(Vector2 Place, bool LooksRight)> WayTo(int index) => points[index].Place.Y > Place.Y
        ? points.Skip(index).Reverse().Where(point => point.Place.Y > Place.Y + Here)
        : points.Take(index + 1).Where(point => point.Place.Y < Place.Y - Here);

    IEnumerator Walk(List<(Vector2 Place, bool LooksRight)> way)
    {
        chara!.PlayMotion(MotionDataBase.GetData(Motion.Id.RUN) with { TimeScale = RunSpeed });
        foreach (var (place, looksRight) in way)
        {
            Look(looksRight);
            yield return Transform.MoveLocalTo(new Vector3(place, 0), Vector2.Distance(Place, place) * SecondsPerUnit);
        }
        chara.PlayMotion(Motion.Id.IDLING);
    }

    void Look(bool isRight) => chara!.Transform.LocalScale = CharaScale * new Vector3(isRight ? -1 : 1, 1, 1);
}
