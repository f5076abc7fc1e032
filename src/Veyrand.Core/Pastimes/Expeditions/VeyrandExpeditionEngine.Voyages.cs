/*
 * Takes a voyage through its life: GenerateOffer draws it, StartExpedition sends it off,
 * PlayStoryChoice rolls its story steps, and FinishExpedition or CancelExpedition takes it off the
 * list. The results of a story act on the voyage through its morale, and a dead voyage waits to be
 * settled. A success goes through ReturnHome, which pays the gold and credits the captain; a loss
 * goes through LoseAtSea, which costs the ship and perhaps the captain. Both use FindCaptain, so
 * the captain's part is settled only while he is in the engine's list.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A voyage from its offer to its end.</summary>
public partial class VeyrandExpeditionEngine
{
    private const int HardMoralePenalty = 15;
    /// <summary>
    /// Scores are clamped to the range 1 to 12, so a TestDifficulty of 1 or less is always passed
    /// and one above 12 never.
    /// </summary>
    private const int MaxTestScore = 12;
    private const int ThemesCount = 4;
    private const int ExpeditionsForAchievement = 10;

    /// <summary>The running voyages and the offers, topped up to the usual number.</summary>
    public List<VeyrandExpedition> GetAvailableListExpeditions(bool forceRefresh)
    {
        if (forceRefresh || listVeyrandExpeditions.Count < ExpeditionsMetadatas.AvailableExpeditions)
        {
            // The additions go into a new list, so a caller still walking through the former one
            // is not disturbed.
            listVeyrandExpeditions = [.. listVeyrandExpeditions];
            while (listVeyrandExpeditions.Count < ExpeditionsMetadatas.AvailableExpeditions)
            {
                listVeyrandExpeditions.Add(GenerateOffer());
            }

            // The player data still refers to the former list and has to be given the new one, or
            // the two would drift apart.
            GetPlayerData().SetNewListExpeditions(listVeyrandExpeditions);
        }

        return listVeyrandExpeditions;
    }

    public bool HasAvailableExpeditionSpot(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        // Only voyages under way take up a spot, offers do not. Once the average building level
        // reaches the minimum there are two spots, so one running voyage leaves room for another.
        var spots = world.GetAverageBuildingLevelInKingdom(kingdom) >= ExpeditionsMetadatas.MinGuildHallLevelForSecondExpedition ? 2 : 1;
        return listVeyrandExpeditions.Count(expedition => expedition.HasStarted) < spots;
    }

    /// <summary>
    /// A hard voyage on the lowest budget with a captain's bonus of 4 gives the base value minus 11
    /// (-15 + 0 + 4). With a null captain his share is left out, so the figure can be asked for
    /// before one is chosen.
    /// </summary>
    public int GetMoraleForExpedition(Expedition expedition, Expedition.BudgetLevel budgetLevel, VeyrandExpeditionNpc captainNpc) =>
        ExpeditionsMetadatas.BaseMorale
        - (expedition.Difficulty == Expedition.ExpeditionDifficulty.Hard ? HardMoralePenalty : 0)
        + budgetLevel switch
        {
            Expedition.BudgetLevel.High => ExpeditionsMetadatas.ExpeditionHighBudgetMoraleBonus,
            Expedition.BudgetLevel.Medium => ExpeditionsMetadatas.ExpeditionMediumBudgetMoraleBonus,
            _ => 0,
        }
        + (captainNpc?.GetMoraleBonus() ?? 0);

    /// <summary>Sends the captain off; the budget has been paid before.</summary>
    public void StartExpedition(VeyrandExpedition expedition, Expedition.BudgetLevel budgetLevel, VeyrandExpeditionNpc captainNpc, VeyrandExpeditionShip ship)
    {
        expedition.StartExpedition(ExpeditionsMetadatas, GetMoraleForExpedition(expedition, budgetLevel, captainNpc), captainNpc);
        if (ship != null)
        {
            // The ship's attributes reach the tests through the captain's totals, so it is
            // attached to him and not to the voyage.
            captainNpc.AttachShip(ship);
        }

        // Sets IsInExpedition, which takes the captain out of the list for hire and his ship out
        // of the free ones.
        captainNpc.StartExpedition();
        if (string.IsNullOrEmpty(captainNpc.LieutenantName))
        {
            captainNpc.LieutenantName = DrawLieutenantName();
        }

        ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.EXPEDITIONS, true);
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(GetPlayerNpc(), VeyrandSouvenir.VeyrandSouvenirType.ExpeditionStarted, null);
    }

    /// <summary>
    /// ElementAtOrDefault turns a step beyond the list of stories into a null id instead of an
    /// exception.
    /// </summary>
    public ExpeditionStory GetCurrentStory(VeyrandExpedition expedition) => expedition == null || expedition.IsFinished
        ? null
        : ExpeditionsMetadatas.GetStoryById(expedition.ListStoriesId.ElementAtOrDefault(expedition.NextStepIndex));

    /// <summary>Rolls for the choice and applies what follows; true for a success.</summary>
    public bool PlayStoryChoice(VeyrandExpedition expedition, ExpeditionStory story, ExpeditionChoice choice)
    {
        // A die of 4, a captain's bonus of 3, a voyage difficulty numbered 2 and a game set to
        // Hard give 4 + 3 + 1 - 2 - 1 = 5, which passes a TestDifficulty of 5 but not of 6. Random
        // tests leave the captain out.
        var score = RandomExtension.RollD6()
            + (choice.TestType == VeyrandTriggerEvent.ChoiceTestType.Random ? 0 : expedition.GetBonusForTest(choice.TestType))
            + 1 - (int)expedition.Difficulty
            + GetDifficulty() switch
            {
                SaveSettings.SaveDifficulty.RelaxMode or SaveSettings.SaveDifficulty.Easy => 1,
                SaveSettings.SaveDifficulty.Hard or SaveSettings.SaveDifficulty.VeryHard => -1,
                SaveSettings.SaveDifficulty.Insane => -2,
                _ => 0,
            };
        var isSuccess = Math.Clamp(score, 1, MaxTestScore) >= choice.TestDifficulty;
        ApplyStoryTestResult(expedition, choice, isSuccess);
        return isSuccess;
    }

    public void ApplyStoryTestResult(VeyrandExpedition expedition, ExpeditionChoice choice, bool isSuccess)
    {
        foreach (var reward in isSuccess ? choice.ListSuccessRewards : choice.ListFailureRewards)
        {
            ApplyStoryReward(expedition, reward);
        }

        // The rewards change the morale, so this check has to follow them. A dead voyage skips
        // OnStoryEnd and is left for FinishExpedition.
        if (!expedition.IsDead)
        {
            expedition.OnStoryEnd(ExpeditionsMetadatas);
        }
    }

    public void ApplyStoryReward(VeyrandExpedition expedition, ExpeditionReward reward)
    {
        var morale = (int)reward.RewardNumberValue;
        // A loss may be written with either sign in the data: 5 and -5 both take 5 away.
        expedition.AddMorale(reward.Type == ExpeditionReward.RewardType.HP_LOSS ? -Math.Abs(morale) : morale);
    }

    public void ResupplyExpeditions(VeyrandExpedition expedition, VeyrandNpc playerNpc)
    {
        expedition.AddMorale(ExpeditionsMetadatas.ResupplyMoraleBonus);
        // StartExpedition raised this flag, and lowering it here marks the voyage's one resupply
        // as used.
        expedition.CanResupply = false;
        playerNpc.ChangeGold(-ExpeditionsMetadatas.ResupplyMoralePrice, "expedition_resupply");
    }

    public void CancelExpedition(VeyrandExpedition expedition)
    {
        // The captain is freed without gaining a level. His ship is only detached, not destroyed,
        // so it stays in the fleet and can sail again.
        FindCaptain(expedition)?.OnExpeditionFinished(expedition, false);
        listVeyrandExpeditions.Remove(expedition);
    }

    /// <summary>Settles a finished or lost voyage; true only for a success.</summary>
    public bool FinishExpedition(VeyrandExpedition expedition, VeyrandNpc playerNpc)
    {
        // Only a dead voyage, or one that was started and has run its course, can be settled.
        // Anything else, null included, returns false and changes nothing, so false alone does not
        // mean a loss.
        if (expedition == null || (!expedition.IsDead && !(expedition.HasStarted && expedition.IsFinished)))
        {
            return false;
        }

        var isSuccess = !expedition.IsDead;
        if (isSuccess)
        {
            ReturnHome(expedition, playerNpc);
        }
        else
        {
            LoseAtSea(expedition);
        }

        // Makes room for a new offer and keeps OnDayPassed from settling a lost voyage again.
        listVeyrandExpeditions.Remove(expedition);
        var result = isSuccess ? "EVENT_EXPEDITION_END_SUCCESS" : "EVENT_EXPEDITION_END_FAIL";
        DataContainer.Instance.AnalyticsSender?.SendEvent(result);
        DataContainer.Instance.AnalyticsSender?.SendEvent(result + "_" + (int)expedition.Difficulty);
        return isSuccess;
    }

    public int GetExpeditionReward(VeyrandExpedition expedition) => expedition.CalculateGoldReward(ExpeditionsMetadatas);

    private VeyrandExpedition GenerateOffer()
    {
        var difficulty = Expedition.DrawDifficulty(ExpeditionsMetadatas.ProbabilityToHaveEasyOrHardDifficulty);
        var theme = (Expedition.ExpeditionTheme)RandomExtension.NextInt(0, ThemesCount - 1);
        return new VeyrandExpedition(TranslationService.Instance, ExpeditionStory.StoryType.Generic, difficulty, theme);
    }

    private void ReturnHome(VeyrandExpedition expedition, VeyrandNpc playerNpc)
    {
        // Gold, artefact progress, skill point and pet do not depend on the captain, so they are
        // granted even when he is not found.
        playerNpc.ChangeGold(GetExpeditionReward(expedition), "expedition_reward");
        if (expedition.ContainsArtefactFragment)
        {
            VeyrandArtefactsEngine.Instance.AddProgressToArtefactSearch((int)expedition.Difficulty);
        }

        var captain = FindCaptain(expedition);
        if (captain != null)
        {
            captain.OnExpeditionFinished(expedition, true);
            // OnExpeditionFinished has already counted this voyage, so the tenth success is the
            // first to qualify.
            if (captain.ExpeditionsCount >= ExpeditionsForAchievement)
            {
                UnlockAchievement("25FF624");
            }

            // A captain who began dying at sea still completes the voyage and gets its credit
            // before the event about his death is raised.
            if (captain.IsDying)
            {
                TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ExpeditionCaptainDead, captain, 10);
                Logger.Log("The captain is dead!");
            }
        }

        if (expedition.Difficulty == Expedition.ExpeditionDifficulty.Hard)
        {
            GetPlayerData().ChangeSkillPoints(1);
        }

        VeyrandGardenEngine.Instance.UnlockPetFromExpedition(playerNpc, expedition.Difficulty);
    }

    private void LoseAtSea(VeyrandExpedition expedition)
    {
        var captain = FindCaptain(expedition);
        if (captain == null)
        {
            return;
        }

        if (captain.CurrentShip != null)
        {
            // This has to come before OnExpeditionFinished, which clears CurrentShip; afterwards
            // the ship to destroy would be unknown.
            DestroyShip(captain.CurrentShip);
        }

        captain.OnExpeditionFinished(expedition, false);
        // The AvoidDeath bonus is the part of the roll that saves him: with 20 points, a roll of
        // 19 keeps the captain and a roll of 20 removes him.
        if (RandomExtension.RollD100() >= GetBonusTypeForSkill(VeyrandExpeditionSkillMetadata.ExpeditionSkillType.AvoidDeath))
        {
            listAvailableExpeditionNpcs.Remove(captain);
        }
    }

    /// <summary>
    /// The search goes by Id and returns the object from the engine's list, so changes reach the
    /// captain that the harbour shows and the save stores.
    /// </summary>
    private VeyrandExpeditionNpc FindCaptain(VeyrandExpedition expedition) =>
        expedition.CaptainNpc == null ? null : listAvailableExpeditionNpcs.Find(captain => captain.Id == expedition.CaptainNpc.Id);
}
