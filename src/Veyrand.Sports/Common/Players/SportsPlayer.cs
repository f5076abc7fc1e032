/*
 * Holds the state and the rules that athletes of all sports share, and leaves price, rating,
 * evolution and titles to the subclasses. Morale, energy and popularity are kept in range by the
 * change and add methods, not by their setters. UpdatePlayerAfterSeason closes a season: it ages
 * the player, folds the season's games into the career and clears the yearly marks. Identity rests
 * on the id, which the constructor draws and Equals and GetHashCode use.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>An athlete of any sport: who he is, how he feels, what he has won and what he is paid.</summary>
public abstract partial class SportsPlayer
{
    /// <summary>
    /// The level numbers are ordered and used as array indexes: upgradePlayerLevel compares them,
    /// PlayerUiHelper looks labels up by them, and the training price multiplies them.
    /// </summary>
    public const int PLAYER_LEVEL_ROOKIE = 0;
    public const int PLAYER_LEVEL_NORMAL = 1;
    public const int PLAYER_LEVEL_ELITE = 2;
    public const int PLAYER_LEVEL_ALL_STAR = 3;
    public const float ROOKIE_LEVEL_COEFF = 0.85f;
    public const float ELITE_LEVEL_COEFF = 1.1f;
    public const float ALL_STAR_LEVEL_COEFF = 1.3f;
    public const int GENDER_FEMALE = 0;
    public const int GENDER_MALE = 1;
    public const int LOW_MORALE_NEGOTIATION_STOP = 25;

    /// <summary>The stored id; <see cref="Id"/> reads it.</summary>
    public string id { get; set; }

    public string FirstName = "";
    /// <summary>The stored family name; <see cref="Name"/> reads it.</summary>
    public string name = "";
    public string nickname = "";
    public int age = RandomExtension.NextInt(20, 32);
    public int playerLevel = PLAYER_LEVEL_NORMAL;

    /// <summary>Only legends have one. Null and empty are not the same to the retirement rules.</summary>
    public string uniqueId;

    public bool IsShiny { get; set; }

    public string EventId;

    public int morale { get; set; } = 50;

    public int energy { get; set; } = 100;

    public int potential;

    /// <summary>
    /// Its size raises the price of the next training; the sign does not matter there.
    /// </summary>
    public int TrainingBonus { get; set; }

    public int LegendaryTiers { get; set; }

    /// <summary>
    /// Games from before the current season; playedGames adds seasonGames to them.
    /// </summary>
    public double initialGames;

    /// <summary>
    /// PlayerFigures.Copy selects fields by name, and the "season" prefix is what carries this one
    /// over from a copy that has played. A rename would silently drop it.
    /// </summary>
    public int seasonGames { get; set; }

    public int seasonsCount = 1;

    public int personality { get; set; }

    /// <summary>
    /// Scales the money he wants: above 1 he is harder to please, below 1 easier, except in
    /// extensions.
    /// </summary>
    public double greedyness = RandomExtension.NextDouble(0.8, 1.2);
    /// <summary>
    /// Set by EvaluateListOffers after several refusals and lowered again by AcceptContract.
    /// </summary>
    public double minAskedPriceForContract;
    public SportsContract currentContract;
    /// <summary>
    /// A signed extension that waits for currentContract to end.
    /// </summary>
    public SportsContract nextContract;

    public List<SportsContract> listOfferedContract { get; set; } = [];

    public List<int> listTitles { get; set; } = [];

    /// <summary>
    /// Null until the first title of a season; addTitle creates it, so readers must allow for null.
    /// </summary>
    public List<int> ListSeasonTitles { get; set; }

    public int draftRound = -1;
    public int DraftPick = -1;
    public int DraftYear = -1;

    public int universityId { get; set; }

    public string lastTeamId;

    public int popularity { get; set; }

    public int JerseyNumber = 1;
    public int Gender = GENDER_MALE;
    public int InjuryDays;

    public int CupTitles { get; set; }

    /// <summary>Traded since the last season; no club of the computer's moves him again before the next one.</summary>
    public bool HasBeenTraded { get; set; }

    public int ContinentId = -1;
    public string OriginCity;

    public bool IsCoverAthlete { get; set; }

    public string AvatarUrl { get; set; }

    public bool IsProdigy { get; set; }

    public bool IsNeter;

    public bool IsBestPlayerOfAllTime { get; set; }

    public bool IsMyFranchisePlayer { get; set; }

    /// <summary>
    /// Gives every new object a fresh id, so code that restores a stored player must set id
    /// afterwards.
    /// </summary>
    protected SportsPlayer()
    {
        GenerateNewId();
        universityId = RandomExtension.NextInt(0, 15);
    }

    /// <summary>The same as <see cref="id"/>.</summary>
    public string Id => id;

    /// <summary>The same as <see cref="name"/>.</summary>
    public string Name => name;

    public double playedGames => initialGames + seasonGames;

    /// <summary>The dearest player first.</summary>
    public static int PRICE_COMPARATOR(SportsPlayer a, SportsPlayer b) => -a.GetPlayerPrice().CompareTo(b.GetPlayerPrice());

    /// <summary>
    /// The arms are tried from the top: below 5 is an all-star, 5 to 19 a rookie, 20 to 29 an elite
    /// player and the rest normal.
    /// </summary>
    public static int GetRandomPlayerLevel() => RandomExtension.RollD100() switch
    {
        < 5 => PLAYER_LEVEL_ALL_STAR,
        < 20 => PLAYER_LEVEL_ROOKIE,
        < 30 => PLAYER_LEVEL_ELITE,
        _ => PLAYER_LEVEL_NORMAL,
    };

    public abstract int GetPlayerPrice();

    public abstract bool isReadyForRetirement();

    public abstract bool IsMvp();

    public abstract int GetPlayerRating();

    public abstract void evolvePlayerIfNeeded();

    public abstract void checkForTitles();

    public abstract bool isPlayingAtPosition(string position);

    public abstract void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore);

    public abstract bool isHot();

    public abstract bool isCold();

    /// <summary>The factor on the ratings of a generated player; a rookie's is a draw.</summary>
    public virtual double GetCoeffByLevel() => playerLevel switch
    {
        PLAYER_LEVEL_ROOKIE => RandomExtension.NextInt(0, 100) switch
        {
            < 20 => ROOKIE_LEVEL_COEFF,
            < 40 => RandomExtension.NextDouble(ROOKIE_LEVEL_COEFF, ELITE_LEVEL_COEFF),
            < 70 => 1.0,
            < 95 => ELITE_LEVEL_COEFF,
            _ => 1.3,
        },
        PLAYER_LEVEL_ELITE => ELITE_LEVEL_COEFF,
        PLAYER_LEVEL_ALL_STAR => 1.3,
        _ => 1.0,
    };

    /// <summary>
    /// A rookie is priced by potential, where 6 counts as 5; the others share one base.
    /// </summary>
    protected virtual float GetBasePrice() => playerLevel == PLAYER_LEVEL_ROOKIE ? Math.Min(5, potential) : 1.5f;

    public virtual void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        morale = 80;
        energy = 100;
        // Before a season only the resets apply; age and season count stay as they are.
        if (!fromPreSeason)
        {
            seasonsCount++;
            age++;
            // Runs after the age has gone up, so the subclass evolves him at his new age.
            evolvePlayerIfNeeded();
        }

        // Must come before the reset below, or the season's games would vanish from playedGames.
        initialGames += seasonGames;
        seasonGames = 0;
        InjuryDays = 0;
        HasBeenTraded = false;
        ListSeasonTitles?.Clear();
    }

    public virtual void addTitle(int title)
    {
        // A negative number means no title and is ignored.
        if (title >= 0)
        {
            listTitles.Add(title);
            (ListSeasonTitles ??= []).Add(title);
        }
    }

    public virtual void becomesAllStar()
    {
        // A rookie keeps his level, but still gains the popularity.
        if (playerLevel is PLAYER_LEVEL_NORMAL or PLAYER_LEVEL_ELITE)
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
        }

        AddPopularity(1);
    }

    /// <summary>The training points that his next training takes, in every sport.</summary>
    public virtual int GetNextTrainingLevelPrice() => (playerLevel + Math.Abs(TrainingBonus)) * 50 + 50;

    /// <summary>Draws 1 to 5, and rarely 6: the one to call in every sport.</summary>
    public virtual void GeneratePotential() => potential = RandomExtension.RollD100() switch
    {
        < 15 => 1,
        < 30 => 2,
        < 60 => 3,
        < 90 => 4,
        _ => SportsDice.RollsBelow(2) ? 6 : 5,
    };

    public virtual void BecomesCoverAthlete()
    {
        IsCoverAthlete = true;
        AddPopularity(1);
    }

    public virtual void UpgradeLegendaryTiers()
    {
        if (CanUpgradeLegendaryTiers())
        {
            LegendaryTiers = 1;
        }
    }

    /// <summary>
    /// Equals and the hash code follow the id, so a player held in a hash set or used as a
    /// dictionary key must not get a new one.
    /// </summary>
    public void GenerateNewId() => id = RandomExtension.GenerateId();

    /// <summary>
    /// The all-star surcharge is cut to a whole number, then capped: 21 becomes 25, and 35 becomes
    /// 42 and so 40.
    /// </summary>
    public int GetPlayerPriceForTrade() => Math.Min(40, (int)(GetPlayerPrice() * (playerLevel == PLAYER_LEVEL_ALL_STAR ? 1.2 : 1.0)));

    public void changeMorale(int value) => morale = Math.Clamp(value, 0, 100);

    public void changeEnergy(int value) => energy = Math.Clamp(value, 0, 100);

    /// <summary>
    /// Goes through the clamp: a morale of 90 plus 25 ends at 100.
    /// </summary>
    public void AddOrRemoveMorale(int delta) => changeMorale(morale + delta);

    public void addOrRemoveEnergy(int delta) => changeEnergy(energy + delta);

    public void AddPopularity(int bonus) => popularity = Math.Clamp(popularity + bonus, 0, 20);

    /// <summary>The draft is held late in a season, so a player's second one is his first whole one.</summary>
    public bool CanBeRookieOfTheYear() => playerLevel == PLAYER_LEVEL_ROOKIE && seasonsCount <= 2;

    public bool IsInjured() => InjuryDays > 0;

    /// <summary>
    /// Players from PLAYER_RETIREMENT_MIN_AGE on stay out ten days longer.
    /// </summary>
    public void GetAnInjury(bool isHardCoreinjury) =>
        InjuryDays = RandomExtension.NextInt(1, isHardCoreinjury ? 80 : 7) + (age >= GameConsts.PLAYER_RETIREMENT_MIN_AGE ? 10 : 0);

    public void RestForInjury(bool hasNotRested)
    {
        // A rested player always heals one day. One who has not rested heals only when the roll
        // fails.
        if (!hasNotRested || !SportsDice.RollsBelow(50))
        {
            InjuryDays = Math.Max(0, InjuryDays - 1);
        }
    }

    public void TrainPlayer() => TrainingBonus++;

    public void AddCupTitle() => CupTitles++;

    public void BecomesBestPlayerOfAllTime() => IsBestPlayerOfAllTime = true;

    public bool IsLegendary() => !string.IsNullOrEmpty(uniqueId);

    public bool IsWomenLeagueEventPlayer() => EventId?.StartsWith("E_WOMEN", StringComparison.Ordinal) == true;

    public bool IsFemale() => Gender == GENDER_FEMALE;

    /// <summary>
    /// A legend can rise only once, from tier 0 to 1.
    /// </summary>
    public bool CanUpgradeLegendaryTiers() => IsLegendary() && LegendaryTiers == 0;

    public int GetLegendaryTiersUpgradePrice() => 1000;

    /// <summary>
    /// Players with a uniqueId ignore the age passed in and use the legendary limit.
    /// </summary>
    public bool shouldRetireBecauseOfAge(int ageToRetire) => age >= (uniqueId == null ? ageToRetire : GameConsts.AGE_TO_RETIRE_FOR_GOOD_LEGENDARY);

    /// <summary>
    /// Looks one year ahead. The second test is for legends, because the first call ignores its
    /// argument for them.
    /// </summary>
    public bool willSoonRetireBecauseOfAge() => shouldRetireBecauseOfAge(GameConsts.AGE_TO_RETIRE_FOR_GOOD - 1)
        || age >= GameConsts.AGE_TO_RETIRE_FOR_GOOD_LEGENDARY - 1;

    /// <summary>The label of the highest title won; null without one.</summary>
    public string getTitleLabel(string[] titles) => listTitles is { Count: > 0 } ? titles[listTitles.Max() - 1] : null;

    public string GetGenderQualifier() => IsFemale() ? "her" : "him";

    public string GetGenderArticle() => IsFemale() ? "she" : "he";

    public string GetGenderOwning() => IsFemale() ? "her" : "his";

    /// <summary>
    /// Two objects of the same concrete type with the same id are equal, even if their other values
    /// differ, as with a copy that has played.
    /// </summary>
    public override bool Equals(object other) => ReferenceEquals(this, other) || (other?.GetType() == GetType() && ((SportsPlayer)other).id == id);

    public override int GetHashCode() => id?.GetHashCode() ?? 0;

    public override string ToString() => "SportsPlayer{id='" + id + "', name='" + name + "', rating='" + GetPlayerRating() + "'}";

    /// <summary>
    /// Only ever raises the level: an all-star given PLAYER_LEVEL_ELITE stays an all-star.
    /// </summary>
    protected void upgradePlayerLevel(int level) => playerLevel = Math.Max(playerLevel, level);

    /// <summary>
    /// Stops at 5, so the rare 6 from GeneratePotential can't be reached this way and is lowered if
    /// passed through here.
    /// </summary>
    protected void setPlayerPotential(int value) => potential = Math.Clamp(value, 0, 5);
}
