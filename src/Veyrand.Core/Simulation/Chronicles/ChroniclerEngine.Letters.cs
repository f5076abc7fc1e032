using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

public partial class ChroniclerEngine
{
    private const string LetterSwitchKey = "firebase_ai_event_reaction";

    /// <summary>Somebody who cares may write to the player about this news.</summary>
    public void SendChronicleForAiEventReaction(Chronicle chronicle, VeyrandNpc playerNpc, VeyrandKingdom defenderKingdom)
    {
        if (chronicle == null || !chronicle.IsEligibleForAiReaction() || !AreLettersEnabled())
        {
            return;
        }

        var child = playerNpc.ChildrenCount > 0 ? VeyrandCharacterEngine.Instance.GetListNpcChildren(playerNpc).FindAll(child => child.IsOfAge).Sample() : null;
        if (child != null)
        {
            GenerateAiEventReaction(chronicle, playerNpc, child, "related, since you are their child");
            return;
        }

        var kingdom = GetWorld().GetListCurrentKingdoms()
            .FindAll(kingdom => kingdom.Id != playerNpc.CurrentKingdomId && kingdom.Id != defenderKingdom?.Id)
            .Sample();
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom?.Id);
        if (king is { IsOfAge: true })
        {
            GenerateAiEventReaction(chronicle, playerNpc, king, "not related, since you are the ruler of a rival kingdom");
        }
    }

    /// <summary>Asks for the letter and returns at once; it arrives as an event, or not at all.</summary>
    public async void GenerateAiEventReaction(Chronicle chronicle, VeyrandNpc playerNpc, VeyrandNpc secondaryNpc, string relationshipLabel)
    {
        if (!BackendService.Instance.IsLoggedIn)
        {
            return;
        }

        try
        {
            var world = GetWorld();
            var response = await IlvaneApi.GenerateAiEventReaction(
                playerNpc,
                world.GetKingdomById(playerNpc.CurrentKingdomId),
                secondaryNpc,
                world.GetKingdomById(secondaryNpc.CurrentKingdomId),
                chronicle.Text,
                relationshipLabel);
            if (response is not { success: true })
            {
                Logger.Log("AI Reaction to chronicle generation failed. " + JsonConverter.ToJson(response));
                return;
            }

            // The player may have left the game, or started another one, while the letter was on its way.
            var sender = GetWorld() == world ? GetNpcById(secondaryNpc.Id) : null;
            if (sender != null)
            {
                Logger.Log("AI Reaction to chronicle generated: " + JsonConverter.ToJson(response));
                VeyrandEventDirectorEngine.Instance.CreateArbitraryEvent(GetString("chronicles_ai_reaction_letter"), response.Response, sender);
            }
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    private static bool AreLettersEnabled()
    {
        var isDebugBuild = GamePlatform.Host.IsDebugBuild;
        return DataContainer.Instance.AnalyticsSender?.GetRemoteConfigBool(LetterSwitchKey, isDebugBuild) ?? isDebugBuild;
    }
}
