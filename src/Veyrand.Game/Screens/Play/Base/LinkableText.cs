using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>Makes the links of a text open what they name: a character, a province, a county or a help page.</summary>
public sealed class LinkableText : OrvantaComponent
{
    private const string Npc = "npc/";
    private const string Province = "province/";
    private const string County = "county/";
    private const string Help = "help/";

    public AbstractPlayerScreen ParentScreen;

    /// <summary>Where the links open when the text stands on no screen.</summary>
    [SetByCode]
    public ScreenManager ScreenManager;

    /// <summary>Shows a small card at the pointer in place of the full screen.</summary>
    public bool ShouldShowTooltip;

    protected override void OnCreated() => ((RichLabel)Widget).LinkClicked += OnLinkClicked;

    private void OnLinkClicked(string link)
    {
        Logger.Log("Link is " + link);
        if ((ParentScreen == null && ScreenManager == null) || string.IsNullOrEmpty(link))
        {
            return;
        }

        if (link.Contains(Npc))
        {
            SeeNpc(link.Replace(Npc, ""));
        }
        else if (link.Contains(Province))
        {
            if (int.TryParse(link.Replace(Province, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var provinceId))
            {
                Open(ProvinceCountiesScreen.GetScreenLink(), new ProvinceDetailsArgs(provinceId));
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
            Open(HelpScreen.GetScreenLink(), new HelpArgs(link.Replace(Help, "")));
        }
    }

    private void SeeNpc(string id)
    {
        if (ShouldShowTooltip && ParentScreen != null)
        {
            CreateTooltip().Show(ParentScreen, id);
        }
        else
        {
            Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(id));
        }
    }

    // Either the county alone, or its kingdom and province before it.
    private void SeeCounty(string[] ids)
    {
        var province = ids.Length > 2 ? null : VeyrandGameEngine.Instance.World.GetProvinceWithCounty(ids[0]);
        var provinceId = province?.MapProvinceId ?? -1;
        if (province == null && (ids.Length < 3 || !int.TryParse(ids[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out provinceId)))
        {
            return;
        }

        if (ShouldShowTooltip && ParentScreen != null)
        {
            CreateTooltip().Show(ParentScreen, province?.AttachedKingdomId ?? ids[0], provinceId, ids[^1]);
        }
        else
        {
            Open(CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(province?.AttachedKingdomId ?? ids[0], provinceId, ids[^1]));
        }
    }

    private void Open(string link, INavigationArgs args) => (ParentScreen?.GetScreenManager() ?? ScreenManager).LoadScreen(link, true, args);

    private NpcInfoTooltip CreateTooltip() => InstantiateTemplate<NpcInfoTooltip>(null, ParentScreen.Canvas);
}
