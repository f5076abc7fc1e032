using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>What the data container holds for the leagues.</summary>
internal sealed class SportsMemory
{
    private static SportsMemory current;

    private readonly DataContainer container;

    static SportsMemory() => JsonConverter.AddConverter(new SportsPlayerConverter());

    private SportsMemory(DataContainer container)
    {
        this.container = container;
        container.SignUpForRestart(RestartGame);
    }

    public IStringProvider StringProvider { get; set; }

    public IAnalyticsSender AnalyticsSender { get; set; }

    public ScenarioMetadatas ScenarioMetadatas { get; set; }

    public LegacyGlobalPlayerProfile GlobalProfile { get; set; }

    public List<PlayerNote> listNotes { get; set; }

    public SlotCache Slot { get; private set; } = new();

    public static SportsMemory Of(DataContainer container) => current?.container == container ? current : current = new SportsMemory(container);

    private void RestartGame()
    {
        Slot = new SlotCache();
        switch (container.Type)
        {
            case DataContainer.GameType.Baseball:
                BaseballDataContainer.Instance.RestartGame();
                break;
            case DataContainer.GameType.Basketball:
                BasketballDataContainer.Instance.RestartGame();
                break;
            case DataContainer.GameType.Football:
                FootballDataContainer.Instance.RestartGame();
                break;
        }
    }

    /// <summary>What belongs to one league or one sport, and is dropped as a whole when it is left.</summary>
    internal sealed class SlotCache
    {
        public PlayerProfile Player;
        public CoachProfile coachProfile;
        public MinorTeam minorTeam;
        public SportsTeam TemporaryTeam;
        public TeamData teamData;
        public List<string> listLastNames;
        public IdleGeneratorsData idleGeneratorsData;
        public IPostmanEngine postmanEngine;
        public IPersonaEngine personaEngine;
        public IArticleEngine articleEngine;
        public INeverendingEngine neverendingEngine;
        public Dictionary<string, List<BaseballBatter>> listExistingBatters;
        public Dictionary<string, List<BaseballPitcher>> listExistingPitchers;
        public List<string> listWatchList;
        public Dictionary<string, string> mapPlayerIdAndAvatars;
        public EpicTiersProgression epicTiersProgression;
        public List<TransactionHistory> listTradeHistory;
    }
}
