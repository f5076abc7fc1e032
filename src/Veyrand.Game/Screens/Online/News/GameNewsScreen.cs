using Myra.Graphics2D.UI;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Online;

/// <summary>What the makers have to tell.</summary>
public sealed class GameNewsScreen : AbstractScreen
{
    public Container Content;

    /// <summary>Says that the news are on their way, or that there are none.</summary>
    public RichLabel StatusLabel;
    public Button NewsletterButton;

    public static string GetScreenLink() => "Common/GameNews";

    public override string GetScreenNameForAnalytics() => "SCREEN_GAME_NEWS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            NewsletterButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Newsletter);
            Run(async () =>
            {
                await BackendService.Instance.Login();
                await BackendService.Instance.LoadNews(OnNewsLoaded, OnLoadingError, false);
            });
        }
    }

    public void OnNewsletterClick() => OsTaskHelper.OpenLink(BuildLinks.Current.Newsletter);

    private void OnNewsLoaded(List<TitleNewsItem> news)
    {
        if (IsDestroyed)
        {
            return;
        }

        StatusLabel.TextKey = "game_news_empty";
        StatusLabel.Visible = news.Count == 0;
        foreach (var item in news)
        {
            InstantiateTemplate<GameNewsCell>(null, Content).SetNewsItem(item);
        }
    }

    private void OnLoadingError()
    {
        if (!IsDestroyed)
        {
            ToastWithTranslation("game_news_loading_error");
            Run(WaitAndFinishScreen);
        }
    }
}
