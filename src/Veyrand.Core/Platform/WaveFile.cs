namespace Veyrand.Core.Platform;

/// <summary>The one format of the game's sound files: WAV with 16 bits a sample.</summary>
public static class WaveFile
{
    private const int HeaderLength = 44;

    public static void WriteHeader(BinaryWriter writer, int channels, int rate, int frames)
    {
        var frameBytes = channels * 2;
        writer.Write("RIFF"u8);
        writer.Write(HeaderLength - 8 + (frames * frameBytes));
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * frameBytes);
        writer.Write((short)frameBytes);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(frames * frameBytes);
    }

    /// <summary>True when the file begins like a WAV file and is as long as it says.</summary>
    public static bool IsWhole(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        return reader.BaseStream.Length > HeaderLength
            && reader.ReadBytes(4).AsSpan().SequenceEqual("RIFF"u8)
            && reader.ReadUInt32() + 8L <= reader.BaseStream.Length
            && reader.ReadBytes(4).AsSpan().SequenceEqual("WAVE"u8);
    }
}
