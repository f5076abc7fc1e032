using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>The local copy of the server's optional files: more music, sounds and pictures.</summary>
public sealed partial class CdnAssetsHelper
{
    public const string PREFS_CDN = "PREFS_CDN";

    private static CdnAssetsHelper instance;

    private List<CdnFileEntry> listLocalCdnFiles;
    private bool hasLoadedExtraAssets;
    private Task refresh = Task.CompletedTask;

    public static CdnAssetsHelper Instance => instance ??= new CdnAssetsHelper();

    public bool AreAdditionalAssetsAvailableForDownload => !hasLoadedExtraAssets;

    public bool HasDownloadedAssets => GetListLocalCdnFiles().Exists(IsOnDisk);

    /// <summary>At the program's start: hands over the music that is here, and refreshes the files if any were ever downloaded.</summary>
    public Task Start()
    {
        LoadAudioClipsFromCdn(force: false);
        return GetListLocalCdnFiles().Count > 0 ? LoadCdn(null) : Task.CompletedTask;
    }

    /// <summary>
    /// Downloads what is new, newer or missing. Whoever watches the progress is also told of a failure, by a failed task, once all
    /// files have been tried; without a callback it is only logged.
    /// </summary>
    public Task LoadCdn(Action<int> progressCallback)
    {
        refresh = RefreshAfter(refresh, progressCallback);
        return progressCallback == null ? refresh.LogFailure() : refresh;
    }

    public List<CdnFileEntry> GetListLocalCdnFiles() =>
        listLocalCdnFiles ??= DataContainer.Instance.DataSaver?.Load<List<CdnFileEntry>>(PREFS_CDN, useGameId: false) ?? [];

    public CdnFileEntry GetCdnFileEntryFromUrl(string url) => GetListLocalCdnFiles().Find(entry => entry.Url == url);

    public List<CdnFileEntry> GetListCdnFilesWithTypeAndTag(string type, string tag) =>
        GetListLocalCdnFiles().FindAll(entry => entry.Type == type && entry.Tag == tag);

    public string GetCdnPathForFile(CdnFileEntry entry) =>
        Path.Combine(Directory.CreateDirectory(SaveManager.DetermineSavePath("cdn")).FullName, entry.Id.ToLowerInvariant() + ".asset");

    public void LoadAudioClipsFromCdn(bool force)
    {
        if ((hasLoadedExtraAssets && !force) || GetListLocalCdnFiles().Count == 0)
        {
            return;
        }

        Logger.Log("Asset Bundle - Loading from CDN");
        foreach (var clip in GetListLocalCdnFiles().Where(entry => entry.IsBgm()).Select(LoadAudioClip).OfType<AudioClip>())
        {
            hasLoadedExtraAssets = true;
            FxManager.Instance?.OnAssetBundleLoaded(clip);
            Logger.Log($"Loaded audio clip: {clip.Name} from CDN with id {clip.Name}");
        }
    }

    /// <summary>Null when there is no such file, or it is no sound.</summary>
    public Task<AudioClip> LoadAudioClipAsync(string cdnId) => LoadAudioClipAsync(GetListLocalCdnFiles().Find(entry => entry.Id == cdnId));

    public Task<AudioClip> LoadAudioClipAsync(CdnFileEntry entry) => Task.FromResult(entry == null ? null : LoadAudioClip(entry));

    /// <summary>Deletes the files and keeps their list, so that the next refresh fetches them again.</summary>
    public void ClearDownloadedAssets()
    {
        foreach (var entry in GetListLocalCdnFiles().Where(IsOnDisk))
        {
            FxManager.Instance?.BackgroundMusics.RemoveAll(clip => clip.Name == entry.Id);
            File.Delete(GetCdnPathForFile(entry));
        }
    }

    [GeneratedRegex(@"\A[A-Za-z0-9_.-]{1,100}\z")]
    private static partial Regex IdForm();

    private static bool IsAcceptable(CdnFileEntry remote)
    {
        // The id becomes the name of a file.
        var isAcceptable = remote?.Id != null && IdForm().IsMatch(remote.Id) && ContentServer.IsTrusted(remote.Url);
        if (!isAcceptable)
        {
            Logger.LogError($"The optional file '{remote?.Id}' is left out: its id or its address is not acceptable");
        }

        return isAcceptable;
    }

    private bool IsOnDisk(CdnFileEntry entry) => File.Exists(GetCdnPathForFile(entry));

    private AudioClip LoadAudioClip(CdnFileEntry entry) =>
        IsOnDisk(entry) && GamePlatform.Audio.AddClip(entry.Id, GetCdnPathForFile(entry)) ? new AudioClip(entry.Id) : null;

    private async Task RefreshAfter(Task earlier, Action<int> progressCallback)
    {
        await earlier.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        Logger.Log("Load CDN");
        var remoteFiles = (await IlvaneApi.GetCdnListFiles()).FindAll(IsAcceptable);
        var wanted = remoteFiles.FindAll(remote => !IsUpToDate(remote));
        FollowAddresses(remoteFiles);
        try
        {
            var missing = 0;
            for (var i = 0; i < wanted.Count; i++)
            {
                // A line that fails ends it all: every further file would wait for its own time-out.
                missing += await DownloadAndSaveRemoteCdnFile(wanted[i]) ? 0 : 1;
                progressCallback?.Invoke((i + 1) * 100 / wanted.Count);
            }

            Logger.Log(missing == 0 ? "All CDN files downloaded" : throw new HttpRequestException($"The server lacks {missing} of the files that it lists"));
        }
        finally
        {
            LoadAudioClipsFromCdn(force: wanted.Count > 0);
        }
    }

    private bool IsUpToDate(CdnFileEntry remote) =>
        GetListLocalCdnFiles().Exists(local => local.Id == remote.Id && local.Version >= remote.Version && IsOnDisk(local));

    // Pictures are found by their address, which changes when the server moves.
    private void FollowAddresses(List<CdnFileEntry> remoteFiles)
    {
        foreach (var local in GetListLocalCdnFiles())
        {
            local.Url = remoteFiles.Find(remote => remote.Id == local.Id)?.Url ?? local.Url;
        }

        SaveList();
    }

    private async Task<bool> DownloadAndSaveRemoteCdnFile(CdnFileEntry remoteCdnFile)
    {
        var path = GetCdnPathForFile(remoteCdnFile);
        var success = await IlvaneApi.DownloadAndSaveFile(remoteCdnFile.Url, path);
        Logger.Log($"Trying to download file {remoteCdnFile.Id} from url {remoteCdnFile.Url} with success {success}. Path is {path}");
        if (success)
        {
            if (GetListLocalCdnFiles().Find(entry => entry.Id == remoteCdnFile.Id) is { } local)
            {
                local.Version = remoteCdnFile.Version;
            }
            else
            {
                GetListLocalCdnFiles().Add(remoteCdnFile);
            }

            SaveList();
        }

        return success;
    }

    private void SaveList() => DataContainer.Instance.DataSaver.Save(PREFS_CDN, GetListLocalCdnFiles(), useGameId: false);
}
