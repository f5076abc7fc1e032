using System.Net;
using System.Text;

namespace Veyrand.Core.Platform;

/// <summary>The web service over HTTP.</summary>
public sealed class HttpWebService(ServerConnection server) : IWebService
{
    public string Address => server.IsAvailable ? server.Address : "";

    public string Locate(string url) => server.Locate(url);

    public async Task<string> Send(string url, Dictionary<string, string> headers, Dictionary<string, string> form, int timeoutSeconds)
    {
        var (method, content) = form == null ? (HttpMethod.Get, null) : (HttpMethod.Post, new FormUrlEncodedContent(form));
        return Encoding.UTF8.GetString(await server.Send(method, url, headers, content, timeoutSeconds).ConfigureAwait(false));
    }

    public async Task<int> Download(string url, string path)
    {
        var temporary = $"{path}.{Guid.NewGuid():N}.tmp";
        try
        {
            using (var file = File.Create(temporary))
            {
                await server.Download(url, null, file).ConfigureAwait(false);
                file.Flush(flushToDisk: true);
            }

            File.Move(temporary, path, overwrite: true);
            return (int)HttpStatusCode.OK;
        }
        catch (HttpRequestException exception) when (exception.StatusCode is { } status)
        {
            return (int)status;
        }
        finally
        {
            File.Delete(temporary);
        }
    }
}
