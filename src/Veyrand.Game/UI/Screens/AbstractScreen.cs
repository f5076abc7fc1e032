using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>The base of every full page: how it is entered and left, and the dialogs it can open.</summary>
public abstract partial class AbstractScreen : OrvantaComponent
{
    private const int FrameMs = 16;

    private Func<bool> escapeHandler;

    [SetByCode]
    public ScreenManager ScreenManager;

    internal UiTemplate Template { get; set; }

    /// <summary>What it was opened with.</summary>
    internal INavigationArgs OpeningArgs { get; set; }

    /// <summary>Fades and answers as one: the whole screen.</summary>
    public CanvasGroup CanvasGroup => (CanvasGroup)Widget;

    /// <summary>Dialogs of this screen are created in here and go with it.</summary>
    public Container Canvas => (Container)Widget;

    /// <summary>True for the panel that belongs to the map: at the bottom of the stack it stays when the way leads back to the map.</summary>
    public virtual bool LiesOnMap => false;

    /// <summary>True for a screen that the way back to the map never closes.</summary>
    public virtual bool IsFinal => false;

    /// <summary>What would be lost with this screen: asked before a click beside it closes it, or the game is left. Null when nothing is.</summary>
    public virtual string LeavingWarning => null;

    /// <summary>True while something that was paid for or won here is not yet in the game.</summary>
    public virtual bool IsUnsettled => LeavingWarning != null;

    /// <summary>The screen was opened, or the one above it was closed and may hand over a result.</summary>
    public abstract void OnNavigateTo(INavigationArgs args, bool fromBack);

    /// <summary>"SCREEN_" and the screen's name; null or empty tells nobody.</summary>
    public abstract string GetScreenNameForAnalytics();

    /// <summary>Closes this screen.</summary>
    public virtual void Finish(bool shouldEnablePreviousScreen = true)
    {
        ScreenManager.Close(this, shouldEnablePreviousScreen);
        RestoreMainMusic();
    }

    /// <summary>The player goes back, by the screen's button or by Escape.</summary>
    public virtual void OnBackPressed()
    {
        Finish();
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        StopSounds();
    }

    /// <summary>Makes the links of a text lead where they say, on a screen that knows the way; elsewhere they stay text.</summary>
    public virtual void OpenLinksOf(Widget label)
    {
    }

    /// <summary>
    /// Gives and takes at once what is still open here. It comes on every way out, and before the game is saved to be left;
    /// a second time it does nothing.
    /// </summary>
    public virtual void Settle()
    {
    }

    /// <summary>Another screen was opened above this one.</summary>
    public virtual void OnNavigateFrom()
    {
    }

    public void NavigateToScreen(string screenName, INavigationArgs args = null) => GetScreenManager().LoadScreen(screenName, true, args);

    /// <summary>Closes a screen that was opened with nothing to show.</summary>
    public async Task WaitAndFinishScreen()
    {
        await DelayAsync(FrameMs);
        Finish();
    }

    /// <summary>Draws the screen, or leaves it when what it is about is not there.</summary>
    public void ShowOrLeave(bool canShow, Action show, string complaint = null)
    {
        if (canShow)
        {
            show();
            return;
        }

        if (complaint != null)
        {
            Logger.Log(complaint);
        }

        Run(WaitAndFinishScreen);
    }

    public ScreenManager GetScreenManager() => ScreenManager ??= Stage.Current.Root.GetComponentInChildren<ScreenManager>();

    public bool IsInGameScene() => Stage.Current.SceneName == "GameScene";

    public bool GetRemoteConfigBool(string key, bool defaultValue) =>
        DataContainer.Instance.AnalyticsSender?.GetRemoteConfigBool(key, defaultValue) ?? defaultValue;

    public float GetRemoteConfigFloat(string key, float defaultValue) =>
        DataContainer.Instance.AnalyticsSender?.GetRemoteConfigFloat(key, defaultValue) ?? defaultValue;

    public void OnNetworkError() => ToastWithTranslation("liveops_error_network");

    public void OnNetworkError(MpApiResponse response)
    {
        if (string.IsNullOrEmpty(response?.error))
        {
            OnNetworkError();
        }
        else
        {
            Toast(RichText.Escape(response.error));
        }
    }

    /// <summary>For screens that may only be left by their own buttons: Escape does nothing while this one is on top.</summary>
    protected void IgnoreEscape()
    {
        escapeHandler = () => IsActive;
        VeyrandWindow.Current.Keys.AddBackHandler(escapeHandler);
    }

    protected override void OnDestroyed()
    {
        // The cross beside the map closes screens without asking them.
        RestoreMainMusic();
        Settle();
        if (escapeHandler != null)
        {
            VeyrandWindow.Current.Keys.RemoveBackHandler(escapeHandler);
        }
    }

    protected override void Update(float seconds)
    {
        var keys = VeyrandWindow.Current.Keys;
        if (ScreenManager == null)
        {
            return;
        }

        if (ScreenManager.CanGoBack() && (keys.WasPressed(Keys.Escape) || keys.WasBackClicked))
        {
            keys.UseEscape();
            OnBackPressed();
        }
    }
}
