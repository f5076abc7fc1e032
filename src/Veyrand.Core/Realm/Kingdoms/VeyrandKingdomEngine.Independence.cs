/*
 * Turns a won independence war into a new kingdom. OnIndependenceWarWon picks the household, cuts
 * the winner's ties to the old realm, founds the kingdom, moves the people, and only then hands
 * out the new titles and signs truces. Its last step, ExpandIndependentKingdomIfPossible, looks
 * for other dukes in the war whose counties are all ready to follow, and moves them with their
 * families, titles and provinces. Both passes ask GetPlayersHouse who goes with a lord of the
 * player's house. The order matters, because many checks compare the kingdom a person belongs to
 * at that moment.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public partial class VeyrandKingdomEngine
{
    /// <summary>
    /// Counts the tries after the first refusal, so the map is asked for up to seven unnumbered
    /// names.
    /// </summary>
    private const int NamesToTry = 6;
    /// <summary>
    /// The comparison is strict: a neighbour with 5 provinces gets no truce for its size, one with
    /// 6 does.
    /// </summary>
    private const int ProvincesOfPowerfulNeighbour = 5;
    /// <summary>
    /// Inclusive, so 51 is enough and 50 is not.
    /// </summary>
    private const int MinFriendshipToFollow = 51;
    /// <summary>
    /// Inclusive as well: -51 is enough, -50 is not.
    /// </summary>
    private const int MinHatredToLeave = -51;

    /// <summary>The duke who won his freedom founds a kingdom with his province; friends may bring theirs.</summary>
    public void OnIndependenceWarWon(VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom)
    {
        Logger.Log("Independence war won by " + attacker.FirstName + "!");
        // A duke of several provinces founds his kingdom on the first duke title in his list;
        // LeaveFormerRealm hands the others to the former ruler.
        var dukeJob = attacker.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.Duke);
        var world = GetWorld();
        var province = dukeJob == null ? null : world.GetProvinceById(dukeJob.ProvinceId);
        if (province == null)
        {
            Logger.Log("Duke job not found for independence war");
            return;
        }

        // Both lines read the attacker's current kingdom, so they must run before he moves.
        // Afterwards the same lookup would search the new kingdom for a king. The defender stands
        // in when the old realm has no king.
        var movers = GetHousehold(attacker, province);
        var formerRuler = Characters.GetKingdomKing(attacker.CurrentKingdomId) ?? defender;
        // Works from the attacker's list of titles, so it has to come before ClearJobs is called
        // on him below.
        LeaveFormerRealm(world, attacker, dukeJob, movers, formerRuler);

        var kingdom = FoundKingdom(world, attacker, attackerKingdom);
        // MoveProvince would also take 30 points of opinion in the counties. The founder's own
        // province is spared that, unlike those of the dukes who follow him.
        province.ChangeKingdom(kingdom.Id);
        Logger.Log("New independent province is " + province.Name + "!");

        foreach (var mover in movers)
        {
            mover.ChangeCurrentKingdom(kingdom, canChangeCourtisanJob: false, isFounding: true);
            // A ruler who moves too is kept, and so is an empty one. Only somebody whose ruler
            // stays behind is put under the founder, for example a relative who served a count of
            // the old realm.
            if (mover != attacker && !string.IsNullOrEmpty(mover.RulerId) && !movers.Exists(other => other.Id == mover.RulerId))
            {
                mover.SetNewRuler(attacker.Id);
            }

            mover.ClearJobs(true);
        }

        // Titles are added only after the loop, since ClearJobs there covers the attacker too. The
        // crown carries -1 in place of a province.
        var kingJob = new VeyrandNpcJob
        {
            Type = VeyrandNpcJob.JobType.King,
            KingdomId = kingdom.Id,
            ProvinceId = -1,
            IsRuling = true,
            CanUseTitle = true,
        };
        Characters.AddJobToFamily(attacker, kingJob, false, false, false);
        Characters.ChangeProvinceRulerAndSubjects(attacker, province, defenderKingdom.Id, kingdom.Id, true);
        var newDukeJob = new VeyrandNpcJob
        {
            Type = VeyrandNpcJob.JobType.Duke,
            KingdomId = kingdom.Id,
            ProvinceId = province.MapProvinceId,
            IsRuling = true,
            CanUseTitle = true,
        };
        Characters.AddJobToFamily(attacker, newDukeJob, false, false, false);
        // The loop over the movers left the attacker's own ruler alone; as a king he must have
        // none.
        attacker.SetNewRuler(null);
        VeyrandKingdomGenerator.GenerateCourtForKing(kingdom, attacker, DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        MakeTruces(world, kingdom, defenderKingdom);
        // Comes last because it passes over whoever already belongs to the new kingdom, such as a
        // duke of the founder's household.
        ExpandIndependentKingdomIfPossible(war, attacker, formerRuler, kingdom, defenderKingdom, war.ListOffenseParticipantIds);
    }

    private static List<VeyrandNpc> GetHousehold(VeyrandNpc founder, VeyrandProvince province)
    {
        // A null answer means the lord is not of the player's house. Then his living dependants
        // come along, but only those who rule nothing themselves.
        var family = GetPlayersHouse(founder, [province.MapProvinceId])
            ?? Characters.GetAliveListDependants(founder, true).FindAll(npc => !npc.HasAnyRulingTitle());
        return [founder, .. family.Where(npc => npc != founder && npc.CurrentKingdomId == founder.CurrentKingdomId)];
    }

    /// <summary>
    /// Who goes with a lord of the player's house; null for every other lord. Nobody inherits from abroad, so the grown children come along too,
    /// each with a household, and a landless parent who is the player. Whoever has land that stays in the old realm stays there,
    /// and a daughter where her husband's house has land.
    /// </summary>
    private static List<VeyrandNpc> GetPlayersHouse(VeyrandNpc lord, List<int> provinceIds)
    {
        // When the lord's parent is the player, lives in the same kingdom and has no home of his
        // own there, the parent becomes the head. The house is then gathered around him, so that
        // the player and the lord's brothers and sisters are considered too, not just the lord's
        // own children.
        var player = Characters.GetPlayerNpc(false);
        var isWithParent = player != null && lord.IsChildrenOf(player) && player.CurrentKingdomId == lord.CurrentKingdomId && !HasOwnHome(player);
        var head = isWithParent ? player : lord;
        if (!Characters.GetHouse(head).Contains(player))
        {
            return null;
        }

        // If the lord is married to the player and the player keeps land in the old realm, their
        // children count as staying with the player.
        var isPlayerLeft = head.GetWeddedSpouse() == player && HasLandThatStays(player);
        // With the parent as head, the lord is himself one of the children tested, hence the
        // exception for him. The filter at the end goes over the whole result, so a head or spouse
        // with land that stays is dropped as well.
        return Characters.GetHouse(head, child => child != lord && (HasOwnHome(child) || (isPlayerLeft && child.IsChildrenOf(player))))
            .FindAll(npc => !HasLandThatStays(npc));

        // Home is where one's own land stays, or that of a spouse in the same kingdom. For a woman
        // it is enough that her landless husband has a living parent who rules. A spouse in
        // another kingdom does not count.
        bool HasOwnHome(VeyrandNpc npc) => HasLandThatStays(npc)
            || (npc.GetWeddedSpouse() is { } spouse
                && spouse.CurrentKingdomId == npc.CurrentKingdomId
                && (HasLandThatStays(spouse) || (npc.IsFemale() && IsLandlessChildOfLord(spouse))));

        // A courtier's post is not land. A crown is, since its province of -1 is in no list of
        // moving provinces.
        bool HasLandThatStays(VeyrandNpc npc) =>
            npc.GetListRulingJobs().Exists(job => job.Type != VeyrandNpcJob.JobType.Courtisan && !provinceIds.Contains(job.ProvinceId));
    }

    /// <summary>
    /// Asked both ways, because the player may be the head of the house or merely live in that of
    /// the other. False when there is no player.
    /// </summary>
    private static bool IsOfPlayersHouse(VeyrandNpc npc) =>
        Characters.GetPlayerNpc(false) is { } player && (Characters.GetHouse(player).Contains(npc) || Characters.GetHouse(npc).Contains(player));

    /// <summary>
    /// One living parent with a ruling title is enough; dead or unknown parents do not count.
    /// </summary>
    private static bool IsLandlessChildOfLord(VeyrandNpc npc) => !npc.HasAnyRulingTitle()
        && new[] { npc.FatherId, npc.MotherId }.Any(id => Characters.GetNpcById(id) is { IsDead: false } parent && parent.HasAnyRulingTitle());

    private static void LeaveFormerRealm(VeyrandWorld world, VeyrandNpc attacker, VeyrandNpcJob dukeJob, List<VeyrandNpc> movers, VeyrandNpc formerRuler)
    {
        if (formerRuler == null)
        {
            return;
        }

        // Subjects who stay while their lord leaves pass to the former ruler. He is skipped
        // himself, or he would become his own ruler.
        foreach (var subject in movers.SelectMany(Characters.GetListDirectSubjects))
        {
            if (subject.Id != formerRuler.Id && !movers.Contains(subject))
            {
                Characters.ChangeRulerForFamily(subject, formerRuler, false);
            }
        }

        // FindAll makes a new list, so titles can change hands during the loop. Example: a duke of
        // provinces 4 and 9 who founds his realm on 4 gives up 9. Titles in 4 and any crown are
        // not handed over.
        foreach (var job in attacker.GetListRulingJobs().FindAll(job => job.ProvinceId != dukeJob.ProvinceId && job.Type != VeyrandNpcJob.JobType.King))
        {
            Characters.SwapJobBetweenNpcs(attacker, formerRuler, world.GetProvinceById(job.ProvinceId), job, false);
        }
    }

    private static VeyrandKingdom FoundKingdom(VeyrandWorld world, VeyrandNpc founder, VeyrandKingdom formerKingdom)
    {
        var country = CreateCountry(founder);
        world.AddCustomCountry(country);
        var kingdom = VeyrandKingdomGenerator.AddNewKingdom(world, country, founder);
        // The realm starts with the founder's province alone; the size is counted again only if
        // other dukes join.
        kingdom.UpdateKingdomSize(1);
        kingdom.GetTechnologies().ImportTechFromOtherKingdom(formerKingdom);
        // Steps up one era at a time until it is level with the old realm: from 0 to 2 takes two
        // calls. KingdomGoesToNextEra is not used, as it would check the technologies, reset them
        // after the import and write a chronicle for each step.
        while (kingdom.CurrentEra < formerKingdom.CurrentEra)
        {
            kingdom.GoesToNextEra();
        }

        return kingdom;
    }

    /// <summary>The map refuses a name it already has: others are tried, and in the end one gets a number.</summary>
    private static MapCountry CreateCountry(VeyrandNpc founder)
    {
        var texts = DataContainer.Instance.ProceduralTextEngine;
        var patterns = VeyrandGameEngine.Instance.WorldMetadatas.ListNewKingdomNames;
        // Without a pattern the kingdom simply bears the founder's first name.
        var pattern = patterns.Sample()?.GetText() ?? "{TARGET}";
        var name = MakeName(pattern, founder.FirstName);
        var index = GamePlatform.Map.CreateCountry(name, "Europe");
        // A negative index means that the map refused. Each try builds its name with the pattern
        // at hand and then draws one for the next try, so the first retry changes only the first
        // name. The id is text, so the attempt is appended to it and each try rolls differently.
        for (var attempt = 0; index < 0 && attempt < NamesToTry; attempt++)
        {
            // Which names are taken depends on the language; the game's dice must not.
            (name, pattern) = RandomExtension.ReadWithOwnDice(founder.Id + attempt, () => (
                MakeName(pattern, Glossary.TranslateName(texts.ProceduralTextMetadata.ListFirstNames.GenerateText())),
                patterns.Sample()?.GetText() ?? pattern));
            index = GamePlatform.Map.CreateCountry(name, "Europe");
        }

        // The number goes onto the last name tried, giving "Arden 2", then "Arden 3", until the
        // map accepts one.
        for (var number = 2; index < 0; number++)
        {
            index = GamePlatform.Map.CreateCountry($"{name} {number}", "Europe");
        }

        var country = GamePlatform.Map.Countries[index];
        GamePlatform.Map.SetCustomLabel(country.Name, country.Name);
        return country;

        // The placeholder becomes {0} so that Format can fill it: "{TARGET}land" with Odo gives
        // "Odoland". Other procedural marks are replaced after that.
        string MakeName(string text, string firstName) => texts.ReplaceAllProceduralText(text.Replace("{TARGET}", "{0}").Format(firstName), '|');
    }

    private static void MakeTruces(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandKingdom formerKingdom)
    {
        // The former kingdom gets its truce whatever its size.
        foreach (var other in world.GetListCurrentKingdoms())
        {
            if (other.Id != kingdom.Id && (other.Id == formerKingdom.Id || other.ComputedProvincesCount > ProvincesOfPowerfulNeighbour))
            {
                VeyrandDiplomazuRevoru.Instance.CreateTruceBetweenKingdoms(kingdom, other, world.CurrenDayIndex);
            }
        }
    }

    /// <summary>Other rebel dukes join the new kingdom when all of their lands are ready to follow.</summary>
    private void ExpandIndependentKingdomIfPossible(
        VeyrandWar war, VeyrandNpc newKing, VeyrandNpc oldKing, VeyrandKingdom newKingdom, VeyrandKingdom oldKingdom, List<string> participantIds)
    {
        var world = GetWorld();
        // Willing counts are added here even when their duke is turned down, so a count may leave
        // a county that stays. If no duke qualifies, nobody moves at all.
        var followers = new List<VeyrandNpc>();
        var dukes = new List<VeyrandNpc>();
        foreach (var id in participantIds)
        {
            var candidate = GetNpcById(id);
            if (candidate is { IsDead: false }
                && candidate.Id != newKing.Id
                && candidate.CurrentKingdomId != newKingdom.Id
                && candidate.GetHighestJob() is { Type: VeyrandNpcJob.JobType.Duke, IsRuling: true }
                && AreLandsReadyToFollow(world, candidate, newKing, oldKing, oldKingdom, participantIds, followers))
            {
                dukes.Add(candidate);
            }
        }

        if (dukes.Count == 0)
        {
            return;
        }

        // Only duke titles bring a province along. A county that a duke holds in somebody else's
        // province does not.
        var provinceIds = dukes.SelectMany(duke => duke.GetListRulingJobs())
            .Where(job => job.Type == VeyrandNpcJob.JobType.Duke)
            .Select(job => job.ProvinceId)
            .Distinct()
            .ToList();
        // A count may love the new king more than a county that stays behind. Nobody of the player's house gives up land for him.
        followers.RemoveAll(count => IsOfPlayersHouse(count) && !count.GetListRulingJobs().Exists(job => provinceIds.Contains(job.ProvinceId)));
        // Somebody who rules several counties was added once for each, and a duke may also be
        // among the followers.
        var leaders = dukes.Concat(followers).Distinct().ToList();
        // A child on the old throne, or a spouse in a third kingdom, stays where his or her own lands are.
        var families = leaders.SelectMany(npc => GetPlayersHouse(npc, provinceIds) ?? Characters.GetAliveListDependants(npc, true))
            .Where(npc => npc != oldKing && npc.CurrentKingdomId == oldKingdom.Id);
        // The list must be fixed before anyone moves: the query for the families runs only here,
        // and its test for the old kingdom would fail for those already gone.
        var movers = leaders.Concat(families).Distinct().ToList();
        foreach (var mover in movers)
        {
            MoveTitles(world, mover, provinceIds, oldKing, newKingdom);
            BecomeCitizen(mover, newKingdom, isFounding: true, "NPC is now a citizen of new independent " + newKingdom.Name);
        }

        // Needs a loop of its own, after everybody has changed kingdom. Otherwise a count handled
        // before his duke would find him still abroad and be put under the new king instead.
        foreach (var mover in movers)
        {
            SettleAllegiance(mover, newKing, oldKing, newKingdom);
        }

        // Each of these provinces was found to exist and to belong to the old kingdom in
        // AreLandsReadyToFollow.
        foreach (var province in provinceIds.Select(world.GetProvinceById))
        {
            MoveProvince(province, newKingdom);
            Logger.Log("Independence V2 - " + province.Name + " is now part of " + newKingdom.Name + "!");
        }

        // Sizes are counted once the provinces have moved, and the old realm is checked for what
        // it has left.
        newKingdom.UpdateKingdomSize(world.GetKingdomSize(newKingdom.Id));
        world.CheckForKingdomIntegrity(oldKingdom.Id);
    }

    private static bool AreLandsReadyToFollow(
        VeyrandWorld world,
        VeyrandNpc candidate,
        VeyrandNpc newKing,
        VeyrandNpc oldKing,
        VeyrandKingdom oldKingdom,
        List<string> participantIds,
        List<VeyrandNpc> followers)
    {
        // One refusal settles the answer but does not end the search. With a hostile count in the
        // first of two provinces, the second is still read and its willing counts are added to
        // followers.
        var areReady = true;
        foreach (var province in candidate.GetListRulingJobs().Select(job => job.ProvinceId).Distinct().Select(world.GetProvinceById))
        {
            if (province == null || province.AttachedKingdomId != oldKingdom.Id)
            {
                areReady = false;
                continue;
            }

            foreach (var county in province.ListCounties)
            {
                var ruler = Characters.GetCountyRuler(oldKingdom.Id, county, true, true);
                if (ruler == candidate)
                {
                    continue;
                }

                // A county without a ruler counts as a refusal.
                if (ruler == null || !IsReadyToFollow(ruler, newKing, oldKing, participantIds))
                {
                    areReady = false;
                    break;
                }

                followers.Add(ruler);
            }
        }

        return areReady;
    }

    private static bool IsReadyToFollow(VeyrandNpc ruler, VeyrandNpc newKing, VeyrandNpc oldKing, List<string> participantIds)
    {
        if (ruler == oldKing)
        {
            return false;
        }

        // Those who fought in the war need no further reason. A duke is the exception: he is
        // judged as a candidate in his own right, so a county he holds in another duke's province
        // keeps that duke from being ready.
        if (participantIds.Contains(ruler.Id))
        {
            return ruler.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Duke;
        }

        // Both feelings are needed: 60 for the new king and -60 for the old one will do, 60 and
        // -20 will not. A missing relationship compares as false, and without an old king only
        // participants follow.
        return Characters.GetRelationshipBetweenNpcs(ruler, newKing, false)?.RelationshipLevel >= MinFriendshipToFollow
            && oldKing != null
            && Characters.GetRelationshipBetweenNpcs(ruler, oldKing, false)?.RelationshipLevel <= MinHatredToLeave;
    }

    private static void MoveTitles(VeyrandWorld world, VeyrandNpc mover, List<int> provinceIds, VeyrandNpc oldKing, VeyrandKingdom newKingdom)
    {
        // Works on a copy, because titles are removed during the loop.
        foreach (var job in mover.GetListJobs().ToList())
        {
            var isKing = job.Type == VeyrandNpcJob.JobType.King;
            if ((provinceIds.Contains(job.ProvinceId) && !isKing) || job.Type == VeyrandNpcJob.JobType.Courtisan)
            {
                job.ChangeKingdom(newKingdom.Id);
            }
            else if (isKing)
            {
                // A ruling crown is left as it is; a mere share in one, such as a spouse's, is
                // dropped.
                if (!job.IsRuling)
                {
                    mover.RemoveJob(job);
                }
            }
            else
            {
                // Example: a duke of moving province 4 who also rules in 7, which stays, keeps the
                // first under the new kingdom and hands the second to the old king. Without an old
                // king it is only removed.
                if (job.IsRuling && oldKing != null)
                {
                    Characters.SwapJobBetweenNpcs(mover, oldKing, world.GetProvinceById(job.ProvinceId), job, false);
                }

                // A spouse's or heir's share of a title stays behind with it, also what a child of the old king has just handed over.
                mover.RemoveJob(job);
            }
        }
    }

    private static void SettleAllegiance(VeyrandNpc mover, VeyrandNpc newKing, VeyrandNpc oldKing, VeyrandKingdom newKingdom)
    {
        // An overlord who moved too is kept, so a count stays under his duke. No overlord at all
        // also leads to the new king.
        if (Characters.GetNpcOverlord(mover)?.CurrentKingdomId != newKingdom.Id)
        {
            mover.SetNewRuler(newKing.Id);
        }

        if (oldKing == null)
        {
            return;
        }

        // Subjects who stayed behind cannot serve a lord abroad, so they pass to the old king, who
        // is skipped lest he become his own ruler.
        foreach (var subject in Characters.GetListDirectSubjects(mover))
        {
            if (subject.CurrentKingdomId != newKingdom.Id && subject.Id != oldKing.Id)
            {
                subject.SetNewRuler(oldKing.Id);
            }
        }
    }
}
