using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <content>Fighting in a competition.</content>
public partial class VeyrandTournamentKnight
{
    public int GetMaxHpForCompetition() => 2 * AttributeVitality + 1;

    public void PrepareForCompetition()
    {
        HealMax();
        TemporaryAttackBonus = TemporaryDefenseBonus = TemporaryHealthBonus = TemporaryCriticalHitBonus = 0;
    }

    public void HealMax() => CurrentCompetitionHp = GetMaxHpForCompetition();

    public int GetAttributeForCompetitionType(VeyrandCompetitionMetadata.CompetitionTypes type) => type switch
    {
        VeyrandCompetitionMetadata.CompetitionTypes.Sword => WeaponSword,
        VeyrandCompetitionMetadata.CompetitionTypes.Axe => WeaponAxe,
        VeyrandCompetitionMetadata.CompetitionTypes.Archery => WeaponArchery,
        _ => WeaponLance,
    };

    /// <summary>The damage that an attack roll does to a defender.</summary>
    public int ExecuteAttack(VeyrandTournamentKnight defender, int attackRoll)
    {
        var defenseScore = 2 * (defender.AttributeDefense + (defender.GetArmor()?.DefenseBonus ?? 0) + defender.TemporaryDefenseBonus) + 5;
        Logger.Log($"Attack roll: {attackRoll}, Defense score: {defenseScore}, diff: {attackRoll - defenseScore}");
        return Math.Max(0, (attackRoll - defenseScore) / 2);
    }

    public void TakesDamagesForCompetition(int damages) => CurrentCompetitionHp = Math.Max(0, CurrentCompetitionHp - damages);

    public void ApplyTemporaryBonus(VeyrandTournamentPreActivityMetadata.TournamentActivityType bonusType, int bonus)
    {
        switch (bonusType)
        {
            case VeyrandTournamentPreActivityMetadata.TournamentActivityType.Attack:
                TemporaryAttackBonus += bonus;
                break;
            case VeyrandTournamentPreActivityMetadata.TournamentActivityType.Defense:
                TemporaryDefenseBonus += bonus;
                break;
            case VeyrandTournamentPreActivityMetadata.TournamentActivityType.Critical:
                TemporaryCriticalHitBonus += bonus;
                break;
            case VeyrandTournamentPreActivityMetadata.TournamentActivityType.Health:
                CurrentCompetitionHp += bonus;
                break;
        }
    }

    public void OnMatchupFinished(
        VeyrandTournamentsMetadatas metadatas, VeyrandCompetitionMetadata.CompetitionTypes competitionType, bool hasWon, int eloChange)
    {
        CountMatchup(competitionType, hasWon ? 1 : 0);
        AddXp(metadatas, metadatas.XpPerMatchup + (hasWon ? metadatas.ExtraXpForMatchupWin : 0));
        var fullHp = GetMaxHpForCompetition();
        if (competitionType != VeyrandCompetitionMetadata.CompetitionTypes.Archery
            && SupportLevelMedical >= 1
            && ((hasWon && CurrentCompetitionHp < fullHp) || CurrentCompetitionHp == 0))
        {
            StatsHealedByDoctor++;
        }

        CurrentCompetitionHp = Math.Min(fullHp, CurrentCompetitionHp + SupportLevelMedical);
        ChangeElo(eloChange);
    }

    public void OnCompetitionOver(bool isChampion)
    {
        StatsCompetitionEntered++;
        if (isChampion && ++StatsCompetitionWon >= HOF_WINNING_THRESHOLD)
        {
            IsHof = true;
        }
    }

    private void CountMatchup(VeyrandCompetitionMetadata.CompetitionTypes competitionType, int won)
    {
        switch (competitionType)
        {
            case VeyrandCompetitionMetadata.CompetitionTypes.Sword:
                StatsSwordGame++;
                StatsSwordGameWon += won;
                break;
            case VeyrandCompetitionMetadata.CompetitionTypes.Axe:
                StatsAxeGame++;
                StatsAxeGameWon += won;
                break;
            case VeyrandCompetitionMetadata.CompetitionTypes.Archery:
                StatsArcheryGame++;
                StatsArcheryGameWon += won;
                break;
            default:
                StatsLanceGame++;
                StatsLanceGameWon += won;
                break;
        }
    }
}
