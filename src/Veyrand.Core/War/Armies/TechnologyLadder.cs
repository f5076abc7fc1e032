using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>Technologies that build on one another: a step counts only when the one before it is known.</summary>
internal static class TechnologyLadder
{
    public static int CountSteps(VeyrandKingdomTechnologies technologies, params VeyrandTechnology.TechnologySubtype[] steps)
    {
        var count = 0;
        while (count < steps.Length && VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(technologies, steps[count]))
        {
            count++;
        }

        return count;
    }
}
