using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>People who are drawn limb by limb, so that anybody can take any pose.</content>
public sealed partial class SceneCanvas
{
    private const float ChildScale = 0.62f;
    private const float GrownScale = 1.06f;
    private const float HalfGrown = 0.76f;

    private static readonly SKColor Gold = new(221, 174, 80);
    private static readonly SKColor Leather = new(138, 94, 56);
    private static readonly SKColor Bench = new(107, 75, 52);
    private static readonly string[] Hanging = ["motifs/lantern", "motifs/purse", "things/bucket", "things/basket", "things/sack"];

    /// <summary>Who plays in this picture, and in which season.</summary>
    public SceneTelling Telling { get; init; } = SceneTelling.AsDrawn;

    /// <summary>Somebody who looks to the right unless flipped, perhaps with a piece of the art in the hand.</summary>
    internal void Person(Costume who, Pose pose, float x, float ground, float scale = 1f, bool flip = false, string holds = null, SKColor haze = default)
    {
        if (Telling.Find(who.Part) is { } actor)
        {
            // A child whom the story has seen grow up was drawn large for a child, and a grown person too small to be one.
            scale = who.IsChild ? (actor.IsChild ? scale : Math.Min(scale, GrownScale)) : actor.IsChild ? scale * HalfGrown / ChildScale : scale;
            who = who.On(actor);
        }

        scale *= who.IsChild ? ChildScale : 1f;
        var isLying = pose.Stance == FigureStance.Lying;
        Blot(x + (2f * scale), ground, (isLying ? 48f : 20f) * scale, 4f * scale, Ink.WithAlpha(80), 2.4f * scale);
        canvas.Save();
        canvas.Translate(x, ground);
        canvas.Scale(flip ? -scale : scale, scale);
        if (isLying)
        {
            canvas.Translate(48f, -11f);
            canvas.RotateDegrees(-90f);
        }

        canvas.Translate(-50f, -100f);
        DrawInHaze(haze, new SKRect(-10f, -40f, 130f, 110f), () => DrawFigure(who, pose, holds));
        canvas.Restore();
    }

    /// <summary>Somebody of the story whom a piece of the art shows, or an understudy when the story's person is of the other sex or a child.</summary>
    internal void Play(
        ScenePart part, string piece, float x, float ground, float scale = 1f, bool flip = false, SKColor haze = default, bool hasShadow = true)
    {
        var understudy = Understudy.Find(piece);
        if (Telling.Find(part) is not { } actor || actor == new SceneActor(understudy.Who.IsWoman))
        {
            Put(piece, x, ground, scale, flip, haze, hasShadow);
            return;
        }

        x += understudy.Shift * (flip ? -scale : scale);
        if (understudy.Seat == Understudy.Stool)
        {
            DrawStool(x, ground, scale, flip);
        }
        else if (understudy.Seat != null)
        {
            Put(understudy.Seat, x, ground, scale, flip, haze);
            ground -= 30f * scale;
        }

        Person(understudy.Who.On(actor), understudy.Pose, x, ground, scale, flip, understudy.Holds, haze);
    }

    /// <summary>People side by side who all do the same.</summary>
    internal void Crowd(Costume[] people, Pose pose, float from, float to, int count, float ground, float scale, bool flip = false, SKColor haze = default)
    {
        var first = (int)Next(people.Length);
        for (var i = 0; i < count; i++)
        {
            var x = from + ((to - from) * i / Math.Max(1, count - 1)) + Next(4f) - 2f;
            Person(people[(first + i) % people.Length], pose, x, ground + (i % 2 * 3f * scale), scale * (0.95f + Next(0.1f)), flip, haze: haze);
        }
    }

    private static SKColor Paint(uint color) => new(0xFF000000u | color);

