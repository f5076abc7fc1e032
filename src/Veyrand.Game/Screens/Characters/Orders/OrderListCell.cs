using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>An order in the list: who its people are, whom it takes, and what it costs to join.</summary>
public sealed class OrderListCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public Picture Icon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel ConditionsLabel;
    public RichLabel PriceLabel;
    public HorizontalStackPanel PriceContainer;
    public Chip MembershipHighlight;

    public void SetOrder(VeyrandOrderMetadata order, bool isNpcMember, string hindrance, Action onClick)
    {
        this.onClick = onClick;
        Icon.Sprite = order.Icon?.Name;
        NameLabel.Text = order.GetName();
        DescriptionLabel.Text = order.DescriptionAndTranslations?.GetText() ?? "";
        MembershipHighlight.Visible = isNpcMember;
        PriceContainer.Visible = !isNpcMember;
        PriceLabel.Text = order.GetEntryPrice().ToString("N0", CultureInfo.CurrentCulture);
        ConditionsLabel.Text = isNpcMember ? "" : hindrance ?? order.GetEntryConditionLabel(this);
        ConditionsLabel.TextColor = hindrance == null ? "ink-soft" : "bad";
        ConditionsLabel.Visible = ConditionsLabel.Text.Length > 0;
        CellButton.Look = isNpcMember ? "person-row-on" : "person-row";
    }

    public void OnClick() => onClick();
}
