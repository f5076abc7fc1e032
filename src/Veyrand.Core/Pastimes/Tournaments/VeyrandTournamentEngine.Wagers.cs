namespace Veyrand.Core.Pastimes;

/// <content>What a wager on the eve of a competition is worth.</content>
public partial class VeyrandTournamentEngine
{
    private const int SidesOfLuck = 10;
    private const double SmallestChance = 0.05;

    /// <summary>What the wager brings if this knight becomes champion: the stake by his odds, less what the taker keeps for himself.</summary>
    public int GetWagerReward(VeyrandTournamentPreActivityMetadata wager, VeyrandTournamentKnight knight)
    {
        var odds = 1 / Math.Max(SmallestChance, GetChanceToWinCompetition(knight));
        return Math.Max(wager.Price, (int)(wager.Price * odds * wager.Bonus / 100));
    }

    /// <summary>The knight's way through the bracket: whom he may meet in each round, and how he would fare against him.</summary>
    public double GetChanceToWinCompetition(VeyrandTournamentKnight knight)
    {
        var knights = CurrentCompetition.listRemainingParticipantsIds.ConvertAll(GetKnightById);
        var chances = knights.ConvertAll(_ => 1.0);
        for (var size = 1; size < knights.Count; size *= 2)
        {
            var before = chances.ToList();
            for (var i = 0; i < knights.Count; i++)
            {
                var firstRival = ((i / size) ^ 1) * size;
                var rivals = Enumerable.Range(firstRival, Math.Clamp(knights.Count - firstRival, 0, size));
                chances[i] = before[i] * rivals.Sum(rival => before[rival] * GetChanceToBeat(knights[i], knights[rival]));
            }
        }

        return chances[knights.IndexOf(knight)];
    }

    /// <summary>The best of three courses, by skill, horse and arms.</summary>
    private double GetChanceToBeat(VeyrandTournamentKnight knight, VeyrandTournamentKnight rival)
    {
        var types = TournamentsMetadatas.GetCompetitionMetadataById(CurrentCompetition.MetadataId).ListCompetitionTypes;
        var course = types.DefaultIfEmpty(VeyrandCompetitionMetadata.CompetitionTypes.Lance).Average(type => GetChanceToWinCourse(
            GetSkill(knight, type) + GetEquipmentBonus(knight, rival, type) - GetSkill(rival, type) - GetEquipmentBonus(rival, knight, type)));
        return course * course * (3 - (2 * course));
    }

    private static double GetChanceToWinCourse(int lead)
    {
        var wins = 0.0;
        for (var difference = 1 - SidesOfLuck; difference < SidesOfLuck; difference++)
        {
            var ways = SidesOfLuck - Math.Abs(difference);
            wins += ways * (Math.Sign(lead + difference) + 1) / 2.0;
        }

        return wins / (SidesOfLuck * SidesOfLuck);
    }
}
