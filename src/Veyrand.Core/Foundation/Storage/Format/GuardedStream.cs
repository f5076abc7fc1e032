using System.Runtime.CompilerServices;

namespace Veyrand.Core;

/// <summary>Memory that refuses to be read from too deep a call: objects nested without end raise an error and not a crash.</summary>
internal sealed class GuardedStream : MemoryStream
{
    private const int MaxDepth = 256 * 1024;

    private readonly nint start = GetStackPosition();

    public GuardedStream(byte[] content, int start)
        : base(content, start, content.Length - start, false)
    {
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        CheckDepth();
        return base.Read(buffer, offset, count);
    }

    public override int ReadByte()
    {
        CheckDepth();
        return base.ReadByte();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static nint GetStackPosition()
    {
        byte here = 0;
        return Unsafe.ByteOffset(ref Unsafe.NullRef<byte>(), ref here);
    }

    private void CheckDepth()
    {
        if (start - GetStackPosition() > MaxDepth)
        {
            throw new InvalidDataException("The objects are nested deeper than those of any game");
        }
    }
}
