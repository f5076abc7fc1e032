using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Verdict = Veyrand.Core.Characters.VeyrandCharacterEngine.MatchmakingType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A marriage that could be made: who takes whom, what is said to it, and what it would bring.</summary>
public sealed class Match
{
    private const int LegacyPerRank = 50;
    private const int YearsPerRank = 10;
    private const int RanksThatCount = 2;

    private readonly VeyrandNpc player;

    public Match(VeyrandNpc player, VeyrandNpc own, VeyrandNpc partner)
    {
        // Whoever belongs to the player stands on the player's side, whichever of the two was chosen first.
        var isOther = partner == player || (own != player && partner.IsChildrenOf(player));
        this.player = player;
        (Own, Partner) = isOther ? (partner, own) : (own, partner);
        Suitor = partner;
        Representative = Characters.GetParentAiNpcForMatchmaking(Partner);
        Ask();
    }

    public VeyrandNpc Own { get; }

    public VeyrandNpc Partner { get; }

    /// <summary>The one of the two who was found for the other.</summary>
    public VeyrandNpc Suitor { get; }

    /// <summary>The parent who answers for a partner under age; null for an adult.</summary>
    public VeyrandNpc Representative { get; }

    public Verdict Verdict { get; private set; }

    /// <summary>The opinion that would have to be better; null when something else is in the way.</summary>
    public MatchObstacle Obstacle { get; private set; }

    public bool IsWelcome => Verdict is < Verdict.NotAcceptableDead or > Verdict.NotAcceptablePrison;

    /// <summary>Two adults, one of them the player: a marriage begins with a courtship then.</summary>
    public bool IsCourtship => Own == player && Own.IsOfAge && Partner.IsOfAge && VeyrandGameEngine.Instance.GetSaveSettings().IsUsingCourtshipV2;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    /// <summary>Birth and an alliance against the years between the two: somebody of like age is worth a rank.</summary>
    private int Worth => ((int)(Suitor.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None) * YearsPerRank)
        + (GetAlly() == null ? 0 : YearsPerRank)
        - Math.Abs(Own.Age - Partner.Age);

    /// <summary>The partners that can be thought of: who would say yes first; among them the player himself, and then the best.</summary>
    public static List<Match> FindAll(VeyrandNpc player, VeyrandNpc own) => VeyrandLoveEngine.Instance.GetListPotentialPartners(player, own)
        .Where(npc => npc != own)
        .Select(npc => new Match(player, own, npc))
        .OrderByDescending(match => match.IsWelcome)
        .ThenByDescending(match => match.Suitor == player)
        .ThenByDescending(match => match.Worth)
        .ToList();

    /// <summary>Asks again: days pass, and people change their minds.</summary>
    public void Ask()
    {
        Verdict = Characters.TryMatchmakingBetweenNpcs(World, Own, Partner, player, Representative);
        Obstacle = Characters.FindMatchObstacle(Verdict, Own, Partner, player, Representative);
    }

    /// <summary>The answer in a sentence, with links to the people.</summary>
    public string GetAnswer(IStringProvider texts)
    {
        var own = Own.GetDisplayName(true);
        var partner = Partner.GetDisplayName(true);
        var speaker = Representative?.GetDisplayName(true) ?? partner;
        return Verdict switch
        {
            Verdict.NotAcceptableDead => texts.GetString("npc_matchmaking_result_dead"),
            Verdict.NotAcceptableAlreadyMarried => texts.GetString("npc_matchmaking_result_already_married"),
            Verdict.NotAcceptableParentDontLikePlayer => texts.GetString("npc_matchmaking_result_dont_like_you", speaker),
            Verdict.NotAcceptableParentDontLikeProposedPlayer => texts.GetString("npc_matchmaking_result_dont_like_you_parent", speaker, own),
            Verdict.NotAcceptablePlayerProposedDontLikePlayer => texts.GetString("npc_matchmaking_result_dont_want_matchmaker", own),
            Verdict.NotAcceptableDontLikeEachOther => texts.GetString("npc_matchmaking_result_dont_like_other", own, partner),
            Verdict.NotAcceptableAiProposeDoesntLikeYou => texts.GetString("npc_matchmaking_result_dont_like_you", partner),
            Verdict.NotAcceptableRankDifference => texts.GetString(Obstacle == null ? "npc_matchmaking_result_power" : "npc_matchmaking_result_rank", speaker),
            Verdict.NotAcceptableBothRuling => texts.GetString("npc_matchmaking_error_both_ruling"),
            Verdict.NotAcceptableDifferentReligion => texts.GetString("npc_matchmaking_result_different_religion", partner),
            Verdict.NotAcceptableLawForbidsForeignMarriage => texts.GetString("npc_matchmaking_result_law_foreign_kingdom_forbids"),
            Verdict.NotAcceptableCourting => texts.GetString("npc_matchmaking_result_courting"),
            Verdict.NotAcceptablePrison => texts.GetString("npc_matchmaking_result_prison"),
            _ => texts.GetString(IsCourtship ? "npc_matchmaking_result_courtship" : "npc_matchmaking_result_good"),
        };
    }

