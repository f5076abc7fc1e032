namespace Veyrand.Core.Characters;

/// <summary>A kind of person who comes to a lord's court for money.</summary>
public sealed record CourtPost(int Gender, int MinAge, int MaxAge, int LeastWar)
{
    public const int Price = 50;

    public static readonly CourtPost Lady = new(Npc.GENDER_FEMALE, 20, 30, 0);
    public static readonly CourtPost General = new(Npc.GENDER_MALE, 30, 45, 3);
}
