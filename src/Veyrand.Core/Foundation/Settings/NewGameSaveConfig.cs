namespace Veyrand.Core.Foundation;

/// <summary>What the player chose on the new-game screen.</summary>
public class NewGameSaveConfig
{
    public bool IsIronMan;
    public bool IsPeacefulMode;
    public bool CanWomenRule;
    public string HistoricalTemplateId;
}
