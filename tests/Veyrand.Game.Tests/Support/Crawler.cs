/*
 * Drives the running game by random choice through GameDriver and hands what goes wrong to a
 * CrawlJournal. Crawl repeats rounds of clicks, each followed by LeaveAll, which works its way
 * back to the map and lets the clock run; Try turns an exception into a report and a restart. A
 * usual step waits in Settle, lets RememberGold note the player's state, acts through Click or
 * Leave and ends in Check. That order matters, because Check measures a loss against the gold and
 * prices noted before it.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>
/// Plays like somebody who tries everything once: it clicks whatever it can reach, what it has not clicked yet first, writes odd
/// things into fields and leaves pages by every way out. What goes wrong is kept with the steps that led there and a picture.
/// </summary>
internal sealed class Crawler
{
    private const int StepsBeforeLeaving = 30;
    private const int StepsToLeave = 60;
    /// <summary>
    /// Settle compares with "greater than", so the thirteenth call in a row outside the game starts
    /// a new world.
    /// </summary>
    private const int StepsOutsideGame = 12;
    /// <summary>
    /// Used twice: IsNew stops calling a kind new after so many clicks, and PickTarget lets a long
    /// list weigh as so many buttons at most.
    /// </summary>
    private const int DifferentRows = 8;
    private const float SettleSeconds = 0.4f;

    /// <summary>Lines that stand among the errors though all is well.</summary>
    private static readonly string[] OrdinaryErrors =
        ["GenerateAiEventReaction with chronicle", "This achievement is already unlocked!", "PGS: Trying to unlock "];

    /// <summary>
    /// The marked text stands here twice, so it is drawn twice in ten; FindBrokenText later looks
    /// for what the game made of it. The row of nines is too large even for a 64-bit number.
    /// </summary>
    private static readonly string[] OddTexts =
    [
        "Good day 😀 👨‍👩‍👧‍👦 🏴‍☠️",
        "ملك الشمال שלום",
        "Z̸̢̛͓a̴͎͝l̵̰̏g̷̨̿o̴͚͂ é",
        CrawlTargets.MarkedText,
        CrawlTargets.MarkedText,
        "İstanbul ığüşöç 東京 Ω",
        "   ",
        "-1",
        "99999999999999999999",
        new string('W', 400),
    ];

    private readonly GameDriver game;
    private readonly CrawlJournal journal;
    private readonly string language;
    private readonly Action startWorld;
    private readonly Random dice;
    /// <summary>
    /// Holds both the Kind and the Name of a target, so a row can be untried while its list is well
    /// known. It is kept over restarts and new worlds, which therefore go on with what is left.
    /// </summary>
    private readonly Dictionary<string, int> clicks = [];
    /// <summary>
    /// Prices read and not yet paid, by the screen they were read on; the crawler itself is the key
    /// for the map and outside the game.
    /// </summary>
    private readonly Dictionary<object, int> shownPrices = [];
    private int priceOfStep;
    private string playerId;
    private int gold;
    private int day;
    private int stepsOutsideGame;

    public Crawler(GameDriver game, string role, int seed, string language, Action startWorld)
    {
        this.game = game;
        journal = new CrawlJournal(game, role, seed);
        this.language = language;
        this.startWorld = startWorld;
        dice = new Random(seed);
        // Random clicks say yes to things that can't be had any more, which PriceCheck would
        // otherwise count as failures.
        game.AllowsRefusals = true;
        startWorld();
    }

    /// <summary>What went wrong, each fault once.</summary>
    public IReadOnlyCollection<string> Faults => journal.Faults;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    /// <summary>
    /// IsOpen comes first because it proves that the stage has a root; Screens relies on that root
    /// too.
    /// </summary>
    private bool IsInGame => game.IsOpen && game.Window.Stage.SceneName == "GameScene" && Driver.World != null;

    private ScreenManager Screens => game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();

    /// <summary>Nothing is open that could hold the clock.</summary>
    private bool IsAtMap => !game.Window.Keys.IsDialogOpen && Screens.CurrentScreen is null or { LiesOnMap: true };

    /// <summary>Goes on until the time is over or so many steps are done, whichever comes first.</summary>
    public void Crawl(TimeSpan time, int mostSteps = int.MaxValue)
    {
        var clock = Stopwatch.StartNew();
        // Both limits are tested between rounds, so a crawl can run past them by the rest of a
        // round.
        while (clock.Elapsed < time && journal.StepCount < mostSteps)
        {
            Try(() =>
            {
                for (var i = 0; i < StepsBeforeLeaving; i++)
                {
                    ClickSomething();
                }

                LeaveAll();
            });
        }

        journal.Save();
    }

    private void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            // Reported before the restart, while the picture can still show the broken window and
            // the last step is the one that failed.
            journal.Report(exception.Message, exception.ToString());
            journal.Note("The program starts again");
            game.Restart(language);
            startWorld();
        }
    }

    private void ClickSomething(bool shallAnswer = false)
    {
        if (!Settle())
        {
            return;
        }

        RememberGold();
        var targets = CrawlTargets.Find(game.Window.Desktop);
        // To answer a dialog, buttons inside dialogs are preferred; without any, other buttons
        // outside the game bar will do.
        if (shallAnswer)
        {
            targets.RemoveAll(target => target.Widget is not Button || CrawlTargets.FindAround<GameBar>(target.Widget) != null);
            var answers = targets.FindAll(target => CrawlTargets.FindAround<GameDialog>(target.Widget) != null);
            targets = answers.Count > 0 ? answers : targets;
        }

        // Whoever opens a page looks at what it has before he goes on.
        var news = targets.FindAll(target => IsNew(target) && CrawlTargets.FindAround<GameBar>(target.Widget) == null);
        // Something new wins seven times in eight. Otherwise the map gets one turn in ten, then an
        // open page is left half the time, and what remains is a weighted pick among all targets.
        if (news.Count > 0 && dice.Next(8) > 0)
        {
            Click(PickTarget(news));
        }
        else if (targets.Count == 0 || (!shallAnswer && dice.Next(10) == 0))
        {
            ClickMap();
        }
        else if (!shallAnswer && !IsAtMap && dice.Next(2) == 0)
        {
            Leave();
        }
        else
        {
            Click(PickTarget(targets));
        }

        Check();
    }

    private void Click(CrawlTarget target)
    {
        // Counted before the click, so that a target which brings the game down is no longer new
        // after the restart.
        clicks[target.Kind] = clicks.GetValueOrDefault(target.Kind) + 1;
        clicks[target.Name] = clicks.GetValueOrDefault(target.Name) + 1;
        var place = target.LinkPlace ?? game.PlaceOf(target.Widget);
        if (target.Widget is Slider or ColorField)
        {
            place = target.Widget.ToGlobal(new Point(dice.Next(target.Widget.Bounds.Width), dice.Next(target.Widget.Bounds.Height)));
        }

        // Read before the click, which may close the page that names the price.
        NotePrice(target);
        var isDouble = dice.Next(6) == 0;
        journal.Note($"{(isDouble ? "double click" : "click")} {target.Name} at {place.X}, {place.Y}");
        game.Click(place);
        if (isDouble)
        {
            // Presses again at once, without the wait for hasty clicks that game.Click makes.
            game.Hold(PointerButton.Left, 0.05f);
        }

        if (target.Widget is TextField)
        {
            Write(OddTexts[dice.Next(OddTexts.Length)]);
        }

        // Now and then the next click comes before this one's page stands.
        if (dice.Next(4) > 0)
        {
            game.WaitSeconds(SettleSeconds);
        }
    }

    private void Write(string text)
    {
        journal.Note($"write \"{text}\"");
        // Goes by UTF-16 units, so an emoji arrives in halves, and no frame passes between letters
        // as it does in GameDriver.Type.
        foreach (var letter in text)
        {
            game.Window.Type(letter);
        }

        game.WaitFrames(2);
        if (dice.Next(2) == 0)
        {
            journal.Note("press Enter");
            game.Press(Keys.Enter);
        }
    }

    private void ClickMap()
    {
        var size = game.Window.PixelSize;
        var place = new Point(dice.Next(size.X), dice.Next(size.Y));
        if (CrawlTargets.Hit(game.Window.Desktop, place) == null)
        {
            journal.Note($"click the map at {place.X}, {place.Y}");
            game.Click(place);
            game.WaitSeconds(SettleSeconds);
        }
    }

    // Dialogs that must be answered have no way out but their buttons.
    private void LeaveAll()
    {
        for (var i = 0; Settle() && IsInGame; i++)
        {
            if (IsAtMap)
            {
                LetTimeRun();
                return;
            }

            // Reached after sixty tries in vain; the next round simply goes on from the same page.
            if (i == StepsToLeave)
            {
                journal.Report($"{Screens.CurrentScreen?.GetType().Name} can't be left");
                return;
            }

            // Every second try answers an open dialog, so that one which ignores Escape and right
            // clicks can't hold the crawler.
            if (i % 2 == 1 && game.Window.Keys.IsDialogOpen)
            {
                ClickSomething(shallAnswer: true);
            }
            else
            {
                RememberGold();
                Leave();
                Check();
            }
        }
    }

    private void Leave()
    {
        var ways = CrawlTargets.Find(game.Window.Desktop).FindAll(target =>
            IsWayOut(target) || target.Kind.StartsWith(nameof(MainBottomBarUi), StringComparison.Ordinal));
        var way = dice.Next(4);
        // Half the tries click a way out, a quarter right-click and a quarter press Escape; if no
        // way out is on show, Escape takes over the first half.
        if (way < 2 && ways.Count > 0)
        {
            Click(ways[dice.Next(ways.Count)]);
            return;
        }

        if (way == 2)
        {
            var place = new Point(game.Window.PixelSize.X - 200, game.Window.PixelSize.Y - 150);
            journal.Note($"right click at {place.X}, {place.Y}");
            game.Click(place, PointerButton.Right);
        }
        else
        {
            journal.Note("press Escape");
            game.Press(Keys.Escape);
        }

        game.WaitSeconds(SettleSeconds);
    }

    private void LetTimeRun()
    {
        if (Driver.IsScenarioFinished())
        {
            journal.Note("The game is over, a new one begins");
            startWorld();
            return;
        }

        if (Driver.IsGamePaused)
        {
            journal.Note("press Space");
            game.Press(Keys.Space);
        }

        // Space may have opened something that rightly holds the clock, so being at the map is
        // tested again.
        if (Driver.IsGamePaused && IsAtMap)
        {
            journal.Report("Nothing is open, and the clock can't run");
            startWorld();
            return;
        }

        game.WaitSeconds(dice.Next(1, 4));
        if (!Driver.IsGamePaused && IsAtMap && dice.Next(2) == 0)
        {
            journal.Note("press Space");
            game.Press(Keys.Space);
        }

        Check();
    }

    /// <summary>Waits for what is under way; false when there was nothing to click and a new game has begun.</summary>
    private bool Settle()
    {
        if (!game.IsOpen)
        {
            journal.Note("The program was closed and starts again");
            game.Restart(language);
            startWorld();
            return false;
        }

        // If this takes longer than 30 seconds, WaitUntil throws, and Try reports it and restarts.
        game.WaitUntil(() => !game.IsOpen || (!CrawlTargets.IsCovered(game.Window.Desktop) && Driver.LastSave.IsCompleted), 30f);
        stepsOutsideGame = IsInGame ? 0 : stepsOutsideGame + 1;
        if (stepsOutsideGame > StepsOutsideGame)
        {
            journal.Note("A new game begins");
            startWorld();
            return false;
        }

        return game.IsOpen;
    }

    private void RememberGold()
    {
        shownPrices.Keys.Where(page => page is AbstractScreen { IsDestroyed: true }).ToList().ForEach(page => shownPrices.Remove(page));
        var player = IsInGame ? VeyrandCharacterEngine.Instance.GetPlayerNpc(false) : null;
        (playerId, gold, day, priceOfStep) = (player?.Id, player?.Gold ?? 0, Driver.CurrentDayIndex, 0);
    }

    // What is asked in several steps tells its price in one of them; it holds until it is paid or the page is left.
    private void NotePrice(CrawlTarget target)
    {
        var dialog = CrawlTargets.FindAround<GameDialog>(target.Widget);
        var hint = (target.Widget as Button)?.GetHint() ?? target.Widget.Tooltip;
        var price = CrawlTargets.ReadLargestNumber(CrawlTargets.ReadText(dialog?.Widget ?? target.Widget) + " " + hint);
        priceOfStep = price;
        object page = IsInGame && Screens.CurrentScreen is { } screen ? screen : this;
        // On the bare map each click replaces the price; on a page or in a dialog the highest
        // stays. After 500 in the first step, a "Yes" without a number still leaves 500.
        shownPrices[page] = page == this && dialog == null ? price : Math.Max(price, shownPrices.GetValueOrDefault(page));
    }

    private void Check()
    {
        foreach (var failure in game.Failures.Concat(game.Errors).Where(text => !Array.Exists(OrdinaryErrors, text.StartsWith)).ToList())
        {
            journal.Report(failure.Split('\n')[0], failure);
        }

        // Emptied once reported, since the next Check would read them again and GameDriver.Play
        // fails a test on any failure left.
        game.Failures.Clear();
        game.Errors.Clear();
        if (CrawlTargets.FindBrokenText(game.Window.Desktop) is { } text)
        {
            journal.Report("A broken text: " + text);
        }

        var player = IsInGame ? VeyrandCharacterEngine.Instance.GetPlayerNpc(false) : null;
        // Another player character or another day can change the gold without a click, so a loss
        // is judged only within the same day and person.
        if (player == null || player.Id != playerId || Driver.CurrentDayIndex != day || gold <= player.Gold)
        {
            return;
        }

        // The page on which it was bought may just have closed.
        var price = shownPrices.Values.Append(priceOfStep).Max();
        // A price excuses one loss; the next purchase must show its own.
        shownPrices.Clear();
        if (gold - player.Gold <= price)
        {
            return;
        }

        // What a story costs may hang on the dice, and is told afterwards.
        var story = game.Window.Stage.Root.GetComponentInChildren<RandomEventPopup>();
        if (story is not { IsActive: true } || gold - player.Gold > CrawlTargets.ReadLargestNumber(CrawlTargets.ReadText(story.Widget)))
        {
            // The last step goes along as details, and the journal strips numbers and quoted names
            // from it: the same loss from another kind of button is a new fault, from another row
            // it is not.
            journal.Report($"{gold - player.Gold} gold went, {price} was shown", journal.LastStep);
        }
    }

    private bool IsNew(CrawlTarget target) =>
        !clicks.ContainsKey(target.Name) && clicks.GetValueOrDefault(target.Kind) < DifferentRows && !IsWayOut(target);

    /// <summary>
    /// Kept out of what IsNew accepts, so that a page is explored before its close button is tried
    /// for novelty.
    /// </summary>
    private static bool IsWayOut(CrawlTarget target) => target.Widget is CloseButton or { Parent: CornerButtons };

    // A long list counts as a few buttons: else its rows would take all the time.
    private CrawlTarget PickTarget(List<CrawlTarget> targets)
    {
        var kinds = targets.GroupBy(target => target.Kind).ToList();
        var kind = Pick(kinds, group => GetNovelty(group.Key, Math.Min(group.Count(), DifferentRows)));
        return Pick([.. kind], target => GetNovelty(target.Name, 1));
    }

    /// <summary>
    /// Falls with the cube: unclicked weighs 1, one click at share 1 gives 1/8, and so do eight
    /// clicks at share 8. Without the cast, fewer clicks than the share would count as none.
    /// </summary>
    private double GetNovelty(string name, int share) => Math.Pow(1 + (clicks.GetValueOrDefault(name) / (double)share), -3);

    private T Pick<T>(List<T> items, Func<T, double> weigh)
    {
        // Draws a point on the summed weights and walks along them: with weights 1 and 0.125, a
        // draw of 0.9 gives 1.0125, which passes the first and picks the second. The last item
        // catches a remainder left by rounding; the list must not be empty.
        var rest = dice.NextDouble() * items.Sum(weigh);
        return items.Find(item => (rest -= weigh(item)) <= 0) ?? items[^1];
    }
}
