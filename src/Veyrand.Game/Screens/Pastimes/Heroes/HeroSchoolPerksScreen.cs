using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using PerkType = Veyrand.Core.Pastimes.VeyrandHeroSchoolPerk.HeroSchoolPerkType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The school of heroes: what the young ones learn before they join the court.</summary>
public sealed class HeroSchoolPerksScreen : AbstractPlayerScreen
{
    /// <summary>What could be taught now stands out from what needs another lesson first.</summary>
    private const float NextAlpha = 0.8f;
    private const float FarAlpha = 0.4f;

    public EvenGrid Content;
    public Figure PointsLabel;

    private static VeyrandHeroEngine Engine => VeyrandHeroEngine.Instance;

    public static string GetScreenLink() => "Heroes/HeroSchoolPerks";

    public override string GetScreenNameForAnalytics() => "SCREEN_HERO_PERKS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void OnPerkClick(VeyrandHeroSchoolPerk perk) => Run(async () =>
    {
        var isUnlocked = Engine.IsPerkUnlocked(perk);
        var state = isUnlocked ? GetString("heroes_perks_known") : GetString("heroes_perks_price", perk.BonusValue, Engine.GetHeroData().HeroSchoolPoints);
        var popup = ConfirmPopup.CreateInstance(
            GetScreenManager().ConfirmPopupTemplate, this, perk.GetName(), $"{perk.GetDescriptionLabel(this)}<br><br>{state}", isUnlocked);
        popup.SetHeaderImage(perk.Icon);
        if (!isUnlocked)
        {
            popup.ConfirmButton.Text = GetString("heroes_perks_unlock", Engine.LegendMetadatas.GoldPriceToUnlockPerk).FromHtmlComplete();
        }

        if (await popup.Show() && !isUnlocked)
        {
            Unlock(perk);
        }
    });

    private void Unlock(VeyrandHeroSchoolPerk perk)
    {
        var player = GetPlayerNpc(false);

        // A lesson takes as many points as it is worth; the school can't owe any.
        if (Engine.GetHeroData().HeroSchoolPoints < perk.BonusValue)
        {
            Toast(GetString("heroes_perks_unlock_error", perk.BonusValue));
        }
        else if (player.Gold <= Engine.LegendMetadatas.GoldPriceToUnlockPerk)
        {
            Toast(GetString("heroes_perks_unlock_error_gold", Engine.LegendMetadatas.GoldPriceToUnlockPerk, player.Gold).FromHtmlComplete());
        }
        else if (perk.HasConditions && !Engine.IsPerkUnlocked(perk.RequiredPerkId))
        {
            Toast(GetString("heroes_perks_unlock_error_conditions", Engine.LegendMetadatas.GetSchoolPerkById(perk.RequiredPerkId).GetName()));
        }
        else if (Engine.UnlockPerk(player, perk))
        {
            UpdateUi();
            Run(() => DisplayConfirmPopup(
                GetString("dynasty_skills_unlock_success", perk.GetName()), perk.GetDescriptionLabel(this), useCloseButton: true, perk.Icon));
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    }

    private void UpdateUi()
    {
        PointsLabel.Text = Engine.GetHeroData().HeroSchoolPoints.ToString(CultureInfo.CurrentCulture);
        var groups = new RowList(this, Content);
        foreach (var perks in Engine.LegendMetadatas.ListHeroSchoolPerks.GroupBy(
            perk => (perk.Type, Attribute: perk.Type == PerkType.Attribute ? perk.Attribute : default)))
        {
            var group = groups.Add<HeroPerkGroup>(null);
            group.Title.Text = perks.Key.Type == PerkType.Attribute
                ? GetStringArray("talent_names")[(int)perks.Key.Attribute]
                : GetStringArray("heroes_perks_groups")[(int)perks.Key.Type];
            var cells = new RowList(group, group.Cells);
            foreach (var perk in perks)
            {
                var cell = cells.Add<HeroPerkCell>(null);
                cell.LockedAlpha = !perk.HasConditions || Engine.IsPerkUnlocked(perk.RequiredPerkId) ? NextAlpha : FarAlpha;
                cell.SetPerk(perk, Engine.IsPerkUnlocked(perk), () => OnPerkClick(perk));
            }

            cells.End();
        }

        groups.End();
    }
}
