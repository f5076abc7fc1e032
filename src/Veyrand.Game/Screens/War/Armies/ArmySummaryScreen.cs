using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.War;

/// <summary>Who would come if the player called: the soldiers that each of his titles brings.</summary>
public sealed class ArmySummaryScreen : AbstractPlayerScreen
{
    private VeyrandNpc playerNpc;
    private RowList rows;

    public Figure ArmySummaryLabel;
    public RichLabel RealmLabel;
    public Container Content;
    public UiTemplate ArmyCellTemplate;

    public static string GetScreenLink() => "Zized/ArmySummary";

    public override string GetScreenNameForAnalytics() => "SCREEN_ARMY_SUMMARY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    protected override void OnCreated() => rows = new RowList(this, Content);

    private void UpdateUi()
    {
        playerNpc = GetPlayerNpc(false);
        rows.Begin();
        var total = playerNpc.GetListRulingJobs().OrderByDescending(job => job.Type).ToList().Sum(AddArmyJobCell);
        rows.End();
        ArmySummaryLabel.Text = GetString("army_summary", total);
        RealmLabel.Visible = playerNpc.GetHighestJob() is { Type: JobType.King, IsRuling: true };
        RealmLabel.Text = GetString(
            "army_summary_realm", VeyrandZizedEngine.Instance.GetKingdomApproximateArmySize(playerNpc, playerNpc.CurrentKingdomId, false));
    }

    private int AddArmyJobCell(VeyrandNpcJob job)
    {
        var cell = rows.Add<ArmySummaryCell>(ArmyCellTemplate);
        cell.CellButton.Enabled = job.Type < JobType.King;
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnJobClick(job);
        return cell.SetJob(playerNpc, job, GetWorld());
    }

    private void OnJobClick(VeyrandNpcJob job)
    {
        if (job.Type == JobType.Count)
        {
            SeeCountyDetails(job.KingdomId, job.ProvinceId, job.CountyId);
        }
        else if (job.Type == JobType.Duke)
        {
            SeeProvinceCountiesDetails(job.ProvinceId);
        }
    }
}
