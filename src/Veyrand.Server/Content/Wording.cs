namespace Veyrand.Server.Content;

/// <summary>Puts details into the server's texts.</summary>
internal static class Wording
{
    public static string Fill(string frame, params object[] details) => string.Format(CultureInfo.InvariantCulture, frame, details);

    public static T Pick<T>(IReadOnlyList<T> choices) => choices[Random.Shared.Next(choices.Count)];
}
