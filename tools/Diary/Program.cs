using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Diary;

// Lives a life without a window and prints all that its player reads, in order, to be read as a diary.
// dotnet run --project tools/Diary -- SCENARIO [YEARS] [SEED] [LANGUAGE] [LIFE] [REIGN], such as long-live-the-king, a-county-of-ones-own
// or the-back-stairs, for the language "en", "fr" or "es". LIFE is an age, such as 4 to read what a child is told, or a life that no scenario
// begins with, such as exile (Lives.cs has them all). After REIGN years the player dies, each time of something else, and his heir after as many.
// Toasts are marked with ~, what the chronicles write with #.
if (args.Length is 0 or > 6)
{
    Console.Error.WriteLine("Say which scenario shall be lived, and if you like years, dice, language, whose life, and the years until a death.");
    return 1;
}

var years = args.Length > 1 ? int.Parse(args[1]) : 10;
var seed = args.Length > 2 ? int.Parse(args[2]) : 1;
var markup = new Regex("<[^>]*>");
using var game = TestGame.StartRealWorld(args[0], seed, args.ElementAtOrDefault(3));
var plans = new Random(seed);
var director = VeyrandEventDirectorEngine.Instance;
var chronicles = ChroniclerEngine.GetInstance();
var reign = args.Length > 5 ? int.Parse(args[5]) : years + 1;
string writer = null;
game.Driver.GetSaveSettings().OnTutorialStepCompleted(true, -1);
if (args.Length > 4 && !Lives.Begin(game, args[4]))
{
    Console.Error.WriteLine($"Nobody here lives that life; there are {Lives.Names}, and every age. Another scenario may have somebody.");
    return 1;
}

game.Platform.Ui.Answer = Live;
var toasts = game.Platform.Ui.Toasts.Count;
var written = chronicles.GetChronicles().LastOrDefault();
for (var day = 1; day <= years * 365 && !game.Driver.IsScenarioFinished(); day++)
{
    if (day % (reign * 365) == 0)
    {
        Lord.Die(game, day / (reign * 365) - 1 + seed);
    }

    game.RunDay();
    PrintNews();
    foreach (var news in director.GetListEventsInQueue())
    {
        await game.Driver.DisplayTriggerEvent(news, true);
    }

    if (day % 30 == 0)
    {
        Undertake();
        Lord.Rule(game, plans);
    }
}

var today = game.World.GetDateForDay(game.World.CurrenDayIndex);
var fate = game.Player.IsDead ? "is dead, and there is no heir" : "lives on";
Console.WriteLine($"\n{today} · {Plain(game.Player.GetDisplayName(true, true, false))}, {game.Player.Age} years old, {fate}");
Console.WriteLine($"{game.Player.Gold} coins, legacy {game.Player.LegacyScore}");
return 0;

Task<bool> Live(VeyrandTriggerEvent story, Random dice)
{
    var name = game.Player.GetDisplayName(true, true, false);
    if (writer != name)
    {
        writer = name;
        Console.WriteLine($"\n===== {Plain(name)}, {game.Player.Age} years old =====");
    }

    Console.WriteLine($"\n{game.World.GetDateForDay(game.World.CurrenDayIndex)} · {Plain(story.GetTitle())}   ({story.Id})\n{Plain(story.GetText())}");
    var choices = story.GetListAvailableChoices(game.Player, story.GetTargetNpc());
    if (choices.Count > 0)
    {
        var choice = choices[dice.Next(choices.Count)];
        var others = string.Join(" / ", choices.Where(other => other != choice).Select(other => Plain(other.Label)));
        var outcome = director.ApplyChoice(story, choice);
        Console.WriteLine($"  > {Plain(choice.Label)}{(others.Length > 0 ? $"   (not: {others})" : "")}");
        Console.WriteLine($"  {(choice.HasTest ? outcome.IsSuccess ? "won. " : "lost. " : "")}{Plain(outcome.Text)} {Plain(outcome.RewardsLabel)}".TrimEnd());
    }

    return Task.FromResult(true);
}

void PrintNews()
{
    var date = game.World.GetDateForDay(game.World.CurrenDayIndex);
    foreach (var toast in game.Platform.Ui.Toasts.Skip(toasts))
    {
        Console.WriteLine($"\n{date} ~ {Plain(toast)}");
    }

    toasts = game.Platform.Ui.Toasts.Count;
    var all = chronicles.GetChronicles();
    foreach (var chronicle in all.Skip(all.IndexOf(written) + 1).Where(entry => entry.KingdomId == null || entry.KingdomId == game.Player.CurrentKingdomId))
    {
        Console.WriteLine($"{date} # {Plain(chronicle.Text)}");
    }

    written = all.LastOrDefault();
}

// Does each month one of the things that the purse allows, as players do, and looks for somebody to marry.
void Undertake()
{
    if (game.Player.IsGrownUp && string.IsNullOrEmpty(game.Player.SpouseId) && VeyrandLoveEngine.GetCourtedNpc(game.Player) == null && plans.Next(4) == 0)
    {
        var singles = VeyrandCharacterEngine.Instance.GetSingleNpcsInKingdom(game.Player)
            .FindAll(single => game.Player.CanLove(single) && Math.Abs(single.Age - game.Player.Age) <= 12);
        if (singles.Count > 0)
        {
            VeyrandLoveEngine.Instance.StartCourtshipV2(game.Player, singles[plans.Next(singles.Count)]);
        }
    }

    var open = director.GetListAvailableActivities(game.Player, VeyrandActivityMetadata.ActivityUiScreen.Activities)
        .Where(activity => activity.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents && activity.GoldCost <= game.Player.Gold &&
            director.CanPlayActivity(activity.Id, game.World))
        .ToList();
    if (open.Count > 0 && plans.Next(3) == 0)
    {
        new ActivityLaunch(game.Player, open[plans.Next(open.Count)]).TryStart();
    }
}

string Plain(string text) => markup.Replace(DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text ?? "", '|'), "");
