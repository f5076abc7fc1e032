namespace Veyrand.Game.Art;

/// <summary>Who takes the place of a drawn piece of the art when the story gives its part to the other sex or to a child.</summary>
/// <param name="Who">The person of the piece, as drawn.</param>
/// <param name="Pose">What that person does.</param>
/// <param name="Shift">How far the person stands from the middle of the piece.</param>
/// <param name="Holds">The piece in the person's hand.</param>
/// <param name="Seat">The piece on which the person sits: the stool, or a horse.</param>
internal sealed record Understudy(Costume Who, Pose Pose, float Shift = 0f, string Holds = null, string Seat = null)
{
    public const string Stool = "things/stool";

    private static readonly Costume Shirt = new(FigureGarb.Tunic, 0xF1E8D4, FigureHat.None, FigureHair.Bearded, 0x5A3A26) { Legs = 0xF2D0B2 };
    private static readonly Costume Hunter =
        new(FigureGarb.Tunic, 0x4C7A50, FigureHat.Feather, FigureHair.Bearded, 0x5A3A26) { HatColor = 0x3F6B45, Legs = 0x7D5A3C };

    private static readonly Costume Knight = new(FigureGarb.Mail, 0xA9AEB4, FigureHat.None, FigureHair.Bearded, 0x5A3A26) { Cloak = 0x5E7C58 };
    private static readonly Costume Pilgrim =
        new(FigureGarb.Robe, 0x8E8C88, FigureHat.Straw, FigureHair.Bearded, 0x5A3A26) { Cloak = 0x6E6C6A };

    private static readonly Costume Guest = new(FigureGarb.Tunic, 0x3C7577, FigureHat.None, FigureHair.Bearded, 0x2E2220) { Cloak = 0x3B3640 };

    private static readonly Costume Elder = new(FigureGarb.Robe, 0xC8963E, FigureHat.None, FigureHair.Bald, 0xE4E0D6);

    private static readonly Dictionary<string, Understudy> Known = new(StringComparer.Ordinal)
    {
        ["people/digger"] = new(Cast.Pauper, Pose.Work, -3f, "things/spade"),
        ["people/duke"] = new(Cast.Duke, Pose.Offer),
        ["people/grandee"] = new(Cast.Baron, Pose.Proud.Glad),
        ["people/horn-blower"] = new(Hunter, Pose.Raise, -6f, "blazons/symbols/horn"),
        ["people/huntsman"] = new(Hunter, Pose.Hold, -1f, "things/pike-staff"),
        ["people/knight-bare"] = new(Knight, Pose.Hold, -8f, "things/pike-staff"),
        ["people/lantern-bearer"] = new(Guest, Pose.Hold, -3f, "motifs/lantern"),
        ["people/lord"] = new(Cast.Lord, Pose.Offer),
        ["people/pilgrim"] = new(Pilgrim, Pose.Hold, 0f, "things/walking-staff"),
        ["people/pilgrim-kneeling"] = new(Pilgrim, Pose.Pray.Kneeling),
        ["people/pilgrim-sitting"] = new(Pilgrim, Pose.Rest.OnGround, -11f),
        ["people/pilgrim-woman"] = new(Pilgrim.On(new SceneActor(IsWoman: true)), Pose.Hold, 0f, "things/walking-staff"),
        ["people/prisoner"] = new(Cast.Pauper, Pose.Rest.OnGround.Sad, -11f),
        ["people/rider-king"] = new(Cast.King, Pose.Hold.Seated, Seat: "people/horse-grey"),
        ["people/sit-dozer"] = new(Elder, Pose.Rest.Seated.Asleep, -7f, Seat: Stool),
        ["people/sit-elder"] = new(Elder, Pose.Hold.Seated, -7f, "things/silver-cup", Stool),
        ["people/sit-gossip"] = new(Guest, Pose.Talk.Seated, -7f, Seat: Stool),
        ["people/sit-host"] = new(Cast.King with { Hat = FigureHat.Circlet, Cloak = 0 }, Pose.Hold.Seated, -6f, "things/silver-cup", Stool),
        ["people/sit-lady"] = new(Cast.Lady, Pose.Rest.Seated, -7f, Seat: Stool),
        ["people/sit-shirt"] = new(Shirt, Pose.Rest.Seated, -7f, Seat: Stool),
        ["people/sit-sulker"] = new(Guest, Pose.Folded.Seated.Angry, -7f, Seat: Stool),
        ["people/swordsman"] = new(Cast.Lord, Pose.Raise.Walking, -16f, "things/drawn-sword"),
        ["people/tipsy"] = new(Cast.Duke, Pose.Shrug.Walking.Glad, 3f),
        ["people/toaster"] = new(Cast.Duke with { Hair = FigureHair.LongBearded, HairColor = 0xE4E0D6 }, Pose.Raise.Glad, 0f, "things/silver-cup"),
        ["people/tracker"] = new(Hunter, Pose.Work.Kneeling, -3f),
    };

    public static Understudy Find(string piece) =>
        Known.GetValueOrDefault(piece) ?? throw new InvalidDataException($"Nobody can take the place of '{piece}'");
}
