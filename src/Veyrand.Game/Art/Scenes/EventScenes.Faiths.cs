/*
 * Chooses the picture that suits a faith and paints five such pictures. ForFaith compares only the
 * part of the name before the first hyphen, so "events/church-2" becomes "events/mosque" for
 * Islam, and the variant ending is dropped. When no pair matches, the full name comes back
 * unchanged, ending included, and null comes back as null. None of the replacement names matches a
 * case itself, so a second pass changes nothing. The painters share no state and build each view
 * from back to front, with lights and mist near the end.
 */
using Veyrand.Core.Realm;

namespace Veyrand.Game.Art;

/// <content>How other faiths than the Christian pray and mourn.</content>
public static partial class EventScenes
{
    /// <summary>The same story as somebody of this faith lives it; most pictures serve everybody.</summary>
    public static string ForFaith(string picture, VeyrandReligionMetadata.ReligionType faith) => (picture?.Split('-')[0], faith) switch
    {
        ("events/church", VeyrandReligionMetadata.ReligionType.Viking) => "events/sacred-grove",
        ("events/church", VeyrandReligionMetadata.ReligionType.Zoroastrianism) => "events/fire-temple",
        ("events/church", VeyrandReligionMetadata.ReligionType.Islam) => "events/mosque",
        ("events/death", VeyrandReligionMetadata.ReligionType.Viking) => "events/burning-ship",
        ("events/death", VeyrandReligionMetadata.ReligionType.Zoroastrianism or VeyrandReligionMetadata.ReligionType.Islam) => "events/tomb-garden",
        _ => picture,
    };

