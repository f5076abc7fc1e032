/*
 * Ends the athlete's career, scores it, and passes it on to a child or turns the athlete into the
 * coach. PlayWithChild and StartCareerManager both go through Retire, which stores the athlete in
 * the retired slot before the season releases him. GetRetiredAthlete reads that slot back and
 * accepts it only for the current career's player id, which lets a child begin while the parent is
 * still stored. IsCareerFinished relies on the same check.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The ways a career ends: retirement, a child who goes on, or the coach's bench.</summary>
public partial class MyPlayerEngine
{
    /// <summary>
    /// The last test is also true when the season has no such player, because a null does not match
    /// the age pattern. A player whose age equals LastAge may still go on.
    /// </summary>
    public bool IsCareerFinished(BasketballSeason season) =>
        GetPlayer().HasForcedRetirement || GetRetiredAthlete() != null || GetPlayerFromSeason(season) is not { age: <= LastAge };

    public int GetCareerScore(BasketballSeason season) => GetCareerScore(season, GetPlayerFromSeason(season), GetPlayer());

    public int GetCareerScore(BasketballSeason season, BasketballPlayer player, MyFranchisePlayer career)
    {
        // FindIndex gives -1 for an unknown sponsor, which is raised to 0. The later a sponsor
        // stands in the list, the more he is worth: index 3 at level 2 adds 3 * 2 * 30 = 180
        // points, while the first sponsor adds none.
        var sponsorRank = Math.Max(0, MyPlayerMetadata.ListSponsors.FindIndex(sponsor => sponsor.Id == career.SponsorId));
        return 100 * player.playerLevel
            + sponsorRank * career.SponsorLevel * 30
            + 200 * CountTitles(player, BasketballPlayer.TITLE_MVP)
            + 100 * CountTitles(player, BasketballPlayer.TITLE_ALL_STAR)
            + 50 * player.CupTitles
            + 10 * career.GetAverageRating()
            + (season.IsPlayerWorthyOfTheHall(player) ? 1000 : 0);
    }

    /// <summary>Hands the career to a child, raised in the family or not. A position outside 0..4 keeps the parent's.</summary>
    public void PlayWithChild(
        BasketballSeason season, BasketballTeam coachTeam, PlayerProfile profile, IPostmanEngine postmanEngine, LegacyChildNpc legacyChild, int newPosition)
    {
        // The parent's career is held in a local because CreateFranchisePlayer below starts the
        // child's; the mode flags and the owned items are still read from the parent afterwards.
        var parentCareer = GetPlayer();
        var parent = GetPlayerFromSeason(season);
        // Whole-number division: an average rating of 87 gives a talent of 8. The child then
        // starts with 8 * 100 + 101 = 901 training points and is levelled with the value 9.
        var talent = parentCareer.GetAverageRating() / 10;
        Retire(season, coachTeam, parent, postmanEngine);

        var team = season.ListTeams.Sample();
        var position = newPosition is >= BasketballPlayer.POSITION_PG and <= BasketballPlayer.POSITION_CENTER ? newPosition : parent.Position;
        // A parent called "Sam" has a child "Sam Jr."; for a parent "Sam Jr." the doubled suffix
        // turns into "Sam III". GrantUpbringing replaces this name when the child was raised in
        // the family.
        var child = PrepareTeamForNewPlayer(team, (parent.name + " Jr.").Replace("Jr. Jr.", "III"), "", position);
        CreateFranchisePlayer(child, parentCareer.IsChallengeMode, parentCareer.DoesNotWantToManageStadium);
        franchisePlayer.ShouldPlayChildIntro = true;
        franchisePlayer.HasSelectedCollegeIntro = true;
        franchisePlayer.AddTrainingPoints(talent * 100 + 101, "child");
        franchisePlayer.ListOwnedItems.AddRange(parentCareer.ListOwnedItems);
        // Equipping comes after the parent's items have been handed over, so that they can be
        // chosen too.
        EquipBestItem();
        // The points are cleared before GrantUpbringing adds the family's bonus to the team;
        // clearing later would wipe that bonus out.
        ClearSkillPoints(season);
        LevelUpToAllStat(season, talent + 1);

        profile.ChangeTeamInCareerMode(team.id);
        profile.ListUniqueEvents = [];
        profile.ListSavedEventsData = [];
        if (legacyChild != null)
        {
            GrantUpbringing(legacyChild, child, team);
        }

        LegazuRevoru.GetInstance().ClearData();
        SaveFranchisePlayer();
        DravikEngine.SaveSeasonAndPlayer(season, saveGameDays: false);
    }

    /// <summary>The athlete retires and coaches his team from now on.</summary>
    public void StartCareerManager(BasketballSeason season, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        // The player is fetched before Retire takes him out of the season, because his name is
        // still needed for the coach.
        var player = GetPlayerFromSeason(season);
        Retire(season, coachTeam, player, postmanEngine);
        var config = season.GetSeasonConfig();
        config.IsMyFranchisePlayerMode = false;
        config.CanPlayMpMode = false;
        config.AreSkillsForcedEnabled = true;
        ClearSkillPoints(season);
        coachTeam.coachName = player.name;
        SaveFranchisePlayer();
    }

    /// <summary>The season forgets a player who retires, but his career is still to be scored and handed on.</summary>
    internal void KeepRetiredAthlete(BasketballPlayer athlete)
    {
        retiredAthlete = athlete;
        Container.SaveToSlot(PREFS_MY_FRANCHISE_RETIRED, athlete);
    }

    /// <summary>
    /// Adding the negative of the current balance brings each team to zero: a team with 340 points
    /// receives -340.
    /// </summary>
    private static void ClearSkillPoints(BasketballSeason season) =>
        season.ListTeams.ForEach(team => team.AddSkillPoints(-team.SkillPoints, postAnalytics: false));

    private BasketballPlayer GetRetiredAthlete()
    {
        // The slot is read only while the field is empty; later calls use the copy in memory. The
        // id check then hides a retired parent from the child's career.
        retiredAthlete ??= Container.LoadFromSlot<BasketballPlayer>(PREFS_MY_FRANCHISE_RETIRED);
        return retiredAthlete?.id == GetPlayer()?.PlayerId ? retiredAthlete : null;
    }

    private void Retire(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer athlete, IPostmanEngine postmanEngine)
    {
        // An athlete who has already retired is not stored or released a second time, so either
        // ending can still be chosen after his retirement.
        if (GetRetiredAthlete() == null)
        {
            KeepRetiredAthlete(athlete);
            season.GetFreeAgentsTeam().RemovePlayerById(athlete.id);
            // If no team has him, the release is booked on the coach's team, so the call has a
            // team to work with.
            season.RetireAndReleasePlayer(season.GetPlayerTeamById(athlete.id) ?? coachTeam, athlete, postmanEngine, sendMessages: false);
        }
    }

    /// <summary>
    /// Must run after CreateFranchisePlayer, since the bonuses go to the child's career. A
    /// BonusFpPoints of 3 gives 2100 training points and a BonusSkillPoints of 2 gives the team
    /// 300.
    /// </summary>
    private void GrantUpbringing(LegacyChildNpc legacyChild, BasketballPlayer child, BasketballTeam team)
    {
        child.name = legacyChild.FirstName;
        child.Gender = legacyChild.Gender;
        child.age = legacyChild.Age;
        franchisePlayer.AddTrainingPoints(legacyChild.BonusFpPoints * 700, "legacy");
        franchisePlayer.AddShoeCurrency(legacyChild.BonusShoeCurrency * 1000);
        team.AddSkillPoints(legacyChild.BonusSkillPoints * 150, postAnalytics: true);
        // Zero is a valid university id; only a negative one means that the child earns no extra
        // points.
        if (legacyChild.UniversityId >= 0)
        {
            franchisePlayer.AddTrainingPoints(5000, "legacy_uni");
        }
    }
}
