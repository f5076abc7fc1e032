using System.Globalization;

namespace Veyrand.Game;

/// <summary>Makes the links of a text open what they name: a character, a province, a county or a help page.</summary>
public sealed class LinkableText : OrvantaComponent
{
    private const string Npc = "npc/";
    private const string Province = "province/";
    private const string County = "county/";
    private const string Help = "help/";

    public AbstractPlayerScreen ParentScreen;

    /// <summary>Shows a small card at the pointer in place of the full screen.</summary>
    public bool ShouldShowTooltip;

    /// <summary>Shows the card of a character or county; the screen sets it when it has one.</summary>
    public Action<string> TooltipRequested;

    protected override void OnCreated() => ((RichLabel)Widget).LinkClicked += OnLinkClicked;

    private void OnLinkClicked(string link)
    {
        Logger.Log("Link is " + link);
        if (ParentScreen == null || string.IsNullOrEmpty(link))
        {
            return;
        }

        if (ShouldShowTooltip && TooltipRequested != null && (link.Contains(Npc) || link.Contains(County)))
        {
            TooltipRequested(link);
        }
        else if (link.Contains(Npc))
        {
            ParentScreen.SeeNpcDetails(link.Replace(Npc, ""));
        }
        else if (link.Contains(Province))
        {
            if (int.TryParse(link.Replace(Province, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var provinceId))
            {
                ParentScreen.SeeProvinceCountiesDetails(provinceId);
            }
        }
        else if (link.Contains(County))
        {
            SeeCounty(link.Replace(County, "").Split('/'));
        }
        else if (link.Contains(Help) && ParentScreen is HelpScreen helpScreen)
        {
            helpScreen.OpenHelpPageById(link.Replace(Help, ""));
        }
        else if (link.Contains(Help))
        {
            ParentScreen.GoToHelpPage(link.Replace(Help, ""));
        }
    }

    private void SeeCounty(string[] ids)
    {
        if (ids.Length > 2)
        {
            if (int.TryParse(ids[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out var provinceId))
            {
                ParentScreen.SeeCountyDetails(ids[0], provinceId, ids[2]);
            }

            return;
        }

        var province = ParentScreen.GetWorld().GetProvinceWithCounty(ids[0]);
        if (province != null)
        {
            ParentScreen.SeeCountyDetails(province.AttachedKingdomId, province.MapProvinceId, ids[0]);
        }
    }
}
