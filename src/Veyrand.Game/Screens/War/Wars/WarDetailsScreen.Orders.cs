/*
 * Turns the player's clicks on the war screen into orders on selectedWar, which OnNavigateTo has
 * set before. Orders that need an answer run as async work: they collect figures or candidates,
 * await a popup or menu, and test the war again before they change it. An order that is no longer
 * possible ends in a toast. After a change UpdateUi redraws everything from the war, so the
 * handlers set no labels themselves. Choosing a tactic is left to another screen, and the army
 * composition is only there to read.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using UnitType = Veyrand.Core.War.VeyrandMilitiaUnitMetadata.MilitiaUnitType;

namespace Veyrand.Game.Screens.War;

/// <content>What the player can order in a war. Days go on while he thinks: whatever was asked is tested again after the answer.</content>
public sealed partial class WarDetailsScreen
{
    /// <summary>
    /// The limit itself is still tolerated: a general at -10 obeys, one at -11 refuses.
    /// </summary>
    private const int RefusingOpinion = -10;

    [SetByCode]
    public Sprite ConfirmPopupHeaderSprite = new("events/war");

    public void OnSurrenderClick() => Run(async () =>
    {
        // The days stand still, so that the gold he reads of is the gold he loses.
        var lost = Engine.GetGoldLostWith(selectedWar);
        // A line that does not apply is null and dropped before joining, so the warning about
        // dukes reaches only a king and the one about gold appears only above zero.
        var lines = new[]
        {
            GetString("war_surrender"),
            GetPlayerNpc(false).GetHighestJob()?.Type == JobType.King ? GetString("war_surrender_dukes") : null,
            lost > 0 ? GetString("war_surrender_gold", lost) : null,
            GetString("war_surrender_question"),
        };
        var question = string.Join("<br/>", lines.Where(line => line != null));
        if (!await DisplayConfirmPopup(GetString("war"), question, false, ConfirmPopupHeaderSprite, shouldPauseGame: true))
        {
            return;
        }

        var player = GetPlayerNpc(false);
        if (!selectedWar.CanNpcSurrenderWar(player))
        {
            ToastWithTranslation("war_option_not_available");
            return;
        }

        Engine.PlayerSurrendersInWar(selectedWar, player);
        UpdateUi();
        PlaySound(FxManager.AvailableSounds.FAILURE);
    });

    public void OnPickGeneralClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        // If the player is not in charge of the offence, the defence is taken as his side.
        // ShowOrders picks the general's name by the same rule.
        var isOffense = selectedWar.IsOffenseInChargeOf(player);
        // Someone without a title ranks as None, both here and among the candidates. The
        // comparison below relies on JobType being ordered from low rank to high.
        var rank = player.GetHighestJob()?.Type ?? JobType.None;
        // Ids that lead to nobody give null, which the pattern drops before anything is read from
        // it. Those left are free, of age, of the player's kingdom and not above him in rank, each
        // once, the best at war first. The player himself can be among them.
        var candidates = (isOffense ? selectedWar.ListOffenseParticipantIds : selectedWar.ListDefenseParticipantIds)
            .Select(GetNpcById)
            .Where(
                npc => npc is { IsFree: true, IsOfAge: true } && npc.CurrentKingdomId == player.CurrentKingdomId &&
                    (npc.GetHighestJob()?.Type ?? JobType.None) <= rank)
            .DistinctBy(npc => npc.Id)
            .OrderByDescending(npc => npc.GetTotalWarAttribute())
            .ToList();
        if (candidates.Count == 0)
        {
            ToastWithTranslation("war_option_not_available");
            return;
        }

        // The menu entries keep the order of the candidates, so the index that comes back points
        // straight into that list.
        var index = await OpenOptionsMenu(
            GetString("war_general_pick"),
            candidates.ConvertAll(npc => $"{RichText.Escape(npc.GetDisplayName())} ({GetString("npc_picker_skills_war", npc.GetTotalWarAttribute())})"),
            false,
            false);
        if (index < 0)
        {
            return;
        }

        if (!selectedWar.CanNpcPickGeneral(player) || !candidates[index].IsFree)
        {
            ToastWithTranslation("war_option_not_available");
            return;
        }

        selectedWar.ChangeGeneral(isOffense, candidates[index].Id);
        UpdateUi();
    });

    /// <summary>
    /// Nothing is asked, so test and deed fall in the same call. The screen is redrawn after a
    /// refusal too, which takes away a button that no longer applies.
    /// </summary>
    public void OnPlayerJoinsWarClick()
    {
        var player = GetPlayerNpc(false);
        if (selectedWar.CanNpcJoinWar(player))
        {
            selectedWar.NpcJoinsWar(player);
        }
        else
        {
            ToastWithTranslation("war_option_not_available");
        }

        UpdateUi();
    }

    /// <summary>The answer comes as an event.</summary>
    public void OnPlayerAsksToBecomeGeneral()
    {
        var player = GetPlayerNpc(false);
        if (selectedWar.CanNpcAskToBecomeGeneral(player))
        {
            Engine.PlayerAsksToBecomeGeneral(selectedWar, player);
        }
        else
        {
            ToastWithTranslation("war_option_not_available");
        }

        UpdateUi();
    }

    /// <summary>
    /// Offers each count for gold and, to a king with sacred points when religion is on, one more
    /// troop for those points. The menu and the order share one index.
    /// </summary>
    public void OnHireMercenaryClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var religion = VeyrandReligionEngine.Instance.ReligionMetadatas;
        var counts = Engine.VeyrandZizedMetadatas.MercenaryAvailableCountOptions;
        // Kept over the question, so that the price named in a refusal rests on the same number of
        // battles as the menu.
        var battles = selectedWar.GetProjectedBattles();
        var options = counts.Select(count => GetString("mercenaries_units_choice", count, Engine.GetCostOfMercenaryUnits(player, count, battles))).ToList();
        if (GetSaveSettings().IsReligionEnabled && player.GetHighestJob()?.Type == JobType.King && player.SacredPoints > 0)
        {
            options.Add(GetString("mercenaries_units_choice_sacred", religion.MercenarySacredPointCount, religion.MercenarySacredPointsCost));
        }

        var index = await OpenOptionsMenu(GetString("mercenaries_title"), options, false, false);
        if (index < 0)
        {
            return;
        }

        var isOffense = selectedWar.IsNpcOnOffense(player);
        // The sacred choice is added after all the counts. With three counts, 0 to 2 are paid in
        // gold and 3 is the sacred one, which must not be used as an index into counts.
        var isSacred = index >= counts.Length;
        // The mark sits on the army, so one hire uses up the chance for everyone on that side.
        if (selectedWar.HasEnded || selectedWar.GetArmy(isOffense).HasHiredMercenaries)
        {
            ToastWithTranslation("war_option_not_available");
        }
        else if (Engine.HireMercenaries(selectedWar, player, isSacred ? religion.MercenarySacredPointCount : counts[index], isOffense, isSacred))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            UpdateUi();
        }
        else
        {
            // Reached when the engine refuses the hire. A sacred hire while in debt names the debt
            // as a positive number, so gold of -40 reads 40; another sacred refusal gets the
            // general text, and a hire for gold gets its price.
            Toast(isSacred && player.Gold < 0 ? GetString("economy_income_details_debt", -player.Gold).FromHtmlComplete()
                : isSacred ? GetString("common_error_sacred")
                : TellPrice(Engine.GetCostOfMercenaryUnits(player, counts[index], battles)));
        }
    });

    /// <summary>A general who is nobody's man, or nobody's friend, fights as he likes.</summary>
    public void OnTacticClick()
    {
        var player = GetPlayerNpc(false);
        var general = selectedWar.GetGeneralNpcWithGivenNpc(player);
        // Without a general, or with the player as general, nobody can refuse. Otherwise either
        // reason is enough.
        if (general != null && general != player && (IsOtherLordsMan(general, player) || DislikesPlayer(general, player)))
        {
            Toast(DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(
                GetString("war_tactic_general_refusing", RichText.Escape(general.GetDisplayName())), general, false));
            return;
        }

        NavigateToScreen(WarTacticPickerScreen.GetScreenLink(), new WarDetailsArgs(selectedWar.Id));
    }

    /// <summary>
    /// Flips first and reads the new value afterwards, so the toast and the tile both tell where
    /// the player is now.
    /// </summary>
    public void OnSwitchPlayerParticipationClick()
    {
        selectedWar.IsPlayerParticipatingInWar = !selectedWar.IsPlayerParticipatingInWar;
        UpdateUi();
        ToastWithTranslation(selectedWar.IsPlayerParticipatingInWar ? "war_player_participation_on" : "war_player_participation_off");
    }

    public void OnArmyCompositionClick(bool isOffense) => Run(async () =>
    {
        var army = selectedWar.GetArmy(isOffense);
        // Indexed by the numeric value of the unit type, so the order of the translated names must
        // follow that enum.
        var names = GetStringArray("county_militia_units");
        var lines = new[]
        {
            GetString("war_battle_troops_total", army.GetPowerForBattle(false, false)),
            "",
            GetString("war_battle_militia"),
            GetString("common_labelled", names[(int)UnitType.Archers], army.GetMilitiaArchersCount()),
            GetString("common_labelled", names[(int)UnitType.Spearmen], army.GetMilitiaSpearmenCount()),
            GetString("common_labelled", names[(int)UnitType.Cavalry], army.GetMilitiaCavalryCount()),
        };
        await DisplayConfirmPopup(GetString(isOffense ? "war_offense" : "war_defense"), string.Join("<br>", lines), true, ConfirmPopupHeaderSprite);
    });

    /// <summary>
    /// Below the rank of king, the player can direct only a general whose direct ruler he is. From
    /// king upwards this reason falls away.
    /// </summary>
    private static bool IsOtherLordsMan(VeyrandNpc general, VeyrandNpc player) =>
        (player.GetHighestJob()?.Type ?? JobType.None) < JobType.King && general.RulerId != player.Id;

    /// <summary>
    /// Without a known relationship the comparison with null is false, so a stranger does not
    /// refuse.
    /// </summary>
    private static bool DislikesPlayer(VeyrandNpc general, VeyrandNpc player) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(general, player, false)?.RelationshipLevel < RefusingOpinion;
}
