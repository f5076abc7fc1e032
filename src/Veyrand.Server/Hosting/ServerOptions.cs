using SkiaSharp;
using Veyrand.Core.Platform;

namespace Veyrand.Server.Hosting;

/// <summary>Where a server listens and keeps its data, and what it is handed by whoever starts it.</summary>
public sealed record ServerOptions(string DataPath)
{
    /// <summary>Where the database ends for all that anybody may write into it. The players who are there have a little more.</summary>
    public const long MostBytesOfDatabase = 2L << 30;

    /// <summary>Separated by ";". Port 0 takes any that is free.</summary>
    public string Urls { get; init; } = "http://127.0.0.1:0";

    /// <summary>What the addresses in answers begin with; null for the host that the request names.</summary>
    public string? PublicAddress { get; init; }

    public string ContentPath { get; init; } = new AssetStore().ContentPath;

    public TimeProvider Time { get; init; } = TimeProvider.System;

    public bool IsWeeklyEventPaused { get; init; }

    /// <summary>False inside another program, whose signals the server must leave alone, and where it answers only to this machine's own names.</summary>
    public bool OwnsProcess { get; init; }

    /// <summary>How many new players, and how many new owners of cloud files, may come from one address in an hour: a class behind one router.</summary>
    public int MostNewcomers { get; init; } = 60;

    public long MostFileBytes { get; init; } = 96L << 20;

    public long MostBytesOfAPlayer { get; init; } = 256L << 20;

    public long MostBytesOfAllPlayers { get; init; } = 20L << 30;

    /// <summary>What the players' files leave of the disk, for the database to grow into.</summary>
    public long LeastFreeBytes { get; init; }

    public long MostDatabaseBytes { get; init; } = MostBytesOfDatabase;

    /// <summary>Draws the portrait of a key into a canvas of this width and height; without it the server has no pictures of suitors.</summary>
    public Action<string, SKCanvas, int, int>? PaintPortrait { get; init; }

    public Action<WebApplicationBuilder>? Configure { get; init; }
}
