/*
 * Compares what the builder would make with what the game's data asks for. The first test turns
 * the rows of the tables into picture paths and looks them up among the outputs that the steps
 * declare; it runs no step. The second sets the cast list against the rows of the heroes. The
 * third needs no data: it packs random sizes with Shelves and examines the rectangles.
 */
using Builder;
using Builder.Characters;
using Builder.Master;
using Builder.Pictures;
using Game.Data;
using Game.Data.Model;
using SkiaSharp;

namespace Tests;

public sealed class PictureTests
{
    [Fact]
    public void Everything_in_the_games_data_has_its_picture()
    {
        var folders = Folders.Find();
        var tables = new SourceFiles(folders, new Problems()).Read();
        string[] shown =
        [
            .. tables.All<Unit>().Select(unit => PathUtility.GetCharaIconTexturePath(unit.phylon, unit.version, unit.attribute)),
            .. tables.All<Unit>().Select(unit => PathUtility.GetBustupCharaTexturePath(unit.phylon, unit.version, unit.attribute)),
            .. tables.All<Item>().Select(item => PathUtility.GetItemIconPath(item.pic_id)),
            .. tables.All<Equipment>().Select(piece => piece.phylon == 0 ? PathUtility.GetEquipIconPath(piece.pic_id) : PathUtility.GetSoulEquipPath($"{piece.pic_id}")),
            .. tables.All<CharaCommand>().Select(command => PathUtility.GetSkillIconPath(command.icon_pic_id, true)),
            .. tables.All<PassiveSkill>().Select(skill => PathUtility.GetSkillIconPath(skill.icon_pic_id, false)),
            .. tables.All<Gachas>().Select(lottery => PathUtility.GetBannerPath(lottery.pic_id)),
            .. tables.All<ShopBanner>().Select(shop => PathUtility.GetItemIconPath(shop.pic_id)),
        ];
        // Case is ignored, so a path that differs from an output only in case counts as made.
        var made = StepTable.All(folders).SelectMany(step => step.Outputs).ToHashSet(StringComparer.OrdinalIgnoreCase);

        Assert.Equal([], shown.Where(path => !made.Contains($"builtin/{path}.png")).Distinct());
    }

    /// <summary>Cards and stones are drawn without the game's data, but must agree with it.</summary>
    [Fact]
    public void Heroes_are_drawn_with_the_element_and_the_rarity_that_they_have()
    {
        // A cast member whose number occurs twice makes this throw, and a hero without a member
        // fails at the lookup below.
        var drawn = Figures.Cast.ToDictionary(member => int.Parse(member.Id), member => ((int)member.Element, member.Rarity));
        // Dividing by ten drops the last digit of the id: for phylon 12 the units 12010 to 12019
        // pass.
        var heroes = new SourceFiles(Folders.Find(), new Problems()).Read().All<Unit>().Where(unit => unit.is_monster == 0 && unit.id / 10 == unit.phylon * 100 + 1);

        Assert.All(heroes, unit => Assert.Equal((unit.attribute, unit.rare), drawn[unit.phylon]));
    }

    [Fact]
    public void Pictures_of_an_atlas_lie_apart()
    {
        // The fixed seed gives the same 80 sizes in each run, so a failure can be repeated.
        var chance = new Random(1);
        var sizes = Enumerable.Range(0, 80).Select(_ => new SKSizeI(chance.Next(1, 200), chance.Next(1, 200))).ToArray();

        var places = Shelves.Pack(sizes, out var whole);

        Assert.Equal(sizes, places.Select(place => place.Size));
        Assert.All(places, place => Assert.True(SKRectI.Create(whole).Contains(place)));
        // The other rectangle grows by one pixel on each side, so touching is a fault too: if one
        // ends at 10, the next may begin at 11 but not at 10.
        Assert.All(places, (place, i) => Assert.DoesNotContain(places.Skip(i + 1), other => SKRectI.Inflate(other, 1, 1).IntersectsWith(place)));
    }
}
