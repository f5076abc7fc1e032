namespace Veyrand.Server.Hosting;

/// <summary>Ends a request with a "no", and undoes what it has written.</summary>
internal sealed class Refusal(string reason, int status = StatusCodes.Status400BadRequest) : Exception(reason)
{
    public int Status { get; } = status;

    public static void Unless(bool holds, string reason, int status = StatusCodes.Status400BadRequest)
    {
        if (!holds)
        {
            throw new Refusal(reason, status);
        }
    }

    /// <summary>The text, when there is one and it is no longer than this.</summary>
    public static string UnlessText(string? text, int mostLetters, string reason = "bad_request") =>
        !string.IsNullOrWhiteSpace(text) && text.Length <= mostLetters ? text : throw new Refusal(reason);
}
