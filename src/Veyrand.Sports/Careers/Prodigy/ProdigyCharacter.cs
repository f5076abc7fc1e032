/*
 * Holds the whole stored state of one prodigy: skills, moods, points, kit, past events, entourage
 * and season totals. ProdigyEngine adds the results of games and purchases, while event rewards go
 * through the Add and Change methods, which keep several values within their limits. The averages
 * are worked out from the season totals on each call.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>A young talent on the way through school and university.</summary>
[Stored]
public class ProdigyCharacter
{
    private const int MaxSkill = 100;
    private const int MaxLevel = 10;
    /// <summary>
    /// Level is added to this, so level 0 is 17 and level 1 is 18.
    /// </summary>
    private const int AgeAtSchool = 17;

    public string FirstName;
    public string Name;
    public int Level;
    public int Position;
    public string University;
    public int LevelSkills = 5;
    public int LevelMorale = 5;
    public int LevelConfidence = 5;
    public int ProdigyPoints;
    public int SkillPoints = 25;
    public int EquipmentPoints;
    public int Skill1 = 1;
    public int Skill2 = 1;
    public int Skill3 = 1;
    public int Skill4 = 1;
    public int Skill1Bonus;
    public int Skill2Bonus;
    public int Skill3Bonus;
    public int Skill4Bonus;
    public int Popularity;
    public int LoveLevel;
    public List<string> ListNicknames = [];
    public List<string> ListPersonalityTraits = [];
    public List<string> ListOwnedItemsId = [];
    public List<string> ListShopItemsId = [];
    public List<string> ListEquipedItems = [];
    /// <summary>
    /// Kept in the order in which events happened, since the last entry blocks an immediate repeat.
    /// </summary>
    public List<string> ListPreviousEventsId = [];
    public ProdigyGameResult LastGameResult;
    public DateTime NextGameTime = SportsClock.Now;
    public DateTime NextShopRefreshTime = SportsClock.Now;
    /// <summary>
    /// SimulateGame raises it to at most 4, and the next look for an event sets it back to 0.
    /// </summary>
    public int GamesSinceLastPotentialEvent;
    public string DiscountItemId;
    public int GamesPlayedThisSeason;
    public int SeasonGames;
    public int Points;
    /// <summary>
    /// Counts two-point baskets only; threes are kept apart in Fg3 and Fga3.
    /// </summary>
    public int Fg;
    public int Fga;
    public int Fg3;
    public int Fga3;
    public int OffRebounds;
    public int DefRebounds;
    public int Assists;
    public string EntourageCoachName;
    public string EntourageBestFriend;
    public string EntourageGirlfriend;
    public List<string> ListEntourageTeammates = [];

    public bool IsPitcher => false;

    /// <summary>17 in the year of high school, an adult from the first year at university.</summary>
    public int Age => AgeAtSchool + Level;

    public void AddProdigyPoints(int points) => ProdigyPoints += points;

    public void AddSkillPoints(int points) => SkillPoints += points;

    /// <summary>
    /// The surplus above 100 is lost: 98 plus 5 gives 100.
    /// </summary>
    public void ImproveSkill1(int bonus) => Skill1 = Math.Min(MaxSkill, Skill1 + bonus);

    public void ImproveSkill2(int bonus) => Skill2 = Math.Min(MaxSkill, Skill2 + bonus);

    public void ImproveSkill3(int bonus) => Skill3 = Math.Min(MaxSkill, Skill3 + bonus);

    public void ImproveSkill4(int bonus) => Skill4 = Math.Min(MaxSkill, Skill4 + bonus);

    /// <summary>
    /// Stays between 0 and 10, so a change of 3 at level 9 gives 10.
    /// </summary>
    public void ChangeConfidenceLevel(int change) => LevelConfidence = Math.Clamp(LevelConfidence + change, 0, MaxLevel);

    public void ChangeSkillsLevel(int change) => LevelSkills = Math.Clamp(LevelSkills + change, 0, MaxLevel);

    public void ChangeMoraleLevel(int change) => LevelMorale = Math.Clamp(LevelMorale + change, 0, MaxLevel);

    public void AddPopularity(int value) => Popularity = Math.Min(100, Popularity + value);

    /// <summary>Nothing changes at school.</summary>
    public void AddLoveLevel(int value) => LoveLevel = LoveRule.IsAdult(Age) ? Math.Clamp(LoveLevel + value, 0, MaxLevel) : 0;

    /// <summary>
    /// Clears the totals behind the averages, but leaves GamesPlayedThisSeason as it is.
    /// </summary>
    public void ResetSeasonStats() => SeasonGames = Points = Fg = Fga = Fg3 = Fga3 = OffRebounds = DefRebounds = Assists = 0;

    /// <summary>
    /// Whole division drops the rest: 47 points in 3 games give 15.
    /// </summary>
    public int GetPointsPerGame() => SeasonGames == 0 ? 0 : Points / SeasonGames;

    /// <summary>
    /// Returns a fraction, not a percentage: 9 of 20 is 0.45.
    /// </summary>
    public double GetFieldGoalPercentage() => Share(Fg, Fga);

    public double GetFieldGoalPercentage3() => Share(Fg3, Fga3);

    /// <summary>
    /// Scales by 100 before dividing and then cuts the decimals, so 9 of 20 reads 45.
    /// </summary>
    public string GetFormattedFg() => ((int)Share(Fg * 100, Fga)).ToString(CultureInfo.InvariantCulture);

    public double GetRpg() => Share(OffRebounds + DefRebounds, SeasonGames);

    public double GetApg() => Share(Assists, SeasonGames);

    /// <summary>
    /// Gives 0 before the first game or shot instead of dividing by zero; the cast keeps the
    /// decimals.
    /// </summary>
    private static double Share(int part, int whole) => whole == 0 ? 0 : (double)part / whole;
}
