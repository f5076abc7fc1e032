using System.Collections;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Tests.Support;

/// <summary>Six clubs of a new league, the coach's first, whose season is taken through its rules one at a time.</summary>
internal abstract class SmallLeague : IDisposable
{
    private const int Size = 6;

    private readonly TestLeague league;
    private int filled;

    protected SmallLeague(DataContainer.GameType sport, Func<Season, IList> getRecords)
    {
        league = TestLeague.Start(sport, config: new SeasonConfig { AreInjuriesEnabled = true });
        foreach (var list in (IList[])[(IList)Season.GetAllTeams(), getRecords(Season)])
        {
            while (list.Count > Size)
            {
                list.RemoveAt(Size);
            }
        }

        Clubs = Season.GetAllTeams();
    }

    public Season Season => league.Season;

    public IReadOnlyList<SportsTeam> Clubs { get; }

    public SportsTeam Coach => Clubs[0];

    protected static DataContainer Data => DataContainer.Instance;

    protected static IPostmanEngine Inbox => Data.GetPostmanEngine();

    protected static IAnalyticsSender Analytics => Data.DeprecatedAnalyticsSender;

    public static SmallLeague Start(DataContainer.GameType sport) => sport switch
    {
        DataContainer.GameType.Basketball => new SmallBasketballLeague(),
        DataContainer.GameType.Baseball => new SmallBaseballLeague(),
        _ => new SmallFootballLeague(),
    };

    public void Dispose() => league.Dispose();

    /// <summary>Gives some players their figures and holds the votes at the season's end.</summary>
    public abstract void HoldVotes();

    public abstract void PlayGame(SportsTeam home, SportsTeam visitor);

    public abstract void DrawInjury();

    public abstract void OfferTrades();

    public abstract void AwardTitles();

    public abstract void CloseYear();

    public abstract void BeginYear();

    public abstract void StartOffseason();

    public abstract void AnswerOffers();

    public abstract void SignLeftStars();

    /// <summary>A player of the computer's, too good or not good enough for an extension.</summary>
    public abstract SportsPlayer CreatePlayer(bool isStar);

    /// <summary>The pool, emptied of its generated players.</summary>
    public abstract SportsTeam EmptyPool();

    /// <summary>A player of the last three clubs, another at each call, under this name.</summary>
    protected T Next<T>(string name, int level = SportsPlayer.PLAYER_LEVEL_NORMAL, int seasons = 5)
        where T : SportsPlayer
    {
        var player = Clubs[3 + filled % 3].GetListAllPlayers().OfType<T>().ElementAt(filled / 3);
        filled++;
        (player.name, player.playerLevel, player.seasonsCount) = (name, level, seasons);
        return player;
    }
}