    /// <summary>How far the waist sinks, knee and ankle of both legs, and the skirts of a short and of a long garment.</summary>
    private static (float Drop, SKPoint[] Legs, string Short, string Long) GetLowerBody(FigureStance stance) => stance switch
    {
        FigureStance.Walking => (1f, [new(44, 79), new(36, 95), new(58, 78), new(62, 95)], "M41 52H59L65 70Q50 77 36 70Z",
            "M42 51H58Q66 74 70 95Q50 103 29 96Q38 76 42 51Z"),
        FigureStance.Running => (4f, [new(42, 81), new(25, 86), new(66, 74), new(64, 95)], "M41 55H59L68 69Q52 80 34 71Z",
            "M42 54H58Q72 68 72 92Q46 100 20 86Q36 76 42 54Z"),
        FigureStance.Seated => (16f, [new(71, 74), new(72, 95), new(66, 75), new(65, 95)], "M41 67H59L66 69Q69 76 65 81H41Q38 74 41 67Z",
            "M41 67H58Q72 67 74 76L77 96Q66 101 56 96V82H41Q38 74 41 67Z"),
        FigureStance.Kneeling => (20f, [new(67, 79), new(66, 95), new(48, 96), new(31, 95)], "M41 71H59L65 85Q52 95 38 89Z",
            "M42 70H58Q66 84 66 99H24Q24 93 36 91Q39 80 42 70Z"),
        FigureStance.OnGround => (36f, [new(70, 85), new(83, 95), new(66, 82), new(74, 95)], "M41 87H59L63 92L60 100H40Q37 93 41 87Z",
            "M41 87H56Q63 77 70 80L82 99H40Q37 93 41 87Z"),
        _ => (0f, [new(44, 79), new(42, 95), new(56, 79), new(56, 95)], "M41 51H59L62 70Q50 76 38 70Z", "M42 50H58Q63 76 67 97Q50 103 32 97Q38 76 42 50Z"),
    };

    private void DrawStool(float x, float ground, float scale, bool flip)
    {
        canvas.Save();
        canvas.Translate(x, ground);
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.Translate(-50f, -100f);
        Shape("M39 80H43V100H39Z", Bench);
        Shape("M54 80H58V100H54Z", Bench);
        Shape("M36 77H61V81.5H36Z", PortraitPalette.Lighter(Bench, 0.2f));
        canvas.Restore();
    }

    private void DrawFigure(Costume who, Pose pose, string holds)
    {
        var (drop, legs, shortSkirt, longSkirt) = GetLowerBody(pose.Stance);
        var cloth = Paint(who.Cloth);
        AboveTheWaist(() =>
        {
            if (who.Cloak != 0)
            {
                var hem = 94f - drop;
                Shape(FormattableString.Invariant($"M49 27Q39 30 37 48L{30f + (pose.Lean * 0.7f)} {hem}Q42 {hem + 5f} 52 {hem}V40Z"), Paint(who.Cloak));
            }

            DrawArm(who, PortraitPalette.Darker(cloth, 0.14f), new SKPoint(53f, 35f), pose.FarElbow, pose.FarHand);
        });
        for (var leg = 0; leg < legs.Length; leg += 2)
        {
            DrawLeg(who, new SKPoint(47f + (leg * 2.5f), 60f + drop), legs[leg], legs[leg + 1], pose.Stance);
        }

        DrawSkirt(who, who.IsLong ? longSkirt : shortSkirt, drop);
        AboveTheWaist(() =>
        {
            DrawChest(who);
            DrawHead(who, pose);
            if (holds != null)
            {
                DrawHeld(holds, pose.Hand, 100f - drop);
            }

            DrawArm(who, cloth, new SKPoint(47f, 36f), pose.Elbow, pose.Hand);
        });

        void AboveTheWaist(Action draw)
        {
            canvas.Save();
            canvas.Translate(0f, drop);
            canvas.RotateDegrees(pose.Lean, 50f, 53f);
            draw();
            canvas.Restore();
        }
    }

    private void DrawLeg(Costume who, SKPoint hip, SKPoint knee, SKPoint ankle, FigureStance stance)
    {
        if (who.IsLong && stance is FigureStance.Kneeling or FigureStance.Running)
        {
            return;
        }

        if (!who.IsLong)
        {
            DrawLimb(hip, knee, ankle, Paint(who.Legs), 9f, 6.4f);
        }

        canvas.Save();
        canvas.Translate(ankle);
        canvas.RotateDegrees(knee.X - ankle.X > 12f ? 80f : 0f);
        Shape("M-3.4 -4H3.2Q3.4 0 6 .6Q10.6 .4 10.2 5H-3.6Z", Leather);
        canvas.Restore();
    }

