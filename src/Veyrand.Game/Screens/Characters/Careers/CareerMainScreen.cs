using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The calling of a player who rules nothing yet, and the choice of one.</summary>
public sealed class CareerMainScreen : AbstractPlayerScreen
{
    /// <summary>What the screen shows.</summary>
    public enum CareerMainScreenPages
    {
        Description = 0,
        Picker = 1,
    }

    public Pages Pages;
    public Button MenuButton;
    public Picture HeaderImage;
    public Picture DescriptionIcon;
    public RichLabel DescriptionTitle;
    public RichLabel DescriptionLabel;
    public ListView CareerPickerContent;

    private static VeyrandCareerEngine Careers => VeyrandCareerEngine.Instance;

    private VeyrandNpc Player => GetPlayerNpc(false);

    public static string GetScreenLink() => "Npc/Career/CareerMain";

    public override string GetScreenNameForAnalytics() => "SCREEN_CAREER";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && Player.CurrentCareerType == VeyrandNpc.CareerType.None)
        {
            Pages.Open((int)CareerMainScreenPages.Picker);
        }

        UpdateUi();
    }

    public void OnMenuClick() => Run(async () =>
    {
        if (await OpenOptionsMenu(GetString("career_title"), [GetString("career_change_career")]) == 0)
        {
            Pages.Open((int)CareerMainScreenPages.Picker);
            UpdateUi();
        }
    });

    private void UpdateUi()
    {
        var isPicker = Pages.OpenIndex == (int)CareerMainScreenPages.Picker;
        MenuButton.Visible = !isPicker;
        if (isPicker)
        {
            CareerPickerContent.Show<VeyrandCareerMetadata, CareerPickerCell>(Careers.GetListAvailableCareers(), (cell, career) =>
            {
                cell.SetCareer(career);
                cell.CellButton.RemoveAllListeners();
                cell.CellButton.Clicked += () => Run(() => OnCareerPicked(career));
            });
            return;
        }

        var current = Careers.CareerMetadatas.GetCareerByType(Player.CurrentCareerType);
        HeaderImage.Sprite = current?.BackgroundImage?.Name;
        Vezavodadodiz.Cover(HeaderImage, current?.RemoteBackgroundImageUrl, Vezavodadodiz.PageSize);
        HeaderImage.Visible = UiResources.Art.Has(HeaderImage.Sprite) || Vezavodadodiz.IsRemote(current?.RemoteBackgroundImageUrl);
        DescriptionIcon.Sprite = UiResources.Art.Has(current?.Icon?.Name) ? current.Icon.Name : "career";
        DescriptionTitle.Text = current?.GetName();
        DescriptionLabel.Text = current?.GetDescription();
    }

    private async Task OnCareerPicked(VeyrandCareerMetadata career)
    {
        var text = $"{career.GetDescription()}<br><br>{GetString("career_start_hint", career.StartingPrice)}{WarnOfDebt(career.StartingPrice)}";
        var header = UiResources.Art.Has(career.BackgroundImage?.Name) ? career.BackgroundImage : null;
        if (!await DisplayConfirmPopup(career.GetName(), text, useCloseButton: false, header, shouldPauseGame: true, career.RemoteBackgroundImageUrl))
        {
            return;
        }

        if (!Careers.CanHaveCareer(Player))
        {
            ToastWithTranslation("career_forbidden");
            return;
        }

        Careers.StartNewCareer(Player, career);
        Toast(GetString("career_start_success", career.GetName()));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Pages.Open((int)CareerMainScreenPages.Description);
        UpdateUi();
    }
}
