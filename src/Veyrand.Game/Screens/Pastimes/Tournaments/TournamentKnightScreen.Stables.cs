/*
 * Improves the selected knight with a horse, better support, training or skill points. Upgrades
 * and training follow one order: check that the knight may have it, ask the player, test CanPay,
 * change the knight, then call Pay, which takes the gold and redraws. Hiring a horse goes through
 * the engine, and skill points cost no gold. ShowSupport draws the result whenever UpdateUi runs.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>What money can do for a knight: lessons, a horse, a groom and a barber.</content>
public sealed partial class TournamentKnightScreen
{
    public Picture HorseIcon;
    public Panel HorsePortrait;
    public Picture HorsePortraitImage;
    public RichLabel HorseNameLabel;
    public TrainingStarsContainer HorseTrainingStars;
    public RichLabel HorseUpgradeLabel;
    public Button HorseUpgradeButton;
    public TrainingStarsContainer DoctorTrainingStars;
    public RichLabel DoctorUpgradeLabel;
    public Button DoctorUpgradeButton;

    public void OnHorseClick() => Run(async () =>
    {
        var picker = InstantiateTemplate<TournamentHorsePickerPopup>(null, Canvas);
        // A new picker is made for each click, so the old one must not stay behind once hidden.
        picker.ShouldDestroyAfterHide = true;
        var horse = await picker.Show(GetString("tournaments_horse"), Engine.GetListAvailableHorses());
        // Null means that the picker was closed without a choice; CanPay is then not asked.
        if (horse == null || !CanPay(horse.GetPrice(Catalogue)))
        {
            return;
        }

        // Pay is not called here: the engine receives the player along with the horse, and this
        // method only plays the sound and redraws.
        Engine.PlayerHiresHorse(GetPlayerNpc(false), horse);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
        Toast(GetString("tournaments_horse_success", horse.Name));
    });

    public void OnUpgradeHorseClick() => OnUpgradeSupportClick(true);

    public void OnUpgradeDoctorClick() => OnUpgradeSupportClick(false);

    public void OnUpgradeSupportClick(bool isForHorse) => Run(async () =>
    {
        if (isForHorse ? !selectedKnight.CanUpgradeLevelHorse : !selectedKnight.CanUpgradeLevelMedical)
        {
            return;
        }

        var level = isForHorse ? selectedKnight.SupportLevelHorse : selectedKnight.SupportLevelMedical;
        // The price follows the level being bought: at 100 per level, the step from 0 to 1 costs
        // 100 and the step from 2 to 3 costs 300.
        var price = Catalogue.SupportLevelUpPricePerLevel * (level + 1);
        var hint = GetString("tournaments_support_upgrade_hint", price).FromHtmlComplete();
        if (!await DisplayConfirmPopup(GetString(isForHorse ? "tournaments_horse" : "tournaments_doctor"), hint) || !CanPay(price))
        {
            return;
        }

        if (isForHorse)
        {
            selectedKnight.UpgradeSupportHorse();
        }
        else
        {
            selectedKnight.UpgradeSupportDoctor();
        }

        // Comes after the upgrade, because the redraw inside Pay has to show the new level.
        Pay(price, "knight_support_upgrade");
    });

    public void OnLevelUpClick() => Run(async () =>
    {
        if (selectedKnight.SkillPointsToSpend < 1)
        {
            return;
        }

        // The list begins with the lance, which is the fourth of a knight's abilities.
        var index = await OpenOptionsMenu(GetString("tournaments_level_up"), "tournaments_skills");
        if (index >= 0)
        {
            // The first entry becomes ability 3 and the second ability 4, so abilities 0 to 2
            // cannot be raised from this menu. Reordering the strings would spend points on the
            // wrong ability.
            selectedKnight.SpendSkillPoint(index + 3);
            UpdateUi();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    });

    public void OnTrainingClick() => Run(async () =>
    {
        if (!selectedKnight.CanBeTrained)
        {
            return;
        }

        // Amounts and prices are paired by position, so the chosen index is good for both lists.
        // Zip stops at the shorter list, and an entry without a partner is not offered.
        var options = Catalogue.ListXpTrainingOptions.Zip(Catalogue.ListXpTrainingPrices, (xp, price) => GetString("tournaments_training_option", xp, price))
            .ToList();
        var index = await OpenOptionsMenu(GetString("tournaments_training"), options, false, false);
        if (index >= 0 && CanPay(Catalogue.ListXpTrainingPrices[index]))
        {
            selectedKnight.Train(Catalogue, Catalogue.ListXpTrainingOptions[index]);
            Pay(Catalogue.ListXpTrainingPrices[index], "knight_training");
        }
    });

    private void ShowSupport()
    {
        // A horse of his own brings a portrait, stars and a name; without one the icon and the
        // groom's level are shown.
        var horse = selectedKnight.SpecialHorse;
        HorsePortrait.Visible = horse != null;
        HorseIcon.Visible = horse == null;
        HorseTrainingStars.SetActive(horse != null);
        HorseNameLabel.Text = horse == null ? GetString("tournaments_horse") : RichText.Escape(horse.Name);
        HorseUpgradeLabel.Text = horse == null
            ? GetString("tournaments_horse_groom", selectedKnight.SupportLevelHorse)
            : GetString("tournaments_horse_owned", horse.Level);
        HorseUpgradeButton.Visible = selectedKnight.CanUpgradeLevelHorse;
        if (horse != null)
        {
            HorsePortraitImage.Sprite = Catalogue.HorseSprites.ElementAtOrDefault(horse.AvatarIndex)?.Name;
            HorseTrainingStars.SetLevel(horse.Level);
        }

        // Support level 0 is drawn as level 1, and level 2 as level 3.
        DoctorTrainingStars.SetLevel(selectedKnight.SupportLevelMedical + 1);
        DoctorUpgradeLabel.Text = GetString(selectedKnight.CanUpgradeLevelMedical ? "tournaments_support_upgradable" : "tournaments_support_not_upgradable");
        DoctorUpgradeButton.Visible = selectedKnight.CanUpgradeLevelMedical;
    }

    /// <summary>
    /// Does not test the balance itself, so callers ask CanPay first. They also change the knight
    /// first, so that UpdateUi draws the new state.
    /// </summary>
    private void Pay(int price, string reason)
    {
        GetPlayerNpc(false).ChangeGold(-price, reason);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }
}
