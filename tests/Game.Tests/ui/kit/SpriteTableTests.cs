/*
 * Finds by reflection the static SpriteTable fields in the assembly of that type, so a new table
 * is checked without being listed here, and looks up each non-empty name in the built resources.
 */
using System.Reflection;
using Game.UI.Kit;

namespace Tests;

public class SpriteTableTests
{
    [Fact]
    public void Every_picture_that_a_table_names_is_there()
    {
        using var stage = new TestStage(TestStage.BuiltResources);
        var tables = typeof(SpriteTable).Assembly.GetTypes()
            .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field.FieldType == typeof(SpriteTable))
            .Select(field => (SpriteTable)field.GetValue(null)!);

        // An atlas that fails to load also gives null here, so its names count as missing.
        var missing = tables.SelectMany(table => table.Names.Where(name => name != "" && Live.Resources.Load<Atlas>(table.Atlas)?[name] is null));

        Assert.Empty(missing);
    }
}
