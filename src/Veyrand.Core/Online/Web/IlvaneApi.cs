using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Online;

/// <summary>The makers' web service. Offline: every request answers at once that it did not succeed.</summary>
public static class IlvaneApi
{
    public static Task<MpApiResponse> ClaimDiamonds() => Task.FromResult(new MpApiResponse());

    public static Task<MpEventResponse> RequestAiRandomEvent() => Task.FromResult(new MpEventResponse());

    public static Task<MpNpcConversationResponse> GenerateAiEventReaction(
        VeyrandNpc playerNpc,
        VeyrandKingdom playerKingdom,
        VeyrandNpc secondaryNpc,
        VeyrandKingdom secondaryKingdom,
        string chronicleText,
        string relationshipLabel) =>
        Task.FromResult(new MpNpcConversationResponse());
}
