/*
 * Holds the single engine instance, the rise to an empire and the step to a new era, along with
 * the helpers that the merger and independence code share. Both public changes check their
 * condition first and leave the kingdom untouched if it fails.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>How kingdoms are born, merge, become empires and enter a new era.</summary>
public partial class VeyrandKingdomEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandKingdomEngine instance;

    public static VeyrandKingdomEngine Instance => instance ??= new VeyrandKingdomEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>A kingdom large enough becomes an empire, and its royal couple emperor and empress.</summary>
    public bool MakeKingdomAnEmpire(VeyrandKingdom kingdom)
    {
        if (!kingdom.CanBeMadeAnEmpire)
        {
            return false;
        }

        kingdom.MakeItAnEmpire();
        var king = Characters.GetKingdomKing(kingdom.Id);
        CrownAsEmperor(king);
        // A missing king or spouse arrives as null, which CrownAsEmperor ignores.
        CrownAsEmperor(king?.GetWeddedSpouse());
        return true;
    }

    /// <summary>Everything learned so far becomes common knowledge, and the counties start the new age with new buildings.</summary>
    public void KingdomGoesToNextEra(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        if (!VeyrandTechEngine.Instance.CanKingdomUpgradeToNextEra(kingdom))
        {
            return;
        }

        // The era must change first, because the counties are upgraded to the kingdom's current
        // one.
        kingdom.GoesToNextEra();
        VeyrandTechEngine.Instance.ResetKingdomTechForNextEra(kingdom);
        foreach (var county in world.GetAllCountiesInKingdom(kingdom.Id))
        {
            county.UpgradeToNewEra(kingdom.CurrentEra);
        }

        var king = Characters.GetKingdomKing(kingdom.Id);
        if (king != null)
        {
            Characters.ChangeLegacyScore(king, 500, "era");
        }

        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.NewEra, null, kingdom.Id, text => text.ReplaceName("TKINGDOM", kingdom.Name));
    }

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static void CrownAsEmperor(VeyrandNpc npc)
    {
        // Only the highest title is marked; the dead and those without a title are passed over.
        if (npc is { IsDead: false } && npc.GetHighestJob() is { } title)
        {
            title.IsKingdomAnEmpire = true;
        }
    }

    private static void BecomeCitizen(VeyrandNpc npc, VeyrandKingdom kingdom, bool isFounding, string historyLine)
    {
        // Courtiers' posts may change only when a kingdom is founded. In a merger MergeKingdoms
        // has already moved the titles itself.
        npc.ChangeCurrentKingdom(kingdom, canChangeCourtisanJob: isFounding, isFounding);
        npc.GenerateAmbition();
        npc.AddNpcHistory(historyLine, VeyrandHistoryFeat.HistoryFeatType.Birth, null);
    }
}
