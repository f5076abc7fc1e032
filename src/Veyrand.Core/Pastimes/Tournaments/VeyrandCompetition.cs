using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A running competition: its bracket, rounds and champion.</summary>
public class VeyrandCompetition
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string MetadataId;

    public int CurrentRound { get; set; }

    public List<VeyrandTournamentRound> listTournamentRounds = [];

    public List<string> ListParticipantsIds { get; set; } = [];

    public List<string> listRemainingParticipantsIds = [];

    public string ChampionId { get; set; }

    public string BetKnightId { get; set; }

    public int BetAmount { get; set; }

    public VeyrandCompetition()
    {
    }

    public VeyrandCompetition(string metadataId) => MetadataId = metadataId;

    public bool IsOver => !string.IsNullOrEmpty(ChampionId);

    public int NumberOfRounds => ListParticipantsIds.Count / 2 - 1;

    public VeyrandTournamentRound GetCurrentRound() => listTournamentRounds[CurrentRound];

    public void AddParticipant(VeyrandTournamentKnight knight)
    {
        ListParticipantsIds.Add(knight.Id);
        listRemainingParticipantsIds.Add(knight.Id);
        knight.PrepareForCompetition();
    }

    public void CreateNewRoundMatchups(VeyrandCompetitionMetadata metadata)
    {
        var round = new VeyrandTournamentRound();
        for (var i = 0; i + 1 < listRemainingParticipantsIds.Count; i += 2)
        {
            round.listMatchups.Add(new VeyrandTournamentMatchup
            {
                Knight1Id = listRemainingParticipantsIds[i],
                Knight2Id = listRemainingParticipantsIds[i + 1],
                Type = metadata.ListCompetitionTypes.Count == 0 ? VeyrandCompetitionMetadata.CompetitionTypes.Lance : metadata.ListCompetitionTypes.Sample(),
            });
        }

        listTournamentRounds.Add(round);
    }

    /// <summary>Sends the winners on; the last one left is the champion.</summary>
    public void FinishRound(VeyrandCompetitionMetadata metadata)
    {
        Logger.Log($"Finishing round {CurrentRound + 1} of {NumberOfRounds}");
        listRemainingParticipantsIds = GetCurrentRound().listMatchups.ConvertAll(matchup => matchup.ChampionId);
        if (listRemainingParticipantsIds.Count == 1)
        {
            ChampionId = listRemainingParticipantsIds[0];
            return;
        }

        CurrentRound++;
        CreateNewRoundMatchups(metadata);
    }

    public void PlayerPlacesBet(VeyrandTournamentKnight knight, int gold)
    {
        BetKnightId = knight.Id;
        BetAmount = gold;
    }

    /// <summary>One round of the bracket.</summary>
    public class VeyrandTournamentRound
    {
        public List<VeyrandTournamentMatchup> listMatchups { get; set; } = [];

        public VeyrandTournamentMatchup GetMatchupForKnightId(string id) => listMatchups.Find(matchup => matchup.Knight1Id == id || matchup.Knight2Id == id);
    }

    /// <summary>Two knights against each other, the best of three.</summary>
    public class VeyrandTournamentMatchup
    {
        public string Knight1Id;
        public string Knight2Id;
        public int Knight1Wins;
        public int Knight2Wins;
        public VeyrandCompetitionMetadata.CompetitionTypes Type;

        public bool IsOver => Knight1Wins >= 2 || Knight2Wins >= 2;

        public string ChampionId => Knight1Wins >= 2 ? Knight1Id : Knight2Id;

        public int CurrentRound => Knight1Wins + Knight2Wins + 1;
    }
}
