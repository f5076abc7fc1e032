using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>One piece of the makers' news.</summary>
public sealed class GameNewsCell : OrvantaComponent
{
    public RichLabel TitleLabel;
    public RichLabel DateLabel;
    public RichLabel ContentLabel;

    public void SetNewsItem(TitleNewsItem newsItem)
    {
        TitleLabel.Text = RichText.Escape(newsItem.Title) ?? "";
        ContentLabel.Text = RichText.Escape(newsItem.Body) ?? "";
        var language = TranslationService.Instance.GetLanguageCode(false) ?? TranslationService.DEFAULT_LANGUAGE;
        DateLabel.Text = newsItem.Timestamp.ToString("D", CultureInfo.GetCultureInfo(language));
    }
}
