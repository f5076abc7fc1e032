/*
 * Handles the clicks that change a county: renaming, taxes, opinion, search for resources,
 * building, and giving the county away. Most handlers run the same course: test whether the action
 * is allowed, ask, test again, act on the engine or county, then call UpdateUi. Helpers named for
 * a refusal return null when nothing stands in the way. Ask and IsLost refresh the ruler and
 * kingdom fields that the other half of the class shows, so code after a question works with the
 * present owner.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;
using ConstructionType = Veyrand.Core.Realm.VeyrandBuilderMetadatas.ConstructionType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <content>What the player can do for a county. Whatever was asked is tested again after the answer: days may have passed.</content>
public sealed partial class CountyDetailsScreen
{
    /// <summary>
    /// Shown in the title of the tax menu and applied to the relationship with the ruler, so the
    /// player sees the same number that is charged.
    /// </summary>
    private const int ForcedTaxPenalty = -25;
    private const int BetterOpinionBonus = 10;
    private const int HighOpinion = 90;
    private const int WeeksPerMonth = 4;
    private const int ShortestName = 2;

    [SetByCode]
    public Sprite BuildingConfirmPopupSprite = new("province-2");

    [SetByCode]
    public Sprite RareResourcesConfirmPopupSprite = new("province-0");

    /// <summary>
    /// The opposite of opinion, computed at each read: an opinion of 30 gives an unrest of 70.
    /// </summary>
    private int Unrest => 100 - selectedCounty.PopulationOpinion;

    public void OnTitleClick() => Run(async () =>
    {
        var dialog = RenameNpcDialog.CreateInstance(null, this);
        dialog.ShortestName = ShortestName;
        // A null answer fails the pattern, so the name then stays as it was.
        if (await dialog.Show(GetString("county_rename"), selectedCounty.Name) is { } name)
        {
            OnValidateRenameClick(name);
        }
    });

    public void OnChangeTaxLevelClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var tech = VeyrandTechEngine.Instance;
        // Technology is tested before rank, so a player who lacks both hears about the technology.
        if (TellMissingTaxTechnology(player) is { } missing)
        {
            Toast(missing);
            return;
        }

        if (!CanDecideTaxes(player))
        {
            ToastWithTranslation("county_tax_force_error_title");
            return;
        }

        var title = countyCountRuler == player
            ? GetString("county_taxes")
            : GetString("county_tax_force_title", RichText.Escape(countyCountRuler.GetDisplayName()), ForcedTaxPenalty);
        // The position of a name in tax_levels is cast to the tax level, and the menu's answer is
        // cast the same way below. The order of the texts must therefore match the enum.
        var incomes = GetStringArray("tax_levels").Select((name, index) => GetString(
            "county_tax_level_income", name, selectedCounty.GetWeeklyIncomeAt((VeyrandCounty.TaxLevels)index)).FromHtmlComplete()).ToList();
        var level = await OpenOptionsMenu(title, incomes, false, false);
        // A negative answer or the present level ends here without a word. IsLost comes last
        // because it shows a toast, which is only of use when a change was really asked for.
        if (level < 0 || level == (int)selectedCounty.TaxLevel || IsLost())
        {
            return;
        }

        // The list is indexed by tax level, and a null entry means that the level needs no
        // technology of its own.
        if (tech.GetListRequiredTechForTaxes()[level] is { } required && !tech.HasUnlockedTechnologyWithSubtype(player, required))
        {
            Toast(GetString("county_tax_level_force_error_tech", tech.GetTechnologyBySubtype(required).GetName()));
            return;
        }

        selectedCounty.ChangeTaxLevel((VeyrandCounty.TaxLevels)level);
        ChangeOpinionOfRuler(player, ForcedTaxPenalty, "taxes", VeyrandNpcRelationship.RelationshipChangeReason.Taxes);
        UpdateUi();
    });

    public void OnImproveOpinionClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (!IsOwn)
        {
            return;
        }

        // At 90 or more there is nothing to sell, so the player is turned away before any price is
        // named.
        if (selectedCounty.PopulationOpinion >= HighOpinion)
        {
            ToastWithTranslation("county_opinion_already");
            return;
        }

        // People grow angrier or calmer over the question; the price that it names holds.
        var price = selectedCounty.GetPriceToImproveOpinion(player);
        var question = GetString("county_action_improve_opinion_confirm", RichText.Escape(selectedCounty.Name), price);
        if (!await Ask(question, BuildingConfirmPopupSprite))
        {
            return;
        }

        // Read again because the game may have moved on during the question.
        player = GetPlayerNpc(false);
        if (!CanPay(price))
        {
            return;
        }

        // Must be read before the opinion changes, since Unrest follows the county at once. With
        // an opinion of 40 the toast starts from 60.
        var unrestBefore = Unrest;
        selectedCounty.ForceToHighOpinion();
        Toast(GetString("county_opinion_improved", unrestBefore, Unrest));
        player.ChangeGold(-price, "county_opinion");
        ChangeOpinionOfRuler(player, BetterOpinionBonus, "county_improve_opinion", VeyrandNpcRelationship.RelationshipChangeReason.CountyOpinionImprovement);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    });

    public void OnRareResourceHelpClick() => ToastWithTranslation("county_resources_help");

    public void OnSearchForRareResourcesClick() => Run(async () =>
    {
        // Once resources have been found the button only explains them; a search that found
        // nothing goes on to the refusal below.
        if (selectedCounty is { HasSearchedForRareResources: true, HasRareResources: true })
        {
            OnRareResourceHelpClick();
            return;
        }

        if (GetSearchRefusal() is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        var metadatas = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas;
        // The metadata counts in weeks and the question in months of four weeks: 12 weeks are
        // shown as 3.
        var question = GetString("county_resources_find_confirm", metadatas.WeeksToFindRareResources / WeeksPerMonth, metadatas.PriceToFindRareResources);
        question += "<br><br>" + GetString(
            "county_resources_find_sooner",
            GetTechnologyName(Subtype.LearningRareResourcesUncommon),
            GetTechnologyName(Subtype.LearningRareResourcesRare));
        if (!await DisplayConfirmPopup(GetString("county_resources_find"), question, false, RareResourcesConfirmPopupSprite) || IsLost())
        {
            return;
        }

        var player = GetPlayerNpc(false);
        // The same test as before the question, since a search may have begun or ended in the
        // meantime.
        if (GetSearchRefusal() is { } lateRefusal)
        {
            ToastWithTranslation(lateRefusal);
            return;
        }

        if (!CanPay(metadatas.PriceToFindRareResources))
        {
            return;
        }

        VeyrandBuilderEngine.Instance.StartSearchingForRareResources(player, selectedKingdom, selectedCounty);
        ToastWithTranslation("county_resources_find_success");
        ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.GEMS, true);
        UpdateUi();
    });

    public void OnUpgradeAttributeClick(ConstructionType type) => Run(async () =>
    {
        var builder = VeyrandBuilderEngine.Instance;
        var player = GetPlayerNpc(false);
        if (!builder.CanBuildCountyBuilding(player, selectedCounty, type))
        {
            ToastWithTranslation("county_build_error_tech");
            return;
        }

        // The question, the price and the order all use this one reference across the wait.
        var county = selectedCounty;
        // Both text arrays in this method are indexed by the enum value, so their order must match
        // ConstructionType.
        var building = GetStringArray("construction_types")[(int)type];
        var question = GetString(
            "county_build_confirm",
            RichText.Escape(county.Name),
            building,
            builder.GetCostOfCountyBuilding(selectedKingdom, player, county.GetAttributeLevel(type)));
        var duration = GetString("county_weeks_left", builder.GetBuildingDuration(selectedKingdom, county.GetAttributeLevel(type)));
        var otherwise = type == ConstructionType.Army ? GetString("county_gain_no_men") : GetStringArray("county_buildings_gains")[(int)type].UcFirst();
        var gains = CountyGains.Describe(county, county.ForeseeBuilding(type), otherwise, isForGold: type == ConstructionType.Economy);
        // Foresees the unrest that the building would cause, to set against the present one. If
        // opinion would fall from 40 to 30, the warning shows 60 and 70; if it would stay or rise,
        // there is no warning.
        var unrest = 100 - builder.ForeseeOpinionOfBuilding(player, selectedProvince, county, type);
        var warning = unrest > Unrest ? "<br><br>" + GetString("county_build_foreign", Unrest, unrest) : "";
        // The line about a revolt needs a warning before it, so a county already at 100 does not
        // get it.
        warning += warning.Length > 0 && unrest == 100 ? " " + GetString("county_build_revolt") : "";
        gains += type == ConstructionType.Learning ? "<br>" + GetString("county_build_temple_limit") : "";
        if (!await Ask($"{question}<br>{duration.Bold()}<br><br>{gains}{warning}", BuildingConfirmPopupSprite))
        {
            return;
        }

        // A building may have been started while the question was open.
        if (county.IsBuilding)
        {
            ToastWithTranslation("county_build_error_busy");
            return;
        }

        // The cost is worked out afresh from the current level, not taken from the question. The
        // order is placed only if CanPay agrees, because the second half of the condition is
        // skipped otherwise.
        if (!CanPay(builder.GetCostOfCountyBuilding(selectedKingdom, player, county.GetAttributeLevel(type)))
            || !builder.BuildCountyBuilding(player, selectedKingdom, selectedProvince, county, type))
        {
            return;
        }

        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
        var challenges = ChallengesEngine.GetInstance();
        challenges.AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.BUILDING);
        challenges.OnPlayerBuilds(player, county);
        // Tested after the challenges have heard of the building. On the way back
        // ProvinceCountiesScreen makes the same test in CanShow and leaves too, so the tutorial
        // player walks out of both screens.
        if (IsTutorialInProgress() && challenges.IsStarterChallengeWaiting(ChallengeModel.StarterChallengeType.BUILDING))
        {
            Finish();
        }
    });

    public void OnMonumentsClick()
    {
        if (GetMonumentsRefusal() is { } refusal)
        {
            Toast(refusal);
        }
        else
        {
            NavigateToScreen(MonumentsScreen.GetScreenLink(), countyDetailsArgs);
        }
    }

    public void OnGiveAwayCountyClick()
    {
        // Offers the other ruling lords of the player's kingdom, highest job first and equals by
        // name. The choice comes back through OnNavigateTo as an NpcPickerResult, which hands it
        // to OnNewLordPicked.
        var player = GetPlayerNpc(false);
        var lords = VeyrandCharacterEngine.Instance.GetListAllRulingLordsInKingdom(player.CurrentKingdomId)
            .Where(lord => lord != player)
            .OrderByDescending(lord => lord.GetHighestJob().Type)
            .ThenBy(lord => lord.Name, StringComparer.CurrentCulture)
            .ToList();
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(), new NpcPickerArgs(GetString("county_give_away_to"), lords, NpcPickerScreen.NpcPickerConfig.Age, true, -1));
    }

    private static string GetTechnologyName(Subtype subtype) => VeyrandTechEngine.Instance.GetTechnologyBySubtype(subtype).GetName();

    /// <summary>
    /// Null means that monuments are open to this kingdom. The text serves both the click and the
    /// Refusal of the button, so the two give the same reason.
    /// </summary>
    private string GetMonumentsRefusal() => VeyrandMonumentsEngine.Instance.AreMonumentsKnownIn(selectedKingdom)
        ? null
        : GetString("common_error_tech", GetTechnologyName(VeyrandMonumentsEngine.RequiredTechnology));

    /// <summary>
    /// Inside the own kingdom a king may set taxes in any county, and another player only where he
    /// is the ruler himself. The job can be null for a player without a title.
    /// </summary>
    private bool CanDecideTaxes(VeyrandNpc player) => IsOwn && (player.GetHighestJob()?.Type == JobType.King || countyCountRuler == player);

    /// <summary>
    /// Null means that the technology is there; otherwise the text depends on whether the player
    /// rules the county or would be forcing its lord.
    /// </summary>
    private string TellMissingTaxTechnology(VeyrandNpc player) =>
        VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(player, Subtype.LearningLawForceTaxLevel)
            ? null
            : GetString(
                countyCountRuler == player ? "county_tax_own_error_tech" : "county_tax_force_error_tech",
                GetTechnologyName(Subtype.LearningLawForceTaxLevel));

    private void OnValidateRenameClick(string name)
    {
        selectedCounty.ChangeName(name);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }

    private void OnNewLordPicked(VeyrandNpc lord) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        // Names the title that goes with the county, or the county itself if the player holds no
        // job for it.
        var question = GetString(
            "npc_title_give_confirm",
            RichText.Escape(lord.GetDisplayName()).Bold(),
            player.GetJobForCounty(selectedProvince, selectedCounty)?.GetLabel(player, GetWorld(), false) ?? RichText.Escape(selectedCounty.Name));
        if (!await DisplayConfirmPopup(RichText.Escape(selectedCounty.Name), question))
        {
            return;
        }

        // Days pass while the player chooses.
        if (lord.IsDead
            || lord == player
            || player.GetJobForCounty(selectedProvince, selectedCounty) == null
            || !VeyrandCharacterEngine.Instance.SwapCountyBetweenNpcs(player, lord, selectedProvince, selectedCounty, isGift: true))
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        Toast(GetString("county_given_away", RichText.Escape(lord.GetDisplayName()), RichText.Escape(selectedCounty.Name)));
        FindRuler();
        UpdateUi();
    });

    /// <summary>
    /// IsLost is asked only after a yes, so a player who declines gets no toast about a lost
    /// county.
    /// </summary>
    private async Task<bool> Ask(string question, Sprite picture) =>
        await DisplayConfirmPopup(RichText.Escape(selectedCounty.Name), question, false, picture) && !IsLost();

    /// <summary>Tells the player when the county has changed hands over a question.</summary>
    private bool IsLost()
    {
        // FindRuler must run first, as it refreshes the kingdom that IsOwn compares. A county
        // without a ruler counts as lost too.
        var isLost = !FindRuler() || !IsOwn;
        if (isLost)
        {
            ToastWithTranslation("activities_not_any_more");
        }

        return isLost;
    }

    /// <summary>
    /// Gives the text key of the first reason that applies, or null if a search may start. A
    /// finished search outranks a running one.
    /// </summary>
    private string GetSearchRefusal() =>
        selectedCounty.HasSearchedForRareResources ? "county_resources_find_error_already"
        : selectedCounty.IsSearchingForRareResources ? "county_resources_find_error_searching"
        : VeyrandBuilderEngine.Instance.CanLookForRareResourcesInKingdom(selectedKingdom) ? "county_resources_find_error_searching_kingdom"
        : null;

    /// <summary>
    /// Does nothing when the player rules the county himself, as there is no other lord to please
    /// or anger.
    /// </summary>
    private void ChangeOpinionOfRuler(VeyrandNpc player, int change, string source, VeyrandNpcRelationship.RelationshipChangeReason reason)
    {
        if (countyCountRuler != player)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(player, countyCountRuler, true, change, true, source, reason);
        }
    }
}