    private void DrawSkirt(Costume who, string path, float drop)
    {
        var cloth = Paint(who.Cloth);
        Shape(path, cloth);
        using var skirt = SKPath.ParseSvgPathData(path);
        canvas.Save();
        canvas.ClipPath(skirt, antialias: true);
        var hem = skirt.TightBounds.Bottom;
        Line(FormattableString.Invariant($"M47 {60f + drop}L43 {hem - 5f}M54 {62f + drop}L57 {hem - 5f}"), PortraitPalette.Darker(cloth, 0.32f), 0.7f);
        if (who.Apron != 0)
        {
            Shape(FormattableString.Invariant($"M51 {52f + drop}H72V{hem - 9f}Q60 {hem - 5f} 52 {hem - 8f}Z"), Paint(who.Apron));
        }

        if (who.HasTrim)
        {
            Line(FormattableString.Invariant($"M22 {hem - 8f}Q50 {hem + 3f} 78 {hem - 8f}"), Gold, 1.9f);
        }

        canvas.Restore();
        Line(path, Ink, 0.85f);
    }

    private void DrawChest(Costume who)
    {
        var isGown = who.Garb == FigureGarb.Gown;
        Shape("M47 22H54V32H47Z", Paint(who.Skin));
        Shape(
            isGown
                ? "M42 53Q43 46 41.6 39Q41 29 47 28Q51 31 55 28Q61 35 59.5 42Q57 47 58 53Z"
                : "M41 53Q41.5 46 40.6 39Q41 28 47 27Q51 29 55 27Q61 30 60 40L59 53Z",
            Paint(who.Cloth));
        if (who.Garb == FigureGarb.Mail)
        {
            Line("M44 37q2 2 4 0t4 0t4 0M44 42q2 2 4 0t4 0t4 0M44 47q2 2 4 0t4 0t4 0", Ink.WithAlpha(130), 0.5f);
        }

        Shape("M41 50Q50 53 59 50V53.4Q50 56.4 41 53.4Z", isGown && who.HasTrim ? Gold : Leather);
        if (who.Cloak != 0)
        {
            Shape("M43 28Q50 32 56 27Q59 33 55 35Q47 37.6 41.6 34Z", Paint(who.Cloak));
            Shape("M53.4 32.6a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0Z", Gold);
        }
    }

    private void DrawArm(Costume who, SKColor sleeve, SKPoint shoulder, SKPoint elbow, SKPoint hand)
    {
        var reach = SKPoint.Normalize(hand - elbow);
        var wrist = hand - new SKPoint(reach.X * 4f, reach.Y * 4f);
        Shape(FormattableString.Invariant($"M{hand.X - 2.9f} {hand.Y}a2.9 2.7 0 1 0 5.8 0a2.9 2.7 0 1 0 -5.8 0Z"), Paint(who.Skin));
        DrawLimb(shoulder, elbow, wrist, sleeve, 7.2f, 5.6f);
        if (who.HasTrim)
        {
            Line(FormattableString.Invariant($"M{wrist.X - (reach.Y * 2f)} {wrist.Y + (reach.X * 2f)}l{reach.Y * 4f} {-reach.X * 4f}"), Gold, 1.7f);
        }
    }

    private void DrawLimb(SKPoint root, SKPoint joint, SKPoint end, SKColor color, float thick, float thin)
    {
        foreach (var (shade, more, shift) in new[] { (Ink, 1.7f, 0f), (Shaded(color), 0f, 0f), (color, -1.6f, -0.55f) })
        {
            Line(FormattableString.Invariant($"M{root.X + shift} {root.Y + shift}L{joint.X + shift} {joint.Y + shift}"), shade, thick + more);
            Line(FormattableString.Invariant($"M{joint.X + shift} {joint.Y + shift}L{end.X + shift} {end.Y + shift}"), shade, thin + more);
        }
    }

    /// <summary>Things keep their size, and the long ones stand on the ground; any other picture is made small enough for a hand.</summary>
    private void DrawHeld(string piece, SKPoint hand, float ground)
    {
        var (width, height) = book.GetSize(FindPiece(piece));
        var size = piece switch
        {
            "motifs/coin" or "motifs/ring" => 8f,
            "motifs/torch" or "motifs/dagger" or "motifs/crown" => 24f,
            _ => 17f,
        };
        var scale = piece.StartsWith("things/", StringComparison.Ordinal) ? 1f : size / Math.Max(width, height);
        var foot = height * scale > 60f ? Math.Min(ground, hand.Y + 56f) : Hanging.Contains(piece) ? hand.Y + (height * scale) - 1f : hand.Y + 2.5f;
        Put(piece, hand.X + 1.5f, foot, scale, hasShadow: false);
    }
}
