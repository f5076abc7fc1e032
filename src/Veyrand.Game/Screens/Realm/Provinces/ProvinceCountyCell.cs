/*
 * Fills one list row with a county and the people who hold it. The three-argument SetCounty looks
 * up the ruler, the ruler's overlord and the bond between them, hands them to the five-argument
 * overload, and then sets both click actions. The five-argument overload only writes to the
 * widgets, so whoever calls it directly supplies the people and sets CountyClicked and
 * RulerClicked as well. The click methods do nothing while their action is null.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A county in a list: who rules it, how many live there and how close they are to a revolt.</summary>
public sealed class ProvinceCountyCell : OrvantaComponent
{
    public Picture CountyImage;
    public AvatarView CountyRulerAvatarView;
    public Button CountyRulerAvatarViewButton;
    public RichLabel CountyRulerName;
    public RichLabel CountyRulerLordRelationship;
    public RichLabel CountyName;
    public Figure PopulationLabel;
    public Figure OpinionLabel;
    public Figure RareResourcesSearchableIcon;
    public Figure RareResourcesFoundIcon;
    public Figure CapitalIcon;
    public Figure CurrentlyBuildingIcon;
    public TutorialCursor TutorialCursor;

    [SetByCode]
    public Action CountyClicked;

    [SetByCode]
    public Action RulerClicked;

    /// <summary>Shows the county under its present ruler; the row and the portrait open their pages above this screen.</summary>
    public void SetCounty(AbstractPlayerScreen screen, VeyrandProvince province, VeyrandCounty county)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var ruler = characters.GetCountyRuler(province.AttachedKingdomId, county, true, true);
        // No ruler means no overlord either, and the relationship below then stays null too.
        var overlord = ruler == null ? null : characters.GetNpcOverlord(ruler);
        // A ruler who is their own overlord has no bond to show, so this stays null and the
        // relationship line is left blank.
        var relationship = overlord == null || overlord == ruler ? null : characters.GetRelationshipBetweenNpcs(ruler, overlord, true);
        SetCounty(province, county, ruler, overlord, relationship);
        CountyClicked = () => screen.SeeCountyDetails(province.AttachedKingdomId, province.MapProvinceId, county.Id);
        // Holds on to the ruler found above, so the row must be set again after the county changes
        // hands.
        RulerClicked = () => screen.SeeNpcDetails(ruler);
    }

    public void SetCounty(
        VeyrandProvince province, VeyrandCounty county, VeyrandNpc ruler, VeyrandNpc overlord, VeyrandNpcRelationship relationshipWithOverlord)
    {
        CountyImage.Sprite = LandPictures.GetSprite(county.GetOverallLevel(), province.Culture, province.MapProvinceId);
        CountyName.Text = RichText.Escape(county.Name);
        CountyRulerAvatarViewButton.Visible = ruler != null;
        CountyRulerName.Text = ruler == null ? GetString("province_no_ruler") : RichText.Escape(ruler.GetDisplayName());
        if (ruler != null)
        {
            CountyRulerAvatarView.SetNpc(ruler);
        }

        CapitalIcon.Visible = county.IsCapital;
        CurrentlyBuildingIcon.Visible = county.IsBuilding;
        CountyRulerLordRelationship.Text = overlord == null || relationshipWithOverlord == null ? "" : GetString(
            "county_lord_relationship_with_ruler",
            IncomeReport.Sign(relationshipWithOverlord.RelationshipLevel, "good", "bad"),
            RichText.Escape(overlord.GetDisplayName()));
        PopulationLabel.Text = county.Population.ToString(CultureInfo.CurrentCulture);
        // Shows the complement of the stored opinion: a stored 30 appears as 70.
        OpinionLabel.Text = (100 - county.PopulationOpinion).ToString(CultureInfo.CurrentCulture);
        // At most one of the two resource icons shows: searchable before a search, found after a
        // successful one, neither after a search that turned up nothing.
        RareResourcesFoundIcon.Visible = county is { HasSearchedForRareResources: true, HasRareResources: true };
        RareResourcesSearchableIcon.Visible = !county.HasSearchedForRareResources;
    }

    public void OnCountyClick() => CountyClicked?.Invoke();

    public void OnRulerClick() => RulerClicked?.Invoke();
}
