/*
 * Sets squads, athletes and partners to ages around 18 and drives each system that could lead to
 * romance: JungEngine's bonds and memories, the casting of random events, LegazuRevoru's family
 * life, the prodigy's story and the draft of Hall of Fame children. Chances are raised or many
 * draws made, so that an absent romance is not mere luck. SpeaksOfLove and Texts gather a scene's
 * words for the pattern in LoveWords, by which love scenes are found. The last test demands that
 * those carry LOVE_STORY, the arc that casting goes by.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;
using RelationshipType = Veyrand.Sports.Club.NpcRelationship.RelationshipType;

namespace Veyrand.Sports.Tests.Careers;

/// <summary>Love, marriage and children are for people of 18 and over. Each path is tried with children, and with adults for whom it is open.</summary>
public partial class LoveRuleTests
{
    /// <summary>
    /// The rounds of PlayWithoutLimits; many of them, so that chances it does not raise itself get
    /// enough tries.
    /// </summary>
    private const int GamesPlayed = 60;

    private static JungEngine Jung => JungEngine.GetInstance();

    /// <summary>
    /// Each side is 17 once while the other is an adult, so a rule that looked at only one of the
    /// two ages would fail a row.
    /// </summary>
    [Theory]
    [InlineData(17, 30, false)]
    [InlineData(30, 17, false)]
    [InlineData(17, 17, false)]
    [InlineData(18, 18, true)]
    public void Friends_become_more_only_when_both_are_adults(int playerAge, int friendAge, bool mayLove)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var squad = MakeSquad(league, playerAge);
        foreach (var player in squad)
        {
            Jung.GetNpcPersonnality(player, shouldCreate: true).AddRelationship("Opal", "Vane", friendAge, Npc.GENDER_FEMALE, RelationshipType.Friend);
        }

        PlayWithoutLimits(league, squad);
        // One couple in the squad is enough for the adult row, while in the other rows not a
        // single player may have her. The name matters, because a player of 30 may well find love
        // with someone else.
        Assert.Equal(mayLove, squad.Exists(player => Jung.GetNpcPersonnality(player).GetLoveRelationship()?.RelationshipNpc.FirstName == "Opal"));
        Assert.True(playerAge >= 18 || !squad.Exists(Jung.HasPlayerALoveAffair));
    }

    [Fact]
    public void Whoever_met_as_a_child_stays_a_friend_and_an_old_save_s_child_marriage_ends()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var squad = MakeSquad(league, age: 17);
        foreach (var player in squad)
        {
            var personality = Jung.GetNpcPersonnality(player, shouldCreate: true);
            personality.AddRelationship("Opal", "Vane", 30, Npc.GENDER_FEMALE, RelationshipType.Friend);
            // Put straight into the list without AddRelationship, as a save from before the rule
            // would bring it.
            personality.ListRelationships.Add(new() { Type = RelationshipType.Married, RelationshipNpc = new GenericNpc { Age = 40 } });
            personality.AddMemory(NpcMemory.MemoryType.Wedding, 1000, 1, "Opal", Npc.GENDER_FEMALE);
            Assert.False(Jung.HasPlayerALoveAffair(player));
        }

        PlayWithoutLimits(league, squad);
        // A child may keep only memories of the game, so the wedding added above has to be gone.
        Assert.All(squad, player => Assert.All(Jung.GetNpcPersonnality(player).ListMemories, memory => Assert.True(memory.IsAboutTheGame())));
        squad.ForEach(player => player.age = 18);
        // No new acquaintances from here on: someone met at 18 could rightly become a love, and
        // the test is about those met at 17.
        Jung.JungMetadata.ProbabilityToCreateNewRelationships = 0;
        PlayWithoutLimits(league, squad);
        Assert.DoesNotContain(squad, Jung.HasPlayerALoveAffair);
        // Shows that bonds were still there at the end, and above 100, so the absence of love does
        // not come from empty lists.
        Assert.Contains(squad, player => Jung.GetNpcPersonnality(player).ListRelationships.Exists(bond => bond.HealthPoints > 100));
    }

    [Theory]
    [InlineData(17, false)]
    [InlineData(18, true)]
    public void Weddings_and_babies_are_cast_on_adults(int age, bool isTold)
    {
        foreach (var sport in new[] { DataContainer.GameType.Basketball, DataContainer.GameType.Baseball })
        {
            using var league = TestLeague.Start(sport);
            // The whole squad gets the age, which leaves nobody older to be cast instead.
            MakeSquad(league, age);
            PlayerGoalsEngine.GetInstance().DesignateAsFavoritePlayer(league.CoachTeam.GetListAllPlayers()[0]);
            var scenes = SportsContent.LoadCatalogue<RandomEvents>().ListEvents.FindAll(scene => scene.RequiresAPlayer && SpeaksOfLove(scene));
            // Assert.All passes on an empty list, so the lower bound guards against a pattern or
            // catalogue that no longer yields love scenes.
            Assert.InRange(scenes.Count, 2, 100);
            // Its text holds no love word, so the StoryArc alone has to keep it from children.
            scenes.Add(new RandomEvent
            {
                RequiresAPlayer = true,
                StoryArc = RandomEvent.RandomEventStoryArc.LOVE_STORY,
                Text = "",
                ListConditions = [new() { Type = RandomEventCondition.ConditionType.SUPERSTAR }],
            });
            scenes.ForEach(scene => scene.IsRareEvent = false);
            Assert.All(scenes, scene => Assert.Equal(isTold, league.Prepare(scene) != null));
        }
    }

    [Theory]
    [InlineData(17, false)]
    [InlineData(18, true)]
    public void An_athlete_dates_marries_and_has_children_as_an_adult(int age, bool mayLove)
    {
        using var league = StartCareer();
        var family = LegazuRevoru.GetInstance();
        // Taken while the athlete is still an adult, because the list is empty once he is 17.
        var partner = LegazuRevoru.GetListNpcCandidates()[0];
        league.Athlete.age = age;
        Assert.Equal(mayLove, LegazuRevoru.GetListNpcCandidates().Count > 0);
        Assert.Equal(mayLove, family.SelectDatingNpc(partner));
        Assert.False(family.SelectDatingNpc(new LegacyNpc { Age = 17 }));

        // As a save could hold them.
        partner.Relationship = LegacyNpc.RelationshipState.ReadyToPropose;
        // The import brings in the partner without SelectDatingNpc, so the rule has to hold for a
        // loaded state too. A date, a game and a season's end then follow for both ages: at 18
        // they lead to marriage and one child, at 17 to neither.
        family.ImportGameSave(new LegacyNpcData { CurrentPartnerNpc = partner });
        family.LegacyMetadatas.ProbabilityToBePregnant = 100;
        family.OnSuccessfulDate();
        family.OnGameEnd();
        family.OnSeasonEnd("Quill");
        Assert.Equal((mayLove, mayLove ? 1 : 0), (partner.Relationship == LegacyNpc.RelationshipState.Married, family.GetListChildren().Count));

        var wedding = new RandomEvent { StoryArc = RandomEvent.RandomEventStoryArc.LOVE_STORY };
        Assert.Equal(mayLove, Engine.PrepareRandomEvent(league.Season, league.Team, wedding) != null);
    }

    [Fact]
    public void A_prodigy_s_love_stories_begin_at_university()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var prodigy = ProdigyEngine.GetInstance();
        prodigy.CreateCharacter(BasketballPlayer.POSITION_SF, "Tam", "Rook");
        var youth = prodigy.GetCharacter();
        var scenes = prodigy.ProdigyMetadata.ListEventsMetadata.SelectMany(group => group.ListEvents).Where(scene => Texts(scene).Any(Speaks)).ToList();
        Assert.InRange(scenes.Count, 3, 100);
        // Before university this has to leave the level at 0; the same call after StartNextYear
        // raises it to 5.
        youth.AddLoveLevel(5);
        Assert.Equal((0, null), (youth.LoveLevel, youth.EntourageGirlfriend));
        Assert.DoesNotContain(scenes, scene => scene.CanHappenTo(youth));

        prodigy.StartNextYear();
        Assert.NotEmpty(youth.EntourageGirlfriend);
        Assert.Contains(scenes, scene => scene.CanHappenTo(youth));
        youth.AddLoveLevel(5);
        Assert.Equal(5, youth.LoveLevel);
    }

    /// <summary>
    /// The age is the parent's at the draft, not at the birth, which is why 35 is still too young:
    /// a prospect of 18 would have been born when the parent was 17.
    /// </summary>
    [Theory]
    [InlineData(35, false)]
    [InlineData(38, true)]
    public void A_hall_of_famer_s_child_was_born_to_an_adult(int parentAge, bool mayBeBorn)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var parent = league.Team.ListPlayers[0];
        parent.age = parentAge;
        league.Season.AddPlayerToHallOfFame(league.Team.id, parent);
        var draftClass = new BasketballDraftClass();
        // One child in 200 draws is enough for a parent of 38, while at 35 not one may appear.
        for (var draw = 0; draw < 200; draw++)
        {
            draftClass.AddProspectsFromHallOfFame(league.Season, Data.GetPostmanEngine());
        }

        Assert.Equal(mayBeBorn, draftClass.ListPlayers.Count > 0);
    }

    [Fact]
    public void Every_event_that_speaks_of_love_is_marked_as_a_love_story()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var rules = league.Driver.MyPlayerMetadata;
        // A new source of events has to join this chain for its texts to be checked. An unmarked
        // love scene matters because casting looks at the StoryArc and not at the words.
        var scenes = SportsContent.LoadCatalogue<RandomEvents>().ListEvents
            .Concat(SportsContent.LoadCatalogue<MiniInterviews>().GetEvents())
            .Concat(SportsContent.LoadCatalogue<Storylines>().ListStorylines.SelectMany(story => story.RandomEvents.ListEvents))
            .Concat(rules.GenericRandomEvents.ListEvents)
            .Concat(rules.ListSponsors.SelectMany(sponsor => sponsor.ListRandomEvents))
            .Concat(RandomEvents.ImportEventsFromJson());
        Assert.All(scenes.Where(SpeaksOfLove), scene => Assert.True(
            scene.StoryArc == RandomEvent.RandomEventStoryArc.LOVE_STORY, scene.Id + " speaks of love: give it the StoryArc LOVE_STORY"));
    }

    private static List<SportsPlayer> MakeSquad(TestLeague league, int age)
    {
        var squad = league.CoachTeam.GetListAllPlayers();
        squad.ForEach(player => player.age = age);
        return squad;
    }

    /// <summary>Every chance comes true, and every bond stands at the point where it turns.</summary>
    private static void PlayWithoutLimits(TestLeague league, List<SportsPlayer> squad)
    {
        // Over 100 percent, so that no roll can miss.
        Jung.JungMetadata.RelationshipUpdateProbability = 101;
        var rival = league.Season.GetAllTeams().First(team => team != league.CoachTeam);
        for (var game = 0; game < GamesPlayed; game++)
        {
            // Runs again before each game and so reaches bonds formed in the last one; whatever a
            // game does to the points, a bond starts the next at 105.
            foreach (var bond in squad.SelectMany(player => Jung.GetNpcPersonnality(player, shouldCreate: true).ListRelationships))
            {
                bond.HealthPoints = 105;
            }

            // The margin of 10 stays under the threshold of 15, so no game counts as a
            // humiliation.
            Jung.OnGamePlayed(league.Season.GetSeasonConfig(), league.CoachTeam, rival, 90, 80, humiliationThreshold: 15);
        }
    }

    private static bool SpeaksOfLove(RandomEvent scene) =>
        scene.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(scene.Title).Append(scene.Text).Any(Speaks);

    private static IEnumerable<string> Texts(ProdigyRandomEvent scene) =>
        scene.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(scene.Text);

    /// <summary>
    /// Scenes may lack a text, and IsMatch would throw on null.
    /// </summary>
    private static bool Speaks(string text) => text != null && LoveWords().IsMatch(text);

    /// <summary>
    /// Only the start of a word is fixed, not its end: "kiss" also finds "kissed", and "fianc"
    /// finds the word with either ending, while "updating" is not taken for "dating".
    /// </summary>
    [GeneratedRegex(
        @"\b(girlfriend|boyfriend|wife|husband|wedding|marr(y|ied|ies|iage)|bab(y|ies)|newborn|pregnant|fianc|romance|kiss|honeymoon|divorce|in love|dating)",
        RegexOptions.IgnoreCase)]
    private static partial Regex LoveWords();
}
