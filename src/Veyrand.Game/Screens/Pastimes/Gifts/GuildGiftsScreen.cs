using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The guild's gift shop: friendship, wrapped, at a fixed price.</summary>
public sealed class GuildGiftsScreen : AbstractPlayerScreen
{
    private VeyrandGiftMetadata selectedGift;
    private string selectedNpcId;
    private bool shouldRefreshList;

    /// <summary>The activity whose pause lies between two gifts.</summary>
    public string ActivityId = "guild-gift";

    public EvenGrid Content;
    public RichLabel ShopRefreshLabel;
    public Myra.Graphics2D.UI.HorizontalStackPanel ReceiverRow;
    public AvatarView ReceiverAvatarView;
    public RichLabel ReceiverLabel;

    private static VeyrandGiftEngine Engine => VeyrandGiftEngine.Instance;

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    public static string GetScreenLink() => "Guild/GuildGifts";

    public override string GetScreenNameForAnalytics() => "SCREEN_GUILD_GIFTS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedNpcId = (args as NpcDetailsArgs)?.NpcId;
        }

        UpdateUi();
        if (fromBack && selectedGift != null && args is NpcPickerResult { SelectedNpc: { } receiver })
        {
            OfferTo(receiver);
        }
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateCountdown();
        if (shouldRefreshList)
        {
            shouldRefreshList = false;
            UpdateUi();
        }
    }

    public void OnGiftClick(VeyrandGiftMetadata gift)
    {
        if (IsRefused(gift))
        {
            return;
        }

        selectedGift = gift;
        if (!string.IsNullOrEmpty(selectedNpcId))
        {
            if (GetNpcById(selectedNpcId) is { } receiver)
            {
                OfferTo(receiver);
            }
            else
            {
                ToastWithTranslation("activities_not_any_more");
            }

            return;
        }

        var player = GetPlayerNpc(false);
        var people = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId)
            .Where(npc => npc.Id != player.Id)
            .OrderByDescending(npc => npc.GetHighestJob()?.Type ?? JobType.None)
            .ToList();
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(
                GetString("guild_gift_shop_title"), people, NpcPickerScreen.NpcPickerConfig.RelationshipWith, true, -1)
            { NpcRelationshipSubject = player });
        Toast(GetString("guild_gift_target", gift.NameAndTranslations.GetText()));
    }

    /// <summary>Asks, and has it sent. Time may have passed since the gift was chosen, so everything is looked at again.</summary>
    private void OfferTo(VeyrandNpc receiver) => Run(async () =>
    {
        var gift = selectedGift;
        if (receiver.IsDead)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        if (IsRefused(gift))
        {
            return;
        }

        var player = GetPlayerNpc(false);
        var name = gift.NameAndTranslations.GetText();
        var question = GetString("guild_gift_buy_confirm", Engine.GetGiftPrice(gift, player), name, receiver.GetDisplayName());
        if (!VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, receiver, true).AreTagsAllowingImproveRelationship())
        {
            question += "<br/><br/>" + GetString("npc_improve_opinion_impossible", receiver.GetDisplayName());
        }

        if (!await DisplayConfirmPopup(name, question.FromHtmlComplete(), false, gift.Icon, true))
        {
            return;
        }

        var kingdom = GetKingdomById(player.CurrentKingdomId);
        if (!receiver.IsDead && Engine.OfferGiftToNpc(kingdom, player, receiver, gift, Director.GetActivityMetadataById(ActivityId, false)))
        {
            PlaySound(FxManager.AvailableSounds.ECONOMY);
            Finish();
        }
    });

    private bool IsRefused(VeyrandGiftMetadata gift)
    {
        var player = GetPlayerNpc(false);
        var refusal = !Director.CanPlayActivity(ActivityId, GetWorld())
            ? GetString("activities_cooldown", GetWorld().GetDateForDay(Director.GetActivityCooldownEndDay(ActivityId)))
            : player.Gold < Engine.GetGiftPrice(gift, player) ? TellPrice(Engine.GetGiftPrice(gift, player)) : null;
        Toast(refusal);
        return refusal != null;
    }

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var receiver = string.IsNullOrEmpty(selectedNpcId) ? null : GetNpcById(selectedNpcId);
        ReceiverRow.Visible = receiver != null;
        if (receiver != null)
        {
            ReceiverAvatarView.SetNpc(receiver);
            ReceiverLabel.Text = GetString("guild_gift_for", receiver.GetDisplayName());
        }

        var cells = new RowList(this, Content);
        foreach (var gift in Engine.GetListAvailableGifts(GetWorld(), GetKingdomById(player.CurrentKingdomId), player, false))
        {
            var cell = cells.Add<GuildGiftCell>(null);
            cell.SetGiftData(gift, player);
            cell.CellButton.RemoveAllListeners();
            cell.CellButton.Clicked += () => OnGiftClick(gift);
        }

        cells.End();
        UpdateCountdown();
    }

    private void UpdateCountdown()
    {
        var days = Math.Max(0, Engine.GetLastRefreshShopDay() + Engine.Metadatas.ShopRefreshFrequency - GetWorld().CurrenDayIndex);
        ShopRefreshLabel.Text = GetString("tournaments_items_shop_renewal", days);
        shouldRefreshList = days == 0;
    }
}
