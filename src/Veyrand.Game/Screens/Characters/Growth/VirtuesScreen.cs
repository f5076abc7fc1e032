/*
 * Offers seven virtues as one turning card and grants the chosen one's bonus. OnNavigateTo admits
 * only a player whose CanPickVirtue is true and otherwise lets the screen close. The arrows and
 * the row of marks go through ChangeCurrentCard, which moves selectedIndex and has UpdateUi redraw
 * the texts, the marks and the picture. OnValidateClick reads that same index, lowers the flag and
 * pays the bonus. The index is shared by the enum, VirtueSprites and the string arrays
 * virtues_name and virtues_labels, so they must keep the same order.
 */
using System.Globalization;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using AttributeType = Veyrand.Core.Characters.VeyrandNpc.AttributeType;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Once in a life the player chooses the virtue that he will be known for. Each is a card to be turned.</summary>
public sealed class VirtuesScreen : AbstractPlayerScreen
{
    public enum Virtues
    {
        Charity = 0,
        Faith = 1,
        Fortitude = 2,
        Hope = 3,
        Justice = 4,
        Prudence = 5,
        Temperance = 6,
    }

    private const int HealthBonus = 20;
    private const int HopeBonus = 2;

    private static readonly AttributeType[] Attributes =
        [AttributeType.Economy, AttributeType.Learning, AttributeType.Diplomacy, AttributeType.War, AttributeType.Intrigue];

    private int selectedIndex;

    public Panel VirtueCard;
    public Picture VirtueCardImage;
    public RichLabel VirtueNameLabel;
    public RichLabel BonusLabel;
    public HorizontalStackPanel Marks;

    public string[] VirtueSprites =
        ["virtues/charity", "virtues/faith", "virtues/fortitude", "virtues/hope", "virtues/justice", "virtues/prudence", "virtues/temperance"];

    public float AnimationRotationDuration = 0.2f;

    public static string GetScreenLink() => "Kingdom/Virtues";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        // The pattern fails for a missing player as well as for one who has chosen.
        if (GetPlayerNpc(false) is not { CanPickVirtue: true })
        {
            ToastWithTranslation("virtues_chosen");
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi(false);
        HoldGame();
    }

    public void OnPreviousClick() => ChangeCurrentCard(-1);

    public void OnNextClick() => ChangeCurrentCard(1);

    public void ChangeCurrentCard(int bonus)
    {
        // Adding the length keeps the left side from going negative, as % keeps the sign: from 0
        // back by 1 gives 6 % 7 = 6, and from 6 on by 1 gives 14 % 7 = 0.
        selectedIndex = (selectedIndex + bonus + VirtueSprites.Length) % VirtueSprites.Length;
        UpdateUi(true);
    }

    public void OnValidateClick()
    {
        var player = GetPlayerNpc(false);
        // The flag is tested again here, so a second click after the first grants nothing.
        if (player is not { CanPickVirtue: true })
        {
            return;
        }

        player.CanPickVirtue = false;
        // Three ways: a fixed talent gains 1, Hope gives 2 to a sampled talent, and Fortitude, the
        // only one left, gives 20 health.
        if (GetAttribute((Virtues)selectedIndex) is { } attribute)
        {
            player.ChangeAttribute(attribute, 1);
        }
        else if (selectedIndex == (int)Virtues.Hope)
        {
            player.ChangeAttribute(Attributes.Sample(), HopeBonus);
        }
        else
        {
            player.ChangeHealth(HealthBonus, VeyrandNpc.HealthDecreaseCause.Generic);
        }

        Toast(GetString("virtues_success", player.GetDisplayName(false, false, false), GetStringArray("virtues_name")[selectedIndex]));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Finish();
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < VirtueSprites.Length; i++)
        {
            var index = i;
            var mark = new Button
            {
                Look = "tile",
                Width = 104,
                Height = 104,
                Sprite = VirtueSprites[i],
                IconSize = 76,
                Tooltip = GetStringArray("virtues_name")[i],
            };
            // The step is worked out at click time: on card 5, mark 2 asks for -3, and (5 - 3 + 7)
            // % 7 = 2.
            mark.Clicked += () => ChangeCurrentCard(index - selectedIndex);
            Marks.Widgets.Add(mark);
        }
    }

    private static AttributeType? GetAttribute(Virtues virtue) => virtue switch
    {
        Virtues.Charity => AttributeType.Economy,
        Virtues.Faith => AttributeType.Learning,
        Virtues.Justice => AttributeType.War,
        Virtues.Prudence => AttributeType.Intrigue,
        Virtues.Temperance => AttributeType.Diplomacy,
        _ => null,
    };

    /// <summary>
    /// Hope has no figure to show, since its talent is not known until the choice is made.
    /// </summary>
    private static string GetShownValue(VeyrandNpc player, Virtues virtue) => virtue switch
    {
        Virtues.Charity => Number(player.AttributeEconomy),
        Virtues.Faith => Number(player.AttributeLearning),
        Virtues.Fortitude => Number((int)player.Health),
        Virtues.Justice => Number(player.AttributeWar),
        Virtues.Prudence => Number(player.AttributeIntrigue),
        Virtues.Temperance => Number(player.AttributeDiplomacy),
        _ => "",
    };

    private static string Number(int value) => value.ToString(CultureInfo.CurrentCulture);

    private void UpdateUi(bool animate)
    {
        VirtueNameLabel.Text = GetStringArray("virtues_name")[selectedIndex];
        BonusLabel.Text = GetStringArray("virtues_labels")[selectedIndex].Format(GetShownValue(GetPlayerNpc(false), (Virtues)selectedIndex)).FromHtmlComplete();
        for (var i = 0; i < Marks.Widgets.Count; i++)
        {
            ((Button)Marks.Widgets[i]).Look = i == selectedIndex ? "tile-on" : "tile";
        }

        if (!animate)
        {
            VirtueCardImage.Sprite = VirtueSprites[selectedIndex];
            return;
        }

        // The picture changes while the card shows its edge.
        Turn(1f, 0f).OnDone(() =>
        {
            // Read when the half turn ends, so after quick clicks it is the card then selected.
            VirtueCardImage.Sprite = VirtueSprites[selectedIndex];
            Turn(0f, 1f);
        });
    }

    /// <summary>
    /// Only the width is scaled: 1 to 0 folds the card to an edge, 0 to 1 opens it.
    /// </summary>
    private Tween Turn(float from, float to) => Stage.Current.Tweens.Run(
        VirtueCard, "turn", AnimationRotationDuration, Ease.OutSine, t => VirtueCard.Scale = new Vector2(MathHelper.Lerp(from, to, t), 1f));
}
