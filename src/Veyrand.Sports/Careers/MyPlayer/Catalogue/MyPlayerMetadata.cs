using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>Everything that an athlete's career can hold, and what it costs.</summary>
[Catalogue("my-player")]
public class MyPlayerMetadata
{
    [MustBeSet]
    public int BaseBonusTpPerGamePerLevel;

    [MustBeSet]
    public int GameScoreMultiplierForBonus;

    [MustBeSet]
    public int BaseUpgradePrice;

    [MustBeSet]
    public double UpgradePriceCoefficient;

    public int LegendaryPlayerPrice;
    public int ContractRenewalPointsPerRating;
    public int SuperStarPrice;
    public MyPlayerBadgesCategories BadgesCategories = new();
    public MyPlayerItems MyPlayerItems = new();
    public List<MyPlayerSponsor> ListSponsors = [];
    public List<string> ListAskForTradeLowApproval = [];
    public List<string> ListAskForTradeAverageApproval = [];
    public List<string> ListAskForTradeHighApproval = [];

    [Percent]
    public int ProbabilityToGetFriendAtSeasonEnd;

    [Percent]
    public int ProbabilityToGetFriendWinMessage;

    public List<MyPlayerFriend> ListFriends = [];
    public List<string> ListNewFriendGenericMessages = [];
    public List<string> ListPostGameFriendMessages = [];

    [Percent]
    [MustBeSet]
    public int ProbabilityOfRandomEvent;

    public RandomEvents GenericRandomEvents = new();
    public int DayForConvincingMessage;
    public int MaxWinsNumberForConvincing;

    [Percent]
    public int ProbabilityToSendConvincingMessages;

    public List<string> ListConvincingTeammatesMessages = [];
    public List<string> ListConvincingOpponentMessages = [];
    public List<string> ListNewTeamWelcomeMessages = [];

    [Percent]
    public int HofModeProbabilityToTradeAway;

    public int HofModeTradingAwayDay;

    [MustBeSet]
    public string RivalName;

    public int RivalIntroductionDay;
    public int RivalIntroductionSeason = 2;

    [MustBeSet]
    public string RivalIntroductionMessage;

    public List<string> RivalCoachChampionMessages = [];
    public List<string> RivalChampionMessages = [];
    public List<string> RivalSeasonEndMessages = [];
    public List<MyPlayerCar> ListCars = [];

    [Percent]
    public int ProbabilityToGetAFanPostGame;

    public List<MyPlayerFamousFan> ListFamousFans = [];
    public List<string> ListFamousFanUnlockMessages = [];
    public List<MyPlayerRuneMetadata> ListRunesMetadatas = [];
    public int MoveUnlockPrice;
    public List<MyPlayerMove> ListMoves = [];

    public MyPlayerSponsor GetSponsorById(string sponsorId) => ListSponsors.Find(sponsor => sponsor.Id == sponsorId);

    public MyPlayerFriend GetFriendById(string friendId) => ListFriends.Find(friend => friend.Id == friendId);

    public MyPlayerCar GetCarById(string id) => ListCars.Find(car => car.Id == id);

    public MyPlayerRuneMetadata GetRuneById(string id) => ListRunesMetadatas.Find(rune => rune.Id == id);
}
