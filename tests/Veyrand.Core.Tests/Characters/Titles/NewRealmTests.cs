/*
 * Checks the letters that the player gets when a realm falls, when one is born, or when he comes
 * to live in another. Each test picks a person in Southmark as the player through Play, then moves
 * the world on with a war settled by Win or with passing days, and compares what GetLetters finds,
 * written out by Describe, with what is expected. The game, the realm, its king and its dukes are
 * set up afresh for each test. The player must be chosen before the event whose letters are read.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using EventCase = Veyrand.Core.Simulation.VeyrandTriggerEvent.EventCase;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>What a player reads when his realm falls, when a new one is born, and when he comes to live in another.</summary>
public sealed class NewRealmTests : IDisposable
{
    /// <summary>
    /// GetLetters leaves out letters with other triggers, so unrelated daily events cannot upset
    /// the comparisons.
    /// </summary>
    private static readonly Trigger[] Turns = [Trigger.CrownLost, Trigger.CrownWon, Trigger.LandLost, Trigger.LandWon, Trigger.RealmJoined];

    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandKingdom realm;
    private readonly VeyrandNpc king;
    private readonly List<VeyrandNpc> dukes;

    public NewRealmTests()
    {
        realm = game.World.ListKingdoms.Single(kingdom => kingdom.OriginalCountryName == "Southmark");
        king = Characters.GetKingdomKing(realm.Id);
        // The king is left out, so that dukes[0], dukes[1] and dukes[2] can play founder, friend
        // and bystander without one of them being the king.
        dukes = Characters.GetListDukesInKingdom(realm.Id, canIncludeKing: false);
    }

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("king", "LandLost, CrownLost RealmFallen, RealmJoined RealmFallen")]
    [InlineData("duke", "LandLost, RealmJoined RealmFallen")]
    [InlineData("count", "LandLost, RealmJoined RealmFallen")]
    [InlineData("courtier", "RealmJoined RealmFallen")]
    [InlineData("queen", "RealmJoined RealmFallen")]
    [InlineData("prince", "RealmJoined RealmFallen")]
    public void Whose_realm_has_fallen_reads_what_he_has_lost_and_where_he_lives(string player, string letters)
    {
        Play(player);
        // ToLookup sorts the provinces at once, before the first war changes any ruler. The key
        // false holds the provinces under dukes and true the king's own, so the king's own land
        // falls last.
        var provinces = game.World.GetProvincesInKingdom(realm).ToLookup(province => Characters.GetProvinceRuler(province.MapProvinceId) == king);
        foreach (var province in provinces[false].Concat(provinces[true]))
        {
            // Asked anew for each province, since the wars before may have changed who rules it.
            var duke = Characters.GetProvinceRuler(province.MapProvinceId);
            Win(SmallRealm.Wars.StartWarBetweenNpcs(
                FindKing("Middlemark"), duke, duke.GetDukeJobForProvince(province), null, null, VeyrandWar.WarType.Conquest));
        }

        game.SaveAndLoad();
        game.Driver.AdvancedToNextDay();

        var told = GetLetters();
        // Whoever loses several provinces reads of it more than once; Distinct folds equal letters
        // into one and keeps the order in which each kind first came.
        Assert.Equal(letters, string.Join(", ", told.Select(Describe).Distinct()));
        var host = Characters.GetKingdomKing(game.Kingdom.Id);
        Assert.All([realm.Name, game.Kingdom.Name, host.FirstName], word => Assert.Contains(word, told[^1].GetText()));
        Assert.All(told.Where(letter => letter.Case == EventCase.RealmFallen), letter => Assert.Contains("You hold no land.", letter.GetText()));
    }

    /// <summary>The first duke founds a kingdom. The second one brings his province; the counts of the first lose their land to him.</summary>
    [Theory]
    [InlineData("founder", "CrownWon NewRealm", "You are now")]
    [InlineData("founder with land elsewhere", "CrownWon NewRealm, LandLost", "You are still")]
    [InlineData("friend", "RealmJoined NewRealm", "You are still")]
    [InlineData("founder's son", "RealmJoined NewRealm", "You hold no land.")]
    [InlineData("founder's count", "LandLost", "You hold no land.")]
    [InlineData("king", "LandLost", "You are still")]
    public void Who_takes_part_in_the_birth_of_a_realm_reads_of_his_own_lot(string player, string letters, string rank)
    {
        var (founder, friend) = (dukes[0], dukes[1]);
        foreach (var count in GetCounts(friend))
        {
            SmallRealm.SetOpinion(count, founder, 100);
            SmallRealm.SetOpinion(count, king, -100);
        }

        Play(player);
        var war = SmallRealm.Wars.StartWarBetweenNpcs(founder, king, king.GetHighestJob(), null, null, VeyrandWar.WarType.Independence);
        war.ListOffenseParticipantIds = [founder.Id, friend.Id, .. GetCounts(founder).Select(count => count.Id)];

        Win(war);

        var told = GetLetters();
        Assert.Equal(letters, string.Join(", ", told.Select(Describe)));
        Assert.Contains(rank, told[^1].GetText());
        // The last letter names the other side: the king when the founder himself plays, else the
        // founder. The rows for the founder's son and count begin with the same word, so
        // game.Player decides between them.
        Assert.Contains((player.StartsWith("founder", StringComparison.Ordinal) && game.Player == founder ? king : founder).FirstName, told[^1].GetText());
    }

    [Fact]
    public void A_promised_bride_who_has_followed_her_husband_abroad_reads_where_she_is_and_who_rules_there()
    {
        var (father, groom) = (FindKing("Northmark"), Add("groom", FindKing("Northmark"), 20, Npc.GENDER_MALE));
        groom.SetParent(father, Add("mother", father, 50, Npc.GENDER_FEMALE));
        groom.Age = 20;
        var bride = Add("bride", king, 17, Npc.GENDER_FEMALE);
        (groom.SpouseId, bride.SpouseId) = (bride.Id, groom.Id);
        Play(bride);

        // Runs until the bride turns 18, which a year should bring as she starts at 17; the limit
        // ends the loop if her birthday does not come.
        for (var day = 0; day < 365 && bride.Age < 18; day++)
        {
            game.Driver.AdvancedToNextDay();
        }

        var letter = Assert.Single(GetLetters());
        Assert.Equal(("RealmJoined Moved", father.CurrentKingdomId), (Describe(letter), bride.CurrentKingdomId));
        Assert.All([realm.Name, game.Kingdom.Name, father.FirstName], word => Assert.Contains(word, letter.GetText()));
    }

    private List<VeyrandTriggerEvent> GetLetters() => game.Driver.ListTriggerEvents.Where(letter => Turns.Contains(letter.Trigger)).ToList();

    private static string Describe(VeyrandTriggerEvent letter) =>
        letter.Case == EventCase.None ? $"{letter.Trigger}" : $"{letter.Trigger} {letter.Case}";

    /// <summary>
    /// Sets the score by hand, so that no battle has to be fought, and lets EndWar settle the
    /// outcome for the attacker.
    /// </summary>
    private static void Win(VeyrandWar war)
    {
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);
    }

    private static VeyrandNpc FindKing(string country) =>
        Characters.GetKingdomKing(VeyrandGameEngine.Instance.World.ListKingdoms.Single(kingdom => kingdom.OriginalCountryName == country).Id);

    /// <summary>
    /// Reads the rulers as they are at the time of the call, county by county, so a count with two
    /// counties would stand in the list twice. The duke drops out where he rules a county himself.
    /// </summary>
    private List<VeyrandNpc> GetCounts(VeyrandNpc duke) => game.World.GetProvinceById(duke.GetHighestJob().ProvinceId).ListCounties
        .Select(county => Characters.GetCountyRuler(realm.Id, county, true, true))
        .Where(count => count != duke)
        .ToList();

    private void Play(string who)
    {
        switch (who)
        {
            case "king":
                Play(king);
                break;
            case "duke" or "founder":
                Play(dukes[0]);
                break;
            case "founder with land elsewhere":
                // Takes the third duke's own county title if he has one, else that of his first
                // count, so that the founder holds land outside his own province and loses it when
                // he breaks away.
                var county = dukes[2].GetListRulingJobs().Find(title => title.Type == JobType.Count) ?? GetCounts(dukes[2])[0].GetHighestJob();
                var count = Characters.GetCountyRuler(realm.Id, game.World.GetCountyById(county.ProvinceId, county.CountyId), true, true);
                Characters.SwapJobBetweenNpcs(count, dukes[0], game.World.GetProvinceById(county.ProvinceId), county, isGift: false);
                Play(dukes[0]);
                break;
            case "friend":
                Play(dukes[1]);
                break;
            case "count" or "founder's count":
                Play(GetCounts(dukes[0])[0]);
                break;
            case "queen":
                var wife = Add("wife", king, 30, Npc.GENDER_FEMALE);
                (king.SpouseId, wife.SpouseId) = (wife.Id, king.Id);
                Play(wife);
                break;
            case "prince" or "founder's son":
                var father = who == "prince" ? king : dukes[0];
                var son = Add("son", father, 10, Npc.GENDER_MALE);
                son.SetParent(father, Add("mother", father, 40, Npc.GENDER_FEMALE));
                son.Age = 10;
                Play(son);
                break;
            // A name that is not listed above ends here too, so a misspelt row would silently play
            // the courtier.
            default:
                Play(Add("courtier", king, 30, Npc.GENDER_MALE));
                break;
        }
    }

    private void Play(VeyrandNpc npc)
    {
        // The flag moves from the old player to the new one, and only then is the engine told, so
        // that it finds one player.
        game.Player.IsPlayer = false;
        npc.IsPlayer = true;
        Characters.OnTitlesChanged();
    }

    private VeyrandNpc Add(string name, VeyrandNpc lord, int age, int gender)
    {
        // The newcomer is put into the kingdom where the lord lives now, and SpouseId is emptied
        // so that the caller alone decides on marriages.
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.World.GetKingdomById(lord.CurrentKingdomId), lord, gender);
        (npc.FirstName, npc.Age, npc.Health, npc.SpouseId) = (name, age, 100, null);
        return npc;
    }
}
