namespace Veyrand.Core.Platform;

/// <summary>The game's content by name.</summary>
public interface IAssetStore
{
    /// <summary>The folder that holds the content files.</summary>
    string ContentPath { get; }

    /// <summary>The text of a file below the content folder, found with or without its extension; null when there is none.</summary>
    string LoadText(string path);

    /// <summary>The one filled record of a catalogue class, read from its file or folder below "catalogues".</summary>
    T LoadCatalogue<T>(string name)
        where T : class, new();
}
