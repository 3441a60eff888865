/*
 * Turns the rows of five tables, and a few fixed entries, into steps that draw square icons. A
 * row's first column goes into the path, the others into the Kit drawing, with colours looked up
 * by name.
 */
using Builder.Interface;

namespace Builder.Pictures;

/// <summary>Things, skills and equipment, from the tables in content/pictures/.</summary>
static class IconPictures
{
    /// <summary>
    /// Equipment numbers are padded, so "7" gives icon_equip_type07, while pieces keep their text
    /// under the same prefix; a piece's code must not equal such a number. It must also end in a
    /// digit, as its last character is passed on as a number: '3' gives 3. The fourth column of
    /// items is parsed only while painting.
    /// </summary>
    public static IEnumerable<Step> All(Folders folders) =>
    [
        .. from row in Rows.Of(folders, "items", 4)
           select Icon($"UI/Item/Textures/Icon/item_icon{row[0]}", 64, row, (canvas, box) =>
               Kit.ItemCard(canvas, Shapes.Inset(box, 5), row[1], Palette.Named(row[2]), int.Parse(row[3]))),
        .. from row in Rows.Of(folders, "skills", 3)
           select Icon($"UI/Common/Textures/CommandIcon/Active/skill_icon_{row[0]}", 80, row, (canvas, box) => Kit.SkillPicture(canvas, box, row[1], Palette.Named(row[2]))),
        .. from row in Rows.Of(folders, "passives", 3)
           select Icon($"UI/Common/Textures/CommandIcon/Passive/passive_icon_{row[0]}", 64, row, (canvas, box) => Kit.PassivePicture(canvas, box, row[1], Palette.Named(row[2]))),
        .. from row in Rows.Of(folders, "equipment", 3)
           select Icon($"UI/Equip/Textures/Icon/icon_equip_type{int.Parse(row[0]):00}", 64, row, (canvas, box) =>
               Kit.Thing(canvas, row[1], Shapes.Inset(box, 7), Palette.Named(row[2]))),
        .. from row in Rows.Of(folders, "pieces", 5)
           select Icon($"UI/Equip/Textures/Icon/icon_equip_type{row[0]}", 64, row, (canvas, box) => Kit.Piece(canvas, box, row[1], row[2], row[3], row[4], row[0][^1] - '0')),
        Icon("UI/Common/Textures/CommandIcon/battle_skill_none", 80, [], Kit.NoSkill),
        .. from number in Enumerable.Range(1, 5)
           select Icon($"UI/Common/Textures/CommandIcon/skill_icon_9999_01_{number:00}", 80, [], (canvas, box) => Kit.SkillPicture(canvas, box, "crossed-slashes", Palette.Named("night"))),
    ];

    /// <summary>
    /// The row travels with the picture; icons without a table pass an empty one.
    /// </summary>
    static Picture Icon(string path, int size, string[] row, Action<SKCanvas, SKRect> draw) => new(path, size, size, Code.Interface, draw, row);
}
