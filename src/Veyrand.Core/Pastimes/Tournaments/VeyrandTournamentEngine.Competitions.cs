namespace Veyrand.Core;

/// <content>Competitions and the fights between two knights.</content>
public partial class VeyrandTournamentEngine
{
    [OpenBody]
    public VeyrandCompetition StartCompetition(VeyrandCompetitionMetadata metadata) => throw new NotImplementedException();

    [OpenBody]
    public bool PlayMatchupBetweenKnights(
        VeyrandCompetition competition, VeyrandCompetitionMetadata competitionMetadata, VeyrandCompetition.VeyrandTournamentMatchup matchup) =>
        throw new NotImplementedException();

    [OpenBody]
    public void OnMatchupOver(VeyrandCompetition.VeyrandTournamentMatchup matchup) => throw new NotImplementedException();

    [OpenBody]
    public void SimulateAllMatchupsInRound() => throw new NotImplementedException();

    [OpenBody]
    public void SimulateRestOfCompetition() => throw new NotImplementedException();

    public VeyrandCompetition.VeyrandTournamentMatchup GetCurrentMatchupForPlayer() =>
        CurrentCompetition == null || GetPlayerKnight() == null ? null : CurrentCompetition.GetCurrentRound().GetMatchupForKnightId(GetPlayerKnight().Id);

    [OpenBody]
    public void FinishCompetitionForGood() => throw new NotImplementedException();

    [OpenBody]
    public int GetRewardForCompetition(VeyrandTournamentKnight champion) => throw new NotImplementedException();

    [OpenBody]
    public int GetBonusFromAspect(VeyrandTournamentItemMetadata.ItemAspect knightAspect, VeyrandTournamentItemMetadata.ItemAspect otherKnightAspect) =>
        throw new NotImplementedException();

    [OpenBody]
    public void ChangeKnightHealthIfTiedToNpc(VeyrandTournamentKnight knight, int bonus) => throw new NotImplementedException();

    [OpenBody]
    public void AiKnightGoesShopping(VeyrandTournamentKnight participant, VeyrandCompetitionMetadata competitionMetadata) => throw new NotImplementedException();

    [OpenBody]
    public void AiKnightShopsForWeaponType(VeyrandTournamentKnight participant, VeyrandCompetitionMetadata.CompetitionTypes type) => throw new NotImplementedException();
}
