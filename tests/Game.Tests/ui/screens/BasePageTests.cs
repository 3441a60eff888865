/*
 * Checks how a page looks up controls by node name, on an inactive node too: a missing node gives
 * null, and a component that isn't there yet is made once and then returned again.
 */
using Game.UI.Screens.Title;

namespace Tests;

public sealed class BasePageTests
{
    [Fact]
    public void A_page_finds_its_controls_by_name_and_makes_texts_and_buttons_where_there_are_none()
    {
        using var stage = new TestStage();
        var page = new SceneNode("page").AddComponent<Page>();
        var sign = new SceneNode("sign") { Active = false };
        sign.SetParent(page.Node);

        Assert.Null(page.GetText("nothing"));
        // The left argument runs first, so the text has been made by the time GetComponent looks
        // for it.
        Assert.Same(page.GetText("sign"), sign.GetComponent<Text>());
        Assert.Same(page.GetButton("sign"), page.GetButton("sign"));
    }

    sealed class Page : BasePage;
}
