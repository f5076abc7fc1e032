/*
 * Draws a board of daily challenge recipes, stores it as a list of ids and turns a picked one into
 * a running challenge. InitData must come before the board is generated or read, since both need
 * the recipes. ChallengesEngine makes and saves the chosen challenge.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>Dormant, the leagues only prepare it: a board of daily challenges from which the player may pick.</summary>
public class BountyEngine
{
    public const string PREFS_BOUNTIES = "PREFS_BOUNTIES";

    private static BountyEngine instance;

    private List<string> listAvailableChallengeModels;

    public ChallengeModels ChallengeModels { get; set; }

    public static BountyEngine GetInstance() => instance ??= new BountyEngine();

    public void InitData(ChallengeModels model) => ChallengeModels = model;

    public void RestartGame() => listAvailableChallengeModels = null;

    public List<ChallengeModel> GetAvailableBounties(bool isMpDisabled)
    {
        // Reads the stored board anew at each call, replacing the list in memory.
        listAvailableChallengeModels = DataContainer.Instance.DataSaver.Load<List<string>>(PREFS_BOUNTIES, true) ?? [];
        // Ids whose recipe no longer exists become null and are filtered out.
        return listAvailableChallengeModels.ConvertAll(ChallengeModels.GetTemplateModelById).FindAll(model => model != null);
    }

    public void GenerateNewBounties(int challengesToGenerate, bool isPlayerMode, bool isStadiumAllowed)
    {
        var candidates = ChallengeModels.ListChallengeModels
            .Where(model => model.IsDaily && model.Type != ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED)
            .Select(model => model.Id)
            .ToList();
        candidates.Shuffle();
        // Offers twice as many as asked for, so that there is a choice: 3 gives up to 6, fewer
        // when there are not enough candidates.
        listAvailableChallengeModels = candidates.Take(2 * challengesToGenerate).ToList();
        SaveAvailableBounties();
    }

    public void OnBountySelected(IBountyHunter playerProfile, ChallengeModel challengeModel)
    {
        playerProfile.SpendBountyPoints();
        ChallengesEngine.GetInstance().GenerateChallengeFromModel(challengeModel, true, 0);
        ChallengesEngine.GetInstance().SaveChallenges();
        // Taking it off the board and saving keeps the same bounty from being picked again.
        listAvailableChallengeModels?.Remove(challengeModel.Id);
        SaveAvailableBounties();
    }

    public void SaveAvailableBounties() => DataContainer.Instance.DataSaver.Save(PREFS_BOUNTIES, listAvailableChallengeModels, true);
}
