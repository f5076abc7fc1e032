using System.Security.Cryptography;
using Microsoft.Data.Sqlite;
using Veyrand.Server.Hosting;

var arguments = new ConfigurationBuilder().AddEnvironmentVariables().AddCommandLine(args).Build();
if (arguments["data"] is not { Length: > 0 } data)
{
    Console.Error.WriteLine("Usage: --urls URL --data FOLDER [--address PUBLIC_URL] [--pause-weekly true]");
    return 1;
}

var urls = arguments["urls"] ?? "http://127.0.0.1:5080";
try
{
    var options = new ServerOptions(data)
    {
        Urls = urls,
        PublicAddress = arguments["address"] is { } address ? new Uri(address).AbsoluteUri.TrimEnd('/') : null,
        IsWeeklyEventPaused = arguments.GetValue<bool>("pause-weekly"),
        OwnsProcess = true,
        LeastFreeBytes = ServerOptions.MostBytesOfDatabase,
        Configure = builder =>
        {
            builder.WebHost.UseKestrelHttpsConfiguration().ConfigureKestrel(kestrel => kestrel.Configure(arguments.GetSection("Kestrel")));
            builder.Logging.AddSimpleConsole(console => (console.SingleLine, console.TimestampFormat) = (true, "yyyy-MM-dd HH:mm:ss "));
            builder.Logging.AddFilter("Microsoft.Extensions.Hosting", LogLevel.None);
        },
    };

    await using var server = await GameServer.Start(options);
    Console.WriteLine($"Listening on {server.Address}");
    await server.WaitForShutdown();
    return 0;
}
catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or CryptographicException
    or FormatException or ArgumentException or InvalidOperationException or NotSupportedException or SqliteException)
{
    var isAboutCertificate = urls.Contains("https:", StringComparison.OrdinalIgnoreCase) && exception is CryptographicException or NotSupportedException;
    Console.Error.WriteLine("The server can't run: " + (isAboutCertificate
        ? "the certificate can't be used. --Kestrel:Certificates:Default:Path names it; a PEM file needs :KeyPath with its key too, a PFX file :Password."
        : exception.Message.Split('\n')[0].TrimEnd()));
    return 1;
}
