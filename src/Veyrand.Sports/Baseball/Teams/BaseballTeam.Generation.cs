/*
 * Builds a team's roster at the start of a game and tops it up later. generateTeam first adds the
 * prepared players of the team's city, then random ones up to fixed counts, and last sets the
 * money and the lineup. fillEmptyPlayerSpots adds weak rookies until the minimums are met. New
 * players all pass through SignAtTeamGen, which gives them a contract before they join.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballTeam
{
    private const int GeneratedBatters = 14;
    private const int GeneratedPitchers = 9;
    private const int HighestStartingWage = 25;

    public void generateTeam(
        List<string> listLastNames,
        Dictionary<string, List<BaseballBatter>> existingBatters,
        Dictionary<string, List<BaseballPitcher>> existingPitchers,
        bool useRandomRoster)
    {
        if (name != SPECIAL_TEAM_NAME && !useRandomRoster)
        {
            AddExistingPlayersToTeam(existingBatters, existingPitchers);
        }

        // The count doubles as the position index, so each new batter takes the next entry of
        // POSITIONS. A roster that already holds 14 or more is left as it is.
        while (listBatters.Count < GeneratedBatters)
        {
            AddRandombatter(listLastNames, listBatters.Count);
        }

        while (listPitchers.Count < GeneratedPitchers)
        {
            // Starters are made until their ideal number is reached; the rest of the nine become
            // relievers.
            AddRandomPitcher(listLastNames, listPitchers.Count(pitcher => pitcher.isStarter) < BaseballGameConsts.IDEAL_STARTERS_COUNT);
        }

        // Comes after the signings because it builds on the payroll: the team can pay its wages
        // plus a bonus, and never starts below MIN_PAYROLL.
        TeamMoney = Math.Max(currentPayroll + GameConsts.GAME_START_PAYROLL_BONUS, BaseballGameConsts.MIN_PAYROLL);
        rotatePitchersLineup(forPlayoffs: false);
        organizePositions();
    }

    /// <summary>
    /// Prepared players are looked up by city, not by team name. A null dictionary or a city
    /// without an entry adds nobody, and the free agents' team gets none.
    /// </summary>
    public void AddExistingPlayersToTeam(Dictionary<string, List<BaseballBatter>> existingBatters, Dictionary<string, List<BaseballPitcher>> existingPitchers)
    {
        if (name != FREE_AGENTS_NAME)
        {
            AddCopiesOf(existingBatters?.GetValueOrDefault(city) ?? []);
            AddCopiesOf(existingPitchers?.GetValueOrDefault(city) ?? []);
        }
    }

    public BaseballBatter AddRandombatter(List<string> listLastNames, int positionIndex) =>
        AddRandombatter(listLastNames, positionIndex, SportsPlayer.GetRandomPlayerLevel(), 0);

    public BaseballBatter AddRandombatter(List<string> listLastNames, int positionIndex, int level, double coeff)
    {
        // An index past the end takes the last position, so a long roster cannot run off the
        // array.
        var position = BaseballBatter.POSITIONS[Math.Min(positionIndex, BaseballBatter.POSITIONS.Length - 1)];
        return SignAtTeamGen(BaseballBatter.generateBatter(listLastNames.Sample(), position, level, coeff));
    }

    public BaseballPitcher AddRandomPitcher(List<string> listLastNames, bool isStarter) =>
        AddRandomPitcher(listLastNames, isStarter, SportsPlayer.GetRandomPlayerLevel(), 0);

    public BaseballPitcher AddRandomPitcher(List<string> listLastNames, bool isStarter, int level, double coeff)
    {
        var pitcher = SignAtTeamGen(BaseballPitcher.generatePitcher(listLastNames.Sample(), level, isStarter, coeff));
        // SignAtTeamGen asks AddNewPlayer not to reorganize the staff, so the order is restored
        // here.
        reorganizePitchers();
        return pitcher;
    }

    /// <summary>Brings the roster up to its minimums with weak rookies.</summary>
    public void fillEmptyPlayerSpots(List<string> listLastNames)
    {
        while (listBatters.Count < BaseballGameConsts.MIN_BATTERS_COUNT)
        {
            // Taken before the rookie joins, from the first batter, else from any player, else the
            // fixed default, so that fill-ins match the team.
            var gender = listBatters.FirstOrDefault()?.Gender ?? AllPlayers.FirstOrDefault()?.Gender ?? SportsPlayer.GENDER_FEMALE;
            var batter = AddRandombatter(listLastNames, RandomExtension.NextInt(0, 9), SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF);
            batter.potential = 0;
            batter.Gender = gender;
        }

        var pitchersBefore = listPitchers.Count;
        while (ListStarters.Count < BaseballGameConsts.MIN_STARTERS_COUNT)
        {
            AddFillInPitcher(listLastNames, isStarter: true);
        }

        while (ListRelievers.Count < BaseballGameConsts.MIN_RELIEVERS_COUNT)
        {
            AddFillInPitcher(listLastNames, isStarter: false);
        }

        // The existing rotation is left alone when no pitcher had to be added.
        if (listPitchers.Count > pitchersBefore)
        {
            rotatePitchersLineup(forPlayoffs: false);
        }
    }

    /// <summary>
    /// Rookies play for nothing; others get their price up to 25, so 40 becomes 25 and 12 stays 12.
    /// </summary>
    public static void addContractToPlayerAtTeamGen(BaseballPlayer player) =>
        addContractToPlayerAtTeamGen(
            player, player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE ? 0 : Math.Min(player.GetPlayerPrice(), HighestStartingWage));

    public static void addContractToPlayerAtTeamGen(BaseballPlayer player, double price)
    {
        // The level sets the length of the contract, with level 0 counted as 1 so that no contract
        // lasts zero years.
        var duration = Math.Max(1, player.playerLevel) + RandomExtension.NextInt(0, 1);
        player.currentContract = new SportsContract(duration, price, isExtension: false, isMinorTeam: false);
    }

    private void AddFillInPitcher(List<string> listLastNames, bool isStarter)
    {
        // With no pitcher to copy from, this needs at least one batter. That is why
        // fillEmptyPlayerSpots fills the batters first.
        var gender = listPitchers.FirstOrDefault()?.Gender ?? listBatters[0].Gender;
        var pitcher = AddRandomPitcher(listLastNames, isStarter, SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF);
        pitcher.potential = 0;
        pitcher.Gender = gender;
        // A fill-in must not turn out to be a good find, so one with an ERA under 4.5 is made
        // worse.
        if (pitcher.Era < 4.5)
        {
            pitcher.MakeReallyBad();
        }
    }

    private void AddCopiesOf<T>(List<T> prepared)
        where T : BaseballPlayer
    {
        // Entries without a name are skipped. Potential and contract are set on what Clone
        // returns, not on the player in the dictionary. Signing comes last because the wage
        // depends on the finished player's level and price.
        foreach (var player in prepared.Where(player => player.name.isNotEmpty()).Select(JsonConverter.Clone))
        {
            if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE)
            {
                player.GeneratePotential();
            }

            player.OnPlayerGenerated(isRealPlayer: true);
            SignAtTeamGen(player);
        }
    }

    private T SignAtTeamGen<T>(T player)
        where T : BaseballPlayer
    {
        addContractToPlayerAtTeamGen(player);
        AddNewPlayer(player, reorganizePitchingStaff: false);
        return player;
    }
}
