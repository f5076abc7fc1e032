namespace Veyrand.Core.Foundation;

/// <summary>The player's choices for this device: sound, map handling, language and battery.</summary>
[Stored]
public class GameSettings
{
    public bool HasSoundEnabled { get; set; }

    public bool IsMapDragEnabled { get; set; }

    public bool HasTranslationsEnabled { get; set; }

    public bool IsMapButtonEnabled { get; set; } = true;

    public bool IsSacredCurDisplayed { get; set; }

    public bool IsTacticalBattleAlwaysEnabled { get; set; } = true;

    public bool IsBatterySavingModeEnabled { get; set; }

    public bool IsWarAttritionAlwaysEnabled { get; set; } = true;

    /// <summary>The speed that the player chose last, as the game driver numbers them.</summary>
    public int GameSpeed { get; set; }
}
