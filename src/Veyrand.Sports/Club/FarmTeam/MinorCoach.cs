/*
 * Models a coach from his generation to his retirement, with four bonuses that set his price and
 * rating. CoachingBonus runs on a scale to 10, the other three on a scale to 100, and
 * GetTotalBonus weighs them to match. Games add to Wins, which CanLevelUp checks before LevelUp
 * raises the bonuses. Learnt skills are kept apart in listSkills and looked up by id.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A generated coach: of the farm team, of a baseball staff, or waiting to be hired.</summary>
public class MinorCoach() : StaffMember(RandomExtension.GenerateShortId())
{
    public const float FACTOR_FOR_OVERALL_RATING = 1.5f;

    public int RetirementAge;
    public bool IsImmortal;
    public int CoachingBonus;
    public int PitchingBonus;
    public int BatterBonus;
    public int DefenseBonus;
    public int Wins;
    public int Loses;
    public List<int> ListTitles = [];
    public List<MinorCoachSkill> listSkills = [];

    /// <summary>
    /// Basketball has no fields of its own: offence reads the pitching bonus and defence the batter
    /// bonus, so changing those changes both sports.
    /// </summary>
    public int BasketballOffenseBonus => PitchingBonus;

    public int BasketballDefenseBonus => BatterBonus;

    public static MinorCoach GenerateMinorCoach(string name, string bio, int universityCount, ProceduralTextMetadata words)
    {
        var coach = new MinorCoach
        {
            Name = name,
            Age = RandomExtension.NextInt(24, 65),
            RetirementAge = RandomExtension.NextInt(50, 70),
            CoachingBonus = RandomExtension.RollGaussianD100() / 10,
            BatterBonus = RandomExtension.RollGaussianD100(),
            PitchingBonus = RandomExtension.RollGaussianD100(),
            DefenseBonus = RandomExtension.RollGaussianD100(),
        };
        coach.GenerateFirstNameFromGender(words);
        // Leaves every new coach at least five years: one of 64 who drew 55 retires at 69.
        coach.RetirementAge = Math.Max(coach.Age + 5, coach.RetirementAge);
        // Replaces each "AGE" in capitals, so a template must not contain those letters for
        // anything else.
        coach.Bio = bio.Replace("AGE", coach.Age.ToString(CultureInfo.InvariantCulture));
        // The id is a position in the university list, counted from 0, hence the count less one.
        coach.UniversityId = RandomExtension.NextInt(0, universityCount - 1);
        coach.DrawPortrait();
        return coach;
    }

    public override Npc.NpcType GetNpcType() => Npc.NpcType.Coach;

    /// <summary>
    /// Ageing brings retirement nearer; IsRetiring should be asked afterwards to see the new age.
    /// </summary>
    public void OnSeasonFinished() => Age++;

    public bool IsRetiring() => !IsImmortal && Age >= RetirementAge;

    public int GetPrice()
    {
        if (IsLegendary)
        {
            return 5000;
        }

        // A defence bonus of 10 or less adds no price of its own, though it still counts in
        // GetTotalBonus.
        var defense = DefenseBonus > 10 ? SkillPrice.Of(DefenseBonus) : 0;
        return (int)(31.667 * CoachingBonus + 7.2222 + 161.11 + SkillPrice.Of(PitchingBonus) + SkillPrice.Of(BatterBonus) + defense + GetTotalBonus());
    }

    public void OnGameEnd(bool isWin)
    {
        Wins += isWin ? 1 : 0;
        Loses += isWin ? 0 : 1;
    }

    public double GetWinningPercentage() => Ratio.Of(Wins, Wins + Loses);

    public void AddTitle(int title) => ListTitles.Add(title);

    /// <summary>
    /// A quarter of the weighted total: coaching 9 and 99 in the others give 387, so 96. A coach
    /// without bonuses still rates 1.
    /// </summary>
    public int GetOverallRating() => Math.Clamp(GetTotalBonus() / 4, 1, 120);

    public bool CanLevelUp()
    {
        // Changes the coach although it reads like a question: a level below 1 becomes 1. Level 2
        // then needs 100 wins, level 3 needs 200 and level 4 needs 400, counted over the whole
        // career.
        Level = Math.Max(Level, 1);
        return !HasReachedMaxLevel() && Wins >= GetRequiredWinsForLevel(Level + 1);
    }

    // The sum of the rounded-up halves of 1 to level - 1 is a quarter of the level's square, rounded down.
    public int GetRequiredWinsForLevel(int level) => level < 1 ? 0 : 100 * (level * level / 4);

    /// <summary>
    /// Does not check the wins itself, so ask CanLevelUp first. Coaching gains a point only on a
    /// lucky roll and stops at 10.
    /// </summary>
    public void LevelUp()
    {
        CoachingBonus = Math.Min(10, CoachingBonus + (SportsDice.RollsAtMost(19) ? 1 : 0));
        AddBonusToStats(5);
        Level++;
    }

    /// <summary>
    /// Level 1 pays 600 and level 2 pays 900.
    /// </summary>
    public int GetNextTrainingLevelPrice() => Level * 300 + 300;

    public void AddBonusToStats(int bonus)
    {
        AddBonusToStat(ref PitchingBonus, bonus);
        AddBonusToStat(ref BatterBonus, bonus);
        AddBonusToStat(ref DefenseBonus, bonus);
    }

    /// <summary>
    /// Works on the field itself through ref, so the bonuses must stay fields: a property cannot be
    /// passed this way.
    /// </summary>
    public void AddBonusToStat(ref int stat, int bonus) => stat = Math.Clamp(stat + bonus, 0, 100);

    /// <summary>
    /// Replaces a null list with an empty one, so the skill methods should go through here and not
    /// read the field.
    /// </summary>
    public List<MinorCoachSkill> GetSkills() => listSkills ??= [];

    public MinorCoachSkill GetSkill(string skillId) => GetSkills().Find(skill => skill.SkillId == skillId);

    public int UpgradeSkill(MinorCoachSkillMetadata metadata) => MinorCoachSkill.Learn(GetSkills(), metadata.Id);

    /// <summary>
    /// Stores the values as given, without the limits that AddBonusToStat keeps.
    /// </summary>
    internal void SetBonuses(int coaching, int others)
    {
        CoachingBonus = coaching;
        PitchingBonus = BatterBonus = DefenseBonus = others;
    }

    internal void DrawBonuses(int minCoaching, int minOthers)
    {
        CoachingBonus = RandomExtension.NextInt(minCoaching, 10);
        BatterBonus = RandomExtension.NextInt(minOthers, 100);
        PitchingBonus = RandomExtension.NextInt(minOthers, 100);
        DefenseBonus = RandomExtension.NextInt(minOthers, 100);
    }

    /// <summary>
    /// Coaching counts tenfold, so its 10 points weigh as much as 100 in another bonus; the full
    /// total is 400.
    /// </summary>
    private int GetTotalBonus() => 10 * CoachingBonus + PitchingBonus + BatterBonus + DefenseBonus;
}
