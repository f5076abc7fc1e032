/*
 * Takes a kingdom's law from proposal through vote to enactment, and answers what the laws in
 * force allow. A king enters by ProposeLaw and the dukes by ProposeLawOfDukes; both run their
 * checks and end in PutToTheVote, and neither adds a second proposal while one is waiting.
 * VoteOnNewLaw weighs the lords' votes against a total taken from the land, then passes the law
 * through OnLawPassed or, after too many failed counts, drops it through CancelProposedLaw. The
 * proposal is read and written through KingdomLaw, while the vote totals, the failed counts and
 * the day of the last change are kept on the kingdom.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdom
{
    /// <summary>
    /// The new heir gains this much and a living former heir is charged the same amount.
    /// </summary>
    public const int OPINION_OF_HEIR = 25;

    public const int YearsBetweenLaws = 5;
    public const int VotesOfADuke = 3;
    public const int OpinionLostByBadLaw = -15;

    /// <summary>
    /// 5 * 365 = 1825 days, with no leap days.
    /// </summary>
    private const int DaysBetweenLaws = YearsBetweenLaws * 365;
    /// <summary>
    /// Matches CountVotes, where each province is worth 3 votes to a duke and 1 to the king; change
    /// these numbers together.
    /// </summary>
    private const int VotesPerProvince = 4;

    /// <summary>
    /// The total comes from counties and provinces and not from voters, so a seat whose vote nobody
    /// cast counts as against.
    /// </summary>
    public int LastLawTotalVotesAgainst => LastLawTotalVotes - LastLawTotalVotesInFavor;

    /// <summary>
    /// A law passed on day 400 opens the way for the next from day 2225 on.
    /// </summary>
    public int DayForNextLawChange => DayOfLastLawChange + DaysBetweenLaws;

    public bool IsProposingNewLaw() => GetPendingLaw() != null;

    /// <summary>Whether the proposal asks so much of the lords that only the king's true friends vote for it.</summary>
    public bool IsProposingBadLaw() => GetPendingLaw() is { IsHardToPass: true } law && law.GetProposal(this) > law.GetOption(this);

    /// <summary>
    /// A negative day of last change means that no wait applies. The wait is checked when a law is
    /// proposed, not again when it is voted on.
    /// </summary>
    public bool CanEnactNewLaw(int currentDay) => DayOfLastLawChange < 0 || currentDay >= DayForNextLawChange;

    /// <summary>What keeps this person from proposing any law today.</summary>
    public LawRefusal GetLawRefusal(VeyrandNpc proposer, int currentDay) =>
        proposer.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King || proposer.CurrentKingdomId != Id ? LawRefusal.OnlyTheKing
        : !CanEnactNewLaw(currentDay) ? LawRefusal.TooSoon
        : LawRefusal.None;

    /// <summary>A king puts a law before his lords, or hears why he can't.</summary>
    public LawRefusal ProposeLaw(VeyrandWorld world, VeyrandNpc proposer, KingdomLaw law, int option)
    {
        var refusal = GetProposalRefusal(world, proposer, law, option);
        if (refusal == LawRefusal.None)
        {
            PutToTheVote(world, law, option);
        }

        return refusal;
    }

    /// <summary>Why this change of a law can't be put to the vote today.</summary>
    public LawRefusal GetProposalRefusal(VeyrandWorld world, VeyrandNpc proposer, KingdomLaw law, int option)
    {
        // The person and the waiting time come first, so OnlyTheKing and TooSoon win over any
        // reason that lies in the law itself.
        var refusal = GetLawRefusal(proposer, world.CurrenDayIndex);
        if (refusal != LawRefusal.None)
        {
            return refusal;
        }

        // Refusing while another proposal waits keeps a single one pending, which GetPendingLaw
        // relies on when it returns the first it finds.
        if (IsProposingNewLaw() || option == law.GetOption(this) || !law.IsKnownIn(this))
        {
            return LawRefusal.NothingToChange;
        }

        return law.IsUnderstoodIn(this, option) ? LawRefusal.None : LawRefusal.Technology;
    }

    /// <summary>The dukes put one of their wishes to the vote, where the law lets them. They ask for less, so no scholar has to help.</summary>
    public bool ProposeLawOfDukes(VeyrandWorld world, KingdomLaw law)
    {
        var wishes = law.GetWishesOfDukes(law.GetOption(this));
        // The last test also keeps Sample below from being called on an empty array.
        if (KingdomLawDukesProposeLaws == LawGenericChoices.Forbidden || IsProposingNewLaw() || !CanEnactNewLaw(world.CurrenDayIndex) || wishes.Length == 0)
        {
            return false;
        }

        PutToTheVote(world, law, wishes.Sample());
        return true;
    }

    /// <summary>Counts the voices of the realm's lords for the proposed law. It passes with half of them, or by force.</summary>
    public void VoteOnNewLaw(VeyrandWorld world, bool forceEnaction)
    {
        // Without a proposal even forceEnaction does nothing.
        if (!IsProposingNewLaw())
        {
            return;
        }

        // May be null: then only a player among the lords, or someone whose highest job is King,
        // votes in favour.
        var king = GetKing();
        var provinces = world.ReadProvinces(Id);
        var countiesCount = 0;
        for (var i = 0; i < provinces.Count; i++)
        {
            countiesCount += provinces[i].ListCounties.Count;
        }

        var listRulingNpcs = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Id);
        // Worked out once before the loop, since it is the same for every voter.
        var isBadLaw = IsProposingBadLaw();
        var votesInFavor = 0;
        foreach (var npc in listRulingNpcs)
        {
            if (IsNpcVotingForNewLaw(king, npc, isBadLaw))
            {
                votesInFavor += CountVotes(npc, provinces.Count);
            }
        }

        // 3 provinces with 10 counties give 10 + 4 * 3 = 22 votes, so 11 in favour are enough. The
        // half is rounded down: of 23 votes, 11 also pass.
        LastLawTotalVotes = countiesCount + VotesPerProvince * provinces.Count;
        LastLawTotalVotesInFavor = votesInFavor;
        if (votesInFavor >= LastLawTotalVotes / 2 || forceEnaction)
        {
            OnLawPassed(king, listRulingNpcs, world.CurrenDayIndex, isSigned: forceEnaction);
            return;
        }

        // Only failed counts get here. The proposal outlives MAX_VOTES_ON_NEW_LAW of them and
        // falls with the next one.
        numberOfVotesOnProposedLaw++;
        if (numberOfVotesOnProposedLaw > MAX_VOTES_ON_NEW_LAW)
        {
            if (king is { IsPlayer: true })
            {
                // Must come before the cancelling, because the report names the law from the
                // pending proposal.
                ReportOnProposedLaw(VeyrandTriggerEvent.TriggerEvent.LawVoteExpired);
            }

            CancelProposedLaw();
        }
    }

    public bool IsNpcVotingForNewLaw(VeyrandNpc king, VeyrandNpc npc, bool isBadLaw)
    {
        // The player and the king vote in favour whatever the relationship, even when king is
        // null.
        if (npc.IsPlayer || npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            return true;
        }

        if (king == null)
        {
            return false;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(king, npc, false);
        // The limit itself is not enough: a lord at exactly 20 votes against an ordinary law, and
        // one at 50 against a bad one. No known relationship also means no.
        return relationship != null && relationship.RelationshipLevel > (isBadLaw ? 50 : 20);
    }

    /// <summary>The proposed law becomes the law of the land. Lords who lose by it resent their king.</summary>
    public void OnLawPassed(VeyrandNpc king, List<VeyrandNpc> listRulingNpcs, int currentDay, bool isSigned = false)
    {
        // The report reads the pending proposal for its text, so it is sent before Enact is
        // called. The pattern also skips a null king.
        if (king is { IsPlayer: true })
        {
            ReportOnProposedLaw(
                VeyrandTriggerEvent.TriggerEvent.LawPassed,
                isSigned ? VeyrandTriggerEvent.EventCase.SignedWithoutVote : VeyrandTriggerEvent.EventCase.None);
        }

        // Opinions drop only when Enact returns true; with no pending law the comparison is false
        // and nobody is upset.
        if (GetPendingLaw()?.Enact(this) == true && king != null)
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

        // Clears the count that VoteOnNewLaw has just stored, so totals stay readable only after a
        // failed vote.
        LastLawTotalVotes = 0;
        LastLawTotalVotesInFavor = 0;
        // Starts the wait that CanEnactNewLaw measures, for king and dukes alike.
        DayOfLastLawChange = currentDay;
        numberOfVotesOnProposedLaw = 0;
        if (king is { IsPlayer: true })
        {
            // Runs after Enact so that GetOption is asked about the new state. It goes through all
            // laws, not just the one that passed, and a higher option than the required one also
            // counts.
            foreach (var law in KingdomLaw.All)
            {
                if (law.Achievement is { } achievement && law.GetOption(this) >= achievement.Option)
                {
                    VeyrandGameEngine.Instance.UnlockAchievement(achievement.Id);
                }
            }
        }
    }

    /// <summary>
    /// Leaves DayOfLastLawChange alone, so a dropped proposal starts no new wait, and keeps the
    /// totals of the last count.
    /// </summary>
    public void CancelProposedLaw()
    {
        foreach (var law in KingdomLaw.All)
        {
            law.SetProposal(this, null);
        }

        numberOfVotesOnProposedLaw = 0;
    }

    /// <summary>The proposal in the player's words, or null when there is none.</summary>
    public string GetCurrentProposedLawLabel(IStringProvider stringProvider) =>
        GetPendingLaw() is { } law ? law.GetProposalLabel(stringProvider, law.GetProposal(this).Value) : null;

    /// <summary>The proposal as a story names it, within a sentence.</summary>
    public string DescribeProposedLaw(IStringProvider stringProvider) =>
        GetPendingLaw() is { } law ? law.DescribeOption(stringProvider, law.GetProposal(this).Value) : "";

    public string FormatLawLabel(IStringProvider stringProvider, string lawChoicesArrayKey, int proposedLawIndex, string lawNameResKey) =>
        KingdomLaw.FormatLabel(stringProvider, lawChoicesArrayKey, proposedLawIndex, lawNameResKey);

    /// <summary>The highest tax that the kingdom's learning knows how to collect.</summary>
    public VeyrandCounty.TaxLevels GetMaxTaxLevelFromTechnologies()
    {
        // The medium technology is needed first: a kingdom with only the high one still gets Low.
        if (!HasTechnology(VeyrandTechnology.TechnologySubtype.EconomyTaxMedium))
        {
            return VeyrandCounty.TaxLevels.Low;
        }

        return HasTechnology(VeyrandTechnology.TechnologySubtype.EconomyTaxHigh) ? VeyrandCounty.TaxLevels.High : VeyrandCounty.TaxLevels.Medium;
    }

    public bool AllowsDuels() => KingdomLawDuels != LawDuels.Forbidden;

    /// <summary>The law on monuments is for the lords; a king builds as he likes.</summary>
    public bool AllowsMonumentsOf(VeyrandNpc builder) =>
        GetLaws().LawAllowsMonumentsForAll != LawGenericChoices.Forbidden || builder.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.King;

    /// <summary>Where the law lets a king choose his heir, he chooses among his children who can rule.</summary>
    public bool CanDesignateHeir(VeyrandNpc king, VeyrandNpc heir) =>
        KingdomInheritanceRule == InheritanceRule.DesignatedHeir
        && king.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
        && heir.IsChildrenOf(king)
        && heir.CheckForCompleteCanRule();

    /// <summary>The king names who shall follow him; the one named before is disappointed.</summary>
    public bool DesignateHeir(VeyrandNpc king, VeyrandNpc heir)
    {
        if (!CanDesignateHeir(king, heir))
        {
            return false;
        }

        var characters = VeyrandCharacterEngine.Instance;
        // Looked up through the old DesignatedHeirId, which is why the id is overwritten only at
        // the end. A dead or unknown former heir is passed over.
        if (characters.GetNpcById(DesignatedHeirId) is { IsDead: false } formerHeir)
        {
            characters.ChangeRelationshipBetweenNpcs(
                king, formerHeir, false, -OPINION_OF_HEIR, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        characters.ChangeRelationshipBetweenNpcs(
            king, heir, true, OPINION_OF_HEIR, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        DesignatedHeirId = heir.Id;
        return true;
    }

    /// <summary>
    /// Adds up all jobs of one person: a king of 5 provinces who is also duke once and holds one
    /// lesser job has 5 + 3 + 1 = 9 votes.
    /// </summary>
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

    /// <summary>
    /// Call it while the proposal is still pending; otherwise the name of the law is an empty
    /// string.
    /// </summary>
    private void ReportOnProposedLaw(VeyrandTriggerEvent.TriggerEvent trigger, VeyrandTriggerEvent.EventCase eventCase = default)
    {
        var parameters = new Dictionary<string, object>
        {
            ["{{LAW}}"] = DescribeProposedLaw(TranslationService.Instance),
            [VeyrandTriggerEvent.CONST_KEY_CASE] = eventCase,
        };
        VeyrandGameEngine.Instance.TriggerEvent(trigger, parameters, 0, 0);
    }

    /// <summary>
    /// Returns the first law in the order of KingdomLaw.All that has a proposal, or null.
    /// </summary>
    private KingdomLaw GetPendingLaw()
    {
        foreach (var law in KingdomLaw.All)
        {
            if (law.GetProposal(this) != null)
            {
                return law;
            }
        }

        return null;
    }

    /// <summary>
    /// Checks nothing itself, so callers must have ruled out another pending law. The old totals
    /// are wiped here, but the number of failed counts is reset only on passing or cancelling.
    /// </summary>
    private void PutToTheVote(VeyrandWorld world, KingdomLaw law, int option)
    {
        law.SetProposal(this, option);
        (LastLawTotalVotes, LastLawTotalVotesInFavor) = (0, 0);
        GetLaws().OnLawProposed(world);
    }

    private bool HasTechnology(VeyrandTechnology.TechnologySubtype subtype) =>
        VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(GetTechnologies(), subtype);
}