    /// <summary>What saying yes would begin: a courtship, a wedding or a promise between children.</summary>
    public string GetDeed(IStringProvider texts) =>
        texts.GetString(IsCourtship ? "match_court" : Own.IsOfAge && Partner.IsOfAge ? "match_marry" : "match_betroth");

    /// <summary>What stands in the way in numbers; empty when it is no matter of opinion.</summary>
    public string GetObstacleText(IStringProvider texts) => Obstacle == null
        ? ""
        : string.Format(
            System.Globalization.CultureInfo.CurrentCulture,
            texts.GetString("match_obstacle"),
            Name(Obstacle.Judge, texts),
            Name(Obstacle.Judged, texts),
            Obstacle.Level,
            Obstacle.Wanted);

    /// <summary>What the couple and their families have of it, one line each.</summary>
    public IEnumerable<string> GetConsequences(IStringProvider texts)
    {
        if (GetAlly() is { } ally)
        {
            yield return Line("treaty-scroll", texts.GetString("match_ally", ally.GetDisplayName(true)));
        }

        if (Representative != null && Representative != player)
        {
            yield return Line(
                "HEART", texts.GetString("match_family", Representative.GetDisplayName(true), VeyrandCharacterEngine.MARRIAGE_RELATIONSHIP_BONUS_FAMILY));
        }

        yield return GetMove(texts);
        if (GetLegacy() is var legacy and not 0)
        {
            yield return Line("titles", texts.GetString(legacy > 0 ? "match_legacy_up" : "match_legacy_down", Own.FirstName, legacy.ToString("+0;-0")));
        }

        if (!(Own.IsFemale() ? Own : Partner).CanConceiveChild())
        {
            yield return Line("family", texts.GetString("match_no_children"));
        }
    }

    /// <summary>The lord with whom the player can make an alliance afterwards; null when there is none.</summary>
    public VeyrandNpc GetAlly()
    {
        if (!VeyrandDiplomazuRevoru.CanAlly(player))
        {
            return null;
        }

        var isChild = Own.IsChildrenOf(player);
        return isChild && VeyrandDiplomazuRevoru.CanAlly(Partner) ? Partner
            : Own == player || (isChild && !Own.IsOfAge && !Partner.IsOfAge) ? GetRulingParent(Partner)
            : null;
    }

    /// <summary>The living parent who rules something; null when neither does.</summary>
    public static VeyrandNpc GetRulingParent(VeyrandNpc npc) => new[] { npc.FatherId, npc.MotherId }
        .Select(Characters.GetNpcById)
        .FirstOrDefault(parent => parent is { IsDead: false, IsPlayer: false } && VeyrandDiplomazuRevoru.CanAlly(parent));

    private static string Line(string sprite, string text) => $"<sprite name=\"{sprite}\"> {text}";

    private string Name(VeyrandNpc npc, IStringProvider texts) => npc == player ? texts.GetString("match_you") : npc.FirstName;

    // The couple lives with the ruling one where women rule, else with the husband.
    private string GetMove(IStringProvider texts)
    {
        var canWomenRule = VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule;
        var isOwnHead = canWomenRule ? Own.IsRuling() : Own.IsMale();
        var (head, consort) = isOwnHead ? (Own, Partner) : (Partner, Own);
        var home = World.GetKingdomById(head.CurrentKingdomId)?.Name;
        if (head.CurrentKingdomId == consort.CurrentKingdomId)
        {
            return Line("palace", texts.GetString("match_joins", consort.FirstName, head.FirstName));
        }

        var text = texts.GetString(consort.IsRuling() ? "match_moves_without_lands" : "match_moves", consort.FirstName, home);
        return Line("palace", isOwnHead ? text : $"<color=bad>{text}</color>");
    }

    private int GetLegacy()
    {
        var ranks = (int)(Partner.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None) - (int)(Own.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None);
        return ranks > 0 || ranks <= -RanksThatCount ? ranks * LegacyPerRank : 0;
    }
}
