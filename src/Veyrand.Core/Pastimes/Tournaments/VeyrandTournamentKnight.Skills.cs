using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <content>Attributes, experience and support.</content>
public partial class VeyrandTournamentKnight
{
    /// <summary>Draws the knight's attributes; one made from a character takes after his skill in war.</summary>
    public void GenerateAttributes(VeyrandNpc optionalNpc = null)
    {
        AttributeAttack = GenerateAttribute();
        AttributeDefense = GenerateAttribute();
        AttributeVitality = GenerateAttribute();
        if (optionalNpc != null)
        {
            AttributeAttack = Math.Clamp(optionalNpc.AttributeWar + RandomExtension.NextInt(-1, 1), 1, 7);
            AttributeDefense = Math.Clamp(optionalNpc.AttributeWar + RandomExtension.NextInt(-1, 1), 1, 7);
            AttributeVitality = Math.Max(7, AttributeVitality);
        }

        WeaponLance = GenerateAttribute();
        WeaponSword = GenerateAttribute();
        WeaponAxe = GenerateAttribute();
        WeaponArchery = GenerateAttribute();
    }

    public int GenerateAttribute() => Math.Max(1, RandomExtension.RollGaussianD100() / 10 - 2);

    public void AddXp(VeyrandTournamentsMetadatas metadatas, int bonus)
    {
        Xp += bonus;
        if (Level >= MAX_LEVEL || Xp < GetXpRequiredForNextLevel(metadatas))
        {
            return;
        }

        Level++;
        SkillPointsToSpend++;
        if (!IsPlayer)
        {
            AiSpendSkillPoint();
        }
        else if (Level == MAX_LEVEL)
        {
            VeyrandGameEngine.Instance.UnlockAchievement("08DDCB8");
        }
    }

    public int GetXpRequiredForNextLevel(VeyrandTournamentsMetadatas metadatas) => GetXpRequiredForLevel(metadatas, Level);

    public int GetXpRequiredForLevel(VeyrandTournamentsMetadatas metadatas, int level) => level * metadatas.XpRequiredPerLevel;

    public void SpendSkillPoint(int index)
    {
        if (SkillPointsToSpend < 1)
        {
            return;
        }

        SkillPointsToSpend--;
        switch (index)
        {
            case 1:
                AttributeDefense++;
                break;
            case 2:
                AttributeVitality++;
                break;
            case 3:
                WeaponLance++;
                break;
            case 4:
                WeaponSword++;
                break;
            case 5:
                WeaponAxe++;
                break;
            case 6:
                WeaponArchery++;
                break;
            default:
                AttributeAttack++;
                break;
        }
    }

    public void AiSpendSkillPoint()
    {
        SpendSkillPoint(RandomExtension.NextInt(0, 6));
        SupportLevelHorse++;
        SupportLevelMedical++;
    }

    public void MakeReadyForTraining()
    {
        if (Level <= 2)
        {
            CanBeTrained = true;
        }
    }

    public void Train(VeyrandTournamentsMetadatas metadatas, int xpBonus)
    {
        CanBeTrained = false;
        AddXp(metadatas, xpBonus);
    }

    public void UpgradeSupportHorse() => SupportLevelHorse += SupportLevelHorse <= 4 ? 1 : 0;

    public void UpgradeSupportDoctor() => SupportLevelMedical += SupportLevelMedical <= 4 ? 1 : 0;

    public void ChangeElo(int eloChange) => elo = Math.Min(HighestElo, elo + eloChange);

    /// <summary>The rating; one that fell below 100 starts anew.</summary>
    public int GetElo()
    {
        if (elo <= 99)
        {
            elo = StartingElo;
        }

        return elo;
    }
}
