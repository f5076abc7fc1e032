/*
 * Describes one house by its family id, founder, look, members and score. The constructor with a
 * founder fills in his details, a colour from the world's list and a random blazon; the one
 * without arguments prepares just an empty member list.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>A house made famous by a great founder, with its colours, arms and members.</summary>
public class VeyrandDynasty
{
    public string FamilyId { get; set; }

    public string DynastyName { get; set; }

    public int FoundationYear { get; set; }

    public string FounderNpcId { get; set; }

    public string FounderNpcName { get; set; }

    public string BackgroundColor;
    public string ForegroundColor;
    public int BlazonIndex;
    public int BlazonForegroundIndex;

    public List<string> ListMemberIds { get; set; }

    public int Score { get; set; }

    public VeyrandDynasty()
    {
        ListMemberIds = [];
    }

    public VeyrandDynasty(VeyrandWorldMetadatas worldMetadatas, VeyrandBlazonMetadatas blazonMetadatas, VeyrandNpc founderNpc, string name, int year)
    {
        // This id ties relatives to the house, so the founder needs one before the call;
        // CreateDynastyFromNpc sees to that.
        FamilyId = founderNpc.FamilyId;
        DynastyName = name;
        FoundationYear = year;
        FounderNpcId = founderNpc.Id;
        FounderNpcName = founderNpc.GetDisplayName(false, false, false);
        ListMemberIds = [founderNpc.Id];
        var color = worldMetadatas.ListColorsForNewKingdoms.Sample();
        // Full alpha makes the background opaque before it is stored as text.
        color.A = 1f;
        BackgroundColor = color.ToHex();
        ForegroundColor = Rgba.White.ToHex();
        BlazonIndex = blazonMetadatas.GetRandomBlazon();
    }

    /// <summary>
    /// After the founder, ids enter the list at death, not at birth.
    /// </summary>
    public void OnMemberDied(VeyrandNpc deadNpc) => ListMemberIds.Add(deadNpc.Id);
}
