using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>The clans, in the order of a contest's clan scores.</summary>
[Catalogue("clans")]
public class MpClanMetadatas
{
    [MustBeSet]
    public List<MpClanMetadata> ListClans = [];

    public MpClanMetadata GetClanMetadataById(int clanId) => ListClans.Find(clan => clan.ClanId == clanId);
}
