using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdom
{
    private const int DaysBetweenLaws = 1825;
    private const int VotesOfADuke = 3;
    private const int VotesPerProvince = 4;
    private const int OpinionLostByBadLaw = -15;
    private const string AchievementDukesSilenced = "6460E4A";
    private const string AchievementHeavyTaxes = "8D9036A";
    private const string AchievementFullAuthority = "7D685A4";

    public int LastLawTotalVotesAgainst => LastLawTotalVotes - LastLawTotalVotesInFavor;

    public int DayForNextLawChange => DayOfLastLawChange + DaysBetweenLaws;

    public bool IsProposingNewLaw() => ProposedAuthority.HasValue
        || ProposedTaxLevel.HasValue
        || ProposedInheritanceRule.HasValue
        || ProposedLawReplacementAdvisor.HasValue
        || ProposedLawForeignMarriage.HasValue
        || ProposedLawDuels.HasValue
        || ProposedLawDukesProposeLaws.HasValue
        || ProposedCastleUpkeepLaw.HasValue
        || GetLaws().IsProposingNewLaw();

    public bool CanEnactNewLaw(int currentDay) => DayOfLastLawChange < 0 || currentDay >= DayForNextLawChange;

    /// <summary>Counts the voices of the realm's lords for the proposed law. It passes with half of them, or by force.</summary>
    public void VoteOnNewLaw(VeyrandWorld world, bool forceEnaction)
    {
        if (!IsProposingNewLaw())
        {
            return;
        }

        var king = GetKing();
        var provinces = world.ReadProvinces(Id);
        var countiesCount = 0;
        for (var i = 0; i < provinces.Count; i++)
        {
            countiesCount += provinces[i].ListCounties.Count;
        }

        var listRulingNpcs = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Id);
        var isBadLaw = ProposedLawDukesProposeLaws == LawGenericChoices.Forbidden;
        var votesInFavor = 0;
        foreach (var npc in listRulingNpcs)
        {
            if (IsNpcVotingForNewLaw(king, npc, isBadLaw))
            {
                votesInFavor += CountVotes(npc, provinces.Count);
            }
        }

        LastLawTotalVotes = countiesCount + VotesPerProvince * provinces.Count;
        LastLawTotalVotesInFavor = votesInFavor;
        if (votesInFavor >= LastLawTotalVotes / 2 || forceEnaction)
        {
            OnLawPassed(king, listRulingNpcs, world.CurrenDayIndex);
            return;
        }

        numberOfVotesOnProposedLaw++;
        if (numberOfVotesOnProposedLaw > MAX_VOTES_ON_NEW_LAW)
        {
            CancelProposedLaw();
            if (king is { IsPlayer: true })
            {
                RaiseEvent(VeyrandTriggerEvent.TriggerEvent.LawVoteExpired);
            }
        }
    }

    public bool IsNpcVotingForNewLaw(VeyrandNpc king, VeyrandNpc npc, bool isBadLaw)
    {
        if (npc.IsPlayer || npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            return true;
        }

        if (king == null)
        {
            return false;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(king, npc, false);
        return relationship != null && relationship.RelationshipLevel > (isBadLaw ? 50 : 20);
    }

    /// <summary>The proposed law becomes the law of the land. Lords who lose by it resent their king.</summary>
    public void OnLawPassed(VeyrandNpc king, List<VeyrandNpc> listRulingNpcs, int currentDay)
    {
        if (king is { IsPlayer: true })
        {
            RaiseEvent(VeyrandTriggerEvent.TriggerEvent.LawPassed);
        }

        if (ApplyProposedLaw() && king != null)
        {
            foreach (var npc in listRulingNpcs)
            {
                if (npc != king)
                {
                    VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                        npc, king, true, OpinionLostByBadLaw, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Law);
                }
            }
        }

        LastLawTotalVotes = 0;
        LastLawTotalVotesInFavor = 0;
        DayOfLastLawChange = currentDay;
        numberOfVotesOnProposedLaw = 0;
        if (king is { IsPlayer: true })
        {
            if (KingdomTaxLevel > VeyrandCounty.TaxLevels.Medium)
            {
                VeyrandGameEngine.Instance.UnlockAchievement(AchievementHeavyTaxes);
            }

            if (Authority > RoyalAuthority.Medium)
            {
                VeyrandGameEngine.Instance.UnlockAchievement(AchievementFullAuthority);
            }
        }
    }

    public void CancelProposedLaw()
    {
        ProposedAuthority = null;
        ProposedTaxLevel = null;
        ProposedInheritanceRule = null;
        ProposedLawReplacementAdvisor = null;
        ProposedLawForeignMarriage = null;
        ProposedLawDuels = null;
        ProposedLawDukesProposeLaws = null;
        ProposedCastleUpkeepLaw = null;
        GetLaws().CancelProposedLaw();
        numberOfVotesOnProposedLaw = 0;
    }

    /// <summary>The proposal in the player's words, or null when there is none.</summary>
    public string GetCurrentProposedLawLabel(IStringProvider stringProvider)
    {
        if (ProposedAuthority is { } authority)
        {
            return FormatLawLabel(stringProvider, "laws_authority_levels", (int)authority, "laws_authority");
        }

        if (ProposedTaxLevel is { } taxLevel)
        {
            return FormatLawLabel(stringProvider, "tax_levels", (int)taxLevel, "county_tax_level");
        }

        if (ProposedInheritanceRule is { } inheritanceRule)
        {
            return FormatLawLabel(stringProvider, "laws_inheritance_levels", (int)inheritanceRule, "laws_inheritance");
        }

        if (ProposedLawReplacementAdvisor is { } replacementAdvisor)
        {
            return FormatLawLabel(stringProvider, "laws_generic_choices", (int)replacementAdvisor, "laws_replace_advisor");
        }

        if (ProposedLawForeignMarriage is { } foreignMarriage)
        {
            return FormatLawLabel(stringProvider, "laws_generic_choices", (int)foreignMarriage, "laws_foreign_marriage");
        }

        if (ProposedLawDuels is { } duels)
        {
            return FormatLawLabel(stringProvider, "laws_duels_levels", (int)duels, "laws_duels");
        }

        if (ProposedLawDukesProposeLaws is { } dukesProposeLaws)
        {
            return FormatLawLabel(stringProvider, "laws_generic_choices", (int)dukesProposeLaws, "laws_duke_propose_laws");
        }

        if (ProposedCastleUpkeepLaw is { } castleUpkeep)
        {
            return FormatLawLabel(stringProvider, "laws_castles_upkeep", (int)castleUpkeep, "laws_castles_upkeep");
        }

        return GetLaws().GetCurrentProposedLawLabel(stringProvider);
    }

    public string FormatLawLabel(IStringProvider stringProvider, string lawChoicesArrayKey, int proposedLawIndex, string lawNameResKey)
    {
        var choices = stringProvider.GetStringArray(lawChoicesArrayKey);
        var choice = proposedLawIndex >= 0 && proposedLawIndex < choices.Length ? choices[proposedLawIndex] : "";
        return stringProvider.GetString("laws_change_in_progress_formatter", choice.Bold(), stringProvider.GetString(lawNameResKey).Bold());
    }

    /// <summary>The highest tax that the kingdom's learning knows how to collect.</summary>
    public VeyrandCounty.TaxLevels GetMaxTaxLevelFromTechnologies()
    {
        if (!HasTechnology(VeyrandTechnology.TechnologySubtype.EconomyTaxMedium))
        {
            return VeyrandCounty.TaxLevels.Low;
        }

        return HasTechnology(VeyrandTechnology.TechnologySubtype.EconomyTaxHigh) ? VeyrandCounty.TaxLevels.High : VeyrandCounty.TaxLevels.Medium;
    }

    private static int CountVotes(VeyrandNpc npc, int provincesCount)
    {
        var votes = 0;
        foreach (var job in npc.ListJobs)
        {
            votes += job.Type switch
            {
                VeyrandNpcJob.JobType.King => provincesCount,
                VeyrandNpcJob.JobType.Duke => VotesOfADuke,
                _ => 1,
            };
        }

        return votes;
    }

    private static void RaiseEvent(VeyrandTriggerEvent.TriggerEvent trigger)
    {
        VeyrandGameEngine.Instance.TriggerEvent(trigger, [], 0, 0);
    }

    /// <summary>Puts the first pending proposal into force; true when it displeases the lords.</summary>
    private bool ApplyProposedLaw()
    {
        if (ProposedAuthority is { } authority)
        {
            var isHarsher = authority > Authority;
            Authority = authority;
            ProposedAuthority = null;
            return isHarsher;
        }

        if (ProposedTaxLevel is { } taxLevel)
        {
            var isHarsher = taxLevel > KingdomTaxLevel;
            KingdomTaxLevel = taxLevel;
            ProposedTaxLevel = null;
            return isHarsher;
        }

        if (ProposedInheritanceRule is { } inheritanceRule)
        {
            KingdomInheritanceRule = inheritanceRule;
            ProposedInheritanceRule = null;
            return false;
        }

        if (ProposedLawReplacementAdvisor is { } replacementAdvisor)
        {
            KingdomLawReplacementAdvisor = replacementAdvisor;
            ProposedLawReplacementAdvisor = null;
            return replacementAdvisor == LawGenericChoices.Forbidden;
        }

        if (ProposedLawForeignMarriage is { } foreignMarriage)
        {
            KingdomLawForeignMarriage = foreignMarriage;
            ProposedLawForeignMarriage = null;
            return false;
        }

        if (ProposedLawDuels is { } duels)
        {
            KingdomLawDuels = duels;
            ProposedLawDuels = null;
            return false;
        }

        if (ProposedLawDukesProposeLaws is { } dukesProposeLaws)
        {
            KingdomLawDukesProposeLaws = dukesProposeLaws;
            ProposedLawDukesProposeLaws = null;
            if (dukesProposeLaws != LawGenericChoices.Forbidden)
            {
                return false;
            }

            if (GetKing() is { IsPlayer: true })
            {
                VeyrandGameEngine.Instance.UnlockAchievement(AchievementDukesSilenced);
            }

            return true;
        }

        if (ProposedCastleUpkeepLaw is { } castleUpkeep)
        {
            LawCastleUpkeepByKing = castleUpkeep;
            ProposedCastleUpkeepLaw = null;
            return castleUpkeep == LawGenericChoices.Forbidden;
        }

        return GetLaws().OnLawPassed();
    }

    private bool HasTechnology(VeyrandTechnology.TechnologySubtype subtype) =>
        VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(GetTechnologies(), subtype);
}
