using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The hunting lodge: the hunter and what he has learned, the hunt that is out, and the wall with the last trophies.</summary>
public sealed class HuntMainScreen : AbstractPlayerScreen
{
    private const int TrophiesOnShow = 5;

    private VeyrandHunt currentHunt;
    private VeyrandHunterProfile hunterProfile;

    public AvatarView PlayerAvatarView;
    public RichLabel PlayerNameLabel;
    public RichLabel LevelLabel;
    public CorgiProgressBar XpProgressBar;
    public Panel CurrentHuntLayout;
    public Panel StartNewHuntLayout;
    public RichLabel StartHintLabel;
    public Button StartNewHuntButton;
    public Picture RegionIcon;
    public RichLabel CurrentHuntTitle;
    public CorgiProgressBar CurrentHuntProgressBar;
    public RichLabel DaysRemainingLabel;
    public AvatarView MasterAvatarView;
    public Button CurrentHuntButton;
    public TrainingStarsContainer LodgeStars;
    public RichLabel LodgeLabel;
    public Button LodgeButton;
    public RichLabel TrophiesHintLabel;
    public EvenGrid LastTrophies;
    public RichLabel NoTrophiesLabel;
    public TileButton SkillsButton;
    public Chip SkillPointsChip;

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntMain";

    public override string GetScreenNameForAnalytics() => "SCREEN_HUNT_MAIN";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        currentHunt = Engine.GetCurrentHunt(GetPlayerNpc(false));
        hunterProfile = Engine.GetHunterProfile();
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnHuntingLodgeClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (hunterProfile.HasReachedMaxHuntingLodgeLevel() || !Engine.CanUpgradeHuntingLodge(player))
        {
            return;
        }

        var price = Engine.GetHuntingLodgeUpgradePrice(hunterProfile);
        if (!await DisplayConfirmPopup(GetString("hunt_lodge"), GetString("hunt_lodge_upgrade_hint", price), headerSprite: new Sprite("hunt/lodge")))
        {
            return;
        }

