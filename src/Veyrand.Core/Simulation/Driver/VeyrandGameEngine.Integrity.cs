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

        // Titles first: they decide who serves whom.
        CheckTitles(Report);
        CheckLands(Report);
        CheckCharacters(Report);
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
            CheckSpouse(npc, report);
            CheckParents(npc, report);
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

        if (!npc.IsFemale() && !npc.CanStayPairedWith(spouse))
        {
            report($"{NameOf(npc)} and {NameOf(spouse)} may not marry each other", VeyrandCharacterEngine.Instance.AnnulForbiddenBonds);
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

    private static void CheckParents(VeyrandNpc npc, Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        if (characters.GetNpcById(npc.FatherId) is { } father && characters.GetNpcById(npc.MotherId) is { } mother && father.IsCloseKinOf(mother))
        {
            report($"The parents of {NameOf(npc)} are close kin", null);
        }
    }

    private static void CheckRuler(VeyrandNpc npc, Action<string, Action> report)
    {
        var characters = VeyrandCharacterEngine.Instance;
        if (characters.HasRightfulLord(npc))
        {
            return;
        }

        var ruler = characters.GetNpcById(npc.RulerId);
        var finding = ruler switch
        {
            _ when npc == characters.GetKingdomKing(npc.CurrentKingdomId) => "King has a ruler assigned: " + npc.RulerId,
            null or { IsDead: true } => "Ruler not found",
            _ when ruler.CurrentKingdomId != npc.CurrentKingdomId => "Ruler in different kingdom",
            _ => $"{NameOf(npc)} serves {NameOf(ruler)}, who has no land",
        };
        report(finding, () => characters.SettleAllegiance(npc));
    }

    private void CheckTitles(Action<string, Action> report)
    {
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => !npc.IsDead).ToList())
        {
            if (npc.GetListJobs().Count == 0)
            {
                report("Job not found", npc.AddCourtisanJob);
            }

            foreach (var title in npc.GetListJobs().ToList())
            {
                if (title.IsRuling && !HasLand(title))
                {
                    report($"{NameOf(npc)} is {title.Type} of a place that is not there", () => npc.RemoveJob(title));
                }
                else if (title.KingdomId != npc.CurrentKingdomId)
                {
                    report("Job in different kingdom", () => title.ChangeKingdom(npc.CurrentKingdomId));
                }
            }
        }
    }

    private bool HasLand(VeyrandNpcJob title) => title.Type switch
    {
        JobType.King => World.GetKingdomById(title.KingdomId) is { IsKingdomDead: false },
        JobType.Duke => World.GetProvinceById(title.ProvinceId) != null,
        JobType.Count => World.GetProvinceById(title.ProvinceId)?.GetCountyById(title.CountyId) != null,
        _ => true,
    };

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

            foreach (var pretender in characters.GetRulingNpcsInKingdom(kingdom.Id).Where(npc => npc != king))
            {
                if (pretender.GetHighestRulingJob() is { Type: JobType.King } crown)
                {
                    report("Multiple kings of " + kingdom.Name, () => pretender.RemoveJob(crown));
                }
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
            var holder = characters.GetCountyRuler(kingdom.Id, county, false, false);
            foreach (var count in characters.GetCountyRulers(county).Where(count => count != holder))
            {
                var title = count.ListJobs.Find(job => job.IsRuling && job.CountyId == county.Id);
                report($"{NameOf(count)} is a second count of {county.Name}", () => count.RemoveJob(title));
            }

            if (holder == null)
            {
                report("County ruler not found anymore", () => GiveToKing(JobType.Count, county));
            }
        }
    }

    private static string NameOf(VeyrandNpc npc) => npc.GetDisplayName(false, false, false);
}
