/*
 * Checks the prospects on the goals page: the rungs a courtier or lord can climb, and the wares a
 * king can buy. Most tests start from a named scenario, change opinions, offices, gold or wars
 * straight through the engines, and then read the prospects again. GetRungs and GetWare build a
 * new RankLadder or RoyalWares at each call, so they reflect the change made just before. Other
 * tests go through the screens, where GetNext reads the card marked as next.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Goals;

public sealed class ProspectTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    /// <summary>
    /// Looked up anew at each access through the player's present kingdom. If the player reigns
    /// himself, this is the same person as Player.
    /// </summary>
    private static VeyrandNpc King => Characters.GetKingdomKing(Player.CurrentKingdomId);

    [Fact]
    public void The_trophy_shows_a_courtier_the_way_to_the_council() => GameDriver.PlayWorld(
        game =>
        {
            var opinion = Characters.GetRelationshipBetweenNpcs(Player, King, true);
            // ImproveRelationship takes a change and not a level, so the present level is
            // subtracted to land on 31. From 12, for example, the change is 19.
            opinion.ImproveRelationship(31 - opinion.RelationshipLevel, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
            Player.AttributeEconomy = 3;
            game.WaitSeconds(1.5f);

            game.Click("VictoriaChallengesButton");
            game.WaitSeconds(0.5f);
            game.SavePicture("goals-courtier");
            Assert.Equal(("The favour of the crown", "31 / 50"), GetNext(game));
            game.Click("The favour of the crown");
            game.WaitSeconds(0.5f);
            game.Find("Improve opinion");

            // At 50 the king keeps what the page has promised.
            opinion.ImproveRelationship(19, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
            // Going back must show a freshly judged ladder: 31 and 19 make 50, which meets the
            // goal, so the next rung moves up.
            game.Press(Keys.Escape);
            game.WaitSeconds(0.5f);
            Assert.Equal("A seat on the council", GetNext(game).Title);
            game.Click("A seat on the council");
            game.WaitSeconds(0.5f);
            game.Get<ActivitiesScreen>();
            game.Find("Proceed");
            game.CloseDialogs();
            // The seat is granted through the engine after the dialogs are closed, so the test
            // does not depend on how the activity would turn out.
            VeyrandCareerEngine.Instance.BecomesAdvisorToKing(Player, King, VeyrandAdvisorsCouncil.AdvisorType.Economy);
            Assert.Contains(King.FirstName, AdvisorsScreen.DescribeOwnSeat(Player));
            game.Press(Keys.Escape);
            game.WaitSeconds(0.5f);
            Assert.Equal("A calling", GetNext(game).Title);
        },
        "the-back-stairs");

    /// <summary>A lord hands out land among the first ten of his subjects only, and scribes write one claim at a time.</summary>
    [Fact]
    public void No_way_up_is_praised_that_is_closed() => GameDriver.PlayWorld(
        _ =>
        {
            var others = Characters.GetListDirectSubjects(Characters.GetNpcOverlord(Player)).FindAll(subject => subject != Player);
            // The scenario must have more than ten rivals, or the missing rung below would prove
            // nothing about the limit.
            Assert.True(others.Count > 10);
            Assert.DoesNotContain(GetRungs(), rung => rung.Title == "Land from your lord");
            // Putting the rivals under the player takes them away from his lord, so he is no
            // longer crowded out and the rung appears.
            others.ForEach(subject => subject.RulerId = Player.Id);
            Assert.Contains(GetRungs(), rung => rung.Title == "Land from your lord");

            var count = Characters.GetListAllRulingLordsInKingdom(Player.CurrentKingdomId)
                .Find(lord => lord.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
            // The duchy must have a price first, so that the empty one further down is known to
            // come from the claim being written.
            Assert.NotEqual("", GetRungs().Find(rung => rung.Title == "A duchy").Price);
            VeyrandZizedEngine.Instance.StartCreatingCasusBelli(VeyrandGameEngine.Instance.World, Player, count, null);
            // While the scribes are busy the rung stays in the list, but it is marked as far and
            // shows no price, because a second claim cannot be started.
            Assert.True(GetRungs().Find(rung => rung.Title == "A duchy") is { IsFar: true, Price: "" });
        },
        "the-back-stairs");

    /// <summary>A duke brings more men than any of his counts has, so the count to attack is one whom his duke lets fall.</summary>
    [Fact]
    public void A_courtier_is_sent_against_a_count_who_stands_alone() => GameDriver.PlayWorld(
        _ =>
        {
            // Looks for counts whose overlord is somebody other than the king, and takes the last
            // of them. The index throws if the scenario has none.
            var disliked = Characters.GetListAllRulingLordsInKingdom(Player.CurrentKingdomId)
                .FindAll(lord => lord.GetHighestJob().Type == VeyrandNpcJob.JobType.Count && Characters.GetNpcOverlord(lord) is { } duke && duke != King)[^1];
            var opinion = Characters.GetRelationshipBetweenNpcs(disliked, Characters.GetNpcOverlord(disliked), true);
            // Brings the opinion between this count and his duke to exactly -60, whatever it was
            // before.
            opinion.ImproveRelationship(-60 - opinion.RelationshipLevel, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
            // The rung carries its target in the arguments for the page it opens, so the person is
            // read from there and not from the text.
            var target = Characters.GetNpcById(((NpcDetailsArgs)GetRungs().Find(rung => rung.Title == "A county of your own").Args).NpcId);
            // The expected list holds the target alone: nobody, his duke included, would join the
            // defence if the player attacked with no one beside him.
            Assert.Equal([target], VeyrandZizedEngine.Instance.GetPotentialDefendersInConflict(Player, target, [Player], true));
        },
        "the-back-stairs");

    /// <summary>A claim takes more than a year, so it must be known beforehand who would answer it.</summary>
    [Fact]
    public void Whoever_would_fight_for_a_duke_is_named_before_the_claim() => GameDriver.PlayWorld(
        _ =>
        {
            // The same rung is described twice, and only the king's opinion of the dukes differs.
            // At 0 he would join the defence and is named; at -25 he stays out and is not.
            Assert.Contains(King.FirstName, DescribeDuchyWhenKingThinks(0));
            Assert.DoesNotContain(King.FirstName, DescribeDuchyWhenKingThinks(-25));

            static string DescribeDuchyWhenKingThinks(int level)
            {
                // The rung may choose any of the dukes, so the king's opinion is set for all of
                // them.
                foreach (var duke in Characters.GetListDukesInKingdom(Player.CurrentKingdomId, false))
                {
                    var opinion = Characters.GetRelationshipBetweenNpcs(King, duke, true);
                    opinion.ImproveRelationship(level - opinion.RelationshipLevel, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
                }

                return GetRungs().Find(rung => rung.Title == "A duchy").Text;
            }
        },
        "a-county-of-ones-own");

    [Fact]
    public void A_duke_at_war_for_the_throne_is_told_to_win_it() => GameDriver.PlayWorld(
        _ =>
        {
            var duke = Characters.GetListDukesInKingdom(Player.CurrentKingdomId, false)[0];
            var duchy = duke.GetHighestJob();
            // The swap gives the player the duchy and with it the rank of duke, which leaves the
            // throne as the last rung.
            Characters.SwapJobBetweenNpcs(duke, Player, VeyrandGameEngine.Instance.World.GetProvinceById(duchy.ProvinceId), duchy, false);
            Assert.StartsWith("Plot for the throne", GetRungs()[^1].Text);
            // The war is fought for the king's own highest office. The throne stays the last rung,
            // but its advice must turn from plotting to winning.
            VeyrandZizedEngine.Instance.StartWarBetweenNpcs(Player, King, King.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);
            Assert.StartsWith("Win your war", GetRungs()[^1].Text);
        },
        "a-county-of-ones-own");

    /// <summary>Most monuments carry a dead king's name, and a palace pays its masons from its own chest.</summary>
    [Fact]
    public void A_king_is_offered_what_he_can_have() => GameDriver.PlayWorld(
        _ =>
        {
            // Gold, guild halls and technologies are provided up front so that none of them is the
            // reason an offer is missing.
            Player.Gold = 2000;
            UnlockEverything();
            var plans = VeyrandMonumentsEngine.Instance.MonumentMetadatas.ListMonumentMetadatas;
            var monument = GetWare("A monument");
            // The offered plan is found by its name, with which the text begins. It must be one
            // that cannot be dedicated to a person.
            Assert.False(plans.Find(plan => monument.Text.StartsWith(plan.GetName(), StringComparison.Ordinal)).CanBeDedicatedToANpc);

            // The palace is paid for but its chest is empty. The player's own 2000 gold must not
            // hide that, as building draws on the chest.
            var palace = VeyrandPalaceEngine.Instance.GetPalaceData();
            (palace.HasPaidForPalace, palace.PalaceGold) = (true, 0);
            Assert.Contains("not enough gold in the chest", GetWare("The palace").Text);
            palace.PalaceGold = VeyrandPalaceData.MAX_GOLD;
            Assert.DoesNotContain("chest", GetWare("The palace").Text);
        },
        "long-live-the-king");

    /// <summary>A page that refuses somebody of this rank closes at once, or never opens.</summary>
    [Theory]
    [InlineData("the-back-stairs", false)]
    [InlineData("a-county-of-ones-own", true)]
    [InlineData("the-gardener-king", true)]
    public void Each_prospect_leads_to_a_page_that_is_open_to_this_rank(string scenarioId, bool isRuling) => GameDriver.PlayWorld(
        game =>
        {
            // Makes sure the scenario still gives the rank this row is meant for.
            Assert.Equal(isRuling, Player.IsRuling());
            Player.Gold = 2000;
            UnlockEverything();
            var isKing = King == Player;
            // The first draw after seeding is kept, then the same seed is set again. If building
            // the prospects drew a random number, the next draw would no longer match it.
            RandomExtension.Seed(1);
            var nextDie = RandomExtension.NextDouble();
            RandomExtension.Seed(1);
            // ToList runs the sequence to its end here, so that all its work is done before the
            // random numbers are compared.
            var prospects = isKing ? new RoyalWares(Player, VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId)).GetWares().ToList()
                : new RankLadder(Player).GetRungs().ToList();

            // Whoever only looks changes nothing.
            Assert.Equal(nextDie, RandomExtension.NextDouble());
            Assert.True(prospects.Count >= 5, string.Join(", ", prospects.Select(prospect => prospect.Title)));
            game.OpenScreen(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.VICTORIA));
            game.SavePicture("goals-" + scenarioId);
            foreach (var prospect in prospects.Where(prospect => prospect.Link != null))
            {
                // A brace left in the text would mean a placeholder that was not filled in.
                Assert.DoesNotContain("{", prospect.Title + prospect.Text + prospect.Price);
                game.OpenScreen(prospect.Link, prospect.Args);
                // The second gives a page that refuses this rank the time to close itself, which
                // would otherwise go unnoticed.
                game.WaitSeconds(1);
                var page = game.Get<ScreenManager>().CurrentScreen?.GetType().Name;
                // The path of the screen's layout must end with the class name of the page now
                // open. With no page open, "the map" is compared instead and the failure says
                // where the player ended up.
                Assert.EndsWith(page ?? "the map", Layouts.FindScreen(prospect.Link).Path);
                game.CloseDialogs();
            }
        },
        scenarioId);

    /// <summary>Beside its picture a text takes more lines than it would alone.</summary>
    [Fact]
    public void The_card_with_the_longest_text_has_room_for_its_price() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.VICTORIA));
        var list = game.Get<ChallengesScreen>().Content;
        // Tries 14 lengths from 20 to 59 words, so that the text breaks into different numbers of
        // lines and not just one lucky case is measured.
        for (var words = 20; words < 60; words += 3)
        {
            var prospect = new Prospect("rank-duke", "A duchy", string.Join(" ", Enumerable.Repeat("word", words))) { Price = "40 COINS" };
            list.Show<Prospect, ChallengeCell>([prospect], (cell, shown) => cell.SetProspect(shown, isNext: true));
            game.WaitSeconds(0.1f);
            var card = Assert.IsType<ChallengeCell>(Assert.Single(list.ShownCells));
            var texts = card.ChallengeStatus.Parent;
            // Measures how tall the texts would be at their real width if height were no limit.
            // That must fit into the height the card was actually given.
            Assert.InRange(texts.Measure(new Point(texts.ActualBounds.Width, 10_000)).Y, 0, card.Widget.ActualBounds.Height);
        }
    });

    /// <summary>
    /// Single throws if the ware is missing or listed twice, so a renamed title fails here and not
    /// in a later assertion.
    /// </summary>
    private static Prospect GetWare(string title) =>
        new RoyalWares(Player, VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId)).GetWares().Single(ware => ware.Title == title);

    private static List<Prospect> GetRungs() => new RankLadder(Player).GetRungs().ToList();

    /// <summary>Scholars and guilds stand in nobody's way.</summary>
    private static void UnlockEverything()
    {
        var world = VeyrandGameEngine.Instance.World;
        // Gives each county of the kingdom a guild hall of level 1.
        world.GetAllCountiesInKingdom(Player.CurrentKingdomId).ForEach(county => county.LevelGuildHall = 1);
        var technologies = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.ListTechnologies;
        // Writes the ids straight into the kingdom's unlocked list, so no research has to be paid
        // for or waited on.
        world.GetKingdomById(Player.CurrentKingdomId).GetTechnologies().listUnlockedTechnologies.AddRange(technologies.Select(technology => technology.Id));
    }

    private static (string Title, string Progress) GetNext(GameDriver game)
    {
        var cells = game.Get<ChallengesScreen>().Content.ShownCells.OfType<ChallengeCell>();
        // Exactly one card may be marked. The text alone is not enough, as a hidden highlight can
        // still carry it.
        var cell = cells.Single(cell => cell.Highlight.Visible && cell.Highlight.Text == "Next");
        return (cell.ChallengeTitle.Text, cell.RegularChallengeProgressBar.Label.Text);
    }
}
