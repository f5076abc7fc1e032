/*
 * Runs one expedition at a time, from the offer to the return home. StartExpedition records the
 * chosen one and its reward, OnGameEnd moves it on after a game, GetCurrentStory and
 * PlayStoryChoice take it through its stories, and FinishExpedition hands the artefact to the crew
 * and clears the slot. The running expedition and the offers are held in fields and read from
 * their slots when those are null, so each change is followed by a save. InitMetadatas must come
 * first, because drawing, pricing and story lookup all read ExpeditionsData.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>Sends the museum's crew on expeditions, which move on with the coach's home games.</summary>
public partial class ExpeditionEngine : SportsEngine<ExpeditionEngine>
{
    public const string PREFS_AVAILABLE_EXPEDITIONS = "PREFS_AVAILABLE_EXPEDITIONS";
    public const string PREFS_CURRENT_EXPEDITION = "PREFS_CURRENT_EXPEDITION";

    private List<Expedition> listExpeditions;
    private Expedition currentExpedition;

    public MuseumExpeditionsData ExpeditionsData { get; set; }

    public void InitMetadatas(MuseumExpeditionsData data) => ExpeditionsData = data;

    public override void RestartGame()
    {
        // Only the held copies are dropped; the slots are left alone, so the next getter reads
        // from the store again.
        listExpeditions = null;
        listAvailableArcheologists = null;
        ImportGameSave(null, null);
    }

    /// <summary>
    /// Replaces what is held without saving it. A null makes the matching getter go back to its
    /// slot.
    /// </summary>
    public void ImportGameSave(ExpeditionCrew crew, Expedition expedition) => (expeditionCrew, currentExpedition) = (crew, expedition);

    public List<Expedition> GetAvailableListExpeditions(bool forceRefresh = false) =>
        GetOffer(ref listExpeditions, PREFS_AVAILABLE_EXPEDITIONS, forceRefresh, GenerateAvailableExpeditions);

    public List<Expedition> GenerateAvailableExpeditions() => [.. Enumerable.Range(0, ExpeditionsData.AvailableExpeditions).Select(_ => GenerateExpedition())];

    public void SaveAvailableExpeditions() => SaveIfLoaded(PREFS_AVAILABLE_EXPEDITIONS, listExpeditions);

    /// <summary>
    /// Adds a base for the difficulty, a bonus for the budget and one for each crew member. A Hard
    /// expedition on a low budget with two members worth 5 each gives 25 + 0 + 10 = 35.
    /// </summary>
    public int GetMoraleForExpedition(Expedition expedition, Expedition.BudgetLevel budgetLevel)
    {
        var byDifficulty = expedition.Difficulty switch
        {
            Expedition.ExpeditionDifficulty.Easy => 50,
            Expedition.ExpeditionDifficulty.Hard => 25,
            _ => 40,
        };
        var byBudget = budgetLevel switch
        {
            Expedition.BudgetLevel.High => ExpeditionsData.ExpeditionHighBudgetMoraleBonus,
            Expedition.BudgetLevel.Medium => ExpeditionsData.ExpeditionMediumBudgetMoraleBonus,
            _ => 0,
        };
        return byDifficulty + byBudget + Crew.Sum(archeologist => archeologist.GetMoraleBonus());
    }

    /// <summary>Records an expedition that its own start has set on its way, and draws what it will find.</summary>
    public void StartExpedition(Expedition selectedExpedition, Expedition.BudgetLevel budgetLevel, IPersonaEngine personaEngine)
    {
        currentExpedition = selectedExpedition;
        // A reward that is already set is kept; otherwise it is drawn now, and stays null if the
        // catalogue yields no artefact.
        currentExpedition.ArtefactRewardId ??= ExpeditionsData.DrawArtefact()?.Id;
        SaveCurrentExpedition();
    }

    public Expedition GetCurrentExpedition() => currentExpedition ??= DataContainer.Instance.LoadFromSlot<Expedition>(PREFS_CURRENT_EXPEDITION);

    public void SaveCurrentExpedition() => DataContainer.Instance.SaveToSlot(PREFS_CURRENT_EXPEDITION, GetCurrentExpedition());

    public void OnGameEnd()
    {
        if (GetCurrentExpedition() is { } expedition)
        {
            expedition.OnGameEnd();
            SaveCurrentExpedition();
        }
    }

    /// <summary>
    /// An index past the last story gives a null id to look up, not an exception.
    /// </summary>
    public ExpeditionStory GetCurrentStory() => GetCurrentExpedition() is { } expedition
        ? ExpeditionsData.GetStoryById(expedition.ListStoriesId.ElementAtOrDefault(expedition.NextStepIndex))
        : null;

    /// <summary>Tests the choice with a die and moves on; true when it went well.</summary>
    public bool PlayStoryChoice(ExpeditionStory story, ExpeditionChoice choice, IPersonaEngine personaEngine)
    {
        // Without an expedition or a crew member to sign the post, the method stops before the
        // roll and changes nothing.
        if (GetCurrentExpedition() is not { } expedition || DrawCrewMember() is not { } author)
        {
            return false;
        }

        // Regular gives 0. A difficulty numbered below Regular adds to the roll, and one numbered
        // above it takes away.
        var ease = (int)Expedition.ExpeditionDifficulty.Regular - (int)expedition.Difficulty;
        // A tie is a success: on a Regular expedition, a roll of 4 with a bonus of 2 passes a
        // TestDifficulty of 6. A TestType of 0 gets no bonus.
        var success = RandomExtension.RollD6() + (choice.TestType == 0 ? 0 : expedition.GetBonusForTest(choice.TestType)) + ease >= choice.TestDifficulty;
        (success ? choice.ListSuccessRewards : choice.ListFailureRewards).ForEach(ApplyStoryReward);
        // Read after the rewards, as they change the morale; a dead expedition doesn't go on to
        // another story.
        if (!expedition.IsDead)
        {
            expedition.OnStoryEnd(ExpeditionsData);
        }

        SaveCurrentExpedition();
        if (story.ListPersonaMessages.Sample() is { } post)
        {
            personaEngine.AddGenericMessage(author.GetCompleteName(), post.Replace("CITY", expedition.City), shouldSave: true);
        }

        return success;
    }

    /// <summary>
    /// Needs a current expedition. The value is cut to a whole number before its sign is set, and
    /// HP_LOSS is the one type that lowers morale: 3 becomes -3.
    /// </summary>
    public void ApplyStoryReward(ExpeditionReward reward) =>
        GetCurrentExpedition().AddMorale((int)reward.RewardNumberValue * (reward.Type == ExpeditionReward.RewardType.HP_LOSS ? -1 : 1));

    /// <summary>Closes an expedition that is home or lost; true when it came home.</summary>
    public bool FinishExpedition()
    {
        // No expedition at all fails this pattern too. Past this point the getter has filled
        // currentExpedition, so the field can be used directly.
        if (GetCurrentExpedition() is not ({ IsFinished: true } or { IsDead: true }))
        {
            return false;
        }

        var success = !currentExpedition.IsDead;
        if (success && currentExpedition.ArtefactRewardId.isNotEmpty())
        {
            GetExpeditionCrew().AddArtefact(currentExpedition.ArtefactRewardId);
        }

        GetExpeditionCrew().OnExpeditionFinished(currentExpedition, success);
        // Both the field and the slot must be cleared, or GetCurrentExpedition would bring the
        // finished expedition back from the store.
        currentExpedition = null;
        DataContainer.Instance.DeleteFromSlot(PREFS_CURRENT_EXPEDITION);
        SaveExpeditionCrew();
        return success;
    }

    public string TransformText(Expedition expedition, SportsTeam coachTeam, SportsTeam rivalTeam, string text, ExpeditionChoice choice = null)
    {
        if ((expedition.LinkedCharacter ?? DrawCrewMember()) is not { } character)
        {
            return text;
        }

        // A text without a choice fixes the character on the expedition, so later texts name the
        // same one. A character drawn for a choice's text isn't kept.
        if (choice == null)
        {
            expedition.LinkedCharacter = character;
        }

        // The order matters: RIVALTEAM and TEAMNAME both contain TEAM, so they must be replaced
        // before it. With no rival team, RIVALTEAM is simply removed. A player is sampled whatever
        // the text holds, so the team needs at least one.
        text = text
            .Replace("CITY", expedition.City)
            .Replace("COACH", coachTeam.coachName)
            .Replace("RIVALTEAM", rivalTeam?.getTeamCompleteName(startsWithLowerCase: true))
            .Replace("TEAMNAME", coachTeam.name)
            .Replace("TEAM", coachTeam.name)
            .Replace("PLAYER", coachTeam.GetListAllPlayers().Sample().name)
            .Replace("CHARACTER", character.FirstName)
            .Replace("RANDCHAR", character.FirstName);
        var words = DataContainer.Instance.ProceduralTextEngine;
        return words.ReplaceAllProceduralText(words.ReplaceGenderTexts(text, character), '|');
    }

    /// <summary>What is on offer: as kept, else as stored, else drawn now and stored.</summary>
    private static List<T> GetOffer<T>(ref List<T> offer, string key, bool forceRefresh, Func<List<T>> generate)
    {
        // The ref fills the caller's own field. An empty stored list still counts as an offer and
        // isn't drawn again unless forceRefresh is set.
        offer ??= DataContainer.Instance.LoadFromSlot<List<T>>(key);
        if (offer == null || forceRefresh)
        {
            offer = generate();
            DataContainer.Instance.SaveToSlot(key, offer);
        }

        return offer;
    }

    private static void SaveIfLoaded(string key, object data)
    {
        // Skipping null keeps an offer that was never loaded from overwriting the stored one.
        if (data != null)
        {
            DataContainer.Instance.SaveToSlot(key, data);
        }
    }

    private Expedition GenerateExpedition()
    {
        var difficulty = Expedition.DrawDifficulty(ExpeditionsData.ProbabilityToHaveEasyOrHardDifficulty);
        var theme = SportsDice.RollsAtMost(9) ? Expedition.ExpeditionTheme.Egypt : Expedition.ExpeditionTheme.Mediterranean;
        return new Expedition(ExpeditionStory.StoryType.Generic, difficulty, theme);
    }
}
