using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The base of every screen of a running game: it can hold the game still, is told of each day, and knows its way around.</summary>
public abstract partial class AbstractPlayerScreen : AbstractScreen
{
    /// <summary>Raised at each entry, with true when the player came back from the screen above.</summary>
    public event Action<bool> OnNavigateToEvent;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        OnNavigateToEvent?.Invoke(fromBack);

        // The server may be in reach by now, though it was not when the game began.
        _ = BackendService.Instance.Login();
        if (ShouldPauseGameWhenEntering())
        {
            HoldGame();
        }
    }

    /// <summary>A day has passed while this screen was on top.</summary>
    public virtual void OnGameloopUpdate()
    {
    }

    public VeyrandGlobalPlayerProfile GetPlayerProfile() => DataContainer.Instance.GetGlobalPlayerProfile();

    public VeyrandNpc GetPlayerNpc(bool canUseCache = true) => VeyrandCharacterEngine.Instance.GetPlayerNpc(canUseCache);

    public VeyrandNpc GetNpcById(string id) => VeyrandCharacterEngine.Instance.GetNpcById(id);

    public VeyrandKingdom GetKingdomById(string id) => GetWorld().GetKingdomById(id);

    /// <summary>The kingdom that the arguments name; without any, the player's own.</summary>
    public VeyrandKingdom GetKingdomToShow(INavigationArgs args) =>
        GetKingdomById(args is KingdomDetailsArgs details ? details.KingdomId : GetPlayerNpc(canUseCache: false).CurrentKingdomId);

    public VeyrandWorld GetWorld() => VeyrandGameEngine.Instance.World;

    public SaveSettings GetSaveSettings() => VeyrandGameEngine.Instance.GetSaveSettings();

    public GameSettings GetGameSettings() => DataContainer.Instance.GetGameSettingsSync();

    /// <summary>What a child hears who wants something that is for adults; null for an adult.</summary>
    protected string GetChildRefusal() => GetPlayerNpc(false) is { IsOfAge: false } ? GetString("common_error_age") : null;

    /// <summary>Sends a child away with a word; true when the player is one.</summary>
    protected bool SendChildAway()
    {
        var refusal = GetChildRefusal();
        if (refusal != null)
        {
            Toast(refusal);
        }

        return refusal != null;
    }

    public bool IsGodModeEnabled() => GetSaveSettings().HasEnabledGodMode;

    public bool IsTutorialInProgress() => GetSaveSettings().IsTutorialInProgress;

    public void SeeNpcDetails(VeyrandNpc npc) => SeeNpcDetails(npc.Id);

    public void SeeNpcDetails(string id) => NavigateToScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(id));

    public void SeeNpcDetails(string id, int provinceId) => NavigateToScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(id, provinceId));

    public void SeeKingdomDetails(VeyrandKingdom kingdom) => NavigateToScreen(KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs(kingdom.Id));

    public void SeeCountyDetails(string kingdomId, int provinceId, string countyId) =>
        NavigateToScreen(CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(kingdomId, provinceId, countyId));

    public void SeeProvinceDetails(int provinceId) => NavigateToScreen(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(provinceId));

    public void SeeProvinceCountiesDetails(int provinceId) => NavigateToScreen(ProvinceCountiesScreen.GetScreenLink(), new ProvinceDetailsArgs(provinceId));

    public void GoToHelpPage(string id) => NavigateToScreen(HelpScreen.GetScreenLink(), new HelpArgs(id));

    public override void OpenLinksOf(Widget label) => label.AddComponent<LinkableText>().ParentScreen = this;

    public void OnGoBackToMapScreen() => GetScreenManager().GoBackToMapScreen();
}
