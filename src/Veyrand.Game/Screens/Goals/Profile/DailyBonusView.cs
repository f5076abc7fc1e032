using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>The ten days of the daily bonus. Opening it claims the bonus that is due.</summary>
public sealed class DailyBonusView : GamePopup
{
    private readonly List<DailyBonusCell> listDayCells = [];
    private VeyrandGlobalPlayerProfile playerProfile;

    public EvenGrid GridContent;
    public RichLabel NextBonusLabel;
    public RichLabel DiamondsLabel;
    public CanvasGroup RewardPopup;
    public HtmlText RewardLabel;

    public override void Show()
    {
        base.Show();
        ClaimRewardIfNeeded();
        DiamondsLabel.Text = GetString("diamonds_tally", playerProfile.PremiumCurrency);
        for (var i = 0; i < listDayCells.Count; i++)
        {
            listDayCells[i].SetDay(i, playerProfile.DailyBonusDay - 1);
        }
    }

    protected override void OnCreated()
    {
        ShouldDestroyAfterHide = true;
        playerProfile = DataContainer.Instance.GetGlobalPlayerProfile();
        for (var i = 0; i < VeyrandGlobalPlayerProfile.BonusCycleDays; i++)
        {
            listDayCells.Add(Layouts.Create<DailyBonusCell>(GridContent));
        }
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);

        // A whole day would read 00:00:00.
        var left = Math.Clamp(playerProfile.DailyBonusNextTs - TimeUtils.GetCurrentTimestamp(), 0, TimeUtils.DAY_MS - 1);
        NextBonusLabel.Text = GetString("daily_bonus_next_label", $@"{TimeSpan.FromMilliseconds(left):hh\:mm\:ss}");
    }

    private void ClaimRewardIfNeeded()
    {
        if (!playerProfile.CanClaimDailyBonus())
        {
            return;
        }

        RewardLabel.UpdateText(GetString("daily_bonus_claimed_text", playerProfile.OnDailyBonusClaimed()));
        DataContainer.Instance.SaveGlobalPlayerProfile(playerProfile);
        AnimationUtils.FadeIn(RewardPopup);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        BackendService.Instance.SendEvent("EVENT_DAILY_BONUS", new Dictionary<string, object> { ["day"] = playerProfile.DailyBonusDay });
        NotificationHelper.ScheduleDailyBonusNotification();
    }
}
