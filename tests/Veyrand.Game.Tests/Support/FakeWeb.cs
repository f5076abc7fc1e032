using System.Net;
using SkiaSharp;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>Stands for the web while it lives: it answers with the files it was given, and with "not found" otherwise.</summary>
public sealed class FakeWeb : HttpMessageHandler
{
    public FakeWeb() => Vezavodadodiz.Web = this;

    public Dictionary<string, Func<CancellationToken, Task<byte[]>>> Files { get; } = [];

    public List<string> Requests { get; } = [];

    /// <summary>A picture whose upper left quarter has the colour, and the rest is white.</summary>
    public static byte[] Paint(int width, int height, SKColor color, SKEncodedImageFormat format = SKEncodedImageFormat.Png)
    {
        using var bitmap = new SKBitmap(width, height);
        bitmap.Erase(SKColors.White);
        bitmap.Erase(color, new SKRectI(0, 0, width / 2, height / 2));
        using var data = bitmap.Encode(format, 95);
        return data.ToArray();
    }

    public string Serve(string name, byte[] bytes) => Serve(name, _ => Task.FromResult(bytes));

    public string Serve(string name, Func<CancellationToken, Task<byte[]>> answer)
    {
        var url = "https://pictures.example/" + name;
        Files[url] = answer;
        return url;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        Requests.Add(request.RequestUri.AbsoluteUri);
        return Files.TryGetValue(request.RequestUri.AbsoluteUri, out var answer)
            ? new HttpResponseMessage { Content = new ByteArrayContent(await answer(cancellationToken)) }
            : new HttpResponseMessage(HttpStatusCode.NotFound);
    }

    protected override void Dispose(bool disposing)
    {
        Vezavodadodiz.Web = null;
        base.Dispose(disposing);
    }
}
