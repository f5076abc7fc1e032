using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <content>How much patience the lords have with a player who is king.</content>
public partial class VeyrandPlotEngine
{
    /// <summary>A young reign is left in peace: nobody inside the realm rises against it.</summary>
    public bool IsReignOfPlayerYoung()
    {
        var years = metadatas.QuietYearsOfPlayerKing[(int)GetDifficulty()];
        if (GetWorld().GetScenarioConfig().IsTutorialEnabled)
        {
            years = Math.Max(years, metadatas.QuietYearsOfPupilKing);
        }

        return GetWorld().CurrenDayIndex < years * 365;
    }

    /// <summary>The average opinion of the dukes below which they take up arms against the player.</summary>
    public int GetMoodForRevoltAgainstPlayerKing() => metadatas.MoodForRevoltAgainstPlayerKing[(int)GetDifficulty()];

    /// <summary>In percent of what the dukes find too much in the chest of any other king.</summary>
    public int GetPercentOfGoldGrantedToPlayerKing() => metadatas.PercentOfGoldGrantedToPlayerKing[(int)GetDifficulty()];

    /// <summary>Only some lords dare to plot against a player who is king; the others think of something else for a while.</summary>
    private bool ShrinksFromPlayerKing(VeyrandNpc plotter, VeyrandNpc target)
    {
        if (!target.IsPlayer
            || target.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true }
            || (!IsReignOfPlayerYoung() && RandomExtension.RollD100() <= metadatas.PercentOfPlotsAgainstPlayerKing[(int)GetDifficulty()]))
        {
            return false;
        }

        plotter.StartPlot(metadatas.WeeksUntilNextTemptation);
        return true;
    }
}
