using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The voyages that the guild could send out, and those at sea.</summary>
public sealed class ExpeditionsListScreen : AbstractPlayerScreen
{
    public VerticalStackPanel Content;
    public Chip SkillPointsChip;

    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    public static string GetScreenLink() => "Expeditions/ExpeditionsList";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override void OnGameloopUpdate() => UpdateUi();

    /// <summary>An offer is fitted out, a letter is read; a ship between two letters is left alone.</summary>
    public void OnExpeditionClick(VeyrandExpedition expedition)
    {
        Logger.Log(string.Create(CultureInfo.InvariantCulture, $"Expedition {expedition.Id} has started: {expedition.HasStarted}"));
        if (expedition.HasChoiceToMake)
        {
            NavigateToScreen(ExpeditionStoryScreen.GetScreenLink(), new ExpeditionDetailsArg(expedition.Id));
        }
        else if (!expedition.HasStarted)
        {
            if (GetStartRefusal() is { } refusal)
            {
                Toast(refusal);
            }
            else
            {
                NavigateToScreen(ExpeditionStartScreen.GetScreenLink(), new ExpeditionDetailsArg(expedition.Id));
            }
        }
    }

    public void OnSkillsClick() => NavigateToScreen(ExpeditionSkillsScreen.GetScreenLink());

    private void UpdateUi()
    {
        SkillPointsChip.Text = Engine.GetAvailableSkillPoints().ToString(CultureInfo.CurrentCulture);
        SkillPointsChip.Visible = Engine.GetAvailableSkillPoints() > 0;
        var rows = new RowList(this, Content);
        foreach (var expedition in Engine.GetAvailableListExpeditions(false))
        {
            AddExpeditionCell(rows, expedition);
        }

        rows.End();
    }

    private void AddExpeditionCell(RowList rows, VeyrandExpedition expedition)
    {
        var cell = rows.Add<ExpeditionCell>(null);
        cell.SetExpedition(expedition, () => OnExpeditionClick(expedition));
        cell.CellButton.Refusal = expedition.HasChoiceToMake || expedition.HasStarted ? null : GetStartRefusal();
    }

    /// <summary>Why no further ship can put to sea; null when one can.</summary>
    private string GetStartRefusal() => Engine.HasAvailableExpeditionSpot(GetWorld(), GetKingdomById(GetPlayerNpc(false).CurrentKingdomId))
        ? null
        : GetString("expeditions_limit_guild_hall", Engine.ExpeditionsMetadatas.MinGuildHallLevelForSecondExpedition);
}
