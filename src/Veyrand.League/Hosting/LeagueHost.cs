using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.League.Coaching;
using Veyrand.League.Lives;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.League.Hosting;

/// <summary>Runs one league in which the computer manages every club. A step that logs an error throws, and is not written to disk.</summary>
/// <remarks>The engines are one per process, so only one league can be open at a time.</remarks>
public sealed class LeagueHost : IDisposable
{
    private const string ProgressKey = "LEAGUE_PROGRESS";

    private readonly LeagueFolder? folder;
    private readonly LeaguePlatform platform;
    private readonly Life? life;
    private readonly ClubCoach coach;
    private LeagueStore store = null!;

    private LeagueHost(LeagueOptions options)
    {
        Sport = LeagueSport.For(options.Sport);
        life = options.Life;
        life?.Join(this);
        coach = new ClubCoach(this, life);
        folder = options.DataFolder == null ? null : new LeagueFolder(options.DataFolder);
        platform = new LeaguePlatform(folder?.StorePath ?? Path.GetTempPath());
    }

    public LeagueSport Sport { get; }

    public DravikEngine Driver { get; private set; } = null!;

    public LeagueProgress Progress { get; private set; } = null!;

    public Season Season => Sport.Season;

    public SportsTeam CoachTeam => Sport.CoachTeam;

    /// <summary>The prepared start of the league; null for most.</summary>
    public Scenario? Scenario => Driver.ScenarioMetadatas.GetScenarioById(Season.GetSeasonConfig().ScenarioId);

    /// <summary>The number of the running season, from 1.</summary>
    public int Year => DataContainer.Instance.GetPlayer().SeasonsCount;

    /// <summary>The day that the next step plays.</summary>
    public LeagueDay NextDay => new(Year, Season.currentDay + 1, Season.isPreseason, Season.isInPlayoffs);

    /// <summary>The day that the running step plays, or the last one played.</summary>
    public LeagueDay Today { get; private set; }

    public int FinishedSeasons => Season.arePlayoffsFinished ? Year : Year - 1;

    /// <summary>Every error that was logged, each with its stack.</summary>
    public IReadOnlyList<string> Errors => platform.Errors;

    /// <summary>Opens the stored league, or founds one.</summary>
    public static LeagueHost Open(LeagueOptions options)
    {
        var host = new LeagueHost(options);
        try
        {
            host.Start(options);
            return host;
        }
        catch
        {
            host.Dispose();
            throw;
        }
    }

    /// <summary>Plays a day, with its part of the draft; after a final, the roll-over and the offseason instead.</summary>
    public void Step()
    {
        Today = NextDay;
        RunStep(Season.arePlayoffsFinished ? RollOver : PlayDay);
    }

    /// <summary>Plays on to the end of the next final.</summary>
    public void PlaySeason(Action? afterStep = null)
    {
        do
        {
            Step();
            afterStep?.Invoke();
        }
        while (!Season.arePlayoffsFinished);
    }

    public void ThrowIfErrorsWereLogged()
    {
        if (Errors.Count > 0)
        {
            throw new LeagueException($"The league stopped on an error:\n{string.Join('\n', Errors)}");
        }
    }

    public void Dispose()
    {
        DataContainer.Instance.RestartGame();
        life?.Leave();
        folder?.Dispose();
    }

    private void Start(LeagueOptions options)
    {
        var data = DataContainer.Instance;
        var content = new SportsContent(options.Sport);
        data.RestartGame();
        GamePlatform.Host = platform;
        GamePlatform.Assets = content;
        store = new LeagueStore(folder?.Read() ?? []);
        var stored = store.Load<LeagueProgress>(ProgressKey, useGameId: true);
        if (stored != null
            && (stored.Sport != options.Sport || stored.Seed != (options.Seed ?? stored.Seed) || !stored.IsOf(options)))
        {
            throw new LeagueException($"{options.DataFolder} holds a league of another kind: {stored}.");
        }

        Progress = stored ?? new LeagueProgress { Sport = options.Sport, Seed = options.Seed ?? Random.Shared.Next(), Kind = options.Kind };
        TranslationService.SetInstance(content.LoadTexts());
        data.DataSaver = store;
        data.SetGameSaveId(LeagueFolder.SlotId);
        data.StringProvider = new CheckedStrings(TranslationService.Instance);
        data.DeprecatedAnalyticsSender = new SilentAnalyticsSender();
        data.DeprecatedGlobalPlayerProfile = null;
        RandomCurvesInstance.Instance = SportsContent.LoadCatalogue<RandomCurvesInstance>();
        Driver = DravikEngine.Create(store, content);
        Driver.Init(options.Sport);
        Driver.OnGameSaveLoaded();
        if (stored == null)
        {
            RunStep(async () =>
            {
                await Sport.Found(options);
                life?.Begin();
            });
        }
    }

    private void RunStep(Func<Task> step)
    {
        Progress.BeginStep();
        try
        {
            // Nothing in a step leaves this thread: the store answers at once.
            step().GetAwaiter().GetResult();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        ThrowIfErrorsWereLogged();
        DravikEngine.SaveSeasonAndPlayer(Season, saveGameDays: true);
        store.Save(ProgressKey, Progress, useGameId: true);
        folder?.Write(store.Records);
    }

    private async Task PlayDay()
    {
        await new LeagueDraft(Sport, Progress).RunWhatIsDue();
        await coach.StartDay();
        Sport.ManageCoachTeam();
        life?.StartDay();
        if (!await Sport.FinishDay())
        {
            throw new InvalidOperationException($"Day {Season.currentDay} of season {Year} did not end");
        }

        await coach.EndDay();
        life?.EndDay();
        if (Season.isInPlayoffs)
        {
            Progress.Leaders ??= [.. Sport.GetLeaders().Select(leader => leader.ToRow())];
        }

        if (Season.arePlayoffsFinished)
        {
            Sport.AwardTitles();
            var (data, team) = (DataContainer.Instance, CoachTeam);
            var rival = Season.getTeamById(team.rivalTeamId);
            var hasWon = Season.playoffsChampionTeamId == team.id;
            data.GetNeverendingEngine()
                .OnSeasonFinished(data.GetPlayer(), team, rival, hasWon, data.GetPostmanEngine(), Season.GetSeasonConfig().IsRivalryEnabled);
            life?.EndSeason();
        }
    }

    private async Task RollOver()
    {
        var data = DataContainer.Instance;
        Progress.Story.Clear();
        Progress.CoachDeeds.Clear();
        var moveOn = life?.PlanSummer();
        await Sport.StartNextSeason();
        moveOn?.Invoke();
        Sport.PlayOffseason();
        Progress.Drafted = 0;
        Progress.Leaders = null;

        // The mark of last year's signings was lifted when this year's free agency opened.
        Progress.FreeAgentsSigned = Season.GetAllTeams()
            .SelectMany(team => team.GetListAllPlayers())
            .Count(player => player.currentContract?.IsRestrictedByFa == true);
        life?.StartSeason();
    }
}
