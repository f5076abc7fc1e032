namespace Veyrand.League.Hosting;

/// <summary>A day as a reader counts it, from 1: the preseason's days are its own, the playoffs' go on from the season's.</summary>
public readonly record struct LeagueDay(int Year, int Number, bool IsPreseason, bool IsPlayoffs)
{
    public override string ToString() => $"{(IsPreseason ? "preseason day" : "day")} {Number}";
}
