using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Simulation;

/// <summary>Finds and repairs rulers, titles and marriages that contradict each other.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>Checks the realm, repairs what it can when asked to, and answers what was found and stays wrong.</summary>
    public List<string> EditorCheckGameIntegrity(bool canAutoFix)
    {
        var remaining = new List<string>();

        void Report(string finding, Action repair = null)
        {
            Logger.LogError(finding);
            if (canAutoFix && repair != null)
            {
                repair();
            }
            else
            {
                remaining.Add(finding);
            }
        }

        CheckCharacters(Report);
        CheckLands(Report);
        return remaining;
    }

    private void CheckCharacters(Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var ids = new HashSet<string>();
        foreach (var npc in characters.GetNpcs().Where(npc => !npc.IsDead).ToList())
        {
            if (!ids.Add(npc.Id))
            {
                report("Duplicate NPCs " + npc.Id, null);
            }

            CheckRuler(npc, report);
            CheckTitles(npc, report);
            CheckSpouse(npc, report);
            if (npc.IsOfAge && npc.IsRuling())
            {
                foreach (var subject in characters.GetListDirectSubjects(npc).Where(subject => subject.CurrentKingdomId != npc.CurrentKingdomId))
                {
                    // The subject's own finding has the repair.
                    report("Subject in different kingdom: " + NameOf(subject), () => { });
                }
            }
        }
    }

    private static void CheckSpouse(VeyrandNpc npc, Action<string, Action> report)
    {
        if (VeyrandCharacterEngine.Instance.GetNpcById(npc.SpouseId) is not { IsDead: false } spouse)
        {
            return;
        }

        if (spouse.IsFemale() == npc.IsFemale())
        {
            report($"{NameOf(npc)} and {NameOf(spouse)} are married to each other against the rules of succession", null);
        }

        // These two are odd, but the rules can bring them about: they are told and don't count as faults.
        if (!npc.IsFemale() && spouse.CurrentKingdomId != npc.CurrentKingdomId)
        {
            Logger.LogError($"The wife of {NameOf(npc)} lives in another kingdom");
        }

        if (!npc.IsFemale() && npc.IsRuling() && spouse.IsRuling())
        {
            Logger.LogError($"{NameOf(npc)} and {NameOf(spouse)} are married and both ruling");
        }
    }

    private void CheckRuler(VeyrandNpc npc, Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        if (string.IsNullOrEmpty(npc.RulerId))
        {
            return;
        }

        var king = characters.GetKingdomKing(npc.CurrentKingdomId);
        void ServeKing() => npc.SetNewRuler(king == null || king == npc ? null : king.Id);

        var ruler = characters.GetNpcById(npc.RulerId);
        if (npc.GetHighestJob() is { Type: JobType.King, IsRuling: true })
        {
            report("King has a ruler assigned: " + npc.RulerId, () => npc.RulerId = null);
        }
        else if (ruler is null or { IsDead: true })
        {
            report("Ruler not found", ServeKing);
        }
        else if (ruler.CurrentKingdomId != npc.CurrentKingdomId)
        {
            report("Ruler in different kingdom", ServeKing);
        }
        else if (npc.Serves(npc))
        {
            report(NameOf(npc) + " is in a circle of rulers", ServeKing);
        }
    }

    private static void CheckTitles(VeyrandNpc npc, Action<string, Action> report)
    {
        var titles = npc.GetListJobs();
        if (titles.Count == 0)
        {
            report("Job not found", npc.AddCourtisanJob);
        }

        foreach (var title in titles.Where(title => title.KingdomId != npc.CurrentKingdomId).ToList())
        {
            report("Job in different kingdom", () => title.ChangeKingdom(npc.CurrentKingdomId));
        }
    }

    private void CheckLands(Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        foreach (var kingdom in World.GetListCurrentKingdoms())
        {
            var king = characters.GetKingdomKing(kingdom.Id);
            if (king == null)
            {
                report("King not found: " + kingdom.Name, null);
                continue;
            }

            foreach (var province in World.GetProvincesInKingdom(kingdom))
            {
                CheckProvince(kingdom, king, province, report);
            }
        }
    }

    private static void CheckProvince(VeyrandKingdom kingdom, VeyrandNpc king, VeyrandProvince province, Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        void GiveToKing(JobType type, VeyrandCounty county) => king.StartJob(new VeyrandNpcJob
        {
            KingdomId = kingdom.Id,
            Type = type,
            ProvinceId = province.MapProvinceId,
            CountyId = county?.Id,
            IsRuling = true,
        });

        var dukes = characters.GetProvinceRulers(province.MapProvinceId);
        if (!dukes.Any())
        {
            report($"Province ruler of {province.Name} not found anymore", () => GiveToKing(JobType.Duke, null));
        }

        foreach (var duke in dukes.Skip(1))
        {
            report("Multiple rulers of " + province.Name, () => duke.RemoveJob(duke.GetDukeJobForProvince(province)));
        }

        if (dukes.FirstOrDefault() is { } ruler && ruler.CurrentKingdomId != kingdom.Id)
        {
            var finding =
                $"Duke {NameOf(ruler)} is living in {ruler.CurrentKingdomId} -  a different kingdom from his province {province.Name} (in {kingdom.Name})";
            report(finding, () =>
            {
                ruler.RemoveJob(ruler.GetDukeJobForProvince(province));
                GiveToKing(JobType.Duke, null);
                characters.ChangeProvinceRulerAndSubjects(king, province, kingdom.Id, kingdom.Id, true);
            });
        }

        foreach (var county in province.ListCounties)
        {
            if (characters.GetCountyRuler(kingdom.Id, county, false, false) == null)
            {
                report("County ruler not found anymore", () => GiveToKing(JobType.Count, county));
            }
        }
    }

    private static string NameOf(VeyrandNpc npc) => npc.GetDisplayName(false, false, false);
}
