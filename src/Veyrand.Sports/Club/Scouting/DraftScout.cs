/*
 * Gives a draft scout his skills, his price and his career from season to season. Three base
 * skills are drawn at creation, and most other figures are worked out from them and the level
 * whenever they are asked for. Scouted prospects count towards the next level, while each season's
 * end ages him, shifts one skill and may set WantsToRetire. That flag only records the wish:
 * DraftScouts reads it and empties his post.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;
using SkillType = Veyrand.Sports.Club.DraftScoutSkillMetadata.DraftScoutSkillType;

namespace Veyrand.Sports.Club;

/// <summary>A scout of the draft staff. In basketball his pitching skill is for guards and his batting skill for forwards.</summary>
public class DraftScout : Scout
{
    public const int TITLE_SCOUT_YEAR = 0;
    public const int TITLE_ALL_STAR = 1;
    public const int TITLE_MVP = 2;

    public int LeaderSkill = DrawSkill();
    public int PitchingSkill = DrawSkill();
    public int BattingSkill = DrawSkill();
    public bool WantsToRetire;
    public List<int> ListTitles = [];
    public Accuracy ScoutingAccuracy = Accuracy.MEDIUM;
    public List<MinorCoachSkill> listSkills = [];

    public DraftScout(string name, int universityId, int age, string originCity)
        : base(name, universityId, age, originCity) => DrawPortrait();

    public void ImproveLeadership(int bonus) => LeaderSkill = Math.Clamp(LeaderSkill + bonus, 0, 100);

    public void ImprovePitching(int bonus) => PitchingSkill = Math.Clamp(PitchingSkill + bonus, 0, 100);

    public void ImproveBatting(int bonus) => BattingSkill = Math.Clamp(BattingSkill + bonus, 0, 100);

    public void AddBonusToStats(int bonus)
    {
        ImproveLeadership(bonus);
        ImprovePitching(bonus);
        ImproveBatting(bonus);
    }

    /// <summary>
    /// Unlike the base rule, this asks for no drafted player. Level 1 reads entry 0, and the
    /// maximum level is ruled out before the table is read.
    /// </summary>
    public override bool CanLevelUp(ScoutingMetadata metadata) =>
        !HasReachedMaxLevel() && ScoutedPlayers >= metadata.ListDraftScoutLevelUpRequiredProspects[Level - 1];

    public void OnProspectScouted(ScoutingMetadata metadata, IPostmanEngine postmanEngine)
    {
        // Comparing before and after the count sends the message once, on the prospect that
        // crosses the threshold: if 10 are required, the tenth sends it and the eleventh does not.
        var couldLevelUp = CanLevelUp(metadata);
        ScoutedPlayers++;
        if (!couldLevelUp && CanLevelUp(metadata))
        {
            postmanEngine.SendScoutLevelUpMessage(this);
        }
    }

    public void OnSeasonEnds()
    {
        var isOld = ++Age >= 62;
        // The threshold grows by 2 a year, from 2 at age 62 to 18 at 70. Age has already gone up,
        // so a scout who was 61 is judged as 62.
        if (isOld && SportsDice.RollsBelow(2 * Age - 122))
        {
            WantsToRetire = true;
        }

        // A single roll picks a single skill. An old scout cannot lose leadership, since the first
        // arm is for the young only.
        Action<int> change = (isOld, RandomExtension.RollD100()) switch
        {
            (false, < 33) => ImproveLeadership,
            (false, < 66) or (true, < 50) => ImprovePitching,
            _ => ImproveBatting,
        };
        change(isOld ? -2 : 1);
    }

    public int GetRecruitingPrice()
    {
        // Whole-number division makes the price move in steps: skills adding up to 195 give 19 *
        // 20 = 380, then 380 + 380 * 3 = 1520.
        var price = (PitchingSkill + BattingSkill + LeaderSkill) / 10 * 20;
        return IsLegendary ? 2500 : price + price * (price / 100);
    }

    public void AddTitle(int title) => ListTitles.Add(title);

    /// <summary>
    /// Level 1 adds nothing and each further level adds 5, so level 3 adds 10.
    /// </summary>
    public int GetTotalGuardsSkills() => PitchingSkill + 5 * Level - 5;

    public int GetTotalForwardSkills() => BattingSkill + 5 * Level - 5;

    public int GetGuardsSkillForDraft(DraftScoutSkillMetadatas skillMetadatas) => PitchingSkill + GetPace(skillMetadatas, SkillType.GuardsSpeed);

    public int GetForwardsSkillForDraft(DraftScoutSkillMetadatas skillMetadatas) => BattingSkill + GetPace(skillMetadatas, SkillType.ForwardsSpeed);

    /// <summary>
    /// A type missing from the catalogue and a skill not yet learned both count as level 0.
    /// </summary>
    public int GetSkillLevelByType(DraftScoutSkillMetadatas skillMetadatas, SkillType type) => GetSkill(skillMetadatas.GetSkillByType(type)?.Id)?.Level ?? 0;

    public int GetOverallRating() => (BattingSkill + LeaderSkill + PitchingSkill + 10 * Level - 10) / 3;

    public int GetAccuracyMalusForScoutingProbability() => ScoutingAccuracy switch
    {
        Accuracy.LOW => 7,
        Accuracy.HIGH => -7,
        _ => 0,
    };

    public void SetAccuracyLevel(Accuracy accuracy) => ScoutingAccuracy = accuracy;

    /// <summary>
    /// Stores the new list when the field is null, so that a skill learned through it stays with
    /// the scout.
    /// </summary>
    public List<MinorCoachSkill> GetSkills() => listSkills ??= [];

    public MinorCoachSkill GetSkill(string id) => GetSkills().Find(skill => skill.SkillId == id);

    /// <summary>
    /// Leadership and the accuracy types also raise a base skill by one; the speed types count only
    /// through GetPace.
    /// </summary>
    public void UpgradeSkill(DraftScoutSkillMetadata skillMetadata)
    {
        MinorCoachSkill.Learn(GetSkills(), skillMetadata.Id);
        LeaderSkill += skillMetadata.Type == SkillType.Leadership ? 1 : 0;
        PitchingSkill += skillMetadata.Type == SkillType.GuardsAccuracy ? 1 : 0;
        BattingSkill += skillMetadata.Type == SkillType.ForwardsAccuracy ? 1 : 0;
    }

    private static int DrawSkill() => Math.Max(0, RandomExtension.RollGaussianD100() - RandomExtension.NextInt(0, 20));

    /// <summary>
    /// Level 1 already adds 5 here. At level 2, with the speed skill at 1 and an unlisted name, the
    /// result is 1 + 10 - 5 = 6.
    /// </summary>
    private int GetPace(DraftScoutSkillMetadatas skillMetadatas, SkillType speed) => GetSkillLevelByType(skillMetadatas, speed) + 5 * Level + Name switch
    {
        "Luke" => -10,
        "John" or "Neva" => 0,
        "Orvanta" => 5,
        _ => -5,
    };
}
