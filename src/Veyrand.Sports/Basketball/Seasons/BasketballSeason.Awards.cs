/*
 * Decides from the number of days played which votes and award messages are due.
 * FinishCurrentGameDay calls ManageAwardsForPlayers after the day counter has moved, and that
 * method hands the mid-season events and the season awards to two helpers. The helpers mostly test
 * for an exact day, so an award whose day is passed over is not made up later. In college mode the
 * season awards also fall due together on CollegeAwardsDay.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    private const int CollegeAwardsDay = 28;

    /// <summary>The calendar of awards, by the number of days played.</summary>
    public void ManageAwardsForPlayers(IStringProvider stringProvider, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        // Day 0 is what remains right after spring training ends, when no regular game has been
        // played yet.
        if (IsInPlayoffs || isPreseason || currentDay < 1)
        {
            return;
        }

        // The steps share one delegate, so an exception in one of them leaves the later ones
        // undone for that day.
        SeasonRules.LogFailure(() =>
        {
            var persona = DataContainer.Instance.GetPersonaEngine<BasketballPersonaEngine>();
            // Becomes null when the engine is of another type, whereas the direct postman casts
            // further down throw in that case.
            var articles = articleEngine as IBasketballArticleEngine;
            var isCollegeAwardsDay = IsCollegeMode() && currentDay == CollegeAwardsDay;
            if (isCollegeAwardsDay)
            {
                UniversityEngine.GetInstance().OnMyUniversityResetSeasonStats();
            }

            // Multiples of 20 are also multiples of 5, so the monthly test comes first and
            // replaces the weekly vote. Days 20, 40 and 60 vote for the month, days such as 5, 15
            // and 75 for the week, and day 80 is past the limit.
            if (currentDay <= 78 && currentDay % 20 == 0)
            {
                BasketballAwarder.VoteForPlayerOfMonth(this, persona, playerTeamId, postmanEngine);
            }
            else if (currentDay <= 78 && currentDay % 5 == 0)
            {
                BasketballAwarder.VoteForPlayersOfWeek(this, persona, playerTeamId, postmanEngine);
            }

            HoldAllStarWeekend(persona, articles, postmanEngine, playerTeamId);
            VoteForSeasonAwards(stringProvider, persona, articles, postmanEngine, playerTeamId);
            if (isCollegeAwardsDay)
            {
                // Saved after the votes, so the stored list reflects the reset above and whatever
                // the votes changed.
                UniversityEngine.GetInstance().SaveListUniversitiesSync();
            }

            // The three days form one pattern, so the college test applies to each of them.
            if (currentDay is 7 or 30 or 60 && !IsCollegeMode())
            {
                BasketballAwarder.SendBestPlayersWorldRanking(this, (IBasketballPostmanEngine)postmanEngine);
            }
        });
    }

    private void HoldAllStarWeekend(IBasketballPersonaEngine persona, IBasketballArticleEngine articles, IPostmanEngine postmanEngine, string playerTeamId)
    {
        // Outside college mode the events span three days: contests the day before, the All-Star
        // vote on the day and the crown game vote the day after. College mode adds an All-Star
        // vote on day 15 and has no day after.
        switch (currentDay)
        {
            case GameConsts.ALL_STAR_DAY:
            case 15 when IsCollegeMode():
                BasketballAwarder.VoteForAllStarPlayers(this, persona, articles, postmanEngine, playerTeamId);
                break;
            case GameConsts.ALL_STAR_DAY + 1 when !IsCollegeMode():
                BasketballAwarder.VoteForCrownGamePlayers(this, persona, articles, postmanEngine);
                if (Config.IsOwnerEngineEnabled)
                {
                    OwnerEngine.GetInstance().OnMidSeasonReached(this, getTeamById(playerTeamId), postmanEngine);
                }

                break;
            case GameConsts.ALL_STAR_DAY - 1:
                BasketballAwarder.VoteForThreePointsChallenge(this, persona, playerTeamId, postmanEngine);
                BasketballAwarder.VoteForDunkContest(this, persona, postmanEngine);
                BasketballAwarder.VoteForUltimateDuel(this, persona, postmanEngine);
                break;
        }
    }

    private void VoteForSeasonAwards(
        IStringProvider texts, IBasketballPersonaEngine persona, IBasketballArticleEngine articles, IPostmanEngine postmanEngine, string playerTeamId)
    {
        // In college mode day 28 makes each of the three season votes due in one call, which is
        // why they are separate tests and not one chain.
        bool IsDue(int day) => currentDay == day || (IsCollegeMode() && currentDay == CollegeAwardsDay);
        // Local functions, so the string arrays are loaded only on a day whose vote needs them.
        string[] Acronyms() => texts.GetStringArray("player_positions_acronyms");
        string[] Positions() => texts.GetStringArray("player_positions");

        if (IsDue(GameConsts.MVP_ELECTION_DAY))
        {
            BasketballAwarder.VoteForMvpPlayers(this, persona, playerTeamId, postmanEngine);
        }
        else if (currentDay == 69)
        {
            // Reached only when the MVP vote is not due, so the preview and the vote never go out
            // in the same call.
            BasketballAwarder.SendMvpRacePreview(this, (IBasketballPostmanEngine)postmanEngine);
        }

        if (IsDue(GameConsts.ROTY_ELECTION_DAY))
        {
            // Rookie and most improved awards are left out in college mode, where the freshman
            // vote below is held instead.
            if (!IsCollegeMode())
            {
                BasketballAwarder.VoteForRookieOfYear(this, persona, playerTeamId, postmanEngine);
                BasketballAwarder.VoteForMostImprovedPlayer(this, playerTeamId, persona, postmanEngine);
            }

            BasketballAwarder.VoteForDpoy(this, playerTeamId, Acronyms(), Positions(), persona, postmanEngine, articles);
            BasketballAwarder.VoteForSixthMan(this, playerTeamId, persona, postmanEngine);
            BasketballAwarder.VoteForTripleCrowns(this);
            if (IsCollegeMode())
            {
                BasketballAwarder.VoteForCollegeFreshmanYear(this, playerTeamId, persona, postmanEngine);
            }
        }

        if (IsDue(GameConsts.POSITION_PLAYERS_YEAR_ELECTION_DAY))
        {
            BasketballAwarder.VoteForPositionPlayersOfTheYear(this, playerTeamId, Acronyms(), Positions(), persona, postmanEngine, articles);
        }
    }
}
