using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>What needs somebody else: a victim, a favourite, or a sleeve to wear.</content>
public sealed partial class TournamentPreActivityScreen
{
    private static string WriteAbout(string text, VeyrandNpc npc)
    {
        var texts = DataContainer.Instance.ProceduralTextEngine;
        return texts.ReplaceGenderTexts(texts.ReplaceAllProceduralText(text, '|'), npc);
    }

    private List<VeyrandTournamentKnight> GetParticipants() =>
        selectedCompetition.ListParticipantsIds.ConvertAll(Engine.GetKnightById).OrderByDescending(knight => knight.GetElo()).ToList();

    private async Task SabotageKnight(VeyrandTournamentPreActivityMetadata activity, Sprite sprite)
    {
        var knight = await PickKnight(activity, GetParticipants().FindAll(other => !other.IsPlayer));
        if (knight != null)
        {
            knight.ApplyTemporaryBonus(VeyrandTournamentPreActivityMetadata.TournamentActivityType.Defense, activity.Bonus);
            await ShowOutcome(activity, WriteAbout(activity.GetSuccessText().ReplaceName("{TARGET}", knight.GetCompleteName()), knight), sprite);
        }

        StartCompetition();
    }

    private async Task BetOnKnight(VeyrandTournamentPreActivityMetadata activity, Sprite sprite)
    {
        var knight = await PickKnight(activity, GetParticipants().OrderByDescending(other => other.IsPlayer).ToList());
        if (knight != null)
        {
            selectedCompetition.PlayerPlacesBet(knight, activity.Bonus);
            await ShowOutcome(activity, WriteAbout(activity.GetSuccessText().ReplaceName("{TARGET}", knight.GetCompleteName()), knight), sprite);
        }

        StartCompetition();
    }

    private async Task<VeyrandTournamentKnight> PickKnight(VeyrandTournamentPreActivityMetadata activity, List<VeyrandTournamentKnight> knights)
    {
        var labels = knights.ConvertAll(knight =>
            GetString("tournaments_rated", RichText.Escape(knight.GetCompleteName()), knight.Level, knight.GetElo()));
        var index = await OpenOptionsMenu(activity.NameAndTranslations.GetText(), labels, false, false);
        return index < 0 ? null : knights[index];
    }

    private void AskForFavor(VeyrandTournamentPreActivityMetadata activity)
    {
        var player = GetPlayerNpc(false);
        var candidates = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId)
            .Where(npc => npc.Gender != player.Gender && player.CanLove(npc) && npc.IsFree)
            .OrderByDescending(npc => npc.Id == player.SpouseId)
            .ThenByDescending(npc => npc.GetHighestJob()?.Type)
            .ToList();
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(activity.NameAndTranslations.GetText(), candidates, NpcPickerScreen.NpcPickerConfig.RelationshipWith, true, -1));
    }

    private void OnNpcPickedForFavor(VeyrandNpc target) => Run(async () =>
    {
        if (target is null or { IsDead: true })
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        hasChosen = true;
        var player = GetPlayerNpc(false);
        var spouse = player.GetWeddedSpouse();
        var favor = Engine.GetListAvailableActivities().Find(activity => activity.Type == VeyrandTournamentPreActivityMetadata.TournamentActivityType.NpcFavor);
        var isSpouse = target == spouse;
        string text;
        if (RandomExtension.RollD100() >= favor.ProbabilityNpcFlavorSuccess && !isSpouse)
        {
            text = favor.GetFailureText();
            ChangeOpinion(target, -favor.Bonus);
        }
        else if (spouse == null || isSpouse)
        {
            text = favor.GetSuccessText();
            ChangeOpinion(target, favor.Bonus);
        }
        else
        {
            text = favor.GetSuccessTextWithSpouse();
            ChangeOpinion(target, favor.Bonus * 2);
            ChangeOpinion(spouse, -favor.Bonus * 2);
        }

        text = text
            .ReplaceName("{KNIGHT}", player.GetDisplayName())
            .ReplaceName("{TARGET}", target.GetDisplayName())
            .ReplaceName("{TARGET2}", spouse?.GetCompleteName());
        await ShowOutcome(favor, WriteAbout(text, target), favor.LocalImage);
        StartCompetition();
    });

    private void ChangeOpinion(VeyrandNpc other, int bonus) => VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
        GetPlayerNpc(false), other, true, bonus, true, "tournament_favor", VeyrandNpcRelationship.RelationshipChangeReason.TournamentFavor);
}
