/*
 * Hands a dead lord's hero on to the heir. OnNpcDied looks up the hero by the lord who hired him
 * and gives him the heir's id as that of his new ruler.
 */
namespace Veyrand.Core;

/// <content>Hiring, stealing and training heroes; legends that enter the game.</content>
public partial class VeyrandHeroEngine
{
    [OpenBody]
    public void LordSearchesForHero(VeyrandNpc lord)
    {
    }

    [OpenBody]
    public void LordHiresHero(VeyrandNpc lord, VeyrandHero heroToHire, bool isStealing) => throw new NotImplementedException();

    [OpenBody]
    public void OnLordStealAttemptFailed(VeyrandHero hero) => throw new NotImplementedException();

    [OpenBody]
    public void DoHeroAnnualTraining(VeyrandHero hero)
    {
    }

    [OpenBody]
    public bool CheckLordWantsToTrainHero(VeyrandHero hero) => false;

    [OpenBody]
    public void ApplyHeroTraining(VeyrandHero hero, VeyrandNpc lord) => throw new NotImplementedException();

    [OpenBody]
    public void FinishHeroTraining(VeyrandWorld world, VeyrandHero hero, VeyrandNpc lord) => throw new NotImplementedException();

    [OpenBody]
    public VeyrandNpc CreateNpcFromHero(VeyrandHero hero, VeyrandNpc lord) => throw new NotImplementedException();

    [OpenBody]
    public void UnlockPerk(VeyrandNpc playerNpc, VeyrandHeroSchoolPerk perk) => throw new NotImplementedException();

    [OpenBody]
    public VeyrandNpc CreateNpcFromLegend(VeyrandWorld world, VeyrandLegendMetadata legendMetadata, VeyrandNpc currentPlayerNpc, bool addAsCourtisan, VeyrandLegendMetadataSkin selectedSkin) => throw new NotImplementedException();

    /// <summary>The hero of a dead lord serves the one who inherits.</summary>
    public void OnNpcDied(VeyrandNpc npc, VeyrandNpc newTitleHolder)
    {
        // When nobody inherits, the hero is left untouched here and his ruler does not change.
        if (newTitleHolder != null)
        {
            // The search goes by the dead lord, so it has to happen while the hero is still bound
            // to him. A lord without a hero yields null, and the call is skipped.
            GetHeroHiredByLord(npc)?.SetNewRuler(newTitleHolder.Id);
        }
    }
}
