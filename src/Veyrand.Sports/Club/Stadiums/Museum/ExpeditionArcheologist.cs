/*
 * Gives an expedition member three skills, from which his hire price and morale bonus are derived,
 * and counts the experience he gains. ExpeditionCrew keeps ordinary archeologists as objects and a
 * hero by id, and calls OnExpeditionFinished after a success.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;

namespace Veyrand.Sports.Club;

/// <summary>A member of the museum's crew, or somebody who could become one.</summary>
[Stored]
public class ExpeditionArcheologist : ExpeditionMember
{
    public bool IsHeroArcheologist;
    public string ActualSubtitle;
    public int HistorySkill = RandomExtension.RollGaussianD100();
    public int WitSkill = RandomExtension.RollGaussianD100();
    public int CharismaSkill = RandomExtension.RollGaussianD100();
    public int MoraleBonus;
    public int RequiredMuseumLevel;
    public int Xp;
    public int Level = 1;
    public int ExpeditionsFinished;

    public static int GetSkillPriceFactor(int skill) => (int)SkillPrice.Of(skill);

    public static string GetSubtitleTag(int skill) => skill < 50 ? "0" : "1";

    public override string GetCompleteName() => Nickname.isNotEmpty() ? $"{FirstName} \"{Nickname}\" {Name}" : base.GetCompleteName();

    /// <summary>
    /// Caps each skill at 80 and leaves lower ones alone; AddBonusToStats can later lift them past
    /// that.
    /// </summary>
    public void InitSkills() => (HistorySkill, WitSkill, CharismaSkill) = (Math.Min(HistorySkill, 80), Math.Min(WitSkill, 80), Math.Min(CharismaSkill, 80));

    /// <summary>
    /// Each skill's price is cut to a whole number before adding: a skill of 50 gives 155 + 77.505
    /// + 8.724, so 241. Three of those cost 723, or 1446 for a hero.
    /// </summary>
    public int GetHirePrice() =>
        (GetSkillPriceFactor(HistorySkill) + GetSkillPriceFactor(WitSkill) + GetSkillPriceFactor(CharismaSkill)) * (IsHeroArcheologist ? 2 : 1);

    /// <summary>
    /// Whole-number division: skills adding up to 150 give 1, and 198 are needed for 2. MoraleBonus
    /// counts for heroes only.
    /// </summary>
    public int GetMoraleBonus() => (HistorySkill + WitSkill + CharismaSkill) / 99 + (IsHeroArcheologist ? MoraleBonus : 0);

    public void OnExpeditionFinished(Expedition expedition)
    {
        ExpeditionsFinished++;
        // The added 1 makes even a difficulty numbered 0 worth some experience.
        Xp += (int)expedition.Difficulty + 1;
    }

    public string GetSubtitle(ExpeditionsData data) => ActualSubtitle.isNotEmpty() ? ActualSubtitle : "SPORTS Expert";

    public int GetBonusForChoice(ExpeditionChoice choice) => 0;

    public void AddBonusToStats(int bonus) => (HistorySkill, WitSkill, CharismaSkill) = (HistorySkill + bonus, WitSkill + bonus, CharismaSkill + bonus);
}
