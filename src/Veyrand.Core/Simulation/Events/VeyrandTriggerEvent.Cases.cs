namespace Veyrand.Core.Simulation;

/// <summary>One rule can strike people in different ways. Each way that needs words of its own is a case.</summary>
public partial class VeyrandTriggerEvent
{
    /// <summary>Which case has happened. Without it, or where the event has no words for it, the ordinary ones are told.</summary>
    public const string CONST_KEY_CASE = "{CASE}";

    public enum EventCase
    {
        None,
        Executed,
        TooManyTitles,
        NoIncome,
        PlotForLand,
        LoneRebel,
        CrownedBefore,
        InheritedPromise,
        NowhereToBuild,

        /// <summary>What has been built is somebody else's.</summary>
        OfAnotherLord,

        /// <summary>The player has signed a law, and nobody voted.</summary>
        SignedWithoutVote,

        /// <summary>With somebody his caravan is lost.</summary>
        CaravanOnTheRoad,
        ServesAnother,

        /// <summary>The lord at whose court it happens is a small child.</summary>
        LordIsChild,

        /// <summary>It was another's war, and the player fought in it with men of his own.</summary>
        HelpedInWar,

        /// <summary>It was another's war, and the player has brought nobody but himself.</summary>
        HelpedInWarAlone,

        /// <summary>The realm was born by this very war.</summary>
        NewRealm,

        /// <summary>The realm is no more.</summary>
        RealmFallen,

        /// <summary>The land is ruled by one of the player's lords, and not by himself.</summary>
        WonByVassal,

        /// <summary>The player was taken along, or has followed a husband or wife.</summary>
        Moved,

        /// <summary>The player lives in the house of the king who is attacked, and rules nothing himself.</summary>
        HouseAttacked,
        HeirWithoutLand,

        /// <summary>Whoever has murdered the player inherits from him.</summary>
        MurderedByHeir,
        FaithWithoutHead,
    }

    /// <summary>The one case that the record tells of.</summary>
    public EventCase Case;

    internal static List<VeyrandTriggerEvent> ChooseForCase(List<VeyrandTriggerEvent> records, Dictionary<string, object> parameters)
    {
        // A later step of a story has the parameters of the first one; out of a save, the case comes as its name.
        var isGiven = Enum.TryParse<EventCase>(parameters?.GetValueOrDefault(CONST_KEY_CASE)?.ToString(), out var given) && given != EventCase.None;
        return isGiven && records.Exists(record => record.Case == given)
            ? records.FindAll(record => record.Case == given)
            : records.FindAll(record => record.Case == EventCase.None);
    }
}
