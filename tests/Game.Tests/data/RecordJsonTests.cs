/*
 * RecordJson turns plain classes into JSON and back by their fields, and the nested types here
 * offer it one field of nearly every kind it must handle or pass over. The tests cover what is
 * written and in which order, how lenient reading is with odd values, and what is refused
 * outright. Mismatched values are reported through the log, broken text through exceptions, both
 * with the path of the field. The expected texts depend on the declaration order of the fixture
 * fields.
 */
using System.Text.Json;

namespace Tests;

public class RecordJsonTests
{
    public enum Element { Normal, Fire, Water }

    /// <summary>
    /// Holds the rule for private fields: one marked Stored is read and written, an unmarked one is
    /// neither. The two properties let the tests look inside.
    /// </summary>
    public class Named
    {
        public string id = "7";
        [Stored] int secret = 1;
        int forgotten = 2;

        public int Secret => secret;
        public int Forgotten => forgotten;
    }

    /// <summary>
    /// Fields inherited from Named are written before these. The dictionary, the component, the
    /// property, the static, the constant and the NotStored field stay out of the text, so a new
    /// stored field here changes the expected JSON.
    /// </summary>
    public class Card : Named
    {
        public int lv = 3;
        public long hp;
        public float scale = 1;
        public bool locked;
        public Element element;
        public List<int>? levels;
        public string[] tags = [];
        public Place place = new();
        public Place? target;
        public Corner corner;
        /// <summary>
        /// Columns flattens the object into its owner: x and y appear as ef1_x and ef1_y instead of
        /// as a nested object.
        /// </summary>
        [Columns("ef1_")] public Place first = new();
        [NotStored] public int client = 5;
        public Dictionary<string, int> map = [];
        public Component? engine;
        public static int shared = 9;
        public const int Limit = 10;

        public int Property { get; set; } = 6;
    }

    /// <summary>
    /// Refers to itself, so paths of several levels can be tested; a null next is left out on
    /// writing, which ends the chain.
    /// </summary>
    public class Place
    {
        public int x, y;
        public Place? next;
    }

    public struct Corner
    {
        public int x;
        public List<Place> places;
    }

    public class Empty;

    [Fact]
    public void A_record_without_fields_is_one_too() =>
        Assert.Equal("{}", RecordJson.Write(RecordJson.Read<Empty>("""{"any":1}""")));

    [Fact]
    public void A_record_stands_in_declaration_order_and_without_null()
    {
        // Null does not appear: a null string becomes "", a null list becomes [], and a null
        // object such as target is omitted. The float must be written as 0.8, without the digits a
        // conversion to double would add.
        var card = new Card { id = null!, element = Element.Water, scale = 0.8f, tags = ["火", null!] };

        Assert.Equal(
            """
            {"id":"","secret":1,"lv":3,"hp":0,"scale":0.8,"locked":false,"element":2,"levels":[],"tags":["火",""],
            "place":{"x":0,"y":0},"corner":{"x":0,"places":[]},"ef1_x":0,"ef1_y":0}
            """.ReplaceLineEndings(""),
            RecordJson.Write(card));
    }

    /// <summary>
    /// Convertible values are taken; 3000000000 is a number but does not fit an int, so lv keeps
    /// its 3.
    /// </summary>
    [Theory]
    [InlineData("""{"lv":"12"}""", 12)]
    [InlineData("""{"lv":12.0}""", 12)]
    [InlineData("""{"lv":true}""", 1)]
    [InlineData("""{"unknown":{"lv":[1]},"lv":12}""", 12)]
    // Of no use: the field keeps what the constructor gave it.
    [InlineData("""{}""", 3)]
    [InlineData("""{"lv":null}""", 3)]
    [InlineData("""{"lv":""}""", 3)]
    [InlineData("""{"lv":3000000000}""", 3)]
    [InlineData("""{"lv":{"lv":12}}""", 3)]
    [InlineData("""{"lv":[12]}""", 3)]
    public void A_number_is_read_from_whatever_a_server_sends(string text, int expected) =>
        Assert.Equal(expected, RecordJson.Read<Card>(text).lv);

