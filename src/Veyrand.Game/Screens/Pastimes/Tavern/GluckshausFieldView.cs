/*
 * Shows one field's number, emblem and coins. Setting Number decides whether the field is a named
 * one or a plain one; SetCoins and Flash then follow the game.
 */
using Microsoft.Xna.Framework;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One field of the dice board, with the coins that lie on it.</summary>
public sealed class GluckshausFieldView : OrvantaComponent
{
    private const float MoveSeconds = 0.25f;

    public RichLabel NumberLabel;
    public RichLabel NameLabel;
    public Picture Emblem;
    public Picture Glow;
    public Picture Coin;
    public RichLabel CountLabel;

    public int Number
    {
        get;
        set
        {
            field = value;
            NumberLabel.Text = $"{value}";
            // Null marks a plain field: emblem and name are hidden and the tooltip is the general
            // hint, so the sprite that the default arm below sets for it is not seen.
            var name = value switch
            {
                GluckshausTable.KING => "king",
                GluckshausTable.WEDDING => "wedding",
                GluckshausTable.PIG => "pig",
                _ => null,
            };
            Emblem.Visible = NameLabel.Visible = name != null;
            Emblem.Sprite = name switch
            {
                "king" => "blazons/symbols/crown",
                "wedding" => "pieces/motifs/rings",
                _ => "blazons/symbols/boar",
            };
            NameLabel.Text = name == null ? "" : GetString("tavern_gluckshaus_" + name);
            Widget.Tooltip = GetString(name == null ? "tavern_gluckshaus_field_hint" : $"tavern_gluckshaus_{name}_hint");
        }
    }

    /// <summary>Shows what lies here now; a new coin drops into its place.</summary>
    public void SetCoins(int count)
    {
        // Has to come before Coin.Visible is set, as the old value tells whether the coin is new:
        // from 0 to 1 it drops, from 2 to 3 only the count changes.
        if (count > 0 && !Coin.Visible)
        {
            Coin.Scale = new Vector2(2f);
            Coin.ScaleTo(1f, MoveSeconds, Ease.InSine);
        }

        Coin.Visible = count > 0;
        CountLabel.Text = count > 1 ? $"× {count}" : "";
    }

    /// <summary>This number was rolled.</summary>
    public void Flash()
    {
        Glow.Opacity = 1f;
        Glow.FadeTo(0f, 1f, Ease.InSine);
    }
}
