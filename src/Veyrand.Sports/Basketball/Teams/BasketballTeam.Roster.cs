/*
 * Fills, tops up and thins out a team's roster. Prepared, generated and fill-in players are given
 * a contract first and then go through AddNewPlayer, which turns away duplicates and completes
 * jersey number and base stats before the player joins ListPlayers. GenerateTeam runs this for a
 * new league, then sets the money and puts the line-up in order. Removal goes by id or by a set of
 * players and leaves the order of the rest unchanged.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballTeam
{
    /// <summary>
    /// AddNewPlayer reads this number as "none drawn yet", and DrawFreeJersey falls back to it when
    /// no number is free.
    /// </summary>
    private const int UnassignedJersey = 1;

    /// <summary>Fills the roster of a new league's team with its city's prepared players and generated ones.</summary>
    public void GenerateTeam(
        bool isCoachTeam,
        List<string> listNames,
        Dictionary<string, List<BasketballPlayer>> listExistingPlayers,
        bool isCustomRosterMod,
        SeasonConfig seasonConfig)
    {
        var isPool = name == FREE_AGENTS_NAME;
        var isCollege = seasonConfig?.SpecialSelectedGameMode == SpecialGameMode.College;
        if (!isPool && city != null && listExistingPlayers?.GetValueOrDefault(city) is { } prepared)
        {
            prepared.ForEach(player => AddPreparedPlayer(player, listNames, isCustomRosterMod, seasonConfig));
        }

        // Prepared players count towards the size, so generated ones fill only what is left: 5
        // prepared players leave 7 to generate for a team of 12.
        var size = isPool && isCollege ? 60 : 12;
        while (ListPlayers.Count < size)
        {
            var player = AddRandomPlayer(listNames, DrawPosition());
            // The contract has to be settled before Enrol, which carries its money over into the
            // college contract.
            AddContractToPlayerAtTeamGen(player);
            if (isCollege)
            {
                Enrol(player, isPool);
            }
        }

        // Read after the roster is filled, so that the payroll is that of the finished team.
        TeamMoney = currentPayroll + GameConsts.GAME_START_PAYROLL_BONUS;
        OriginalTeamMoney = TeamMoney;
        OrganizePositions();
        if (!isCoachTeam && !isPool)
        {
            ChangeStrategy();
        }
    }

    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex, int level, double coeff)
    {
        var player = BasketballPlayer.GeneratePlayer(listLastNames.Sample(), positionIndex, level, coeff);
        // A one-year contract without pay holds the place, so AddNewPlayer does not warn of a
        // missing one. Callers replace or mark it as they need.
        player.currentContract = new SportsContract(1, 0, isExtension: false, isMinorTeam: false);
        AddNewPlayer(player, reorganizePitchingStaff: false);
        return player;
    }

    /// <summary>
    /// The overloads take level and position in different orders and are told apart by where the
    /// double stands, so check the argument order when changing a call.
    /// </summary>
    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex) =>
        AddRandomPlayer(listLastNames, positionIndex, SportsPlayer.GetRandomPlayerLevel(), 0.0);

    /// <summary>A negative position is drawn.</summary>
    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int level, double coeff, int position) =>
        AddRandomPlayer(listLastNames, position < 0 ? DrawPosition() : position, level, coeff);

    /// <summary>Brings a short roster up to ten with fill-ins, and answers them.</summary>
    public List<BasketballPlayer> FillEmptyPlayerSpots(List<string> listLastNames, bool isCollegeMode)
    {
        List<BasketballPlayer> added = [];
        while (ListPlayers.Count < 10)
        {
            // The named position selects the overload that draws one when it is negative.
            var player = AddRandomPlayer(listLastNames, SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF, position: -1);
            player.potential = 0;
            // The fill-in has already joined the roster, so index 0 exists even for a team that
            // was empty. In that case the first fill-in sets the gender for the rest.
            player.Gender = ListPlayers[0].Gender;
            // The mark keeps fill-ins out of the trade searches, which pass over scrub contracts.
            player.currentContract.IsScrubContract = true;
            if (isCollegeMode)
            {
                player.age = BasketballPlayer.COLLEGE_MAX_AGE - 1;
            }

            added.Add(player);
        }

        return added;
    }

    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
        var player = (BasketballPlayer)newPlayer;
        // Adding a player twice changes nothing, neither his number nor his last team.
        if (HasPlayer(player))
        {
            return;
        }

        // This is a warning and no refusal: the player still joins. Pools with "free" in their
        // name are exempt, since players there may have no contract.
        if (player.currentContract == null && name?.Contains("free", StringComparison.OrdinalIgnoreCase) != true)
        {
            Logger.LogWarning($"New player {player.name} ({player.id} has no contract");
        }

        // A stay among the free agents leaves the id of the last real team in place.
        if (name != FREE_AGENTS_NAME && city != FREE_AGENTS_NAME)
        {
            player.lastTeamId = id;
        }

        // A player who arrives with another number keeps it. Draws come from 1 to 98, less the
        // numbers worn on this roster.
        if (player.JerseyNumber == UnassignedJersey)
        {
            player.JerseyNumber = DrawFreeJersey();
        }

        // Zero stands for base stats not yet worked out, so players who bring theirs keep them.
        if (player.BaseFieldGoalPercentage == 0)
        {
            player.CalculateBaseStats();
        }

        // Runs before the player is added, so the list holds only his team-mates.
        TellApart(player, ListPlayers);
        ListPlayers.Add(player);
    }

    public void SetListPlayers(List<BasketballPlayer> listPlayers) => ListPlayers = listPlayers;

    public void RemovePlayerById(string playerId) => ListPlayers.RemoveAll(player => player.id == playerId);

    public void ReleasePlayer(BasketballPlayer player) => RemovePlayerById(player.id);

    /// <summary>
    /// The set is built once, before RemoveAll starts, and its Contains then serves as the test for
    /// each player.
    /// </summary>
    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => ListPlayers.RemoveAll(listFreeAgentPlayers.ToHashSet<SportsPlayer>().Contains);

    /// <summary>Removes the players who are too old, and answers them.</summary>
    public List<BasketballPlayer> RetireOldPlayers(bool isPlayerTeam)
    {
        var limit = isPlayerTeam ? GameConsts.AGE_TO_RETIRE_FOR_GOOD : GameConsts.AGE_TO_RETIRE_FOR_GOOD_AI;
        // Collected before the removal, so that the caller still receives those who left.
        var retiring = ListPlayers.FindAll(player => player.shouldRetireBecauseOfAge(limit));
        RemoveGivenPlayers(retiring);
        return retiring;
    }

    internal static int DrawPosition() => RandomExtension.NextInt(BasketballPlayer.POSITION_PG, BasketballPlayer.POSITION_CENTER);

    private static void Enrol(BasketballPlayer player, bool isFreshman)
    {
        // The age comes first because the contract length depends on it: a 19-year-old gets one
        // year less than an 18-year-old, and both contracts run out at COLLEGE_MAX_AGE.
        player.age = isFreshman ? (SportsDice.RollsAbove(89) ? 19 : 18) : RandomExtension.NextInt(18, 21);
        player.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
        var years = BasketballPlayer.COLLEGE_MAX_AGE - player.age;
        player.currentContract = new SportsContract(years, player.currentContract.money, isExtension: false, isMinorTeam: false);
        player.ResetAllCareerStatsForMyPlayer();
    }

    private void AddPreparedPlayer(BasketballPlayer template, List<string> listNames, bool isCustomRosterMod, SeasonConfig seasonConfig)
    {
        // Works on a copy, so that the new name, potential and contract do not alter the prepared
        // template.
        var player = JsonConverter.Clone(template);
        if (seasonConfig is { ShouldScrambleRealPlayerNames: true })
        {
            player.name = listNames.Sample();
        }

        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE)
        {
            player.GeneratePotential();
        }

        // A custom roster keeps the base stats it came with, though AddNewPlayer still works them
        // out when the field goal percentage is zero.
        if (!isCustomRosterMod)
        {
            player.CalculateBaseStats();
        }

        AddContractToPlayerAtTeamGen(player);
        AddNewPlayer(player, reorganizePitchingStaff: false);
    }

    // A large pool of free agents can wear every number.
    private int DrawFreeJersey() =>
        Math.Max(UnassignedJersey, Enumerable.Range(1, 98).Except(ListPlayers.Select(player => player.JerseyNumber)).ToList().Sample());
}
