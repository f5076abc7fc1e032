/*
 * Gives plots the help of a master of schemes, and holds the entry points for plots by computer
 * characters and the player's heirs. AddAiMasterOfPlot is the paid way in: it calls HirePlotMaster
 * for the bonus and then charges the buyer. The entry points marked OpenBody return without
 * changing anything.
 */
namespace Veyrand.Core;

/// <content>The plots of computer characters and of the player's heirs.</content>
public partial class VeyrandPlotEngine
{
    [OpenBody]
    public void PlotToChangeRuler(VeyrandWorld world, VeyrandNpc npc)
    {
    }

    /// <summary>A master of schemes adds a tenth of the plot's difficulty.</summary>
    public void HirePlotMaster(VeyrandPlot plot) => plot.AddPlotBonus(plot.GetDifficultyLevel() / 10);

    /// <summary>
    /// The bonus and the price are separate steps, and HirePlotMaster alone takes no gold. Code
    /// that charges in another way can call it directly without the buyer paying twice.
    /// </summary>
    public void AddAiMasterOfPlot(VeyrandNpc plotterBuyer, VeyrandPlot plot)
    {
        HirePlotMaster(plot);
        plotterBuyer.ChangeGold(-MASTER_PLOTS_COST, null);
    }

    [OpenBody]
    public void AiTriesToHireAssassin(VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandPlot newPlot)
    {
    }

    [OpenBody]
    public void PlotAgainstPlayerIfRelevant(VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void CreateAutoPlotAgainstPlayer(VeyrandNpc playerNpc, VeyrandNpc plottingNpc)
    {
    }

    [OpenBody]
    public void BrothersMightPlotForPower(VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void LoneChildTriesToPlotAgainstFather(VeyrandNpc playerNpc, VeyrandNpc heirNpc)
    {
    }

    [OpenBody]
    public void BrothersPlotAgainstEachOthers(List<VeyrandNpc> listEligibleChildren)
    {
    }

    [OpenBody]
    public void AiLordTakesRevengeAgainstPlotter(VeyrandNpc targetNpc, VeyrandPlot plot)
    {
    }
}
