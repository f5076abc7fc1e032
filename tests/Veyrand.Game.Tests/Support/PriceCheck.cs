using System.Globalization;
using System.Text.RegularExpressions;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>
/// Compares what a question says with the gold that goes when the player has answered: the price it names and no other is taken
/// for a yes, and nothing for a no.
/// </summary>
internal sealed partial class PriceCheck(Action<string> report)
{
    private ConfirmPopup question;
    private string text;
    private bool isMessage;
    private bool isAgreed;
    private bool hasMoreToAsk;
    private int day;

    /// <summary>True where a yes may come to nothing, because somebody has died over the question or the like.</summary>
    public bool AllowsRefusals { get; set; }

    private static VeyrandNpc Player => VeyrandGameEngine.Instance.World == null ? null : VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    /// <summary>A press of the mouse or of a key comes: it may answer the question that stands open.</summary>
    public void Begin(Desktop desktop)
    {
        var open = Find<ConfirmPopup>(desktop);
        open = open != null && IsOnTop(open, desktop) ? open : null;
        if (open == null && question != null && Find<ListPickerPopup>(desktop) != null)
        {
            // "Where to?", and only then is it paid.
            hasMoreToAsk = true;
            return;
        }

        End();
        if (open != null && Player != null)
        {
            question = open;
            text = $"{open.Title.Text}: {open.Hint.Text} [{open.ConfirmButton.Text}]";
            isMessage = open.ConfirmButton.Text == TranslationService.Instance.GetString("close");
            (isAgreed, hasMoreToAsk) = (false, false);
            open.ConfirmButton.Clicked += () => isAgreed = true;
            day = VeyrandGameEngine.Instance.CurrentDayIndex;
        }
    }

    /// <summary>
    /// Lets a frame pass and looks what it has cost. What a test itself gives or takes between two frames doesn't count,
    /// nor does what comes after a mere message is closed.
    /// </summary>
    public void Watch(Action runFrame)
    {
        var player = question == null ? null : Player;
        if (player == null)
        {
            runFrame();
            return;
        }

        var (gold, chest) = (player.Gold, VeyrandPalaceEngine.Instance.GetPalaceData().PalaceGold);
        var wasClosed = !question.IsOpen;
        runFrame();
        if (Player != player || VeyrandGameEngine.Instance.CurrentDayIndex != day || (isMessage && wasClosed))
        {
            question = null;
            return;
        }

        var paid = gold - player.Gold;
        paid = paid != 0 ? paid : chest - VeyrandPalaceEngine.Instance.GetPalaceData().PalaceGold;
        if (paid != 0)
        {
            question = null;
            Compare(paid);
        }
    }

    /// <summary>Nothing more comes of the last answer.</summary>
    public void End()
    {
        if (question != null && isAgreed && !isMessage && !hasMoreToAsk && !AllowsRefusals && Price().IsMatch(text))
        {
            report($"Nothing was paid for: {text}");
        }

        question = null;
    }

    // A price stands before its coin, or is written out where it is the only one; of what comes in any number may tell.
    private void Compare(int paid)
    {
        var prices = Price().Matches(text).Select(match => match.Groups[1].Value).ToList();
        var numbers = paid > 0 && prices.Count > 0 ? prices : Number().Matches(text).Select(match => match.Value).ToList();
        if (paid < 0 && isAgreed && numbers.Count == 0)
        {
            // Nothing was promised: a fight that is left to itself may be won, and its prize comes.
            return;
        }

        var amount = Math.Abs(paid).ToString(CultureInfo.InvariantCulture);
        if (!isAgreed || !numbers.Any(number => Separator().Replace(number, "") == amount))
        {
            report($"{amount} gold {(paid > 0 ? "went" : "came")} after a {(isAgreed ? "yes" : "no")} to: {text}");
        }
    }

    private static T Find<T>(Desktop desktop)
        where T : GameDialog => desktop?.Widgets.SelectMany(widget => widget.SelfAndDescendants())
        .Select(widget => widget.GetComponent<T>()).LastOrDefault(popup => popup is { IsOpen: true } && popup.Widget.IsShown());

    // A story may have come over the question, and its costs are its own.
    private static bool IsOnTop(ConfirmPopup popup, Desktop desktop)
    {
        var button = popup.ConfirmButton;
        return CrawlTargets.FindAround<ConfirmPopup>(CrawlTargets.Hit(desktop, button.ToGlobal(button.Bounds.Center))) == popup;
    }

    [GeneratedRegex(@"(\d[\d.,\s'’]*)(?:</\w+>|\s)*<sprite name=""gold"">")]
    private static partial Regex Price();

    [GeneratedRegex(@"\d[\d.,'’]*")]
    private static partial Regex Number();

    [GeneratedRegex(@"\D")]
    private static partial Regex Separator();
}
