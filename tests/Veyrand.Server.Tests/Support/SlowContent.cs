using System.Net;

namespace Veyrand.Server.Tests.Support;

/// <summary>A body of which half is sent at once and the rest when the time has come.</summary>
internal sealed class SlowContent(byte[] content, Task time) : HttpContent
{
    protected override async Task SerializeToStreamAsync(Stream stream, TransportContext context)
    {
        await stream.WriteAsync(content.AsMemory(..(content.Length / 2)));
        await stream.FlushAsync();
        await time;
        await stream.WriteAsync(content.AsMemory((content.Length / 2)..));
    }

    protected override bool TryComputeLength(out long length)
    {
        length = content.Length;
        return true;
    }
}
