/*
 * Decides where a character belongs: his kingdom, his overlord, his faith, and what it takes to
 * win his favour. Moves and new overlords go through ChangeCurrentKingdom and SetNewRuler, which
 * keep the engine's kingdom index and the chain of rulers in order. That chain runs upward through
 * RulerId; Serves walks it, and FreeIfBelow uses the answer to prevent a circle. The opinion
 * methods build on each other: ImproveOpinion applies the bonus and credits the cost that the
 * getters work out.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    // An older game may hold a circle of rulers, which has no end.
    private const int LongestWayUp = 64;

    /// <param name="isFounding">Whether the kingdom is born by this very move.</param>
    public void ChangeCurrentKingdom(VeyrandKingdom newKingdom, bool canChangeCourtisanJob, bool isFounding = false)
    {
        // Kept before it is overwritten, since the last step compares it with the new kingdom.
        var oldKingdomId = CurrentKingdomId;
        CurrentKingdomId = newKingdom.Id;
        KingdomCulture = newKingdom.Culture;
        VeyrandCharacterEngine.Instance.InvalidateMapCacheKingdomAndNpc(this, oldKingdomId, newKingdom.Id);
        AddNpcHistory("change_kingdom", VeyrandHistoryFeat.HistoryFeatType.ChangeKingdom, null);
        if (canChangeCourtisanJob && GetHighestJob() is { Type: VeyrandNpcJob.JobType.Courtisan } courtisanJob)
        {
            courtisanJob.ChangeKingdom(newKingdom.Id);
        }

        // The first kingdom a character enters counts as his place of birth when none is set.
        if (string.IsNullOrEmpty(BirthKingdomId))
        {
            BirthKingdomId = newKingdom.Id;
        }

        // A first placement, or a move to the kingdom he is already in, is not reported as a move.
        if (!string.IsNullOrEmpty(oldKingdomId) && oldKingdomId != newKingdom.Id)
        {
            TurnsOfLife.OnMoved(this, oldKingdomId, newKingdom, isFounding);
        }
    }

    public void SetNewRuler(string rulerId)
    {
        if (rulerId == Id)
        {
            Logger.LogError(GetDisplayName(false, true, false) + " is trying to become his own ruler with id " + Id + " vs ruler " + rulerId);
            return;
        }

        // A king who can rule has nobody above him, but a null or empty id passes, as it only
        // removes an overlord.
        if (!string.IsNullOrEmpty(rulerId) && GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King } && CanRule())
        {
            Logger.LogError("King " + GetDisplayName(false, true, false) + " has a new ruler and it's wrong: " + rulerId);
            return;
        }

        // Must come before the assignment, because it reads the present RulerId to find who takes
        // over. If B serves A and A serves K, making B the ruler of A first puts B under K, which
        // gives A, B, K from the bottom up.
        FreeIfBelow(VeyrandCharacterEngine.Instance.GetNpcById(rulerId));
        RulerId = rulerId;
    }

    /// <summary>True when the way up from this character, ruler by ruler, comes to the other one.</summary>
    public bool Serves(VeyrandNpc other)
    {
        var ruler = this;
        for (var steps = 0; steps < LongestWayUp && ruler != null; steps++)
        {
            // The character himself is not tested, only those above him. An overlord who can't be
            // found ends the walk with false.
            if (ruler.RulerId == other.Id)
            {
                return true;
            }

            ruler = VeyrandCharacterEngine.Instance.GetNpcById(ruler.RulerId);
        }

        return false;
    }

    public void ConvertToReligion(string religionId)
    {
        CurrentReligionId = religionId;
        SacredPoints = 0;
    }

    public void AddSacredPoints(int bonus) => SacredPoints += bonus;

    public void AddImprisonableNpc(VeyrandNpc npc)
    {
        ListImprisonableNpcs ??= [];
        ListImprisonableNpcs.Add(npc.Id);
    }

    /// <summary>The gold it takes to win this character over.</summary>
    public int GetImproveOpinionCost(VeyrandKingdom kingdom)
    {
        var cost = 10 * GetWeeklyIncome(kingdom);
        // The first matching arm counts, so 95 adds 25 and not 10, and 30 to 70 changes nothing.
        // With a weekly income of 3, greed of 95 and no high title, the cost is 55, or 165 for a
        // religious character.
        cost += GreedynessFactor switch
        {
            > 90 => 25,
            > 70 => 10,
            < 10 => -25,
            < 30 => -10,
            _ => 0,
        };
        // Compares by the order of the JobType values, so reordering them changes who has this
        // minimum.
        if (GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count)
        {
            cost = Math.Max(cost, 40);
        }

        if (IsReligiousNpc)
        {
            cost *= 3;
        }

        return Math.Clamp(cost, 10, 500);
    }

    /// <summary>How much the opinion of the buyer rises; 0 while it cannot be improved.</summary>
    public int GetImproveOpinionBonus(VeyrandNpc secondNpc)
    {
        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(this, secondNpc, true);
        if (relationship == null || !relationship.CanBeImproved)
        {
            return 0;
        }

        // The further the opinion is from 0 either way, the less it moves: a level of 60 or -60
        // gives 10, a level of 0 gives 25. A buyer of higher rank adds 5 for each step, one of
        // lower rank loses nothing.
        var bonus = secondNpc.AttributeDiplomacy
            + (100 - Math.Abs(relationship.RelationshipLevel)) / 4
            + 5 * Math.Max(0, secondNpc.GetTitleRank() - GetTitleRank())
            + VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(secondNpc, VeyrandDynastySkill.DynastySkillSubtype.DiplomacyOpinion);
        if (IsRelatedWithNpc(secondNpc, false, false))
        {
            bonus += 7;
        }

        if (!IsPlayer && secondNpc.HasTraitTraitor)
        {
            bonus -= 7;
        }

        return Math.Max(bonus, 5);
    }

    /// <summary>What is left of the bonus where the opinion is nearly as good as can be.</summary>
    public int GetOpinionGain(VeyrandNpc secondNpc) => Math.Min(
        GetImproveOpinionBonus(secondNpc),
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(this, secondNpc, true)?.MissingOpinion ?? 0);

    public void ImproveOpinion(
        VeyrandNpc secondNpc, VeyrandKingdom kingdom, bool isNegative, VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        // Taken before the change, since the bonus depends on the level that is about to move.
        var bonus = GetImproveOpinionBonus(secondNpc);
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            this, secondNpc, true, isNegative ? -bonus : bonus, true, "ImproveOpinion", changeReason);
        if (!IsPlayer)
        {
            ChangeGold(GetImproveOpinionCost(kingdom), "improve_opinion");
        }
    }

    /// <summary>Whoever is to rule this character and serves him today first takes his place: nobody is his ruler's ruler.</summary>
    private void FreeIfBelow(VeyrandNpc newRuler)
    {
        if (newRuler?.Serves(this) != true)
        {
            return;
        }

        var characters = VeyrandCharacterEngine.Instance;
        // His own overlord is tried first, then the king of the kingdom. Either must be alive,
        // live there and not serve this character, or a new circle would arise; if neither fits,
        // the new ruler has no overlord.
        newRuler.RulerId = new[] { characters.GetNpcById(RulerId), characters.GetKingdomKing(newRuler.CurrentKingdomId) }
            .FirstOrDefault(above => above is { IsDead: false } && above.CurrentKingdomId == newRuler.CurrentKingdomId &&
                above != this && above != newRuler && !above.Serves(this))?.Id;
    }
}
