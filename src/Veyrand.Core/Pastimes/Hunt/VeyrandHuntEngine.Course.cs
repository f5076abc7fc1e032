using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using TriggerType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Pastimes;

/// <content>The course of a hunt, from the first horn to the cloth on the wagon.</content>
public partial class VeyrandHuntEngine
{
    private const int DaysUntilAvailableAgain = 366;

    /// <summary>Pays for a hunt and sends it out; null when one is under way already or the purse is too light.</summary>
    public VeyrandHunt StartHunt(
        VeyrandHuntAnimal.HuntRegion region,
        VeyrandHuntAnimal.HuntDifficulty difficulty,
        VeyrandNpc masterOfHuntNpc,
        VeyrandNpc cupBearerNpc,
        VeyrandNpc charmingCompanyNpc)
    {
        var player = GetPlayerNpc();
        var price = HuntMetadatas.HuntDifficultyPrices[(int)difficulty];
        if (IsCurrentlyInHunt(player) || player.Gold < price)
        {
            return null;
        }

        player.ChangeGold(-price, "hunt_start");
        var today = GetWorld().CurrenDayIndex;
        var hunt = new VeyrandHunt(
            player, region, difficulty, today, HuntMetadatas.HuntDurationInDays, masterOfHuntNpc.Id, cupBearerNpc?.Id, charmingCompanyNpc?.Id);
        if (cupBearerNpc != null)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                player, cupBearerNpc, true, HuntMetadatas.CupBearerRelBonus, true, "hunt_cup_bearer", VeyrandNpcRelationship.RelationshipChangeReason.Hunt);
        }

        GetHuntSavedData().StartNewHunt(hunt, today);
        AnnounceHunt(masterOfHuntNpc, player);
        return hunt;
    }

    /// <summary>A success on the hunt; 0 counts what the master, the lodge, the weapon and the hunter's skills are worth.</summary>
    public void AddProgressToCurrentHunt(VeyrandNpc playerNpc, int progress)
    {
        if (GetCurrentHunt(playerNpc) is not { } hunt)
        {
            return;
        }

        if (progress == 0)
        {
            progress = GetMaxReachableScoreWithSetup((int)hunt.Region, GetHunterProfile().CurrentHuntItemId, GetNpcById(hunt.MasterOfHuntNpcId));
        }

        hunt.AddProgress(progress);
        Logger.Log($"Adding hunt progress: {progress}, total: {hunt.Progress}");
    }

    /// <summary>Ends the player's hunt: the animal on the wagon, and whether its place on the wall was still empty.</summary>
    public Pair<VeyrandHuntAnimal, bool> FinishHunt()
    {
        var player = GetPlayerNpc();
        if (GetCurrentHunt(player) is not { } hunt)
        {
            return new(null, false);
        }

        var animal = GetAnimalReward(hunt);
        var isNew = animal != null && !HasCapturedAnimal(animal);
        if (isNew)
        {
            HangUp(animal, player);
        }
        else if (animal != null)
        {
            player.ChangeGold(GetGoldRewardForDuplicateAnimal(animal), "hunt_duplicate_animal");
        }

        GetHunterProfile().AddXp(hunt.GetXpFromHunt(HuntMetadatas, hunt.Difficulty));
        GetHuntSavedData().CurrentHunt = null;
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(player, VeyrandSouvenir.VeyrandSouvenirType.HuntFinished, null);
        return new(animal, isNew);
    }

    /// <summary>The better the hunt, the greater the beasts among which chance picks; those that are missing on the wall come first.</summary>
    public VeyrandHuntAnimal GetAnimalReward(VeyrandHunt hunt)
    {
        var averageProgress = HuntMetadatas.EventsPerHunt == 0 ? 0 : hunt.Progress / HuntMetadatas.EventsPerHunt;
        var animals = HuntMetadatas.ListAnimals.FindAll(animal => animal.Region == hunt.Region);
        var reachable = animals.FindAll(animal => animal.Level <= averageProgress);
        if (reachable.Count == 0)
        {
            return animals.MinBy(animal => animal.Level);
        }

        var missing = reachable.FindAll(animal => !HasCapturedAnimal(animal));
        return (missing.Count > 0 ? missing : reachable).Sample();
    }

    /// <summary>Whom the player can take along as master of the hunt or cup-bearer, the best hunter first.</summary>
    public List<VeyrandNpc> GetHunters(VeyrandNpc player)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var hunters = characters.GetListDirectSubjects(player);
        if (player.CurrentCareerType != VeyrandNpc.CareerType.Hunter)
        {
            var rank = player.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None;
            var lords = characters.GetRulingNpcsInKingdom(player.CurrentKingdomId).FindAll(npc => npc.GetHighestJob().Type < rank);

            // Nobody rules below a count; his own people know the woods as well.
            hunters = lords.Count > 0 ? lords : hunters;
        }

        return hunters.Where(npc => npc.IsOfAge && npc.IsFree && npc != player).OrderByDescending(npc => npc.GetTotalWarAttribute()).ToList();
    }

    public void OnNpcDied(VeyrandNpc npc) => LeaveCompany(npc, "hunt_master_died");

    public void OnNpcImprisoned(VeyrandNpc npc) => LeaveCompany(npc, "hunt_master_imprisoned");

    /// <summary>
    /// The stories of a hunt that has lost its master go on with somebody else of the company, or of those who could have led it.
    /// His talent is lost to it.
    /// </summary>
    private void LeaveCompany(VeyrandNpc npc, string messageOfMaster)
    {
        var player = GetPlayerNpc();
        if (GetCurrentHunt(player) is not { } hunt)
        {
            return;
        }

        hunt.Leave(npc);
        var successor = GetHunters(player)
            .Prepend(GetNpcById(hunt.CupBearerNpcId))
            .Concat(VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId))
            .FirstOrDefault(hunter => hunter is { IsFree: true, IsDying: false } && hunter != player);
        if (successor != null && VeyrandGameEngine.Instance.RecastHunt(npc, successor))
        {
            ToastService.Instance.Toast(
                TranslationService.Instance.GetString(messageOfMaster, npc.GetDisplayName(false), successor.GetDisplayName(false)));
        }
    }

    /// <summary>A hunt ends with the character who rode out.</summary>
    internal void OnPlayerChanged() => GetHuntSavedData().CurrentHunt = null;

    private void AnnounceHunt(VeyrandNpc masterOfHuntNpc, VeyrandNpc player)
    {
        var parameters = new Dictionary<string, object>
        {
            [VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD] = masterOfHuntNpc,
            [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = player,
        };
        TriggerEvent(TriggerType.HuntStart, parameters);
        var daysBetweenEvents = HuntMetadatas.HuntDurationInDays / (HuntMetadatas.EventsPerHunt + 1);
        for (var i = 1; i <= HuntMetadatas.EventsPerHunt; i++)
        {
            TriggerEvent(TriggerType.HuntEvent, parameters, daysBetweenEvents * i);
        }

        TriggerEvent(TriggerType.HuntEnd, parameters, HuntMetadatas.HuntDurationInDays);
        TriggerEvent(TriggerType.HuntAvailableAgain, parameters, DaysUntilAvailableAgain);
    }

    private void HangUp(VeyrandHuntAnimal animal, VeyrandNpc player)
    {
        GetListTrophies().Add(new VeyrandHuntTrophy(animal.Id, GetWorld(), player));
        VeyrandCharacterEngine.Instance.ChangeLegacyScore(player, HuntMetadatas.TrophyLegacyScoreBonuses[(int)animal.GetDifficulty()], "hunt");
        switch (GetTrophiesCount())
        {
            case 10:
                UnlockAchievement("484E782");
                break;
            case 25:
                UnlockAchievement("714AF7B");
                break;
        }
    }
}
