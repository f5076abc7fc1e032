using Veyrand.Core.Foundation;
using TalkCompanion = Veyrand.Core.Characters.TalkTopic.TalkCompanion;
using TalkSubject = Veyrand.Core.Characters.TalkTopic.TalkSubject;
using TraitType = Veyrand.Core.Characters.VeyrandNpcTraitMetadata.TraitType;

namespace Veyrand.Core.Characters;

/// <summary>A short talk of the player with somebody: what can be said, how it is taken, and what remains of it.</summary>
public sealed class CourtTalk
{
    public const int MaxPlayerMessages = 3;

    private const int OpinionBonus = 20;
    private const int ColdLevel = -10;
    private const int WeightOfTrait = 3;

    private static readonly TalkSubject[] Matters =
        [TalkSubject.Economy, TalkSubject.Diplomacy, TalkSubject.Intrigue, TalkSubject.War, TalkSubject.Learning];

    private static readonly TalkSubject[] Manners = [TalkSubject.Praise, TalkSubject.Candour, TalkSubject.Jest];

    private readonly VeyrandConversationMetadatas texts;
    private readonly VeyrandNpc player;
    private readonly VeyrandNpc partner;
    private readonly bool isTopicConversation;
    private readonly List<TalkTopic> saidTopics = [];
    private readonly List<VeyrandConversationMemory> memories;
    private int pleasedCount;

    public CourtTalk(VeyrandConversationMetadatas texts, VeyrandNpc player, VeyrandNpc partner, bool isTopicConversation)
    {
        this.texts = texts;
        this.player = player;
        this.partner = partner;
        this.isTopicConversation = isTopicConversation;
        memories = VeyrandCharacterEngine.Instance.GetNpcConversationMemories(player, partner);
    }

    public bool IsOver => saidTopics.Count >= MaxPlayerMessages;

    /// <summary>True when most of what was said has pleased.</summary>
    public bool IsReactionPositive => pleasedCount * 2 > MaxPlayerMessages;

    public bool IsRomance => isTopicConversation && player.SpouseId == partner.Id;

    /// <summary>Whether somebody likes to hear about it: what he is good at, and what his traits draw him to.</summary>
    public static bool IsFondOf(VeyrandNpc npc, TalkSubject subject)
    {
        var rivals = Manners.Contains(subject) ? Manners : Matters;
        var fondness = GetFondness(npc, subject);
        var all = Array.ConvertAll(rivals, rival => GetFondness(npc, rival));
        return fondness == all.Max() || fondness * rivals.Length > all.Sum();
    }

    /// <summary>The other one's first words.</summary>
    public string GetOpening()
    {
        if (isTopicConversation)
        {
            return texts.GetTopicIntroMessage(!IsRomance);
        }

        var level = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, partner, true).RelationshipLevel;
        if (level <= ColdLevel)
        {
            return texts.ListColdIntros.Sample().GetText();
        }

        return memories.Count > 0 && RandomExtension.GetRandomBool()
            ? texts.ListRememberedIntros.Sample().GetText().Replace("{MEMORY}", memories[^1].PlayerMessage)
            : texts.GetPromenadeIntroMessage();
    }

    /// <summary>Three things to say, each of another kind, of which at least one is welcome; the last time they are personal.</summary>
    public List<TalkTopic> OfferTopics()
    {
        var isLast = saidTopics.Count == MaxPlayerMessages - 1;
        var subjects = (isLast ? Manners : Matters).ToList();
        subjects.Shuffle();
        if (!isLast)
        {
            var welcome = subjects.Find(subject => IsFondOf(partner, subject));
            subjects.Remove(welcome);
            subjects = [welcome, .. subjects.OrderBy(subject => IsFondOf(partner, subject)).Take(2)];
            subjects.Shuffle();
        }

        return subjects.ConvertAll(FindTopic);
    }

    /// <summary>The player says it; true when it pleases.</summary>
    public bool Say(TalkTopic topic)
    {
        saidTopics.Add(topic);
        var isPleased = IsFondOf(partner, topic.Subject);
        pleasedCount += isPleased ? 1 : 0;
        return isPleased;
    }

    /// <summary>Lets the talk change the opinion, and keeps its last words; answers by how much the opinion has moved.</summary>
    public int Conclude(string lastMessage, string lastReply)
    {
        var engine = VeyrandCharacterEngine.Instance;
        var before = engine.GetRelationshipBetweenNpcs(player, partner, true).RelationshipLevel;
        var bonus = IsReactionPositive ? OpinionBonus : IsRomance ? 0 : -OpinionBonus;
        var relationship = engine.ChangeRelationshipBetweenNpcs(
            player, partner, true, bonus, true, "ai_promenade", VeyrandNpcRelationship.RelationshipChangeReason.Promenade);
        engine.AddNpcConversationMemory(player, partner, lastMessage, lastReply);
        return relationship.RelationshipLevel - before;
    }

    private static int GetFondness(VeyrandNpc npc, TalkSubject subject) => subject switch
    {
        TalkSubject.Economy => npc.AttributeEconomy + Weigh(npc, TraitType.Greedy),
        TalkSubject.Diplomacy => npc.AttributeDiplomacy + Weigh(npc, TraitType.Romantic),
        TalkSubject.Intrigue => npc.AttributeIntrigue + Weigh(npc, TraitType.Traitor) - Weigh(npc, TraitType.Loyal),
        TalkSubject.War => npc.AttributeWar + Weigh(npc, TraitType.Aggressive),
        TalkSubject.Learning => npc.AttributeLearning + Weigh(npc, TraitType.Pious),
        TalkSubject.Praise => npc.AttributeDiplomacy + Weigh(npc, TraitType.Greedy) + Weigh(npc, TraitType.Romantic),
        TalkSubject.Candour => npc.AttributeWar + Weigh(npc, TraitType.Loyal) + Weigh(npc, TraitType.Pious) + Weigh(npc, TraitType.Aggressive),
        TalkSubject.Jest => npc.AttributeIntrigue + Weigh(npc, TraitType.Traitor),
        _ => 0,
    };

    private static int Weigh(VeyrandNpc npc, TraitType trait) => VeyrandNpcTraitEngine.Instance.HasNpcTrait(npc, trait) ? WeightOfTrait : 0;

    /// <summary>Something fresh on the subject; words meant for this very person come first.</summary>
    private TalkTopic FindTopic(TalkSubject subject)
    {
        var companion = player.SpouseId == partner.Id ? TalkCompanion.Spouse
            : partner.IsChildrenOf(player) ? TalkCompanion.Child
            : TalkCompanion.Anyone;
        var possible = texts.ListTopics.FindAll(topic => topic.Subject == subject && !(topic.IsOutdoors && isTopicConversation));
        var topics = possible.FindAll(topic => topic.Companion == companion);
        if (topics.Count == 0)
        {
            topics = possible.FindAll(topic => topic.Companion == TalkCompanion.Anyone);
        }

        var fresh = topics.FindAll(topic => !saidTopics.Contains(topic) && !memories.Exists(memory => memory.PlayerMessage == topic.Line.GetText()));
        return (fresh.Count > 0 ? fresh : topics).Sample();
    }
}
