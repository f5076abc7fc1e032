namespace Veyrand.Core.Foundation;

/// <summary>Names the files below "catalogues" that are read into this class. The content check walks all of them.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CatalogueAttribute(params string[] names) : Attribute
{
    public IReadOnlyList<string> Names { get; } = names;
}
