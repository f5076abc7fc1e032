/*
 * Builds both sides of a war and adjusts them when people join, leave or replace one another. Init
 * records the principals, raises the armies from the participants' titles, fills the participant
 * lists and then settles the generals in several rounds, where a later round can overrule an
 * earlier one. Newcomers go through AddParticipantToWarAfterStart, which brings troops only for a
 * ruling king. For a foreign war, DetermineIfNavalInvasion has to run before SetDistanceForTravel,
 * because the travel time depends on IsNavalInvasion.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>Raising the sides of a war: levies, kings' troops, generals and the way to a foreign front.</content>
public partial class VeyrandWar
{
    /// <summary>
    /// A distance of 3 gives 3 * 25 * 1.75 = 131.25, cut to 131 days; one technology step makes
    /// that 117.
    /// </summary>
    private const int TravelDaysPerDistance = 25;
    private const double TravelFactor = 1.75;

    public void Init(
        VeyrandNpc playerNpc,
        VeyrandNpc originAttackerNpc,
        List<VeyrandNpc> listOffenseParticipants,
        List<VeyrandNpc> listDefenseParticipants,
        bool isInternalWar,
        VeyrandNpcJob targetJob)
    {
        // The first defender is the target, so the list must not be empty.
        var target = listDefenseParticipants[0];
        OriginAttackerId = originAttackerNpc.Id;
        OriginTargetId = target.Id;
        IsInternalWar = isInternalWar;
        TargetJob = targetJob;
        OffenseKingdomId = originAttackerNpc.CurrentKingdomId;
        DefenseKingdomId = targetJob.KingdomId;
        CurrentKingdomId = targetJob.KingdomId;
        // The generals are set before the levies are raised, because RaiseDuchy asks who leads the
        // offense. They are provisional: the checks further down may replace them.
        OffenseGeneralNpcId = originAttackerNpc.Id;
        DefenseGeneralNpcId = listDefenseParticipants.MaxBy(npc => npc.AttributeWar).Id;

        OffenseArmy = new VeyrandWarArmy(false);
        DefenseArmy = new VeyrandWarArmy(true);
        RaiseLeviesInProvince(listOffenseParticipants, true, target);
        RaiseLeviesInProvince(listDefenseParticipants, false, target);
        EnsureArmyExists(OffenseArmy);
        EnsureArmyExists(DefenseArmy);

        // From here on IsNpcInWar and MakeGeneral can tell the sides apart; the checks for
        // generals below rely on it.
        ListOffenseParticipantIds = listOffenseParticipants.ConvertAll(npc => npc.Id);
        ListDefenseParticipantIds = listDefenseParticipants.ConvertAll(npc => npc.Id);

        if (playerNpc != null && playerNpc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            CheckForPlayerWarmaster(playerNpc);
        }

        CheckForHero(originAttackerNpc, true, listOffenseParticipants);
        CheckForHero(target, false, listDefenseParticipants);
        // A player who is the target had his check above. A player king who merely helps to defend
        // gets one of his own, after the target's, so his hero can take over the command.
        var defendingPlayer = target.IsPlayer ? null : listDefenseParticipants.Find(npc => npc.IsPlayer);
        if (defendingPlayer?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            CheckForHero(defendingPlayer, false, listDefenseParticipants);
        }

        CheckForMilitaryAdvisor(originAttackerNpc, target);
        Logger.Log(
            $"War of {originAttackerNpc.GetCompleteName()} ({OffenseArmy.GetRemainingUnitsCount()} units) against " +
            $"{target.GetCompleteName()} ({DefenseArmy.GetRemainingUnitsCount()} units)");
        // The tactics depend on generals and army power, so they are taken once both are settled.
        // GetFavoriteTacticForDisplay shows these ids later.
        initialOffenseTacticId = GetFavoriteTacticForSide(true)?.Id;
        initialDefenseTacticId = GetFavoriteTacticForSide(false)?.Id;
    }

    public void RaiseLeviesInProvince(List<VeyrandNpc> listParticipants, bool isOffense, VeyrandNpc targetNpc)
    {
        var world = VeyrandGameEngine.Instance.World;
        var army = GetArmy(isOffense);
        // Participants go by ascending title type, with None for those without a title. The order
        // matters where two of them can raise the same county: the first takes the levies, and
        // RaiseLeviesInCounty turns the second away.
        foreach (var participant in listParticipants.OrderBy(npc => npc.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None))
        {
            foreach (var job in participant.GetListRulingJobs().ToList())
            {
                switch (job.Type)
                {
                    case VeyrandNpcJob.JobType.King:
                        AddKingArmy(participant, army);
                        break;
                    case VeyrandNpcJob.JobType.Duke:
                        RaiseDuchy(world.GetProvinceById(job.ProvinceId), job, participant, isOffense, targetNpc);
                        break;
                    case VeyrandNpcJob.JobType.Count:
                        var county = world.GetCountyById(job.ProvinceId, job.CountyId);
                        if (county == null)
                        {
                            Logger.LogWarning($"County {job.CountyId} not found in province {job.ProvinceId} to raise levies");
                        }
                        else
                        {
                            RaiseLeviesInCounty(isOffense, county, participant, false);
                        }

                        break;
                }
            }
        }
    }

    /// <summary>
    /// Moves a county's militia into one side's army, provided that its levies are still available.
    /// With isOrderGiverDifferentNpc the order comes from over the county ruler's head, and he
    /// resents the one who gave it.
    /// </summary>
    public void RaiseLeviesInCounty(bool isOffense, VeyrandCounty county, VeyrandNpc givingOrderNpc, bool isOrderGiverDifferentNpc)
    {
        if (!county.AreLeviesAvailable)
        {
            return;
        }

        var catalogue = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;
        foreach (var (militiaId, count) in county.GetMapMilitiaIdAndCountToRaise())
        {
            GetArmy(isOffense).IncreaseMilitiaUnitCount(catalogue.GetMilitiaUnitMetadataById(militiaId), count);
        }

        // Raised levies no longer count, so the muster was read first.
        county.RaiseLevies();
        if (!isOrderGiverDifferentNpc)
        {
            return;
        }

        var countyRuler = VeyrandCharacterEngine.Instance.GetCountyRuler(givingOrderNpc.CurrentKingdomId, county, true, true);
        // There is no penalty when no ruler is found or the order giver rules the county himself.
        if (countyRuler != null && countyRuler.Id != givingOrderNpc.Id)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                countyRuler,
                givingOrderNpc,
                true,
                VeyrandZizedEngine.DUKE_RAISE_LEVIES_RELATIONSHIP_PENALTY,
                false,
                "generic",
                VeyrandNpcRelationship.RelationshipChangeReason.War);
        }
    }

    /// <summary>
    /// When GetPlayerArmy has nothing, the king's strength is computed and added as plain infantry;
    /// otherwise his own units are imported. RemoveKingArmy mirrors both branches, so a change to
    /// one belongs in the other too.
    /// </summary>
    public void AddKingArmy(VeyrandNpc king, VeyrandWarArmy army)
    {
        var royalArmy = king.GetPlayerArmy();
        if (royalArmy == null)
        {
            army.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, VeyrandZizedEngine.Instance.GetKingdomArmySize(king, king.CurrentKingdomId));
            return;
        }

        army.ImportKingArmy(royalArmy);
        if (!IsInternalWar)
        {
            royalArmy.EntersForeignWar();
        }
    }

    public void RemoveKingArmy(VeyrandNpc king, VeyrandWarArmy army)
    {
        var royalArmy = king.GetPlayerArmy();
        if (royalArmy == null)
        {
            army.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, -VeyrandZizedEngine.Instance.GetKingdomArmySize(king, king.CurrentKingdomId));
        }
        else
        {
            army.CancelImportKingArmy(royalArmy);
        }
    }

    /// <param name="predecessor">The dead whose place he takes. The men of a king who has died are in the field already.</param>
    public void AddParticipantToWarAfterStart(VeyrandNpc npc, bool isOffense, VeyrandNpc predecessor = null)
    {
        // Without this check a king who joins twice would bring his men twice.
        if (IsNpcInWar(npc))
        {
            return;
        }

        (isOffense ? ListOffenseParticipantIds : ListDefenseParticipantIds).Add(npc.Id);
        // An heir who takes over from a dead king joins without troops, because that king's men
        // are counted in the army already. Anyone below a king brings none either, as this method
        // raises no levies.
        if (npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true } && predecessor?.BestJobTitleHeld != VeyrandNpcJob.JobType.King)
        {
            AddKingArmy(npc, GetArmy(isOffense));
        }

        npc.StartWar(this);
    }

    /// <summary>Somebody fights on in the place of another, who goes home: on the same side, for the same title and in the same command.</summary>
    internal void PassPlace(VeyrandNpc former, VeyrandNpc successor)
    {
        // Must be read before the former fighter is taken off the list, which is where the side is
        // looked up.
        var isOffense = IsNpcOnOffense(former);
        AddParticipantToWarAfterStart(successor, isOffense, predecessor: former);
        (isOffense ? ListOffenseParticipantIds : ListDefenseParticipantIds).Remove(former.Id);
        former.StopWar(this, isStillFighting: false);
        // The command passes before TransferCasusBelli, whose integrity check would otherwise find
        // the departed general and appoint the first participant instead of the successor.
        if ((isOffense ? OffenseGeneralNpcId : DefenseGeneralNpcId) == former.Id)
        {
            ChangeGeneral(isOffense, successor.Id);
        }

        if (OriginAttackerId == former.Id || OriginTargetId == former.Id)
        {
            TransferCasusBelli(successor, isDefense: OriginTargetId == former.Id);
        }
    }

    public void AddDefenderParticipant(VeyrandNpc npc) => AddParticipantToWarAfterStart(npc, false);

    public void RemoveDefenderParticipant(VeyrandNpc npc)
    {
        // Remove answers false for someone who isn't a defender, so a king's men are taken off
        // only if he stood here.
        if (ListDefenseParticipantIds.Remove(npc.Id) && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            RemoveKingArmy(npc, DefenseArmy);
        }
    }

    /// <summary>He goes alone: the men whom he has brought fight on.</summary>
    public void NpcLeavesWar(VeyrandNpc npc)
    {
        ListOffenseParticipantIds.Remove(npc.Id);
        ListDefenseParticipantIds.Remove(npc.Id);
        IsPlayerParticipatingInWar &= !npc.IsPlayer;
        // If he was a general, the first participant left on his side takes the command, or nobody
        // if none is left.
        CheckGeneralsIntegrity();
    }

    /// <summary>An army that can't reach the province by land comes by ship.</summary>
    public void DetermineIfNavalInvasion(VeyrandWorld world, VeyrandKingdom originKingdom, VeyrandKingdom targetKingdom, VeyrandProvince targetProvince)
    {
        var worldMetadatas = VeyrandGameEngine.Instance.WorldMetadatas;
        // A province without metadata counts as one that can't be invaded by sea. The flag is only
        // raised here, not lowered.
        if (IsInternalWar
            || worldMetadatas.GetProvinceMetadataByName(targetProvince.Name) is not { CanHaveNavalInvasion: true }
            || world.GetListRegionsAvailableToKingdomByLand(originKingdom).Contains(world.GetProvinceContinent(worldMetadatas, targetProvince)))
        {
            return;
        }

        Logger.Log($"Naval invasion detected! {originKingdom.Name} against {targetKingdom.Name} in {targetProvince.Name}");
        IsNavalInvasion = true;
    }

    public void SetDistanceForTravel(int distance, VeyrandKingdomTechnologies technologies)
    {
        if (IsInternalWar)
        {
            return;
        }

        var days = (int)(distance * TravelDaysPerDistance * TravelFactor);
        TotalTravelDays = (int)(days * GetTravelTechnologyFactor(technologies));
        RemainingTravelDays = TotalTravelDays;
        Logger.Log($"Travel time for the war is {TotalTravelDays} days");
    }

    private void RaiseDuchy(VeyrandProvince province, VeyrandNpcJob job, VeyrandNpc duke, bool isOffense, VeyrandNpc targetNpc)
    {
        if (province == null)
        {
            Logger.LogWarning($"Province {job.ProvinceId} not found to raise levies");
            return;
        }

        // The duke brings infantry equal to the size of his province, even if he stops at the
        // check below.
        GetArmy(isOffense).IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, province.Size);
        var isRebellion = isOffense && IsInternalWar;
        // In a rebellion only the general or the original attacker calls up the counties of his
        // duchy.
        if (isRebellion && duke.Id != OffenseGeneralNpcId && duke.Id != OriginAttackerId)
        {
            return;
        }

        // Rebels don't call up counties that the target holds himself. In other wars the list is
        // empty and no county is spared.
        var targetCountyIds = isRebellion ? targetNpc.GetListRulingJobs().ConvertAll(title => title.CountyId) : [];
        foreach (var county in province.ListCounties)
        {
            if (!targetCountyIds.Contains(county.Id))
            {
                RaiseLeviesInCounty(isOffense, county, duke, true);
            }
        }
    }

    private static void EnsureArmyExists(VeyrandWarArmy army)
    {
        // A defense without units would be beaten from the start, since HasOffenseWon counts fewer
        // than one remaining unit as defeat.
        if (army.GetInitialUnitsCount() == 0)
        {
            army.IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, 1);
        }
    }

    /// <summary>A player who is the king's military advisor leads his side.</summary>
    private void CheckForPlayerWarmaster(VeyrandNpc player)
    {
        var careers = VeyrandCareerEngine.Instance;
        if (IsNpcInWar(player)
            && careers.IsAdvisorToKing(player, false)
            && careers.GetAdvisorToKingType(player) == VeyrandAdvisorsCouncil.AdvisorType.Military)
        {
            ChangeGeneral(IsNpcOnOffense(player), player.Id);
        }
    }

    private void CheckForHero(VeyrandNpc lord, bool isOffense, List<VeyrandNpc> listParticipants)
    {
        var heroes = VeyrandCharacterEngine.Instance.GetListHeroesInKingdom(lord.CurrentKingdomId)
            .Where(npc => npc.IsFree)
            .OrderByDescending(npc => npc.GetTotalWarAttribute())
            .ToList();
        // The list is sorted strongest first, and both lookups depend on it. A hero who serves the
        // lord comes before a stronger stranger; in an internal war strangers aren't considered at
        // all.
        var hero = heroes.Find(npc => npc.RulerId == lord.Id) ?? (IsInternalWar ? null : heroes.FirstOrDefault());
        if (hero == null)
        {
            return;
        }

        var generalId = isOffense ? OffenseGeneralNpcId : DefenseGeneralNpcId;
        var general = listParticipants.Find(npc => npc.Id == generalId);
        // Equal strength favors the hero. A general who isn't among listParticipants, such as a
        // hero appointed by an earlier check, gives way without a comparison.
        if (general == null || general.GetTotalWarAttribute() <= hero.GetTotalWarAttribute())
        {
            MakeGeneral(hero, isOffense);
        }
    }

    private void CheckForMilitaryAdvisor(VeyrandNpc attacker, VeyrandNpc target)
    {
        var player = attacker.IsPlayer ? attacker : target.IsPlayer ? target : null;
        var advisor = player?.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Military);
        // The advisor is measured against the player, not against the current general, and has to
        // be strictly better.
        if (advisor != null && player.GetTotalWarAttribute() < advisor.GetTotalWarAttribute())
        {
            MakeGeneral(advisor, attacker.IsPlayer);
        }
    }

    private void MakeGeneral(VeyrandNpc npc, bool isOffense)
    {
        var ownSide = isOffense ? ListOffenseParticipantIds : ListDefenseParticipantIds;
        var otherSide = isOffense ? ListDefenseParticipantIds : ListOffenseParticipantIds;
        if (otherSide.Contains(npc.Id))
        {
            return;
        }

        ChangeGeneral(isOffense, npc.Id);
        // A general must be a participant, or CheckGeneralIntegrityForArmy would replace him at
        // its next run.
        if (!ownSide.Contains(npc.Id))
        {
            ownSide.Add(npc.Id);
        }
    }

    private float GetTravelTechnologyFactor(VeyrandKingdomTechnologies technologies)
    {
        var (uncommon, rare, epic) = IsNavalInvasion
            ? (
                VeyrandTechnology.TechnologySubtype.MilitarySeaWarTravelTimeUncommon,
                VeyrandTechnology.TechnologySubtype.MilitarySeaWarTravelTimeRare,
                VeyrandTechnology.TechnologySubtype.MilitarySeaWarTravelTimeEpic)
            : (
                VeyrandTechnology.TechnologySubtype.MilitaryLandWarTravelTimeUncommon,
                VeyrandTechnology.TechnologySubtype.MilitaryLandWarTravelTimeRare,
                VeyrandTechnology.TechnologySubtype.MilitaryLandWarTravelTimeEpic);
        // Three steps or more give 0.7, so technology takes off about three tenths of the journey
        // at best.
        return TechnologyLadder.CountSteps(technologies, uncommon, rare, epic) switch
        {
            0 => 1f,
            1 => 0.9f,
            2 => 0.8f,
            _ => 0.7f,
        };
    }
}
