using System.Globalization;
using System.IO.Compression;
using System.Net;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Online;

/// <summary>Sends a saved game to the cloud as one archive, and brings it back into the slot that it came from.</summary>
public static partial class CloudSaveHelper
{
    private const string DebugPrefix = "debug_vey_";
    private const int MaxArchiveFiles = 1000;
    private const long MaxArchiveSize = 512L * 1024 * 1024;

    public static bool IsAvailable => GamePlatform.CloudFiles.IsAvailable;

    public static Task<List<string>> ListPlayerFiles() => GamePlatform.CloudFiles.ListKeys();

    public static Task<byte[]> LoadPlayerFile(string key) => GamePlatform.CloudFiles.Load(key);

    public static Task DeleteSave(string key) => GamePlatform.CloudFiles.Delete(key);

    /// <summary>True for an archive that was sent with a report.</summary>
    public static bool IsDebugSave(string key) => key.Contains(DebugPrefix, StringComparison.Ordinal);

    public static string GetNameForCloudSaveFile(IDataSaver dataSaver, VeyrandWorld world, VeyrandNpc playerNpc, bool isDebug)
    {
        var name = ToKey(playerNpc?.GetCompleteName() ?? "");
        return string.Create(
            CultureInfo.InvariantCulture, $"{(isDebug ? DebugPrefix : "")}{world.GetCurrentYear()}_{name}--{dataSaver.GetCurrentGameId()}.orv");
    }

    /// <summary>Year and ruler of an archive, as far as its key tells them.</summary>
    public static string CleanCloudFileNameForDisplay(IStringProvider stringProvider, string key)
    {
        if (!key.Contains("--", StringComparison.Ordinal))
        {
            return key;
        }

        var front = key.Split("--", StringSplitOptions.RemoveEmptyEntries).FirstOrDefault() ?? key;
        var pieces = front.Split('_');
        return pieces.Length < 2 ? front : stringProvider.GetString("cloud_saves_file_formatter", pieces[0], Spell(pieces[1], key));
    }

    /// <summary>Uploads the current game as it was last saved, or its autosave. The task never fails: the callbacks hear how it went.</summary>
    public static async Task StartCloudSave(
        VeyrandWorld world, VeyrandNpc playerNpc, bool isDebug, Action<bool> backupCreatedCallback, Action<bool> uploadCallback, bool shouldSendAutoSave)
    {
        try
        {
            await Upload(world, playerNpc, isDebug, backupCreatedCallback, shouldSendAutoSave);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception, true);
            backupCreatedCallback?.Invoke(false);
            uploadCallback?.Invoke(false);
            return;
        }

        uploadCallback?.Invoke(true);
    }

    /// <summary>The same for one who wants to know the reason of a failure.</summary>
    public static async Task Upload(VeyrandWorld world, VeyrandNpc playerNpc, bool isDebug, Action<bool> backupCreatedCallback, bool shouldSendAutoSave)
    {
        Logger.Log("Starting cloud save");
        var key = GetNameForCloudSaveFile(DataContainer.Instance.DataSaver, world, playerNpc, isDebug);
        var archive = await PrepareCloudSaveArchive(shouldSendAutoSave);
        backupCreatedCallback?.Invoke(true);
        await GamePlatform.CloudFiles.Save(key, archive);
        Logger.Log("Cloud save uploaded");
    }

    /// <summary>True for the failure of an upload for which the cloud had no room.</summary>
    public static bool IsForLackOfRoom(Exception failure) => failure is HttpRequestException { StatusCode: HttpStatusCode.RequestEntityTooLarge };

    /// <summary>
    /// Downloads an archive, puts it into the slot of its own game and selects that slot. After a true the caller must load
    /// the game anew at once; after a false nothing has changed.
    /// </summary>
    public static async Task RestoreCloudSaveFromKey(IDataSaver dataSaver, string key, Action<bool> callback)
    {
        try
        {
            var gameId = GameIdInKey().Match(key) is { Success: true } match
                ? match.Groups[1].Value
                : throw new InvalidDataException($"'{key}' is not the name of a saved game");
            var archive = await LoadPlayerFile(key) ?? throw new InvalidDataException($"'{key}' is empty");
            dataSaver.WaitForWrites();
            await SlotRestore.FromOutside(gameId, folder => Unpack(archive, folder));
        }
        catch (Exception exception)
        {
            Logger.LogException(exception, true);
            callback(false);
            return;
        }

        callback(true);
    }

    private static string ToKey(string name) => UnfitLetters().Replace(name, "").Replace(' ', '-');

    /// <summary>
    /// A key holds plain letters only, "ric" for "Éric". The whole name is that of the game's ruler, where this computer has the game,
    /// or the only one that people have with these letters.
    /// </summary>
    private static string Spell(string name, string key)
    {
        var ruler = DataContainer.Instance.GetListGameSaves()?.Find(card => key.Contains(card.GameId, StringComparison.Ordinal))?.RulerName?.Split(' ') ?? [];
        var parts = ruler.SelectMany((_, start) => Enumerable.Range(start + 1, ruler.Length - start).Select(end => string.Join(' ', ruler[start..end])));
        return parts.FirstOrDefault(part => ToKey(part) == name)
            ?? (Glossary.GetAllNames().Where(known => ToKey(known) == name).Take(2).ToList() is [var only] ? only : name.Replace('-', ' '));
    }

    // The packing takes its turn among the saves, so that no folder is replaced under it.
    private static async Task<byte[]> PrepareCloudSaveArchive(bool shouldSendAutoSave)
    {
        var saver = (DataSaver)DataContainer.Instance.DataSaver;
        saver.CopySaveFolder();
        var source = SaveManager.DetermineSavePath(shouldSendAutoSave ? saver.GetAutoSaveBackupDestinationPath() : saver.GetBackupDestinationPath());
        using var archive = new MemoryStream();
        await SaveQueue.Run(() => ZipFile.CreateFromDirectory(source, archive));
        return archive.ToArray();
    }

    // The unpacker itself refuses a path that leaves the folder, and reads no entry beyond its stated length.
    private static void Unpack(byte[] content, string folder)
    {
        using var archive = new ZipArchive(new MemoryStream(content), ZipArchiveMode.Read);
        if (archive.Entries.Count > MaxArchiveFiles || archive.Entries.Sum(entry => (double)(ulong)entry.Length) > MaxArchiveSize)
        {
            throw new InvalidDataException("The archive is larger than any game can be");
        }

        archive.ExtractToDirectory(folder);
    }

    [GeneratedRegex("[^A-Za-z0-9._ ]")]
    private static partial Regex UnfitLetters();

    [GeneratedRegex(@"--([0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12})\.orv\z")]
    private static partial Regex GameIdInKey();
}
