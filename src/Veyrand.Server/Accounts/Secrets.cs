using System.Security.Cryptography;
using System.Text;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Accounts;

/// <summary>Makes secrets, and the hashes that are stored in their place.</summary>
internal static class Secrets
{
    private const int PasswordRounds = 210_000;
    private const int ShortestDeviceId = 32;

    public static string Create() => RandomNumberGenerator.GetHexString(64, lowercase: true);

    /// <summary>For secrets that are random and long, which need neither salt nor slowness.</summary>
    public static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    public static string HashDeviceId(string? id) => id?.Length is >= ShortestDeviceId and <= 100 ? Hash(id) : throw new Refusal("bad_request");

    public static string HashPassword(string password) => HashPassword(password, PasswordRounds, RandomNumberGenerator.GetHexString(32));

    /// <summary>Takes as long where nothing is stored.</summary>
    public static bool IsPassword(string password, string? stored)
    {
        var parts = (stored ?? $"{PasswordRounds}:00:").Split(':');
        var attempt = HashPassword(password, int.Parse(parts[0], CultureInfo.InvariantCulture), parts[1]);
        return CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(attempt), Encoding.ASCII.GetBytes(stored ?? ""));
    }

    private static string HashPassword(string password, int rounds, string salt) =>
        $"{rounds}:{salt}:{Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(password, Convert.FromHexString(salt), rounds, HashAlgorithmName.SHA512, 32))}";
}
