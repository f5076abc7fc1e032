/*
 * Keeps one owner in memory and in the save slot, and has him write to the coach at fixed points
 * of the year. Each event chooses titles and messages from ownerEngineMetadatas, so InitMetadatas
 * must come first. Write fills the tokens from the club, the owner and the player, then Send posts
 * the letter under the owner's name. OnSeasonEnd also decides whether ChangeOwner puts a successor
 * in his place.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>Plays the club's owner through the year: the goal, the reviews, the budget and the succession.</summary>
public partial class OwnerEngine : SportsEngine<OwnerEngine>
{
    private const string PREFS_OWNER = "PREFS_OWNER";

    public OwnerEngineMetadatas ownerEngineMetadatas;

    /// <summary>
    /// Null until GetOwner has run, and again after RestartGame; code that reads it directly relies
    /// on an earlier GetOwner call.
    /// </summary>
    private OwnerNpc owner;

    private static BaseProceduralTextEngine Words => DataContainer.Instance.ProceduralTextEngine;

    public void InitMetadatas(OwnerEngineMetadatas metadatas) => ownerEngineMetadatas = metadatas;

    public OwnerEngineMetadatas GetMetadatas() => ownerEngineMetadatas;

    /// <summary>
    /// Forgets the owner in memory only; the next GetOwner looks in the save slot again.
    /// </summary>
    public override void RestartGame() => owner = null;

    public OwnerNpc GetOwner()
    {
        // Memory comes first, then the save slot, and only then a new owner.
        owner ??= DataContainer.Instance.LoadFromSlot<OwnerNpc>(PREFS_OWNER);
        if (owner == null)
        {
            // The field must be set before saving: SaveOwner calls GetOwner, which would otherwise
            // come back here without end.
            owner = GenerateOwnerNpc();
            SaveOwner();
        }

        return owner;
    }

    public void SaveOwner() => DataContainer.Instance.SaveToSlot(PREFS_OWNER, GetOwner());

    public void StartSave(Season season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // Set before the letter, whose MONEY token is read from it.
        coachTeam.teamMoney = data.BasePayroll;
        Write(coachTeam, data.ListInitTitles, Pick(data.ListInitMessages), postmanEngine);
    }

    public void OnStartFreeAgency(Season season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        var (titles, messages) = GetOwner().CurrentGoal switch
        {
            OwnerNpc.SeasonGoal.Champion => (data.ListGoalChampionTitles, data.ListGoalChampionMessages),
            OwnerNpc.SeasonGoal.Playoffs => (data.ListGoalPlayoffsTitles, data.ListGoalPlayoffsMessages),
            _ => (data.ListGoalFiveHundredTitles, data.ListGoalFiveHundredMessages),
        };
        Write(coachTeam, titles, Pick(messages), postmanEngine);
    }

    public void OnMidSeasonReached(Season season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // A quarter of the season less one win is enough: 19 wins in a season of 80 games.
        var isPleased = season.getTeamStatsById(coachTeam.id).wins >= season.GetSeasonLength() / 4 - 1;
        // The dice decide only whether the reputation moves; the review is written either way and
        // follows the wins.
        if (SportsDice.RollsBelow(data.MidSeasonProbabilityToChangeReputation))
        {
            GetOwner().ChangeReputation(isPleased ? 1 : -1);
        }

        var message = Pick(isPleased ? data.ListMidSeasonReviewPositiveMessages : data.ListMidSeasonReviewNegativeMessages);
        Write(coachTeam, data.ListMidSeasonReviewTitles, message, postmanEngine);
        SaveOwner();
    }

    public void OnSeasonEnd(Season season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // Comes first because the result and the owner's state afterwards decide which letter is
        // due. A departure takes the place of the letter about the goal.
        var isReached = GetOwner().OnSeasonEnd(season, coachTeam, data);
        if (owner.Age >= owner.AgeOfDeath || owner.IsSellingTeam)
        {
            ChangeOwner(coachTeam, postmanEngine);
        }
        else if (isReached)
        {
            Write(coachTeam, data.ListSeasonEndGoalReachedTitles, Pick(data.ListSeasonEndGoalReachedMessages), postmanEngine);
        }
        else
        {
            Write(coachTeam, data.ListSeasonEndGoalNotReachedTitles, Pick(data.ListSeasonEndGoalNotReachedMessages), postmanEngine);
        }

        // Stores the successor too, as ChangeOwner does not save.
        SaveOwner();
    }

    public void GrantSpecialBudgetExtension(SportsTeam coachTeam)
    {
        GetOwner().GrantSpecialBudgetExtension(ownerEngineMetadatas.PayrollBonusCooldown);
        coachTeam.teamMoney += ownerEngineMetadatas.PayrollSpecialIncrease;
        SaveOwner();
    }

    /// <summary>
    /// Each replacement runs over the result of the one before, and case matters. The OWNER token
    /// takes the current owner, which during a succession is already the new one.
    /// </summary>
    public string ReplacePostmanStrings(string message, SportsTeam coachTeam) => message
        .Replace("COACH", coachTeam.coachName)
        .Replace("TEAM", coachTeam.getTeamCompleteName(startsWithLowerCase: true))
        .Replace("MONEY", "{0:0}".Format(coachTeam.teamMoney))
        .Replace("CITY", coachTeam.city)
        .Replace("OWNER", GetOwner().GetCompleteName());

    private static OwnerNpc GenerateOwnerNpc()
    {
        var npc = new OwnerNpc();
        npc.Init(Words.ProceduralTextMetadata);
        return npc;
    }

    private static string Pick(List<Translation> texts) => Translation.GetTranslationFromListOrDefault("", texts);

    private static void Send(OwnerNpc sender, List<Translation> titles, string message, IPostmanEngine postmanEngine) =>
        postmanEngine.SendGenericMessage(sender.GetCompleteName(), Pick(titles), message, BasePostmanEngine.OWNER_TAG, isNews: false);

    private void Write(SportsTeam coachTeam, List<Translation> titles, string message, IPostmanEngine postmanEngine, SportsPlayer player = null)
    {
        // Goes before the pronouns, because one of them is contained in the OWNER token.
        message = ReplacePostmanStrings(message, coachTeam);
        // Without a player, PLAYER tokens and pronouns are left as they stand.
        if (player != null)
        {
            message = Words.ReplaceGenderTexts(message.Replace("PLAYER", Words.MakePlayerLink(player, isBold: true)), player);
        }

        Send(GetOwner(), titles, message, postmanEngine);
    }

    private void ChangeOwner(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var data = ownerEngineMetadatas;
        // Kept because the field is overwritten below, while the letter still needs the old
        // owner's name, gender and signature.
        var former = owner;
        // Death takes precedence when the owner was selling as well.
        var hasDied = former.Age >= former.AgeOfDeath;
        owner = GenerateOwnerNpc();
        owner.OwnershipYears = 0;
        // An heir takes over the family's name and a reputation pulled towards the middle: 9
        // becomes 6 and 2 becomes 4, while 4 to 6 give way to the heir's own generated level.
        // After a sale, or without an heir, everything is new.
        if (hasDied && former.HasHeir)
        {
            owner.Name = former.Name;
            owner.ReputationLevel = former.ReputationLevel switch
            {
                > 6 => 6,
                <= 3 => 4,
                _ => owner.ReputationLevel,
            };
        }

        // OOWNER is the former owner and must be filled first: it contains OWNER, which
        // ReplacePostmanStrings would turn into the successor's name.
        var message = Pick(hasDied ? data.ListSeasonEndOwnerDeadMessages : data.ListSeasonEndSellingMessages).Replace("OOWNER", former.GetCompleteName());
        message = Words.ReplaceGenderTexts(ReplacePostmanStrings(message, coachTeam), former);
        // The successor signs the news of a death; a seller signs his own farewell.
        Send(hasDied ? owner : former, hasDied ? data.ListSeasonEndOwnerDeadTitles : data.ListSeasonEndSellingTeamTitles, message, postmanEngine);
    }
}
