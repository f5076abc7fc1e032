/*
 * Shows one county and keeps it current while the game runs. A forward visit resolves the ids of
 * the arguments into province, county and kingdom; each later UpdateUi calls FindRuler first,
 * because owner and ruler may change at any time. The handlers in the other half of the class work
 * on these same fields and end in UpdateUi. Turning to a neighbouring county swaps the fields in
 * place, without navigation.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ConstructionType = Veyrand.Core.Realm.VeyrandBuilderMetadatas.ConstructionType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>One county: its people, taxes and soldiers, its five buildings, and what the player can do for it.</summary>
public sealed partial class CountyDetailsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// One row for each construction type, added in OnCreated in enum order, so that the enum value
    /// serves as index.
    /// </summary>
    private readonly List<CountyBuildingRow> buildings = [];
    /// <summary>
    /// Handed on to the screens for upgrades, army and monuments, so it must name the county now on
    /// show.
    /// </summary>
    private CountyDetailsArgs countyDetailsArgs;
    private VeyrandKingdom selectedKingdom;
    private VeyrandProvince selectedProvince;
    private VeyrandCounty selectedCounty;
    /// <summary>
    /// Only as fresh as the last FindRuler call, so code that follows a wait has to call that
    /// again.
    /// </summary>
    private VeyrandNpc countyCountRuler;

    public Picture CountyImage;
    public RichLabel CountyName;
    public Button RenameButton;
    public Button ProvinceLabel;
    public Container CapitalCityCard;
    public RichLabel CapitalCityLabel;
    public Container CountySteps;
    public AvatarView CountRulerAvatarView;
    public RichLabel CountRulerLabel;
    public RelationshipCard RulerRelationship;
    public EvenGrid Figures;
    public Figure PopulationLabel;
    public Figure OpinionLabel;
    public Button OpinionButton;
    public Figure TaxLabel;
    public Button TaxButton;
    public Figure TrainingCampTroopsLabel;
    public Button CountyMilitiaButton;
    public Button FindNaturalResourcesButton;
    public Figure RareResourceIcon;
    public Container Buildings;
    public Button UrbanizationLevelLabel;
    public Button MonumentsButton;
    public Button GiveAwayButton;

    /// <summary>
    /// Asks whether the county lies in the player's kingdom, not whether the player is its lord.
    /// CanDecideTaxes and GiveAwayButton add the narrower test.
    /// </summary>
    private bool IsOwn => selectedKingdom != null && selectedKingdom.Id == GetPlayerNpc(false)?.CurrentKingdomId;

    public static string GetScreenLink() => "Game/CountyDetails";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // A return keeps the county that was on show. A lord in the arguments means that the
        // player has just picked someone to receive it.
        if (fromBack)
        {
            if (args is NpcPickerResult { SelectedNpc: { } lord })
            {
                OnNewLordPicked(lord);
            }

            UpdateUi();
            return;
        }

        countyDetailsArgs = args as CountyDetailsArgs;
        if (countyDetailsArgs != null)
        {
            selectedProvince = GetWorld().GetProvinceById(countyDetailsArgs.ProvinceId);
            selectedCounty = selectedProvince?.GetCountyById(countyDetailsArgs.CountyId);
            selectedKingdom = GetKingdomById(countyDetailsArgs.KingdomId);
        }

        // FindRuler is reached only with a county in hand; a county that nobody rules is left just
        // like an unknown one.
        ShowOrLeave(selectedCounty != null && FindRuler(), UpdateUi, "County not found: " + countyDetailsArgs?.CountyId);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        // Repaints with each update of the game loop, so population, opinion and search progress
        // move while the player watches.
        UpdateUi();
    }

    public void OnRulerClick()
    {
        if (FindRuler())
        {
            SeeNpcDetails(countyCountRuler);
        }
    }

    public void OnProvinceClick() => SeeProvinceCountiesDetails(selectedProvince.MapProvinceId);

    public void OnCountyUpgradesClick() => NavigateToScreen(CountyUpgradesScreen.GetScreenLink(), countyDetailsArgs);

    public void OnCountyArmyClick() => NavigateToScreen(CountyArmyScreen.GetScreenLink(), countyDetailsArgs);

    public void OnPreviousCountyClick() => OnChangeCountyClick(-1);

    public void OnNextCountyClick() => OnChangeCountyClick(1);

    /// <summary>Turns to another county of the province; after the last one comes the first. Those that nobody rules are passed over.</summary>
    public void OnChangeCountyClick(int indexBonus)
    {
        var counties = selectedProvince.ListCounties;
        var index = counties.IndexOf(selectedCounty);
        // Makes at most one full round, adding Count before the remainder so that a step back from
        // the first stays in range: with 3 counties, index 0 and step -1 give (0 - 1 + 3) % 3 = 2.
        // If no other county has a ruler, the last step lands on the starting one.
        for (var i = 0; i < counties.Count; i++)
        {
            index = (index + indexBonus + counties.Count) % counties.Count;
            selectedCounty = counties[index];
            if (FindRuler())
            {
                break;
            }
        }

        // Renewed so that the screens opened from here get the new county; FindRuler may have
        // changed the kingdom as well.
        countyDetailsArgs = new CountyDetailsArgs(selectedKingdom.Id, selectedProvince.MapProvinceId, selectedCounty.Id);
        UpdateUi();
    }

    protected override void OnCreated()
    {
        foreach (var type in Enum.GetValues<ConstructionType>())
        {
            var row = InstantiateTemplate<CountyBuildingRow>(null, Buildings);
            // The row passes its own construction type to the handler, so one method serves all
            // rows.
            row.UpgradeClicked = OnUpgradeAttributeClick;
            buildings.Add(row);
        }
    }

    /// <summary>Land and titles change hands while the panel is open.</summary>
    private bool FindRuler()
    {
        // The province decides the kingdom; if it is attached to none that can be found, the last
        // known kingdom stays. The ruler is then looked up in that kingdom, and false means that
        // there is none.
        selectedKingdom = GetKingdomById(selectedProvince?.AttachedKingdomId) ?? selectedKingdom;
        countyCountRuler = selectedKingdom == null ? null : VeyrandCharacterEngine.Instance.GetCountyRuler(selectedKingdom.Id, selectedCounty, true, true);
        return countyCountRuler != null;
    }

    private void UpdateUi()
    {
        // The game loop can call this when there is nothing to show; the old contents then stay as
        // they are.
        if (selectedCounty == null || !FindRuler())
        {
            return;
        }

        CountyImage.Sprite = LandPictures.GetSprite(selectedCounty.GetOverallLevel(), selectedKingdom.Culture, selectedProvince.MapProvinceId);
        CountyName.Text = RichText.Escape(selectedCounty.Name);
        RenameButton.Visible = IsOwn;
        ProvinceLabel.Text = GetString("county_province_formatter", RichText.Escape(selectedProvince.Name));
        CapitalCityCard.Visible = selectedCounty.IsCapital;
        CapitalCityLabel.Text = GetString("county_capital_label", RichText.Escape(selectedKingdom.Name));
        CountySteps.Visible = selectedProvince.ListCounties.Count > 1;
        CountRulerLabel.Text = GetString("npc_ruled_by", RichText.Escape(countyCountRuler.GetDisplayName()).Bold());
        CountRulerAvatarView.SetNpc(countyCountRuler);
        var player = GetPlayerNpc(false);
        // The relationship card makes no sense for a player who rules the county himself, so it is
        // hidden and left unfilled.
        RulerRelationship.SetActive(countyCountRuler != player);
        if (countyCountRuler != player)
        {
            RulerRelationship.SetRelationship(VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(countyCountRuler, player, true));
        }

        ShowPeople(player);
        ShowRareResources();
        // Counted after the two calls above, which set what is visible, so that hidden figures
        // leave no empty column.
        Figures.Columns = Figures.Widgets.Count(figure => figure.Visible);
        foreach (var type in Enum.GetValues<ConstructionType>())
        {
            buildings[(int)type].SetBuilding(selectedCounty, type, selectedKingdom, player, IsOwn);
        }

        UrbanizationLevelLabel.Text = GetString("county_upgrades_formatter", selectedCounty.GetTotalBuiltUpgrades(), selectedCounty.GetMaxUpgradesCount());
        // Foreign counties show the button only if they have a monument to look at; own counties
        // always do.
        MonumentsButton.Visible = IsOwn || selectedCounty.GetListMonuments().Count > 0;
        MonumentsButton.Refusal = GetMonumentsRefusal();
        // Needs the job for this very county: a king sees no such button in a county held by one
        // of his lords.
        GiveAwayButton.Visible = IsOwn && player.GetJobForCounty(selectedProvince, selectedCounty) != null;
    }

    private void ShowPeople(VeyrandNpc player)
    {
        PopulationLabel.Text = GetString("county_population_formatter", selectedCounty.Population);
        PopulationLabel.Tooltip = GetString("county_population_hint", selectedCounty.GetProbabilityOfPopulationGrowth());
        var danger = Unrest;
        // Colour starts above 75: an unrest of 75 is plain, 76 is marked as bad.
        OpinionLabel.Text = GetString("county_opinion_formatter", danger > 75 ? $"<color=bad>{danger}</color>" : danger);
        OpinionButton.Enabled = IsOwn;
        OpinionButton.Look = TaxButton.Look = IsOwn ? "tile" : "record";
        OpinionButton.Tooltip = GetString("county_opinion_hint")
            + (IsOwn ? "<br>" + GetString("county_opinion_calm", selectedCounty.GetPriceToImproveOpinion(player)).FromHtmlComplete() : "");
        TaxLabel.Text = GetString("county_tax_level_formatter", GetStringArray("tax_levels")[(int)selectedCounty.TaxLevel]);
        TaxButton.Enabled = IsOwn;
        // In a foreign county there is no refusal, only the foreign hint and a disabled button. In
        // an own one rank is checked before technology.
        var refusal = !IsOwn ? null : !CanDecideTaxes(player) ? GetString("county_tax_force_error_title") : TellMissingTaxTechnology(player);
        TaxButton.Tooltip = GetString(IsOwn && refusal == null ? "county_tax_hint" : "county_tax_hint_foreign", selectedCounty.GetWeeklyIncome())
            .FromHtmlComplete();
        // Reads back the tooltip set just above, so the two assignments must keep their order.
        TaxButton.Refusal = refusal == null ? null : $"{TaxButton.Tooltip}<br>{refusal}";
        CountyMilitiaButton.Visible = IsOwn;
        TrainingCampTroopsLabel.Text = IsOwn ? GetString("county_troops_label", selectedCounty.GetLevySize(), selectedCounty.GetMaxLevySize()) : "";
    }

    private void ShowRareResources()
    {
        var isSearching = selectedCounty.IsSearchingForRareResources;
        FindNaturalResourcesButton.Visible = IsOwn || selectedCounty.HasSearchedForRareResources;
        // A finished search is checked first, then a running one, then the untouched county. The
        // icon below follows the same order: result, percentage, question mark.
        FindNaturalResourcesButton.Tooltip = GetString(
            selectedCounty.HasSearchedForRareResources ? selectedCounty.HasRareResources ? "county_resources_found" : "county_resources_none"
            : isSearching ? "county_resources_find_error_searching"
            : "county_resources_find_hint");
        RareResourceIcon.Text = selectedCounty.HasSearchedForRareResources ? selectedCounty.HasRareResources ? "+1" : GetString("common_none")
            : isSearching ? GetString("common_percent", selectedCounty.RareResourcesProgress.ToString("0", CultureInfo.CurrentCulture))
            : "?";
    }
}
