using System.Diagnostics;
using Veyrand.Server.Hosting;
using Xunit;

namespace Veyrand.Server.Tests.Hosting;

public sealed class ArgumentTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("server-arguments-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("--urls", "nonsense")]
    [InlineData("--urls", "http://127.0.0.1:99999")]
    [InlineData("--urls", "https://127.0.0.1:0", "--Kestrel:Certificates:Default:Path", "CERTIFICATE")]
    [InlineData("--address", "nonsense")]
    [InlineData("--pause-weekly", "maybe")]
    [InlineData("--data", "DAMAGED")]
    public async Task A_wrong_argument_is_named_in_a_line(params string[] arguments)
    {
        var certificate = Path.Combine(folder, "certificate.pfx");
        await File.WriteAllTextAsync(certificate, "none", TestContext.Current.CancellationToken);
        var damaged = Directory.CreateDirectory(Path.Combine(folder, "damaged")).FullName;
        await File.WriteAllTextAsync(Path.Combine(damaged, "server.db"), "This is no database", TestContext.Current.CancellationToken);
        string[] all =
        [
            typeof(GameServer).Assembly.Location, "--data", folder,
            .. arguments.Select(text => text.Replace("CERTIFICATE", certificate).Replace("DAMAGED", damaged)),
        ];
        using var process = Process.Start(new ProcessStartInfo("dotnet", all) { RedirectStandardError = true });
        try
        {
            // A server that runs after all would never end.
            using var limit = new CancellationTokenSource(TimeSpan.FromMinutes(3));
            var error = await process.StandardError.ReadToEndAsync(limit.Token);
            await process.WaitForExitAsync(limit.Token);
            Assert.Equal(1, process.ExitCode);
            Assert.StartsWith("The server can't run: ", error);
            Assert.DoesNotContain("   at ", error);
        }
        finally
        {
            process.Kill();
        }
    }
}
