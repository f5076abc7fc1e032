using Veyrand.Benchmarks;

// Measures how long the game takes for what a player waits for, and how much memory:
//   dotnet run --project tests/Veyrand.Benchmarks -- days [years] [scenario] [relationships]
//   dotnet run --project tests/Veyrand.Benchmarks -- frames [seconds of each step] [screen ...]     (needs a screen)
//   dotnet run --project tests/Veyrand.Benchmarks -- memory [loads]                                 (needs a screen)
//   dotnet run --project tests/Veyrand.Benchmarks -- server [players] [seconds] [milliseconds between the calls of one]
//   dotnet run --project tests/Veyrand.Benchmarks -- league [seasons] [sport ...]
switch (args.FirstOrDefault() ?? "days")
{
    case "days":
        DaysBenchmark.Run(Number(1, 50), args.ElementAtOrDefault(2) ?? "the-whole-chessboard", Number(3, 0));
        return 0;
    case "frames":
        FramesBenchmark.Run(Number(1, 5), [.. args.Skip(2)]);
        return 0;
    case "memory":
        MemoryBenchmark.Run(Number(1, 10));
        return 0;
    case "server":
        return await ServerBenchmark.Run(Number(1, 200), Number(2, 10), Number(3, 100)) ? 0 : 1;
    case "league":
        LeagueBenchmark.Run(Number(1, 30), [.. args.Skip(2)]);
        return 0;
    default:
        Console.Error.WriteLine("Say 'days', 'league', 'frames', 'memory' or 'server'");
        return 1;
}

int Number(int place, int otherwise) => place < args.Length ? int.Parse(args[place]) : otherwise;
