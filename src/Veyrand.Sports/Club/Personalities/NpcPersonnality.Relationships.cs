/*
 * Manages the bonds in ListRelationships, which hold outside friends, love interests and at most
 * one teammate. After a game the engine first calls MayBecomeFriendWithTeammate and then
 * UpdateRelationships, which applies the age rules, may add a friend, ages the bonds, removes dead
 * ones, balances the mood and finally may post about the teammate. AddRelationship is the common
 * way in for new bonds, so its age check covers them all.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using RelationshipType = Veyrand.Sports.Club.NpcRelationship.RelationshipType;

namespace Veyrand.Sports.Club;

/// <summary>Friends, partners and the one teammate who matters.</summary>
public partial class NpcPersonnality
{
    /// <summary>
    /// Null when there is none; MayBecomeFriendWithTeammate checks this before adding one, which
    /// keeps it to a single teammate.
    /// </summary>
    private NpcRelationship TeammateBond => ListRelationships.Find(relationship => relationship.Type == RelationshipType.Teammates);

    public bool IsInLove() => GetLoveRelationship() != null;

    public NpcRelationship GetLoveRelationship() => ListRelationships.Find(relationship => relationship.IsLoveInterest());

    /// <summary>Adds a bond with a new person, who is returned. With a child it is a friendship, whatever was asked for.</summary>
    public Npc AddRelationship(string firstName, string name, int age, int gender, RelationshipType type)
    {
        var npc = new GenericNpc { FirstName = firstName, Name = name, Age = age, Gender = gender };
        var relationship = new NpcRelationship { Type = type, RelationshipNpc = npc };
        // Depends on PlayerAge, so set that before adding a bond. The check comes after the person
        // is attached and before the bond joins the list.
        if (!relationship.MayBecomeLove(PlayerAge))
        {
            relationship.StayFriends();
        }

        ListRelationships.Add(relationship);
        return npc;
    }

    public void UpdateRelationships(
        SportsPlayer player,
        SeasonConfig seasonConfig,
        JungMetadata jungMetadata,
        BaseProceduralTextEngine proceduralTextEngine,
        IPersonaEngine personaEngine)
    {
        // Refreshed first because AddRelationship reads it further down.
        PlayerAge = player.age;
        if (!LoveRule.IsAdult(player.age))
        {
            // For a player who isn't an adult, existing bonds are turned into friendships and
            // memories of love are dropped before anything else can act on them.
            ListRelationships.ForEach(relationship => relationship.StayFriends());
            ListMemories.RemoveAll(memory => !memory.IsAboutTheGame());
        }

        // A player in love, or with a full list, makes no new friends. The dice come last, so they
        // are rolled only when the other conditions hold.
        if (!player.IsWomenLeagueEventPlayer() && !IsInLove() && ListRelationships.Count < jungMetadata.MaxFriends
            && SportsDice.RollsAtMost(jungMetadata.ProbabilityToCreateNewRelationships))
        {
            MakeFriend(player, seasonConfig, proceduralTextEngine.ProceduralTextMetadata);
        }

        // Runs on a friend made just above too. List.ForEach throws if the list changes meanwhile,
        // so OnDayPassed must not add or remove bonds; dead ones are removed in a separate step.
        ListRelationships.ForEach(relationship => relationship.OnDayPassed(this, jungMetadata));
        ListRelationships.RemoveAll(relationship => relationship.IsDead());
        if (SportsDice.RollsBelow(jungMetadata.ProbabilityToBalanceHumors))
        {
            BalancePadIfPossible();
        }

        ManageTeammateRelationship(player, jungMetadata, personaEngine);
    }

    public void MayBecomeFriendWithTeammate(SportsPlayer player, SportsTeam team, JungMetadata jungMetadata)
    {
        if (TeammateBond == null && SportsDice.RollsAtMost(jungMetadata.ProbabilityToCreateNewRelationships)
            && Teammates.Draw(team.GetListAllPlayers(), player) is { } teammate)
        {
            // The teammate's whole name goes into Name, which the posts use, and the first name
            // stays empty. His player id is then copied, so that the bond points to a real player.
            var npc = AddRelationship("", teammate.name, teammate.age, teammate.Gender, RelationshipType.Teammates);
            npc.Id = teammate.id;
            Logger.Log(player.name + " is becoming friend with teammate: " + npc.GetCompleteName());
        }
    }

    public void ManageTeammateRelationship(SportsPlayer player, JungMetadata jungMetadata, IPersonaEngine personaEngine)
    {
        // Health from 10 to 90 is too lukewarm to post about; below 10 draws a hate message, above
        // 90 a love message.
        if (TeammateBond is not { } bond || !SportsDice.RollsBelow(jungMetadata.ProbabilityToPostAboutTeammatesRelationship)
            || bond.HealthPoints is >= 10 and <= 90)
        {
            return;
        }

        if ((bond.HealthPoints < 10 ? jungMetadata.ListTeammatesHateMessages : jungMetadata.ListTeammatesLoveMessages).Sample() is { } text)
        {
            Logger.Log("Posting about my love/hate for a teammate");
            // PLAYER2 must be replaced first, since PLAYER is part of it and would otherwise leave
            // the wrong name followed by a 2.
            text = text.Replace("PLAYER2", bond.RelationshipNpc.Name).Replace("PLAYER", player.name);
            text = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, player);
            personaEngine.AddGenericMessage(personaEngine.GetRandomReporter(), text, shouldSave: false);
        }
    }

    private void MakeFriend(SportsPlayer player, SeasonConfig seasonConfig, ProceduralTextMetadata words)
    {
        var isOtherSex = SportsDice.RollsAbove(4);
        // In a women's league the other sex is male, in a men's league it is female, so equality
        // of the two flags means male. Without a season config the friend is male.
        var isMale = seasonConfig == null || seasonConfig.IsWomenLeague == isOtherSex;
        var friend = AddRelationship(
            (isMale ? words.ListFirstNamesMale : words.ListFirstNamesFemale).GenerateText(),
            DataContainer.Instance.GetListLastNames().Sample(),
            RandomExtension.NextInt(21, 45),
            isMale ? Npc.GENDER_MALE : Npc.GENDER_FEMALE,
            RelationshipType.Friend);
        friend.OriginCity = words.ListCities.GenerateText();
        Logger.Log(player.name + " has a new friend: " + friend.GetCompleteName());
    }
}
