using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Driver;

/// <summary>The coach moves to another team; stale trade offers go.</summary>
public partial class DravikEngine
{
    private const int TrainingPointsLeftBehind = 100000;

    public static void ChangeTeamInCareerMode(Season season, SportsTeam coachTeam, SportsTeam newTeam)
    {
        var data = DataContainer.Instance;
        if (season is BasketballSeason)
        {
            BasketDravikEngine.ChangeTeamInCareerMode(season, coachTeam, newTeam);
        }

        data.SaveMinorTeam();
        data.ClearListRetiredPlayers();
        newTeam.coachName = coachTeam.coachName;
        newTeam.AddTrainingPoints(-TrainingPointsLeftBehind);
        newTeam.AddTrainingPoints(coachTeam.TrainingPoints);
        coachTeam.coachName = data.ProceduralTextEngine.ProceduralTextMetadata.ListLastNames.GenerateText();
        data.GetPlayer().ChangeTeamInCareerMode(newTeam.id);
        SaveSeasonAndPlayer(season, saveGameDays: false);
        data.GetPostmanEngine().SendNewCoachTeamWelcomeCareerModeMessage(coachTeam, newTeam);
        data.GetPostmanEngine().SendCoachChangedTeamCareerModeMessage(coachTeam, newTeam);
    }

    /// <summary>Moves the user's own player, and the user with him. Nothing is saved.</summary>
    public static void ChangeTeamInFranchiseMode(BasketballSeason season, MyFranchisePlayer franchisePlayer, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        var newPlayer = season.GetPlayerById(franchisePlayer.PlayerId);
        coachTeam.RemoveGivenPlayers([newPlayer]);
        season.GetFreeAgentsTeam().RemovePlayerById(newPlayer.id);
        newTeam.AddNewPlayer(newPlayer, reorganizePitchingStaff: false);
        MoveCareer(coachTeam, newTeam);
    }

    /// <summary>The user follows his own player, who is with the new team already. Nothing is saved.</summary>
    internal static void MoveCareer(BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        if (newTeam.SkillPoints < coachTeam.SkillPoints)
        {
            newTeam.AddSkillPoints(-newTeam.SkillPoints, true);
            newTeam.AddSkillPoints(coachTeam.SkillPoints, true);
        }

        MyPlayerEngine.GetInstance().ProlongateContract(newTeam, isExtension: false, DataContainer.Instance.GetPostmanEngine());
        DataContainer.Instance.GetPlayer().ChangeTeamInCareerMode(newTeam.id);
    }

    public static void CleanTradeOffers(Season season, List<TradeOffer> listOffers)
    {
        var hasRemovedAny = season switch
        {
            BaseballSeason baseball => BaseballTrader.CleanTradeOffers(baseball, listOffers),
            BasketballSeason basketball => BasketballTrader.CleanTradeOffers(basketball, listOffers),
            _ => false,
        };
        if (hasRemovedAny)
        {
            DataContainer.Instance.saveTradeOffers(listOffers);
        }
    }
}
