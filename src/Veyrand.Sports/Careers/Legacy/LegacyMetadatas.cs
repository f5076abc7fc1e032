/*
 * Holds the wordings and odds that dating and family life draw on. LegacyNpc reads the pregnancy
 * odds and the message lists after each game, and GetDateConversationStarter picks an opening line
 * to suit the stage of the relationship.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The texts and numbers of dating and family life.</summary>
[Catalogue("legacy")]
public class LegacyMetadatas
{
    public List<string> DateSettingLabels = [];
    public List<string> DateSettingIntroMessages = [];
    public List<string> DateFirstConversationStarters = [];
    public List<string> DateSecondConversationStarters = [];
    public List<string> DateThirdConversationStarters = [];
    public List<string> DateLivingTogetherConversationStarters = [];
    public List<string> DateReadyToProposeConversationStarters = [];

    [MustBeSet]
    public int DaysBetweenDatesMultiplier;

    /// <summary>
    /// The first of two hurdles in LegacyNpc.OnGameEnd; the second gets harder with the children
    /// already born, so the real odds fall below this number after the first child.
    /// </summary>
    [Percent]
    [MustBeSet]
    public int ProbabilityToBePregnant;

    public List<Translation> ListExpectingChildTitles = [];
    public List<Translation> ListExpectingChildMessages = [];
    public List<Translation> ListChildBornTitles = [];
    public List<Translation> ListChildBornMessages = [];

    [MustBeSet]
    public List<LegacyInfluenceChoice> ListInfluenceChoices = [];

    /// <summary>
    /// The last list serves ReadyToPropose and also Married, which has no case of its own. A new
    /// state would land there too unless it gets its own line.
    /// </summary>
    public string GetDateConversationStarter(LegacyNpc.RelationshipState relationship) => RandomExtension.SampleWording(relationship switch
    {
        LegacyNpc.RelationshipState.Started => DateFirstConversationStarters,
        LegacyNpc.RelationshipState.AfterFirstDate => DateSecondConversationStarters,
        LegacyNpc.RelationshipState.AfterSecondDate => DateThirdConversationStarters,
        LegacyNpc.RelationshipState.MovedTogether => DateLivingTogetherConversationStarters,
        _ => DateReadyToProposeConversationStarters,
    });
}
