using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>One wing of an army on the field: its men, and how they are to fight.</summary>
public sealed class WarBattleWingCell : OrvantaComponent
{
    private const string OwnSoldier = "pieces/people/warrior";
    private const string EnemySoldier = "pieces/people/warrior-axe";
    private const int UnknownTroops = 3;
    private const int ShakeWidth = 10;
    private const float HitSeconds = 0.35f;

    private static readonly Rgba HitColor = Rgba.FromHex("FF2010");
    private static readonly string[] StrategySprites = ["helmet", "tower", "army"];

    public TroopsView Troops;
    public RichLabel TroopsLabel;
    public RichLabel LossesLabel;
    public Button MinusButton;
    public Button PlusButton;
    public Container StrategyLayout;
    public Figure StrategyLabel;
    public Button StrategyPreviousButton;
    public Button StrategyNextButton;

    public float LossesAnimationDurationS = 0.8f;
    public Rgba NegativeLossesColor = Rgba.FromHex("FF9080");

    public void SetTroops(int troops, BattlefieldStrategy strategy, bool isEditable, bool isRevealed, bool isOwn)
    {
        Troops.Sprite = isOwn ? OwnSoldier : EnemySoldier;
        Troops.Count = isRevealed ? troops : UnknownTroops;
        Troops.IsUnknown = !isRevealed;
        TroopsLabel.Text = isRevealed ? troops.ToString("N0", CultureInfo.CurrentCulture) : "?";
        SetEditable(isEditable);
        MinusButton.Enabled = troops > 1;
        StrategyLayout.Visible = isRevealed;
        StrategyLabel.Text = GetStringArray("war_battle_strategies")[(int)strategy];
        StrategyLabel.Sprite = StrategySprites[(int)strategy];
        StrategyLabel.Tooltip = GetStringArray("war_battle_strategies_hints")[(int)strategy];
        LossesLabel.Text = "";
    }

    public void SetEditable(bool isEditable) =>
        MinusButton.Visible = PlusButton.Visible = StrategyPreviousButton.Visible = StrategyNextButton.Visible = isEditable;

    /// <summary>The digits whirl until the wing's turn has come: wings further right stand still later.</summary>
    public void SetLosses(int losses, int wingIndex)
    {
        LossesLabel.Color = losses < 1 ? Rgba.White : NegativeLossesColor;
        var seconds = LossesAnimationDurationS * (wingIndex + 1);
        Stage.Current.Tweens.Run(LossesLabel, "digits", seconds, Ease.Linear, _ => ShowLosses(Random.Shared.Next(10))).OnDone(() =>
        {
            ShowLosses(losses);
            Troops.Fallen = losses;
        });
    }

    /// <summary>An enemy's wing keeps its number to itself until the clash.</summary>
    public void InflictSpecialTroopsDamages(int troopsLeft)
    {
        Shake();
        if (!Troops.IsUnknown)
        {
            Troops.Count = troopsLeft;
            TroopsLabel.Text = troopsLeft.ToString("N0", CultureInfo.CurrentCulture);
        }

        TroopsLabel.TextColor = null;
        var usualColor = TroopsLabel.Color;
        TroopsLabel.Color = HitColor;
        TroopsLabel.ColorTo(usualColor, HitSeconds);
    }

    public void Shake()
    {
        Troops.Left = -ShakeWidth;
        Troops.MoveTo(ShakeWidth, Troops.Top, 0.07f).Loop(5, true).OnDone(() => Troops.Left = 0);
    }

    private void ShowLosses(int losses) => LossesLabel.Text = "−" + losses.ToString("N0", CultureInfo.CurrentCulture);
}
