using Game.Chara;

namespace Game.UI.Screens.Court;

/// <summary>
/// The courtyard's ground, and the people of the party who walk about on it. It is narrow at the back, where the stalls
/// stand, and whoever is further back is smaller and behind the others.
/// </summary>
public sealed class SDCharacterController : Component
{
    const int Tries = 20;

    /// <summary>At least so far from where others stand or go to.</summary>
    public float MinDistance = 60;

    public float UpScale = 0.8f, DownScale = 1.1f;

    /// <summary>The ground's far and near edge, and half of its width at each.</summary>
    public float Far = -66, Near = -160, FarHalfWidth = 64, NearHalfWidth = 168;

    public Color Light = Color.White;
    public Button ScreenButton = null!;
    public List<SDCharacterAI> CharacterAIs = [];

    /// <summary>Ends when everybody is there.</summary>
    public IEnumerator Invite(List<Unit> party)
    {
        var figures = SkelCharaInstanceManager.Instance!;
        for (var i = 0; i < CharacterAIs.Count; i++)
            CharacterAIs[i].Node.Active = i < party.Count;
        foreach (var unit in party.Take(CharacterAIs.Count))
            figures.LoadRequest(unit.id);
        yield return Delay.Until(() => figures.IsLoadEnd);
        // One a frame: all at once would be felt. Their order changes as soon as they stand somewhere.
        foreach (var (figure, unit) in CharacterAIs.ToArray().Zip(party))
        {
            figure.Enter(unit, this);
            yield return null;
        }
    }

    /// <summary>Draws a place to go to that keeps its distance from everybody else.</summary>
    public Vector2 FindPlace(SDCharacterAI walker)
    {
        var place = Draw();
        for (var i = 0; i < Tries && IsTaken(place, walker); i++)
            place = Draw();
        return place;
    }

    public float ScaleAt(float y) => DownScale + (UpScale - DownScale) * Depth(y);

    /// <summary>Whoever stands in the way of a blow feels it.</summary>
    public void Strike(SDCharacterAI striker)
    {
        foreach (var other in CharacterAIs)
            if (other != striker && other.IsThere && striker.Reaches(other))
                other.SufferFrom(striker);
    }

    /// <summary>One voice at a time.</summary>
    public void Quieten(SDCharacterAI speaker)
    {
        foreach (var other in CharacterAIs)
            if (other != speaker)
                other.FadeVoice();
    }

    /// <summary>They walk slowly: a step in the order each frame is enough.</summary>
    protected override void LateStep()
    {
        for (var i = 1; i < CharacterAIs.Count; i++)
        {
            var (behind, before) = (CharacterAIs[i - 1], CharacterAIs[i]);
            if (before.Place.Y <= behind.Place.Y)
                continue;
            (CharacterAIs[i - 1], CharacterAIs[i]) = (before, behind);
            before.Node.SiblingIndex = i - 1;
        }
    }

    Vector2 Draw()
    {
        var y = nsRandom.Range(Near, Far);
        var halfWidth = NearHalfWidth + (FarHalfWidth - NearHalfWidth) * Depth(y);
        return new Vector2(nsRandom.Range(-halfWidth, halfWidth), y);
    }

    bool IsTaken(Vector2 place, SDCharacterAI walker) =>
        CharacterAIs.Exists(other => other != walker && other.IsThere && Vector2.Distance(other.Goal, place) < MinDistance);

    /// <summary>0 at the near edge, 1 at the far one.</summary>
    float Depth(float y) => Math.Clamp((y - Near) / (Far - Near), 0, 1);
}