    private static void SacredGrove(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7E96A4), Rgb(0xD6CDB2), Rgb(0xF2D69E));
        scene.Row(["things/pine"], 4f, 298f, 11, 124f, 0.66f, Rgb(0xC9C4A4, 140));
        scene.Ground(120f, Rgb(0x7F915C));
        // The two nearer rows of pines stop at 104 and start again at 208, leaving a clearing for
        // the oak at 152.
        scene.Row(["things/pine"], 14f, 104f, 3, 142f, 0.8f, Rgb(0xB4B490, 60));
        scene.Row(["things/pine"], 208f, 288f, 3, 142f, 0.8f, Rgb(0xB4B490, 60));
        scene.Put("things/oak", 152f, 166f, 1.22f);
        // The hammer must follow the oak, whose x it shares, or the tree would cover it; it has no
        // shadow because it hangs on the trunk instead of standing on the ground.
        scene.Put("motifs/thor-hammer", 152f, 142f, 0.2f, hasShadow: false);
        scene.Put("things/raven", 106f, 74f, 0.2f, hasShadow: false);
        scene.Put("things/raven", 196f, 66f, 0.2f, true, hasShadow: false);
        scene.Put("things/stone", 62f, 178f, 0.66f);
        scene.Put("things/stone", 244f, 178f, 0.7f);
        scene.Put("people/wizard", 98f, 196f, 0.98f);
        scene.Put("things/campfire", 152f, 194f, 0.62f);
        scene.Put("people/lady-praying", 204f, 198f, 0.92f, true);
        scene.Put("people/warrior-axe", 274f, 200f, 0.86f, true);
        scene.Glow(152f, 176f, 70f, Rgb(0xFFA850, 130));
        scene.Mist(118f, 40f, Rgb(0xE4E0C4, 90));
    }

    private static void FireTemple(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9A7462), Rgb(0x94705A), 134f);
        scene.Vault(Rgb(0xA88470));
        scene.Put("blazons/symbols/faravahar", 150f, 66f, 0.84f, hasShadow: false);
        scene.Pillar(28f, 20f, 150f, Rgb(0xB0907A));
        scene.Pillar(272f, 20f, 150f, Rgb(0xB0907A));
        scene.Carpet(150f, 156f, 50f, Rgb(0x8E3138));
        // The steps are laid over the carpet, and the flame is then set at 158 on the same middle
        // line, x 150.
        scene.Steps(150f, 74f, 156f, 3, Rgb(0xB89C84));
        scene.Put("motifs/flame", 150f, 158f, 0.66f);
        scene.Put("people/flame-keeper", 82f, 190f, 1.04f);
        scene.Put("people/flame-keeper", 220f, 190f, 1.04f, true);
        scene.Put("people/worshipper", 188f, 200f, 0.8f, true);
        scene.Shade(Rgb(0xD0A894));
        // Two lights lie almost on one spot: a wide orange one of 120, then a pale one of 34 on
        // top that gives the flame a bright core. Reversing them would put orange over the core.
        scene.Glow(150f, 122f, 120f, Rgb(0xFF9C48, 170));
        scene.Glow(150f, 118f, 34f, Rgb(0xFFE2A0, 190));
    }

    private static void Mosque(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x6E92AC), Rgb(0xE2D2B0), Rgb(0xF8D294));
        scene.Orb(222f, 74f, 14f, Rgb(0xFFF0C8));
        scene.Hills(118f, 7f, Rgb(0xC9B088));
        scene.Put("motifs/dome", 150f, 136f, 0.98f, haze: Rgb(0xF0D6A4, 50), hasShadow: false);
        scene.Row(["motifs/palm"], 84f, 218f, 2, 138f, 0.5f, Rgb(0xF0D6A4, 70));
        // The wall is painted over the finished view of sky, dome and palms, and its path carries
        // three arch outlines, centred on 60, 150 and 240, that frame this view.
        scene.Fill(
            "M-4 -4H304V204H-4ZM18 160V70C18 40 44 34 60 18C76 34 102 40 102 70V160ZM116 160V64C116 30 136 24 150 8C164 24 184 30 184 " +
            "64V160ZM198 160V70C198 40 224 34 240 18C256 34 282 40 282 70V160Z",
            Rgb(0xD8C4A0));
        // Draws a coloured edge for each arch at the same heights as in the wall's path. The
        // middle one is raised: with high at 10 its sides end at 70 - 6 = 64 and its point at 18 -
        // 10 = 8, while the outer ones stay at 70 and 18. Alter the wall's path and these sums
        // together.
        for (var i = 0; i < 3; i++)
        {
            var (x, high) = (60f + (i * 90f), i == 1 ? 10f : 0f);
            scene.Line(
                FormattableString.Invariant(
                    $"""
                    M{x - 42f} 160V{70f - (high * 0.6f)}C{x - 42f} {40f - high} {x - 16f} {34f - high} {x} {18f - high}C{x + 16f}
                    {34f - high} {x + 42f} {40f - high} {x + 42f} {70f - (high * 0.6f)}V160
                    """),
                Rgb(0x4F7A8C),
                3f);
        }

        // The floor begins at 160, exactly where the arches end, and covers the part of the wall
        // that runs on down to 204.
        scene.Floor(Rgb(0xC2A684), 160f);
        scene.Fill("M34 176H266L290 200H10Z", Rgb(0x8E3E44), 0.8f);
        // The gold border is the carpet's outline drawn 3 units inside its top and bottom edges,
        // so both paths have to change together.
        scene.Line("M44 179H256L276 197H24Z", Rgb(0xDDAE50), 1f);
        scene.Row(["people/worshipper"], 62f, 168f, 3, 192f, 0.88f, unrest: 0.05f);
        scene.Put("people/preacher", 234f, 192f, 1.04f, true);
        scene.Beam(150f, 30f, 40f, 120f, 190f, 100f, Rgb(0xFFEBC4, 70));
    }

    private static void BurningShip(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x2E3658), Rgb(0x8A6478), Rgb(0xF0A070), 118f);
        scene.Stars(50, 70f);
        scene.Clouds(5, 30f, 80f, Rgb(0xC08A84, 130));
        scene.Water(112f, Rgb(0x4E6A84));
        scene.Put("things/boat", 182f, 152f, 0.94f, hasShadow: false);
        // These waves pass over the boat's foot at 152, which makes it lie in the water instead of
        // on it.
        scene.Waves(142f, 166f, Rgb(0x4E6A84));
        scene.Fill("M-4 204V176C40 164 110 172 150 184S230 196 304 190V204Z", Rgb(0x5E5A54), 0.8f);
        scene.Put("people/mourner", 58f, 198f, 0.92f);
        scene.Put("people/soldier", 96f, 200f, 0.9f);
        scene.Put("people/boy", 26f, 196f, 0.58f);
        scene.Shade(Rgb(0xC4B0CC));
        scene.Smoke(186f, 92f, 70f, Rgb(0x4A404C, 150));
        // The fires wait until after Shade and Smoke, so that neither dims them; the people on the
        // shore are already drawn and do take the tint.
        foreach (var (x, y, size) in new[] { (160f, 140f, 0.5f), (182f, 136f, 0.8f), (206f, 140f, 0.56f) })
        {
            scene.Put("things/campfire", x, y, size, hasShadow: false);
        }

        scene.Glow(182f, 112f, 120f, Rgb(0xFF9C48, 180));
        // This weaker glow lies 52 below the main one at the same x and lights the water under the
        // ship.
        scene.Glow(182f, 164f, 60f, Rgb(0xFF9C48, 110));
    }

    private static void TombGarden(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x5C6A92), Rgb(0xC49A98), Rgb(0xF4BE90));
        scene.Stars(30, 60f);
        scene.Orb(214f, 60f, 14f, Rgb(0xFFEFD0));
        scene.Hills(116f, 8f, Rgb(0x9C8A84));
        scene.Put("motifs/baths", 150f, 134f, 0.86f, haze: Rgb(0xC49C90, 110), hasShadow: false);
        scene.Ground(128f, Rgb(0x8A8E62));
        // The cypresses stand in two groups, 24 to 96 and 206 to 276, and leave the middle open
        // for the building at 150.
        scene.Row(["things/cypress"], 24f, 96f, 3, 148f, 0.82f, Rgb(0x7E6E74, 60));
        scene.Row(["things/cypress"], 206f, 276f, 3, 148f, 0.82f, Rgb(0x7E6E74, 60));
        scene.Put("things/slab", 168f, 184f, 0.86f);
        scene.Put("things/rosebush", 214f, 190f, 0.7f);
        scene.Put("people/mourner", 116f, 196f, 0.98f);
        scene.Put("people/preacher", 74f, 196f, 0.98f);
        scene.Put("people/boy", 262f, 194f, 0.6f, true);
        scene.Mist(122f, 40f, Rgb(0xF0CDB4, 90));
    }
}
