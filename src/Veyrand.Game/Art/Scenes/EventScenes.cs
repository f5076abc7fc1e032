using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>What is seen in the picture of each kind of story.</summary>
public static partial class EventScenes
{
    private static readonly Dictionary<string, Action<SceneCanvas>[]> Scenes = new(StringComparer.Ordinal)
    {
        ["court"] = [Audience, QueensCourt],
        ["council"] = [CouncilOfWar, WiseCouncil],
        ["crown"] = [Coronation],
        ["palace"] = [PalaceGarden, EmptyThrone],
        ["feast"] = [GreatFeast, Tavern],
        ["kitchen"] = [KitchenContest],
        ["poets"] = [PoetsContest],
        ["forge"] = [Smithy],
        ["letter"] = [Messenger, WritingRoom],
        ["plot"] = [Arcade, Conspirators],
        ["prison"] = [Cell],
        ["dungeon"] = [DoorInTheCellar],
        ["child"] = [Nursery],
        ["church"] = [Chapel, VillageChurch, Sermon],
        ["death"] = [LyingInState, Graveyard],
        ["magic"] = [StandingStones, WitchesKitchen],
        ["mythos-pedlar"] = [PedlarWithLamps],
        ["mythos-gate"] = [GateBetweenHills],
        ["mythos-shepherd"] = [ShepherdInYellow],
        ["mythos-flutes"] = [FlutesBelow],
        ["mythos-sea"] = [BeneathTheSea],
        ["romance"] = [RoseGarden, UnderTheWillow],
        ["market"] = [MarketSquare, MarketDay],
        ["harvest"] = [CornHarvest],
        ["hunt"] = [StagHunt],
        ["hunt-camp"] = [HuntersCamp],
        ["hunt-return"] = [BeneathTheCloth],
        ["hunt-west"] = [WesternWoods],
        ["hunt-east"] = [EasternWinter],
        ["hunt-birds"] = [GreatMarsh],
        ["hunt-sands"] = [DryMountains],
        ["hunt-south"] = [SouthernPlains],
        ["road"] = [LoneRider, Traders],
        ["sea"] = [OpenSea],
        ["storm"] = [Thunderstorm],
        ["plague"] = [PlagueStreet],
        ["flood"] = [FloodedVillage],
        ["flood-after"] = [AfterTheFlood],
        ["drought"] = [ParchedField],
        ["fire"] = [BurningTown],
        ["fire-after"] = [BurntTown],
        ["frost"] = [SnowedInVillage],
        ["war"] = [MarchingArmy, Camp],
        ["battle"] = [Battle],
        ["field"] = [GreenField],
        ["field-autumn"] = [StubbleField],
        ["field-dusk"] = [HeathField],
        ["field-snow"] = [SnowField],
        ["field-sand"] = [SandField],
        ["duel"] = [Duel],
        ["tournament"] = [Joust],
        ["lists"] = [Lists],
        ["sacred-grove"] = [SacredGrove],
        ["fire-temple"] = [FireTemple],
        ["mosque"] = [Mosque],
        ["burning-ship"] = [BurningShip],
        ["tomb-garden"] = [TombGarden],
        ["after-rome"] = [AfterRome],
        ["new-rome"] = [NewRome],
        ["great-emperor"] = [GreatEmperor],
        ["comet"] = [Comet],
        ["silk-road"] = [SilkRoad],
        ["long-night"] = [LongNight],
        ["middle-sea"] = [MiddleSea],
        ["greek-coast"] = [GreekCoast],
        ["northern-fjord"] = [NorthernFjord],
        ["great-river"] = [GreatRiver],
        ["storm-at-sea"] = [StormAtSea],
    };

    /// <summary>Every picture there is; further ones of the same story end in "-2", "-3".</summary>
    public static IEnumerable<string> Names => Scenes.SelectMany(scene =>
        scene.Value.Select((_, index) => "events/" + scene.Key + (index == 0 ? "" : FormattableString.Invariant($"-{index + 1}"))));

    /// <summary>The pictures of this name, at least one: what nobody has drawn yet shows a rider on the road.</summary>
    public static IReadOnlyList<Action<SceneCanvas>> Find(string picture) =>
        Scenes.GetValueOrDefault(picture[(picture.IndexOf('/', StringComparison.Ordinal) + 1)..]) ?? Scenes["road"];

    private static SKColor Rgb(uint color, byte alpha = 255) => new SKColor(0xFF000000u | color).WithAlpha(alpha);
}
