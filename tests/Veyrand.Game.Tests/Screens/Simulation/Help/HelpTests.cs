using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Simulation;

public sealed class HelpTests
{
    [Fact]
    public void A_screen_leads_to_an_article_and_back_goes_from_a_chapter_to_the_book_and_then_to_the_screen() => GameDriver.PlayWorld(game =>
    {
        var article = CatalogueShelf.Get<HelpMessages>("help").GetMessageById("magic");
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Get<KingdomScreen>().GoToHelpPage(article.ReferenceId);
        game.WaitSeconds(0.5f);
        Assert.Contains(game.Find(article.GetTitle()), game.Get<HelpDetailsPopup>().Widget.SelfAndDescendants());
        game.CloseDialogs();

        game.ClickThrough(TranslationService.Instance.GetStringArray("help_sections")[(int)article.Section]);
        game.Find(article.GetTitle());
        game.Press(Keys.Escape);
        game.Get<HelpGridSectionCell>();
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        game.Get<KingdomScreen>();
    });
}
