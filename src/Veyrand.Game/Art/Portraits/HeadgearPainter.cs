/*
 * Picks one piece of headgear for a portrait and draws it in up to two passes. PaintBehind lays
 * the cloth that hangs at the back, and PaintFront draws the hat, band or jewel itself. Both
 * passes and CoversHair ask Choose, which works from the look alone, so they agree without storing
 * anything between calls. The back cloth is a closed shape with no opening for the face, so it has
 * to reach the canvas before the head does. A new kind of headgear needs an entry in
 * ChooseByCustom, a case in PaintFront and, if it hides hair or hangs behind, a place in those two
 * patterns.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws caps, veils, circlets and turbans.</summary>
public static class HeadgearPainter
{
    /// <summary>
    /// Shared by the baby's bonnet, the veils that are not dyed and the turbans of the clergy, so a
    /// change here shows in three places.
    /// </summary>
    private static readonly SKColor Linen = new(238, 228, 208);

    /// <summary>True when the headgear hides the hair, which then need not be drawn.</summary>
    public static bool CoversHair(PortraitLook look) =>
        look.Stage == PortraitStage.Adult && Choose(look) is Headgear.Veil or Headgear.Hood or Headgear.Turban or Headgear.Kalimavkion or Headgear.Mitre;

    /// <summary>
    /// Turban and mitre hide the hair too, but nothing of them hangs down, so this list is shorter
    /// than the one in CoversHair. A crowned adult gets no back cloth, because Choose then answers
    /// Crown.
    /// </summary>
    public static void PaintBehind(PortraitBrush brush, PortraitLook look)
    {
        // The whole chain of "or" is one pattern, so the Adult test guards each of the three kinds
        // and not just the first.
        if (look.Stage == PortraitStage.Adult && Choose(look) is Headgear.Veil or Headgear.Hood or Headgear.Kalimavkion)
        {
            // A veil takes its colour from VeilColor, as PaintVeil does, so back and front match
            // whichever colour is drawn. The further 0.12 of darkening below sets the back apart
            // as shadow.
            var cloth = Choose(look) == Headgear.Veil ? VeilColor(look) : PortraitPalette.Darker(look.Cloth, 0.15f);
            brush.Volume(
                "M100 34 C60 34 50 76 54 112 C56 140 50 158 40 176 L160 176 C150 158 144 140 146 112 C150 76 140 34 100 34 Z",
                PortraitPalette.Darker(cloth, 0.12f),
                0.7f,
                1.1f);
        }
    }

    /// <summary>
    /// The life stage is settled before any headgear is chosen: babies wear a bonnet, children only
    /// a crown, and adults whatever Choose returns.
    /// </summary>
    public static void PaintFront(PortraitBrush brush, PortraitLook look)
    {
        // This test comes before the crown, so a crowned baby still wears the bonnet.
        if (look.Stage == PortraitStage.Baby)
        {
            brush.Volume("M57 100 C48 62 70 42 100 42 C130 42 152 62 143 100 C142 80 126 68 100 68 C74 68 58 80 57 100 Z", Linen, 0.6f, 1.1f);
            return;
        }

        // A crowned child goes on to the switch, where Choose can only answer Crown for it.
        if (look.Stage == PortraitStage.Child && !look.IsCrowned)
        {
            return;
        }

        // Headgear.None has no case here, so a bare head simply falls through and nothing is
        // drawn.
        switch (Choose(look))
        {
            case Headgear.Circlet:
                PaintCirclet(brush, look);
                break;
            case Headgear.Laurel:
                PaintLaurel(brush);
                break;
            case Headgear.FurCap:
                PaintFurCap(brush, look);
                break;
            // The trim runs one unit above the hem of the cap and is 6 wide, so it covers the edge
            // of the felt. It must be drawn after the cap.
            case Headgear.Felt:
                brush.Volume("M64 74 C64 54 84 34 106 26 C114 32 138 54 136 74 Q100 62 64 74 Z", PortraitPalette.Darker(look.Cloth, 0.05f), 0.9f, 1.2f);
                brush.Line("M64 74 Q100 61 136 74", look.Trim, 6f);
                break;
            case Headgear.Turban:
                PaintTurban(brush, look);
                break;
            case Headgear.Veil:
                PaintVeil(brush, look);
                break;
            case Headgear.Hood:
                PaintHood(brush, look);
                break;
            case Headgear.Helmet:
                PaintHelmet(brush, look);
                break;
            case Headgear.RoundCap:
                brush.Volume("M66 68 L63 38 Q100 24 137 38 L134 68 Q100 56 66 68 Z", look.Cloth, 0.9f, 1.2f);
                brush.Line("M67 64 Q100 52 133 64", look.Trim, 3.4f);
                break;
            // The same curve is stroked twice, 7.4 wide in dark and then 5.6 in light, which
            // leaves a dark rim of 0.9 on either side.
            case Headgear.Ribbon:
                brush.Line("M66 73 Q100 57 134 73", PortraitPalette.Darker(look.Cloth, 0.5f), 7.4f);
                brush.Line("M66 73 Q100 57 134 73", PortraitPalette.Lighter(look.Cloth, 0.12f), 5.6f);
                break;
            case Headgear.Flowers:
                PaintFlowers(brush, look);
                break;
            case Headgear.Crown:
                CrownPainter.Paint(brush, look);
                break;
            // Cap and upper block have fixed dark colours, so the wearer's cloth does not show.
            // The block comes second because it overlaps the top of the cap.
            case Headgear.GuanHat:
                brush.Volume("M70 62 C72 40 84 30 100 30 C116 30 128 40 130 62 Q100 54 70 62 Z", new SKColor(38, 34, 38), 0.9f, 1.2f);
                brush.Volume("M84 34 L116 34 L112 16 L88 16 Z", new SKColor(48, 42, 46), 0.9f, 1.1f);
                brush.Line("M70 62 Q100 53 130 62", PortraitPalette.Gold, 2.6f);
                break;
            case Headgear.Eboshi:
                brush.Volume("M78 52 C80 30 92 19 110 17 C121 28 122 42 122 52 Q100 45 78 52 Z", new SKColor(30, 28, 32), 0.9f, 1.1f);
                break;
            // The two beads sit one unit beyond the ends of the pin and are drawn last to cover
            // them.
            case Headgear.HairPins:
                brush.Line("M70 48 L132 36", PortraitPalette.Darker(PortraitPalette.Gold, 0.5f), 3f);
                brush.Line("M70 48 L132 36", PortraitPalette.Gold, 1.9f);
                brush.Oval(133f, 36f, 4f, 4f, new SKColor(190, 60, 66));
                brush.Oval(69f, 48f, 3f, 3f, new SKColor(90, 150, 138));
                break;
            // The dark oval is about one unit larger than the red stone over it and remains
            // visible as its setting.
            case Headgear.Jewel:
                brush.Line("M100 45 V67", PortraitPalette.Gold, 1.6f);
                brush.Oval(100f, 70f, 3.6f, 4.4f, PortraitPalette.Darker(PortraitPalette.Gold, 0.4f));
                brush.Oval(100f, 70f, 2.5f, 3.2f, new SKColor(176, 40, 52));
                break;
            case Headgear.Mitre:
                brush.Volume("M66 76 C62 54 78 30 100 14 C122 30 138 54 134 76 Q100 64 66 76 Z", new SKColor(238, 228, 206), 0.8f, 1.2f);
                brush.Line("M66 75 Q100 63 134 75", PortraitPalette.Gold, 7f);
                brush.Line("M100 22 V62 M89 42 H111", PortraitPalette.Gold, 4f);
                break;
            case Headgear.Kalimavkion:
                brush.Volume("M66 76 L70 28 Q100 20 130 28 L134 76 Q100 66 66 76 Z", PortraitPalette.Darker(look.Cloth, 0.2f), 0.8f, 1.2f);
                brush.Line("M100 34 V54 M93 41 H107", PortraitPalette.Gold, 2.6f);
                break;
        }
    }

    /// <summary>On a man without a full beard, a hood looks like a veil; flowers in the hair are for the young.</summary>
    private static Headgear Choose(PortraitLook look) => ChooseByCustom(look) switch
    {
        Headgear.Hood when look is { IsFemale: false, Faith: null, Beard: <= 2 } => Headgear.Felt,
        Headgear.Flowers when look is { IsOfRipeAge: true, Legend: null } => look.IsEastAsian ? Headgear.HairPins : Headgear.Veil,
        var usual => usual,
    };

    /// <summary>
    /// Gives the headgear by rank, style and sex before age, beard and legend are considered.
    /// Callers should use Choose, which corrects this answer: a beardless man of the default style
    /// with Number 6 gets Hood here, and Felt from Choose if he has no faith.
    /// </summary>
    private static Headgear ChooseByCustom(PortraitLook look)
    {
        // Rank comes before style, so a crowned member of the clergy wears the crown and not the
        // mitre.
        if (look.IsCrowned)
        {
            return Headgear.Crown;
        }

        var n = look.Number;
        // An entry that stands twice in a list comes up twice as often, as None does for Roman
        // women. Adding, removing or moving an entry changes the headgear of existing portraits,
        // since Number points to a position. Clergy ignore Number and go by Faith, where a null or
        // unlisted faith ends in the fur cap.
        return look.Style switch
        {
            PortraitStyle.Roman => look.IsFemale
                ? Pick(n, Headgear.None, Headgear.Circlet, Headgear.Veil, Headgear.Ribbon, Headgear.None, Headgear.Laurel, Headgear.Flowers)
                : Pick(n, Headgear.None, Headgear.Laurel, Headgear.None, Headgear.RoundCap, Headgear.Ribbon, Headgear.None, Headgear.Helmet),
            PortraitStyle.Steppe => look.IsFemale
                ? Pick(n, Headgear.FurCap, Headgear.Circlet, Headgear.Felt, Headgear.None, Headgear.RoundCap, Headgear.Ribbon, Headgear.Veil)
                : Pick(n, Headgear.FurCap, Headgear.Felt, Headgear.None, Headgear.Helmet, Headgear.Ribbon, Headgear.None, Headgear.Hood),
            PortraitStyle.Persian => look.IsFemale
                ? Pick(n, Headgear.Jewel, Headgear.Veil, Headgear.Circlet, Headgear.RoundCap, Headgear.None, Headgear.Ribbon, Headgear.Hood)
                : Pick(n, Headgear.Turban, Headgear.Felt, Headgear.None, Headgear.Helmet, Headgear.Turban, Headgear.RoundCap, Headgear.Ribbon),
            PortraitStyle.Chinese => look.IsFemale
                ? Pick(n, Headgear.HairPins, Headgear.Flowers, Headgear.None)
                : Pick(n, Headgear.GuanHat, Headgear.None, Headgear.Ribbon),
            PortraitStyle.Japanese => look.IsFemale
                ? Pick(n, Headgear.HairPins, Headgear.None, Headgear.Flowers)
                : Pick(n, Headgear.Eboshi, Headgear.None, Headgear.Ribbon),
            PortraitStyle.Indian => look.IsFemale
                ? Pick(n, Headgear.Jewel, Headgear.Veil, Headgear.Flowers)
                : Pick(n, Headgear.Turban, Headgear.None, Headgear.Circlet),
            PortraitStyle.Clergy => look.Faith switch
            {
                "catholic" or "arian" => Headgear.Mitre,
                "orthodox" => Headgear.Kalimavkion,
                "islam" => Headgear.Turban,
                "zoroastrian" => Headgear.Turban,
                _ => Headgear.FurCap,
            },
            _ => look.IsFemale
                ? Pick(n, Headgear.None, Headgear.Veil, Headgear.Circlet, Headgear.Flowers, Headgear.RoundCap, Headgear.None, Headgear.Ribbon)
                : Pick(n, Headgear.Helmet, Headgear.None, Headgear.Ribbon, Headgear.FurCap, Headgear.None, Headgear.Felt, Headgear.Hood),
        };
    }

    /// <summary>
    /// The remainder wraps any number into the list: 9 with seven choices gives index 2. The number
    /// must not be negative, because the remainder keeps its sign and -1 would index outside the
    /// array. The list must not be empty, or the division fails.
    /// </summary>
    private static Headgear Pick(int number, params Headgear[] choices) => choices[number % choices.Length];

    /// <summary>
    /// One number in four gives undyed linen: 8 does, 9 gives the lightened cloth. Both passes call
    /// this, so the rule stands in one place.
    /// </summary>
    private static SKColor VeilColor(PortraitLook look) => look.Number % 4 == 0 ? Linen : PortraitPalette.Lighter(look.Cloth, 0.3f);

    /// <summary>
    /// Dark rim, band and a short highlight are stacked on nearly the same curve. Its middle lies
    /// at (70 + 2 * 55 + 70) / 4 = 62.5, which is where the stone is set, so a changed curve means
    /// a moved stone.
    /// </summary>
    private static void PaintCirclet(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M67 70 Q100 55 133 70", PortraitPalette.Darker(look.Trim, 0.6f), 6.4f);
        brush.Line("M67 70 Q100 55 133 70", look.Trim, 4.6f);
        brush.Line("M72 66 Q92 58 108 61", PortraitPalette.Lighter(look.Trim, 0.65f), 1.3f);
        brush.Oval(100f, 62.6f, 4.2f, 4.2f, PortraitPalette.Darker(look.Trim, 0.5f));
        // Even numbers get a red stone, odd ones a blue one.
        brush.Oval(100f, 62.6f, 3f, 3f, look.Number % 2 == 0 ? new SKColor(166, 40, 48) : new SKColor(44, 92, 124));
        // The glint sits up and to the left of the centre, and still wholly inside the stone of
        // radius 3.
        brush.Oval(98.9f, 61.4f, 0.9f, 0.9f, new SKColor(255, 235, 225));
    }

    /// <summary>
    /// Places leaves in mirrored pairs along an arc, from the brow out to the temples. The first
    /// pair lies at about x 88 and 112, y 59, and the last at about x 64 and 136, y 81.
    /// </summary>
    private static void PaintLaurel(PortraitBrush brush)
    {
        for (var i = 0; i < 7; i++)
        {
            // The sign mirrors both the offset from x = 100 and the turn of the leaf, so the
            // halves stay symmetrical.
            foreach (var side in new[] { -1f, 1f })
            {
                var angle = 0.24f + i * 0.2f;
                var x = 100f + side * MathF.Sin(angle + 0.1f) * 36f;
                var y = 84f - MathF.Cos(angle) * 26f;
                // The leaf path is drawn around the origin, so the canvas is moved first and
                // turned second, which spins the leaf about its own middle. Restore must follow
                // each leaf, or the moves would add up and also shift whatever is painted later.
                brush.Canvas.Save();
                brush.Canvas.Translate(x, y);
                brush.Canvas.RotateDegrees(side * (40f + i * 9f));
                brush.Volume("M0 -8 C5 -4 5 4 0 8 C-4 4 -4 -4 0 -8 Z", i % 2 == 0 ? new SKColor(190, 164, 84) : new SKColor(160, 140, 70), 1f, 0.8f);
                brush.Canvas.Restore();
            }
        }
    }

    /// <summary>
    /// Draws the cloth cap and then 90 short strokes of fur over its hem.
    /// </summary>
    private static void PaintFurCap(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M66 70 C66 44 80 30 100 29 C120 30 134 44 134 70 Q100 58 66 70 Z", look.Cloth, 0.9f, 1.2f);
        var fur = look.Number % 2 == 0 ? new SKColor(96, 70, 50) : new SKColor(168, 152, 130);
        // Each tuft below takes four draws from these dice, in this order: height, colour, bend
        // and tip. Keep that order when editing the loop if the fur is to look as it did.
        var dice = new PortraitDice("cap" + look.Number);
        for (var i = 0; i < 90; i++)
        {
            // Dividing by 89, the last index, makes t run from exactly 0 to 1, so x goes from 62
            // to 138. The base line is 74 at both ends and 63 in the middle, before the scatter of
            // up to 4. A new tuft count needs a new divisor.
            var t = i / 89f;
            var x = 62f + t * 76f;
            var y = 74f - MathF.Sin(t * MathF.PI) * 11f + dice.Between(-4f, 4f);
            var color = PortraitPalette.Mix(PortraitPalette.Darker(fur, 0.35f), PortraitPalette.Lighter(fur, 0.3f), dice.Between(0f, 1f));
            // Invariant formatting keeps the decimal point. Under a culture that writes a comma,
            // path data would read 62,5 as two numbers and the stroke would go astray.
            brush.Line(FormattableString.Invariant($"M{x} {y} q{dice.Between(-2f, 2f)} 3 {dice.Between(-3f, 3f)} 6"), color, 3f);
        }
    }

    /// <summary>
    /// The style decides between the two forms: clergy wear plain linen, others lightened cloth
    /// with a jewel at the front.
    /// </summary>
    private static void PaintTurban(PortraitBrush brush, PortraitLook look)
    {
        var cloth = look.Style == PortraitStyle.Clergy ? Linen : PortraitPalette.Lighter(look.Cloth, 0.25f);
        brush.Volume("M62 78 C52 54 72 28 100 27 C128 28 148 54 138 78 Q100 62 62 78 Z", cloth, 0.7f, 1.2f);
        // Partly transparent, so the shading of the cloth painted beforehand still shows through
        // the folds.
        var fold = PortraitPalette.Darker(cloth, 0.38f).WithAlpha(160);
        brush.Line("M62 76 Q92 42 136 52", fold, 1.5f);
        brush.Line("M64 66 Q92 34 128 40", fold, 1.5f);
        brush.Line("M70 74 Q108 50 139 66", fold, 1.5f);
        brush.Line("M138 76 Q112 48 72 44", fold, 1.2f);
        if (look.Style != PortraitStyle.Clergy)
        {
            brush.Oval(100f, 56f, 4.6f, 5.4f, PortraitPalette.Darker(PortraitPalette.Gold, 0.35f));
            brush.Oval(100f, 56f, 3.1f, 3.8f, new SKColor(44, 104, 92));
        }
    }

    /// <summary>
    /// Draws the front of the veil over the cloth from PaintBehind. The outline runs down the
    /// outside and back up along the cheeks and brow, which leaves the face open.
    /// </summary>
    private static void PaintVeil(PortraitBrush brush, PortraitLook look)
    {
        var cloth = VeilColor(look);
        // The path is split in the middle of a coordinate pair, so the space at the end of the
        // first piece is needed; without it 130 and 136 would merge into one number.
        brush.Volume(
            "M100 36 C62 36 54 74 56 108 C57 128 54 144 48 156 C60 158 68 150 70 136 C66 112 66 84 76 72 Q100 58 124 72 C134 84 134 112 130 " +
            "136 C132 150 140 158 152 156 C146 144 143 128 144 108 C146 74 138 36 100 36 Z",
            cloth,
            0.7f,
            1.1f);
        var fold = PortraitPalette.Darker(cloth, 0.35f).WithAlpha(120);
        brush.Line("M66 80 Q60 112 62 148", fold, 1.8f, 0.8f);
        brush.Line("M134 80 Q140 112 138 148", fold, 1.8f, 0.8f);
        // Follows the brow edge of the opening and comes last, to cover the seam between cloth and
        // skin.
        brush.Line("M74 73 Q100 58 126 73", look.Trim, 3f);
    }

    /// <summary>
    /// Built like the veil, with an outline that goes round the face. It uses the cloth colour
    /// undarkened, so it stands out from the darker piece that PaintBehind laid down. Here too the
    /// space where the string is split keeps 120 and 156 apart.
    /// </summary>
    private static void PaintHood(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(
            "M102 28 C66 34 52 72 54 108 C55 130 52 146 46 160 C60 164 72 160 80 156 C64 136 64 96 74 76 Q100 52 126 76 C136 96 136 136 120 " +
            "156 C128 160 140 164 154 160 C148 146 145 130 146 108 C148 72 136 38 102 28 Z",
            look.Cloth,
            0.9f,
            1.1f);
        // Traces the opening one unit further out than the cloth's own edge, so the two curves
        // must be changed together.
        brush.Line("M79 155 C63 136 63 96 73 75 Q100 51 127 75 C137 96 137 136 121 155", PortraitPalette.Darker(look.Cloth, 0.4f), 2.6f);
    }

    /// <summary>
    /// Dome, ribs and brim go on in that order: the ribs end between y 69 and 71, where the brim
    /// painted over them hides their ends.
    /// </summary>
    private static void PaintHelmet(PortraitBrush brush, PortraitLook look)
    {
        var iron = new SKColor(150, 156, 164);
        brush.Volume("M63 76 C62 50 80 32 100 24 C120 32 138 50 137 76 Q100 66 63 76 Z", iron, 1.5f, 1.2f);
        brush.Line("M100 26 V69 M97 27 Q76 46 76 71 M103 27 Q124 46 124 71", PortraitPalette.Darker(look.Trim, 0.2f), 3f);
        brush.Volume("M62 71 Q100 61 138 71 L138 78 Q100 68 62 78 Z", look.Trim, 1.2f, 1f);
    }

    /// <summary>
    /// Sets flowers along a green stem. Their arc, 65 - 50t(1 - t), nearly follows the stem: at i =
    /// 3, t is 0.5 and the flower sits at (100, 52.5), while the stem's middle is at 53.
    /// </summary>
    private static void PaintFlowers(PortraitBrush brush, PortraitLook look)
    {
        SKColor[] petals = [new(244, 238, 224), new(204, 84, 96), new(112, 140, 204), new(236, 196, 84)];
        brush.Line("M67 66 Q100 40 133 66", new SKColor(84, 116, 64), 4f);
        // Runs through 6 inclusive, which gives seven flowers. The divisor below is the last
        // index, so both change together.
        for (var i = 0; i <= 6; i++)
        {
            var t = i / 6f;
            var (x, y) = (68f + t * 64f, 65f - 50f * t * (1f - t));
            for (var petal = 0; petal < 5; petal++)
            {
                // Five petals stand a fifth of a turn apart. Adding i turns each flower by one
                // radian more than the last, so they do not look stamped.
                var angle = petal * MathF.Tau / 5f + i;
                // Neighbouring flowers alternate between two adjacent colours, wrapping at the end
                // of the list: with Number 3, even flowers take index 3 and odd ones index 0.
                brush.Oval(x + MathF.Cos(angle) * 2.8f, y + MathF.Sin(angle) * 2.8f, 2.3f, 2.3f, petals[(look.Number + i % 2) % petals.Length]);
            }

            // Drawn after the petals to close the small gap they leave in the middle.
            brush.Oval(x, y, 1.5f, 1.5f, PortraitPalette.Gold);
        }
    }

    /// <summary>
    /// The values are only compared by name, so their order carries no meaning. Each one but None
    /// has a case in PaintFront, and one without a case would silently draw nothing.
    /// </summary>
    private enum Headgear
    {
        None,
        Circlet,
        Laurel,
        FurCap,
        Felt,
        Turban,
        Veil,
        Hood,
        Helmet,
        RoundCap,
        Ribbon,
        Flowers,
        Crown,
        GuanHat,
        Eboshi,
        HairPins,
        Jewel,
        Mitre,
        Kalimavkion,
    }
}
