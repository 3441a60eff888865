/*
 * Moves one worn piece to another unit by a hand-made server answer and checks what the player
 * owns afterwards. It goes by object identity: the two units concerned must have become new
 * objects, while the rest must be the very same ones as before.
 */
using System.Text;
using Game.Net.Api.MyCardj;
using Game.UI.Kit;

namespace Tests;

public sealed class PossessionTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    /// <summary>A sword goes from one unit to another: both are someone else afterwards, and nobody else is.</summary>
    [Fact]
    public void Pages_know_what_an_answer_has_changed_and_keep_the_rest()
    {
        var home = guild.Home;
        var piece = home.Equip.MakeDataList().First(piece => piece.IsEquipped);
        var (before, after) = (home.FindHaveUnit(piece.GetMemberCardId())!, guild.Units.First(unit => unit.MemberId.ToString() != piece.GetMemberCardId()));
        var others = guild.Units.Where(unit => unit != before && unit != after).ToList();
        // Taken before the answer is followed, as pages can tell a change just by comparing the
        // number with an earlier one.
        var version = home.Equip.Version;

        // The answer is written from the piece's own record, so it names the new wearer and
        // otherwise repeats what is known.
        var record = piece.memberEquip!;
        record.t_member_card_id = after.MemberId.ToString();
        var answer = new Eq.Response();
        answer.Read(Encoding.UTF8.GetBytes("""{"data":{"replace":[{"t_member_eqs":[""" + RecordJson.Write(record) + "]}]}}"));
        answer.Store();
        home.Follow(answer);

        Assert.True(home.Equip.Version > version);
        Assert.Equal(after.MemberId.ToString(), home.Equip.SelectById(piece.MemberId)!.GetMemberCardId());
        // Both units were looked up before the answer, so NotSame shows that the list now holds
        // other objects under the same ids.
        Assert.NotSame(before, home.HaveUnitList[before.MemberId]);
        Assert.NotSame(after, home.HaveUnitList[after.MemberId]);
        Assert.All(others, unit => Assert.Same(unit, home.HaveUnitList[unit.MemberId]));
    }
}
