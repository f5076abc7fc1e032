using System.Globalization;
using System.Text.RegularExpressions;
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.Support;

/// <summary>Finds what a player could click at this moment, and reads what he is told about it.</summary>
internal static partial class CrawlTargets
{
    /// <summary>Typed by a player, it must come out as it went in; a name loses its signs, and a short field its end.</summary>
    public const string MarkedText = "§<b>{PLAYER}";

    private const int LongestName = 60;

    public static List<CrawlTarget> Find(Desktop desktop)
    {
        desktop.UpdateLayout();
        return [.. desktop.Widgets.SelectMany(Shown).Where(widget => widget is (IPointerTarget and not ScrollBar) or TextField)
            .SelectMany(Describe).Where(target => CanReach(desktop, target))];
    }

    /// <summary>Something is being loaded or awaited, and nothing else answers meanwhile.</summary>
    public static bool IsCovered(Desktop desktop) => desktop.Widgets.SelectMany(Shown).Any(widget => widget.Id is "LoadingScreen" or nameof(BusyPopup));

    /// <summary>All that a player reads on the widget, hints left out.</summary>
    public static string ReadText(Widget widget) => string.Join(" ", Shown(widget).Select(part => part switch
    {
        RichLabel label => RichText.ToPlain(label.Text),
        TextField field => field.Text,
        _ => "",
    }).Where(text => text.Length > 0));

    /// <summary>
    /// A text that nobody would have written: with a key or a token that was never filled, or with part of <see cref="MarkedText"/>
    /// taken for more than letters. Null when there is none.
    /// </summary>
    public static string FindBrokenText(Desktop desktop) => desktop.Widgets.SelectMany(Shown).OfType<RichLabel>()
        .Select(label => RichText.ToPlain(label.Text))
        .FirstOrDefault(text => Unfilled().IsMatch(Typed().Replace(text, "")));

    /// <summary>The largest number in a text, however its thousands are parted; 0 without any.</summary>
    public static int ReadLargestNumber(string text) => Number().Matches(text ?? "")
        .Select(match => int.TryParse(Separator().Replace(match.Value, ""), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0)
        .DefaultIfEmpty().Max();

    /// <summary>The innermost widget around this one, or itself, that fits; null without any.</summary>
    public static T FindAround<T>(Widget widget)
        where T : class
    {
        for (; widget != null; widget = widget.Parent)
        {
            if (widget is T found || (found = widget.GetComponent<T>()) != null)
            {
                return found;
            }
        }

        return null;
    }

    /// <summary>What the mouse meets at this place of the window; null on the bare map.</summary>
    public static Widget Hit(Desktop desktop, Point place) =>
        desktop.Widgets.Reverse().Select(widget => widget.HitTest(place)).FirstOrDefault(widget => widget != null);

    [GeneratedRegex(@"\d+(?:[.,   '’]\d{3})*")]
    private static partial Regex Number();

    [GeneratedRegex(@"§|\{\w*\}|\b[a-z]+(_[a-z0-9]+)+\b|\bNaN\b|</?\w+>|\bVeyrand\w+")]
    private static partial Regex Unfilled();

    [GeneratedRegex(@"§(<b>\{PLAYER\}|bPLAYER|<?b?>?\{?P?L?A?Y?E?R?(?!\w))")]
    private static partial Regex Typed();

    [GeneratedRegex(@"\D")]
    private static partial Regex Separator();

    [GeneratedRegex(@"<link=([^>]+)>")]
    private static partial Regex Link();

    private static IEnumerable<Widget> Shown(Widget widget) => !widget.Visible || widget.Opacity < 0.01f ? []
        : widget.GetChildren().SelectMany(Shown).Prepend(widget);

    private static IEnumerable<CrawlTarget> Describe(Widget widget)
    {
        var owner = FindAround<Component>(widget);
        var page = owner?.GetType().Name;
        if (FindAround<GameDialog>(widget)?.Widget is { } dialog)
        {
            // The same dialog asks many questions.
            page += $" \"{Shorten(Shown(dialog).OfType<RichLabel>().Select(ReadText).FirstOrDefault(text => text.Length > 0) ?? "")}\"";
        }

        if (widget is RichLabel label)
        {
            return Link().Matches(label.Text).Select(match => match.Groups[1].Value).Distinct().Select(link => new CrawlTarget(
                widget, $"{page}: link {link.Split('/')[0]}", $"{page}: link {link}", label.GetLinkPlace(link).Center));
        }

        // Rows have an owner each, so the same place in it means the same button.
        var place = owner?.Widget.SelfAndDescendants().TakeWhile(other => other != widget).Count(other => other.GetType() == widget.GetType());
        var kind = $"{page}: {widget.GetType().Name} {widget.Id ?? (widget as Button)?.Sprite}";
        var name = Shorten(ReadText(widget));
        return [new CrawlTarget(widget, $"{kind} {place}", name.Length > 0 ? $"{kind} \"{name}\"" : kind, null)];
    }

    private static string Shorten(string text) => text.ReplaceLineEndings(" ").Trim().CutTo(LongestName);

    private static bool CanReach(Desktop desktop, CrawlTarget target)
    {
        var place = target.LinkPlace ?? target.Widget.ToGlobal(target.Widget.Bounds.Center);
        for (var around = target.Widget; around != null; around = around.Parent)
        {
            if (!around.Enabled || around is CanvasGroup { IsInteractive: false })
            {
                return false;
            }

            // What a list hides now comes into sight when it is scrolled.
            if (around is ScrollView { CanScroll: true } view && !view.ContainsGlobalPoint(place))
            {
                place = view.ToGlobal(view.Bounds.Center);
                for (var hit = Hit(desktop, place); hit != null; hit = hit.Parent)
                {
                    if (hit == view)
                    {
                        return true;
                    }
                }

                return false;
            }
        }

        var touched = Hit(desktop, place);
        while (touched != null && touched != target.Widget && touched is not IPointerTarget { TakesPointer: true })
        {
            touched = touched.Parent;
        }

        return touched == target.Widget;
    }
}
