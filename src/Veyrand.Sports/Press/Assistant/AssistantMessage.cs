/*
 * Describes one assistant tip as plain data: what is shown, how urgent it is, and the type by
 * which AssistantMessages.IsEligibleMessage picks the condition to test. Two of the numbers are
 * thresholds that matter for a single type each.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Press;

/// <summary>A tip of the coach's assistant; its type decides when it applies.</summary>
public class AssistantMessage
{
    /// <summary>
    /// A new id is generated for each instance, so a lookup by id across sessions only works if the
    /// id is stored with the tip.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Title;

    public AssistantType Type;
    public Sprite Icon;
    public Rgba IconColor = Rgba.White;

    [MustBeSet]
    public string Text;

    public bool HasLink;
    public int Priority;
    /// <summary>
    /// Read only for ExpiringBigContract, where a contract must pay more than this.
    /// </summary>
    public int MinContractMoney;
    /// <summary>
    /// Read only for LowMorale, where a morale equal to this already counts.
    /// </summary>
    public int MaxMoraleWarning;

    public enum AssistantType
    {
        MinorTeamFacilities = 0,
        StarterTasks = 1,
        MinorTeamCoach = 2,
        FrontOfficeAssistant = 3,
        Scouts = 4,
        Chef = 5,
        FrontOfficeCoaches = 6,
        GetMoreTp = 7,
        NextBigStep = 8,
        Superstar = 9,
        MyUniversity = 10,
        HighSchool = 11,
        ExpiringBigContract = 12,
        ScoutNotBusy = 13,
        LowMorale = 14,
        HsBudget = 15,
        MyUniversityBudget = 16,
    }
}
