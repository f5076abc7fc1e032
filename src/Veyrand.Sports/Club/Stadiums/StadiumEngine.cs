/*
 * Holds the catalogue and the container that the engine's methods share, and runs the steps of the
 * year that concern all stadiums. InitStadiumData must come before anything that reads prices,
 * foods or rewards. GenerateStadiumsForTeams or ImportGameSave then fills the container. Jersey
 * sales, awards and the end of the season work on those stadiums, and a team without one is passed
 * over.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>Runs every team's stadium through the year: crowds, money, building and awards.</summary>
public partial class StadiumEngine : SportsEngine<StadiumEngine>
{
    public StadiumData StadiumData { get; set; }

    public IStadiumContainer StadiumContainer { get; set; } = new StadiumContainer();

    public void InitStadiumData(StadiumData data) => StadiumData = data;

    public override void RestartGame() => StadiumContainer.RestartGame();

    public async Task ImportGameSave(List<Stadium> listStadiums, List<StadiumSouvenir> listSouvenirs)
    {
        // The stadiums are saved first; if that fails, the exception leaves the souvenirs
        // unimported.
        await StadiumContainer.SaveListStadiumsAsync(listStadiums);
        StadiumContainer.ImportListSouvenirs(listSouvenirs);
    }

    public async Task<List<Stadium>> GenerateStadiumsForTeams<T>(List<T> listTeams, List<string> listNames, string[] stadiumNameFormatters)
        where T : SportsTeam
    {
        // Name pattern and director are drawn separately for each team, so two stadiums may share
        // a director's name.
        var stadiums = listTeams.ConvertAll(
            team => new Stadium(team.id, stadiumNameFormatters.Sample().Format(team.name)) { DirectorName = listNames.Sample() });
        await StadiumContainer.SaveListStadiumsAsync(stadiums);
        return stadiums;
    }

    public void OnSeasonEnded(List<Stadium> listStadiums, string playerTeamId, IPostmanEngine postmanEngine)
    {
        // Drawn once, outside the loop, so that all stadiums share the same trends next season.
        // The two draws are independent and may give the same category.
        var (trendy, untrendy) = (StadiumFood.DrawCategory(), StadiumFood.DrawCategory());
        foreach (var stadium in listStadiums)
        {
            if (stadium.TeamId != playerTeamId)
            {
                // Reads the season's average attendance, so it comes before the stadium closes its
                // season.
                ReviewSeason(stadium);
            }

            stadium.OnSeasonEnded();
            stadium.IsCuisineShowAvailable = stadium.IsCuisineShowFinished = false;
            (stadium.TrendyFood, stadium.UntrendyFood) = (trendy, untrendy);
            stadium.Chef?.OnSeasonEnded();
            // The chef's own season ends first, so that this test sees his new state. The coach is
            // told before RetireChef, while the chef is still at hand.
            if (stadium.Chef?.ShouldRetire() == true)
            {
                if (stadium.TeamId == playerTeamId)
                {
                    postmanEngine.SendChefRetiringMessage(stadium.Chef);
                }

                stadium.RetireChef();
            }
        }

        // Waits until the loop is over, so that places left by retiring chefs are filled too. The
        // coach's stadium stays without a chef until he recruits one.
        FillEmptyChefsSpot(playerTeamId);
        StadiumContainer.ResetChefChallenge();
    }

    public void GiveAwards(Season season, string coachTeamId, IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine)
    {
        if (StadiumContainer.GetListStadiums() is not { Count: > 0 } stadiums)
        {
            return;
        }

        var ballpark = Award(Stadium.AWARD_BEST_BALLPARK, stadium => stadium.GetAverageAttendance());
        var food = Award(Stadium.AWARD_BEST_FOOD, stadium => stadium.GetFoodRating(StadiumData));
        var shopping = Award(Stadium.AWARD_BEST_SHOPPING, stadium => stadium.GetShoppingRating(StadiumData));
        var family = Award(Stadium.AWARD_BEST_FAMILY_VALUE, stadium => stadium.GetFamilyValue());
        var tourists = Award(Stadium.AWARD_BEST_TOURIST_ATTRACTION, stadium => stadium.GetOverallTouristsValue());
        var jerseys = Award(Stadium.AWARD_MOST_JERSEYS, stadium => stadium.GetTotalJerseySales());
        var museum = Award(Stadium.AWARD_BEST_MUSEUM, stadium => stadium.GetMuseumValue(isCoachTeam: stadium.TeamId == coachTeamId));
        // All the winners are settled above before the first award is given, so the points and
        // money handed out here cannot sway another award.
        Give(tourists, museum);
        postmanEngine.sendStadiumAwardsMessage(articleEngine.createArticleAboutStadiumAwards(
            personaEngine.GetRandomReporter(), ballpark.Winner, food.Winner, shopping.Winner, family.Winner, tourists.Winner, jerseys.Winner, museum.Winner));
        Give(ballpark, food, shopping, family, jerseys);
        food.Winner?.Chef?.OnBestFoodStadiumAwardWon();

        // Where nobody has sold, served or shown anything, nobody is the best at it.
        (int Code, Stadium Winner) Award(int code, Func<Stadium, double> figure)
        {
            // MaxBy keeps the first of equal figures, so a tie goes to the stadium that stands
            // earlier in the list.
            var (best, reached) = stadiums.ConvertAll(stadium => (stadium, figure(stadium))).MaxBy(entry => entry.Item2);
            return (code, reached > 0 ? best : null);
        }

        void Give(params (int Code, Stadium Winner)[] awards)
        {
            foreach (var (code, winner) in awards.Where(award => award.Winner != null))
            {
                AddAwardToStadium(season, winner, code);
            }
        }
    }

    public void GiveMoneyForLegendsContest(SportsTeam team, int money)
    {
        if (team != null)
        {
            StadiumContainer.GetNullableStadiumByTeamId(team.id)?.AddMoney(money, isGameEarning: true);
        }
    }

    public void ManageJerseySales<T>(List<T> listTeams)
        where T : SportsTeam
    {
        foreach (var team in listTeams)
        {
            if (StadiumContainer.GetNullableStadiumByTeamId(team.id) is not { } stadium)
            {
                continue;
            }

            // Generic sales are about 5 percent of the average attendance, give or take a
            // twentieth: 20000 spectators give 950 to 1050 jerseys.
            stadium.AddGenericJerseySales((int)(stadium.GetAverageAttendance() * 0.05 * RandomExtension.NextDouble(0.95, 1.05)));
            // A team that is not a BasketballTeam turns into null here and gets an empty list, so
            // it has generic sales only. A starter of popularity 3 sells between 150 and 300.
            foreach (var star in (team as BasketballTeam)?.GetStarters().Where(starter => starter.popularity > 0) ?? [])
            {
                stadium.AddPlayerJerseySales(star.id, RandomExtension.NextInt(50, 100) * star.popularity);
            }
        }
    }

    private void AddAwardToStadium(Season season, Stadium stadium, int award)
    {
        stadium.AddAward(award);
        // In hockey the award is recorded but brings neither training points nor money.
        if (DataContainer.Instance.Type != DataContainer.GameType.Hockey)
        {
            season.getTeamById(stadium.TeamId)?.AddTrainingPoints(StadiumData.AwardsTpReward);
            stadium.AddMoney(StadiumData.AwardsStadiumReward, isGameEarning: false);
        }
    }
}
