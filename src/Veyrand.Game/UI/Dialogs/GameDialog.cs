using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>What popups and sheets share: a panel over a dimmed background that takes the keyboard while it is open.</summary>
public abstract class GameDialog : OrvantaComponent
{
    private Func<bool> backHandler;

    /// <summary>The panel itself.</summary>
    public Widget CanvasGroup;

    /// <summary>The dimmed layer behind the panel; a click on it closes the dialog.</summary>
    public Button ScrimGroup;

    /// <summary>Plays each time the dialog opens.</summary>
    [SetByCode]
    public Widget TitleAnimation;

    /// <summary>True from its opening until it begins to close.</summary>
    public bool IsOpen => backHandler != null;

    /// <summary>Enter counts for the topmost dialog alone, and only once it can be read: not the press that opened it.</summary>
    protected bool WasEnterPressed =>
        CanvasGroup.Opacity >= 1f && VeyrandWindow.Current.Keys.IsTopmost(backHandler) && VeyrandWindow.Current.Keys.TakePress(Keys.Enter);

    /// <summary>The number key that was pressed for the topmost dialog, from 1 to this many; 0 for none.</summary>
    protected int TakeNumber(int highest)
    {
        var keys = VeyrandWindow.Current.Keys;
        for (var number = 1; number <= highest && CanvasGroup.Opacity >= 1f && keys.IsTopmost(backHandler); number++)
        {
            if (keys.TakePress(Keys.D0 + number) || keys.TakePress(Keys.NumPad0 + number))
            {
                return number;
            }
        }

        return 0;
    }

    /// <summary>Bound to what dismisses the dialog: the dimmed background, a close button, Escape.</summary>
    public abstract void OnCloseClick();

    /// <summary>Answers true when the key was used up; a dialog that must be answered does nothing else.</summary>
    protected virtual bool OnEscape()
    {
        if (!IsActive)
        {
            return false;
        }

        OnCloseClick();
        return true;
    }

    protected override void OnDestroyed() => StopListening();

    protected void TakeInput()
    {
        SetActive(true);
        AnimationUtils.SetBlocking(Widget, true);
        if (backHandler == null)
        {
            backHandler = OnEscape;
            VeyrandWindow.Current.Keys.AddBackHandler(backHandler);
            VeyrandWindow.Current.Keys.TakeKeyboard();
            VeyrandWindow.Current.Pointer.HastyClicks.Begin();
        }
    }

    protected void ReleaseInput()
    {
        StopListening();
        AnimationUtils.SetBlocking(Widget, false);
    }

    private void StopListening()
    {
        if (backHandler != null)
        {
            VeyrandWindow.Current.Keys.RemoveBackHandler(backHandler);
            VeyrandWindow.Current.Pointer.HastyClicks.Begin();
            backHandler = null;
        }
    }
}
