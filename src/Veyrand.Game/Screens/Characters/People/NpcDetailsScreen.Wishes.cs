/*
 * Carries out the god's interventions on the selected character and lets the player take that
 * character over. The god menu sends its choice to one method and refreshes the sheet once at the
 * end, so those methods don't call UpdateUi themselves. The takeover stands apart: it asks, checks
 * that the character can still be played, switches the player and then records the choice in the
 * save settings.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Screens.Characters;

/// <content>What only a god can do, and the free choice of whom to play.</content>
public sealed partial class NpcDetailsScreen
{
    /// <summary>
    /// The size of one change, not a target: the menu applies it as +200 or -200 to the opinion
    /// there is.
    /// </summary>
    private const int PerfectOpinion = 200;

    /// <summary>
    /// False for null as well, since the pattern needs an object.
    /// </summary>
    private bool CanBePlayed => selectedNpc is { IsDead: false, IsDying: false };

    private void OnGodModeClick() => Run(async () =>
    {
        // The cases are positions in the god_mode_npc_options texts, so both must keep the same
        // order. Any other result, such as a closed menu, does nothing but refresh.
        switch (await OpenOptionsMenu(GetString("god_mode_title"), "god_mode_npc_options"))
        {
            case 0:
                await OnGodModeKillNpc();
                break;
            case 1:
                ChangeOpinion(PerfectOpinion);
                break;
            case 2:
                ChangeOpinion(-PerfectOpinion);
                break;
            case 3:
                ChangeGender();
                break;
            case 4:
                await OnGodModeChangeReligionClick();
                break;
        }

        UpdateUi();
    });

    private async Task OnGodModeKillNpc()
    {
        // Taken before the death, so the question and the message use the same name.
        var name = selectedNpc.GetDisplayName();
        if (await DisplayConfirmPopup(GetString("god_mode_title"), GetString("god_mode_kill_confirm", name)))
        {
            selectedNpc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);
            Toast(GetString("god_mode_kill_success", name));
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    }

    private void ChangeOpinion(int bonus)
    {
        // UpdateUi leaves the relationship null on the player's own sheet, for the dead and when
        // there is no player.
        if (selectedNpcRelationship == null)
        {
            ToastWithTranslation("god_mode_not_available");
        }
        else
        {
            selectedNpcRelationship.ImproveRelationship(bonus, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
    }

    private void ChangeGender()
    {
        // Only an unmarried minor who rules nothing and isn't the player passes.
        if (selectedNpc.IsOfAge || selectedNpc.IsRuling() || selectedNpc.IsPlayer || !string.IsNullOrEmpty(selectedNpc.SpouseId))
        {
            ToastWithTranslation("god_mode_change_gender_unavailable");
        }
        else
        {
            selectedNpc.SwapGender();
        }
    }

    private async Task OnGodModeChangeReligionClick()
    {
        // The present religion is left out. ToList fixes the sorted order, so the menu's index
        // points to the same religion afterwards.
        var religions = VeyrandReligionEngine.Instance.GetListReligionsActiveInWorld(GetWorld())
            .Where(religion => religion.Id != selectedNpc.CurrentReligionId)
            .OrderBy(religion => religion.GetName(), StringComparer.CurrentCulture)
            .ToList();
        var index = await OpenOptionsMenu(selectedNpc.GetDisplayName(), religions.ConvertAll(religion => religion.GetName()), false, false);
        if (index >= 0)
        {
            selectedNpc.ConvertToReligion(religions[index].Id);
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    }

    private void OnSandboxSelectCharacterClick() => Run(async () =>
    {
        var name = selectedNpc.GetDisplayName();
        if (!await DisplayConfirmPopup(GetString("new_game_sandbox_mode"), GetString("new_game_sandbox_mode_select_npc_hint", name)))
        {
            return;
        }

        // Tested after the question, because what counts is the character's state when the answer
        // comes.
        if (!CanBePlayed)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        // The switch comes before UpdateUi, which asks for the current player to decide how the
        // sheet looks.
        Characters.PlayAs(selectedNpc);
        var settings = GetSaveSettings();
        settings.HasSelectedCharacterInSandboxMode = true;
        // Can only turn the setting on: choosing a woman makes it true, and choosing a man later
        // leaves it so.
        settings.CanWomenRule |= selectedNpc.IsFemale();
        Toast(GetString("new_game_sandbox_mode_select_npc_success", name));
        UpdateUi();
    });
}
