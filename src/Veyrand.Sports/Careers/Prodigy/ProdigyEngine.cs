/*
 * Runs the prodigy's youth from creation to the handover to the coach's basketball team.
 * InitMetadata has to come first, since prices, names and the starting item are read from the
 * metadata. CreateCharacter then makes the one current character, which GetCharacter keeps in
 * memory and loads from its save slot on demand. Training, purchases and new years change that
 * shared object and write it back through SaveProdigy. EndProdigy turns it into a basketball
 * player, clears both the memory and the slot, and saves the season.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.Sports.Careers;

/// <summary>A young talent who grows up by the wall clock and joins the coach's team in the end.</summary>
public partial class ProdigyEngine : SportsEngine<ProdigyEngine>
{
    /// <summary>
    /// Names the save slot for loading, saving and deleting alike; with another value, existing
    /// saves would no longer be found.
    /// </summary>
    private const string PREFS_PRODIGY = "PREFS_PRODIGY";
    private const int SkillsCount = 4;
    private const int TeammatesCount = 3;
    private const int MinutesToTheFirstGame = 5;

    private ProdigyCharacter currentCharacter;

    public ProdigyMetadata ProdigyMetadata { get; private set; }

    public BaseProceduralTextEngine ProceduralTextEngine { get; } = new();

    private ProceduralTextMetadata Words => ProceduralTextEngine.ProceduralTextMetadata;

    /// <summary>
    /// Gives 25 at level 0, 50 at level 1 and 100 at level 3. Higher levels pass 100 here, and
    /// ClipQuantity holds them to 100.
    /// </summary>
    public static int GetMaxSkillLevel(int level) => 25 * level + 25;

    /// <summary>The skills are 0 scoring, 1 rebounding, 2 passing, 3 defence.</summary>
    public static int GetSkillLevel(ProdigyCharacter character, int skillIndex) => skillIndex switch
    {
        0 => character.Skill1,
        1 => character.Skill2,
        2 => character.Skill3,
        _ => character.Skill4,
    };

    /// <summary>
    /// With checkForPlayers, one prodigy in the season or in the farm team rules out another; a
    /// null farm team counts as empty. The profile must also have played a prodigy, god mode must
    /// be off, and a season that can be played in MP mode needs a scenario.
    /// </summary>
    public static bool CanHaveFabulousPlayer(PlayerProfile profile, BasketballSeason season, BasketballMinorTeam minorTeam, bool checkForPlayers)
    {
        if (checkForPlayers && season.GetAllListPlayers().Concat(minorTeam?.ListPlayers ?? []).Any(player => player.IsProdigy))
        {
            return false;
        }

        var config = season.GetSeasonConfig();
        return profile.HasPlayedProdigy && !config.IsGodMode && (!config.CanPlayMpMode || config.ScenarioId.isNotEmpty());
    }

    public void InitMetadata(ProdigyMetadata prodigyMetadata, ProceduralTextMetadata proceduralTextMetadata)
    {
        ProdigyMetadata = prodigyMetadata;
        ProceduralTextEngine.InitMetadata(proceduralTextMetadata);
    }

    /// <summary>Null while no prodigy is growing up.</summary>
    public ProdigyCharacter GetCharacter() => currentCharacter ??= DataContainer.Instance.LoadFromSlot<ProdigyCharacter>(PREFS_PRODIGY);

    /// <summary>
    /// Does nothing without a character in memory, so an existing save is not overwritten with
    /// null.
    /// </summary>
    public void SaveProdigy()
    {
        if (currentCharacter != null)
        {
            DataContainer.Instance.SaveToSlot(PREFS_PRODIGY, currentCharacter);
        }
    }

    public void ImportGameSave(ProdigyCharacter character)
    {
        currentCharacter = character;
        SaveProdigy();
    }

    /// <summary>
    /// Forgets only the copy in memory. The slot stays, so the next GetCharacter loads the last
    /// save again.
    /// </summary>
    public override void RestartGame() => currentCharacter = null;

    public void CreateCharacter(int position, string firstName, string lastName)
    {
        currentCharacter = new ProdigyCharacter
        {
            Position = position,
            FirstName = firstName,
            Name = lastName,
            University = ProdigyMetadata.HighSchoolName,
            ListOwnedItemsId = [ProdigyMetadata.InitialItemId],
            ListEquipedItems = [ProdigyMetadata.InitialItemId],
            NextGameTime = SportsClock.Now.AddMinutes(MinutesToTheFirstGame),
        };
        // The first scoring point is charged like a trained one, at the price for going from level
        // 1 to level 2.
        currentCharacter.ImproveSkill1(1);
        currentCharacter.AddSkillPoints(-GetNextSkillLevelPrice(1));
        // Reads the character through GetCharacter, so currentCharacter must be set by now, or the
        // names would go to a saved one. Level 0 asks for the best friend and the coach as well.
        GeneratePlayerEntourage(0);
        GenerateShopItems();
    }

    /// <summary>
    /// Reads the curve at the level to be reached, as a share of 100: from level 24 it is read at
    /// 0.25. A curve value of 0.5 there gives a price of 500; fractions are dropped.
    /// </summary>
    public int GetNextSkillLevelPrice(int currentLevel) => (int)(1000 * ProdigyMetadata.SkillPricesCurve.Evaluate((currentLevel + 1) / 100f));

    public int GetUpgradePrice(int skillIndex, int quantity, int level)
    {
        // Adds up the price of each step: from 10 with a quantity of 3, it sums the steps to 11,
        // 12 and 13. At the cap the range is empty and the price is 0.
        var current = GetSkillLevel(GetCharacter(), skillIndex);
        return Enumerable.Range(current, ClipQuantity(current, quantity, level)).Sum(GetNextSkillLevelPrice);
    }

    /// <summary>False when the skill points are short.</summary>
    public bool TrainPlayer(ProdigyCharacter character, int skillIndex, int quantity)
    {
        // The price has to be worked out before the skill rises, because it depends on the current
        // level.
        var price = GetUpgradePrice(skillIndex, quantity, character.Level);
        if (character.SkillPoints < price)
        {
            return false;
        }

        character.AddSkillPoints(-price);
        // Clips the quantity by the same rule as the price, so the levels given are the levels
        // paid for.
        ImproveSkill(character, skillIndex, ClipQuantity(GetSkillLevel(character, skillIndex), quantity, character.Level));
        SaveProdigy();
        return true;
    }

    /// <summary>Turns prodigy points into skill points; false when they are short.</summary>
    public bool DoTraining(int index) =>
        Buy(ProdigyMetadata.ListTrainingPrices[index], character => character.AddSkillPoints(ProdigyMetadata.ListTrainingSkillsPoints[index]));

    public void ApplyEventRewards(ProdigyRandomEvent randomEvent, ProdigyRandomEventChoice choice) =>
        choice.ListRewards.ForEach(reward => reward.ApplyTo(GetCharacter()));

    public void GeneratePlayerEntourage(int newLevel)
    {
        var character = GetCharacter();
        // Best friend and coach are drawn only here at level 0, so they last through later years
        // until OnUniversityPicked replaces the coach.
        if (newLevel == 0)
        {
            character.EntourageBestFriend = Words.ListFirstNamesMale.GenerateText();
            character.EntourageCoachName = Words.ListLastNames.GenerateText();
        }

        // An adult prodigy gets a new name here each time until LoveLevel leaves 0; from then on
        // the name is kept.
        if (character.LoveLevel == 0 && LoveRule.IsAdult(character.Age))
        {
            character.EntourageGirlfriend = Words.ListFirstNamesFemale.GenerateText();
        }

        character.ListEntourageTeammates = [.. Enumerable.Range(0, TeammatesCount).Select(_ => Words.ListFirstNamesMale.GenerateText())];
    }

    public void StartNextYear()
    {
        var character = GetCharacter();
        character.GamesPlayedThisSeason = 0;
        character.LastGameResult = null;
        character.ResetSeasonStats();
        // Raises the level before the call, so a prodigy leaving level 0 passes 1 and keeps his
        // best friend and coach. The higher level also lifts the skill cap, here from 25 to 50.
        GeneratePlayerEntourage(++character.Level);
        SaveProdigy();
    }

    public void OnUniversityPicked(UniversityMetadata university, string coachName)
    {
        GetCharacter().University = university.Name;
        GetCharacter().EntourageCoachName = coachName;
        SaveProdigy();
    }

    /// <summary>The prodigy has grown up; answers the player that he has become.</summary>
    public BasketballPlayer EndProdigy(BasketballTeam coachTeam, PlayerProfile playerProfile)
    {
        var character = GetCharacter();
        // Builds the bonuses of the items into the skills for good, before SetStatsFromProdigy
        // reads the character.
        for (var skill = 0; skill < SkillsCount; skill++)
        {
            ImproveSkill(character, skill, GetItemsBonus(character, skill));
        }

        var player = BasketballPlayer.GeneratePlayer(character.Name, character.Position, SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ELITE_LEVEL_COEFF);
        player.FirstName = character.FirstName;
        player.age = 21;
        player.potential = 5;
        // A tenth of the prodigy's popularity carries over, at most 5: 40 gives 4, and 80 still
        // gives 5.
        player.AddPopularity(Math.Min(5, character.Popularity / 10));
        // Takes the gender of the team's first player, so the team must have at least one.
        player.Gender = coachTeam.ListPlayers[0].Gender;
        player.CalculateBaseStats();
        // Runs after CalculateBaseStats, so the prodigy's values win wherever both set the same
        // stat.
        player.SetStatsFromProdigy(character);
        player.currentContract = CareerContract.ForTwoSeasons();
        coachTeam.AddNewPlayer(player, reorganizePitchingStaff: false);
        playerProfile.OnProdigyReceived();

        // Memory and slot must both be cleared: GetCharacter would otherwise return the old
        // prodigy or load him again.
        currentCharacter = null;
        DataContainer.Instance.DeleteFromSlot(PREFS_PRODIGY);

        // The season too, or a restart would find neither the youth nor the player.
        DravikEngine.SaveSeasonAndPlayer(BasketballDataContainer.Instance.GetSeason(), saveGameDays: false);
        return player;
    }

    /// <summary>
    /// Limits a rise to the room under the cap: from 48 at level 1 the cap is 50, so a quantity of
    /// 5 becomes 2. A skill already above the cap gives 0, not a negative number.
    /// </summary>
    private static int ClipQuantity(int current, int quantity, int level) => Math.Max(0, Math.Min(quantity, Math.Min(100, GetMaxSkillLevel(level)) - current));

    private static void ImproveSkill(ProdigyCharacter character, int skillIndex, int bonus)
    {
        // The order must match GetSkillLevel, or one skill would be priced and another raised. An
        // index outside 0 to 3 throws.
        Action<int>[] skills = [character.ImproveSkill1, character.ImproveSkill2, character.ImproveSkill3, character.ImproveSkill4];
        skills[skillIndex](bonus);
    }

    /// <summary>
    /// Checks the balance first, so a refusal changes nothing. The save comes after the delivery
    /// and covers both the payment and the goods.
    /// </summary>
    private bool Buy(int price, Action<ProdigyCharacter> deliver)
    {
        var character = GetCharacter();
        if (character.ProdigyPoints < price)
        {
            return false;
        }

        character.AddProdigyPoints(-price);
        deliver(character);
        SaveProdigy();
        return true;
    }
}
