using Game.Data.Model;

namespace Builder.Master;

/// <summary>What stands on the battle's field besides units. Stages draw each as a sign.</summary>
sealed class Gimmicks(Tables tables, Units units)
{
    readonly Dictionary<char, Gimmick> signs = [];

    public void Read(Node file)
    {
        foreach (var source in file.Items)
        {
            var gimmick = tables.Add(Row.Fill(new Gimmick { scale = 100 }, source, "sign", "unit"), source);
            if (source.Find("unit") is { } unit)
                gimmick.m_card_id = units.ReadThing(unit).id;
            // What stands outside the field can't be drawn.
            if (source.Find("sign") is { } sign && (sign.Text.Length != 1 || !signs.TryAdd(sign.Text[0], gimmick)))
                sign.Wrong("a sign is one character and stands for one gimmick", 0);
        }
    }

    public Gimmick? Find(char sign) => signs.GetValueOrDefault(sign);
}
