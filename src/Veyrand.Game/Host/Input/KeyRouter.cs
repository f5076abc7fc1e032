using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>Tells each frame which keys went down, and offers Escape to the topmost thing that can be closed.</summary>
public sealed class KeyRouter(Desktop desktop)
{
    private readonly bool[] last = new bool[256];
    private readonly bool[] pressed = new bool[256];
    private readonly List<Func<bool>> backHandlers = [];

    /// <summary>The player is writing: letters, arrows and Space belong to the text field.</summary>
    public bool IsTyping => desktop.FocusedKeyboardWidget is TextBox { Enabled: true } box && box.IsShown();

    /// <summary>True in the one frame in which the key went down, unless it belongs to a text field.</summary>
    public bool WasPressed(Keys key) => pressed[(int)key] && (!IsTyping || key is Keys.Escape or (>= Keys.F1 and <= Keys.F12));

    /// <summary>True as long as the key is down, unless it belongs to a text field.</summary>
    public bool IsHeld(Keys key) => last[(int)key] && !IsTyping;

    /// <summary>Something stands over the screens that wants to be closed first.</summary>
    public bool IsDialogOpen => backHandlers.Count > 0;

    /// <summary>The last one added is asked first; it answers true when it has used the key.</summary>
    public void AddBackHandler(Func<bool> handler) => backHandlers.Add(handler);

    public bool IsTopmost(Func<bool> handler) => IsDialogOpen && backHandlers[^1] == handler;

    /// <summary>As <see cref="WasPressed"/>, but nobody else hears of this press.</summary>
    public bool TakePress(Keys key)
    {
        var wasPressed = WasPressed(key);
        pressed[(int)key] = false;
        return wasPressed;
    }

    /// <summary>A dialog opens: nothing more is written into a field that lies below it.</summary>
    public void TakeKeyboard() => desktop.FocusedKeyboardWidget = null;

    public void RemoveBackHandler(Func<bool> handler) => backHandlers.Remove(handler);

    /// <summary>True in the one frame in which the mouse asked to go back and no dialog was there to be closed.</summary>
    public bool WasBackClicked { get; private set; }

    /// <summary>Whoever has answered to Escape keeps the others from doing so in the same frame.</summary>
    public void UseEscape() => pressed[(int)Keys.Escape] = WasBackClicked = false;

    public void Update(InputState state, bool wasBackClicked)
    {
        WasBackClicked = wasBackClicked;
        for (var key = 0; key < pressed.Length; key++)
        {
            pressed[key] = state.Keys[key] && !last[key];
            last[key] = state.Keys[key];
        }

        if (pressed[(int)Keys.Escape] || WasBackClicked)
        {
            for (var i = backHandlers.Count - 1; i >= 0; i--)
            {
                if (backHandlers[i]())
                {
                    UseEscape();
                    break;
                }
            }
        }
    }
}
