/*
 * Creates chefs, places them in stadiums and steers the yearly cooking show. GenerateChef makes a
 * random chef; the coach can be offered five of them, and computer teams get theirs through
 * FillEmptyChefsSpot. The show runs on two flags of the stadium: ManageChefChallenge raises
 * IsCuisineShowAvailable on a show day, and CloseChefShow lowers it and sets
 * IsCuisineShowFinished, which keeps the show shut until OnSeasonEnded resets both. The two query
 * methods combine these flags with the stored challenge.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.Sports.Club;

/// <summary>The stadiums' chefs, and when the cooking show opens and what it pays.</summary>
public partial class StadiumEngine
{
    private const int FIRST_SEASON_WITH_SHOW = 3;

    public StadiumChef GenerateChef(BaseProceduralTextEngine proceduralTextEngine)
    {
        var words = proceduralTextEngine.ProceduralTextMetadata;
        var chef = new StadiumChef { Age = RandomExtension.NextInt(24, 60) };
        chef.GenerateNames(words);
        chef.RetirementAge = RandomExtension.NextInt(chef.Age + 3, 72);
        chef.OriginCity = words.ListCities.GenerateText();
        chef.RestaurantName = words.ListRestaurants.GenerateText();
        // The bio reads the names, age, city and restaurant, so all of them must be set before
        // this call.
        chef.Bio = GenerateChefBio(chef, proceduralTextEngine);
        chef.ListSpecialties = [StadiumFood.DrawCategory()];
        chef.ListSpecialtyIngredients = [.. DrawIngredients().Distinct()];
        // Except removes what the chef is already good at, and duplicates as well: with
        // specialties Beef and Egg, a draw of Egg, Rice, Rice leaves only Rice.
        chef.ListUnskilledIngredients = [.. DrawIngredients().Except(chef.ListSpecialtyIngredients)];
        chef.SkinColor = StadiumData.StadiumChefData.ListSkinColors.Sample().ToHex()[..6];
        chef.HairColor = StadiumData.StadiumChefData.ListHairColors.Sample().ToHex()[..6];
        return chef;

        static StadiumFood.FoodIngredient[] DrawIngredients() => [StadiumFood.DrawIngredient(), StadiumFood.DrawIngredient(), StadiumFood.DrawIngredient()];
    }

    public string GenerateChefBio(StadiumChef chef, BaseProceduralTextEngine proceduralTextEngine)
    {
        var bio = StadiumData.StadiumChefData.ListChefBios.Sample().Replace("OCITY", chef.OriginCity).Replace("CRESTAURANT", chef.RestaurantName);
        // NICKNAME and FNAME must be replaced before NAME, which both contain; otherwise FNAME
        // would become an F followed by chef.Name. City and restaurant are filled in earlier, so
        // their text also passes through the gender and procedural replacements, while the names
        // do not.
        return proceduralTextEngine.ReplaceAllProceduralText(proceduralTextEngine.ReplaceGenderTexts(bio, chef), '|')
            .Replace("NICKNAME", chef.Nickname)
            .Replace("FNAME", chef.FirstName)
            .Replace("NAME", chef.Name)
            .Replace("AGE", chef.Age.ToString(CultureInfo.InvariantCulture));
    }

    public List<StadiumChef> GetListAvailableChefs(BaseProceduralTextEngine proceduralTextEngine) =>
        [.. Enumerable.Range(0, 5).Select(_ => GenerateChef(proceduralTextEngine))];

    public void RecruitChef(Stadium stadium, StadiumChef chef, string coachTeamId)
    {
        stadium.RecruitChef(chef);
        FillEmptyChefsSpot(coachTeamId);
    }

    public void RecruitAiChef(Stadium stadium)
    {
        stadium.RecruitChef(GenerateChef(DataContainer.Instance.ProceduralTextEngine));
        stadium.Chef.Bio = "";
    }

    public void FillEmptyChefsSpot(string coachTeamId)
    {
        if (StadiumData.AreChefsAvailable)
        {
            // Only stadiums without a chef are touched, and the coach's own is left for him to
            // fill. A null list does nothing.
            StadiumContainer.GetListStadiums()?.FindAll(stadium => stadium.TeamId != coachTeamId && stadium.Chef == null).ForEach(RecruitAiChef);
        }
    }

    public void ManageChefChallenge(Season season, PlayerProfile playerProfile)
    {
        // The lower bound shuts out day 0, which 7 also divides, so show days are 7, 14, 21 and so
        // on.
        var isShowDay = playerProfile.SeasonsCount >= FIRST_SEASON_WITH_SHOW && season.currentDay >= 2 && season.currentDay % 7 == 0;
        if (isShowDay && !season.isPreseason && !season.IsInPlayoffs
            && StadiumContainer.GetNullableStadiumByTeamId(playerProfile.TeamId) is { IsCuisineShowFinished: false } stadium)
        {
            stadium.IsCuisineShowAvailable = true;
        }
    }

    /// <summary>
    /// After day 30 a show can no longer be started, but one already stored stays open: on day 31
    /// the answer hangs on GetChefChallenge.
    /// </summary>
    public bool IsChefChallengeAvailable(Season season, string coachTeamId) => !season.IsInPlayoffs
        && !season.isPreseason
        && (season.currentDay <= 30 || StadiumContainer.GetChefChallenge() != null)
        && StadiumContainer.GetNullableStadiumByTeamId(coachTeamId) is { Chef: not null, IsCuisineShowAvailable: true, IsCuisineShowFinished: false };

    public bool IsChefChallengeInProgress(string coachTeamId) => StadiumContainer.GetChefChallenge() != null
        && StadiumContainer.GetNullableStadiumByTeamId(coachTeamId) is { Chef: not null, IsCuisineShowFinished: false };

    /// <summary>Ends the season's show; true when it had been played to its end, and only then is anything paid.</summary>
    public bool CloseChefShow(SportsTeam coachTeam, Stadium stadium, StadiumChefChallenge chefChallenge)
    {
        if (chefChallenge.IsFinished())
        {
            // In a finished show, a team still among the remaining participants has won, and one
            // that is not gets the final-loss reward. The winner's souvenir takes the chef's name,
            // so the stadium must still have a chef here.
            var hasWon = chefChallenge.ListRemainingParticipants.Contains(stadium.TeamId);
            var show = StadiumData.StadiumChefData;
            DravikEngine.AddTrainingPoints(coachTeam, hasWon ? show.ShowRewardTp : show.ShowRewardFinalLossTp, "chef_show");
            if (hasWon)
            {
                SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CHEF_CONTEST, stadium.Chef.GetCompleteName(), stadium.Chef.GetCompleteName());
            }
        }

        // Runs for an unfinished show too, so leaving early uses up the season's show. The flags
        // are set before the save so that it stores them.
        StadiumContainer.ResetChefChallenge();
        stadium.IsCuisineShowAvailable = false;
        stadium.IsCuisineShowFinished = true;
        StadiumContainer.SaveListStadiumsSync();
        return chefChallenge.IsFinished();
    }
}
