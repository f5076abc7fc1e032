namespace Veyrand.Core;

/// <content>A plot strikes: a war for a title or an attempt on a life.</content>
public partial class VeyrandPlotEngine
{
    [OpenBody]
    public void ExecuteClaimPlot(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target, bool isForced) => throw new NotImplementedException();

    [OpenBody]
    public void ExecuteAssassinationPlot(int currentDay, VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc targetNpc, VeyrandWorld world) => throw new NotImplementedException();

    [OpenBody]
    public void OnAssassinationPlotRevealed(VeyrandNpc initiator, VeyrandNpc target, List<VeyrandNpc> listInvolvedCharacters) => throw new NotImplementedException();
}
