using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Careers;

/// <summary>What a user would do on the screens of the careers.</summary>
internal static partial class CareerScript
{
    public static DataContainer Data => DataContainer.Instance;

    public static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    public static MyFranchisePlayer Career => Engine.GetPlayer();

    public static List<PostmanMessage> Letters => Data.GetPostmanEngine().GetListAllMessages();

    extension(TestLeague league)
    {
        public BasketballTeam Team => (BasketballTeam)league.CoachTeam;

        public BasketballPlayer Athlete => Engine.GetPlayerFromSeason(league.Basketball);

        public Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(league.CoachTeam.id);

        /// <summary>Every engine forgets what it held, and every record goes through the format of the disk.</summary>
        public void Restart()
        {
            DravikEngine.SaveSeasonAndPlayer(league.Season, saveGameDays: true);
            var store = Data.DataSaver;
            var records = (Dictionary<string, object>)store.GetType().GetProperty("Records").GetValue(store);
            foreach (var (key, record) in TestLeague.SaveAndLoad(records))
            {
                records[key] = record;
            }

            Data.RestartGame();
            league.Driver.Init(Data.Type);
            league.Driver.OnGameSaveLoaded();
        }

        /// <summary>Reads all of an event, picks a choice by lot and follows where it leads.</summary>
        public void Answer(RandomEvent scene, RandomEvents catalogue)
        {
            while (scene != null)
            {
                league.Read(scene);
                var choice = RandomExtension.NextInt(scene.ListChoices.Count - 1);
                var nextId = DravikEngine.ApplyRandomEventRewards(league.Season, league.CoachTeam, scene, choice).GetAwaiter().GetResult();
                scene = nextId == null ? null : league.Prepare(catalogue.GetEventById(nextId));
            }
        }

        public RandomEvent Prepare(RandomEvent scene) =>
            new RandomEvents().PrepareRandomEvent(scene, Data.GetPlayer(), league.CoachTeam, WillEngine.GetInstance());

        public void Read(RandomEvent scene)
        {
            foreach (var text in scene.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Prepend(scene.Text))
            {
                AssertFinished(scene.GetTransformedText(Data.ProceduralTextEngine, text, league.Season, league.CoachTeam));
            }

            foreach (var reward in scene.ListChoices.SelectMany(choice => choice.ListRewards))
            {
                Assert.DoesNotMatch(Unfilled(), reward.GetRewardLabel(Data.StringProvider));
            }
        }
    }

    public static TestLeague StartCareer(int seed = 1, bool isChallenge = false)
    {
        var league = TestLeague.Start(DataContainer.GameType.Basketball, seed, new SeasonConfig { IsMyFranchisePlayerMode = true });
        Engine.CreateFranchisePlayer(
            Engine.PrepareTeamForNewPlayer(league.Team, "Quill", "", BasketballPlayer.POSITION_SG), isChallenge, doesNotWantToManageStadium: true);
        return league;
    }

    /// <summary>The league's store holds the very objects, so only a key that was taken out shows whether it is written.</summary>
    public static void AssertStores(Action action, params string[] keys)
    {
        Array.ForEach(keys, key => Data.DeleteFromSlot(key));
        action();
        Assert.All(keys, key => Assert.True(Data.DataSaver.HasData(key, useGameId: true), key + " was not stored"));
    }

    public static void AssertFinished(string text)
    {
        Assert.NotEmpty(text);
        Assert.DoesNotMatch(Unfilled(), text);
    }

    // A token that stayed, a brace, or the gap that an empty value leaves.
    [GeneratedRegex(@"[A-Z]{3}(?<!III)|[{}|]|  | [,.]|^ ")]
    private static partial Regex Unfilled();
}
