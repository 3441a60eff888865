/*
 * Runs the equipment script on the data that first-start leaves behind.
 */
namespace EndToEnd;

public sealed class EquipmentTests : PlayedTest
{
    [Fact]
    public void A_piece_is_strengthened_and_enchanted_and_others_are_sold()
    {
        Play("first-start", Small);
        Play("equipment", Small);
    }
}
