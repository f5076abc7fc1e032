using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Tools.SportsRosters;

/// <summary>Twelve basketball players for every city, and twelve legends at each position.</summary>
internal sealed class BasketballRosters : IRosterMaker
{
    private const int RosterSize = 12;
    private const int Legends = 60;
    private const int Positions = BasketballTeam.StartersCount;

    public DataContainer.GameType Sport => DataContainer.GameType.Basketball;

    public void Make(RosterFiles files)
    {
        var rosters = files.Cities.ToDictionary(city => city.name, _ => MakeRoster(files));
        rosters[SportsTeam.FREE_AGENTS_NAME] = [.. Enumerable.Range(0, Legends).Select(index => MakeLegend(files.DrawName(), index))];
        files.Write("Data/players", rosters);
    }

    /// <summary>Two deep at every position, with two more anywhere; clubs differ a little in the talent that they have gathered.</summary>
    private static List<BasketballPlayer> MakeRoster(RosterFiles files)
    {
        var clubTalent = RandomExtension.NextDouble(0.965, 1.065);
        return [.. Enumerable.Range(0, RosterSize).Select(index =>
        {
            var position = index < 2 * Positions ? index % Positions : RandomExtension.NextInt(Positions - 1);
            var model = new BasketballPlayer { playerLevel = SportsPlayer.GetRandomPlayerLevel() };
            var player = BasketballPlayer.GeneratePlayer(files.DrawName(), position, model.playerLevel, model.GetCoeffByLevel() * clubTalent);
            var (youngest, oldest, usage) = player.playerLevel switch
            {
                SportsPlayer.PLAYER_LEVEL_ROOKIE => (19, 22, 0.9),
                SportsPlayer.PLAYER_LEVEL_NORMAL => (22, 34, 1),
                SportsPlayer.PLAYER_LEVEL_ELITE => (24, 32, 1.05),
                _ => (25, 32, 1.15),
            };
            return KeepCareer(player, RandomExtension.NextInt(youngest, oldest), usage);
        })];
    }

    private static BasketballPlayer MakeLegend(string name, int index)
    {
        var model = BasketballPlayer.GeneratePlayer(name, index % Positions, SportsPlayer.PLAYER_LEVEL_ALL_STAR, RandomExtension.NextDouble(1.15, 1.22));
        var legend = KeepCareer(model, RandomExtension.NextInt(25, 30), usage: 1.15);
        legend.uniqueId = $"LEGEND_{index + 1:00}";
        legend.popularity = RandomExtension.NextInt(8, 16);
        legend.DefenseRating = RandomExtension.NextInt(40, 65);

        // Legends are compared and signed straight from the file, so they need their base ratings in it.
        legend.CalculateBaseStats();
        return legend;
    }

    /// <summary>A player with nothing but the model's career, from which the league derives his ratings. Usage scales his shots.</summary>
    private static BasketballPlayer KeepCareer(BasketballPlayer model, int age, double usage)
    {
        // A player who passes more than is usual at his position shoots less, and the other way round.
        var passing = RandomExtension.NextDouble(0.85, 1.15);
        int Shots(int count) => (int)(count * usage * (2 - passing));

        return new BasketballPlayer
        {
            name = model.name,
            age = age,
            playerLevel = model.playerLevel,
            Position = model.Position,
            Height = model.Height,
            initialGames = model.initialGames,
            CareerFieldGoalsAttempts = Shots(model.CareerFieldGoalsAttempts),
            CareerFieldGoalsMade = Shots(model.CareerFieldGoalsMade),
            Career3FieldGoalsAttempts = Shots(model.Career3FieldGoalsAttempts),
            Career3FieldGoalsMade = Shots(model.Career3FieldGoalsMade),
            careerFreeThrowsAttempts = Shots(model.careerFreeThrowsAttempts),
            careerFreeThrowsMade = Shots(model.careerFreeThrowsMade),
            careerOffensiveRebounds = model.careerOffensiveRebounds,
            careerDefensiveRebounds = model.careerDefensiveRebounds,
            careerAssists = (int)(model.careerAssists * passing),
            careerSteals = model.careerSteals,
            careerBlocks = model.careerBlocks,
            careerTurnovers = model.careerTurnovers,
        };
    }
}
