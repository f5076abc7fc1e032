/*
 * Composes pictures of kitchens, supper rooms and cellars by issuing drawing calls to the
 * SceneCanvas each method receives; the picture builds up there and nothing is returned. Most
 * scenes first call a room helper (CastleKitchen, Snug, HungRoom or WineVault), then place
 * figures, tables and the objects on them, and end with a tint and glow, often through the
 * matching light helper. The order matters because later calls go over earlier ones. Positions are
 * set by hand in one frame about 300 units wide with y growing downwards, so things that belong
 * together must be moved together.
 */
namespace Veyrand.Game.Art;

/// <content>Kitchens, cellars and small tables.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Has to be the first call of a kitchen scene, since the rest is drawn over it. Hearth,
    /// barrels and sacks have their feet at 142 to 148, just below the 138 given to Hall, which
    /// keeps them by the back wall behind the figures.
    /// </summary>
    private static void CastleKitchen(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09878), Rgb(0x8E7458), 138);
        scene.Put("things/hearth", 76, 142, 0.96f, hasShadow: false);
        scene.Put("things/pan-rack", 196, 94, 1.05f, hasShadow: false);
        scene.Put("things/barrel", 282, 148, 0.8f);
        scene.Put("things/sack", 254, 148, 0.8f);
        // Centred on the hearth's x of 76, 16 units above its foot. KitchenLight repeats this
        // centre, so moving the hearth means changing both glows.
        scene.Glow(76, 126, 100, Rgb(0xFFB860, 170));
    }

    /// <summary>
    /// Closes a kitchen scene once the figures are placed, so that the warm tint takes them in
    /// along with the room. The glow is smaller and fainter than the one in CastleKitchen (70 and
    /// 60 against 100 and 170) and adds to it.
    /// </summary>
    private static void KitchenLight(SceneCanvas scene)
    {
        scene.Shade(Rgb(0xF8E6CC));
        scene.Glow(76, 126, 70, Rgb(0xFFB860, 60));
    }

    private static void SilentPie(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Person(Cast.Cook, Pose.Whisper.Bent, 104, 186, 1.1f);
        scene.Put("things/board", 164, 192, 1);
        // An object on a board stands about 40 times the board's scale above the board's own y:
        // here 192 - 40 × 1 = 152, and a board at 194 with scale 0.9 gives 158. Change a board's y
        // or scale and the things on it must shift too.
        scene.Put("things/great-pie", 166, 152, 1, hasShadow: false);
        scene.Person(Cast.Peasant, Pose.Raise.Glad, 246, 190, 1.08f, flip: true);
        scene.Put("things/birdcage", 222, 150, 0.7f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Think, 44, 190, 1.15f);
        KitchenLight(scene);
    }

    private static void KitchenKeys(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Put("people/cook", 96, 188, 1.08f);
        scene.Person(Cast.Player, Pose.Think, 196, 184, 1.1f, flip: true);
        scene.Put("things/board", 160, 194, 1);
        scene.Put("motifs/key", 160, 154, 0.2f, hasShadow: false);
        scene.Put("things/papers", 134, 154, 1, hasShadow: false);
        scene.Put("motifs/cabbage", 196, 154, 0.18f, hasShadow: false);
        scene.Put("things/chest", 264, 190, 0.7f);
        scene.Put("pets/goose", 36, 190, 0.34f);
        KitchenLight(scene);
    }

    private static void BlueMushrooms(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Person(Cast.Cook, Pose.Work, 70, 170, 0.92f, flip: true);
        scene.Person(Cast.Maid, Pose.Folded.Up, 268, 176, 0.96f);
        scene.Person(Cast.Player, Pose.Think.Bent, 122, 186, 1.12f);
        scene.Put("things/board", 176, 194, 1);
        scene.Put("things/mushrooms", 172, 154, 1.3f, hasShadow: false);
        KitchenLight(scene);
    }

    private static void SpiceMerchant(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Person(Cast.Player, Pose.Think, 100, 188, 1.1f);
        scene.Put("people/merchant", 220, 188, 1.1f, flip: true);
        scene.Put("things/board", 160, 194, 0.9f);
        scene.Put("motifs/honey", 140, 158, 0.15f, hasShadow: false);
        scene.Put("motifs/coins", 166, 158, 0.14f, hasShadow: false);
        scene.Put("motifs/herbs", 188, 158, 0.18f, hasShadow: false);
        KitchenLight(scene);
    }

    private static void SpitBoy(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Put("things/spit", 80, 172, 1.1f);
        // Blot and smoke go over the spit, near the hearth's x of 76, and come before the sleeping
        // lad so that he stays in front of them.
        scene.Blot(74, 146, 18, 7, Rgb(0x2A2020, 200), 2);
        scene.Smoke(76, 130, 40, Rgb(0x3A3438, 150));
        scene.Put("people/lad-asleep", 152, 188, 1.3f, flip: true);
        scene.Put("people/cook", 208, 190, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Shrug, 262, 190, 1.06f, flip: true);
        KitchenLight(scene);
    }

    private static void CookKnows(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Put("people/cook", 108, 188, 1.1f);
        // The sack is the player's seat. It is drawn first, with the sitter 2 units to the left
        // and 4 higher, so the two calls have to move together.
        scene.Put("things/sack", 224, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Shrug.Seated, 222, 186, 1.1f, flip: true);
        scene.Put("things/board", 150, 194, 0.86f);
        scene.Put("motifs/honey", 134, 160, 0.16f, hasShadow: false);
        scene.Put("motifs/bowl", 166, 160, 0.16f, hasShadow: false);
        scene.Put("things/basket", 40, 190, 1.1f);
        KitchenLight(scene);
    }

    /// <summary>
    /// Builds its own hall and a cool tint in place of CastleKitchen and KitchenLight; the warm
    /// light comes from the doorway at x 52, where the cook stands.
    /// </summary>
    private static void KitchenDoor(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8E8490), Rgb(0x70685E), 150);
        scene.Put("things/doorway", 52, 154, 1, hasShadow: false);
        scene.Person(Cast.Cook, Pose.Think, 54, 160, 0.9f);
        // Five smaller, hazed figures between x 170 and 286 make up the back of the group. They
        // must precede the three larger ones at 188 to 190, which stand in front.
        scene.Crowd(Cast.Poor, Pose.Offer, 170, 286, 5, 166, 0.8f, flip: true, haze: Gloom);
        scene.Put("people/pauper", 142, 188, 1.02f, flip: true);
        scene.Person(Cast.Urchin, Pose.Offer, 184, 190, 1.1f, flip: true, holds: "things/wooden-bowl");
        scene.Put("people/pauper-woman", 226, 188, 1, flip: true);
        scene.Shade(Rgb(0x9098C0));
        // Glow and beam follow the cool tint so that they keep their warmth. The beam runs from
        // the doorway at (52, 150) to (150, 196), towards the people waiting.
        scene.Glow(52, 112, 120, Rgb(0xFFB860, 170));
        scene.Beam(52, 150, 44, 150, 196, 170, Rgb(0xFFC878, 90));
    }

    /// <summary>
    /// Wainscot follows Chamber directly, so that fireplace, window and pots are drawn over it. The
    /// fire's glow is set here, at the fireplace's x of 40.
    /// </summary>
    private static void Snug(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC0A078), Rgb(0x98744E), 140);
        Wainscot(scene, Rgb(0x74502E));
        scene.Put("things/fireplace", 40, 142, 0.8f, hasShadow: false);
        scene.Put("things/casement", 150, 92, 0.66f, haze: Rgb(0x2A3450, 150), hasShadow: false);
        scene.Put("things/pots", 236, 66, 0.62f, hasShadow: false);
        scene.Glow(40, 124, 100, Rgb(0xFFB860, 170));
    }

    /// <summary>
    /// Centres its glow at (150, 136), above the middle of the table, because Snug has already lit
    /// the fireplace. A scene that needs another mood skips this and sets its own tint, as
    /// EarlyToast does.
    /// </summary>
    private static void SnugLight(SceneCanvas scene)
    {
        scene.Shade(Rgb(0xF0DCC4));
        scene.Glow(150, 136, 80, Rgb(0xFFC878, 60));
    }

    private static void Overdressed(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/door", 266, 142, 0.7f, hasShadow: false);
        scene.Put("people/sit-friend", 46, 188, 1.04f);
        scene.Put("people/sit-wife", 112, 176, 0.96f);
        scene.Put("people/sit-gossip", 166, 188, 1.04f, flip: true);
        scene.Put("things/board", 106, 194, 0.9f);
        scene.Put("motifs/jug", 92, 158, 0.2f, hasShadow: false);
        scene.Put("motifs/garlic", 122, 158, 0.17f, hasShadow: false);
        scene.Play(ScenePart.Other, "people/grandee", 246, 190, 1.12f, flip: true);
        SnugLight(scene);
    }

    private static void SupperDice(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("people/sit-wife", 150, 170, 0.92f);
        // A seat is a separate piece and comes before its sitter. Chairs are 6 units behind the
        // sitter (62 and 68) and stools about 4; for a mirrored sitter the offset changes sign, as
        // with the stool at 230 and the youth at 226.
        scene.Put("things/chair", 62, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 68, 190, 1.1f, holds: "things/silver-cup");
        scene.Put("things/stool", 230, 190, 1);
        scene.Person(Cast.Youth.AsOther, Pose.Raise.Seated.Shouting, 226, 190, 1.1f, flip: true);
        scene.Put("things/board", 150, 194, 1);
        scene.Put("motifs/dice", 156, 154, 0.17f, hasShadow: false);
        scene.Put("motifs/coins", 118, 154, 0.17f, hasShadow: false);
        scene.Put("things/candle", 186, 154, 0.45f, hasShadow: false);
        scene.Put("things/saddle", 26, 190, 0.9f);
        SnugLight(scene);
    }

    private static void PlainSpeaking(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("people/sit-wife", 146, 172, 0.94f, flip: true);
        scene.Put("things/chair", 58, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 64, 190, 1.1f, holds: "things/silver-cup");
        scene.Person(Cast.Baron.AsOther, Pose.Talk, 228, 190, 1.1f, flip: true, holds: "things/parchment");
        scene.Put("things/board", 148, 194, 1);
        scene.Put("motifs/jug", 122, 154, 0.2f, hasShadow: false);
        scene.Put("motifs/bowl", 172, 154, 0.16f, hasShadow: false);
        scene.Put("things/candle", 148, 154, 0.45f, hasShadow: false);
        SnugLight(scene);
    }

    private static void OldMutton(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/stool", 72, 190, 1);
        scene.Person(Cast.Baron.AsOther, Pose.Weep.Seated, 76, 190, 1.08f);
        scene.Put("people/sit-sulker", 226, 190, 1.08f, flip: true);
        scene.Put("things/board", 150, 194, 1);
        // The green haze on the meat and the green smoke 22 units above it (154 against 132)
        // together make the roast look spoiled, so keep the two aligned.
        scene.Put("motifs/roast", 150, 154, 0.32f, haze: Rgb(0x6A7A3A, 90), hasShadow: false);
        scene.Smoke(148, 132, 26, Rgb(0xA8C070, 170));
        scene.Put("people/hound", 276, 190, 0.42f);
        SnugLight(scene);
    }

    private static void EmptyStool(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/chair", 38, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 44, 190, 1.06f, holds: "things/silver-cup");
        scene.Put("people/sit-friend", 104, 174, 0.96f);
        scene.Put("people/sit-gossip", 154, 174, 0.96f);
        scene.Put("things/board", 134, 194, 1);
        scene.Put("motifs/jug", 112, 154, 0.2f, hasShadow: false);
        scene.Put("motifs/bowl", 170, 154, 0.16f, hasShadow: false);
        scene.Put("things/stool", 226, 190, 1.2f);
        SnugLight(scene);
        // Comes after SnugLight so that the tint does not dull it. The beam runs from (154, 70),
        // by the window, to (226, 190), exactly where the stool stands; move the stool and this
        // end must follow.
        scene.Beam(154, 70, 30, 226, 190, 56, Rgb(0xC8D8F0, 70));
    }

    private static void FamilySupper(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("people/sit-dame", 58, 188, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Work, 130, 176, 1.04f, holds: "motifs/dagger");
        scene.Person(Cast.Boy, Pose.Offer, 196, 172, 1.1f, flip: true, holds: "things/wooden-bowl");
        // At scale 1.16 the table top is about 46 units up, so roast and cup use 194 - 46 = 148.
        // The player is drawn afterwards and stands in front of the table.
        scene.Put("things/short-table", 150, 194, 1.16f);
        scene.Put("motifs/roast", 160, 148, 0.3f, hasShadow: false);
        scene.Put("things/silver-cup", 112, 148, 1.1f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 254, 190, 1.1f, flip: true);
        SnugLight(scene);
    }

    private static void SailorUncle(SceneCanvas scene)
    {
        Snug(scene);
        scene.Person(Cast.Dame.AsOther, Pose.Weep, 50, 188, 1.04f);
        scene.Person(Cast.Player, Pose.Shrug, 110, 176, 1.02f);
        scene.Put("things/board", 110, 194, 0.9f);
        scene.Put("things/pot", 104, 158, 0.8f, hasShadow: false);
        scene.Put("things/door", 262, 142, 0.7f, hasShadow: false);
        scene.Put("people/sailor", 220, 190, 1.16f, flip: true);
        SnugLight(scene);
    }

    private static void BrownBottle(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/chair", 82, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Shrug.Seated.Back, 88, 190, 1.1f);
        scene.Put("things/board", 150, 194, 0.9f);
        scene.Put("motifs/roast", 130, 158, 0.24f, hasShadow: false);
        scene.Person(Cast.Dame.AsOther, Pose.Offer, 216, 190, 1.12f, flip: true);
        // Placed by hand instead of through holds: 24 units left of the dame at x 216, with its
        // smoke 24 units above. All three calls have to move together.
        scene.Put("motifs/flask", 192, 140, 0.24f, haze: Rgb(0x5A3418, 170), hasShadow: false);
        scene.Smoke(192, 116, 18, Rgb(0xA89060, 160));
        SnugLight(scene);
    }

    private static void GooseGrease(SceneCanvas scene)
    {
        Snug(scene);
        // Both shirted figures use one asset. Play marks this one as the player, while the other
        // is mirrored and hazed to tell them apart; the tub at 122 is midway between 60 and 184.
        scene.Play(ScenePart.Player, "people/sit-shirt", 60, 190, 1.04f);
        scene.Put("people/sit-shirt", 184, 190, 1.04f, flip: true, haze: Rgb(0x8A6A4A, 40));
        scene.Put("things/tub", 122, 190, 0.9f);
        scene.Smoke(116, 158, 26, Rgb(0xFFFFFF, 130));
        scene.Put("people/aunt", 252, 190, 1.08f, flip: true);
        scene.Put("things/helm-red", 22, 190, 0.8f);
        scene.Put("things/helm-blue", 284, 190, 0.8f, flip: true);
        SnugLight(scene);
    }

    private static void FastDay(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("people/knight-eating", 84, 190, 1.14f);
        scene.Put("things/board", 146, 194, 0.9f);
        scene.Put("motifs/roast", 146, 158, 0.34f, hasShadow: false);
        scene.Person(Cast.Priest, Pose.Raise.Angry, 218, 190, 1.08f, flip: true);
        scene.Person(Cast.Cook, Pose.Shrug, 268, 186, 1.02f, flip: true);
        SnugLight(scene);
    }

    private static void InnNews(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/barrel", 176, 190, 0.9f);
        // Stands on the barrel, which at scale 0.9 rises about 40 units from its foot at 190,
        // hence y 150. The barrel has to be drawn first or it would cover his feet.
        scene.Person(Cast.Craftsman, Pose.Talk.Shouting, 176, 150, 0.9f, holds: "things/parchment");
        scene.Put("people/sit-friend", 50, 190, 1.04f);
        scene.Put("people/sit-wife", 98, 186, 0.98f);
        scene.Put("people/sit-elder", 226, 188, 1.02f, flip: true);
        scene.Put("people/sit-gossip", 272, 190, 1.04f, flip: true);
        SnugLight(scene);
    }

    private static void EarlyToast(SceneCanvas scene)
    {
        Snug(scene);
        scene.Person(Cast.Plotter, Pose.Raise, 84, 184, 1.06f, holds: "motifs/goblet");
        scene.Person(Cast.Duke.AsOther, Pose.Raise.Glad, 140, 176, 1.04f, holds: "motifs/goblet");
        scene.Person(Cast.Rogue, Pose.Raise, 190, 184, 1.06f, flip: true, holds: "motifs/goblet");
        scene.Put("things/board", 138, 194, 1);
        scene.Put("things/candle", 138, 154, 0.45f, hasShadow: false);
        scene.Person(Cast.Goodwife, Pose.Whisper, 268, 190, 1.06f, flip: true);
        // Takes the place of SnugLight with a darker tint and a strong glow above the candle at x
        // 138. With a size of 90 that glow ends near x 228, leaving the whispering goodwife at 268
        // in the dark.
        scene.Shade(Rgb(0xB8A4B0));
        scene.Glow(138, 136, 90, Rgb(0xFFB860, 170));
    }

    private static void ThirdCup(SceneCanvas scene)
    {
        Snug(scene);
        scene.Person(Cast.Lady.AsBeloved, Pose.Weep, 150, 168, 0.98f);
        scene.Put("things/stool", 76, 190, 1);
        // Cast.Player does not appear here: the youth takes that part through AsPlayer, beside the
        // lady as Beloved and the duke as Second. Recasting a figure must keep its part.
        scene.Person(Cast.Youth.AsPlayer, Pose.Offer.Seated.Sad, 80, 190, 1.08f);
        scene.Person(Cast.Duke.AsSecond, Pose.Folded.Angry, 228, 190, 1.14f, flip: true);
        scene.Put("things/board", 146, 194, 1);
        scene.Row(["motifs/goblet"], 122, 176, 3, 153, 0.16f);
        scene.Put("motifs/boot", 34, 190, 0.18f);
        SnugLight(scene);
    }

    private static void HungRoom(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x86686A), Rgb(0x7A5C48), 138);
        scene.Put("things/tapestry", 150, 112, 0.95f, hasShadow: false);
        // The curtains mirror each other about x 150, each x becoming 300 - x: 52 pairs with 248
        // and 30 with 270. Their outer edges at -2 and 302 overshoot the frame so that no gap
        // shows. The fold lines below keep the same symmetry, 14 with 286.
        scene.Shape("M-2 20H52Q50 100 30 144H-2Z", Rgb(0x6E2F3E));
        scene.Shape("M302 20H248Q250 100 270 144H302Z", Rgb(0x6E2F3E));
        scene.Line("M14 30V142M34 30Q32 100 22 142M286 30V142M266 30Q268 100 278 142", Rgb(0x4A2030), 0.8f);
    }

    /// <summary>
    /// HungRoom sets no glow of its own, so this call supplies the warm light as well as the tint
    /// and has to follow the figures.
    /// </summary>
    private static void HungLight(SceneCanvas scene)
    {
        scene.Shade(Rgb(0xDCC8C8));
        scene.Glow(150, 136, 100, Rgb(0xFFB860, 90));
    }

    private static void ListeningTable(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Person(Cast.Clerk, Pose.Whisper, 32, 150, 0.8f, haze: Gloom);
        scene.Person(Cast.Duke, Pose.Think.Seated, 70, 182, 1.06f);
        // The gossip holds the part of Other here, which is why the duke is cast without the
        // AsOther he has in ClerkInChest and SuddenSilence.
        scene.Play(ScenePart.Other, "people/sit-gossip", 116, 182, 1.1f);
        scene.Put("things/chair", 200, 182, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Seated, 194, 182, 1.1f, flip: true, holds: "things/silver-cup");
        scene.Person(Cast.Maid, Pose.Offer, 244, 178, 1.02f, flip: true, holds: "motifs/jug");
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/candle", 150, 152, 0.5f, hasShadow: false);
        scene.Put("motifs/jug", 92, 152, 0.19f, hasShadow: false);
        scene.Put("motifs/cheese", 214, 153, 0.15f, hasShadow: false);
        HungLight(scene);
    }

    private static void ClerkInChest(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Put("things/chest", 96, 190, 1.06f);
        // No clerk is placed in this scene; this pale patch beside the chest stands out instead.
        // It spans x 51 to 66 and y 154 to 169, and its steps are relative, so changing the first
        // point moves it whole.
        scene.Shape("M66 162l-12-8l-3 9l6 6l9-2Z", Rgb(0xF1E8D4));
        scene.Person(Cast.Duke.AsOther, Pose.Talk.Seated.Glad, 102, 164, 1.06f);
        scene.Put("things/chair", 242, 190, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Seated, 236, 190, 1.1f, flip: true, holds: "things/silver-cup");
        scene.Put("things/board", 176, 194, 0.66f);
        scene.Put("things/candle", 172, 168, 0.5f, hasShadow: false);
        HungLight(scene);
    }

    private static void SuddenSilence(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Person(Cast.Minstrel, Pose.Shrug, 268, 166, 0.88f, flip: true);
        // The only figure here that is not mirrored, so the dame, the duke, the sulker and the
        // minstrel all face the player.
        scene.Person(Cast.Player, Pose.Whisper.Shouting, 64, 180, 1.08f);
        scene.Put("people/sit-dame", 110, 182, 1, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Folded.Seated.Angry, 176, 182, 1.08f, flip: true);
        scene.Put("people/sit-sulker", 222, 182, 1, flip: true);
        scene.Put("things/high-table", 140, 196, 1.1f);
        scene.Put("things/candle", 144, 152, 0.5f, hasShadow: false);
        HungLight(scene);
    }

    private static void NotesAndStove(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Put("things/brazier", 244, 188, 1.05f);
        scene.Put("things/stool", 84, 190, 1);
        scene.Person(Cast.Player, Pose.Think.Seated, 88, 190, 1.12f);
        scene.Put("things/board", 152, 194, 0.96f);
        scene.Put("things/papers", 134, 156, 1.2f, hasShadow: false);
        scene.Put("motifs/quill", 158, 155, 0.2f, hasShadow: false);
        scene.Put("things/candle", 184, 156, 0.45f, hasShadow: false);
        HungLight(scene);
        // A second glow for the brazier at x 244, added after HungLight, whose own glow is centred
        // on x 150. Keep this x equal to the brazier's.
        scene.Glow(244, 132, 60, Rgb(0xFFB860, 170));
    }

    private static void NapkinMap(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Put("things/brazier", 40, 186, 0.95f);
        scene.Put("things/stool", 96, 190, 1);
        scene.Person(Cast.Player, Pose.Think.Seated, 100, 190, 1.1f);
        scene.Play(ScenePart.Other, "people/sit-gossip", 204, 190, 1.1f, flip: true);
        scene.Put("things/board", 152, 194, 0.74f);
        scene.Put("motifs/map", 152, 166, 0.2f, hasShadow: false);
        scene.Put("people/page", 264, 186, 1.15f, flip: true);
        HungLight(scene);
    }

    private static void LinedCloak(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8E7A68), Rgb(0x80664E), 140);
        scene.Put("things/doorway", 250, 144, 0.9f, hasShadow: false);
        scene.Put("people/fiddler", 246, 142, 0.66f, haze: Rgb(0xFFD490, 110));
        scene.Pole("M30 76H130", Rgb(0x9B7148), 3);
        scene.Put("motifs/cloak", 52, 136, 0.62f, hasShadow: false);
        // Repeats the asset of the first cloak, and the dark red haze sets it apart. Both hang
        // under the pole, so their x has to stay within its span of 30 to 130.
        scene.Put("motifs/cloak", 104, 136, 0.62f, haze: Rgb(0x6E2F3E, 150), hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Bent, 160, 190, 1.14f, flip: true, holds: "motifs/letter");
        scene.Shade(Rgb(0xB8A8BC));
        scene.Glow(240, 110, 130, Rgb(0xFFB860, 170));
    }

    private static void TwoLetters(SceneCanvas scene)
    {
        HungRoom(scene);
        scene.Person(Cast.Player, Pose.Offer.Sad, 112, 190, 1.18f, holds: "motifs/letter");
        scene.Put("things/board", 196, 194, 0.9f);
        scene.Put("things/candle", 186, 158, 0.55f, hasShadow: false);
        scene.Put("motifs/letter", 216, 158, 0.17f, hasShadow: false);
        HungLight(scene);
    }

    /// <summary>
    /// Leaves tint and glow to its callers, because the light falls from a different spot in each
    /// of the three scenes below.
    /// </summary>
    private static void WineVault(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9C8A74), Rgb(0x84705A), 138);
        scene.Vault(Rgb(0x9C8A74));
        scene.Row(["things/barrel"], 20, 100, 3, 146, 0.95f);
        // Second layer of the stack. If evenly spaced, the lower three stand at 20, 60 and 100, so
        // barrels at 40 and 80 rest over the gaps. The rise of 42, from 146 to 104, is about one
        // barrel's height at this scale.
        scene.Row(["things/barrel"], 40, 80, 2, 104, 0.9f);
    }

    private static void ButlersHand(SceneCanvas scene)
    {
        WineVault(scene);
        scene.Put("things/doorway", 262, 142, 0.9f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 88, 190, 1.1f);
        scene.Put("things/barrel", 152, 190, 1.15f);
        scene.Put("people/butler", 208, 190, 1.12f, flip: true);
        scene.Shade(Rgb(0xE8D4BC));
        scene.Glow(250, 110, 110, Rgb(0xFFC878, 130));
    }

    private static void BackCellar(SceneCanvas scene)
    {
        WineVault(scene);
        scene.Put("motifs/web", 272, 84, 0.44f, hasShadow: false);
        scene.Person(Cast.Steward, Pose.Offer, 122, 190, 1.1f, holds: "motifs/honey");
        scene.Put("things/barrel", 172, 190, 1);
        // Rests on top of the full-size barrel, 44 units above its foot (190 - 44 = 146), with the
        // greenish smoke 24 units higher. Barrel, jug and smoke share x 172.
        scene.Put("motifs/jug", 172, 146, 0.24f, hasShadow: false);
        scene.Smoke(172, 122, 18, Rgb(0xA8C070, 150));
        scene.Person(Cast.Player, Pose.Weep, 230, 190, 1.1f, flip: true);
        scene.Shade(Rgb(0xD4C0B4));
        scene.Glow(170, 130, 100, Rgb(0xFFC878, 130));
    }

    private static void GoldInBarrel(SceneCanvas scene)
    {
        WineVault(scene);
        scene.Put("things/barrel", 172, 188, 1.1f);
        scene.Put("things/gold-heap", 172, 142, 0.42f, hasShadow: false);
        scene.Put("motifs/coins", 200, 191, 0.18f);
        scene.Person(Cast.Steward.AsOther, Pose.Point.Glad, 112, 190, 1.1f);
        scene.Put("people/lantern-bearer", 250, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xC8B4AC));
        // The light seems to come from the gold: its x of 172 is that of the barrel and heap, not
        // of the lantern bearer at 250.
        scene.Glow(172, 136, 90, Rgb(0xFFD060, 190));
    }

    private static void HiredSilver(SceneCanvas scene)
    {
        Solar(scene);
        // Two pale rectangles, x 40 to 84 by y 56 to 100 and x 120 to 180 by y 52 to 100. They
        // follow Solar directly so that doorway and figures are drawn over them.
        scene.Fill("M40 56h44v44h-44ZM120 52h60v48h-60Z", Rgb(0xF6EEDC, 170));
        scene.Put("things/doorway", 262, 142, 0.84f, hasShadow: false);
        scene.Put("people/grey-gentleman", 258, 146, 0.8f, flip: true);
        scene.Put("things/chair", 42, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 48, 190, 1.06f, holds: "things/silver-cup");
        scene.Person(Cast.Baron.AsOther, Pose.Offer.Glad, 188, 186, 1.06f, flip: true, holds: "things/silver-cup");
        scene.Put("things/short-table", 122, 194, 1);
        scene.Put("things/fish-dish", 122, 154, 1, hasShadow: false);
        scene.Put("things/silver-cup", 88, 154, 1.1f, hasShadow: false);
    }
}