    /// <summary>
    /// Null, empty strings and empty or misplaced containers pass in silence in the first row.
    /// Otherwise one warning is given per read: it names the first mismatch by its path and counts
    /// the others, so levels is named and place is the "1 more".
    /// </summary>
    [Theory]
    [InlineData("""{"lv":null,"hp":"","levels":{},"place":[],"unknown":[1]}""", null)]
    [InlineData("""{"corner":{"x":4,"places":[{"x":5},{"next":{"y":"six"}}]}}""", "Card [corner->places->next->y] wants Int32 and got String")]
    [InlineData("""{"id":"7","levels":"1,2","place":3}""", "Card [levels] wants Int32[] and got String; 1 more")]
    [InlineData("""{"levels":12}""", "Card [levels] wants Int32[] and got Number")]
    public void A_value_of_the_wrong_kind_is_named(string text, string? said)
    {
        var log = Log.Capture();
        RecordJson.Read<Card>(text);

        Assert.Equal(said == null ? [] : ["warning: " + said], log);
    }

    [Fact]
    public void Keys_of_every_kind_are_read_in_any_order()
    {
        var card = RecordJson.Read<Card>(
            """
            {"ef1_y":9,"corner":{"x":4,"places":[{"x":5},null]},"target":{"y":6,"next":{"x":7}},"place":[],"tags":[1,"b"],
            "element":"1","locked":1,"hp":"3000000000","secret":8,"forgotten":8,"client":8,"id":71,"map":{"a":1},"engine":{}}
            """);

        Assert.Equal(("71", 8, 2, 5), (card.id, card.Secret, card.Forgotten, card.client));
        Assert.Equal((3000000000, true, Element.Fire), (card.hp, card.locked, card.element));
        Assert.Equal(["1", "b"], card.tags);
        Assert.Equal((6, 7), (card.target!.y, card.target.next!.x));
        // A null inside a list of objects becomes a fresh Place, hence x is 0 at the second
        // position.
        Assert.Equal((4, 5, 0), (card.corner.x, card.corner.places[0].x, card.corner.places[1].x));
        Assert.Equal(9, card.first.y);
        Assert.NotNull(card.place);
    }

    [Fact]
    public void An_absent_list_is_told_from_an_empty_one()
    {
        Assert.Null(RecordJson.Read<Card>("{}").levels);
        // An empty object leaves the list null, unlike an empty array. Writing drops this
        // difference, since both come out as [].
        Assert.Null(RecordJson.Read<Card>("""{"levels":{}}""").levels);
        Assert.Empty(RecordJson.Read<Card>("""{"levels":[]}""").levels!);
    }

    [Fact]
    public void A_copy_shares_nothing_and_an_overwrite_changes_only_what_it_names()
    {
        var card = new Card { levels = [1, 2], place = { x = 3, y = 4 } };
        var copy = RecordJson.Copy(card);
        // Overwriting goes into the existing place object: x becomes 5 and y keeps its 4. The
        // copy, taken before, must not notice.
        RecordJson.Overwrite(card, """{"place":{"x":5},"levels":[]}""");

        Assert.Equal((5, 4), (card.place.x, card.place.y));
        Assert.Equal((3, 4), (copy.place.x, copy.place.y));
        Assert.Equal([1, 2], copy.levels);
    }

    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{\"lv\":1")]
    [InlineData("<html>")]
    public void What_is_no_record_is_refused(string text) =>
        Assert.ThrowsAny<JsonException>(() => RecordJson.Read<Card>(text));

    /// <summary>
    /// The text breaks only after some fields were read, and the message must give the path reached
    /// by then, even where the input ends inside nested lists.
    /// </summary>
    [Theory]
    [InlineData("""{"lv":1,"target":{"x":2,"next":{"x":3}},"levels":[1,oh]}""", "levels")]
    [InlineData("""{"corner":{"x":4,"places":[{"x":5},{"next":{"y":""", "corner->places->next->y")]
    public void A_broken_text_is_refused_with_the_name_of_the_field(string text, string field) =>
        Assert.Contains($"Card [{field}]", Assert.Throws<ObjectPackerException>(() => RecordJson.Read<Card>(text)).Message);
}
