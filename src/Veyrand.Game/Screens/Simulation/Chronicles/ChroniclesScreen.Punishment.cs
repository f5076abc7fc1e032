/*
 * Carries out what a king decides about the character of a chronicle. PunishNpc checks the target,
 * opens the menu, checks again and hands the picked index to the method for that action, which
 * reports whether it was done. GetTarget is the shared test of who can be punished, and it is
 * repeated after the menu and after each confirmation, because the answer may change while a
 * dialog is open. Ask, Tell and IsLawMissing give the player the reasons, so the actions
 * themselves only pass the result back.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Simulation;

/// <content>What a king can do to a lord who has gone too far.</content>
public sealed partial class ChroniclesScreen
{
    private const int GraceBonus = 25;

    private static VeyrandDiplomazuRevoru Diplomacy => VeyrandDiplomazuRevoru.Instance;

    private void PunishNpc(Chronicle chronicle) => Run(async () =>
    {
        if (GetTarget(chronicle) is not { } target)
        {
            ToastWithTranslation("npc_punish_invalid");
            return;
        }

        // The name goes into rich text in the menu, the popups and the toasts, so it is escaped
        // once here and passed along; escaping it again in an action would spoil it.
        var name = RichText.Escape(target.GetDisplayName());
        // The index is the position in the "npc_punish_actions" texts, so their order must match
        // the switch below: 0 revokes the title, 3 imprisons, 4 shows grace. A negative index
        // means that nothing was picked.
        var index = await OpenOptionsMenu(name, "npc_punish_actions");
        if (index < 0)
        {
            return;
        }

        // He may have died or left while the king was thinking.
        if (GetTarget(chronicle) == null)
        {
            ToastWithTranslation("npc_punish_invalid");
            return;
        }

        var isDone = index switch
        {
            0 => RevokeTitle(target, name),
            1 => await Exile(chronicle, target, name),
            2 => await Execute(chronicle, target, name),
            3 => await Imprison(chronicle, target, name),
            4 => ShowGrace(target, name),
            _ => false,
        };
        // The entry changes its type only when the action went through; after a cancel or a
        // refusal its type stays as it was.
        if (isDone)
        {
            chronicle.Type = Chronicle.ChronicleType.Generic;
        }

        UpdateUi();
    });

    /// <summary>
    /// Gives the character only if the entry allows punishment and he is found, alive, no king and
    /// in the player's own kingdom; otherwise null. Somebody without a job passes the king test,
    /// because a null job type is not King.
    /// </summary>
    private VeyrandNpc GetTarget(Chronicle chronicle) =>
        chronicle.EnablesPunishment
        && GetNpcById(chronicle.NpcId) is { IsDead: false } npc
        && npc.GetHighestJob()?.Type != JobType.King
        && npc.CurrentKingdomId == GetPlayerNpc(false).CurrentKingdomId
            ? npc
            : null;

    /// <summary>
    /// Acts at once, without a confirmation, unlike exile, execution and prison.
    /// </summary>
    private bool RevokeTitle(VeyrandNpc target, string name)
    {
        if (IsLawMissing(Subtype.LearningLawRetireTitle))
        {
            return false;
        }

        return Tell(Diplomacy.RevokeTitle(GetPlayerNpc(false), target), "npc_punish_success", name);
    }

    private async Task<bool> Exile(Chronicle chronicle, VeyrandNpc target, string name)
    {
        // The law is tested first, so a king without it gets that message and is never asked to
        // confirm.
        if (IsLawMissing(Subtype.LearningLawExile) || !await Ask(chronicle, name, Gendered("npc_exile_confirm", name, target)))
        {
            return false;
        }

        var player = GetPlayerNpc(false);
        Diplomacy.ExileNpc(GetWorld(), player, target, GetKingdomById(player.CurrentKingdomId));
        Toast(GetString("npc_punish_success", name));
        return true;
    }

    private async Task<bool> Execute(Chronicle chronicle, VeyrandNpc target, string name)
    {
        var hint = target.GetHighestJob()?.Type == JobType.Courtisan
            ? Gendered("npc_execute_confirm_courtisan", name, target)
            : GetString("npc_execute_confirm", name);
        // The price of this death is appended to the question, so the king reads it before he
        // agrees.
        if (!await Ask(chronicle, name, hint + WarTexts.GetPriceOfDeath(GetPlayerNpc(false), target)))
        {
            return false;
        }

        return Tell(Diplomacy.ExecuteNpc(GetPlayerNpc(false), target), "npc_execute_success", name);
    }

    private async Task<bool> Imprison(Chronicle chronicle, VeyrandNpc target, string name)
    {
        var prison = VeyrandPrisonEngine.Instance;
        // No prison at all is tested before a full one, so that each case gets its own message.
        if (prison.GetPrisonCapacity(GetPlayerNpc(false)) == 0)
        {
            ToastWithTranslation("prison_imprison_error_none");
            return false;
        }

        if (prison.IsNpcPrisonFull(GetPlayerNpc(false)))
        {
            ToastWithTranslation("prison_imprison_error_full");
            return false;
        }

        // The prison is tested again after the confirmation, since the last place may have been
        // taken while the popup was open.
        if (!await Ask(chronicle, name, GetString("prison_imprison_hint", name)) || prison.IsNpcPrisonFull(GetPlayerNpc(false)))
        {
            return false;
        }

        if (!Tell(prison.ImprisonNpc(target, GetPlayerNpc(false)), "prison_imprison_success", name))
        {
            return false;
        }

        PlaySound(FxManager.AvailableSounds.SUCCESS);
        return true;
    }

    /// <summary>
    /// Grace needs no law and no confirmation. It returns true like a completed punishment, so it
    /// uses up the entry too.
    /// </summary>
    private bool ShowGrace(VeyrandNpc target, string name)
    {
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            GetPlayerNpc(false), target, true, GraceBonus, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        Toast(GetString("npc_punish_grace", name));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        return true;
    }

    /// <summary>
    /// Shows the success text or the common refusal, and returns isDone unchanged so that callers
    /// can end with it.
    /// </summary>
    private bool Tell(bool isDone, string successKey, string name)
    {
        Toast(isDone ? GetString(successKey, name) : GetString("npc_punish_invalid"));
        return isDone;
    }

    /// <summary>
    /// True only if the king agreed and the target still passes GetTarget afterwards; callers can
    /// then act without another check of him.
    /// </summary>
    private async Task<bool> Ask(Chronicle chronicle, string name, string hint)
    {
        if (!await DisplayConfirmPopup(name, hint))
        {
            return false;
        }

        var isStillThere = GetTarget(chronicle) != null;
        Toast(isStillThere ? null : GetString("npc_punish_invalid"));
        return isStillThere;
    }

    private string Gendered(string key, string name, VeyrandNpc npc) =>
        DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(GetString(key, name), npc);

    /// <summary>
    /// True means that the action is barred and that the player has already been told which
    /// technology he lacks, so callers just return false.
    /// </summary>
    private bool IsLawMissing(Subtype subtype)
    {
        var tech = VeyrandTechEngine.Instance;
        if (tech.HasUnlockedTechnologyWithSubtype(GetPlayerNpc(false), subtype))
        {
            return false;
        }

        Toast(GetString("common_error_tech", tech.GetTechnologyBySubtype(subtype).GetName()));
        return true;
    }
}
