using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The base of the bars around the map: they know the player, open screens and ask questions of their own.</summary>
public abstract class GameBar : OrvantaComponent
{
    [SetByCode]
    public ScreenManager ScreenManager;

    /// <summary>Where the bars' own questions stand, whatever screen is open.</summary>
    [SetByCode]
    public Container Dialogs;

    protected static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    protected static SaveSettings SaveSettings => Driver.GetSaveSettings();

    /// <summary>The player's character; null before the world stands.</summary>
    protected static VeyrandNpc Player => Driver.World == null ? null : VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    protected static VeyrandKingdom GetKingdom(VeyrandNpc npc) => Driver.World.GetKingdomById(npc.CurrentKingdomId);

    /// <summary>Opens a screen; when it is open already, in place of that, so that one step back is enough however often one clicks.</summary>
    protected void Open(string link, INavigationArgs args = null)
    {
        if (IsOnTop(link))
        {
            ScreenManager.GoBack(false);
        }

        ScreenManager.LoadScreen(link, true, args);
    }

    protected bool IsOnTop(string link) => IsScreenOf(link, ScreenManager.CurrentScreen);

    protected static bool IsScreenOf(string link, AbstractScreen screen) => screen?.GetType().Name == link[(link.LastIndexOf('/') + 1)..] + "Screen";

    /// <summary>Tells something, or asks when it has no close button; true for the confirm button.</summary>
    protected Task<bool> Ask(string title, string text, bool useCloseButton, Action<ConfirmPopup> configure = null)
    {
        var popup = InstantiateTemplate<ConfirmPopup>(ScreenManager.ConfirmPopupTemplate, Dialogs);
        popup.Title.Text = title;
        popup.Hint.UpdateText(text);
        popup.ConfirmButton.Text = GetString(useCloseButton ? "close" : "common_proceed");
        popup.ShouldDestroyAfterHide = true;
        configure?.Invoke(popup);
        return popup.Show();
    }

    /// <summary>Tells something under a picture and waits until it has been read.</summary>
    public Task Announce(string title, string text, Sprite picture) => Ask(title, text, true, popup =>
    {
        if (UiResources.Art.Has(picture?.Name))
        {
            popup.SetHeaderImage(picture);
        }
    });

    /// <summary>Lets the player choose from a list; -1 when nothing was chosen.</summary>
    protected Task<int> Pick(string title, IReadOnlyList<string> items, int selection = -1) =>
        GenericStringPickerPopup.InstantiateNewPopup(this, Dialogs, ScreenManager.GenericStringPickerPopupTemplate, true).Show(title, items, selection);
}
