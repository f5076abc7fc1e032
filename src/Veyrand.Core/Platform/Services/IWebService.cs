namespace Veyrand.Core.Platform;

/// <summary>The way to the makers' web service and to files on the web. Whatever fails on that way fails with an <see cref="HttpRequestException"/>.</summary>
public interface IWebService
{
    /// <summary>What the server's addresses begin with, the same in every run; empty without a server.</summary>
    string Address { get; }

    /// <summary>Where a browser finds one of the server's addresses in this run; other addresses stay as they are.</summary>
    string Locate(string url);

    /// <summary>The text of the answer. A request with a form is a POST, one without a GET.</summary>
    Task<string> Send(string url, Dictionary<string, string> headers, Dictionary<string, string> form, int timeoutSeconds);

    /// <summary>Answers the status. Only with 200 is the file written, and then whole or not at all.</summary>
    Task<int> Download(string url, string path);
}
