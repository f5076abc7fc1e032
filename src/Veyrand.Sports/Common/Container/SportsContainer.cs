/*
 * Adds the league's services, engines and prepared data to DataContainer. Extension members cannot
 * hold state, so the values live in the SportsMemory that belongs to the container, and what
 * depends on the slot lives in its Slot part. Engines are made on first use according to
 * container.Type and then reused, except for draft engines. Prepared data is read once from
 * resource files and shared by its callers.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>The data container as the leagues see it: the host's services, the engines of the sport and its prepared data.</summary>
public static partial class SportsContainer
{
    extension(DataContainer container)
    {
        public IStringProvider StringProvider
        {
            get => SportsMemory.Of(container).StringProvider;
            set => SportsMemory.Of(container).StringProvider = value;
        }

        public IAnalyticsSender DeprecatedAnalyticsSender
        {
            get => SportsMemory.Of(container).AnalyticsSender;
            set => SportsMemory.Of(container).AnalyticsSender = value;
        }

        public ScenarioMetadatas ScenarioMetadatas
        {
            get => SportsMemory.Of(container).ScenarioMetadatas;
            set => SportsMemory.Of(container).ScenarioMetadatas = value;
        }

        /// <summary>The coach's team while the league around it is being made.</summary>
        public SportsTeam TemporaryTeam
        {
            // LoadOrCreateMinorTeam reads this to keep the club's own name away from a new farm
            // team.
            get => container.Cache.TemporaryTeam;
            set => container.Cache.TemporaryTeam = value;
        }

        // Looked up on every access, so the other members do not hold on to a Slot object. The
        // rest of this class reaches its cached records and engines through it.
        private SportsMemory.SlotCache Cache => SportsMemory.Of(container).Slot;

        // Picks the class that fits the sport, which keeps the cached engine and the requested
        // type in step. An unknown type gives null.
        public IPersonaEngine GetPersonaEngine() => container.Type switch
        {
            DataContainer.GameType.Football => container.GetPersonaEngine<FootballPersonaEngine>(),
            DataContainer.GameType.Basketball => container.GetPersonaEngine<BasketballPersonaEngine>(),
            DataContainer.GameType.Baseball => container.GetPersonaEngine<BaseballPersonaEngine>(),
            _ => null,
        };

        // The first call decides the class of the cached engine. A later call with a T that does
        // not fit gets null, not a second engine.
        public T GetPersonaEngine<T>()
            where T : class, IPersonaEngine, new()
        {
            if (container.Cache.personaEngine == null)
            {
                // Cached before Init, so a call that comes back here during Init finds this engine
                // instead of making another.
                container.Cache.personaEngine = new T();
                container.Cache.personaEngine.Init();
            }

            return container.Cache.personaEngine as T;
        }

        public IPostmanEngine GetPostmanEngine()
        {
            if (container.Cache.postmanEngine == null)
            {
                container.Cache.postmanEngine = container.Type switch
                {
                    DataContainer.GameType.Football => new FootballPostmanEngine(),
                    DataContainer.GameType.Basketball => new BasketballPostmanEngine(),
                    DataContainer.GameType.Baseball => new BaseballPostmanEngine(),
                    _ => null,
                };
                // For an unknown type the engine stays null, Init is skipped and the next call
                // tries again.
                container.Cache.postmanEngine?.Init();
            }

            return container.Cache.postmanEngine;
        }

        // Made on first use like the postman engine, but without an Init call.
        public IArticleEngine GetArticleEngine() => container.Cache.articleEngine ??= container.Type switch
        {
            DataContainer.GameType.Football => new FootballArticleEngine(),
            DataContainer.GameType.Basketball => new BasketballArticleEngine(),
            DataContainer.GameType.Baseball => new BaseballArticleEngine(),
            _ => null,
        };

        public INeverendingEngine GetNeverendingEngine() => container.Cache.neverendingEngine ??= container.Type switch
        {
            DataContainer.GameType.Football => new FootballNeverendingEngine(),
            DataContainer.GameType.Basketball => new BasketNeverendingEngine(),
            DataContainer.GameType.Baseball => new BaseballNeverendingEngine(),
            _ => null,
        };

        // Makes a new engine on every call, so a caller that needs its state later must keep the
        // reference.
        public T GetDraftEngine<T>()
            where T : CommonDraftEngine, new() => new();

        // Callers share one parsed object: a change to it is seen by the others until the cache is
        // dropped.
        public TeamData GetTeamData() => container.Cache.teamData ??= JsonConverter.FromResFile<TeamData>("Data/teams");

        public List<string> GetListLastNames() => container.Cache.listLastNames ??= JsonConverter.FromResFile<List<string>>("Data/lastnames");

        public IdleGeneratorsData GetIdleGeneratorsData() =>
            container.Cache.idleGeneratorsData ??= JsonConverter.FromResFile<IdleGeneratorsData>("Data/generators");

        /// <summary>The prepared batters by city.</summary>
        public Dictionary<string, List<BaseballBatter>> getExistingBatters() =>
            container.Cache.listExistingBatters ??= JsonConverter.FromResFile<Dictionary<string, List<BaseballBatter>>>("Data/batters");

        /// <summary>The prepared pitchers by city.</summary>
        public Dictionary<string, List<BaseballPitcher>> getExistingPitchers() =>
            container.Cache.listExistingPitchers ??= JsonConverter.FromResFile<Dictionary<string, List<BaseballPitcher>>>("Data/pitchers");

        // The next getExistingBatters reads the file again, which undoes changes made to the
        // cached lists.
        public void ResetExistingBatters() => container.Cache.listExistingBatters = null;

        // Separate from the batters: resetting one leaves the other as it is, so a full fresh
        // start needs both calls.
        public void ResetExistingPitchers() => container.Cache.listExistingPitchers = null;
    }
}
