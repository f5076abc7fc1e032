using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Art;
using Region = Veyrand.Core.Realm.VeyrandCountryMetadata.ContinentalRegion;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Fits a story's picture to the people of the story and to the time of the year.</summary>
internal static class StoryPicture
{
    private static readonly Region[] LandsWithoutWinter = [Region.Persia, Region.India];

    public static string Tell(string picture, VeyrandTriggerEvent story, VeyrandNpc player) => new SceneTelling
    {
        Player = Describe(player) ?? default,
        Other = Describe(story.GetMainNpc()),
        Second = Describe(story.GetSecondTargetNpc(null)),
        Season = GetSeason(player),
    }.Mark(picture);

    /// <summary>The same for a meeting of two people that is no story.</summary>
    public static string Tell(string picture, VeyrandNpc player, VeyrandNpc other) => new SceneTelling
    {
        Player = Describe(player) ?? default,
        Other = Describe(other),
        Season = GetSeason(player),
    }.Mark(picture);

    private static SceneActor? Describe(VeyrandNpc npc) => npc == null ? null : new SceneActor(npc.IsFemale(), !npc.IsOfAge);

    private static SceneSeason GetSeason(VeyrandNpc player)
    {
        var world = VeyrandGameEngine.Instance.World;
        var seat = world?.GetProvinceWithCounty(world.GetKingdomCapital(player?.CurrentKingdomId)?.Id);
        if (seat != null && LandsWithoutWinter.Contains(world.GetProvinceContinent(VeyrandGameEngine.Instance.WorldMetadatas, seat)))
        {
            return SceneSeason.AsDrawn;
        }

        return world?.GetCurrentSeason() switch
        {
            VeyrandWorld.WorldSeason.Fall => SceneSeason.Autumn,
            VeyrandWorld.WorldSeason.Winter => SceneSeason.Winter,
            _ => SceneSeason.AsDrawn,
        };
    }
}
