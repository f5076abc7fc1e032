/*
 * Settles what somebody leaves behind when he dies or goes from the realm, and clears the long
 * dead out of the registry. TakeOutOfRealm hands one DeathOfNpc from step to step: BeginDeath
 * notes how things stood, FindHeir names the heir, and the steps after it move titles, subjects,
 * family and the player's role, each relying on what the earlier ones have written. The order is
 * therefore part of the logic, and the news comes only when the land is settled. ClearDeadPeople
 * works apart from this, on those who have been dead for long.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>
    /// The limit must be exceeded, and ClearDeadPeople looks only every fifteenth day: who died on
    /// day 10 is still kept on day 900 and goes on day 915.
    /// </summary>
    private const int DaysBeforePurge = 900;

    /// <summary>Settles a death: heir, titles, subjects, the player's role, and everybody who must be told.</summary>
    public void MakeNpcDead(VeyrandNpc npc, int currentDay) => TakeOutOfRealm(npc, currentDay, isDeathTold: true);

    /// <summary>Somebody has left the realm for good without dying. To his heirs that is the same; how he went is for the caller to tell.</summary>
    public void LeaveRealm(VeyrandNpc npc) => TakeOutOfRealm(npc, GetWorld().CurrenDayIndex, isDeathTold: false);

    /// <summary>
    /// isDeathTold silences TellOfDeath and nothing else. A player whose character leaves the realm
    /// still hears from AnnounceNewPlayer whom he plays now.
    /// </summary>
    private void TakeOutOfRealm(VeyrandNpc npc, int currentDay, bool isDeathTold)
    {
        var death = BeginDeath(npc, currentDay);
        FindHeir(death);
        PassTitles(death);
        // Asked only after the titles have passed, so that a dead king's successor is found and
        // not the dead man. It may be null, and SettleFamily then does nothing.
        death.King = GetKingdomKing(npc.CurrentKingdomId);
        PassSubjects(death);
        if (death.Heir != null)
        {
            SettleHeir(death);
        }

        SettleFamily(death);
        TurnsOfLife.OnTitlesPassed(death);
        if (death.Heir != null)
        {
            // The heir has received all titles by now; the law then divides them or calls the
            // election. The announcement below has to wait for it, because it describes what the
            // heir holds in the end.
            ApplyInheritanceLaw(death);
            if (death.WasPlayer)
            {
                // Must be set before AnnounceNewPlayer, which turns it into a sentence. Without
                // scenario metadata the comparison with true yields false.
                death.HasHeirReachedGoals =
                    VeyrandGameEngine.Instance.GetScenarioMetadata()?.ForgoGoalsMetBy(death.Heir, GetWorld(), death.IsHeirStranger) == true;
            }

            AnnounceNewPlayer(death);
        }

        if (isDeathTold)
        {
            TellOfDeath(death);
        }

        TurnsOfLife.OnDied(death);
    }

    /// <summary>
    /// Goes by way of a death with the Generic cause; the character is not taken out of listNpcs
    /// here.
    /// </summary>
    public void RemoveNpcFromGame(VeyrandNpc targetNpc) => targetNpc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);

    /// <summary>The long dead leave the registry; of nobles and of the player's house a record stays.</summary>
    public void ClearDeadPeople(int currentDay)
    {
        if (currentDay % 15 != 0)
        {
            return;
        }

        // Collected before the removal with the same condition, because the loop below still needs
        // those who are gone from the list.
        var purged = listNpcs.FindAll(npc => npc.IsDead && currentDay - npc.DayOfDeath > DaysBeforePurge);
        if (purged.Count == 0)
        {
            return;
        }

        var playerFamilyId = GetPlayerNpc(true)?.FamilyId;
        listNpcs.RemoveAll(npc => npc.IsDead && currentDay - npc.DayOfDeath > DaysBeforePurge);
        // The index and the cached player could still point to people just removed. Both are
        // renewed before ForgetPurged, which takes an id that GetNpcById can't find as a sign of
        // somebody gone.
        IndexNpcs();
        cachePlayerNpc = null;
        foreach (var npc in purged)
        {
            CleanNpcRelationships(npc);
            // Without the check for an empty id, a player without a family would count everybody
            // without one as his house.
            var isOfPlayersHouse = !string.IsNullOrEmpty(playerFamilyId) && npc.FamilyId == playerFamilyId;
            if (isOfPlayersHouse || npc.BestJobTitleHeld is VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King)
            {
                listDeadNpcHistory.Add(new VeyrandKingHistory(npc));
            }
        }

        ForgetPurged();
        // New records are added at the end, so the oldest are dropped from the front: with a limit
        // of 100 and 103 records, the first three go.
        if (listDeadNpcHistory.Count > DEAD_PEOPLE_CACHE_SIZE)
        {
            listDeadNpcHistory.RemoveRange(0, listDeadNpcHistory.Count - DEAD_PEOPLE_CACHE_SIZE);
        }
    }

    /// <summary>A claim is on land and outlives the lord whom it named; orders and plots lose their member.</summary>
    private void ForgetPurged()
    {
        // The claim stays in its owner's list with no target, so whoever reads NpcTargetId must be
        // ready for null.
        foreach (var claim in listNpcs.SelectMany(npc => npc.ListCasusBelli).Where(claim => GetNpcById(claim.NpcTargetId) == null))
        {
            claim.NpcTargetId = null;
        }

        foreach (var order in VeyrandOrdersEngine.Instance.GetOrdersSaveData().GetListOrders())
        {
            order.listMembersNpcIds.RemoveAll(id => GetNpcById(id) == null);
        }

        VeyrandPlotEngine.Instance.ForgetPurged();
    }

    /// <summary>
    /// What has to be known as it was in life, such as rank, name and the player's role, is noted
    /// before DieForReal. Later steps must ask the returned object for it and not the deceased.
    /// </summary>
    private DeathOfNpc BeginDeath(VeyrandNpc npc, int currentDay)
    {
        var death = new DeathOfNpc
        {
            Deceased = npc,
            Player = GetPlayerNpc(false),
            Kingdom = GetWorld().GetKingdomById(npc.CurrentKingdomId),
            NameWithLink = npc.GetDisplayName(true),
            Name = npc.GetDisplayName(),
            WasPlayer = npc.IsPlayer,
            WasRulingKing = npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King },
        };
        death.Fortune = new TurnOfFortune(death.Player);
        death.IsWorthChronicle = IsDeathWorthChronicle(npc, death.Player);
        npc.DieForReal(currentDay);
        if (death.WasRulingKing)
        {
            VeyrandHistoryEngine.Instance.OnKingDeath(npc);
        }

        Logger.Log(npc.GetDisplayName() + " has died!");
        death.Subjects = GetListDirectSubjects(npc);
        death.Spouse = GetNpcById(npc.SpouseId);
        death.Overlord = GetNpcOverlord(npc);
        death.Army = npc.GetPlayerArmy();
        death.Children = GetListNpcChildren(npc);
        return death;
    }

    /// <summary>
    /// Ruling dukes and kings are worth an entry wherever they lived. Anybody else, a count
    /// included, needs a tie to the player: his child, spouse or adviser, or a child of the same
    /// mother.
    /// </summary>
    private static bool IsDeathWorthChronicle(VeyrandNpc npc, VeyrandNpc player)
    {
        if (npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King })
        {
            return true;
        }

        return player != null
            && (npc.IsChildrenOf(player)
                || npc.SpouseId == player.Id
                || VeyrandNpc.IsSameParent(npc.MotherId, player.MotherId)
                || player.GetAdvisorsCouncil()?.GetListAdvisorsId().Contains(npc.Id) == true);
    }

    private void FindHeir(DeathOfNpc death)
    {
        var npc = death.Deceased;
        // The list is a copy in ascending order of title, so PassTitles can take jobs away and
        // hand them out while it walks through it.
        death.InheritedJobs = npc.GetListRulingJobs().OrderBy(job => job.Type).ToList();
        death.Heir = GetExpectedHeir(npc);
        if (!death.Children.Contains(death.Heir))
        {
            Logger.Log(npc.GetGenderArticle() + " had no son");
        }

        // Only land makes a search beyond the family necessary; who held none may end without an
        // heir. The flag tells that this search was made, not that it found somebody or that he is
        // no kin, which is why DescribeLackOfKin asks about kinship again.
        if (death.Heir == null && death.InheritedJobs.Count > 0)
        {
            Logger.Log("He was ruling, trying to find heir");
            death.Heir = FindHeirBeyondFamily(npc, death.Kingdom, death.Overlord);
            death.IsHeirStranger = true;
        }

        Logger.Log("New title holder for " + npc.GetCompleteName() + " is " + death.Heir?.GetCompleteName());
    }

    private void PassTitles(DeathOfNpc death)
    {
        var heir = death.Heir;
        var isHeirFromAbroad = heir != null && heir.CurrentKingdomId != death.Deceased.CurrentKingdomId;
        if (isHeirFromAbroad)
        {
            Logger.Log(StringExtensions.Format(
                "{0} is dead and giving title to a new title holder from a different kingdom: {1}", death.Deceased.GetDisplayName(), heir.GetDisplayName()));
        }

        foreach (var job in death.InheritedJobs)
        {
            // Spouse and children lose the title before it is given on, or they would go on
            // bearing it when it passes to another house.
            death.Spouse?.RemoveJob(job);
            foreach (var child in death.Children)
            {
                child.RemoveJob(job);
            }

            // An heir from abroad does not carry everything off. Counties go to the king of their
            // kingdom, or to the heir if it has none; a duchy moves with its province into the
            // heir's kingdom; other titles pass to him unchanged.
            var recipient = heir;
            if (isHeirFromAbroad && job.Type == VeyrandNpcJob.JobType.Count)
            {
                recipient = GetKingdomKing(job.KingdomId) ?? heir;
            }
            else if (isHeirFromAbroad && job.Type == VeyrandNpcJob.JobType.Duke)
            {
                var province = GetWorld().GetProvinceById(job.ProvinceId);
                ChangeProvinceRulerAndSubjects(heir, province, job.KingdomId, heir.CurrentKingdomId, false);
                job.ChangeKingdom(heir.CurrentKingdomId);
            }

            AddJobToFamily(recipient, job, false, false, false);
        }
    }

    private void PassSubjects(DeathOfNpc death)
    {
        var heir = death.Heir;
        // Without an heir, or with one who has no job, the comparison with null is false, and the
        // subjects go to the king.
        var isHeirALord = heir?.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count;
        foreach (var subject in death.Subjects)
        {
            if (!isHeirALord)
            {
                SetOverlordIfAny(subject, death.King);
            }
            else if (subject != heir)
            {
                subject.SetNewRuler(heir.Id);
                // The heir starts with a tenth of what the subject thought of the deceased: 50
                // gives 5, and no relationship gives 0.
                var opinionOfDeceased = GetRelationshipBetweenNpcs(subject, death.Deceased, false)?.RelationshipLevel ?? 0;
                ChangeRelationshipBetweenNpcs(
                    subject, heir, true, opinionOfDeceased / 10, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
            }
        }
    }

    private void SettleHeir(DeathOfNpc death)
    {
        var heir = death.Heir;
        Logger.Log(StringExtensions.Format(
            "{0} has inherited {1} titles from {2}", heir.GetDisplayName(), death.InheritedJobs.Count, death.Deceased.GetDisplayName()));
        // The heir takes over the overlord of the deceased only if his own is dead or of lower
        // rank: one who served a count moves up to the duke whom the deceased served. An heir
        // without an overlord is left as he is.
        if (death.Overlord != null
            && GetNpcOverlord(heir) is { } heirsOverlord
            && (heirsOverlord.IsDead || heirsOverlord.GetHighestJob()?.Type < death.Overlord.GetHighestJob()?.Type))
        {
            SetOverlordIfAny(heir, death.Overlord);
        }

        if (death.WasPlayer)
        {
            // From here on the heir is the player. Later steps have to read WasPlayer and
            // death.Player to learn who it was before.
            TurnsOfLife.PassToHeir(death);
        }
    }

    /// <summary>Widow and children find a lord; an heir with land of his own keeps the one he was given.</summary>
    private void SettleFamily(DeathOfNpc death)
    {
        if (death.King == null)
        {
            return;
        }

        if (death.Deceased.GetWeddedSpouse() is { IsDead: false } widow && !widow.CanRule())
        {
            SetOverlordIfAny(widow, death.King);
        }

        foreach (var child in death.Children)
        {
            // A child is moved only if he lives in the king's kingdom and served the deceased or
            // his overlord. Children without a ruler, or with some other one, stay as they are.
            var hasOwnLord = child == death.Heir && child.IsRuling() && child.RulerId != death.Deceased.Id;
            if (!hasOwnLord
                && child.CurrentKingdomId == death.King.CurrentKingdomId
                && !string.IsNullOrEmpty(child.RulerId)
                && (child.RulerId == death.Deceased.Id || child.RulerId == death.Overlord?.Id))
            {
                SetOverlordIfAny(child, death.King);
            }
        }
    }

    private void ApplyInheritanceLaw(DeathOfNpc death)
    {
        // A missing kingdom counts as FirstHeir, so neither branch below runs without one. Under
        // Vote both may run: a king with three titles has them divided first, and then the
        // election is held.
        var rule = death.Kingdom?.KingdomInheritanceRule ?? VeyrandKingdom.InheritanceRule.FirstHeir;
        if (death.InheritedJobs.Count > 1 && rule != VeyrandKingdom.InheritanceRule.FirstHeir)
        {
            ApplySalicLawAfterDeath(death.Kingdom, death.Deceased, death.Heir, death.InheritedJobs);
        }

        if (death.WasRulingKing && rule == VeyrandKingdom.InheritanceRule.Vote)
        {
            var isPlayersKingdom = death.Kingdom.Id == GetPlayerNpc(false)?.CurrentKingdomId;
            ApplyElectionVotingLaw(death.Deceased, death.Heir, death.Kingdom, isPlayersKingdom, death.IsWorthChronicle);
        }
    }
}
