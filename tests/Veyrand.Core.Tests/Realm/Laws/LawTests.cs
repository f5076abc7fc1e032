using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;

namespace Veyrand.Core.Tests.Realm;

public sealed class LawTests : IDisposable
{
    /// <summary>A law that stands nowhere but in the table: it needs no more.</summary>
    private static readonly KingdomLaw Beards = new("beards") { NameKey = "laws_title", OptionsKey = "laws_duels_levels", Icon = "crown" };

    private readonly SmallRealm realm = new();

    public LawTests()
    {
        // Here every law of the table is known.
        AppConsts.OtherGameType = AppConsts.GameType.Veyrand;
        KingdomLaw.Table.Add(Beards);
    }

    public static TheoryData<int> Laws => [.. Enumerable.Range(0, KingdomLaw.All.Count + 1)];

    [Theory]
    [MemberData(nameof(Laws))]
    public void Every_law_is_proposed_cancelled_saved_and_passed(int number)
    {
        var law = KingdomLaw.All[number];
        var (king, kingdom, texts) = (realm.PlayKing(), realm.North, TranslationService.Instance);
        var options = texts.GetStringArray(law.OptionsKey);
        string[] keys = [law.NameKey, law.TitleKey, law.HintKey ?? law.NameKey, law.TechnologyErrorKey];
        Assert.All(keys, key => Assert.True(texts.GetString(key) is { Length: > 0 }, $"Write the string {key} into content/texts/realm.xml."));
        Assert.True(options.Length > 1, $"Write the string-array {law.OptionsKey}, with a word for each option, into content/texts/realm.xml.");
        Assert.True(options.Length <= 5, $"{law.OptionsKey} has more options than LawCell.xml has buttons.");
        realm.World.CurrenDayIndex = 1000;
        kingdom.CurrentEra = 1;
        var before = law.GetOption(kingdom);
        var wanted = before == options.Length - 1 ? 0 : options.Length - 1;
        if (law.GetRequiredTechnology(wanted) != null)
        {
            Assert.Equal(LawRefusal.Technology, kingdom.ProposeLaw(realm.World, king, law, wanted));
        }

        var discoveries = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.ListTechnologies;
        kingdom.GetTechnologies().listUnlockedTechnologies = [.. discoveries.Select(technology => technology.Id)];
        Assert.Equal(LawRefusal.OnlyTheKing, kingdom.ProposeLaw(realm.World, realm.DukeOf(kingdom), law, wanted));
        Assert.Equal(LawRefusal.OnlyTheKing, kingdom.ProposeLaw(realm.World, realm.KingOf(realm.South), law, wanted));
        Assert.Equal(LawRefusal.NothingToChange, kingdom.ProposeLaw(realm.World, king, law, before));
        Assert.False(kingdom.IsProposingNewLaw());

        Assert.Equal(LawRefusal.None, kingdom.ProposeLaw(realm.World, king, law, wanted));
        Assert.All(KingdomLaw.All, other => Assert.Equal(LawRefusal.NothingToChange, kingdom.ProposeLaw(realm.World, king, other, wanted)));
        kingdom.LastLawTotalVotes = 12;
        kingdom.CancelProposedLaw();
        Assert.Equal((false, before), (kingdom.IsProposingNewLaw(), law.GetOption(kingdom)));

        kingdom.ProposeLaw(realm.World, king, law, wanted);
        Assert.Equal(0, kingdom.LastLawTotalVotes);
        kingdom = Reload(kingdom);
        Assert.Contains(options[wanted], kingdom.GetCurrentProposedLawLabel(texts));
        Assert.Contains(texts.GetString(law.NameKey), kingdom.GetCurrentProposedLawLabel(texts));
        kingdom.VoteOnNewLaw(realm.World, forceEnaction: true);
        var news = VeyrandGameEngine.Instance.GetListSavedEvents().Single(waiting => waiting.EventType == VeyrandTriggerEvent.TriggerEvent.LawPassed);
        Assert.Equal($"{texts.GetString(law.NameKey)} ({options[wanted]})", news.EventParameters["{{LAW}}"].Id);
        kingdom = Reload(kingdom);
        Assert.Equal((false, wanted), (kingdom.IsProposingNewLaw(), law.GetOption(kingdom)));
        realm.World.CurrenDayIndex += (5 * 365) - 1;
        Assert.Equal(LawRefusal.TooSoon, kingdom.ProposeLaw(realm.World, king, law, before));
        realm.World.CurrenDayIndex++;
        Assert.Equal(LawRefusal.None, kingdom.ProposeLaw(realm.World, king, law, before));
    }

    [Theory]
    [InlineData(AppConsts.GameType.Veyrand, true)]
    [InlineData(AppConsts.GameType.Ostelric, false)]
    public void Only_where_fortresses_cost_their_king_is_there_a_law_on_them(AppConsts.GameType edition, bool hasLaw)
    {
        AppConsts.OtherGameType = edition;
        var king = realm.PlayKing();
        (realm.North.CurrentEra, realm.North.FortressesCount, realm.World.CurrenDayIndex) = (1, 20, 1000);

        Assert.Equal(hasLaw, realm.North.GetFortressUpKeep(king) > 0);
        Assert.Equal(hasLaw, KingdomLaw.CastleUpkeep.IsKnownIn(realm.North));
        Assert.Equal(
            hasLaw ? LawRefusal.None : LawRefusal.NothingToChange,
            realm.North.ProposeLaw(realm.World, king, KingdomLaw.CastleUpkeep, 1 - KingdomLaw.CastleUpkeep.GetOption(realm.North)));
    }

