/*
 * Keeps the list of prison records, searched by the prisoner's id.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>The prisoners of the realm.</summary>
[Stored]
public class VeyrandPrisonData
{
    public List<VeyrandPrisonNpcData> ListPrisonNpcData { get; set; } = [];

    /// <summary>
    /// Does not look for an earlier record; VeyrandPrisonEngine checks that before it calls.
    /// </summary>
    public VeyrandPrisonNpcData ImprisonNpc(string imprisonedNpcId, string jailorNpcId, int currentDay)
    {
        var prisoner = new VeyrandPrisonNpcData(imprisonedNpcId, jailorNpcId, currentDay);
        ListPrisonNpcData.Add(prisoner);
        return prisoner;
    }

    public VeyrandPrisonNpcData GetImprisonedNpcPrisonData(string imprisonedNpcId) =>
        ListPrisonNpcData.Find(prisoner => prisoner.ImprisonedNpcId == imprisonedNpcId);

    /// <summary>
    /// Releasing somebody who is not imprisoned changes nothing, as removing null finds no entry.
    /// </summary>
    public void ReleaseNpcFromPrison(string npcId) => ListPrisonNpcData.Remove(GetImprisonedNpcPrisonData(npcId));
}
