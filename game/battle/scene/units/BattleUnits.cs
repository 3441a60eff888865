using Game.Battle.Map.Gimmick;
using Game.Chara.Skel;
using Game.Production;
using Korvid;

namespace Game.Battle;

/// <summary>Everybody on the field, as the player sees them.</summary>
public sealed class BattleUnits : BaseBehaviour, IBattleStage, IProductionField
{
    readonly Dictionary<Character, CharacterView> views = [];
    Routine? building;

    public bool IsBusy => building is { IsDone: false };

    public IReadOnlyCollection<CharacterView> All => views.Values;

    public SceneNode World => Node;

    public SceneNode? Ground => Scene.Field.Tiles;

    public bool IsMoving => views.Values.Any(static view => view.IsRunning);

    static BattleScene Scene => BattleScene.Instance!;

    static CharaManager Characters => Scene.Battle!.GetCharaManager();

    /// <summary>Null for whoever is off the field, or gone.</summary>
    public CharacterView? Of(Character unit) => views.GetValueOrDefault(unit);

    void IBattleStage.Build(int wave)
    {
        RemoveGone();
        building = StartRoutine(Build());
    }

    void IBattleStage.Turn(Character? unit, GimmickBase? gimmick)
    {
        RemoveGone();
        Face();
    }

    void IBattleStage.Move(Character unit, int from)
    {
        if (Of(unit) is { } view)
            Scene.HoldNextPlay(view.RunTo(Scene.Field.PositionOf(unit.GetPosIndex())));
    }

    void IBattleStage.Play(Outcome outcome) => Face();

    SceneNode? IProductionField.FindFigure(Character unit) => Of(unit)?.Node;

    Vector3 IProductionField.FindPlace(int square) => Scene.Field.PositionOf(square);

    void IProductionField.SetBare(bool isBare) => Scene.Field.Tiles.Active = !isBare;

    void IProductionField.Settle()
    {
        foreach (var view in views.Values)
            view.Place(Scene.Field.PositionOf(view.Unit.GetPosIndex()));
    }

    protected override void OnCreated() => Scene.Join(this);

    IEnumerator Build()
    {
        var looks = SkelCharaInstanceManager.Instance!;
        looks.LoadRequest(Characters.GetAll().Where(unit => !views.ContainsKey(unit)).Select(unit => unit.GetID()));
        yield return Delay.Until(() => looks.IsLoadEnd);
        foreach (var unit in Characters.GetAll().Where(unit => unit.GetPosIndex() >= 0))
        {
            if (!views.TryGetValue(unit, out var view))
                views[unit] = view = CharacterView.Create(unit, Node);
            view.Place(Scene.Field.PositionOf(unit.GetPosIndex()));
            view.Node.Active = unit.IsGimmick;
        }
    }

    void Face()
    {
        foreach (var view in views.Values)
            view.Face();
    }

    void RemoveGone()
    {
        foreach (var (unit, view) in views.Where(entry => !Characters.GetAll().Contains(entry.Key)).ToList())
        {
            views.Remove(unit);
            view.Node.Destroy();
        }
    }
}
