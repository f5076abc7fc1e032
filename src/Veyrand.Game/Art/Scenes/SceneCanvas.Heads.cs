using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>The faces, hair and hats of the people who are drawn limb by limb.</content>
public sealed partial class SceneCanvas
{
    private const string CapShape = "M42.6 15Q41 5 50 4.4Q58.4 4.4 58 12.4Q50 11.4 42.6 15Z";

    private static readonly SKColor Steel = new(185, 190, 194);

    private void DrawHead(Costume who, Pose pose)
    {
        var hair = Paint(who.HairColor);
        var showsHair = who.Hat is not (FigureHat.Veil or FigureHat.Hood or FigureHat.Helmet);
        canvas.Save();
        canvas.RotateDegrees(pose.Nod, 50f, 26f);
        var size = who.IsChild ? 1.32f : 1.08f;
        canvas.Scale(size, size, 50f, 27f);
        if (showsHair && who.Hair == FigureHair.Long)
        {
            Shape("M47 9Q41 12 41.4 22Q41 34 38 46Q45 47 47 38Q49 28 49 16Z", hair);
        }

        Shape("M57.2 25.2Q58.9 22.6 58 19.6L60.3 18.4L57.6 15C57 7 44 7.4 44 17Q44.4 22.4 50.6 25.3Q53.6 26.9 57.2 25.2Z", Paint(who.Skin));
        Blot(53.4f, 20.4f, 1.8f, 1.3f, new SKColor(226, 130, 110, 130), 0.3f);
        if (who.Hair is FigureHair.Bearded)
        {
            Shape("M49.4 19Q51 23.4 54.6 21.4L58.4 20.6Q60 25 57.4 29Q55 32.4 51.6 28.6Q48 24.6 49.4 19Z", hair);
        }
        else if (who.Hair is FigureHair.LongBearded or FigureHair.Bald)
        {
            Shape("M49.4 19Q51 23.4 54.6 21.4L58.4 20.6Q61.4 29 56 39Q47.4 29 49.4 19Z", hair);
        }

        DrawFace(pose.Mood);
        Shape(
            who.Hair == FigureHair.Bald ? "M44 14.6Q47 15 49 17L47.4 23Q42.6 21 44 14.6Z"
                : "M57.4 11.8Q54 14.6 49 15.6Q49 20 47 23.4Q41 21 43.4 12.4Q46 5.6 52.6 6.6Q56 7.6 57.4 11.8Z",
            hair);
        DrawHat(who.Hat, Paint(who.HatColor));
        if (who.Hat == FigureHat.Helmet && who.Hair == FigureHair.Long)
        {
            Shape("M42 27Q37 31 39 37Q36 41 38.4 46L39.4 52L42.4 46.6Q45 42 42.6 38Q46 32 45 28Z", hair);
            Line("M39.4 36.6L42.6 38M38.4 45L42.6 46", Ink, 0.6f);
        }

        canvas.Restore();
    }

    private void DrawFace(FigureMood mood)
    {
        if (mood == FigureMood.Asleep)
        {
            Line("M54 16.8q1.2 1 2.4 0", Ink, 0.6f);
        }
        else
        {
            Blot(55.3f, 16.8f, 0.8f, 1f, Ink, 0.1f);
        }

        var (brow, mouth) = mood switch
        {
            FigureMood.Glad => ("M53.6 14.6q1.5 -1.2 3 -.2", "M54.8 21.6q1.3 2 3.3 .8"),
            FigureMood.Angry => ("M53.4 14l3.4 1.6", "M55.2 23.4q1.3 -1.2 2.9 -.8"),
            FigureMood.Sad => ("M53.4 15.6l3.2 -1.4", "M55.2 23.6q1.3 -1.3 2.9 -1"),
            FigureMood.Shouting => ("M53.6 14.2q1.5 -1.2 3 -.2", "M56.2 22.4h1.4v1.2h-1Z"),
            _ => ("M53.7 14.7q1.5 -.7 3 -.2", "M55.7 22.4h2.3"),
        };
        Line(brow, Ink, 0.6f);
        Line(mouth, new SKColor(92, 40, 34), mood == FigureMood.Shouting ? 1.6f : 0.65f);
    }

    private void DrawHat(FigureHat hat, SKColor color)
    {
        (string Path, SKColor Color)[] parts = hat switch
        {
            FigureHat.Cap => [(CapShape, color), ("M42.2 13.4Q50 9.6 58.4 10.8V13.2Q50 12.2 42.6 16Z", Shaded(color))],
            FigureHat.Feather => [("M47 8Q42 -2 34 1Q38 8 46 10Z", Paint(0xF1E8D4)), ("M41 14.6Q42 4 51 4.6Q56 5.6 57.4 9.6L62 12.4Q50 11.6 41 14.6Z", color)],
            FigureHat.Circlet => [("M42.8 12.2Q50 9.2 57.6 11V13.2Q50 11.6 42.8 14.4Z", Gold)],
            FigureHat.Crown => [("M43.4 12.6L42 3L46.6 7L50 .6L53.4 6.6L58 2.4L57.2 11.6Q50 10.4 43.4 12.6Z", Gold)],
            FigureHat.Veil => [("M58 12.6Q56 5 49 5.6Q41 7 41 18Q41 28 38 37Q44 39 48 33Q51 24 50 16Q53 12.6 58 12.6Z", color)],
            FigureHat.Kerchief =>
                [("M44 21L38 25L42 27.6Z", color), ("M57.8 11.6Q55 5 49 5.8Q41 7.6 42 18Q42.4 23 46.4 24Q49.4 20 49.4 14.6Q53 11.6 57.8 11.6Z", color)],
            FigureHat.Hood => [("M60 13Q57 3.4 48 4.4L38.6 7Q41 11 40.6 18Q40 27 40 33Q50 37 58 31Q50 27 50.4 17Q53 12 60 13Z", color)],
            FigureHat.Helmet =>
            [
                ("M43 14H50Q49 24 53 28Q47 31.6 41.6 29Z", Paint(0x7B7A80)), ("M42.6 14.6Q43 6 50.4 1.6Q58 6 58.4 13.4Z", Steel),
                ("M42.2 13.6L58.6 12V14L42.4 15.8Z", Gold),
            ],
            FigureHat.Straw => [("M44 11Q44 3.4 50.4 3.4Q56.6 3.4 57 10Z", Paint(0xD2B478)), ("M37 14Q48 7 64 10.6Q52 14.6 37 14Z", Paint(0xD2B478))],
            FigureHat.Turban => [("M42.4 17Q37.6 4 49.6 2.4Q61 2.4 58.6 12.8Q50 12 42.4 17Z", color), ("M41 11.6Q49 4.6 58 6Q49 8.6 42.4 16Z", color)],
            FigureHat.Tall => [("M43 13.6L41.4 .6Q50 -2.4 58.6 -.4L57.8 12Z", color), ("M42.8 11.4L58 9.8V12.4L43 14.2Z", Gold)],
            FigureHat.Nightcap => [("M58 12.4Q57 3 48 3.4Q38 4 34 21Q39 15 42.6 15.4Q50 11.4 58 12.4Z", color)],
            _ => [],
        };
        foreach (var (path, shade) in parts)
        {
            Shape(path, shade);
        }
    }
}
