using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandTechEngine
{
    private const int DaysPerResearchStep = 7;
    private const int DaysPerCultureBonus = 364;
    private const int ProvincesThatNeedCheaperFortresses = 10;

    // The last one opens Epic and Lumenor together.
    private static readonly RarityGate[] RarityGates =
    [
        new(VeyrandTechnology.TechnologyRarity.Uncommon, VeyrandTechnology.TechnologySubtype.LearningUncommonTech, Discount: 1),
        new(VeyrandTechnology.TechnologyRarity.Rare, VeyrandTechnology.TechnologySubtype.LearningRareTech, Discount: 0),
        new(VeyrandTechnology.TechnologyRarity.Epic, VeyrandTechnology.TechnologySubtype.LearningEpicTech, Discount: 0),
    ];

    /// <summary>The weekly step of every kingdom's research.</summary>
    public void OnDayPassed(int dayIndex)
    {
        if (dayIndex % DaysPerResearchStep != 0)
        {
            return;
        }

        var world = GetWorld();
        var playerNpc = GetPlayerNpc();
        foreach (var kingdom in world.GetListCurrentKingdoms())
        {
            var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
            var technologies = kingdom.GetTechnologies();
            technologies.AddResearchProgress(GetResearchProgress(world, kingdom, king, dayIndex));
            foreach (var research in technologies.ListResearches.FindAll(research => research.IsFinished))
            {
                OnResearchFinished(kingdom, research, playerNpc, technologies);
            }

            technologies.ListResearches.RemoveAll(research => research.IsFinished);
            if (technologies.ListResearches.Count == 0 && king is not { IsPlayer: true })
            {
                StartRandomResearch(kingdom, technologies, king);
            }
        }
    }

    public void OnResearchFinished(VeyrandKingdom kingdom, VeyrandResearch research, VeyrandNpc playerNpc, VeyrandKingdomTechnologies kingdomTechnologies)
    {
        kingdomTechnologies.FinishResearch(research);
        var technology = GetTechnologyById(research.TechnologyId);
        if (technology == null)
        {
            return;
        }

        kingdom.OnResearchFinished(technology);
        if (playerNpc != null && playerNpc.CurrentKingdomId == kingdom.Id)
        {
            TellPlayerOfResearch(kingdom, technology, playerNpc);
        }
        else if (CanKingdomUpgradeToNextEra(kingdom))
        {
            VeyrandKingdomEngine.Instance.KingdomGoesToNextEra(GetWorld(), kingdom);
        }
    }

    public List<VeyrandTechnology> GetListUnlocksForTechnology(VeyrandTechnology technology) =>
        VeyrandTechnologyMetadatas.ListTechnologies.FindAll(other => other.HasDependency
            && other.IsTechEnabled()
            && (string.IsNullOrEmpty(other.DependencyTechId)
                ? other.DependencyTechSubtype == technology.Subtype
                : other.DependencyTechId == technology.Id));

    public List<VeyrandTechnology> GetListAvailableTechnologiesForKingdom(string kingdomId)
    {
        var kingdom = GetWorld().GetKingdomById(kingdomId);
        return kingdom == null ? [] : GetListAvailableTechnologiesPoolForKingdom(kingdom, kingdom.GetTechnologies());
    }

    /// <summary>The few technologies offered to a kingdom; free places are filled by chance.</summary>
    public List<VeyrandTechnology> GetListAvailableTechnologiesPoolForKingdom(VeyrandKingdom kingdom, VeyrandKingdomTechnologies kingdomTechnologies)
    {
        var pool = kingdomTechnologies.ListPoolAvailableTechnologies;

        // An older game may still offer what has since been taken out of play.
        pool.RemoveAll(id => GetTechnologyById(id)?.IsTechEnabled() == false);
        var places = GetPoolSize(kingdomTechnologies) - pool.Count;
        if (places > 0)
        {
            var candidates = GetListAllAvailableTechnologiesForKingdom(kingdom, kingdomTechnologies)
                .FindAll(technology => !pool.Contains(technology.Id));
            candidates.Shuffle();
            if (kingdom.ComputedProvincesCount >= ProvincesThatNeedCheaperFortresses)
            {
                var upkeep = candidates.Find(technology => technology.Subtype == VeyrandTechnology.TechnologySubtype.MilitaryFortressUpkeepUncommon);
                if (upkeep != null)
                {
                    candidates.Remove(upkeep);
                    candidates.Insert(0, upkeep);
                }
            }

            kingdomTechnologies.AddPoolAvailableTechnologies([.. candidates.Take(places)]);
        }

        return [.. pool.Select(GetTechnologyById).Where(technology => technology != null)];
    }

    public List<VeyrandTechnology> GetListAllAvailableTechnologiesForKingdom(VeyrandKingdom kingdom, VeyrandKingdomTechnologies kingdomTechnologies)
    {
        var highestRarity = GetHighestOfferedRarity(kingdomTechnologies);
        return VeyrandTechnologyMetadatas.ListTechnologies.FindAll(technology =>
            technology.IsTechEnabled()
            && technology.MinEra <= kingdom.CurrentEra
            && (technology.RequiredSpecificEra < 0 || technology.RequiredSpecificEra == kingdom.CurrentEra)
            && technology.Rarity <= highestRarity
            && !kingdomTechnologies.IsTechnologyUnlocked(technology.Id)
            && !kingdomTechnologies.IsResearchingTech(technology)
            && IsTechnologyUnlockable(kingdomTechnologies, technology));
    }

    /// <summary>Why the scholars do not propose a technology now, or that they do.</summary>
    public TechnologyOutlook GetOutlook(VeyrandKingdom kingdom, VeyrandTechnology technology)
    {
        var known = kingdom.GetTechnologies();
        if (known.IsTechnologyUnlocked(technology.Id))
        {
            return new(TechnologyOutlook.Stage.Known);
        }

        if (known.IsResearchingTech(technology) || known.ListPoolAvailableTechnologies.Contains(technology.Id))
        {
            return new(known.IsResearchingTech(technology) ? TechnologyOutlook.Stage.AtWork : TechnologyOutlook.Stage.Proposed);
        }

        if (technology.MinEra > kingdom.CurrentEra || (technology.RequiredSpecificEra >= 0 && technology.RequiredSpecificEra != kingdom.CurrentEra))
        {
            return new(TechnologyOutlook.Stage.NeedsLaterAge);
        }

        if (!IsTechnologyUnlockable(known, technology))
        {
            var first = string.IsNullOrEmpty(technology.DependencyTechId)
                ? GetTechnologyBySubtype(technology.DependencyTechSubtype)
                : GetTechnologyById(technology.DependencyTechId);
            return new(TechnologyOutlook.Stage.NeedsTechnology, first);
        }

        return RarityGates.Where(gate => gate.Opens <= technology.Rarity).Select(gate => GetGateObstacle(known, gate)).FirstOrDefault(gate => gate != null)
            ?? new(TechnologyOutlook.Stage.Waiting);
    }

    public void StartResearch(VeyrandNpc ruler, VeyrandKingdomTechnologies kingdomTechnologies, VeyrandTechnology technology)
    {
        if (kingdomTechnologies.IsResearchingTech(technology))
        {
            return;
        }

        var research = new VeyrandResearch(technology.Id, VeyrandTechnologyMetadatas.ListResearchDifficultyByRarity[(int)technology.Rarity]);
        var speedBonus = GetSkillBonus(ruler, VeyrandDynastySkill.DynastySkillSubtype.LearningTechSpeed);
        if (speedBonus > 0)
        {
            research.AddProgress(speedBonus * research.ScoreToReach / 100);
        }

        kingdomTechnologies.StartResearch(research);
    }

    /// <summary>How long the scholars of today would need at most: temples and skills make it shorter.</summary>
    public int EstimateWeeksOfResearch(VeyrandKingdom kingdom, int points)
    {
        var weekly = GetResearchProgress(GetWorld(), kingdom, VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id), DaysPerResearchStep);
        return (points + weekly - 1) / weekly;
    }

    public void AdvanceKingdomToTechnologyLevel(VeyrandKingdom kingdom, VeyrandTechnology.TechnologyRarity startingTechLevel)
    {
        var technologies = kingdom.GetTechnologies();
        foreach (var technology in VeyrandTechnologyMetadatas.ListTechnologies)
        {
            if (technology.Rarity < startingTechLevel)
            {
                technologies.listUnlockedTechnologies.Add(technology.Id);
            }
        }
    }

    private static int GetSkillBonus(VeyrandNpc npc, VeyrandDynastySkill.DynastySkillSubtype subtype) =>
        npc == null ? 0 : VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(npc, subtype);

    /// <summary>A kingdom between two kings goes on with the least progress there is.</summary>
    private static int GetResearchProgress(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc king, int dayIndex)
    {
        var progress = Math.Max(1, (king?.AttributeLearning ?? 0) - 1);
        var council = king?.GetAdvisorsCouncil();
        if (council != null)
        {
            progress = Math.Max(progress, council.GetAdvisorBonus(VeyrandAdvisorsCouncil.AdvisorType.Learning));
        }

        if (dayIndex % DaysPerCultureBonus == 0)
        {
            progress += GetCultureBonus(world, kingdom, king);
        }

        return kingdom.CurrentEra > 0 ? (int)(progress * (1 + (kingdom.CurrentEra * 10 / 100f))) : progress;
    }

    private static int GetCultureBonus(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc king)
    {
        var culture = world.GetAllCountiesInKingdom(kingdom.Id).Sum(county => county.LevelCulture);
        var bonus = (int)(culture * (1 + (GetSkillBonus(king, VeyrandDynastySkill.DynastySkillSubtype.LearningTemple) / 100f)));
        return bonus > 10 ? Math.Min(bonus / 2, 100) : bonus;
    }

    private void StartRandomResearch(VeyrandKingdom kingdom, VeyrandKingdomTechnologies technologies, VeyrandNpc king)
    {
        var technology = GetListAvailableTechnologiesPoolForKingdom(kingdom, technologies).Sample();
        if (technology == null)
        {
            Logger.Log("AI CANT FIND TECH TO RESEARCH");
            return;
        }

        StartResearch(king, technologies, technology);
    }

    private void TellPlayerOfResearch(VeyrandKingdom kingdom, VeyrandTechnology technology, VeyrandNpc playerNpc)
    {
        var name = technology.GetName();
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.ResearchComplete, playerNpc, kingdom.Id, text => text.Replace("TECH", name));
        var parameters = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_DISCOVERY] = name };
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TechResearchCompleted, parameters, 0);
        if (technology.IsTiedToArtefactFragment())
        {
            VeyrandArtefactsEngine.Instance.AddProgressToArtefactSearch((int)technology.Rarity);
        }
    }

    private int GetPoolSize(VeyrandKingdomTechnologies kingdomTechnologies)
    {
        var size = VeyrandTechnologyMetadatas.TechnologiesPoolSize;
        if (HasUnlockedTechnologyWithSubtype(kingdomTechnologies, VeyrandTechnology.TechnologySubtype.LearningFourthResearchSlotUncommon))
        {
            size++;
            if (HasUnlockedTechnologyWithSubtype(kingdomTechnologies, VeyrandTechnology.TechnologySubtype.LearningFifthResearchSlotEpic))
            {
                size++;
            }
        }

        return size;
    }

    private VeyrandTechnology.TechnologyRarity GetHighestOfferedRarity(VeyrandKingdomTechnologies kingdomTechnologies)
    {
        var closed = Array.Find(RarityGates, gate => GetGateObstacle(kingdomTechnologies, gate) != null);
        return closed == null ? VeyrandTechnology.TechnologyRarity.Lumenor : closed.Opens - 1;
    }

    private TechnologyOutlook GetGateObstacle(VeyrandKingdomTechnologies kingdomTechnologies, RarityGate gate)
    {
        if (!HasUnlockedTechnologyWithSubtype(kingdomTechnologies, gate.Key))
        {
            return new(TechnologyOutlook.Stage.NeedsTechnology, GetTechnologyBySubtype(gate.Key));
        }

        var needed = VeyrandTechnologyMetadatas.MinTechResearchToUnlockNextRarity - gate.Discount;
        var known = VeyrandTechnologyMetadatas.ListTechnologies.Count(technology =>
            technology.Rarity == gate.Opens - 1 && technology.IsTechEnabled() && kingdomTechnologies.IsTechnologyUnlocked(technology.Id));
        return known >= needed ? null : new(TechnologyOutlook.Stage.NeedsKnowledge, Known: known, Needed: needed);
    }

    /// <summary>A rarity opens with its key technology and enough knowledge of the one before.</summary>
    private sealed record RarityGate(VeyrandTechnology.TechnologyRarity Opens, VeyrandTechnology.TechnologySubtype Key, int Discount);
}
