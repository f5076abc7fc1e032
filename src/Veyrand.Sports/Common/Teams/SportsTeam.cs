/*
 * Keeps what clubs of all sports share and leaves the roster, payroll and bonuses to the subclass
 * through abstract members. SeasonRules drives much of it: after a game UpdateStreak, addElo and
 * AddPopularity book the result, and at the end of a season addAwardTitle stores the honours.
 * Budget and popularity each have a public field for the stored figure and a property that keeps
 * what is set within bounds, so it matters which of the two a caller writes. ChangeCoach closes
 * one coach's record and opens the next.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Common;

/// <summary>A club of any sport: its name, money, coach, form and honours. The roster is the sport's.</summary>
public abstract partial class SportsTeam : ITeam
{
    public const int CONFERENCE_WEST = 0;
    public const int CONFERENCE_EAST = 1;
    public const int CONFERENCE_CENTRAL = 2;
    public const string FREE_AGENTS_NAME = "Free Agents";
    public const string SPECIAL_TEAM_NAME = "Special";
    public const int COACHING_TEAM_BUILDING = 0;
    public const string TEAM_NAME_FORMATTER = "The {0} {1}";
    public const string TEAM_NAME_LOWER_FORMATTER = "the {0} {1}";
    public const string SHARP = "#";
    public const int AWARD_COACH_YEAR = 5;
    public const int AWARD_WORLD_CUP = 6;
    public const int AWARD_ALUMNI_CUP = 7;
    public const int AWARD_CONFERENCE_CHAMPION = 8;
    public const int AWARD_BASEBALL_CUP_CHAMPION = 10;
    public const int AWARD_SECOND_TITLE = 11;
    public const int AWARD_THIRD_TITLE = 12;
    public const int AWARD_IN_SEASON_TOURNAMENT = 12;
    public const int ECONOMY_STRATEGY_REGULAR = 0;
    public const int ECONOMY_STRATEGY_RESTRICTIVE = 1;
    public const int ECONOMY_STRATEGY_VERY_RESTRICTIVE = 2;
    public const int ECONOMY_STRATEGY_NO_LONG_CONTRACT = 3;
    public const int ECONOMY_STRATEGY_SABERMETRICS = 4;
    public const int ECONOMY_STRATEGY_NEGOTIATE = 5;
    public const int ELO_START = 1200;
    public const int MAX_ENERGY_CURRENCY = 3;
    /// <summary>
    /// Counted in characters: ten results of two characters each.
    /// </summary>
    private const int LastTenLength = 20;
    /// <summary>
    /// TellApart picks from these nineteen letters; I, Q, U, V, X, Y and Z are left out.
    /// </summary>
    private const string Initials = "ABCDEFGHJKLMNOPRSTW";

    /// <summary>The stored id; <see cref="Id"/> reads it.</summary>
    public string id = RandomExtension.GenerateId();
    public string city;
    public string name;
    public string color;
    public string logo = "";
    public string CustomLogoUrl;
    public string CustomBackgroundUrl;
    public int conference;

    public int TrainingPoints { get; set; } = 500;

    public string coachName = "coach";
    public int coachingStyle;
    /// <summary>The stored budget, which a penalty may take below 0. Set it through <see cref="TeamMoney"/>.</summary>
    public double teamMoney = 180;

    public double OriginalTeamMoney { get; set; }

    /// <summary>
    /// A letter and the length of the run, such as "W3"; the "/" at the start matches neither
    /// letter, so the first result opens a run of 1.
    /// </summary>
    public string streak { get; set; } = "/";

    /// <summary>The last ten results, each "W#" or "L#".</summary>
    public string l10 { get; set; }

    public List<int> listTeamTitles { get; set; } = [];

    /// <summary>The stored figure. Set it through <see cref="Popularity"/>.</summary>
    public int popularity = 50;

    public int elo { get; set; } = ELO_START;

    public string rivalTeamId { get; set; }

    public int RivalryWins { get; set; }

    public int RivalryLosses { get; set; }

    /// <summary>
    /// Null when the latest call of hasPlayedAgainstRival reported no game.
    /// </summary>
    public bool? HasRecentlyWonAgainstRival { get; set; }

    public int overallWins;
    public int overallLosses;
    public int OverallPlayoffsWins;
    public int OverallPlayoffsLosses;

    public int CurrentCoachWins { get; set; }

    public int CurrentCoachLosses { get; set; }

    /// <summary>
    /// Stays -1 until SeasonRules.SetDraftOrder numbers the teams from 0.
    /// </summary>
    public int draftOrder = -1;

    public int EconomyStrategy { get; set; }

    public bool EconomyIsRebuilding { get; set; }

    public string JerseyBaseColor { get; set; }

    public string JerseyMainColor { get; set; }

    public string JerseyAccentColor { get; set; }

    public int JerseyPattern { get; set; }

    public int PreviousPowerRanking = -1;

    public List<string> ListCollectedRings { get; set; } = [];

    public int PlayerEnergyCurrency { get; set; }

    /// <summary>The same as <see cref="id"/>.</summary>
    public string Id => id;

    /// <summary>The budget; what is set is at least 0.</summary>
    public double TeamMoney
    {
        get => teamMoney;
        set => teamMoney = Math.Max(0, value);
    }

    /// <summary>How well the fans like the team; what is set stays within its bounds.</summary>
    public int Popularity
    {
        get => popularity;
        // AddPopularity comes through here, so a club at 3 that loses 5 ends at 1.
        set => popularity = Math.Clamp(value, 1, GameConsts.MAX_FANS_POPULARITY);
    }

    /// <summary>
    /// Falls below 0 when the payroll exceeds the budget.
    /// </summary>
    public double moneyForFreeAgents => teamMoney - currentPayroll;

    public double moneyForExtension => teamMoney - nextYearPayroll;

    public string Trigram => city?.CutTo(3).ToUpperInvariant();

    public abstract string teamCompleteName { get; }

    public abstract double currentPayroll { get; }

    public abstract double nextYearPayroll { get; }

    /// <summary>Each position's key with how badly the team needs a player there.</summary>
    public abstract List<Pair<string, double>> listTeamNeeds { get; }

    public virtual string GetId() => id;

    public abstract string getTeamCompleteName(bool startsWithLowerCase);

    public abstract SportsPlayer getPlayerById(string id);

    public abstract SportsPlayer getPlayerByName(string playerName);

    public abstract SportsPlayer getBestPlayer();

    public abstract List<SportsPlayer> GetListAllPlayers();

    public abstract void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers)
        where T : SportsPlayer;

    public abstract void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff);

    public abstract void ApplyMoraleBonus(int bonus);

    public abstract void ApplyStadiumBonus(int bonus);

    public abstract void ApplyEnergyBonus(int bonus);

    /// <summary>Replaces the coach, unless it is the rival of the story, and starts to rebuild.</summary>
    public virtual void ChangeCoach(string newCoachName)
    {
        // A null name is replaced too. When the name stays, the strategy, the record and the
        // rebuilding flag below are still set anew.
        if (coachName?.Contains("Morvek", StringComparison.Ordinal) != true)
        {
            // Must run before the name and the record are overwritten, since the retired coach
            // takes both from here. 510 wins and 430 losses qualify; with 440 losses the lead is
            // only 70.
            if (CurrentCoachWins > 500 && CurrentCoachWins - CurrentCoachLosses > 75)
            {
                DataContainer.Instance.AddRetiredCoach(
                    new RetiredCoach(RandomExtension.GenerateShortId(), coachName, id, CurrentCoachWins, CurrentCoachLosses));
            }

            coachName = newCoachName;
        }

        // The arms are tried from the top, so a 93 fails the first and lands on VERY_RESTRICTIVE.
        // Of the hundred rolls, 4 give RESTRICTIVE, 6 VERY_RESTRICTIVE, 10 each the next three and
        // 60 REGULAR.
        EconomyStrategy = RandomExtension.RollD100() switch
        {
            > 96 => ECONOMY_STRATEGY_RESTRICTIVE,
            > 90 => ECONOMY_STRATEGY_VERY_RESTRICTIVE,
            > 80 => ECONOMY_STRATEGY_NO_LONG_CONTRACT,
            > 70 => ECONOMY_STRATEGY_SABERMETRICS,
            > 60 => ECONOMY_STRATEGY_NEGOTIATE,
            _ => ECONOMY_STRATEGY_REGULAR,
        };
        // Only the coach's record restarts; the overall counters belong to the club and run on.
        CurrentCoachWins = 0;
        CurrentCoachLosses = 0;
        StartRebuilding();
    }

    /// <summary>
    /// Call it once per game. Playoff results count in the overall figures as well as in their own,
    /// and SeasonRules.CountResult copies the new streak into the standings right afterwards.
    /// </summary>
    public void UpdateStreak(bool win, bool isPlayoffs)
    {
        if (win)
        {
            overallWins++;
            CurrentCoachWins++;
            OverallPlayoffsWins += isPlayoffs ? 1 : 0;
        }
        else
        {
            overallLosses++;
            CurrentCoachLosses++;
            OverallPlayoffsLosses += isPlayoffs ? 1 : 0;
        }

        var result = win ? "W" : "L";
        // After "W3" a win reads 3 and writes "W4", while a loss finds no "L" in front, takes 0
        // and writes "L1".
        var run = streak?.StartsWith(result, StringComparison.Ordinal) == true ? int.Parse(streak.AsSpan(1), CultureInfo.InvariantCulture) : 0;
        streak = result + (run + 1);
        l10 += result + SHARP;
        // One cut per call is enough: the eleventh result makes 22 characters, and dropping the
        // oldest two leaves 20.
        if (l10.Length > LastTenLength)
        {
            l10 = l10[2..];
        }
    }

    /// <summary>
    /// Writes the field and not the property, so a negative bonus can push the budget below 0.
    /// </summary>
    public void addMoneyBonus(double bonus) => teamMoney += bonus;

    public void AddTrainingPoints(int points) => TrainingPoints = Math.Max(0, TrainingPoints + points);

    public void AddPopularity(int bonus) => Popularity += bonus;

    /// <summary>
    /// The cast drops fractions. SeasonRules.UpdateElo passes whole numbers: between two teams at
    /// 1200 a home win moves floor(32 * 0.5) = 16 points.
    /// </summary>
    public void addElo(double bonus) => elo += (int)bonus;

    public void reinitElo() => elo = ELO_START;

    public void createNewRival(string teamId) => rivalTeamId = teamId;

    /// <summary>
    /// Without a game hasWon is ignored and both counters stay as they are.
    /// </summary>
    public void hasPlayedAgainstRival(bool hasPlayed, bool hasWon)
    {
        HasRecentlyWonAgainstRival = hasPlayed ? hasWon : null;
        RivalryWins += hasPlayed && hasWon ? 1 : 0;
        RivalryLosses += hasPlayed && !hasWon ? 1 : 0;
    }

    /// <summary>
    /// Repeats are kept, which is what GetAwardsCount counts.
    /// </summary>
    public void addAwardTitle(int award) => listTeamTitles.Add(award);

    public bool hasAward(int award) => listTeamTitles.Contains(award);

    public int GetAwardsCount(int award) => listTeamTitles.Count(title => title == award);

    public void StartRebuilding() => EconomyIsRebuilding = true;

    public void StopRebuilding() => EconomyIsRebuilding = false;

    /// <summary>
    /// Asks by id, so a copy of a player from a loaded game counts as him.
    /// </summary>
    public bool HasPlayer(SportsPlayer player) => getPlayerById(player.id) != null;

    public float GetWinningPercentage() => (float)SportsTeamStats.GetShare(overallWins, overallLosses);

    public void EditJerseyColors(Rgba baseColor, Rgba main, Rgba accent)
    {
        JerseyBaseColor = ToHex(baseColor);
        JerseyMainColor = ToHex(main);
        JerseyAccentColor = ToHex(accent);
    }

    public void AddRing(string id)
    {
        // The setter is public and may have left null, so the list is made first; a ring already
        // held isn't added again.
        if (!(ListCollectedRings ??= []).Contains(id))
        {
            ListCollectedRings.Add(id);
        }
    }

    /// <summary>
    /// With nothing left this does nothing and doesn't tell the caller.
    /// </summary>
    public void SpendEnergyCurrency() => PlayerEnergyCurrency -= PlayerEnergyCurrency > 0 ? 1 : 0;

    /// <summary>
    /// One more a season up to the maximum: 2 becomes 3, and 3 stays.
    /// </summary>
    public void AddEnergyCurrencyAtSeasonEnd() => PlayerEnergyCurrency += PlayerEnergyCurrency < MAX_ENERGY_CURRENCY ? 1 : 0;

    public override string ToString() => city + " " + name;

    /// <summary>Where a club has somebody of this name already, the newcomer adds an initial, so that the news can tell them apart.</summary>
    /// <remarks>Legends, and players whom the user named, keep their names.</remarks>
    protected void TellApart(SportsPlayer newcomer, IEnumerable<SportsPlayer> players)
    {
        // The newcomer must not be among the players yet, or he would clash with his own name.
        var names = players.Select(player => player.name).ToHashSet();
        var hasOwnName = newcomer.IsLegendary() || newcomer.IsMyFranchisePlayer || newcomer.IsProdigy;
        if (names.Contains(newcomer.name) && !hasOwnName && newcomer.name.isNotEmpty() && city != FREE_AGENTS_NAME)
        {
            // Drops an initial given earlier, so "B. Stone" becomes "C. Stone" and not "C. B.
            // Stone".
            var surname = newcomer.name.Split(". ")[^1];
            newcomer.name = Initials.Select(initial => $"{initial}. {surname}").Except(names).ToList().Sample();
        }
    }

    /// <summary>
    /// Takes the first six characters; a shorter text would throw.
    /// </summary>
    private static string ToHex(Rgba color) => color.ToHex()[..6];
}
