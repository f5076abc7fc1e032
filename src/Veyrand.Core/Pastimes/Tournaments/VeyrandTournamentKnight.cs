using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A knight who fights in tournaments: a character of his own, or one of the realm under his helmet.</summary>
public partial class VeyrandTournamentKnight : VeyrandNpc
{
    public const int MAX_LEVEL = 5;
    public const int HOF_WINNING_THRESHOLD = 5;

    private const int StartingElo = 1200;
    private const int HighestElo = 2500;

    public int AttributeAttack { get; set; }

    public int AttributeDefense { get; set; }

    public int AttributeVitality { get; set; }

    public int WeaponLance { get; set; }

    public int WeaponSword { get; set; }

    public int WeaponAxe { get; set; }

    public int WeaponArchery { get; set; }

    public string TiedNpcId { get; set; }

    public int Level { get; set; } = 1;

    public int Xp { get; set; }

    public int SkillPointsToSpend { get; set; }

    public bool CanBeTrained { get; set; }

    public bool CanPlayInTournament { get; set; } = true;

    public int CurrentCompetitionHp { get; set; }

    public int SupportLevelHorse { get; set; }

    public VeyrandHorse SpecialHorse { get; set; }

    public int SupportLevelMedical { get; set; }

    public int StatsHealedByDoctor { get; set; }

    public int StatsCompetitionEntered { get; set; }

    public int StatsCompetitionWon { get; set; }

    public int StatsLanceGame { get; set; }

    public int StatsLanceGameWon { get; set; }

    public int StatsSwordGame { get; set; }

    public int StatsSwordGameWon { get; set; }

    public int StatsAxeGame { get; set; }

    public int StatsAxeGameWon { get; set; }

    public int StatsArcheryGame { get; set; }

    public int StatsArcheryGameWon { get; set; }

    public int CandidacyPrice { get; set; }

    public string CandidacyText { get; set; }

    public int TemporaryAttackBonus { get; set; }

    public int TemporaryDefenseBonus { get; set; }

    public int TemporaryHealthBonus { get; set; }

    public int TemporaryCriticalHitBonus { get; set; }

    public bool IsHof { get; set; }

    public string currentItemSword;
    public string currentItemBow;
    public string currentItemAxe;
    public string currentItemArmor;
    public List<string> listOwnedItems = [];
    public int elo = StartingElo;

    public bool IsDefeated => CurrentCompetitionHp < 1;

    public bool IsTiedToNpc => !string.IsNullOrEmpty(TiedNpcId);

    public bool CanUpgradeLevelHorse => SpecialHorse == null && SupportLevelHorse + 1 < Level;

    public bool CanUpgradeLevelMedical => SupportLevelMedical + 1 < Level;

    public override string GetCompleteName() => TranslationService.Instance.GetString("tournaments_knight_prefix") + " " + base.GetCompleteName();

    public string GetTitles() => "";

    public void TieToNpc(VeyrandNpc npc)
    {
        TiedNpcId = npc.Id;
        IsPlayer = npc.IsPlayer;
        Age = npc.Age;
        FirstName = npc.FirstName;
        Name = npc.Name;
        Avatar = npc.Avatar;
        CanPlayInTournament = false;
    }

    public void AttachHorse(VeyrandHorse horse)
    {
        SpecialHorse = horse;
        SupportLevelHorse = 0;
    }

    public int GetHorseLevel() => SpecialHorse?.Level ?? SupportLevelHorse;

    public void SetCandidacy(string text, int minPrice, int maxPrice)
    {
        CandidacyText = text;
        CandidacyPrice = RandomExtension.NextInt(minPrice, maxPrice);
    }

    public void OnHiredByPlayer()
    {
        WeaponLance += WeaponLance <= 8 ? 1 : 0;
        WeaponSword += WeaponSword <= 8 ? 1 : 0;
        WeaponAxe += WeaponAxe <= 8 ? 1 : 0;
        WeaponArchery += WeaponArchery <= 8 ? 1 : 0;
        SupportLevelHorse = 0;
        SupportLevelMedical = 0;
        ChangeAiGold(-Gold);
        listOwnedItems = [];
        currentItemSword = currentItemBow = currentItemAxe = currentItemArmor = null;
        if (Level == 1)
        {
            Xp = 0;
        }
    }

    public void ChangeAiGold(int bonus) => ChangeGold(bonus, null);

    public void EarnPassiveIncomeForItems() => ChangeAiGold(RandomExtension.NextInt(25, 60));

    public override bool Equals(object obj) => obj is VeyrandTournamentKnight other && other.Id == Id;

    public override int GetHashCode() => Id?.GetHashCode(StringComparison.Ordinal) ?? 0;
}
