namespace Veyrand.Core.Pastimes;

/// <summary>What happened in one course of a tournament fight.</summary>
public class VeyrandTournamentExchange
{
    public VeyrandCompetitionMetadata.CompetitionTypes Type;
    public int Knight1Score;
    public int Knight2Score;

    /// <summary>The part of each score that was neither skill nor steel.</summary>
    public int Knight1Luck;
    public int Knight2Luck;
    public int Damage;
    public bool IsCritical;
    public bool IsLoserUnhorsed;
}
