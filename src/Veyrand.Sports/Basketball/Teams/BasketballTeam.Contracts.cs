using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballTeam
{
    public override double currentPayroll => ListPlayers.Sum(player => player.contractFormatted) + (OwnMinorTeam?.GetCurrentPayroll() ?? 0);

    public override double nextYearPayroll => ListPlayers.Sum(player => player.getNextYearMoneyContract()) + (OwnMinorTeam?.GetNextYearPayroll() ?? 0);

    private BasketballMinorTeam OwnMinorTeam =>
        id == DataContainer.Instance.getPlayerTeamId() ? DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() : null;

    public double getMoneyForFreeAgents() => moneyForFreeAgents;

    public double getMoneyForExtension() => moneyForExtension;

    /// <summary>The money that the coach's team has offered to this team's players.</summary>
    public double GetMoneyEngagedInContractsForTeam(BasketballTeam coachTeam) =>
        ListPlayers.Sum(player => player.getContractOfferedByTeam(coachTeam.id)?.money ?? 0);

    public double GetRemainingMoney(BasketballSeason season, bool isExtensionMoney) => (isExtensionMoney ? moneyForExtension : moneyForFreeAgents)
        - GetMoneyEngagedInContractsForTeam(this) - season.GetFreeAgentsTeam().GetMoneyEngagedInContractsForTeam(this);

    public void AddContractToPlayerAtTeamGen(BasketballPlayer player) =>
        AddContractToPlayerAtTeamGen(player, player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE ? 0 : Math.Min(player.GetPlayerPrice(), 25));

    public void AddContractToPlayerAtTeamGen(BasketballPlayer player, double contractPrice)
    {
        var years = player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE ? 1 : player.playerLevel + (RandomExtension.GetRandomBool() ? 1 : 0);
        player.currentContract = new SportsContract(years, contractPrice, isExtension: false, isMinorTeam: false);
    }

    public bool IsPlayerWorthyOfExtension(BasketballPlayer player) => player.GetPlayerRating() > 84;

    public void OffersExtensionToBestPlayers()
    {
        var budget = moneyForExtension;
        var highestWage = 0.15 * budget;
        foreach (var player in ListPlayers.Where(player => player.isContractSoonExpiring() && IsPlayerWorthyOfExtension(player)))
        {
            var wage = Math.Min(player.GetPlayerPriceForTrade(), highestWage);
            if (budget <= Math.Max(0, wage))
            {
                continue;
            }

            var offer = ApplyEconomyStrategy(Math.Floor(wage), player);
            var years = EconomyIsRebuilding ? Math.Min(3, player.GetYearsWantedForContract()) : player.GetYearsWantedForContract();
            player.listOfferedContract.Add(new SportsContract(years, offer, isExtension: true, isMinorTeam: false, id, popularity));
            Logger.Log($"{city} is offering a contract to {player.name}");
            budget -= offer;
        }
    }

    /// <summary>At most one player in the last year of his contract complains.</summary>
    public void SendMessagesForExpiringContract(IPostmanEngine postmanEngine)
    {
        var worried = ListPlayers.Find(player => player is { age: <= 39, seasonGames: > 5, morale: > SportsPlayer.LOW_MORALE_NEGOTIATION_STOP }
            && player.isContractSoonExpiring() && RandomExtension.NextDouble() < 0.1);
        if (worried != null)
        {
            postmanEngine.sendContractExpiringMessage(this, worried);
            worried.AddOrRemoveMorale(-16);
        }
    }

    /// <summary>Lifts the trade restriction of players signed as free agents; answers how many had one.</summary>
    public int ResetFaContracts() => ListPlayers.Count(player => player.currentContract?.ExpiresFaStatus() == true);

    private double ApplyEconomyStrategy(double offer, BasketballPlayer player) => EconomyStrategy switch
    {
        ECONOMY_STRATEGY_RESTRICTIVE => Math.Min(offer, 32),
        ECONOMY_STRATEGY_VERY_RESTRICTIVE => Math.Min(offer, 24),
        ECONOMY_STRATEGY_SABERMETRICS => Math.Min(offer, Math.Max(1, Math.Round(2 * player.GetProjectedWar()))),
        ECONOMY_STRATEGY_NEGOTIATE => Math.Round(0.8 * offer),
        _ => offer,
    };
}
