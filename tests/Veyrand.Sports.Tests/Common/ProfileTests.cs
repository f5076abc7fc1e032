using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class ProfileTests
{
    [Theory]
    [InlineData(true, true, 0.45, -4, 3)]
    [InlineData(false, true, 0.6, -4, 3)]
    [InlineData(false, false, 0.35, -7, -2)]
    [InlineData(false, false, 0.25, -10, -2)]
    public void A_season_moves_the_reputations(bool isChampion, bool hasReachedPlayoffs, double share, int coach, int owner)
    {
        var profile = new PlayerProfile { CoachReputation = -5 };

        profile.UpdateCareerModeReputation(isChampion, hasReachedPlayoffs, share);

        Assert.Equal((coach, owner), (profile.CoachReputation, profile.OwnerReputation));
    }

    [Theory]
    [InlineData("WWW", false, false, 1, 0, new[] { 3 })]
    [InlineData("WLWLWWWLW", false, false, 2, 0, new[] { 1, 2 })]
    [InlineData("WWWLW", true, true, -1, 3, new[] { 3 })]
    [InlineData("WWWLWLL", false, false, -1, 0, new[] { 3 })]
    public void A_saga_is_played_series_by_series(string games, bool isBestOfSeven, bool isLastLevel, int level, int progression, int[] stars)
    {
        var saga = new SagaProgression();
        saga.StartMap(2);

        games.ToList().ForEach(game => saga.OnGamePlayed(game == 'W', isBestOfSeven, isLastLevel));

        Assert.Equal((level, progression), (saga.CurrentSagaMapLevelId, saga.CurrentSagaMapProgression));
        Assert.Equal(stars, saga.MapSagaIdAndStars[2]);
    }

    [Fact]
    public void The_account_keeps_its_level_its_two_tags_and_its_two_passes_apart_on_the_disk()
    {
        var account = new LegacyGlobalPlayerProfile();
        account.OnSaveCreated();
        for (var season = 0; season < 25; season++)
        {
            account.OnSeasonEnd();
            account.OnGameWin(isSolo: true);
        }

        account.OnChampionshipWon(isSolo: false);
        account.OnSaveCreated();
        Assert.Equal([true, false, true], ((string[])["ANNA", "ANNA", "BORS"]).Select(account.AddGamerTagToLoggedInIfNeeded));

        account = TestLeague.SaveAndLoad(account);

        Assert.Equal((2, 20, 25, 30), (account.SavesCreated, account.PlayerLevel, account.SoloPassXp, account.FpPassXp));
        Assert.False(account.CanLogInWithNewTag());
    }

    [Theory]
    [InlineData(7, false, 4, 2)]
    [InlineData(8, true, -1, -1)]
    public void A_pass_forgets_its_claims_only_in_another_week(int week, bool isNew, int free, int premium)
    {
        var pass = new BattlePassProgression { CurrentWeek = 7 };
        pass.OnRewardClaimed(4, isPremium: false);
        pass.OnRewardClaimed(2, isPremium: true);

        Assert.Equal(isNew, pass.CheckCurrentWeek(week));
        Assert.Equal((free, premium), (pass.LastClaimedFreeRewardLevel, pass.LastClaimedPremiumRewardLevel));
    }

    [Fact]
    public void The_daily_bonus_comes_after_a_day_and_goes_round_in_ten()
    {
        var profile = new LegacyGlobalPlayerProfile();
        var endsOfCycles = Enumerable.Range(1, 20).Where(_ =>
        {
            Assert.False(profile.HasNewDailyBonus());
            profile.LastDailyBonus -= TimeSpan.FromHours(25).TotalMilliseconds;
            Assert.True(profile.HasNewDailyBonus());
            return profile.UpdateDailyChallengeTime();
        });

        Assert.Equal([10, 20], endsOfCycles.ToList());
    }

    [Theory]
    [InlineData(true, 599, 10, false)]
    [InlineData(true, 600, 0, true)]
    [InlineData(false, 600, 9, false)]
    [InlineData(false, 0, 10, true)]
    public void The_pantheon_asks_wins_of_a_coach_and_titles_of_a_club(bool isCareer, int wins, int titles, bool canEnter)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        league.Season.GetSeasonConfig().IsCoachCareerMode = isCareer;
        Enumerable.Repeat(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION, titles).ToList().ForEach(league.CoachTeam.addAwardTitle);

        Assert.Equal(canEnter, PantheonEngine.GetInstance().CanEnterPantheon(league.Season, league.CoachTeam, new PlayerProfile { Wins = wins }));
    }

    [Fact]
    public void A_skill_learnt_again_is_a_level_higher_and_dearer()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var skills = league.Driver.MinorCoachSkillMetadatas;
        var (coach, skill) = (new MinorCoach(), skills.ListSkills.Find(skill => skill.Type == MinorCoachSkillMetadata.MinorSkillType.Leadership));
        var firstPrice = skill.GetPrice(coach.GetSkill(skill.Id));

        coach.UpgradeSkill(skill);
        coach.UpgradeSkill(skill);

        Assert.Equal(2, Assert.Single(TestLeague.SaveAndLoad(coach).GetSkills()).Level);
        Assert.Equal(3 * firstPrice, skill.GetPrice(coach.GetSkill(skill.Id)));
    }
}
