using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Club;

/// <summary>What the club's tests share: short cuts to the engines, and a restart.</summary>
internal static partial class ClubOffice
{
    private static readonly string[] keys =
    [
        "PREFS_UNIVERSITIES", "PREFS_MY_UNIVERSITY", "PREFS_JUNG_PER", "PREFS_WILL", "PREFS_OWNER", "PREFS_SCOUTS", "PREFS_SCOUTING_REPORTS",
        "PREFS_SCOUTING_BATTERS", "PREFS_SCOUTING_PITCHERS", "PREFS_SCOUTING_DRAFT", "PREFS_STADIUMS", "PREFS_STADIUM_SOUVENIRS",
        "PREFS_STADIUM_CHEF_CHALLENGE", "PREFS_AVAILABLE_EXPEDITIONS", "PREFS_CURRENT_EXPEDITION", "PREFS_AVAILABLE_ARCHEOLOGISTS", "PREFS_EXPEDITION_CREW",
    ];

    public static DataContainer Data => DataContainer.Instance;

    public static IPostmanEngine Inbox => Data.GetPostmanEngine();

    public static StadiumEngine Stadiums => StadiumEngine.GetInstance();

    public static Stadium OwnStadium => Stadiums.StadiumContainer.GetNullableStadiumByTeamId(Data.GetPlayer().TeamId);

    /// <summary>Every engine of the club forgets what it holds, and finds only what came back through the save format.</summary>
    public static void RestartClub()
    {
        foreach (var key in keys.Where(key => Data.DataSaver.HasData(key, useGameId: true)))
        {
            Data.SaveToSlot(key, TestLeague.SaveAndLoad(Data.LoadFromSlot<object>(key)));
        }

        Data.SetMinorTeam(TestLeague.SaveAndLoad(Data.GetMinorTeam<MinorTeam>()));
        UniversityEngine.GetInstance().RestartGame();
        JungEngine.GetInstance().RestartGame();
        WillEngine.GetInstance().RestartGame();
        OwnerEngine.GetInstance().RestartGame();
        ScoutingEngine.GetInstance().RestartGame();
        ExpeditionEngine.GetInstance().RestartGame();
        Stadiums.RestartGame();
    }

    /// <summary>The letters that the action brings.</summary>
    public static List<PostmanMessage> LettersOf(Action action)
    {
        var before = Inbox.GetListAllMessages().ToHashSet();
        action();
        return Inbox.GetListAllMessages().FindAll(letter => !before.Contains(letter));
    }

    /// <summary>A text is finished when no token, placeholder or alternative is left in it.</summary>
    public static void AssertFinished(string text)
    {
        Assert.False(string.IsNullOrWhiteSpace(text));
        Assert.DoesNotMatch(Unfinished(), text);
    }

    /// <summary>Takes the one error that the test has provoked out of the league's log.</summary>
    public static void AssertFaultLogged(TestLeague league)
    {
        Assert.Single(league.Host.Errors);
        ((List<string>)league.Host.Errors).Clear();
    }

    [GeneratedRegex(@"(?<!<link=[^>]*)[A-Z]{3,}|[{}|]|<p>|\.\.(?!\.)| \.|  ")]
    private static partial Regex Unfinished();
}
