/*
 * Holds the story's settings and letters in one object, which the engine receives through Init.
 * The letter lists and the sponsors are filled by ImportFromJson from a resource file, while the
 * remaining fields keep the values this object already has.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;

namespace Veyrand.Sports.Press;

/// <summary>The rival's story: its numbers and events, and the letters, which stand in "Data/neverending".</summary>
[Catalogue("neverending")]
public class NeverendingData
{
    public List<NeverendingPlotMessage> listHiddenPlotMessages = [];
    public List<NeverendingPlotMessage> listRivalMessages = [];
    public List<NeverendingPlotMessage> listMorvekArrivalMessages = [];
    public List<NeverendingPlotMessage> listMorvekFirstYearMessages = [];
    public List<NeverendingPlotMessage> listMorvekFiredMessages = [];
    public List<NeverendingTauntMessage> listMorvekTauntMessages = [];

    [MustBeSet]
    public string MorvekUpgradeSender;

    [MustBeSet]
    public List<string> ListMorvekUpgradeTitles = [];

    [MustBeSet]
    public List<string> ListMorvekUpgradeMessages = [];

    public List<Sponsor> listSponsors = [];
    public List<NeverendingNpc> listNpcs = [];
    public string PersephoneCharacterName = "Persephone";

    [Percent]
    public int PersephoneChallengeProbability = 2;

    [MustBeSet]
    public int PersephoneTrainingPointsReward;

    [MustBeSet]
    public List<NeverendingPlotMessage> ListPersephoneStartMessages = [];

    /// <summary>
    /// An exclusive bound: with 150, a coach who hasn't beaten Morvek needs 151 rivalry wins for
    /// the chapter to start.
    /// </summary>
    public int PersephoneMinRivalWinsToStart = 150;

    [MustBeSet]
    public string PersephoneFirstDialog;

    public RandomEvents PersephoneRandomEvents = new();

    public void ImportFromJson()
    {
        // Reads a second, temporary object and takes over the fields listed below. A new list in
        // the file needs its own line here, or what was read is dropped. Lists are replaced, not
        // extended, so importing again doesn't double the letters.
        var letters = JsonConverter.FromResFile<NeverendingData>("Data/neverending");
        listHiddenPlotMessages = letters.listHiddenPlotMessages;
        listRivalMessages = letters.listRivalMessages;
        listMorvekArrivalMessages = letters.listMorvekArrivalMessages;
        listMorvekFirstYearMessages = letters.listMorvekFirstYearMessages;
        listMorvekFiredMessages = letters.listMorvekFiredMessages;
        listMorvekTauntMessages = letters.listMorvekTauntMessages;
        listSponsors = letters.listSponsors;
    }
}
