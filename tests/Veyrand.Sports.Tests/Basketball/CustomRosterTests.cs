using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

public sealed class CustomRosterTests : IDisposable
{
    private readonly TestLeague league = Court.StartLeague();

    public void Dispose() => league.Dispose();

    [Theory]
    [InlineData("works-teams")]
    [InlineData("giants-and-sprites")]
    public async Task A_sample_roster_makes_teams_that_play(string file)
    {
        var custom = JsonConverter.FromResFile<Dictionary<string, BasketCustomRosterDataTeam>>("Data/CustomRosters/" + file);
        var config = new SeasonConfig { IsModdedConfig = true, Is16TeamsLeague = true, ScenarioId = "custom" };
        DataContainer.Instance.ScenarioMetadatas = new() { ListScenarios = [new() { Id = "custom", SeasonConfig = config }] };
        var cities = DataContainer.Instance.GetTeamData().listCities;
        cities.Where(city => city.conference == 0).Skip(8).ToList().ForEach(city => cities.Remove(city));
        var season = await BasketballGenerator.CreateNewSeason(new("Home", "Side", "#000000") { conference = 1 }, config, custom, resetChallenges: false);
        foreach (var (city, sample) in custom)
        {
            var team = Assert.Single(season.ListTeams, team => team.city == (sample.TeamMetadata.OverrideCityName ?? city));
            Assert.Equal(sample.TeamMetadata.Name, team.name);
            Assert.Equal("#" + sample.TeamMetadata.OverrideColor.TrimStart('#'), team.color);
            Assert.All(sample.ListPlayers, record => Assert.Equal(record.Position, team.getPlayerByName(record.Name).Position));
            Court.Game(team).PlayToTheEnd();
            team.ListPlayers.ForEach(Court.AssertFinite);
        }
    }

    [Theory]
    [InlineData("https://pictures.example/a.png", true)]
    [InlineData("http://pictures.example/a.png", false)]
    [InlineData("file:///etc/a.png", false)]
    [InlineData("default/../../a.png", false)]
    [InlineData("https://pictures.example/a.exe", false)]
    public void A_hostile_roster_is_cut_down_to_size(string address, bool isAccepted)
    {
        var record = new BasketCustomRosterDataPlayer
        {
            Name = "<link=npc/1>",
            Position = 9,
            Age = 99,
            JerseyNumber = -3,
            Shooting = 99,
            PlayerLevel = 5,
            Avatar = address,
        };
        var hostile = new BasketCustomRosterDataTeam
        {
            TeamMetadata = new() { CustomLogoUrl = address, OverrideBudget = 3000 },
            ListPlayers = [null, .. Enumerable.Repeat(record, 99)],
        };
        var rosters = BasketCustomRosterDataTeam.TransformModDataIntoListExistingPlayers(
            Enumerable.Range(0, 99).ToDictionary(city => $"{city}", city => city == 0 ? hostile : null));
        var player = rosters["0"][0];
        Assert.Equal((40, 20), (rosters.Count, rosters["0"].Count));
        Assert.Equal(("link=npc/1", 4, 45, 0, 3), (player.name, player.Position, player.age, player.JerseyNumber, player.playerLevel));
        Assert.Equal(isAccepted, DataContainer.Instance.GetPlayerAvatars().ContainsKey(player.id));

        var team = new BasketballTeam { TeamMoney = 100 };
        BasketballGenerator.ApplyCustomModLogoToTeam(team, hostile);
        Assert.Equal((isAccepted, 100), (team.CustomLogoUrl != null, team.TeamMoney));
    }
}
