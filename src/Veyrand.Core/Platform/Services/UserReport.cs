namespace Veyrand.Core.Platform;

/// <summary>A report to the makers; its pictures are JPEG files, or null.</summary>
public sealed record UserReport(Dictionary<string, string> DeviceMetadata, Dictionary<string, string> Dimensions, byte[] Screenshot, byte[] Thumbnail);
