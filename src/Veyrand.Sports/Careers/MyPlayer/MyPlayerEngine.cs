/*
 * Runs the career in which one basketball player belongs to the user. The career record is loaded
 * on first use, shared by the whole class and stored by SaveFranchisePlayer; the athlete in the
 * season is a separate object, found by the id in that record and brought into line by
 * UpdateFromFranchisePlayer or ChangeBonuses. A career starts with PrepareTeamForNewPlayer and
 * CreateFranchisePlayer, after which OnGameEnd and OnSeasonEnd bring it forward and training
 * spends the points earned. RestartGame drops the cached state, and later reads go back to the
 * save slots.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The career in which the user is one basketball player: from his first team to his child's.</summary>
public partial class MyPlayerEngine : SportsEngine<MyPlayerEngine>
{
    private const string PREFS_MY_FRANCHISE = "PREFS_MY_FRANCHISE";
    private const string PREFS_MY_FRANCHISE_RETIRED = "PREFS_MY_FRANCHISE_RETIRED";
    private const int StartingFranchisePoints = 250;
    private const int StartingAge = 18;
    private const int LastAge = 40;
    /// <summary>
    /// Up to this many games in the season a rookie gets a reduced base reward in OnGameEnd.
    /// </summary>
    private const int GamesAsANewcomer = 19;
    /// <summary>
    /// Roster places kept when the athlete joins, at most ten with him; a trade partner needs more
    /// players than this.
    /// </summary>
    private const int PlayersBesideANewcomer = 9;

    public MyPlayerMetadata MyPlayerMetadata;

    /// <summary>
    /// Null until GetPlayer finds a stored career; without one, each call looks in the slot again.
    /// </summary>
    private MyFranchisePlayer franchisePlayer;
    private BasketballPlayer retiredAthlete;

    private static DataContainer Container => DataContainer.Instance;

    /// <summary>The career record; null when there is no career.</summary>
    public MyFranchisePlayer GetPlayer() => franchisePlayer ??= Container.LoadFromSlot<MyFranchisePlayer>(PREFS_MY_FRANCHISE)?.WithAllLists();

    public void SaveFranchisePlayer()
    {
        // Reads the field and not GetPlayer: a career that was never loaded has no changes to
        // store.
        if (franchisePlayer != null)
        {
            Container.SaveToSlot(PREFS_MY_FRANCHISE, franchisePlayer);
        }
    }

    public BasketballPlayer GetPlayerFromTeam(SportsTeam team) => GetPlayer() is { } career ? team.getPlayerById(career.PlayerId) as BasketballPlayer : null;

    /// <summary>The athlete, also when he has retired.</summary>
    public BasketballPlayer GetPlayerFromSeason(BasketballSeason season) =>
        GetPlayer() is { } career ? season.GetPlayerById(career.PlayerId) ?? GetRetiredAthlete() : null;

    /// <summary>
    /// Puts the athlete on the roster but makes no career record; GetPlayerFromTeam can find him
    /// only after CreateFranchisePlayer has stored his id.
    /// </summary>
    public BasketballPlayer PrepareTeamForNewPlayer(BasketballTeam coachTeam, string playerName, string nickname, int position)
    {
        var player = BasketballPlayer.GeneratePlayer(playerName, position, SportsPlayer.PLAYER_LEVEL_ROOKIE, 0);
        player.Gender = coachTeam.ListPlayers.FirstOrDefault()?.Gender ?? player.Gender;
        player.age = StartingAge;
        player.nickname = nickname;
        player.currentContract = CareerContract.ForTwoSeasons();
        player.ResetAllCareerStatsForMyPlayer();
        player.IsMyFranchisePlayer = true;
        MakeRoomFor(player, coachTeam);
        return player;
    }

    public void CreateFranchisePlayer(BasketballPlayer player, bool isChallengeMode, bool doesNotWantToManageStadium)
    {
        franchisePlayer = new MyFranchisePlayer(player.id)
        {
            FranchisePoints = StartingFranchisePoints,
            DoesNotWantToManageStadium = doesNotWantToManageStadium,
        };
        // Challenge mode is set before the athlete is updated from the record, so that any effect
        // it has on the ratings reaches him.
        if (isChallengeMode)
        {
            franchisePlayer.EnableChallengeMode();
        }

        player.IsMyFranchisePlayer = true;
        player.UpdateFromFranchisePlayer(franchisePlayer, isCollegeMode: false);
        SaveFranchisePlayer();
    }

    /// <summary>After each game of the athlete's team; he has no line when he was not on the sheet.</summary>
    public void OnGameEnd(BasketballSeason season, BasketballPlayer player, BasketGameStats gameStats, BasketballTeam coachTeam)
    {
        if (GetPlayer() is not { } career)
        {
            return;
        }

        // Noted before any reward, because the game's earnings are reported at the end as a
        // difference that takes in whatever the calls in between add or spend.
        var pointsBefore = career.FranchisePoints;
        var divisor = season.IsCollegeMode() ? 2 : 1;
        var basePoints = MyPlayerMetadata.BaseBonusTpPerGamePerLevel;
        // With a base of 10, level 3 earns 10 times 4, so 40 points, or 20 in college.
        career.AddTrainingPoints(basePoints * (1 + player.playerLevel) / divisor, "game_end");
        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE && player.seasonGames <= GamesAsANewcomer)
        {
            career.AddTrainingPoints(-(basePoints / 2), "game_end");
        }

        if (gameStats != null)
        {
            career.AddTrainingPoints(Math.Max(0, gameStats.GetGamescore() * MyPlayerMetadata.GameScoreMultiplierForBonus) / divisor, "game_end");
            career.OnGameEnd(gameStats);
            if (!season.IsCollegeMode())
            {
                OnProfessionalGameEnd(season, career, player, gameStats, coachTeam);
            }

            if (gameStats.HasPlayed())
            {
                ChallengesEngine.GetInstance().SaveChallenges();
            }

            // The older the athlete, the more he is paid, and the cast cuts off the fraction: a
            // factor of 1.5 at age 19 gives 28.5, paid as 28.
            career.AddShoeCurrency((int)(MyPlayerMetadata.MyPlayerItems.ShoeCurrencyAgeFactorPerGame * player.age));
        }

        career.LastGameFranchisePointsEarrned = career.FranchisePoints - pointsBefore;
        LegazuRevoru.GetInstance().OnGameEnd();
        SaveFranchisePlayer();
    }

    public void OnSeasonEnd(BasketballSeason season, SportsTeam coachTeam)
    {
        if (GetPlayer() is not { } career)
        {
            return;
        }

        career.OnSeasonEnd();
        UpdateCustomFriendsMetadata(season, Container.StringProvider);
        OnSeasonEndForRival(season, coachTeam, career);
        LegazuRevoru.GetInstance().OnSeasonEnd(GetPlayerFromSeason(season)?.name);
        SaveFranchisePlayer();
    }

    public void AddTrainingPoints(Season season, int amount, string origin)
    {
        GetPlayer()?.AddTrainingPoints(amount, origin);
        SaveFranchisePlayer();
    }

    public void AddShoeCurrency(int amount, string origin)
    {
        GetPlayer()?.AddShoeCurrency(amount);
        SaveFranchisePlayer();
    }

    /// <summary>False when there is nothing to train or the points do not cover the price; then nothing changes.</summary>
    public bool TrainPlayer(int index, int quantity, BasketballPlayer player, bool isFree, bool isCollegeMode)
    {
        var career = GetPlayer();
        // Taken before training, so that the sponsors won over by the higher ratings can be told
        // from those already interested.
        var offersBefore = GetInterestedSponsors(career, player);
        if (!career.TrainPlayer(index, quantity, MyPlayerMetadata, isFree))
        {
            return false;
        }

        player.UpdateFromFranchisePlayer(career, isCollegeMode);
        CheckForBadges(career, player, gameStats: null);
        if (GetInterestedSponsors(career, player).Except(offersBefore).ToList().Sample() is { } sponsor)
        {
            Container.GetPostmanEngine().SendMyPlayerSponsorUnlockedMessage(player, sponsor.Name);
        }

        SaveFranchisePlayer();
        return true;
    }

    /// <summary>Raises every rating to the target at least, for free.</summary>
    public void LevelUpToAllStat(BasketballSeason season, int target)
    {
        var player = GetPlayerFromSeason(season);
        for (var index = 0; index < MyFranchisePlayer.RatingsCount; index++)
        {
            // With a target of 80, a rating of 65 is trained by 15 and one of 90 by 0, so none is
            // lowered.
            TrainPlayer(index, Math.Max(0, target - GetPlayer().GetRatingByIndex(index)), player, isFree: true, isCollegeMode: false);
        }
    }

    /// <summary>False when the points are short or the rating has all its steps.</summary>
    public bool UpgradeSuperstarTraining(BasketballSeason season, int index)
    {
        var career = GetPlayer();
        if (career.FranchisePoints < MyPlayerMetadata.SuperStarPrice || career.GetSuperstarTrainingByIndex(index) >= MyFranchisePlayer.MaxSuperstarTraining)
        {
            return false;
        }

        // The price is taken after the upgrade; AddTrainingPoints then stores both changes at
        // once.
        ChangeBonuses(() => career.UpgradeSuperstarTraining(index));
        AddTrainingPoints(season, -MyPlayerMetadata.SuperStarPrice, "superstar_training");
        return true;
    }

    public int GetProposedContractAmount() => GetPlayer().GetAverageRating() * MyPlayerMetadata.ContractRenewalPointsPerRating;

    /// <summary>
    /// Spreads an average rating of 1 to 99 evenly over 10 to 25 percent; a rating of 50 is halfway
    /// and gives 0.175.
    /// </summary>
    public float GetRaiseRequestFactor() => CareerMath.Remap(GetPlayer().GetAverageRating(), 1, 99, 0.1f, 0.25f);

    public int GetFakeContractPrice() => GetPlayer().CurrentContractPrice;

    /// <summary>
    /// An extension may bring a friend to the team, while a new signing gets a welcome from the
    /// coach. Either way the pending next contract and the offers are dropped, as the new contract
    /// replaces them.
    /// </summary>
    public void ProlongateContract(BasketballTeam coachTeam, bool isExtension, IPostmanEngine postmanEngine)
    {
        var player = GetPlayerFromTeam(coachTeam);
        player.currentContract = CareerContract.ForTwoSeasons();
        player.nextContract = null;
        player.listOfferedContract.Clear();
        if (isExtension)
        {
            PotentiallyGetFriendAtEndOfSeason(coachTeam);
        }
        else
        {
            var welcome = MyPlayerMetadata.ListNewTeamWelcomeMessages.Sample().Fill(
                ("CITY", coachTeam.city), ("TEAM", coachTeam.teamCompleteName), ("COACH", coachTeam.coachName.Bold()), ("PLAYER", player.name.Bold()));
            postmanEngine.SendGenericMessage(coachTeam.coachName, coachTeam.teamCompleteName, welcome, tag: null, isNews: false);
        }

        GetPlayer().ShouldPlayChildIntro = false;
    }

    public void ImportGameSave(MyFranchisePlayer career)
    {
        franchisePlayer = career?.WithAllLists();
        SaveFranchisePlayer();
    }

    /// <summary>
    /// Clears memory only and writes to no slot. A field that caches saved data has to be reset
    /// here too, or the next career would see the old values.
    /// </summary>
    public override void RestartGame()
    {
        franchisePlayer = null;
        retiredAthlete = null;
        listInboxMessages = null;
        listCustomShoes = null;
        mapItemIdAndItemUpgradeData = null;
        catalogueFriends.Clear();
    }

    private static void MakeRoomFor(BasketballPlayer player, BasketballTeam team)
    {
        // The first nine in roster order stay and the rest leave; ToList copies them before the
        // roster changes.
        team.RemoveGivenPlayers(team.ListPlayers.Skip(PlayersBesideANewcomer).ToList());
        team.AddNewPlayer(player, reorganizePitchingStaff: false);
        team.SecondQuarterRotationStrategy = BasketballTeam.RotationStrategy.MakeBenchPlay;
        team.ThirdQuarterRotationStrategy = BasketballTeam.RotationStrategy.MakeRookiesPlay;
    }

    /// <summary>Shoes and superstar training tell on the athlete at once. What age has taken from him only new training gives back.</summary>
    private void ChangeBonuses(Action change)
    {
        // The old totals must be read before the change runs, since the change alters the same
        // record. Both totals then go to the athlete, so that only their difference matters to
        // him. Without a season only the record changes, and saving is left to the callers.
        var before = GetPlayer().GetTotalRatings();
        change();
        if (BasketballDataContainer.Instance.GetSeason() is { } season)
        {
            GetPlayerFromSeason(season)?.AddFranchiseRatings(before, GetPlayer().GetTotalRatings());
        }
    }

    private static BasketballTeam PickOtherTeam(BasketballSeason season, SportsTeam coachTeam) =>
        season.ListTeams.FindAll(team => team.id != coachTeam.id).Sample();

    /// <summary>
    /// Runs before OnGameEnd works out the earnings and saves, so changes to the career here are
    /// counted and stored by it.
    /// </summary>
    private void OnProfessionalGameEnd(
        BasketballSeason season, MyFranchisePlayer career, BasketballPlayer player, BasketGameStats gameStats, BasketballTeam coachTeam)
    {
        CheckForBadges(career, player, gameStats);
        CheckForSponsorRewards(career, player, gameStats);
        CheckForShoeUpgrade(career, player, gameStats);
        if (gameStats.HasPlayed() && SportsDice.RollsAtMost(MyPlayerMetadata.ProbabilityToGetAFanPostGame))
        {
            UnlockFamousFan(player);
        }

        // The checks run from left to right, so the dice are rolled only after a game that was
        // played and won.
        if (season.GetTodayTeamGameScore(coachTeam.id) is { } today && today.hasBeenPlayed() && today.getWinnerTeamId() == coachTeam.id
            && SportsDice.RollsBelow(MyPlayerMetadata.ProbabilityToGetFriendWinMessage))
        {
            OnWinPostMessage(season.getTeamById(today.getLoserTeamId()), player);
        }

        CheckToSendConvincingMessage(season, coachTeam, player);
        ManageRivalry(season, career, player, coachTeam);
    }
}