        // His heir may stand here by now, and pays from his own purse.
        player = GetPlayerNpc(false);
        if (player.Gold < price)
        {
            Toast(TellPrice(price));
        }
        else if (Engine.UpgradeHuntingLodge(player))
        {
            UpdateUi();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    });

    public void OnCurrentHuntClick()
    {
        if (currentHunt != null && currentHunt.IsFinished(GetWorld()))
        {
            NavigateToScreen(HuntEndScreen.GetScreenLink());
        }
    }

    public void OnStartNewHuntClick()
    {
        if (GetHuntRefusal() is { } refusal)
        {
            Toast(refusal);
        }
        else
        {
            NavigateToScreen(HuntStartScreen.GetScreenLink());
        }
    }

    public void OnTrophiesClick() => NavigateToScreen(HuntTrophiesScreen.GetScreenLink());

    public void OnItemsClick() => NavigateToScreen(HuntItemsScreen.GetScreenLink());

    public void OnSkillsClick() => NavigateToScreen(HuntSkillsScreen.GetScreenLink());

    private string GetHuntRefusal()
    {
        var player = GetPlayerNpc(false);
        return !player.IsOfAge ? GetString("hunt_start_error_age")
            : !player.IsRuling() && player.CurrentCareerType != VeyrandNpc.CareerType.Hunter ? GetString("hunt_start_error_ruling")
            : !Engine.CanStartNewHunt() ? GetString("hunt_start_error_date", GetWorld().GetDateForDay(Engine.GetDayForNextHunt()))
            : null;
    }

    private void UpdateUi()
    {
        ShowHunter();
        CurrentHuntLayout.Visible = currentHunt != null;
        StartNewHuntLayout.Visible = currentHunt == null;
        if (currentHunt != null)
        {
            ShowCurrentHunt();
        }
        else
        {
            var refusal = GetHuntRefusal();
            StartNewHuntButton.Look = refusal == null ? "primary" : "waiting";
            StartHintLabel.Text = refusal ?? GetString("hunt_start_hint");
        }

        ShowLodge();
        ShowTrophies();
        var points = Engine.GetAvailableSkillPoints();
        SkillsButton.Text = GetString("hunt_skills");
        SkillsButton.Tooltip = points < 1 ? GetString("hunt_skills_tile_hint") : GetString("hunt_skills_point_available", points);
        SkillPointsChip.Visible = points > 0;
        SkillPointsChip.Text = points.ToString(CultureInfo.CurrentCulture);
    }

    private void ShowHunter()
    {
        var player = GetPlayerNpc(false);
        PlayerAvatarView.SetNpc(player);
        PlayerNameLabel.Text = player.GetDisplayName();
        LevelLabel.Text = GetString("hunt_profile_level", hunterProfile.CurrentLevel);
        XpProgressBar.SetActive(!hunterProfile.HasReachedMaxLevel);
        var next = hunterProfile.GetXpForLevel(hunterProfile.CurrentLevel + 1);
        XpProgressBar.UpdateBar(hunterProfile.Xp, hunterProfile.GetXpForLevel(hunterProfile.CurrentLevel), next);
        XpProgressBar.Label.Text = GetString("hunt_profile_xp", hunterProfile.Xp, next);
    }

    private void ShowCurrentHunt()
    {
        var isFinished = currentHunt.IsFinished(GetWorld());
        CurrentHuntTitle.Text = GetString("hunt_in_progress", GetStringArray("hunt_regions")[(int)currentHunt.Region]);
        RegionIcon.Sprite = HuntingGrounds.GetView(currentHunt.Region);
        CurrentHuntProgressBar.UpdateBar(currentHunt.Progress, 0f, Engine.HuntMetadatas.EventScoreTargets[^1] * Engine.HuntMetadatas.EventsPerHunt);
        DaysRemainingLabel.Text = isFinished ? GetString("hunt_finished_hint") : GetString("hunt_days_remaining", currentHunt.GetDaysRemaining(GetWorld()));
        CurrentHuntButton.Visible = isFinished;
        if (GetNpcById(currentHunt.MasterOfHuntNpcId) is { } master)
        {
            MasterAvatarView.SetNpc(master);
            MasterAvatarView.Widget.Tooltip = GetString("hunt_master_of", master.GetDisplayName());
        }
        else
        {
            MasterAvatarView.SetGenericAvatar();
        }
    }

    private void ShowLodge()
    {
        LodgeStars.SetLevel(hunterProfile.HuntingLodgeLevel);
        var isTop = hunterProfile.HasReachedMaxHuntingLodgeLevel();
        var missing = isTop ? 0 : Engine.GetHuntingLodgeUpgradeAnimalsRequired() - Engine.GetTrophiesCount();
        LodgeLabel.Text = isTop ? "" : missing < 1 ? GetString("hunt_lodge_upgradable") : GetString("hunt_lodge_xp_required", missing);
        LodgeButton.Visible = !isTop;
        LodgeButton.Enabled = missing < 1;
        LodgeButton.Text = isTop ? "" : $"{GetString("hunt_lodge_upgrade")} {Engine.GetHuntingLodgeUpgradePrice(hunterProfile)} COINS".FromHtmlComplete();
    }

    private void ShowTrophies()
    {
        TrophiesHintLabel.Text = GetString("hunt_trophies_hint", Engine.GetTrophiesCount(), Engine.HuntMetadatas.ListAnimals.Count);
        var cells = new RowList(this, LastTrophies);
        foreach (var trophy in Engine.GetListTrophies().AsEnumerable().Reverse())
        {
            if (cells.Count < TrophiesOnShow && Engine.HuntMetadatas.GetAnimalById(trophy.AnimalId) is { } animal)
            {
                cells.Add<HuntTrophyCell>(null).SetAnimal(animal, trophy);
            }
        }

        NoTrophiesLabel.Visible = cells.Count == 0;
        cells.End();
    }
}
