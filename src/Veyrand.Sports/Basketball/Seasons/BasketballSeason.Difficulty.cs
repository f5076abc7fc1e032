using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    public void UpdateEloFromGame(BasketballTeam homeTeam, BasketballTeam visitorTeam, string winnerTeamId) =>
        SeasonRules.UpdateElo(homeTeam, visitorTeam, winnerTeamId);

    public void ChangeDdaLevel(int bonus)
    {
        var (lowest, highest) = Config.SpecialSelectedGameMode == SpecialGameMode.EpicTiers
            ? (0, EpicEngine.GetInstance().EpicTiersMetadata.MaxLevel)
            : (-5, 10);
        DdaLevel = Math.Min(Math.Max(DdaLevel + bonus, lowest), highest);
    }

    public void ChangeToRegularDifficulty() => SetDifficulty();

    public void ChangeToHardDifficulty() => SetDifficulty(isHard: true);

    public void ChangeToChampionDifficulty() => SetDifficulty(isHard: true, isChampion: true);

    public void ChangeToExtremeDifficulty() => SetDifficulty(isExtreme: true);

    private void SetDifficulty(bool isHard = false, bool isChampion = false, bool isExtreme = false) =>
        (isHardMode, IsChampionDifficulty, isExtremeMode) = (isHard, isChampion, isExtreme);
}
