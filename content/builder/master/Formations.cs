/*
 * Turns drawn formations into Formation rows, with one FormationLvs row per level. Read sorts a
 * drawing's numbered squares into deck order, and that order carries through both the position
 * text and the effects handed to AddLevel. Mistakes are reported on the source and reading goes
 * on.
 */
using Game.Data.Model;

namespace Builder.Master;

/// <summary>Formations, drawn as the two columns in which a party stands: the front line first.</summary>
sealed class Formations(Tables tables)
{
    const int FrontColumn = 5;
    const int Units = 5;

    public void Read(Node file)
    {
        foreach (var (source, index) in file.Items.Numbered())
        {
            // The numbers 1 to 5 are the deck's slots.
            var slots = Drawing.Read(source.Get("squares")).Where(square => square.Letter != '.').OrderBy(square => square.Letter).ToList();
            // X counts from 0, so a slot above 1 lies outside the two columns.
            if (slots.Count != Units || slots.Any(slot => slot.X > 1))
                source.Wrong($"a formation is drawn as two columns with the numbers 1 to {Units}", 0);
            // A slot at X 1 and Y 2 becomes "063": column 5 + 1 in two digits, then the row
            // counted from 1.
            var formation = tables.Add(Row.Fill(new Formation
            {
                id = index,
                sort = index,
                position = string.Join('#', slots.Select(slot => $"{FrontColumn + slot.X:D2}{slot.Y + 1}")),
            }, source, "squares", "front", "back", "levels"), source);

            for (var level = 1; level <= source.Get("levels", 10); level++)
                AddLevel(formation, level, source, slots.Select(slot => source.Get(slot.X == 0 ? "front" : "back")));
        }
    }

    // "atk 200" adds two percent more at every level.
    void AddLevel(Formation formation, int level, Node source, IEnumerable<Node> effects)
    {
        // Level 3 of formation 2 gets id 203 and exp 900. Ids stay apart only while levels stay
        // below 100.
        var row = new FormationLvs { id = formation.id * 100 + level, m_formation_id = formation.id, lv = level, exp = level * level * 100 };
        foreach (var (effect, slot) in effects.Numbered())
        {
            var words = effect.Text.Split(' ');
            if (words is not [var status, var value] || !int.TryParse(value, out var step))
            {
                effect.Wrong("an effect is a status and what each level adds, as in \"atk 200\"", 0);
                continue;
            }
            Row.Set(row, $"status{slot}", status);
            Row.Set(row, $"value{slot}", step * level);
        }
        tables.Add(row, source);
    }
}
