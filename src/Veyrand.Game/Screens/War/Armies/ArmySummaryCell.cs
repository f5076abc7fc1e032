using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.War;

/// <summary>The soldiers that one title brings.</summary>
public sealed class ArmySummaryCell : OrvantaComponent
{
    private const string KingArmySprite = "rank-king";
    private const string DukeArmySprite = "rank-duke";
    private const string CountArmySprite = "rank-count";

    public Button CellButton;
    public Picture ArmyIcon;
    public RichLabel OriginLabel;
    public Figure TroopsNumberLabel;

    /// <summary>Shows the title and answers how many units it brings.</summary>
    public int SetJob(VeyrandNpc npc, VeyrandNpcJob job, VeyrandWorld world)
    {
        var (sprite, troops) = job.Type switch
        {
            JobType.Count => (CountArmySprite, world.GetCountyById(job.ProvinceId, job.CountyId)?.GetLevySize() ?? 0),
            JobType.Duke => (DukeArmySprite, world.GetProvinceById(job.ProvinceId)?.Size ?? 0),
            JobType.King => (KingArmySprite, npc.GetPlayerArmy()?.GetArmySize() ?? 0),
            _ => (null, 0),
        };
        ArmyIcon.Sprite = sprite;
        OriginLabel.Text = RichText.Escape(job.GetLabel(npc, world, false));
        TroopsNumberLabel.Text = troops.ToString("N0", CultureInfo.CurrentCulture);
        return troops;
    }
}
