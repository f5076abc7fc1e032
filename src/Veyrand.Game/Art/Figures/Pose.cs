using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>
/// What a person in a scene does: a gesture, to which a stance and a mood can be added, as in <c>Pose.Offer.Kneeling.Sad</c>.
/// Elbows and hands are places on a figure that looks to the right and stands on (50, 100).
/// </summary>
internal sealed record Pose(SKPoint Elbow, SKPoint Hand, SKPoint FarElbow, SKPoint FarHand)
{
    public static readonly Pose Rest = new(new(45, 48), new(48, 60), new(56, 48), new(59, 59));
    public static readonly Pose Talk = new(new(49, 49), new(62, 51), new(61, 46), new(70, 38));
    public static readonly Pose Offer = new(new(53, 48), new(67, 48), new(60, 46), new(72, 47));
    public static readonly Pose Hold = Rest with { Elbow = new(53, 48), Hand = new(67, 47) };
    public static readonly Pose Point = Rest with { Elbow = new(60, 38), Hand = new(75, 34) };
    public static readonly Pose Raise = Rest with { Elbow = new(66, 40), Hand = new(70, 24) };
    public static readonly Pose Cheer = new(new(37, 27), new(34, 13), new(64, 29), new(70, 15));
    public static readonly Pose Lift = new(new(59, 40), new(71, 32), new(63, 37), new(75, 30));
    public static readonly Pose Pray = new(new(53, 48), new(64, 39), new(58, 47), new(65, 38)) { Nod = 10 };
    public static readonly Pose Weep = new(new(55, 43), new(59, 25), new(60, 43), new(62, 24)) { Nod = 16, Lean = 5, Mood = FigureMood.Sad };
    public static readonly Pose Think = new(new(55, 46), new(59, 30), new(58, 48), new(50, 50));
    public static readonly Pose Folded = new(new(45, 49), new(60, 46), new(60, 48), new(52, 44)) { Nod = -6 };
    public static readonly Pose Proud = new(new(35, 46), new(43, 54), new(65, 46), new(58, 54)) { Nod = -10 };
    public static readonly Pose Shrug = new(new(38, 48), new(27, 42), new(63, 48), new(74, 41));
    public static readonly Pose Work = new(new(55, 47), new(67, 53), new(62, 44), new(73, 50)) { Lean = 16, Nod = 6 };
    public static readonly Pose Pull = Offer with { Lean = -16, Stance = FigureStance.Walking };
    public static readonly Pose Whisper = Rest with { Elbow = new(58, 42), Hand = new(64, 26), Lean = 9 };

    public FigureStance Stance { get; private init; }

    public FigureMood Mood { get; private init; }

    /// <summary>Degrees by which the body bends forward at the waist.</summary>
    public float Lean { get; private init; }

    /// <summary>Degrees by which the head is bowed.</summary>
    public float Nod { get; private init; }

    // Not public: a record prints its public properties, and these would never end.
    internal Pose Walking => this with { Stance = FigureStance.Walking };

    internal Pose Running => this with { Stance = FigureStance.Running, Lean = 12 };

    internal Pose Seated => this with { Stance = FigureStance.Seated };

    internal Pose Kneeling => this with { Stance = FigureStance.Kneeling };

    internal Pose OnGround => this with { Stance = FigureStance.OnGround };

    internal Pose Lying => this with { Stance = FigureStance.Lying };

    internal Pose Bent => this with { Lean = 20, Nod = 4 };

    internal Pose Back => this with { Lean = -10 };

    internal Pose Up => this with { Nod = -22 };

    internal Pose Glad => this with { Mood = FigureMood.Glad };

    internal Pose Angry => this with { Mood = FigureMood.Angry };

    internal Pose Sad => this with { Mood = FigureMood.Sad, Nod = 14 };

    internal Pose Shouting => this with { Mood = FigureMood.Shouting };

    internal Pose Asleep => this with { Mood = FigureMood.Asleep };
}
