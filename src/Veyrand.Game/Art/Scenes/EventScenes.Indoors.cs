/*
 * Paints indoor scenes, from a feast to a witch's kitchen, and a moonlit arcade, each in one pass
 * over the canvas it receives. A room or sky comes first, then wall pieces and furniture, then
 * people, with tables drawn over whoever sits behind them. In the darker scenes Shade then tints
 * all of it, and the glows and beams follow so that they keep their full colour. The lights are
 * not attached to their sources: each repeats the source's position by hand, so moving a candle,
 * hearth or window means moving its light too.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes under smaller roofs: at table, in cells, nurseries and chapels.</content>
public static partial class EventScenes
{
    private static void GreatFeast(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9C8064), Rgb(0x8C6C4C), 134f);
        scene.Put("things/fireplace", 150f, 140f, 0.98f, hasShadow: false);
        scene.Put("things/banner-lion", 66f, 142f, 0.9f, hasShadow: false);
        scene.Put("things/banner-boar", 246f, 142f, 0.9f, hasShadow: false);
        scene.Put("people/lady", 58f, 184f, 0.94f);
        scene.Put("people/lord", 96f, 184f, 0.98f);
        scene.Put("people/duke", 196f, 184f, 0.96f, true);
        scene.Put("people/dame", 234f, 184f, 0.94f, true);
        // The king sits farthest back, at y 172, but is drawn after his neighbours so that he
        // overlaps them. The table follows at y 198 and hides the lower part of the whole company.
        scene.Put("people/king", 146f, 172f, 1.1f);
        scene.Put("things/feast", 146f, 198f, 1.02f);
        scene.Put("people/bard", 276f, 200f, 1.02f, true);
        scene.Put("things/candles", 16f, 200f, 1.1f);
        scene.Shade(Rgb(0xE8C49A));
        scene.Glow(150f, 122f, 84f, Rgb(0xFFA850, 110));
        // The flames of this candle stand lie about 88 above its foot per unit of scale: 1.1 gives
        // roughly 96, so a foot at y 200 puts the glow at 104. The chapel and the lying in state
        // follow the same ratio.
        scene.Glow(16f, 104f, 56f, Rgb(0xFFC878, 130));
        scene.Glow(148f, 150f, 120f, Rgb(0xFFC070, 60));
    }

    private static void Tavern(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xB8935F), Rgb(0x8F6A44), 130f);
        scene.Put("things/fireplace", 56f, 140f, 0.95f);
        scene.Put("things/barrel", 238f, 142f, 0.84f);
        scene.Put("things/barrel", 272f, 146f, 0.9f);
        // Rests on the two barrels before it, midway between their x values of 238 and 272 and
        // about 32 higher. It casts no shadow because it does not touch the floor.
        scene.Put("things/barrel", 256f, 112f, 0.7f, hasShadow: false);
        scene.Put("people/woman", 206f, 168f, 0.88f, true);
        scene.Put("people/peasant", 112f, 182f, 0.92f);
        scene.Put("people/lord", 158f, 182f, 0.92f, true);
        scene.Put("things/table", 136f, 200f, 1f);
        // A table top lies about 48 above the table's foot per unit of scale, so at scale 1 a foot
        // at y 200 puts the candle at 152. The writing room and the conspirators' table use the
        // same ratio.
        scene.Put("things/candle", 136f, 152f, 0.5f, hasShadow: false);
        scene.Put("people/juggler", 232f, 198f, 0.95f, true);
        scene.Shade(Rgb(0xDDB487));
        scene.Glow(56f, 122f, 90f, Rgb(0xFF9C48, 140));
        scene.Glow(136f, 136f, 60f, Rgb(0xFFC878, 130));
    }

    private static void Smithy(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x7A685C), Rgb(0x6C5648), 140f);
        scene.Put("things/fireplace", 214f, 150f, 1.22f, hasShadow: false);
        scene.Put("things/casement", 44f, 88f, 0.8f, hasShadow: false);
        scene.Put("motifs/armour", 100f, 96f, 0.34f, hasShadow: false);
        scene.Put("blazons/symbols/swords", 146f, 92f, 0.4f, hasShadow: false);
        scene.Put("things/barrel", 282f, 168f, 1f);
        scene.Put("things/barrel", 22f, 166f, 0.9f);
        scene.Put("people/peasant", 88f, 194f, 1.26f);
        scene.Put("blazons/symbols/anvil", 150f, 198f, 0.62f);
        scene.Put("people/boy", 250f, 196f, 0.84f, true);
        // The hot bar runs from (132, 150) to (162, 146), above the anvil. Shade dulls it along
        // with the rest, and the glow centred at (150, 148) makes it burn again.
        scene.Line("M132 150l30 -4", Rgb(0xFFC25A), 4f);
        scene.Shade(Rgb(0xB69A9C));
        scene.Glow(214f, 124f, 110f, Rgb(0xFF9040, 190));
        scene.Glow(150f, 148f, 46f, Rgb(0xFFC060, 190));
        scene.Glow(44f, 66f, 44f, Rgb(0xC8D8F0, 80));
        scene.Smoke(214f, 60f, 34f, Rgb(0xD8C8BC, 60));
    }

    private static void Messenger(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC6AE8A), Rgb(0xA88560), 130f);
        scene.Put("things/casement", 150f, 94f, 1.1f, hasShadow: false);
        scene.Put("things/chest", 246f, 150f, 0.8f);
        scene.Put("things/banner-eagle", 54f, 138f, 0.84f, hasShadow: false);
        scene.Put("people/messenger", 108f, 194f, 1.22f);
        scene.Put("people/lady", 204f, 194f, 1.18f, true);
        scene.Put("people/boy", 262f, 190f, 0.74f, true);
        // Starts at the casement's x of 150 and widens from 36 to 110 on its way to the floor,
        // falling between the messenger and the lady. With no Shade in this scene, the beam only
        // adds to an already bright room.
        scene.Beam(150f, 40f, 36f, 170f, 184f, 110f, Rgb(0xFFEBC4, 76));
    }

    private static void WritingRoom(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x8E7A66), Rgb(0x7C6046), 134f);
        scene.Put("things/shelf", 242f, 146f, 0.98f);
        scene.Put("things/bars", 108f, 92f, 0.76f, hasShadow: false);
        scene.Put("people/scholar", 104f, 194f, 1.2f);
        scene.Put("things/table", 186f, 204f, 1.16f);
        scene.Put("things/candle", 230f, 148f, 0.8f, hasShadow: false);
        // A sheet lying in perspective on the table. After the lowercase l every pair is relative
        // to the point before it, so the corners are (150, 147), (180, 142), (200, 146) and (170,
        // 152).
        scene.Fill("M150 147l30 -5 20 4 -30 6Z", Rgb(0xF3E8CC), 0.8f);
        scene.Line("M158 146.400l16 -2.600M162 148l18 -3M168 149.400l18 -3", Rgb(0x6B5038), 0.6f);
        // A flattened red disc, 8 wide and 4.8 high, centred at (200, 148). It needs two half
        // arcs, because an SVG arc that ends where it starts draws nothing.
        scene.Fill("M196 148a4 2.400 0 1 0 8 0a4 2.400 0 1 0 -8 0Z", Rgb(0xA8322D), 0.7f);
        scene.Line("M178 141C186 128 194 120 204 116", Rgb(0xF3EBDB), 2.2f);
        scene.Shade(Rgb(0x9C94B4));
        scene.Glow(230f, 122f, 110f, Rgb(0xFFC26A, 190));
        scene.Glow(230f, 124f, 30f, Rgb(0xFFE9B0, 170));
        scene.Glow(108f, 60f, 46f, Rgb(0xBFD4F0, 80));
    }

    private static void Arcade(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1E2748), Rgb(0x34406A), Rgb(0x6A6A86), 150f);
        scene.Stars(70, 100f);
        scene.Orb(206f, 44f, 13f, Rgb(0xF6EBCB));
        scene.Hills(126f, 10f, Rgb(0x3B4564));
        scene.Put("things/castle", 214f, 138f, 0.56f, haze: Rgb(0x39425F, 200), hasShadow: false);
        // One path holds the wall and its two arched openings, through which the night painted
        // earlier shows. All three outlines run clockwise, so the openings depend on the even-odd
        // fill rule; under a non-zero rule they would be filled in.
        scene.Fill("M-4 -4H304V204H-4ZM16 152V66C16 30 40 12 64 12S112 30 112 66V152ZM150 152V66C150 26 182 12 214 12S278 26 278 66V152Z", Rgb(0x6E6A78));
        scene.Line("M16 152V66C16 30 40 12 64 12S112 30 112 66V152M150 152V66C150 26 182 12 214 12S278 26 278 66V152", Rgb(0x2E2834), 2f);
        // A paler moulding set 5 outside each opening, for example x 11 against 16 and 117 against
        // 112. Changing an arch means changing the wall, the dark edge and this line alike.
        scene.Line("M11 152V66C11 26 38 6 64 6S117 26 117 66V152M145 152V66C145 20 180 6 214 6S283 20 283 66V152", Rgb(0x8D8794), 1.4f);
        // Begins at y 152, where the openings end, and covers the strip of wall that the path
        // carries on below them.
        scene.Floor(Rgb(0x66606E), 152f);
        scene.Put("people/hooded", 100f, 192f, 1.22f);
        scene.Put("people/whisperer", 176f, 192f, 1.18f, true);
        scene.Put("things/candle", 28f, 184f, 0.6f);
        scene.Shade(Rgb(0xA9A8D2));
        scene.Glow(28f, 162f, 64f, Rgb(0xFFB760, 190));
        scene.Beam(214f, 40f, 60f, 150f, 196f, 130f, Rgb(0xCBD8F4, 60));
    }

    private static void Conspirators(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x7C6652), Rgb(0x665040), 130f);
        scene.Put("things/barrel", 34f, 148f, 0.9f);
        scene.Put("things/chest", 266f, 152f, 0.8f);
        // The duke comes before the table and so sits behind it; the two hooded plotters follow
        // later and stand in front, mirrored about x 152.
        scene.Put("people/duke", 150f, 178f, 1f);
        scene.Put("things/table", 152f, 198f, 1.04f);
        scene.Put("things/candle", 152f, 148f, 0.62f, hasShadow: false);
        // A sliver of steel grey, 2 across, from (108, 148) to (132, 146), at the height of the
        // table top. It is drawn before Shade, so only candlelight lifts it from the gloom.
        scene.Fill("M108 148l22 -4 2 2 -22 4Z", Rgb(0xC9CED2), 0.6f);
        scene.Put("people/hooded", 74f, 196f, 1.12f);
        scene.Put("people/whisperer", 230f, 196f, 1.12f, true);
        scene.Shade(Rgb(0x8A7C92));
        scene.Glow(152f, 128f, 120f, Rgb(0xFFB258, 200));
        scene.Glow(152f, 128f, 26f, Rgb(0xFFEAB4, 180));
    }

    private static void Cell(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x7B7472), Rgb(0x726760), 140f);
        scene.Put("things/bars", 216f, 92f, 0.84f, hasShadow: false);
        scene.Put("things/cell-door", 46f, 146f, 1.04f, hasShadow: false);
        scene.Put("motifs/shackles", 112f, 74f, 0.26f, hasShadow: false);
        scene.Put("things/straw", 128f, 190f, 1.2f);
        // Cast through Play as the other party rather than placed as a plain picture. The straw
        // goes down first so that the prisoner sits on it.
        scene.Play(ScenePart.Other, "people/prisoner", 134f, 190f, 1.34f);
        scene.Put("motifs/bowl", 212f, 190f, 0.2f);
        scene.Put("things/rat", 248f, 192f, 0.56f, true);
        scene.Shade(Rgb(0xA4A4BC));
        // Slants from the barred window at x 216 down to x 136, so the daylight lands on the
        // prisoner at 134. Move him and the beam's lower end must follow.
        scene.Beam(216f, 56f, 46f, 136f, 190f, 130f, Rgb(0xE8E4C8, 140));
        scene.Glow(216f, 58f, 44f, Rgb(0xE6F0F4, 120));
    }

    private static void Nursery(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xD2B88E), Rgb(0xA97F58), 132f);
        scene.Put("things/fireplace", 238f, 144f, 1f);
        scene.Put("things/casement", 148f, 94f, 1.05f, hasShadow: false);
        // A rug drawn before the mother, cradle and boy so that they stand on it. The S segment
        // mirrors the previous control point, (200, 196) about (130, 196), which keeps the front
        // edge smooth.
        scene.Fill("M20 164C60 154 190 154 236 166C250 186 200 196 130 196S0 186 20 164Z", Rgb(0x8E4A48), 0.8f);
        scene.Put("people/mother", 84f, 186f, 1.2f);
        scene.Put("things/cradle", 156f, 190f, 1.06f);
        scene.Put("people/boy", 214f, 186f, 0.74f, true);
        scene.Shade(Rgb(0xF2D6B0));
        scene.Glow(238f, 124f, 90f, Rgb(0xFFA850, 120));
        scene.Beam(150f, 44f, 34f, 130f, 182f, 110f, Rgb(0xFFF0CC, 80));
    }

    private static void Chapel(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x6C6472), Rgb(0x62566A), 134f);
        scene.Vault(Rgb(0x7C7484));
        scene.Put("things/window", 150f, 104f, 0.86f, hasShadow: false);
        scene.Pillar(50f, 18f, 150f, Rgb(0x857C88));
        scene.Pillar(250f, 18f, 150f, Rgb(0x857C88));
        // The steps come before the altar, whose foot at y 148 sits just below their 146, so it
        // stands on them rather than floating behind. The bishop and the bier are set on their
        // steps in the same way.
        scene.Steps(150f, 128f, 146f, 2, Rgb(0x887E88));
        scene.Put("things/altar", 150f, 148f, 0.84f);
        scene.Put("things/candles", 82f, 172f, 0.84f);
        scene.Put("things/candles", 220f, 172f, 0.84f);
        scene.Put("people/monk-praying", 112f, 194f, 1f);
        scene.Put("people/lady-praying", 186f, 196f, 0.94f, true);
        scene.Shade(Rgb(0xA096BC));
        scene.Beam(150f, 20f, 44f, 150f, 190f, 150f, Rgb(0xFFE2B0, 80));
        scene.Glow(150f, 60f, 56f, Rgb(0xFFE9C0, 120));
        scene.Glow(82f, 98f, 48f, Rgb(0xFFB760, 170));
        scene.Glow(220f, 98f, 48f, Rgb(0xFFB760, 170));
        scene.Glow(150f, 96f, 60f, Rgb(0xFFC878, 110));
    }

    private static void Sermon(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB3A48E), Rgb(0xA79074), 128f);
        scene.Put("things/window", 60f, 112f, 0.84f, hasShadow: false);
        scene.Put("things/window", 150f, 112f, 0.84f, hasShadow: false);
        scene.Put("things/window", 240f, 112f, 0.84f, hasShadow: false);
        scene.Steps(64f, 70f, 152f, 2, Rgb(0xBBA98C));
        scene.Put("people/bishop", 64f, 156f, 1.02f);
        // The rear listeners get a thin dark haze and the front row, drawn later and lower, gets
        // none, which separates two overlapping rows. Both are flipped towards the bishop on the
        // left.
        scene.Row(["people/woman", "people/peasant", "people/monk", "people/lady"], 158f, 282f, 4, 170f, 0.84f, Rgb(0x6A5848, 50), flip: true);
        scene.Row(["people/petitioner", "people/lady-praying", "people/petitioner"], 146f, 262f, 3, 194f, 0.92f, flip: true);
        scene.Beam(150f, 40f, 34f, 80f, 186f, 100f, Rgb(0xFFEBC4, 80));
        scene.Beam(240f, 40f, 34f, 180f, 190f, 100f, Rgb(0xFFEBC4, 60));
    }

    private static void LyingInState(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x68606C), Rgb(0x5E5460), 136f);
        scene.Vault(Rgb(0x776E7A));
        scene.Put("things/window", 150f, 100f, 0.74f, hasShadow: false);
        scene.Steps(150f, 190f, 166f, 2, Rgb(0x7E7480));
        scene.Put("things/bier", 152f, 172f, 1.02f);
        scene.Put("things/candles", 22f, 178f, 0.96f);
        scene.Put("things/candles", 278f, 178f, 0.96f);
        scene.Put("people/mourner", 58f, 196f, 1f);
        scene.Put("people/monk", 238f, 196f, 0.96f, true);
        scene.Shade(Rgb(0x9C94B8));
        // Both glows mirror the candle stands at x 22 and 278, whose scale of 0.96 puts the flames
        // about 84 above their feet at y 178.
        scene.Glow(22f, 94f, 60f, Rgb(0xFFB760, 180));
        scene.Glow(278f, 94f, 60f, Rgb(0xFFB760, 180));
        scene.Beam(150f, 24f, 36f, 150f, 160f, 130f, Rgb(0xDCE4F4, 70));
    }

    private static void WitchesKitchen(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x5D5566), Rgb(0x544A58), 138f);
        scene.Put("things/shelf", 58f, 148f, 0.94f);
        scene.Put("things/bars", 236f, 82f, 0.7f, hasShadow: false);
        scene.Put("blazons/symbols/owl", 244f, 138f, 0.36f, hasShadow: false);
        scene.Put("things/chest", 246f, 156f, 0.7f);
        scene.Put("things/cauldron", 172f, 194f, 1.02f);
        scene.Put("people/woman", 106f, 196f, 1.24f);
        scene.Shade(Rgb(0x9490BE));
        // The steam follows Shade so that its green is not dulled, and it shares x 172 with the
        // cauldron. The green glow sits up at the rim and the orange one near the foot, at y 192,
        // where the fire would be.
        scene.Smoke(172f, 132f, 60f, Rgb(0xA8E0A0, 120));
        scene.Glow(172f, 138f, 90f, Rgb(0x8FE09A, 170));
        scene.Glow(172f, 192f, 50f, Rgb(0xFF9C48, 170));
        scene.Glow(236f, 52f, 40f, Rgb(0xBFD4F0, 90));
    }
}
