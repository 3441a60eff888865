/*
 * Runs the friends script on the data that first-start leaves behind.
 */
namespace EndToEnd;

public sealed class FriendTests : PlayedTest
{
    [Fact]
    public void Somebody_found_by_name_is_followed_visited_liked_and_comes_along_into_a_battle()
    {
        Play("first-start", Small);
        Play("friends", Small);
    }
}
