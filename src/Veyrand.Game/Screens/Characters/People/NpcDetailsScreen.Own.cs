/*
 * Builds the action list on the player's own sheet and carries out those clicks. CreateOwnActions
 * decides from the player's present state which entries appear; an entry either opens another
 * screen or runs one of the handlers below it. Handlers that wait for a menu or a confirmation go
 * through Run, change the character only after an answer, and then call UpdateUi so the sheet
 * shows the new state. Conditions that decided an entry are partly checked again on the click,
 * because the list may be older than the click.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;
using Veyrand.Core.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Characters;

/// <content>What the player can look up and do on the sheet of his own character.</content>
public sealed partial class NpcDetailsScreen
{
    private const string ProgressionLink = "npc/NpcStatsProgression";

    /// <summary>
    /// An iterator: the conditions run while the caller walks the sequence, and again if it is
    /// walked a second time. The order of the yields is the order of the entries.
    /// </summary>
    private IEnumerable<NpcAction> CreateOwnActions(VeyrandNpc player)
    {
        yield return CreateRename();
        yield return new NpcAction(GetString("npc_casus_belli_list_claims"), "letter", OnSeeAllMyClaimsClick);
        yield return CreateLink("dynasty_skills_title", "virtue", DynastySkillsScreen.GetScreenLink());
        if (VeyrandDynastySkillsEngine.Instance.GetNpcProgressionStats(player) != null)
        {
            yield return CreateLink("npc_creator", "progress", ProgressionLink);
        }

        yield return new NpcAction(GetString("npc_my_allies"), "talent-diplomacy", OnMyAlliesClick);
        yield return new NpcAction(GetString("artifacts_title"), "artefact", OnMyArtefactsClick);
        // Somebody who already has a career keeps the entry even when CanHaveCareer would now say
        // no.
        if (player.CurrentCareerType != VeyrandNpc.CareerType.None || VeyrandCareerEngine.Instance.CanHaveCareer(player))
        {
            yield return CreateLink("career_title", "career", CareerMainScreen.GetScreenLink());
        }

        // Exactly one of two entries comes out: the dynasty he belongs to, or the founding of one.
        // Refusal stays null when founding is allowed.
        yield return VeyrandDynastyEngine.Instance.GetNpcDynasty(player) is { } dynasty
            ? new NpcAction(dynasty.DynastyName, "family", OnSeeDynastyClick) { LeadsTo = DynastyDetailsScreen.GetScreenLink() }
            : new NpcAction(GetString("dynasty_create"), "family", OnCreateDynastyClick)
            {
                LeadsTo = DynastyCreateScreen.GetScreenLink(),
                Refusal = GetDynastyRefusal(player),
            };
        if (IsGodModeEnabled())
        {
            yield return CreateGodMode();
        }

        yield return new NpcAction(GetString("npc_my_summary"), "health", OnMyCharacterSummaryClick);
        // GetMonster is asked last and may give null, so a scenario without a monster yields no
        // entry, and the label can use the name without a check.
        if (GetSaveSettings().HasMonsters && !player.IsMonster && GetMonster() is { } monster)
        {
            yield return new NpcAction(GetString("npc_monster_turn", monster.GetName()), "skull", OnBecomeMonsterClick);
        }
    }

    /// <summary>
    /// Hands over the id of the person on the sheet, not the player's, so it suits anybody's
    /// dynasty.
    /// </summary>
    public void OnSeeDynastyClick() => NavigateToScreen(DynastyDetailsScreen.GetScreenLink(), new NpcDetailsArgs(selectedNpc.Id));

    private NpcAction CreateLink(string labelKey, string sprite, string link) =>
        new(GetString(labelKey), sprite, () => NavigateToScreen(link)) { LeadsTo = link };

    /// <summary>
    /// Reviews the claims, drops the dead ones, then lists the rest. The steps depend on this
    /// order, since the text is made from what the pruning leaves.
    /// </summary>
    private void OnSeeAllMyClaimsClick()
    {
        var player = GetPlayerNpc(false);
        if (player.ListCasusBelli.Count == 0)
        {
            ToastWithTranslation("npc_casus_belli_list_claims_empty");
            return;
        }

        VeyrandZizedCasusBelliHelper.ReviewClaims(player, includesUnfinished: true);
        // A claim stays only if its target exists, lives, and holds at least one job for which
        // IsFabricatingClaim is true. This also lets the lines below use the target without a null
        // check.
        player.ListCasusBelli.RemoveAll(claim =>
            GetNpcById(claim.NpcTargetId) is not { IsDead: false } target || !target.GetListJobs().Exists(player.IsFabricatingClaim));
        // Select is lazy: the lines are made only inside string.Join, after the pruning, and not
        // at all when no claim is left.
        var lines = player.ListCasusBelli.Select(claim =>
        {
            var target = GetNpcById(claim.NpcTargetId);
            return GetString(
                claim.IsFinished ? "npc_casus_belli_list" : "npc_casus_belli_list_in_progress",
                target.GetDisplayName(true),
                GetKingdomById(target.CurrentKingdomId)?.Name,
                claim.ProgressAsPercentage);
        });
        // The list is counted a second time because the pruning may have emptied it: one claim on
        // a dead man passes the first check and ends here as the empty text.
        ShowText(
            GetString("npc_casus_belli_list_claims"),
            player.ListCasusBelli.Count == 0 ? GetString("npc_casus_belli_list_claims_empty") : string.Join("<br/>", lines));
    }

    private void OnMyAlliesClick()
    {
        var allies = VeyrandDiplomazuRevoru.Instance.GetListAlliesForNpc(selectedNpc, false, false);
        if (allies.Count == 0)
        {
            ToastWithTranslation("npc_my_allies_none");
            return;
        }

        // An ally whose kingdom isn't found gets empty brackets after his name.
        ShowText(
            GetString("npc_my_allies"),
            string.Join("<br/>", allies.Select(ally => $"{ally.GetDisplayName(true)} ({GetKingdomById(ally.CurrentKingdomId)?.Name})")));
    }

    private void OnMyArtefactsClick() => Run(async () =>
    {
        var engine = VeyrandArtefactsEngine.Instance;
        // Without an inventory the id list is empty, so the method returns at the count check
        // before CurrentWeaponId is read from null.
        var inventory = engine.GetNpcInventory(selectedNpc.Id, false);
        // Ids without an artefact are dropped. True sorts before false in descending order, so the
        // weapon in use leads and the rest follow by name: with a sword in hand, an axe and a
        // crown come after it as sword, axe, crown.
        var artefacts = (inventory?.ListArtefactIds ?? [])
            .Select(engine.VeyrandArtefacts.GetArtefactById)
            .Where(artefact => artefact != null)
            .OrderByDescending(artefact => artefact.Id == inventory.CurrentWeaponId)
            .ThenBy(artefact => artefact.GetName(), StringComparer.CurrentCulture)
            .ToList();
        if (artefacts.Count == 0)
        {
            ToastWithTranslation("artifacts_inventory_empty");
            return;
        }

        // One label for each artefact in the same order, so the menu's index can be used on
        // artefacts directly.
        var labels = artefacts.ConvertAll(artefact => artefact.GetName() + (artefact.Id == inventory.CurrentWeaponId ? GetString("artifacts_current") : ""));
        var index = await OpenOptionsMenu(GetString("artifacts_title"), labels, false, false);
        // A negative index means nothing was chosen. Choosing the weapon already in use changes
        // nothing either.
        if (index >= 0 && artefacts[index].Id != inventory.CurrentWeaponId)
        {
            inventory.EquipeNewWeapon(artefacts[index]);
            UpdateUi();
        }
    });

    private void OnMyCharacterSummaryClick() => Run(() => DisplayConfirmPopup(
        selectedNpc.GetDisplayName(),
        GetString("npc_my_summary_health", GetHealthLabel(selectedNpc)) + "<br/>" + GetString("npc_my_summary_legacy_score", Number(selectedNpc.LegacyScore)),
        true));

    private void OnCreateDynastyClick()
    {
        // Asked afresh, since the Refusal on the entry dates from when the list was built. Rank is
        // tested first, then the legacy score, then the engine's own rule; the first failure gives
        // the text, and null means he may found.
        if (GetDynastyRefusal(GetPlayerNpc(false)) is { } refusal)
        {
            Toast(refusal);
        }
        else
        {
            NavigateToScreen(DynastyCreateScreen.GetScreenLink());
        }
    }

    /// <summary>Why the player can't found a dynasty. Nobody gathers fame for years to hear then that his rank was never enough.</summary>
    private string GetDynastyRefusal(VeyrandNpc player) =>
        player.GetHighestRulingJob() is not { Type: >= JobType.Duke } ? GetString("dynasty_create_error_title")
        : player.LegacyScore < VeyrandDynastyEngine.MIN_LEGACY_SCORE_CREATE_DYNASTY
            ? GetString("dynasty_create_error_score", VeyrandDynastyEngine.MIN_LEGACY_SCORE_CREATE_DYNASTY)
        : !VeyrandDynastyEngine.Instance.CanNpcCreateDynasty(player) ? GetString("dynasty_create_error_rule")
        : null;

    /// <summary>
    /// Null when there is no scenario or no fantasy metadata is loaded; CreateOwnActions then
    /// leaves the entry out.
    /// </summary>
    private static VeyrandMonsterMetadata GetMonster() =>
        Driver.GetScenarioMetadata() is { } scenario ? Driver.FantasyMetadatas?.GetMonsterMetadataByType(scenario.MonsterType) : null;

    private void OnBecomeMonsterClick() => Run(async () =>
    {
        var monster = GetMonster();
        if (await DisplayConfirmPopup(monster.GetName().UcFirst(), GetString("npc_monster_turn_hint", monster.GetName())))
        {
            selectedNpc.BecomesMonster(monster);
            UpdateUi();
            Toast(GetString("npc_monster_turn_success", monster.GetName()));
        }
    });
}
