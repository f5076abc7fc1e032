using Veyrand.Core.Foundation;
using CompetitionTypes = Veyrand.Core.Pastimes.VeyrandCompetitionMetadata.CompetitionTypes;
using ItemAspect = Veyrand.Core.Pastimes.VeyrandTournamentItemMetadata.ItemAspect;

namespace Veyrand.Core.Pastimes;

/// <content>One course of a matchup: who hits, how hard, and who stays down.</content>
public partial class VeyrandTournamentEngine
{
    private const int HighestCountedSkill = 8;
    private const int HealthOfTheBeaten = 3;

    /// <summary>The last course that was fought, for whoever wants to show it.</summary>
    public VeyrandTournamentExchange LastExchange { get; private set; }

    /// <summary>Fights one course; true when the first knight won it.</summary>
    public bool PlayMatchupBetweenKnights(
        VeyrandCompetition competition, VeyrandCompetitionMetadata competitionMetadata, VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        var first = GetKnightById(matchup.Knight1Id);
        var second = GetKnightById(matchup.Knight2Id);
        var type = DrawDiscipline(competitionMetadata);
        var firstLuck = RandomExtension.RollD10();
        var secondLuck = RandomExtension.RollD10();
        var firstScore = GetSkill(first, type) + GetEquipmentBonus(first, second, type) + firstLuck;
        var secondScore = GetSkill(second, type) + GetEquipmentBonus(second, first, type) + secondLuck;
        if (firstScore == secondScore)
        {
            if (RandomExtension.GetRandomBool())
            {
                firstScore++;
            }
            else
            {
                secondScore++;
            }
        }

        var hasFirstWon = firstScore > secondScore;
        var (winner, loser) = hasFirstWon ? (first, second) : (second, first);
        LastExchange = new VeyrandTournamentExchange
        {
            Type = type,
            Knight1Score = firstScore,
            Knight2Score = secondScore,
            Knight1Luck = firstLuck,
            Knight2Luck = secondLuck,
        };
        if (type != CompetitionTypes.Archery)
        {
            Strike(winner, loser, type, Math.Max(firstScore, secondScore));
        }

        var points = loser.IsDefeated ? 2 : 1;
        if (hasFirstWon)
        {
            matchup.Knight1Wins += points;
        }
        else
        {
            matchup.Knight2Wins += points;
        }

        if (loser.IsDefeated)
        {
            LastExchange.IsLoserUnhorsed = true;
            DecideFate(loser, loser == second);
        }

        return hasFirstWon;
    }

    public int GetBonusFromAspect(ItemAspect knightAspect, ItemAspect otherKnightAspect)
    {
        if (knightAspect == ItemAspect.None || knightAspect == otherKnightAspect)
        {
            return 0;
        }

        return (knightAspect, otherKnightAspect) is (ItemAspect.Dragon, _) or (_, ItemAspect.None)
            or (ItemAspect.Wolf, ItemAspect.Eagle) or (ItemAspect.Eagle, ItemAspect.Lion) or (ItemAspect.Lion, ItemAspect.Wolf) ? 1 : 0;
    }

    private static int GetSkill(VeyrandTournamentKnight knight, CompetitionTypes type) =>
        Math.Min(HighestCountedSkill, knight.GetAttributeForCompetitionType(type))
        + Math.Min(HighestCountedSkill, knight.AttributeAttack + knight.TemporaryAttackBonus);

    /// <summary>The horse counts for the lance, the weapon in the hand for everything else.</summary>
    private int GetEquipmentBonus(VeyrandTournamentKnight knight, VeyrandTournamentKnight other, CompetitionTypes type)
    {
        if (type == CompetitionTypes.Lance)
        {
            return knight.GetHorseLevel();
        }

        var item = knight.GetItemForCompetition(type);
        return (item?.AttackBonus ?? 0) + GetBonusFromAspect(item?.Aspect ?? ItemAspect.None, other.GetItemForCompetition(type)?.Aspect ?? ItemAspect.None);
    }

    private void Strike(VeyrandTournamentKnight winner, VeyrandTournamentKnight loser, CompetitionTypes type, int score)
    {
        var damage = winner.ExecuteAttack(loser, score);
        if (RandomExtension.RollD100() <= GetCriticalChance(winner, type))
        {
            damage = Math.Max(1, damage * 2);
            LastExchange.IsCritical = true;
        }

        LastExchange.Damage = damage;
        loser.TakesDamagesForCompetition(damage);
        Logger.Log(
            $"Knight {winner.GetCompleteName()} attacks {loser.GetCompleteName()} for {damage} damages. HP remaining {loser.CurrentCompetitionHp}");
    }

    private int GetCriticalChance(VeyrandTournamentKnight knight, CompetitionTypes type) => knight.TemporaryCriticalHitBonus + (type == CompetitionTypes.Lance
        ? TournamentsMetadatas.CriticalHitChanceLance
        : TournamentsMetadatas.CriticalHitChance + (knight.GetArmor()?.CriticalBonus ?? 0) + (knight.GetItemForCompetition(type)?.CriticalBonus ?? 0));

    private void DecideFate(VeyrandTournamentKnight loser, bool isSecondKnight)
    {
        if (RandomExtension.RollD100() >= 100 - TournamentsMetadatas.ProbabilityOfDying)
        {
            return;
        }

        loser.HealMax();
        if (isSecondKnight)
        {
            ChangeKnightHealthIfTiedToNpc(loser, HealthOfTheBeaten);
        }
    }
}
