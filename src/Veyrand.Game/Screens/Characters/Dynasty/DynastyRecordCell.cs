using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What one of a dynasty did more often than all the others.</summary>
public sealed class DynastyRecordCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public RichLabel TitleLabel;
    public AvatarView Avatar;
    public RichLabel NameLabel;
    public RichLabel ValueLabel;

    public void SetRecord(string title, FamilyNpc holder, VeyrandKingdom kingdom, string unit, int value, Action onClick)
    {
        this.onClick = onClick;
        TitleLabel.Text = title;
        Avatar.SetFamilyNpc(holder, true);
        NameLabel.Text = RichText.Escape(holder.GetDisplayName(kingdom));
        ValueLabel.Text = $"{value.ToString("N0", CultureInfo.CurrentCulture).Bold()} {unit}";
        CellButton.Enabled = onClick != null;
    }

    public void OnClick() => onClick?.Invoke();
}
