/*
 * Keeps one personality per player id and turns team events into deeds that change it. The map is
 * loaded from the save slot on first use and shared by all methods, and RestartGame drops it so
 * that the next access loads again. Game, season and new-season handlers save when they finish,
 * while scoring, award and contract handlers change the map in memory and rely on a later
 * SaveJung. JungMetadata must be set before deeds are applied.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using DeedType = Veyrand.Sports.Club.NpcDeed.DeedType;

namespace Veyrand.Sports.Club;

/// <summary>The personality engine: turns what happens to the coach's team into moods and memories of its players.</summary>
public class JungEngine : SportsEngine<JungEngine>
{
    public const string PREFS_JUNG_PER = "PREFS_JUNG_PER";

    private const int BASKETBALL_HUMILIATION = 15;

    /// <summary>
    /// Null means not loaded yet; read it through GetPersonnalities, which loads it or starts an
    /// empty map.
    /// </summary>
    private Dictionary<string, NpcPersonnality> mapPlayerIdAndPersonnality;

    public JungMetadata JungMetadata { get; set; }

    public override void RestartGame() => mapPlayerIdAndPersonnality = null;

    public Dictionary<string, NpcPersonnality> GetPersonnalities() =>
        mapPlayerIdAndPersonnality ??= DataContainer.Instance.LoadFromSlot<Dictionary<string, NpcPersonnality>>(PREFS_JUNG_PER) ?? [];

    /// <summary>
    /// Returns null for an unknown id unless shouldCreate is set. The lookup loads the map first,
    /// which is why the field can be written directly below.
    /// </summary>
    public NpcPersonnality GetNpcPersonnality(string npcId, bool shouldCreate = false)
    {
        if (!GetPersonnalities().TryGetValue(npcId, out var personality) && shouldCreate)
        {
            personality = mapPlayerIdAndPersonnality[npcId] = new NpcPersonnality();
        }

        return personality;
    }

    public NpcPersonnality GetNpcPersonnality(SportsPlayer player, bool shouldCreate = false)
    {
        var personality = GetNpcPersonnality(player.id, shouldCreate);
        // The age isn't stored with the personality, so it is copied on each lookup by player.
        // Without this the love rules would see age 0 and treat the player as a child.
        personality?.PlayerAge = player.age;
        return personality;
    }

    public void DeleteNpcPersonnality(string npcId)
    {
        Logger.Log("Removing personnality for " + npcId);
        GetPersonnalities().Remove(npcId);
    }

    public void SaveJung()
    {
        // An unloaded map has no changes to write, and saving it would replace the stored
        // personalities with null.
        if (mapPlayerIdAndPersonnality != null)
        {
            DataContainer.Instance.SaveToSlot(PREFS_JUNG_PER, mapPlayerIdAndPersonnality);
        }
    }

    public void SaveJung(Dictionary<string, NpcPersonnality> overridingMap)
    {
        // The engine keeps the given map itself, so later changes by either side are shared.
        mapPlayerIdAndPersonnality = overridingMap;
        SaveJung();
    }

    public void ApplyDeedToPlayer(NpcDeed deed, SportsPlayer player) => GetNpcPersonnality(player, shouldCreate: true).ApplyDeed(deed, JungMetadata, player.id);

    public void ApplyDeedToTeam(SportsTeam coachTeam, NpcDeed deed)
    {
        foreach (var player in coachTeam.GetListAllPlayers())
        {
            ApplyDeedToPlayer(deed, player);
        }
    }

    public void OnGamePlayed(
        SeasonConfig seasonConfig, SportsTeam coachTeam, SportsTeam secondTeam, int coachTeamScore, int aiTeamScore, int humiliationThreshold)
    {
        // A draw leaves everything as it was: no deed, no fading of memories, no save.
        if (coachTeamScore == aiTeamScore)
        {
            return;
        }

        // With a threshold of 15, losing by 14 is a Loss and losing by 15 a Humiliation.
        var deed = coachTeamScore > aiTeamScore ? new NpcDeed(DeedType.Win, "Win")
            : aiTeamScore - coachTeamScore < humiliationThreshold ? new NpcDeed(DeedType.Loss, "Loss")
            : new NpcDeed(DeedType.Humiliation, "Humiliation");
        deed.DeedSourceTeamId = secondTeam.id;
        // Must run before the loop: it creates missing personalities, so the loop can use the
        // lookup without a null check. A memory made here also fades once in this same call, so a
        // loss remembered with duration 1 is gone at once.
        ApplyDeedToTeam(coachTeam, deed);
        var data = DataContainer.Instance;
        foreach (var player in coachTeam.GetListAllPlayers())
        {
            var personality = GetNpcPersonnality(player);
            personality.UpdateMemories();
            personality.MayBecomeFriendWithTeammate(player, coachTeam, JungMetadata);
            personality.UpdateRelationships(player, seasonConfig, JungMetadata, data.ProceduralTextEngine, data.GetPersonaEngine());
        }

        SaveJung();
    }

    public void OnBasketballGamePlayed(SeasonConfig seasonConfig, BasketballGame game, SportsTeam foundTeam, SportsTeam otherTeam) =>
        OnGamePlayed(seasonConfig, foundTeam, otherTeam, game.GetTeamScore(foundTeam.id), game.GetTeamScore(otherTeam.id), BASKETBALL_HUMILIATION);

    public void OnSeasonEnded(SportsTeam coachTeam, bool hasWonCup)
    {
        foreach (var player in coachTeam.GetListAllPlayers())
        {
            // Clearing comes before the cup deed, so that the memory of the cup outlives it.
            // Players without a personality are skipped.
            GetNpcPersonnality(player)?.ClearMemories();
        }

        if (hasWonCup)
        {
            ApplyDeedToTeam(coachTeam, new NpcDeed(DeedType.CupWon, "Cup won"));
        }

        SaveJung();
    }

    public void OnAwardWon(SportsTeam coachTeam, SportsPlayer awardedPlayer)
    {
        ApplyDeedToPlayer(new NpcDeed(DeedType.Awards, "Award given to " + awardedPlayer.name), awardedPlayer);
        // On a lucky roll one drawn teammate feels passed over; nothing happens when there is no
        // teammate to draw. The deed moves his mood only if he scores low on both Friendly and
        // Openness.
        if (SportsDice.RollsAtMost(9) && Teammates.Draw(coachTeam.GetListAllPlayers(), awardedPlayer) is { } teammate)
        {
            ApplyDeedToPlayer(
                new NpcDeed(DeedType.AwardsToSomeoneElse, "Award given to a buddy " + awardedPlayer.name + " and not " + teammate.name), teammate);
        }
    }

    public void OnPlayerScoring(SportsTeam coachTeam, SportsPlayer player) =>
        ApplyDeedToPlayer(new NpcDeed(DeedType.Scoring, "Scoring by " + player.name), player);

    public void OnPlayerHumiliatedByTeam(SportsTeam coachTeam, SportsPlayer player, SportsTeam secondTeam) =>
        ApplyDeedToPlayer(new NpcDeed(DeedType.Humiliation, "Humiliation for " + player.name) { DeedSourceTeamId = secondTeam.id }, player);

    public void OnContractSuccess(SportsPlayer player)
    {
        ApplyDeedToPlayer(new NpcDeed(DeedType.ContractSuccess, "Contract success for " + player.name), player);
        // Success also wipes the memories of failed talks. The deed above has already created the
        // personality, so it can't be null here.
        GetNpcPersonnality(player).OnContractSuccess();
    }

    public void OnContractFailure(SportsPlayer player) =>
        ApplyDeedToPlayer(new NpcDeed(DeedType.ContractFailure, "Contract failure for " + player.name), player);

    /// <summary>
    /// Asks without creating a personality; a player who has none counts as not in love.
    /// </summary>
    public bool HasPlayerALoveAffair(SportsPlayer player) => LoveRule.IsAdult(player.age) && GetNpcPersonnality(player)?.IsInLove() == true;

    public void AddGirlfriendFromProdigy(SportsPlayer player, string girlfriendName)
    {
        // The lookup sets PlayerAge before AddRelationship checks it, and that check can turn the
        // requested marriage into a friendship.
        GetNpcPersonnality(player, shouldCreate: true).AddRelationship(
            girlfriendName,
            DataContainer.Instance.GetListLastNames().Sample(),
            RandomExtension.NextInt(19, 23),
            Npc.GENDER_FEMALE,
            NpcRelationship.RelationshipType.Married);
        SaveJung();
    }

    public NpcMessage GetCongratulateReplyMessage(SportsPlayer player) => DrawReply(player, JungMetadata.ListCongratulateReactionMessages);

    public NpcMessage GetCriticizeReplyMessage(SportsPlayer player) => DrawReply(player, JungMetadata.ListCriticizeReactionMessages);

    /// <summary>
    /// The flag must be tested too: a reply that sets no memory type has the enum's zero value,
    /// Win, and would otherwise match memories of wins.
    /// </summary>
    public NpcMessage GetMemoryReplyMessage(SportsPlayer player, NpcMemory memory) =>
        JungMetadata.ListMemoryReplies.FindAll(reply => reply.IsExposingMemory && reply.MemoryType == memory.Type).Sample();

    public void OnNewSeasonStarted(SportsTeam coachTeam, MinorTeam minorTeam)
    {
        var players = coachTeam.GetListAllPlayers();
        var stayingIds = players.Concat(minorTeam.GetListPlayers<SportsPlayer>()).Select(player => player.id);
        // Drops everyone who is in neither the main nor the minor team. The ids are copied to a
        // list first because each deletion changes the map they come from.
        GetPersonnalities().Keys.Except(stayingIds).ToList().ForEach(DeleteNpcPersonnality);
        foreach (var player in players)
        {
            GetNpcPersonnality(player)?.OnNewSeasonStarted();
        }

        SaveJung();
    }

    private NpcMessage DrawReply(SportsPlayer player, List<NpcMessage> replies)
    {
        var temperament = GetNpcPersonnality(player, shouldCreate: true).GetCurrentTemperament();
        // A reply with no temperament conditions is never a candidate, as its empty list contains
        // no mood.
        return replies.FindAll(reply => reply.ListTemperamentConditions.Contains(temperament)).Sample();
    }
}
