using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>A small card beside the pointer that tells who somebody is, or where a county lies. A click anywhere closes it.</summary>
public sealed class NpcInfoTooltip : GamePopup
{
    private const int EdgeDistance = 64;
    private const int PointerDistance = 24;

    /// <summary>The card: it has no panel of its own besides.</summary>
    public Widget TooltipTransform => CanvasGroup;

    public int TooltipWidth = 700;
    public AvatarView NpcAvatarView;
    public RichLabel NpcNameLabel;
    public RichLabel NpcJobsLabel;
    public RelationshipCard RelationshipCard;
    public TalentsView AttributesContainer;

    /// <summary>Where the card's middle stands for a pointer at <paramref name="pointer"/> in a window this wide.</summary>
    public static int GetMiddle(int pointer, int tooltipWidth, int windowWidth)
    {
        var half = tooltipWidth / 2;
        return pointer + tooltipWidth > windowWidth ? windowWidth - half - EdgeDistance
            : pointer - half < 0 ? half + EdgeDistance
            : pointer;
    }

    public void Show(AbstractPlayerScreen parentScreen, string npcId)
    {
        if (VeyrandCharacterEngine.Instance.GetNpcById(npcId) is not { } npc)
        {
            ToastWithTranslation("npc_forgotten");
            OnUnknown();
            return;
        }

        NpcAvatarView.SetNpc(npc);
        NpcNameLabel.Text = npc.GetDisplayName();
        AttributesContainer.SetNpc(npc);
        var player = parentScreen.GetPlayerNpc();
        string[] roles = [npc.GetRelationshipLabelWithOtherNpc(this, player, true), npc.GetJobLabels(parentScreen.GetWorld(), 1, false)];
        NpcJobsLabel.Text = string.Join(" - ", roles.Where(role => !string.IsNullOrEmpty(role)));
        var relationship = player == null || player == npc ? null : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, npc, false);
        RelationshipCard.SetActive(relationship != null);
        RelationshipCard.SetRelationship(relationship);
        Open();
    }

    public void Show(AbstractPlayerScreen parentScreen, string kingdomId, int provinceId, string countyId)
    {
        var province = parentScreen.GetWorld().GetProvinceById(provinceId);
        if (province?.GetCountyById(countyId) is not { } county)
        {
            OnUnknown();
            return;
        }

        NpcAvatarView.SetActive(false);
        RelationshipCard.SetActive(false);
        AttributesContainer.SetActive(false);
        NpcJobsLabel.Height /= 2;
        NpcNameLabel.Text = county.Name;
        NpcJobsLabel.Text = GetString("county_province_formatter", province.Name);
        Open();
    }

    private void OnUnknown()
    {
        Logger.LogWarning("Unknown NPC in tooltip");
        Destroy();
    }

    private void Open()
    {
        ShouldDestroyAfterHide = true;
        PositionTooltip();
        Show();
    }

    private void PositionTooltip()
    {
        TooltipTransform.Width = TooltipWidth;
        var scale = UiResources.PixelsPerUnit;
        var window = VeyrandWindow.Current;
        var pointer = window.PointerPosition;
        var (width, height) = ((int)(window.PixelSize.X / scale), (int)(window.PixelSize.Y / scale));
        var size = TooltipTransform.Measure(new Point(TooltipWidth, height));
        TooltipTransform.Left = GetMiddle((int)(pointer.X / scale), TooltipWidth, width) - (TooltipWidth / 2);

        // Below the pointer, so that the name that was clicked stays in sight; above it where there is no room.
        var top = (int)(pointer.Y / scale) + PointerDistance;
        TooltipTransform.Top = top + size.Y > height ? Math.Max(0, top - size.Y - (2 * PointerDistance)) : top;
    }
}
