using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The cloth is lifted: what the hunt has brought home.</summary>
public sealed class HuntEndScreen : AbstractPlayerScreen
{
    private VeyrandHunt currentHunt;
    private VeyrandHuntAnimal rewardedAnimal;
    private bool isNewReward;

    public Picture RegionIcon;
    public RichLabel RegionLabel;
    public HuntAnimalPortraitCell AnimalPortraitCell;
    public RichLabel AnimalNameLabel;
    public RichLabel TaleLabel;
    public RichLabel LegacyLabel;
    public RichLabel XpLabel;
    public CanvasGroup Catch;

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntEnd";

    public override string GetScreenNameForAnalytics() => "SCREEN_HUNT_END";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        currentHunt = Engine.GetCurrentHunt(GetPlayerNpc(false));
        if (currentHunt == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        var level = Engine.GetHunterProfile().CurrentLevel;
        var reward = Engine.FinishHunt();
        (rewardedAnimal, isNewReward) = (reward.Item1, reward.Item2);
        ShowCatch(Engine.GetHunterProfile().CurrentLevel > level);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Catch.Opacity = 0f;
        Catch.FadeTo(1f, 0.7f);
    }

    private void ShowCatch(bool hasLearned)
    {
        RegionIcon.Sprite = HuntingGrounds.GetView(currentHunt.Region);
        RegionLabel.Text = GetString("hunt_in_progress", GetStringArray("hunt_regions")[(int)currentHunt.Region]);
        var xp = currentHunt.GetXpFromHunt(Engine.HuntMetadatas, currentHunt.Difficulty);
        XpLabel.Text = GetString("hunt_end_xp", xp) + (hasLearned ? " " + GetString("hunt_end_level", Engine.GetHunterProfile().CurrentLevel) : "");
        AnimalPortraitCell.SetActive(rewardedAnimal != null);
        LegacyLabel.Visible = isNewReward;
        if (rewardedAnimal == null)
        {
            AnimalNameLabel.Text = GetString("hunt_end_nothing");
            TaleLabel.Text = "";
            return;
        }

        AnimalPortraitCell.SetAnimal(rewardedAnimal, true);
        AnimalNameLabel.Text = rewardedAnimal.GetName();
        TaleLabel.Text = GetString("hunt_tale_" + rewardedAnimal.Id);
        if (isNewReward)
        {
            LegacyLabel.Text = GetString("events_legacy_score", $"+{Engine.HuntMetadatas.TrophyLegacyScoreBonuses[(int)rewardedAnimal.GetDifficulty()]}");
        }
        else
        {
            AnimalNameLabel.Text += " " + GetString("hunt_end_trophy_duplicate", Engine.GetGoldRewardForDuplicateAnimal(rewardedAnimal)).FromHtmlComplete();
        }
    }
}
