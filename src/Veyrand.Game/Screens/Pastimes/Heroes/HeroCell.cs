using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A young hero: what he can do, whom he serves, and what he would cost.</summary>
public sealed class HeroCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public AvatarView HeroAvatarView;
    public RichLabel NameLabel;
    public RichLabel HintLabel;
    public RichLabel RulerLabel;
    public Figure WarLabel;
    public Figure IntrigueLabel;
    public Figure LearningLabel;
    public Figure PriceLabel;
    public Chip InProgressMark;

    public void SetHero(VeyrandHero hero, VeyrandNpc rulerNpc, Action onClick)
    {
        this.onClick = onClick;
        HeroAvatarView.SetNpc((VeyrandNpc)hero);
        HeroAvatarView.HeroIcon.Visible = false;
        NameLabel.Text = hero.GetDisplayName();
        HintLabel.Text = GetString("heroes_loyalty_label", hero.Loyalty, hero.Age);
        var isFree = rulerNpc is not { IsDead: false };
        RulerLabel.Text = isFree ? GetString("heroes_ruled_by_none").Bold() : GetString("heroes_ruled_by", rulerNpc.GetDisplayName().Bold());
        WarLabel.Text = hero.AttributeWar.ToString(CultureInfo.CurrentCulture);
        IntrigueLabel.Text = hero.AttributeIntrigue.ToString(CultureInfo.CurrentCulture);
        LearningLabel.Text = hero.AttributeLearning.ToString(CultureInfo.CurrentCulture);
        PriceLabel.Text = hero.GetPrice().ToString("N0", CultureInfo.CurrentCulture);
        var isOwn = !isFree && rulerNpc.IsPlayer;
        PriceLabel.Visible = !isOwn;
        InProgressMark.Visible = isOwn;
        CellButton.Look = isOwn ? "person-row-on" : "person-row";
    }

    public void OnClick() => onClick();
}
