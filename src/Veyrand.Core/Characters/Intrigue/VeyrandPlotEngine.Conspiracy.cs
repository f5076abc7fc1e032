/*
 * Declares the calls through which plots are created, joined, stopped and discovered. The methods
 * that create, join or stop a plot, look for conspirators or work out a threshold throw
 * NotImplementedException, so a caller gets no result from them and the plot passed in stays
 * unchanged. The two discovery methods behave differently: they return at once and leave the
 * player and the plot as they were. Code that calls both kinds must therefore expect an exception
 * from the first and silence from the second.
 */
namespace Veyrand.Core;

/// <content>Starting a plot, winning conspirators, finding plots out and stopping them.</content>
public partial class VeyrandPlotEngine
{
    [OpenBody]
    public VeyrandPlot CreateNewPlotAgainstTarget(VeyrandWorld world, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandPlot.PlotType plotType, bool plotForIndependence, bool canUseMasterOfPlots) => throw new NotImplementedException();

    [OpenBody]
    public bool AskConspiratorToJoinPlot(VeyrandWorld world, VeyrandNpc plotter, VeyrandNpc targetNpc, VeyrandPlot initiatedPlot, VeyrandNpc potentialConspirator, bool canBribe) => throw new NotImplementedException();

    [OpenBody]
    public void NpcJoinsPlot(VeyrandNpc target, VeyrandPlot plot, VeyrandNpc potentialConspirator, VeyrandNpcRelationship relationshipConspiratorWithTarget, VeyrandNpcRelationship relationshipConspiratorWithInitiator) => throw new NotImplementedException();

    [OpenBody]
    public int GetMinOpinionThresholdToJoinPlot(VeyrandNpc plotter, VeyrandNpc potentialConspirator, VeyrandNpc targetNpc, VeyrandPlot plot) => throw new NotImplementedException();

    [OpenBody]
    public int GetMinRelationshipBetweenPlotterAndPotentialConspiratorToJoin(VeyrandNpc initiator, VeyrandNpc potentialConspirator, VeyrandPlot plot) => throw new NotImplementedException();

    [OpenBody]
    public int PlayerTriesToFindConspirators(VeyrandNpc npc, VeyrandPlot plot, bool canBribe) => throw new NotImplementedException();

    [OpenBody]
    public bool AskToStopPlot(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc requester, int bonusProbability) => throw new NotImplementedException();

    [OpenBody]
    public void PlayerTriesToDiscoverNewPlots(VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void PlayerTriesToDiscoverSpecificPlot(VeyrandNpc playerNpc, VeyrandPlot plot, int intrigueRating)
    {
    }
}
