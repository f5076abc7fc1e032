/*
 * Runs the tournament engine through hiring, competitions, wagers, horses, ratings, deaths and
 * saved games. Many tests take a knight from Hire, start a competition, play or simulate its
 * rounds and call FinishCompetitionForGood, then read the result from the player's gold, the
 * knight or tournamentsSave. A competition has to be decided before it is finished, and whatever a
 * test wants to influence, such as a bet or a knight's health, is set between those two steps.
 * Matches depend on chance, so where many are played the tests check ranges instead of exact
 * numbers.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class TournamentTests : IDisposable
{
    /// <summary>
    /// The day that, given to OnDayPassed, brings knights a year on: a knight whose AgeOfDeath is
    /// one year ahead dies on it, and a player who has put on armour may compete from then on.
    /// </summary>
    private const int DayOfBirthdays = 90;

    private readonly TestGame game = TestGame.Start();

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    private static VeyrandTournamentsMetadatas Catalogue => Engine.TournamentsMetadatas;

    [Fact]
    public void A_hired_knight_can_be_carried_through_every_competition_of_the_catalogue()
    {
        var wins = 0;
        for (var round = 0; round < 4; round++)
        {
            foreach (var metadata in Catalogue.ListCompetitionMetadatas)
            {
                // The knight can be lost in a competition, so a new one is hired whenever none is
                // left.
                var knight = Engine.GetPlayerKnight() ?? Hire();

                // A beginner may well lose all of them; one who has trained for some years does not.
                (knight.AttributeAttack, knight.AttributeDefense, knight.AttributeVitality) = (6, 6, 6);
                var competition = Engine.StartCompetition(metadata);
                Assert.Equal(metadata.MaxParticipantsCount, competition.ListParticipantsIds.Distinct().Count());
                Assert.False(Engine.CanPlayTournament());

                Engine.ApplyTemporaryBonus(Catalogue.ListPreActivitiesMetadatas.Sample());
                // The loop also ends when the player has no further matchup, that is when his
                // knight is out; the remaining rounds are then left to SimulateRestOfCompetition.
                while (!competition.IsOver && Engine.GetCurrentMatchupForPlayer() is { } matchup)
                {
                    Assert.Equal(knight.Id, matchup.Knight1Id);
                    while (!matchup.IsOver)
                    {
                        Engine.PlayMatchupBetweenKnights(competition, metadata, matchup);
                    }

                    // The other pairs of the round have to be decided as well before the player
                    // can be given his next opponent.
                    Engine.SimulateAllMatchupsInRound();
                }

                Engine.SimulateRestOfCompetition();
                // Read only after the bonus and the matches, so that the difference holds nothing
                // but what closing the competition pays.
                var goldBefore = game.Player.Gold;
                var hasWon = competition.ChampionId == knight.Id;
                Engine.FinishCompetitionForGood();
                Assert.Equal(goldBefore + (hasWon ? metadata.GoldReward : 0), game.Player.Gold);
                // Defeat counts for one competition only; a flag left standing would follow a
                // knight into the next one.
                Assert.All(Engine.GetListKnightsSortedByElo(), survivor => Assert.False(survivor.IsDefeated));
                wins += hasWon ? 1 : 0;
            }
        }

        // A wide band is enough here: over four passes through the catalogue the knight has to win
        // at least once, and at most 59 times.
        Assert.InRange(wins, 1, 59);
        Assert.Empty(game.Failures);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_lists_are_never_short_of_a_knight(bool areDead)
    {
        // Uses up as many people as the pool of knights holds: each is made a knight first and
        // then imprisoned, and in the second case also dead. StartCompetition still has to find
        // sixteen participants.
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).Where(npc => !npc.IsPlayer).Take(Catalogue.PoolKnightsSize))
        {
            Engine.GenerateKnightFromNpc(npc, canBecomePlayer: false);
            npc.IsDead = areDead;
            VeyrandPrisonEngine.Instance.ImprisonNpc(npc, game.Player);
        }

        Assert.Equal(16, Engine.StartCompetition(new() { MaxParticipantsCount = 16 }).ListParticipantsIds.Count);
    }

    [Theory]
    [InlineData(true, 450)]
    [InlineData(false, 0)]
    public void A_wager_is_paid_when_the_right_knight_wins(bool isRight, int gain)
    {
        Hire();
        var competition = Engine.StartCompetition(Catalogue.ListCompetitionMetadatas[0]);
        Engine.SimulateRestOfCompetition();
        var (champion, gold) = (Engine.GetKnightById(competition.ChampionId), game.Player.Gold);
        var loser = competition.ListParticipantsIds.Find(id => id != champion.Id);
        // The bet is placed once the champion is known, so the test can pick a right or a wrong
        // one, but before the competition is finished, which is when it pays. The amount is what a
        // win brings: placing it costs nothing here, as the wrong bet leaves the gold unchanged.
        competition.PlayerPlacesBet(isRight ? champion : Engine.GetKnightById(loser), 450);

        Engine.FinishCompetitionForGood();

        // The champion may happen to be the player's own knight, whose prize then comes on top of
        // the wager.
        Assert.Equal(gold + gain + (champion.IsPlayer ? Catalogue.ListCompetitionMetadatas[0].GoldReward : 0), game.Player.Gold);
    }

    [Fact]
    public void A_wager_on_the_best_stranger_loses_a_little_and_one_on_a_strong_knight_of_ones_own_earns()
    {
        var (strangers, own) = (new List<bool>(), new List<bool>());
        for (var year = 0; year < 2000; year++)
        {
            // A fresh start every twenty years gives a hundred separate runs, so the averages
            // don't hang on the knights of a single one.
            if (year % 20 == 0)
            {
                Engine.RestartGame();
            }

            Engine.OnDayPassed(0, DayOfBirthdays, game.Player);
            var knight = Engine.GetPlayerKnight() ?? Hire();
            // Ends only because the calls inside use up the points.
            while (knight.SkillPointsToSpend > 0)
            {
                knight.SpendSkillPoint(0);
                knight.UpgradeSupportHorse();
            }

            var competition = Engine.StartCompetition(Engine.GetListCompetitionsAvailableForPlayer(game.World).Sample());
            // The favourite is chosen before the matches are simulated, because their results move
            // the ratings.
            var best = competition.ListParticipantsIds.ConvertAll(Engine.GetKnightById).FindAll(other => !other.IsPlayer).MaxBy(other => other.GetElo());
            // Level 4 or more counts as strong; the level is read before the competition, as a
            // bettor would see it.
            var isStrong = knight.Level >= 4;
            Engine.SimulateRestOfCompetition();
            strangers.Add(competition.ChampionId == best.Id);
            if (isStrong)
            {
                own.Add(competition.ChampionId == knight.Id);
            }

            Engine.FinishCompetitionForGood();
        }

        Assert.All(
            Catalogue.ListPreActivitiesMetadatas.Where(activity => activity.Type == VeyrandTournamentPreActivityMetadata.TournamentActivityType.Bet),
            wager =>
            {
                // What one coin staked brings back on a win; multiplied by the share of wins it
                // gives the average return. A bet costing 100 and paying 300, won in 30 of 100
                // cases, returns 0.9, a small loss. A new price, payout or match rule can move
                // these averages out of their bands.
                var gain = (double)wager.Bonus / wager.Price;
                Assert.InRange(gain * strangers.Average(hasWon => hasWon ? 1 : 0), 0.75, 1);
                Assert.InRange(gain * own.Average(hasWon => hasWon ? 1 : 0), 1.2, 3);
            });
    }

    [Fact]
    public void The_player_who_puts_on_his_armour_again_begins_anew()
    {
        game.Player.Age = 20;
        // The second argument lets the generated knight become the player's own, which is why
        // GetPlayerKnight finds him afterwards.
        var knight = Engine.GenerateKnightFromNpc(game.Player, true);
        Engine.PlayerDismissesKnight(knight);
        Assert.Null(Engine.GetPlayerKnight());

        // The same person has to get a new knight object, while the dismissed one stays among the
        // retired.
        Assert.Same(Engine.GenerateKnightFromNpc(game.Player, true), Engine.GetPlayerKnight());
        Assert.NotSame(knight, Engine.GetPlayerKnight());
        Assert.Contains(knight, Engine.tournamentsSave.ListRetiredKnights);
    }

    [Fact]
    public void No_two_horses_for_sale_have_the_same_name() =>
        Assert.Equal(Engine.GetListAvailableHorses().Count, Engine.GetListAvailableHorses().Select(horse => horse.Name).Distinct().Count());

    [Theory]
    [InlineData(1, 50)]
    [InlineData(3, 80)]
    [InlineData(5, 380)]
    public void A_horse_costs_what_it_is_worth_and_leaves_the_market(int level, int price)
    {
        var knight = Hire();
        var horse = Engine.GetListAvailableHorses()[0];
        (horse.Level, game.Player.Gold) = (level, 1000);

        // The price follows the level the horse has at the moment of purchase: from 1000 coins,
        // level 1 leaves 950, level 3 leaves 920 and level 5 leaves 620.
        Engine.PlayerHiresHorse(game.Player, horse);

        Assert.Equal((1000 - price, horse), (game.Player.Gold, knight.SpecialHorse));
        Assert.DoesNotContain(horse, Engine.GetListAvailableHorses());
    }

    [Fact]
    public void The_ratings_move_as_much_for_either_winner_and_a_beaten_giant_loses_little()
    {
        var (giant, squire) = (Engine.GetListKnights()[0], Engine.GetListKnights()[1]);
        (giant.elo, squire.elo) = (1500, 1000);

        Engine.OnMatchupOver(new VeyrandCompetition.VeyrandTournamentMatchup { Knight1Id = giant.Id, Knight2Id = squire.Id, Knight2Wins = 2 });
        // Points only change hands: here and in the second case the two ratings add up to 2500
        // before and after.
        Assert.Equal((1499, 1001), (giant.elo, squire.elo));

        (giant.elo, squire.elo) = (1000, 1500);
        Engine.OnMatchupOver(new VeyrandCompetition.VeyrandTournamentMatchup { Knight1Id = giant.Id, Knight2Id = squire.Id, Knight1Wins = 2 });
        Assert.Equal((1020, 1480), (giant.elo, squire.elo));
    }

    [Fact]
    public void A_knight_who_falls_in_the_lists_is_buried_and_his_horse_waits_for_the_next_one()
    {
        var knight = Hire();
        var horse = Engine.GetListAvailableHorses()[0];
        Engine.PlayerHiresHorse(game.Player, horse);
        Engine.StartCompetition(Catalogue.ListCompetitionMetadatas[0]);
        Engine.SimulateRestOfCompetition();
        // Set after the simulation, so that no match can change it again, and before the finish,
        // where the knight's death is decided.
        knight.CurrentCompetitionHp = 0;

        Engine.FinishCompetitionForGood();

        Assert.True(knight.IsDead);
        Assert.Null(Engine.GetPlayerKnight());
        Assert.Contains(knight, Engine.tournamentsSave.ListRetiredKnights);
        // The horse is not lost with its rider: the next knight hired must receive the very same
        // object.
        Assert.Same(horse, Hire().SpecialHorse);
    }

    [Fact]
    public void An_old_knight_dies_in_spring_and_his_horse_waits_for_the_next_one()
    {
        var knight = Hire();
        var horse = Engine.GetListAvailableHorses()[0];
        Engine.PlayerHiresHorse(game.Player, horse);
        // One birthday is then enough to reach the age of death.
        knight.AgeOfDeath = knight.Age + 1;

        Engine.OnDayPassed(0, DayOfBirthdays, game.Player);

        Assert.Null(Engine.GetPlayerKnight());
        Assert.Contains(knight, Engine.tournamentsSave.ListRetiredKnights);
        Assert.Same(horse, Hire().SpecialHorse);
        // Once the next knight has the horse, nothing may be left waiting in PlayerHorse, so that
        // it has a single holder.
        Assert.Null(Engine.tournamentsSave.PlayerHorse);
    }

    [Fact]
    public void The_player_rides_himself_from_next_spring_on_and_the_lists_survive_a_saved_game()
    {
        game.Player.Age = 20;
        var knight = Engine.GenerateKnightFromNpc(game.Player, true);
        // A player who has just put on armour can't compete yet; only the day of birthdays opens
        // the lists to him.
        Assert.False(Engine.CanPlayTournament());
        Engine.OnDayPassed(0, DayOfBirthdays, game.Player);
        Assert.True(Engine.CanPlayTournament());
        var item = Engine.GetListItemsAvailableInShop()[0];
        // Bought before saving, so that the loaded knight can be asked whether his equipment came
        // through as well.
        Engine.BuyItemForPlayer(item);
        game.Driver.SaveGame(false);
        game.Leave();
        game.Load();

        var loaded = Engine.GetPlayerKnight();
        Assert.Equal(knight.Id, loaded.Id);
        Assert.True(loaded.IsItemEquiped(Catalogue.GetItemById(item.Id)));
        // The check is made twice: with the player alive it must leave his knight alone, and once
        // he is dead it must remove him.
        Engine.CheckTiedNpcIntegrity();
        Assert.NotNull(Engine.GetPlayerKnight());
        game.Player.IsDead = true;
        Engine.CheckTiedNpcIntegrity();
        Assert.Null(Engine.GetPlayerKnight());
    }

    /// <summary>
    /// Only a competition without a champion and with all its participants is settled and paid. One
    /// that already has a champion, or that lacks a participant, brings nothing, but it is cleared
    /// away just the same.
    /// </summary>
    [Theory]
    [InlineData(false, false, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void A_competition_in_a_saved_game_is_fought_out_once_if_everybody_is_still_there(bool isOver, bool isOneGone, bool isPaid)
    {
        var knight = Hire();
        var competition = Engine.StartCompetition(Catalogue.ListCompetitionMetadatas[0]);
        Engine.SimulateRestOfCompetition();
        // The sum is large so that it stands out from a prize: one payment gives at least 10000
        // more, two would give 20000.
        competition.PlayerPlacesBet(Engine.GetKnightById(competition.ChampionId), 10000);
        // Without a champion the saved competition counts as still open, though its rounds have
        // been simulated; settling it must arrive at the winner the bet was placed on.
        competition.ChampionId = isOver ? competition.ChampionId : null;
        if (isOneGone)
        {
            // Somebody other than the player's knight is taken away, so that only the missing
            // stranger can stop the payment.
            Engine.RemoveKnight(Engine.GetKnightById(competition.ListParticipantsIds.First(id => id != knight.Id)));
        }

        game.Driver.SaveGame(false);
        game.Leave();
        game.Load();
        var gold = game.Player.Gold;
        Engine.SettleLoadedCompetition();
        // The second call must find nothing left to pay.
        Engine.SettleLoadedCompetition();

        Assert.Equal(isPaid, game.Player.Gold >= gold + 10000);
        Assert.True(game.Player.Gold < gold + 20000);
        Assert.Null(Engine.tournamentsSave.CurrentCompetition);
    }

    [Fact]
    public void Every_year_has_a_competition_for_a_beginner_and_the_fourth_belongs_to_the_great_ones()
    {
        Hire();
        for (var year = 481; year < 521; year++)
        {
            // The year is moved through the scenario's starting year, so no days have to be
            // played.
            game.World.GetScenarioConfig().StartingYear = year;
            var competitions = Engine.GetListCompetitionsAvailableForPlayer(game.World);
            // Has to come first, since TrueForAll is also true for an empty list.
            Assert.NotEmpty(competitions);
            // In years divisible by four, such as 484, only the competitions for specific years
            // may be offered; in the others at least one ordinary competition is needed.
            Assert.Equal(year % 4 == 0, competitions.TrueForAll(competition => competition.IsOnlyForSpecificYears));
        }
    }

    [Fact]
    public void A_dismissed_knight_leaves_the_horse_to_the_next()
    {
        var dismissed = Hire();
        var horse = Engine.GetListAvailableHorses()[0];
        Engine.PlayerHiresHorse(game.Player, horse);
        Engine.PlayerDismissesKnight(dismissed);
        // The knight just dismissed may be among the candidates again, so he is passed over to
        // make sure that the horse changes riders.
        var next = Engine.GetListKnightsForCandidacy().First(knight => knight != dismissed);
        Engine.PlayerHireKnight(next, game.Player);

        Assert.Null(dismissed.SpecialHorse);
        Assert.Same(horse, next.SpecialHorse);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Hires the first candidate for the player and returns him. It also checks that his text has
    /// no brace left, which would be a placeholder that nobody filled in.
    /// </summary>
    private VeyrandTournamentKnight Hire()
    {
        var knight = Engine.GetListKnightsForCandidacy()[0];
        Assert.DoesNotContain('{', Engine.GetKnightCandidacyText(knight));
        Engine.PlayerHireKnight(knight, game.Player);
        return knight;
    }
}
