using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>The player dies, and goes on as somebody else: what that one reads of it.</summary>
public sealed class HeirsLetterTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData("son", "Your father, Duke Odo,")]
    [InlineData("husband of his daughter", "Your father-in-law, Duke Odo,")]
    [InlineData("brother by his father", "Your brother, Duke Odo,")]
    [InlineData("son of his brother", "Your uncle, Duke Odo,")]
    [InlineData("king", "Duke Odo, who had sworn loyalty to you, has died.")]
    [InlineData("king, who is his father", "Your son, Duke Odo,")]
    public void An_heir_reads_who_the_dead_one_was_to_him(string kinship, string words)
    {
        var duke = realm.DukeOf(realm.North);
        duke.IsPlayer = true;
        (duke.FirstName, duke.FatherId) = ("Odo", "long dead");
        var heir = MakeHeir(duke, kinship);

        SmallRealm.Characters.MakeNpcDead(duke, 10);

        Assert.True(heir.IsPlayer);
        var letter = Regex.Replace(realm.GetEvent(Trigger.NewPlayerNpc).GetText(), "<[^>]*>", "");
        Assert.Contains(words, letter, StringComparison.Ordinal);
        Assert.Equal(kinship == "king", letter.Contains("Nobody in the family", StringComparison.Ordinal));
    }

    /// <summary>What the letter says of the war is what becomes of it within the next weeks.</summary>
    [Theory]
    [InlineData(true, false, false, true)]
    [InlineData(false, false, false, true)]
    [InlineData(true, true, false, false)]
    [InlineData(true, false, true, false)]
    public void An_heir_reads_which_war_has_died_with_his_father(bool isAttacker, bool doesHeirFight, bool canClaimsPass, bool isTold)
    {
        var (king, enemy) = (realm.PlayKing(), realm.DukeOf(realm.South));
        realm.AddSon(king).Age = 20;
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingContinuousCasusBellis = canClaimsPass;
        var war = isAttacker ? SmallRealm.StartWar(king, enemy) : SmallRealm.StartWar(enemy, king);
        if (doesHeirFight)
        {
            war.ListOffenseParticipantIds.Add(SmallRealm.Characters.GetExpectedHeir(king).Id);
        }

        SmallRealm.Characters.MakeNpcDead(king, 10);

        Assert.Equal(isTold, realm.GetEvent(Trigger.NewPlayerNpc).GetText().Contains("ends with this death", StringComparison.Ordinal));
    }

    /// <summary>Whoever inherits from a lord may have fought against him, or in a war of which nobody has told the player.</summary>
    [Theory]
    [InlineData(true, "against whom you were at war, has died")]
    [InlineData(false, "You are at war with")]
    public void A_stranger_who_inherits_reads_in_which_wars_he_is(bool isRebel, string words)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        duke.IsPlayer = true;
        var war = isRebel ? SmallRealm.StartWar(duke, king) : SmallRealm.StartWar(realm.DukeOf(realm.South), king);
        if (!isRebel)
        {
            war.ListDefenseParticipantIds.Remove(duke.Id);
        }

        SmallRealm.Characters.MakeNpcDead(duke, 10);

        Assert.True(king.IsPlayer);
        Assert.Contains(words, realm.GetEvent(Trigger.NewPlayerNpc).GetText(), StringComparison.Ordinal);
    }

    /// <summary>He is courted no more by the one who has become the player, and thinks no worse of him.</summary>
    [Fact]
    public void An_heir_begins_without_the_courtship_that_he_had()
    {
        var king = realm.PlayKing();
        var (son, woman) = (realm.AddSon(king), realm.AddCourtier(king));
        son.Age = 20;
        SmallRealm.SetOpinion(son, woman, 40);
        SmallRealm.Characters.GetRelationshipBetweenNpcs(son, woman, true).Type = VeyrandNpcRelationship.RelationshipType.Courting;

        SmallRealm.Characters.MakeNpcDead(king, 10);

        Assert.Null(SmallRealm.Characters.GetCourtingRelationship(son));
        Assert.Equal(40, SmallRealm.GetOpinion(son, woman));
    }

    [Theory]
    [InlineData("son", VeyrandTriggerEvent.EventCase.None)]
    [InlineData("king", VeyrandTriggerEvent.EventCase.CrownedBefore)]
    public void Only_a_new_king_is_crowned(string successor, VeyrandTriggerEvent.EventCase words)
    {
        var player = successor == "king" ? realm.DukeOf(realm.North) : realm.KingOf(realm.North);
        player.IsPlayer = true;
        MakeHeir(player, successor);

        SmallRealm.Characters.MakeNpcDead(player, 10);

        var letters = VeyrandGameEngine.Instance.ListTriggerEvents.Where(waiting => waiting.Trigger is Trigger.Coronation or Trigger.CoronationPleaseDukes);
        var hasDukes = SmallRealm.Characters.GetListDukesInKingdom(realm.North.Id, false).Count > 0;
        Assert.Equal(hasDukes ? [words, words] : [words], letters.Select(letter => letter.Case));
    }

    /// <summary>The count to whom a building was promised may have lost his county, and the player may be the heir of the one who promised.</summary>
    [Theory]
    [InlineData(false, false, "You promised a new building", VeyrandTriggerEvent.EventCase.None)]
    [InlineData(true, false, "Old Odo promised a new building", VeyrandTriggerEvent.EventCase.InheritedPromise)]
    [InlineData(false, true, "You promised a new building", VeyrandTriggerEvent.EventCase.NowhereToBuild)]
    [InlineData(true, true, "Old Odo promised a new building", VeyrandTriggerEvent.EventCase.NowhereToBuild)]
    public void A_broken_promise_says_whose_it_was_and_why_it_could_not_be_kept(
        bool isInherited, bool hasLostLand, string promise, VeyrandTriggerEvent.EventCase words)
    {
        const int LastDay = 40;
        var (king, count) = (realm.PlayKing(), realm.CountOf(realm.North));
        king.FirstName = "Old Odo";
        realm.AddSon(king).Age = 20;
        ChallengesEngine.GetInstance().CreatePledge(realm.World, count, ChallengeModel.PledgeSubType.CountyBuild, LastDay);
        if (isInherited)
        {
            SmallRealm.Characters.MakeNpcDead(king, 10);
        }

        if (hasLostLand)
        {
            var title = count.GetHighestRulingJob();
            SmallRealm.Characters.SwapJobBetweenNpcs(
                count, realm.DukeOf(realm.North), realm.World.GetProvinceById(title.ProvinceId), title, isGift: false);
        }

        var opinion = SmallRealm.GetOpinion(SmallRealm.Characters.GetPlayerNpc(false), count);
        ChallengesEngine.GetInstance().OnDayPassed(realm.World, LastDay + 2, LastDay + 2);

        var letter = VeyrandGameEngine.Instance.ListTriggerEvents.Single(waiting => waiting.Trigger == Trigger.PledgeFailed);
        Assert.Equal(words, letter.Case);
        Assert.Contains(promise, letter.GetText(), StringComparison.Ordinal);
        Assert.True(SmallRealm.GetOpinion(SmallRealm.Characters.GetPlayerNpc(false), count) < opinion);
    }

    private VeyrandNpc MakeHeir(VeyrandNpc player, string kinship)
    {
        var king = realm.KingOf(realm.North);
        if (kinship.StartsWith("king", StringComparison.Ordinal))
        {
            player.FatherId = kinship == "king" ? null : king.Id;
            return king;
        }

        if (kinship == "son")
        {
            var son = realm.AddSon(player);
            son.Age = 20;
            return son;
        }

        var heir = realm.AddCourtier(king);
        if (kinship == "husband of his daughter")
        {
            var daughter = realm.AddSon(player);
            (daughter.Gender, daughter.Age) = (Npc.GENDER_FEMALE, 25);
            daughter.BecomeSpouse(heir);
        }
        else if (kinship == "brother by his father")
        {
            heir.FatherId = player.FatherId;
        }
        else
        {
            var brother = realm.AddCourtier(king);
            (brother.FatherId, brother.IsReligiousNpc) = (player.FatherId, true);
            heir.FatherId = brother.Id;
        }

        return heir;
    }
}
