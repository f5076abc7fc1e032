using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The young heroes of the realm: free ones can be hired, those of other lords can be talked to at night.</summary>
public sealed class HeroesScreen : AbstractPlayerScreen
{
    public VerticalStackPanel Content;
    public RichLabel EmptyView;
    public Chip SchoolPointsChip;

    private static VeyrandHeroEngine Engine => VeyrandHeroEngine.Instance;

    public static string GetScreenLink() => "Heroes/Heroes";

    public override string GetScreenNameForAnalytics() => "SCREEN_HEROES";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public void OnLegendsClick() => NavigateToScreen(HeroLegendsScreen.GetScreenLink());

    public void OnHeroPerksClick() => NavigateToScreen(HeroSchoolPerksScreen.GetScreenLink());

    public void OnHeroClick(VeyrandHero hero) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (Engine.DoesLordHaveHero(player))
        {
            ToastWithTranslation("heroes_hire_error_already");
        }
        else if (string.IsNullOrEmpty(hero.RulerId))
        {
            await Hire(player, hero);
        }
        else if (GetNpcById(hero.RulerId) is { } lord && lord.Id != player.Id)
        {
            await Steal(player, hero, lord);
        }
    });

    private async Task Hire(VeyrandNpc player, VeyrandHero hero)
    {
        var question = GetString("heroes_hire_hint", hero.GetDisplayName(), hero.GetPrice(), hero.GetGenderArticle(), RichText.Escape(hero.FirstName));
        var terms = GetString("heroes_loyalty_label", hero.Loyalty, hero.Age) + "<br>"
            + GetString("heroes_at_court", $"{hero.GetYearAtCourt(GetWorld().GetCurrentYear())}");
        if (await Ask(hero, hero.GetDisplayName(), question + "<br><br>" + terms)
            && string.IsNullOrEmpty(hero.RulerId))
        {
            Engine.LordHiresHero(player, hero, false);
            UpdateUi();
            await Welcome(hero);
        }
    }

    private async Task Steal(VeyrandNpc player, VeyrandHero hero, VeyrandNpc lord)
    {
        if (!hero.CanBeCorrupted())
        {
            Toast(GetString("heroes_steal_uncorruptible", hero.GetDisplayName(), lord.GetDisplayName()));
            return;
        }

        var question = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(
            GetString("heroes_steal_hint", hero.GetDisplayName(), lord.GetDisplayName(true), hero.GetPrice()), hero);
        question += "<br><br>" + GetString("heroes_steal_chance", Engine.GetChanceToStealHero(hero));
        if (!await Ask(hero, RichText.Escape(hero.FirstName), question) || hero.RulerId != lord.Id)
        {
            return;
        }

        var isStolen = Engine.CanLordStealHero(hero);
        if (isStolen)
        {
            Engine.LordHiresHero(player, hero, true);
        }
        else
        {
            Engine.OnLordStealAttemptFailed(hero);
            Toast(GetString("heroes_steal_failure", hero.GetDisplayName()));
        }

        UpdateUi();
        if (isStolen)
        {
            await Welcome(hero);
        }
    }

    private async Task<bool> Ask(VeyrandHero hero, string title, string question)
    {
        var text = question + WarnOfDebt(hero.GetPrice());
        var popup = ConfirmPopup.CreateInstance(GetScreenManager().ConfirmPopupTemplate, this, title, text, false, true);
        popup.SetHeaderImage(GetPortrait(hero));
        using var hold = VeyrandGameEngine.Instance.HoldPause(popup.Life);
        return await popup.Show();
    }

    private Task<bool> Welcome(VeyrandHero hero)
    {
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        return DisplayConfirmPopup(hero.GetDisplayName(), GetString("heroes_hired_hint", hero.GetDisplayName()), true, GetPortrait(hero));
    }

    private static Sprite GetPortrait(VeyrandHero hero) => new(AvatarView.GetSprite(hero.GetAvatar(), hero.Age));

    private void UpdateUi()
    {
        var rows = new RowList(this, Content);
        foreach (var hero in Engine.GetListHeroesForDisplay(GetPlayerNpc(false)))
        {
            rows.Add<HeroCell>(null).SetHero(hero, string.IsNullOrEmpty(hero.RulerId) ? null : GetNpcById(hero.RulerId), () => OnHeroClick(hero));
        }

        EmptyView.Visible = rows.Count == 0;
        rows.End();
        var points = Engine.GetHeroData().HeroSchoolPoints;
        SchoolPointsChip.Visible = points >= 1;
        SchoolPointsChip.Text = points.ToString(CultureInfo.CurrentCulture);
    }
}
