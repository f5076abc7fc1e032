/*
 * Follows a child from birth to a job. While it grows up, OnSeasonEnd opens a choice each year and
 * ApplyChildChoice turns the parent's answer into a bonus. At 18 the education gathered decides
 * the odds of university; those who don't get in take a job at once, and students get new averages
 * each season until they turn 22.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Club;

namespace Veyrand.Sports.Careers;

/// <summary>A child of the athlete, with what its upbringing will bring to a career of its own.</summary>
public class LegacyChildNpc : GenericNpc
{
    internal const int AdultAge = 18;
    private const int LastYearOfStudies = 21;

    public int BonusFpPoints;
    public int BonusSkillPoints;
    public int BonusShoeCurrency;
    public int EducationSkill;
    /// <summary>
    /// The value -1 means no university, because 0 is a valid index in the list.
    /// </summary>
    public int UniversityId = -1;
    public string JobTitle;
    public bool HasChoiceToMake;
    public double UniversityPpg;
    public double UniversityRpg;
    public double UniversityApg;

    public bool HasOccupation => UniversityId >= 0 || JobTitle.isNotEmpty();

    public void Init(string familyName, ProceduralTextMetadata proceduralTextMetadata)
    {
        Name = familyName;
        Age = 0;
        Gender = GetRandomGender() ? GENDER_MALE : GENDER_FEMALE;
        GenerateFirstNameFromGender(proceduralTextMetadata);
    }

    public void OnSeasonEnd(UniversityMetadatas universityMetadatas, ProceduralTextMetadata proceduralTextMetadata)
    {
        Age++;
        // An unanswered choice stays open, even past the last year, but choices don't pile up.
        HasChoiceToMake |= Age <= LastYearOfStudies;
        // Tried just once, on turning 18. An education of 3 asks for a roll below 40.
        if (Age == AdultAge && RandomExtension.RollD100() < EducationSkill * 10 + 10)
        {
            UniversityId = RandomExtension.NextInt(0, universityMetadatas.ListMetadatas.Count - 1);
        }

        if (Age < AdultAge || JobTitle.isNotEmpty())
        {
            return;
        }

        // Students of 18 to 21 pass this test and get averages below; at 22 they take a job.
        // UniversityId keeps its value afterwards.
        if (UniversityId < 0 || Age > LastYearOfStudies)
        {
            JobTitle = proceduralTextMetadata.ListCompleteJobs.GenerateText();
            return;
        }

        UniversityPpg = RandomExtension.NextInt(5, 15) + BonusFpPoints;
        // Whole-number division: 5 bonus points add 2 rebounds here, and 5 skill points add 1
        // assist on the next line.
        UniversityRpg = RandomExtension.NextInt(1, 8) + BonusFpPoints / 2;
        UniversityApg = RandomExtension.NextInt(1, 3) + BonusSkillPoints / 3;
    }

    public void ApplyChildChoice(LegacyInfluenceChoice choice)
    {
        // Closed whatever the type, so a choice of type None uses up the year's turn without a
        // bonus.
        HasChoiceToMake = false;
        switch (choice.Type)
        {
            case LegacyInfluenceChoice.BonusType.FpPoints:
                BonusFpPoints++;
                break;
            case LegacyInfluenceChoice.BonusType.SkillPoints:
                BonusSkillPoints++;
                break;
            case LegacyInfluenceChoice.BonusType.ShoeCurrency:
                BonusShoeCurrency++;
                break;
            case LegacyInfluenceChoice.BonusType.Education:
                EducationSkill++;
                break;
        }
    }
}
