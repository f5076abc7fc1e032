using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Foundation;

/// <summary>The card of a saved game in the load-game list: kingdom, ruler, date and difficulty.</summary>
[Stored]
public class GameSaveMetadata
{
    public string GameId { get; set; }

    public string ScenarioId { get; set; }

    public int CurrentDayIndex;
    public string DateLabel;
    public string KingdomName;
    public string KingdomColor;
    public string KingdomForegroundColor;
    public string KingdomForegroundBorderColor;
    public int KingdomBlazonIndex;
    public int KingdomBlazonForegroundIndex;
    public string RulerName;
    public bool IsIronMandeMode;
    public bool IsPeacefulMode;
    public bool ShouldForceWomenRule;
    public string HistoricalTemplateId;
    public double LastModificationDate;

    public SaveSettings.SaveDifficulty DifficultyAtCreation { get; set; }

    public SaveSettings.SaveDifficulty CurrentDifficulty { get; set; }

    public GameSaveMetadata()
    {
    }

    public GameSaveMetadata(string gameId, string scenarioId, SaveSettings.SaveDifficulty difficulty, NewGameSaveConfig saveConfig)
    {
        GameId = gameId;
        ScenarioId = scenarioId;
        DifficultyAtCreation = difficulty;
        CurrentDifficulty = difficulty;
        if (saveConfig != null)
        {
            IsIronMandeMode = saveConfig.IsIronMan;
            IsPeacefulMode = saveConfig.IsPeacefulMode;
            ShouldForceWomenRule = saveConfig.CanWomenRule;
            HistoricalTemplateId = saveConfig.HistoricalTemplateId;
        }
    }

    /// <summary>The kingdom is stored in English and told in the language that the player reads now.</summary>
    public string GetKingdomName() => Glossary.Translate(KingdomName);

    /// <summary>The date of the last save in the language that the player reads now, which need not be the one it was saved in.</summary>
    public string GetDate() => DateLabel == null ? null : VeyrandWorld.TellDate(CurrentDayIndex, DateLabel[(DateLabel.LastIndexOf(' ') + 1)..]);

    public void UpdateWithGameData(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc playerNpc, SaveSettings saveSettings)
    {
        KingdomName = Glossary.ToEnglish(kingdom.Name);
        KingdomColor = kingdom.Color;
        KingdomForegroundColor = kingdom.ForegroundColor;
        KingdomForegroundBorderColor = kingdom.ForegroundBorderColor;
        KingdomBlazonIndex = kingdom.BlazonIndex;
        KingdomBlazonForegroundIndex = kingdom.BlazonForegroundIndex;
        RulerName = playerNpc.GetDisplayName(false, false, false);
        CurrentDifficulty = saveSettings.Difficulty;
    }
}
