using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>One law with its options side by side; the one in force is marked.</summary>
public sealed class LawCell : OrvantaComponent
{
    private Action<int> clickCallback;
    private bool[] lockedOptions;

    public Picture LawIcon;
    public RichLabel CellTitle;
    public RichLabel LawHint;
    public EvenGrid Toggles;
    public Button[] ToggleButtons;

    /// <summary>The picture beside the title.</summary>
    public string Sprite
    {
        set => LawIcon.Sprite = value;
    }

    /// <summary>The key of a few words on what the law does.</summary>
    public string HintKey
    {
        set => LawHint.TextKey = value;
    }

    /// <summary>Shows the law; <paramref name="getOptionHint"/> tells more about an option, and whether it is out of reach.</summary>
    public void SetLaw(
        string title, string[] labels, int currentLawIndex, Action<int> clickCallback, Func<int, (string Hint, bool IsLocked)> getOptionHint = null)
    {
        this.clickCallback = clickCallback;
        CellTitle.Text = title.UcFirst();
        Toggles.Columns = Math.Max(2, labels.Length);
        for (var i = 0; i < ToggleButtons.Length; i++)
        {
            var button = ToggleButtons[i];
            button.Visible = i < labels.Length;
            if (button.Visible)
            {
                var (hint, isLocked) = getOptionHint?.Invoke(i) ?? default;
                button.Tooltip = hint;
                button.Text = isLocked && i != currentLawIndex ? $"<color=ink-soft>{labels[i]}</color>" : labels[i];
                button.Enabled = i != currentLawIndex;
                lockedOptions[i] = isLocked;
            }
        }

        FakeToggleAtIndex(currentLawIndex);
    }

    public void FakeToggleAtIndex(int index)
    {
        for (var i = 0; i < ToggleButtons.Length; i++)
        {
            ToggleButtons[i].Look = i == index ? "option-on" : lockedOptions[i] ? "option-locked" : "option";
        }
    }

    public void OnToggleClick(int index) => clickCallback?.Invoke(index);

    /// <summary>Why a click on any other option will only be refused; null when nothing stands in the way.</summary>
    public void ShowRefusal(string refusal)
    {
        foreach (var button in ToggleButtons)
        {
            button.Refusal = refusal == null || !button.Enabled ? null
                : string.IsNullOrEmpty(button.Tooltip) ? refusal
                : $"{button.Tooltip}<br>{refusal}";
        }
    }

    public void DisableButtons()
    {
        foreach (var button in ToggleButtons)
        {
            button.Enabled = false;
        }
    }

    protected override void OnCreated()
    {
        lockedOptions = new bool[ToggleButtons.Length];
        for (var i = 0; i < ToggleButtons.Length; i++)
        {
            var index = i;
            ToggleButtons[i].Clicked += () => OnToggleClick(index);
        }
    }
}
