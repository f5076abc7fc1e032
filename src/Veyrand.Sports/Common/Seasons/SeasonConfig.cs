/*
 * Holds the settings of one league as plain public fields that other code reads from the season
 * through GetSeasonConfig; nothing here checks that the switches fit together. A switch without an
 * initializer starts off. Three methods choose between the hard and extreme flags, and LoadMod
 * records which mod the league uses.
 */
namespace Veyrand.Sports.Common;

/// <summary>The switches of a league, chosen when the career starts.</summary>
public class SeasonConfig
{
    public int OriginYear = 2022;
    public bool IsHardMode;
    public bool IsChampionDifficulty;
    public bool IsExtremeMode;
    public bool IsDynamicDifficultyOn;
    public SeasonDifficulty Difficulty;
    public bool AreTradesOpen = true;
    public bool ArePayrollBonusEnabled = true;
    public bool IsWomenLeague;
    public bool IsRivalryEnabled = true;
    public bool AreInjuriesEnabled;
    public bool AreHardInjuriesEnabled;
    public bool IsUsingFantasyDraft;
    public bool AreBigTradesEnabled;
    public bool IsBlacktopLeague;
    public bool IsEnergyDisabled;
    public bool IsCoachCareerMode;
    public bool IsChallengeMode;
    public bool IsMyFranchisePlayerMode;
    public SpecialGameMode SpecialSelectedGameMode;
    public bool IsGodMode;
    public bool IsOwnerEngineEnabled;
    public bool IsUsingDdaV2 = true;
    public bool IsUsingRandomRosters;
    public bool CanPlayMpMode = true;
    public bool CanConfigureSave;
    public bool IsTimeLimited;
    public bool IsModdedConfig;
    public int MaxSeasons = -1;
    public bool IsForcingTeam;
    public string ForcedTeam = "Seattle";
    public bool HasLimitedPayroll;
    public int MaxPayroll = 150;
    public string ScenarioId;
    public bool AreThreePointersAllowed = true;
    public bool IsSuperLegendsMode;
    public bool IsAutoGeneratingAvatars;
    public bool IsSuperBlockEnabled;
    public bool IsSuperStealEnabled;
    public bool AreLongRookieContractsEnabled;
    public bool IsShortSeason;
    public bool Is16TeamsLeague;
    public bool AreSkillsForcedEnabled;
    public bool AreLegendsDisabledInDailyBonus;
    public bool ShouldScrambleRealPlayerNames;
    public bool IsUsingDraftLottery;

    public int ModId { get; set; }

    public string ModName { get; set; }

    /// <summary>
    /// Sets both flags in one go, here and in the two methods below, so that an earlier choice
    /// can't linger and hard and extreme are never left on together. IsChampionDifficulty and
    /// Difficulty keep their values.
    /// </summary>
    public void ChangeToRegularDifficulty() => (IsHardMode, IsExtremeMode) = (false, false);

    public void ChangeToHardDifficulty() => (IsHardMode, IsExtremeMode) = (true, false);

    public void ChangeToExtremeDifficulty() => (IsHardMode, IsExtremeMode) = (false, true);

    /// <summary>
    /// Takes id and name as a pair, so that they can't end up describing two different mods;
    /// IsModdedConfig isn't touched.
    /// </summary>
    public void LoadMod(int modId, string modName) => (ModId, ModName) = (modId, modName);
}
