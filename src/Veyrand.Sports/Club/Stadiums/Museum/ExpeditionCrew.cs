/*
 * Keeps the museum's staff, its finds and the tally of its expeditions. The main archeologist is
 * held only as an id and the others as objects in a list, so hiring and firing both branch on
 * which of the two is meant. Finds are ids as well, with a second list for those on display.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;

namespace Veyrand.Sports.Club;

/// <summary>The museum's archeologists, and what they have brought home.</summary>
[Stored]
public class ExpeditionCrew
{
    public string MainArcheologistId;
    public List<ExpeditionArcheologist> ListArcheologists = [];
    public List<string> ListArtefactIds = [];
    public List<string> ListExposedArtefactIds = [];
    public int ExpeditionsFinished;
    public int ExpeditionsFailed;

    public void HireNewArcheologist(ExpeditionArcheologist archeologist)
    {
        // A hero takes the main post, replacing whoever held it. Others are added without a check,
        // so ask IsListArcheologistsFull first.
        if (archeologist.IsHeroArcheologist)
        {
            HireMainArcheologist(archeologist.Id);
        }
        else
        {
            ListArcheologists.Add(archeologist);
        }
    }

    public void HireMainArcheologist(string id) => MainArcheologistId = id;

    public void FireArcheologist(string archeologistId)
    {
        if (archeologistId == MainArcheologistId)
        {
            MainArcheologistId = null;
        }
        else
        {
            // An id that matches nobody changes nothing.
            ListArcheologists.RemoveAll(archeologist => archeologist.Id == archeologistId);
        }
    }

    public bool IsListArcheologistsFull() => ListArcheologists.Count >= 2;

    /// <summary>
    /// A full team is three people: the main archeologist and two others.
    /// </summary>
    public bool IsTeamFull() => MainArcheologistId != null && IsListArcheologistsFull();

    public void AddArtefact(string id) => ListArtefactIds.Add(id);

    public void DisplayOrHideArtefact(string id)
    {
        // Works as a switch: Remove returns false if the artefact was not on display, and only
        // then is it added.
        if (!ListExposedArtefactIds.Remove(id))
        {
            ListExposedArtefactIds.Add(id);
        }
    }

    public void OnExpeditionFinished(Expedition expedition, bool success)
    {
        // Only a success brings the listed archeologists experience; a failure is merely counted.
        if (success)
        {
            ExpeditionsFinished++;
            ListArcheologists.ForEach(archeologist => archeologist.OnExpeditionFinished(expedition));
        }
        else
        {
            ExpeditionsFailed++;
        }
    }
}
