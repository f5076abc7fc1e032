/*
 * Keeps the coach's state in one league and changes it when games, seasons, drafts and story steps
 * end. Most methods are small updates that their callers trigger, and nothing here saves the
 * profile. The rules worth knowing sit in OnMorvekGamePlayed, UpdateCareerModeReputation and
 * AdvanceStorylineStep, which combine several fields. Lists may be null, so the methods that add
 * to them create them first.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Common;

/// <summary>The human coach in one league: his team, his record, his reputations and where the stories stand.</summary>
[Stored]
public partial class PlayerProfile : IBountyHunter
{
    private const int LowestReputation = -10;
    /// <summary>
    /// Limits the owner's reputation alone; the coach's has a lower bound but no upper one.
    /// </summary>
    private const int HighestOwnerReputation = 15;

    public string TeamId;

    public int SeasonsCount { get; set; } = 1;

    public double LastDailyChallengesGen { get; set; }

    public double LastWeeklyChallengesGen { get; set; }

    public int BountyPoints { get; set; } = 5;

    public int FavoriteStatsDisplay { get; set; }

    public int CurrentChapter { get; set; } = 1;

    public int LastSentPlotMessageId = -1;
    public int LastSentRivalMessageId = -1;

    public int morvekXp { get; set; }

    public int morvekLevel { get; set; } = 1;

    public int morvekReputation { get; set; } = 20;

    public List<int> ListUnlockedSecrets = [];
    public List<int> listReceivedMorvekMessages = [];
    public bool isMorvekBeaten;
    public bool isMorvekDisabled;

    public bool IsMorvekPoweredUp { get; set; }

    public bool IsNextGamePersephoneChallenge;

    public int Wins { get; set; }

    public int Loses { get; set; }

    public int PersephoneWins;
    public int PersephoneLoses;
    public bool HasAcceptedToPlayPersephone;

    public int FriendshipPoints { get; set; }

    public int PlayersReputation { get; set; }

    public int PressReputation { get; set; }

    public int CoachReputation { get; set; }

    public int OwnerReputation { get; set; } = 2;

    public List<string> ListUniqueEvents { get; set; } = [];

    public List<RandomEventSavedData> ListSavedEventsData { get; set; } = [];

    public bool HasPassedWelcomeMessage;

    public List<string> ListLegendaryPlayersCollected { get; set; } = [];

    public List<string> ListUnlockedLogos { get; set; } = [];

    public bool HasPlayedProdigy { get; set; }

    public DateTime AllStarMakerLastGenDate;
    public bool HasPersonaUnlockedPolls;
    public bool HasPersonaUnlockedCoachAccount;
    public bool HasPersonaUnlockedFanAccount;

    public List<string> ListTeamCoachedInCareerMode { get; set; } = [];

    public bool HasTriedToDownloadCustomLogosAtCreation;
    public bool HasEverImportedACustomDraft;

    public bool CanUseCloudSaveThisSeason { get; set; } = true;

    public string WorldCupPreferedCountry { get; set; }

    public string CurrentStorylineId { get; set; }

    /// <summary>
    /// -1 goes with a null storyline id and means that no storyline is running.
    /// </summary>
    public int CurrentStorylineStepIndex { get; set; } = -1;

    [NonSerialized]
    public int GamesInSession;

    public void IncreaseSeasonsCount() => SeasonsCount++;

    public void OnGameEnded(SportsTeam team, bool hasWon)
    {
        // Takes the larger of the own count and the team's total, so a profile that lags behind
        // catches up: 5 wins plus one, with 9 on the team, become 9. It also keeps a coach's
        // record from shrinking when his team has fewer wins.
        Wins = Math.Max(Wins + (hasWon ? 1 : 0), team.overallWins);
        Loses = Math.Max(Loses + (hasWon ? 0 : 1), team.overallLosses);
    }

    /// <summary>
    /// Replaces the bounty points, so unspent ones are lost.
    /// </summary>
    public void OnDailyChallengesGenerated(int bountyPoints, double timestamp) => (BountyPoints, LastDailyChallengesGen) = (bountyPoints, timestamp);

    public void OnWeeklyChallengesGenerated(double timestamp) => LastWeeklyChallengesGen = timestamp;

    /// <summary>
    /// Does not stop at 0, so the balance has to be checked before the call.
    /// </summary>
    public void SpendBountyPoints() => BountyPoints--;

    public void StartNewChapter(int chapter) => CurrentChapter = chapter;

    /// <summary>True when the rival has risen a level.</summary>
    public bool OnMorvekGamePlayed(int reputationChange, bool hasMorvekWon, bool isPlayoffs)
    {
        // Changes whoever won and cannot fall below 0; experience below is only for the rival's
        // wins.
        morvekReputation = Math.Max(0, morvekReputation + reputationChange);
        if (!hasMorvekWon)
        {
            return false;
        }

        morvekXp += isPlayoffs ? 3 : 1;
        // The threshold grows with the level: 6 points at level 1, 7 at level 2. Two playoff wins
        // of 3 points are enough for the first rise.
        if (morvekXp < morvekLevel + 5)
        {
            return false;
        }

        // Points above the threshold are not carried over, so one game raises the level at most
        // once.
        morvekXp = 0;
        morvekLevel++;
        return true;
    }

    public void OnPersephoneGameEnded(bool hasWon)
    {
        PersephoneWins += hasWon ? 1 : 0;
        PersephoneLoses += hasWon ? 0 : 1;
        // The challenge covers a single game and has to be prepared again for the next.
        IsNextGamePersephoneChallenge = false;
    }

    public void PreparePersephoneChallenge() => IsNextGamePersephoneChallenge = true;

    public void AcceptsToPlayPersephoneChapter() => HasAcceptedToPlayPersephone = true;

    public void DisablePersephone() => HasAcceptedToPlayPersephone = false;

    public int GetPersephoneGamesPlayed() => PersephoneWins + PersephoneLoses;

    public void RetryPersephoneChapter()
    {
        // Clears both counts, so that GetPersephoneGamesPlayed starts from 0 again.
        PersephoneWins = PersephoneLoses = 0;
        AcceptsToPlayPersephoneChapter();
    }

    public void UpgradeRivalryDifficulty() => IsMorvekPoweredUp = true;

    public void OnDraftEnd() => FriendshipPoints += 5;

    public void UseFriendshipPoints(int cost) => FriendshipPoints -= cost;

    public void OnProdigyReceived() => HasPlayedProdigy = true;

    /// <summary>
    /// Adds without looking for duplicates, unlike UnlockLogo.
    /// </summary>
    public void AddCollectedLegend(string uniqueId) => (ListLegendaryPlayersCollected ??= []).Add(uniqueId);

    /// <summary>
    /// Compares by the logo's name; a null list counts as nothing unlocked.
    /// </summary>
    public bool HasUnlockedLogo(TeamName teamName) => ListUnlockedLogos?.Contains(teamName.name) == true;

    public void UnlockLogo(TeamName teamName)
    {
        if (!HasUnlockedLogo(teamName))
        {
            (ListUnlockedLogos ??= []).Add(teamName.name);
        }
    }

    public void AddTeamPlayedForCareerMode(string teamId) => (ListTeamCoachedInCareerMode ??= []).Add(teamId);

    public void UpdateCareerModeReputation(bool isChampion, bool hasReachedPlayoffs, double winningPercentage)
    {
        // The first matching case wins, so exactly 0.3 falls under the second and 0.5 costs
        // nothing.
        var (coachMalus, ownerMalus) = winningPercentage switch
        {
            < 0.3 => (8, 3),
            < 0.4 => (2, 3),
            < 0.5 => (1, 1),
            _ => (0, 0),
        };
        var titleBonus = isChampion ? 1 : 0;
        // With 0.35, no title and no playoffs, a coach's reputation of 0 becomes 0 - 2 = -2.
        CoachReputation = Math.Max(LowestReputation, CoachReputation + titleBonus + (hasReachedPlayoffs ? 1 : 0) - coachMalus);
        // Missing the playoffs costs a point here, while it only brings none for the coach. In the
        // same season the owner's starting 2 becomes 2 - 1 - 3 = -2.
        OwnerReputation = Math.Clamp(OwnerReputation + titleBonus + (hasReachedPlayoffs ? 1 : -1) - ownerMalus, LowestReputation, HighestOwnerReputation);
    }

    /// <summary>
    /// Leaving costs the coach one point of his own reputation, which he takes along. Those with
    /// owner and players belong to the old team and start again at 4 and 0.
    /// </summary>
    public void ChangeTeamInCareerMode(string newTeamId)
    {
        CoachReputation = Math.Max(LowestReputation, CoachReputation - 1);
        TeamId = newTeamId;
        OwnerReputation = 4;
        PlayersReputation = 0;
    }

    public void SetCurrentStoryline(string storylineId) => (CurrentStorylineId, CurrentStorylineStepIndex) = (storylineId, 0);

    public void AdvanceStorylineStep(Storyline storyline)
    {
        var events = storyline.RandomEvents.ListEvents;
        // Picks the event at the old index and then moves on. An index out of range gives the
        // default instead of throwing.
        var played = events.ElementAtOrDefault(CurrentStorylineStepIndex++);
        // The count is tested first, so an empty list ends the storyline without reaching for its
        // last event. With three events the third call raises the index to 3 and ends it.
        if (CurrentStorylineStepIndex >= events.Count || played == events[^1])
        {
            (CurrentStorylineId, CurrentStorylineStepIndex) = (null, -1);
            Logger.Log("Storyline is over");
        }
    }
}
