using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using HuntRegion = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntRegion;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the hunting grounds look like, and the colours of what lives or is sold there.</summary>
public static class HuntingGrounds
{
    private static readonly string[] Views = ["events/hunt-west", "events/hunt-east", "events/hunt-birds", "events/hunt-sands", "events/hunt-south"];

    public static string GetView(HuntRegion region) => Views[(int)region];

    /// <summary>The rarer, the more golden: the same colours as on the armourer's shelves.</summary>
    public static Rgba GetRarityColor(int rarity) => VeyrandTournamentEngine.Instance.TournamentsMetadatas.ListItemsRarityColors[rarity];
}
