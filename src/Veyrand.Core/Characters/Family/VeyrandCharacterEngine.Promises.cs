using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>Children who are promised to each other. Both stay in their parents' house, and wed when the younger one is eighteen.</content>
public partial class VeyrandCharacterEngine
{
    /// <summary>Holds the wedding of somebody who has turned eighteen today, and was promised to somebody who is grown too.</summary>
    public void WedOnBirthday(VeyrandNpc npc)
    {
        if (npc.Age != VeyrandNpc.AgeForLove || npc.GetWeddedSpouse() is not { IsDead: false } spouse)
        {
            return;
        }

        npc.BecomeSpouse(spouse);
        var (head, consort) = (npc.IsRuling() == spouse.IsRuling() ? npc.IsMale() : npc.IsRuling()) ? (npc, spouse) : (spouse, npc);
        var isAbroad = head.CurrentKingdomId != consort.CurrentKingdomId;
        if (isAbroad && VeyrandPrisonEngine.Instance.IsNpcImprisoned(consort, false))
        {
            Logger.Log(consort.GetDisplayName() + " is wed in prison and stays there");
        }
        else if (!consort.HasAnyRulingTitle())
        {
            JoinHouseholds(head, consort);
        }
        else if (!isAbroad)
        {
            // Whoever has come to rule since the promise keeps land and lord.
            BearTitlesOfSpouse(consort, head);
        }

        TellOfWedding(npc, spouse, head, consort);
    }

    private void TellOfWedding(VeyrandNpc npc, VeyrandNpc spouse, VeyrandNpc head, VeyrandNpc consort)
    {
        var player = GetPlayerNpc(true);
        if (player == null)
        {
            return;
        }

        if (npc == player || spouse == player)
        {
            var partner = npc == player ? spouse : npc;
            WriteMarriageChronicle(player, partner, areOfAge: true);
            AnnouncePlayerMarriage(head, consort, areOfAge: true);
            VeyrandLoveEngine.Instance.OnPlayerMarriage(player, partner);
        }
        else if (IsOfHouse(npc, player) || IsOfHouse(spouse, player))
        {
            var relative = IsOfHouse(npc, player) ? npc : spouse;
            WriteMarriageChronicle(relative, relative == npc ? spouse : npc, areOfAge: true);
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PromiseKept, CoupleParameters(relative, relative == npc ? spouse : npc), 0);
        }
    }

    /// <summary>In older games promised children lived with one of the two and bore his titles. Land of their own stays theirs.</summary>
    private void BringPromisedHome()
    {
        if (GetWorld().ArePromisedAtHome)
        {
            return;
        }

        GetWorld().ArePromisedAtHome = true;
        foreach (var npc in listNpcs)
        {
            if (npc.IsDead || npc.GetPromised() is not { } promised)
            {
                continue;
            }

            TakeBorrowedTitles(npc, promised);
            if (!npc.HasAnyRulingTitle() && !(npc.IsPlayer && npc.IsOfAge))
            {
                ReturnHome(npc, promised);
            }

            SettleAllegiance(npc);
        }
    }

    /// <summary>
    /// To the parents; an orphan who was sent abroad goes back to the land of his birth. Who lives elsewhere than the other one was never sent.
    /// </summary>
    private void ReturnHome(VeyrandNpc npc, VeyrandNpc promised)
    {
        var parents = new[] { GetNpcById(npc.FatherId), GetNpcById(npc.MotherId) }.Where(parent => parent is { IsDead: false }).ToList();
        var parent = parents.Find(parent => parent.HasAnyRulingTitle()) ?? parents.FirstOrDefault();
        if (parent != null && parent.CurrentKingdomId != npc.CurrentKingdomId && npc.CurrentKingdomId == promised.CurrentKingdomId)
        {
            ReturnToParent(parent, npc);
        }
        else if (npc.RulerId == promised.Id)
        {
            var home = parent == null ? GetWorld().GetKingdomById(npc.BirthKingdomId) : null;
            if (home is { IsKingdomDead: false } && home.Id != npc.CurrentKingdomId)
            {
                npc.ChangeCurrentKingdom(home, false);
                npc.ClearJobs(true);
            }

            npc.SetNewRuler((parent ?? GetKingdomKing(npc.CurrentKingdomId))?.Id);
        }
    }
}
