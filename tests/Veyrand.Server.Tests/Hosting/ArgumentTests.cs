using System.Diagnostics;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Veyrand.Server.Hosting;
using Xunit;

namespace Veyrand.Server.Tests.Hosting;

public sealed class ArgumentTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("server-arguments-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>The way that is told to whoever runs a server: stopped, copied, and started again from the copy.</summary>
    [Fact]
    public async Task A_server_with_a_certificate_and_its_key_is_stopped_copied_and_started_again_with_all_that_it_had()
    {
        var (data, copy, pem) = (Path.Combine(folder, "data"), Path.Combine(folder, "copy"), await WriteCertificate());
        string[] https = ["--Kestrel:Certificates:Default:Path", pem, "--Kestrel:Certificates:Default:KeyPath", pem + ".key"];
        var login = new StringContent("""{"Secret":"0123456789-0123456789-0123456789"}""");
        Assert.Contains("\"NewlyCreated\":true", await Run([.. https, "--data", data], login));
        CopyFolder(data, copy);
        Assert.Contains("\"NewlyCreated\":false", await Run([.. https, "--data", copy], login));
    }

    [Theory]
    [InlineData("--urls", "nonsense")]
    [InlineData("--urls", "http://127.0.0.1:99999")]
    [InlineData("--urls", "https://127.0.0.1:0", "--Kestrel:Certificates:Default:Path", "CERTIFICATE")]
    [InlineData("--urls", "https://127.0.0.1:0", "--Kestrel:Certificates:Default:Path", "PEM")]
    [InlineData("--urls", "https://127.0.0.1:0", "--Kestrel:Certificates:Default:Path", "none.pem")]
    [InlineData("--urls", "https://127.0.0.1:0")]
    [InlineData("--address", "nonsense")]
    [InlineData("--pause-weekly", "maybe")]
    [InlineData("--data", "DAMAGED")]
    public async Task A_wrong_argument_is_named_in_a_line(params string[] arguments)
    {
        var certificate = Path.Combine(folder, "certificate.pfx");
        await File.WriteAllTextAsync(certificate, "none", TestContext.Current.CancellationToken);
        var pem = await WriteCertificate();
        var damaged = Directory.CreateDirectory(Path.Combine(folder, "damaged")).FullName;
        await File.WriteAllTextAsync(Path.Combine(damaged, "server.db"), "This is no database", TestContext.Current.CancellationToken);
        string[] all =
        [
            typeof(GameServer).Assembly.Location, "--data", folder,
            .. arguments.Select(text => text.Replace("CERTIFICATE", certificate).Replace("PEM", pem).Replace("DAMAGED", damaged)),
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
            Assert.Single(error.TrimEnd().Split('\n'));
        }
        finally
        {
            process.Kill();
        }
    }

    private static void CopyFolder(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target));
            File.Copy(file, target);
        }
    }

    /// <summary>Starts the server, logs in, and ends it as a terminal or a service manager does.</summary>
    private static async Task<string> Run(string[] arguments, HttpContent login)
    {
        string[] all = [typeof(GameServer).Assembly.Location, "--urls", "https://127.0.0.1:0", .. arguments];
        using var process = Process.Start(new ProcessStartInfo("dotnet", all) { RedirectStandardOutput = true });
        try
        {
            var address = (await process.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken)).Split(' ')[^1];
            using var http = new HttpClient(new HttpClientHandler { UseProxy = false, ServerCertificateCustomValidationCallback = (_, _, _, _) => true });
            using var answer = await http.PostAsync(address + "/backend/login", login, TestContext.Current.CancellationToken);
            using var stop = Process.Start("kill", ["-TERM", $"{process.Id}"]);
            await process.WaitForExitAsync(TestContext.Current.CancellationToken);
            return await answer.Content.ReadAsStringAsync(TestContext.Current.CancellationToken);
        }
        finally
        {
            process.Kill();
        }
    }

    private async Task<string> WriteCertificate()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var certificate = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        var file = Path.Combine(folder, "certificate.pem");
        await File.WriteAllTextAsync(file, certificate.ExportCertificatePem());
        await File.WriteAllTextAsync(file + ".key", key.ExportPkcs8PrivateKeyPem());
        return file;
    }
}
