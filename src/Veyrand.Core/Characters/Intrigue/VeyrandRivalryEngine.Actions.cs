/*
 * Declares the moves of a rival against the player, who is passed to each method as playerNpc. The
 * methods that return nothing leave the world, the characters and the plot as they were.
 * GetTargetFamilyMember answers null, so a caller has to check its result before using it as a
 * target.
 */
namespace Veyrand.Core;

/// <content>What the rival does.</content>
public partial class VeyrandRivalryEngine
{
    [OpenBody]
    public void GenerateNewRival(VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public void RivalTakesAction(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public void RivalSpreadRumors(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public void RivalTriesToSwayBrother(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public void RivalPlotAgainstFamilyMember(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public void RivalTriesToJoinPlot(VeyrandNpc playerNpc, VeyrandNpc rivalNpc, VeyrandPlot targettingPlot)
    {
    }

    [OpenBody]
    public void PlayerTriesToDetectRival(VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public void TriggerRivalAdventureEvent(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
    }

    [OpenBody]
    public VeyrandNpc GetTargetFamilyMember(VeyrandNpc playerNpc) => null;
}
