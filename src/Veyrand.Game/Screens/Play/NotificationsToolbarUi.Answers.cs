/*
 * Holds the answers to notices that need a word of explanation or a question before anything
 * opens. The notices built in GetMattersOfRank and GetDuties call these methods when clicked. Most
 * end in Tell, which shows a popup and, if given a link, lets AddWay put in a second button that
 * leads to the right screen. The move to the next era is the exception: it waits for a yes and
 * then changes the kingdom itself.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>What a click on a notice tells or does when it opens no screen of its own.</content>
public sealed partial class NotificationsToolbarUi
{
    private const int AllSubjects = -1;

    private void OnWarClick(VeyrandWar war)
    {
        // The flag is part of the notice's key and sets its chip, so clearing it turns the war
        // into a notice without news.
        war.HasUnreadBattle = false;
        Open(WarDetailsScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
    }

    private void OnWarAttritionClick() => Tell("war_attrition_title", GetString("war_attrition_hint"));

    private void OnUpgradeToNextEraClick(VeyrandKingdom kingdom) => Run(async () =>
    {
        // The label after the present era's: with CurrentEra at 1 it is the one at index 2. Past
        // the last label the name is empty instead of an error.
        var era = GetStringArray("eras_labels").ElementAtOrDefault(kingdom.CurrentEra + 1) ?? "";
        if (!await Ask(era, GetString("kingdom_era_hint", era), false))
        {
            return;
        }

        // Asked again because the game may have changed while the question was open; the notice
        // only knew that it was possible before.
        if (VeyrandTechEngine.Instance.CanKingdomUpgradeToNextEra(kingdom))
        {
            VeyrandKingdomEngine.Instance.KingdomGoesToNextEra(Driver.World, kingdom);
            Toast(GetString("kingdom_era_success", era));
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }
    });

    private void TellAboutMarriage(VeyrandNpc player)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var courtship = SaveSettings.IsUsingCourtshipV2 ? characters.GetCourtingRelationship(player) : null;
        var beloved = courtship == null ? null : characters.GetNpcById(courtship.GetOtherNpcId(player));
        // The courted person is proposed only while alive and unmarried. Otherwise, or without
        // courtship in the settings, the popup below leads to matchmaking.
        if (beloved is { IsDead: false } && string.IsNullOrEmpty(beloved.SpouseId))
        {
            var name = RichText.Escape(beloved.GetDisplayName());
            var hint = GetString("notifications_single_ruler_hint_courtship", name, VeyrandLoveEngine.LevelForMarriage);
            // Goes round Tell because the button bears the person's name, and Tell would look its
            // text up as a translation key.
            _ = Ask(
                GetString("notifications_single_ruler_title"),
                hint,
                true,
                popup => AddWay(popup, name, NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(beloved.Id)));
            return;
        }

        Tell(
            "notifications_single_ruler_title",
            GetString("notifications_single_ruler_hint"),
            "npc_matchmaking_make_it_work",
            NpcMatchmakingScreen.GetScreenLink(),
            new NpcMatchmakingArgs(player));
    }

    private void TellAboutHeir(VeyrandNpc player) => Tell(
        "family_no_heir", MissingHeir.Describe(player), "toolbar_family", NpcFamilyScreen.GetScreenLink(), new NpcDetailsArgs(player.Id));

    private void TellAboutTitles(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        var title = GetString("npc_subjects");
        // Only subjects who pass CheckForCompleteCanRule are offered in the list that the button
        // opens.
        var subjects = VeyrandCharacterEngine.Instance.GetListNpcSubjectsForDisplay(player).FindAll(subject => subject.CheckForCompleteCanRule());
        Tell(
            "notifications_too_many_titles_title",
            GetString(
                "notifications_too_many_titles_hint",
                player.GetMaxJobsNumber(kingdom),
                player.GetListRulingJobs().Count,
                player.GetOpinionLostForTitles(kingdom)),
            "npc_subjects",
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(title, subjects, NpcPickerScreen.NpcPickerConfig.NumberOfTitles, false, AllSubjects));
    }

    /// <summary>
    /// Does not wait for the popup, so callers go on at once. A link needs a wayKey with it for the
    /// button's text; without a link the popup only informs.
    /// </summary>
    private void Tell(string titleKey, string text, string wayKey = null, string link = null, INavigationArgs args = null) =>
        _ = Ask(GetString(titleKey), text, true, popup =>
        {
            if (link != null)
            {
                AddWay(popup, GetString(wayKey), link, args);
            }
        });

    /// <summary>A second button that leads to where something can be done about it.</summary>
    private void AddWay(ConfirmPopup popup, string text, string link, INavigationArgs args)
    {
        // The link is used twice: the action opens it, and LeadsTo tells the button where it goes.
        popup.SetupSecondaryActionButton(text, () => Open(link, args));
        popup.RecommendSecondaryAction();
        popup.SecondaryActionButton.LeadsTo = link;
    }
}
