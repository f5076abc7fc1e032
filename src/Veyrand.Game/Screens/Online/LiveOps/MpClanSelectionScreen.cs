using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>The clans of the contest, one at a time in no special order, for the player to join one.</summary>
public sealed class MpClanSelectionScreen : AbstractMpScreen
{
    private List<MpClanMetadata> listShuffledClans;
    private int currentClanIndex;

    public Picture ScreenBackground;
    public Picture ClanIcon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;

    public static string GetScreenLink() => "LiveOps/MP/MpClanSelection";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            listShuffledClans = [.. ClanMetadatas.ListClans];
            listShuffledClans.Shuffle();
        }

        UpdateUi();
    }

    public void OnPreviousClick() => OnChangeIndexClick(-1);

    public void OnNextClick() => OnChangeIndexClick(1);

    public void OnValidateClick() => Run(async () =>
    {
        var clan = listShuffledClans[currentClanIndex];
        var answer = await WaitForServer(IlvaneApi.JoinLegendsContestClan(clan.ClanId));
        if (answer is not { success: true })
        {
            DisplayMpError(answer);
            return;
        }

        LiveOps.SetUserProfileClan(clan.ClanId);
        Toast(GetString("mp_clans_join_success", clan.GetName()));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Withdraw();
    });

    private void OnChangeIndexClick(int bonus)
    {
        currentClanIndex = (currentClanIndex + bonus + listShuffledClans.Count) % listShuffledClans.Count;
        UpdateUi();
    }

    private void UpdateUi()
    {
        var clan = listShuffledClans[currentClanIndex];
        ScreenBackground.ColorTo(clan.Color, AnimationUtils.FadeSeconds);
        ClanIcon.Sprite = clan.Icon.Name;
        ClanIcon.Scale = new Microsoft.Xna.Framework.Vector2(0.7f);
        ClanIcon.ScaleTo(1f, 0.35f, Ease.OutBack);
        NameLabel.Text = clan.GetName();
        DescriptionLabel.Text = clan.GetDescription();
    }
}
