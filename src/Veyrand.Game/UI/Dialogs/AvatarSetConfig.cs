using Veyrand.Core.Online;

namespace Veyrand.Game.UI;

/// <summary>Portraits of one look: numbered ones that the game draws, or those of one type among the downloads.</summary>
public sealed record AvatarSetConfig(
    string FemalePath = null, int FemaleAvatarsCount = 0, string MalePath = null, int MaleAvatarsCount = 0, string CdnKey = null)
{
    private bool IsUsingCdn => CdnKey != null;

    /// <summary>Downloads are offered only once all of them are there.</summary>
    public IEnumerable<string> GetPaths(bool isFemale)
    {
        if (!IsUsingCdn)
        {
            return Enumerable.Range(1, isFemale ? FemaleAvatarsCount : MaleAvatarsCount).Select(number => (isFemale ? FemalePath : MalePath) + number);
        }

        var assets = CdnAssetsHelper.Instance;
        return assets.AreAdditionalAssetsAvailableForDownload
            ? []
            : assets.GetListCdnFilesWithTypeAndTag(CdnKey, isFemale ? "female" : "male").Select(entry => entry.Url);
    }
}
