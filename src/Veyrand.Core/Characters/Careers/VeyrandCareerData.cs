/*
 * Stores a character's career: the id it belongs to, the king he advises, and a record for each
 * trade, built when first asked for. The king's id alone decides whether he counts as an advisor.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>The trade that the player's character follows, and his post as a king's advisor.</summary>
[Stored]
public class VeyrandCareerData
{
    public string NpcId { get; set; }

    public string AdvisorToKingNpcId { get; set; }

    public VeyrandAdvisorsCouncil.AdvisorType AdvisorToKingType { get; set; }

    public VeyrandCareerChef careerChef;
    public VeyrandCareerForge careerForge;
    public VeyrandCareerMagic careerMagic;

    public VeyrandCareerData()
    {
    }

    public VeyrandCareerData(string npcId) => NpcId = npcId;

    public bool IsAdvisorToKing => !string.IsNullOrEmpty(AdvisorToKingNpcId);

    /// <summary>
    /// The field can be null until this getter fills it, so read the record through here.
    /// </summary>
    public VeyrandCareerChef GetCareerChef() => careerChef ??= new VeyrandCareerChef();

    public VeyrandCareerForge GetCareerForge() => careerForge ??= new VeyrandCareerForge();

    public VeyrandCareerMagic GetCareerMagic() => careerMagic ??= new VeyrandCareerMagic();

    public void BecomesAdvisorToKing(string advisorNpcId, VeyrandAdvisorsCouncil.AdvisorType advisorType)
    {
        AdvisorToKingNpcId = advisorNpcId;
        AdvisorToKingType = advisorType;
        Logger.Log("You're now an advisor");
    }

    public void StopsBeingAdvisorToKing()
    {
        // Clears the king's id but leaves AdvisorToKingType at the last seat, so check
        // IsAdvisorToKing before reading the type.
        AdvisorToKingNpcId = null;
        Logger.Log("You're no longer an advisor!");
    }
}
