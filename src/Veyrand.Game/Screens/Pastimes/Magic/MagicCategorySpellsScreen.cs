/*
 * Lists one category's spells for the player and casts the one he clicks. OnNavigateTo picks the
 * category and sorts its spells, and AddCell wires a click to the unlocked ones. A spell that
 * needs no target, or is aimed at the player himself, goes straight to CastOn; for another,
 * spellWaitingForTarget is kept while NpcPickerScreen is open, and the return to OnNavigateTo
 * takes it up. IsRefused stands both before the choice of a target and at the start of CastOn,
 * which then confirms, casts, tells the result and closes the screen.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using SpellCastingResult = Veyrand.Core.Pastimes.VeyrandSpellMetadata.SpellCastingResult;
using SpellEffectType = Veyrand.Core.Pastimes.VeyrandSpellMetadata.VeyrandSpellEffect.SpellEffectType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The spells of black or of white magic, and the speaking of them.</summary>
public sealed class MagicCategorySpellsScreen : AbstractPickerScreen<VeyrandSpellMetadata, MagicSpellCell>
{
    private static readonly Sprite ConfirmPopupSprite = new("events/magic-2");

    private VeyrandSpellCategoryMetadata categoryMetadata;
    private List<VeyrandSpellMetadata> listSpells = [];
    /// <summary>
    /// Set only between the click on a spell that needs a target and the return from the picker;
    /// null otherwise.
    /// </summary>
    private VeyrandSpellMetadata spellWaitingForTarget;

    public Picture CategoryIcon;
    public RichLabel CategoryNameLabel;
    public Container CurrencyIndicatorContainer;
    public Figure CurrencyIndicatorLabel;
    public List<AudioClip> ListWitchcraftSfx = [new("owl-1"), new("fire-1"), new("wind-1")];
    public float SfxVolume = 0.7f;

    private static VeyrandMagicEngine Engine => VeyrandMagicEngine.Instance;

    private static string RemoteHeaderImageUrl => ContentServer.GetAddress("/public/data/cdn/gfx/headers/sacred-grove.jpg");

    public static string GetScreenLink() => "Magic/MagicCategorySpells";

    public override string GetScreenNameForAnalytics() => "SCREEN_MAGIC_SPELLS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            categoryMetadata = Engine.SpellMetadatas.GetCategoryById((args as GenericPickerResultArgs)?.SelectedId);
            if (categoryMetadata == null)
            {
                // No category was found, so base.OnNavigateTo is skipped: GetTitle and UpdateUi
                // both read categoryMetadata, which is null here.
                Run(WaitAndFinishScreen);
                return;
            }

            listSpells = Engine.SpellMetadatas.GetListSpellsByCategory(categoryMetadata.Category)
                .OrderBy(spell => spell.RequiredLevel)
                .ThenBy(spell => spell.GetName(), StringComparer.CurrentCulture)
                .ToList();
        }

        base.OnNavigateTo(args, fromBack);
        // The spell is taken and cleared before anything else is decided, so a picker closed
        // without a choice drops it and a later return cannot cast it.
        var spell = spellWaitingForTarget;
        spellWaitingForTarget = null;
        if (fromBack && spell != null && args is NpcPickerResult { SelectedNpc: { } target })
        {
            Run(() => CastOn(spell, target));
        }
    }

    protected override string GetTitle() => categoryMetadata.GetName();

    protected override List<VeyrandSpellMetadata> GetItems() => listSpells;

    protected override void UpdateUi()
    {
        base.UpdateUi();
        var player = GetPlayerNpc(false);
        CategoryIcon.Sprite = categoryMetadata.Icon?.Name;
        CategoryNameLabel.Text = GetString(Engine.IsNpcMagician(player) ? "magic_intro_magician" : "magic_intro_witch");
        // Only a magician pays in magic points, so the indicator is hidden from a player who pays
        // in gold.
        CurrencyIndicatorContainer.Visible = Engine.IsNpcMagician(player);
        CurrencyIndicatorLabel.Text = Engine.GetMagicPoints(player).ToString("N0", System.Globalization.CultureInfo.CurrentCulture);
    }

    protected override MagicSpellCell AddCell(VeyrandSpellMetadata item)
    {
        var player = GetPlayerNpc(false);
        var cell = base.AddCell(item);
        var isUnlocked = Engine.IsSpellUnlocked(player, item);
        cell.SetSpell(player, item, isUnlocked, Engine.IsNpcMagician(player));
        // SetSpell removes the button's listeners, so the handler has to be attached after it; a
        // locked spell gets none.
        if (isUnlocked)
        {
            cell.CellButton.Clicked += () => OnSpellClick(item);
        }

        return cell;
    }

    private void OnSpellClick(VeyrandSpellMetadata spell)
    {
        var player = GetPlayerNpc(false);
        if (IsRefused(player, spell))
        {
            return;
        }

        if (!spell.RequiresNpcTarget || spell.IsTargettingSelf)
        {
            Run(() => CastOn(spell, player));
            return;
        }

        spellWaitingForTarget = spell;
        var people = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId).FindAll(npc => npc.Id != player.Id);
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(spell.GetName(), people, NpcPickerScreen.NpcPickerConfig.RelationshipWith, true, -1) { NpcRelationshipSubject = player });
    }

    /// <summary>Asks and casts. Days may have passed since the spell was chosen, so everything is looked at again.</summary>
    private async Task CastOn(VeyrandSpellMetadata spell, VeyrandNpc target)
    {
        var player = GetPlayerNpc(false);
        if (IsRefused(player, spell))
        {
            return;
        }

        var isMagician = Engine.IsNpcMagician(player);
        var question = isMagician
            ? GetString("magic_cast_npc_confirm", spell.GetName().Bold(), spell.MagicPointsCost)
            : GetString("magic_cast_witch_confirm", spell.GetName().Bold(), spell.GetGoldPrice());
        // IsRefused has just turned away a sender of soldiers who is in no war, so index 0 exists,
        // and it is the same war that was checked there.
        var warning = SendsSoldiers(spell) ? WarTexts.GetReplacementWarning(VeyrandZizedEngine.Instance.GetNpcWars(player)[0], player) : "";
        if (!await DisplayConfirmPopup(spell.GetName(), $"{question} {warning}", false, ConfirmPopupSprite, true, RemoteHeaderImageUrl))
        {
            return;
        }

        // The popup is awaited, so the target's death is checked after the answer and before
        // CastSpell; nothing has been cast when this returns.
        if (target.IsDead)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var result = Engine.CastSpell(spell, target);
        this.PlayAny(ListWitchcraftSfx, SfxVolume);
        // Failure and Scam have texts of their own; any other result is told as a success.
        var text = result switch
        {
            SpellCastingResult.Failure => spell.GetFailureText(),
            SpellCastingResult.Scam => GetString("magic_failure_not_casted"),
            _ => spell.GetSuccessText(),
        };
        await DisplayConfirmPopup(spell.GetName(), TransformText(text, target), true, ConfirmPopupSprite, true, RemoteHeaderImageUrl);
        Finish();
        SendEvent("EVENT_MAGIC_SPELL");
        SendEvent("EVENT_MAGIC_SPELL_" + spell.Id);
        if (isMagician)
        {
            SendEvent("EVENT_MAGIC_SPELL_MAGICIAN");
        }
    }

    private bool IsRefused(VeyrandNpc player, VeyrandSpellMetadata spell)
    {
        // The first reason found is the one told: a cooldown day above 0, then the price in the
        // player's own currency. A magician with 3 points is refused a spell of 5, while 5 points
        // are enough.
        var day = Engine.CanCastSpellWithCooldown(player, spell);
        var refusal = day > 0 ? GetString("magic_error_cooldown", GetWorld().GetDateForDay(day))
            : Engine.IsNpcMagician(player)
                ? Engine.GetMagicPoints(player) < spell.MagicPointsCost ? GetString("common_error_magic_points") : null
                : player.Gold < spell.GetGoldPrice() ? TellPrice(spell.GetGoldPrice()) : null;
        // Soldiers are looked at only when cooldown and price allow the spell. The Find below
        // relies on SendsSoldiers having seen such an effect, and a null from GetRefusalOfMen lets
        // the spell through.
        if (refusal == null && SendsSoldiers(spell))
        {
            var war = VeyrandZizedEngine.Instance.GetNpcWars(player).FirstOrDefault();
            var soldiers = spell.ListEffects.Find(effect => effect.Type == SpellEffectType.AddSoldiersToWar).ValueInt;
            refusal = war == null ? GetString("magic_error_no_war") : WarTexts.GetRefusalOfMen(war, player, soldiers);
        }

        Toast(refusal);
        return refusal != null;
    }

    private static bool SendsSoldiers(VeyrandSpellMetadata spell) => spell.ListEffects.Exists(effect => effect.Type == SpellEffectType.AddSoldiersToWar);

    private static string TransformText(string text, VeyrandNpc target)
    {
        var engine = DataContainer.Instance.ProceduralTextEngine;
        // The formula goes in first, so that placeholders in its wording pass through the later
        // replacements too; the target's name is escaped because it becomes part of a rich text.
        text = text.Replace("{{FORMULA}}", engine.ProceduralTextMetadata.ListMagicFormulas.GenerateWording(), StringComparison.Ordinal)
            .ReplaceName("{TARGET}", RichText.Escape(target.GetDisplayName()));
        return engine.ReplaceAllProceduralText(engine.ReplaceAllTargetTexts(engine.ReplaceLordNpcText(text, target), target, false), '|');
    }
}
