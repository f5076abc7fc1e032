using Veyrand.Core.Characters;

namespace Veyrand.Core.War;

/// <summary>Who would fight in a war that has not begun, and between which figures the strength of each side lies.</summary>
public sealed record WarForecast(List<VeyrandNpc> Attackers, List<VeyrandNpc> Defenders, (int Low, int High) Own, (int Low, int High) Enemy);