    /// <summary>The opinion that the duke loses when a law goes up from its first option, and whether a mild friend votes for that.</summary>
    [Theory]
    [InlineData(nameof(KingdomLaw.Authority), -15, true)]
    [InlineData(nameof(KingdomLaw.Taxes), -15, true)]
    [InlineData(nameof(KingdomLaw.Inheritance), 0, true)]
    [InlineData(nameof(KingdomLaw.ReplacementAdvisor), -15, true)]
    [InlineData(nameof(KingdomLaw.ForeignMarriage), 0, true)]
    [InlineData(nameof(KingdomLaw.Duels), 0, true)]
    [InlineData(nameof(KingdomLaw.DukesProposeLaws), -15, false)]
    [InlineData(nameof(KingdomLaw.CastleUpkeep), -15, true)]
    [InlineData(nameof(KingdomLaw.Monuments), -15, true)]
    public void Lords_resent_what_weighs_on_them_and_forgive_what_eases_it(string name, int resentment, bool hasVotesOfFriends)
    {
        var law = (KingdomLaw)typeof(KingdomLaw).GetField(name).GetValue(null);
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var first = law.GetOption(realm.North);
        SmallRealm.SetOpinion(king, duke, 40);

        Assert.Equal(resentment != 0, law.AngersLords(realm.North, first + 1));
        law.SetProposal(realm.North, first + 1);
        Assert.Equal(hasVotesOfFriends, realm.North.IsNpcVotingForNewLaw(king, duke, realm.North.IsProposingBadLaw()));
        realm.North.VoteOnNewLaw(realm.World, forceEnaction: true);
        Assert.Equal(40 + resentment, SmallRealm.GetOpinion(king, duke));

        law.SetProposal(realm.North, first);
        Assert.False(realm.North.IsProposingBadLaw());
        realm.North.VoteOnNewLaw(realm.World, forceEnaction: true);
        Assert.Equal(40 + resentment, SmallRealm.GetOpinion(king, duke));
    }

    [Fact]
    public void The_dukes_wish_nothing_while_another_law_is_before_the_lords()
    {
        (realm.North.KingdomTaxLevel, realm.North.KingdomLawDukesProposeLaws) = (Tax.High, VeyrandKingdom.LawGenericChoices.Allowed);
        realm.World.CurrenDayIndex = 5000;
        realm.North.ProposedAuthority = VeyrandKingdom.RoyalAuthority.High;

        Assert.False(realm.North.ProposeLawOfDukes(realm.World, KingdomLaw.Taxes));
        realm.North.CancelProposedLaw();
        Assert.True(realm.North.ProposeLawOfDukes(realm.World, KingdomLaw.Taxes));
    }

    /// <summary>Of 18 voices the king has six: two for his provinces, three for his duchy and one for his county.</summary>
    [Theory]
    [InlineData(true, true, 0)]
    [InlineData(false, false, 7)]
    public void A_dukes_voice_can_carry_a_law_that_a_counts_cannot(bool isDuke, bool isPassed, int voices)
    {
        foreach (var province in realm.World.GetProvincesInKingdom(realm.North))
        {
            Enumerable.Range(0, 3).ToList().ForEach(_ => province.AddCounty(new VeyrandCounty()));
        }

        var king = realm.PlayKing();
        foreach (var lord in new[] { realm.DukeOf(realm.North), realm.CountOf(realm.North) })
        {
            SmallRealm.SetOpinion(king, lord, lord == (isDuke ? realm.DukeOf(realm.North) : realm.CountOf(realm.North)) ? 60 : 0);
        }

        realm.North.ProposedAuthority = VeyrandKingdom.RoyalAuthority.High;
        realm.North.VoteOnNewLaw(realm.World, forceEnaction: false);

        Assert.Equal((!isPassed, voices), (realm.North.IsProposingNewLaw(), realm.North.LastLawTotalVotesInFavor));
    }

    [Theory]
    [InlineData(Tax.Low, null)]
    [InlineData(Tax.Low, Tax.Medium, Subtype.EconomyTaxMedium)]
    [InlineData(Tax.Medium, null, Subtype.EconomyTaxMedium)]
    [InlineData(Tax.Medium, Tax.High, Subtype.EconomyTaxMedium, Subtype.EconomyTaxHigh)]
    [InlineData(Tax.High, null, Subtype.EconomyTaxMedium, Subtype.EconomyTaxHigh)]
    public void A_computer_king_asks_for_the_highest_tax_that_his_scholars_can_collect(Tax tax, Tax? wanted, params Subtype[] known)
    {
        realm.World.CurrenDayIndex = 800;
        realm.South.KingdomTaxLevel = tax;
        realm.South.GetTechnologies().listUnlockedTechnologies = [.. known.Select(subtype => VeyrandTechEngine.Instance.GetTechnologyBySubtype(subtype).Id)];

        VeyrandEconomicEngine.Instance.NpcImprovesEconomy(realm.World, realm.KingOf(realm.South), realm.South, 800);

        Assert.Equal(wanted, realm.South.ProposedTaxLevel);
    }

    public void Dispose()
    {
        KingdomLaw.Table.Remove(Beards);
        realm.Dispose();
    }

    private static VeyrandKingdom Reload(VeyrandKingdom kingdom) =>
        (VeyrandKingdom)SaveSerializer.Deserialize("kingdom", SaveSerializer.Serialize("kingdom", kingdom));
}
