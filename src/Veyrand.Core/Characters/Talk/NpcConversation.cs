using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using ChangeReason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;

namespace Veyrand.Core.Characters;

/// <summary>A short talk of the player with somebody whose replies the web service writes, and what remains of it.</summary>
public sealed class NpcConversation(VeyrandNpc playerNpc, VeyrandNpc partner, bool isTopicConversation)
{
    public const int MaxPlayerMessages = 3;

    private const int OpinionBonus = 20;
    private const int InsultBonus = -100;

    private readonly List<NpcDialogMessageEntry> listConversationEntries = [];
    private int messagesSentByPlayerCount;
    private string sentPlayerMessage;
    private MpNpcConversationResponse npcReply;

    public bool IsOver => messagesSentByPlayerCount >= MaxPlayerMessages;

    public bool IsRomance => isTopicConversation && playerNpc.GetWeddedSpouse() == partner;

    /// <summary>What the other one is to the player, in the service's word, and the key of what the player is to the other one.</summary>
    public (string Label, string RoleKey) Kinship =>
        playerNpc.GetWeddedSpouse() == partner ? ("spouse", playerNpc.IsFemale() ? "npc_dialog_rel_wife" : "npc_dialog_rel_husband")
        : IsParent(playerNpc, partner) ? ("child", playerNpc.IsFemale() ? "npc_dialog_rel_mother" : "npc_dialog_rel_father")
        : AreSiblings ? ("sibling", "npc_dialog_rel_sibling")
        : IsParent(partner, playerNpc) ? ("parent", playerNpc.IsFemale() ? "npc_dialog_rel_daughter" : "npc_dialog_rel_son")
        : ("friend", "npc_dialog_rel_friend");

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private bool AreSiblings => !string.IsNullOrEmpty(playerNpc.FatherId)
        && (playerNpc.FatherId == partner.FatherId || (!string.IsNullOrEmpty(playerNpc.MotherId) && playerNpc.MotherId == partner.MotherId));

    /// <summary>The other one's first words, as plain text.</summary>
    public string Open(VeyrandConversationMetadatas texts)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        var opening = isTopicConversation ? texts.GetTopicIntroMessage(isForChildren: !IsRomance) : texts.GetPromenadeIntroMessage();
        opening = opening.ReplaceName("{PLAYER}", playerNpc.FirstName).Replace("{REL}", TranslationService.Instance.GetString(Kinship.RoleKey));
        opening = words.ReplaceGenderTexts(words.ReplaceAllProceduralText(opening, '|'), playerNpc);
        listConversationEntries.Add(new NpcDialogMessageEntry("AI", opening));
        return opening;
    }

    /// <summary>Asks for the reply. What was said stays part of the talk even when none comes.</summary>
    public Task<MpNpcConversationResponse> Say(string text)
    {
        listConversationEntries.Add(new NpcDialogMessageEntry("Player", text));
        var attributes = FormattableString.Invariant($"[War:{partner.AttributeWar},Economy:{partner.AttributeEconomy},Diplomacy:{partner.AttributeDiplomacy},")
            + FormattableString.Invariant(
                $"Intrigue:{partner.AttributeIntrigue},Learning:{partner.AttributeLearning},Aggressiveness:{partner.AggressivenessFactor / 10}]");
        var chronicle = IsRomance || messagesSentByPlayerCount > 0 ? null : ChroniclerEngine.GetInstance().GetChroniclesForYearlySummary().Sample()?.Text;
        return IlvaneApi.PromenadeWithNpcConversationV2(
            VeyrandGameEngine.Instance.World,
            playerNpc,
            partner,
            Kinship.Label,
            Characters.GetRelationshipBetweenNpcs(playerNpc, partner, canCreate: true).RelationshipLevel,
            attributes,
            Strings.CleanInput(text),
            listConversationEntries,
            chronicle ?? "");
    }

    public void OnReply(string text, MpNpcConversationResponse reply)
    {
        (sentPlayerMessage, npcReply) = (Strings.CleanInput(text), reply);
        messagesSentByPlayerCount++;
        listConversationEntries.Add(new NpcDialogMessageEntry("AI", reply.Response));
    }

    /// <summary>Ends the talk: nothing else of it counts.</summary>
    public void OnInsult() => ChangeOpinion(InsultBonus, "generic", ChangeReason.None);

    /// <summary>Lets the last reply change the opinion, and keeps the last words; answers what the talk has earned.</summary>
    public int Conclude()
    {
        if (npcReply == null)
        {
            return 0;
        }

        var bonus = npcReply.IsReactionPositive ? OpinionBonus : IsRomance ? 0 : -OpinionBonus;
        ChangeOpinion(bonus, "ai_promenade", ChangeReason.Promenade);
        Characters.AddNpcConversationMemory(playerNpc, partner, sentPlayerMessage, npcReply.Response);
        return bonus;
    }

    private static bool IsParent(VeyrandNpc parent, VeyrandNpc child) => parent.Id == child.FatherId || parent.Id == child.MotherId;

    private void ChangeOpinion(int bonus, string source, ChangeReason reason) =>
        Characters.ChangeRelationshipBetweenNpcs(playerNpc, partner, canCreate: true, bonus, shouldResetCooldown: true, source, reason);
}
