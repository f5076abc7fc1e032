using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Something to undertake: its picture, its name, and its price or what stands in its way.</summary>
public sealed class ActivityCell : OrvantaComponent
{
    private const float HinderedOpacity = 0.45f;

    public Button CellButton;
    public Picture ActivityIcon;
    public RichLabel ActivityLabel;
    public RichLabel PriceLabel;
    public RichLabel NoteLabel;

    /// <summary>Puts the title of the head of this faith where the text asks for it.</summary>
    public static string NameLeader(string text, VeyrandReligionMetadata religion) => text.ReplaceName("{LEADER}", religion?.ReligionLeaderNameText?.GetText());

    /// <summary>Fills the cell anew.</summary>
    public void Show(string icon, string name, string price, string hindrance, Action onClick)
    {
        ActivityIcon.Sprite = UiResources.Art.Has(icon) ? icon : "activities";
        ActivityLabel.Text = name;
        ActivityIcon.Opacity = hindrance == null ? 1f : HinderedOpacity;
        ActivityLabel.TextColor = hindrance == null ? null : "ink-soft";
        PriceLabel.Text = price.FromHtmlComplete();
        PriceLabel.Visible = hindrance == null;
        NoteLabel.Text = hindrance ?? "";
        NoteLabel.Visible = hindrance != null;
        CellButton.Tooltip = hindrance;
        CellButton.RemoveAllListeners();
        CellButton.Clicked += onClick;
    }

    /// <summary>Tells what may come of it, unless the place is taken by what stands in its way.</summary>
    public void SetGains(VeyrandActivityMetadata activity)
    {
        if (PriceLabel.Visible && activity is { Gains.Count: > 0 })
        {
            NoteLabel.Text = activity.GetGainsLabel(this).UcFirst();
            NoteLabel.Visible = true;
        }
    }

    /// <summary>An audience bears the sign of the faith and the title of its head.</summary>
    public void SetReligionExtraData(VeyrandActivityMetadata activityMetadata, VeyrandReligionMetadata religionMetadata)
    {
        ActivityLabel.Text = NameLeader(activityMetadata.GetName(), religionMetadata);
        if (UiResources.Art.Has(religionMetadata.Icon?.Name))
        {
            ActivityIcon.Sprite = religionMetadata.Icon.Name;
        }
    }
}
