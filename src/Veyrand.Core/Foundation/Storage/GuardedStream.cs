using System.Runtime.CompilerServices;

namespace Veyrand.Core;

/// <summary>Memory that refuses to be read or written from too deep a call: objects nested without end raise an error and not a crash.</summary>
internal sealed class GuardedStream : MemoryStream
{
    public GuardedStream()
    {
    }

    public GuardedStream(byte[] content, int start)
        : base(content, start, content.Length - start, false)
    {
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        return base.Read(buffer, offset, count);
    }

    public override int ReadByte()
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        return base.ReadByte();
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        base.Write(buffer, offset, count);
    }

    public override void WriteByte(byte value)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();
        base.WriteByte(value);
    }
}
