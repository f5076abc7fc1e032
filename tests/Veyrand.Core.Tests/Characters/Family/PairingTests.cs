/*
 * Checks who may court, marry or have children with whom, and what follows when a bond is broken,
 * all in a small realm of two kingdoms. Most tests take an existing king or duke, add an unmarried
 * lady with AddLady, and change age, kinship, faith, law or freedom so that one rule decides.
 * Several ask more than one part of the engines about the same pair, because offers, courtship and
 * marriage must agree. Tie writes the family links for the kinship test.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class PairingTests : IDisposable
{
    private readonly SmallRealm realm = new();

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void Dispose() => realm.Dispose();

    /// <summary>
    /// Eighteen is the border: 20 and 18 match, 20 and 17 do not, and 17 and 16 match as children.
    /// Children must also be close in age, since 9 and 7 pass but 17 and 4 fail.
    /// </summary>
    [Theory]
    [InlineData(20, 18, true)]
    [InlineData(20, 17, false)]
    [InlineData(17, 18, false)]
    [InlineData(17, 16, true)]
    [InlineData(9, 7, true)]
    [InlineData(17, 4, false)]
    public void Adults_are_offered_and_paired_with_adults_and_children_with_children(int age, int otherAge, bool isMatch)
    {
        var king = realm.KingOf(realm.North);
        king.IsPlayer = true;
        king.Age = age;
        var other = AddLady(otherAge);
        var love = VeyrandLoveEngine.Instance;

        // The lists are read before the couple is joined, while both are still single.
        Assert.Equal(isMatch, love.GetListPotentialPartners(king, king).Contains(other));
        Assert.Equal(isMatch, love.GetListAutoMatchmakingPartners(realm.World, king, king, 10).Contains(other));
        love.StartCourtshipV2(king, other);
        // Children can be promised to each other but do not court, so 17 and 16 have no courtship
        // here although the match below succeeds.
        Assert.Equal(isMatch && age >= 18, Characters.GetCourtingRelationship(king) != null);
        Assert.Equal(isMatch, Characters.OrganizeMarriage(king, other, null, null));
        Assert.Equal(isMatch, king.SpouseId == other.Id);
    }

    /// <summary>
    /// A cousin is the nearest relative allowed here. For the closer ties each step from the first
    /// offer to the birth of a child has to refuse.
    /// </summary>
    [Theory]
    [InlineData("mother", false)]
    [InlineData("daughter", false)]
    [InlineData("sister", false)]
    [InlineData("father's daughter", false)]
    [InlineData("mother's daughter", false)]
    [InlineData("grandmother", false)]
    [InlineData("granddaughter", false)]
    [InlineData("aunt", false)]
    [InlineData("niece", false)]
    [InlineData("cousin", true)]
    public void Nobody_is_offered_courts_marries_or_loves_close_kin(string tie, bool isMatch)
    {
        var king = realm.KingOf(realm.North);
        king.IsPlayer = true;
        var lady = AddLady(30);
        Tie(tie, king, lady);
        // A high opinion rules out dislike as the reason for a refusal, so that kinship alone
        // decides.
        SmallRealm.SetOpinion(king, lady, 80);
        var love = VeyrandLoveEngine.Instance;

        Assert.Equal(isMatch, Characters.GetSingleNpcsInKingdom(king).Contains(lady));
        Assert.Equal(isMatch, Characters.GetSingleNpcsInAnyKingdom(lady).Contains(king));
        // Kin have no verdict of their own; they are refused with the one for a difference in
        // rank.
        Assert.Equal(
            isMatch ? VeyrandCharacterEngine.MatchmakingType.Acceptable : VeyrandCharacterEngine.MatchmakingType.NotAcceptableRankDifference,
            Characters.TryMatchmakingBetweenNpcs(realm.World, king, lady, king, null));
        var actions = VeyrandGameEngine.Instance.NpcActivityMetadatas.GetEligibleActionsForNpc(realm.World, lady, king);
        Assert.Equal(isMatch, actions.Exists(action => action.RequiresPotentialLover));
        love.NpcPotentiallyFallsInLove(king, lady, 100);
        Assert.Equal(isMatch, love.GetMistressNpc(king) == lady);
        Assert.Equal(isMatch, love.StartCourtshipV2(king, lady));
        Assert.Equal(isMatch, Characters.OrganizeMarriage(lady, king, null, null));
        Assert.Equal(isMatch, king.SpouseId == lady.Id);

        // For close kin the wedding above was refused, so the bond is forced here to test the
        // conception rule by itself.
        king.SpouseId = lady.Id;
        // So many active tries make a child all but certain for a permitted couple, while close
        // kin must still have none.
        for (var i = 0; i < 300; i++)
        {
            Characters.NpcTriesToHaveChild(king, 7, true);
        }

        Assert.Equal(isMatch, lady.IsExpectingChild);
    }

    /// <summary>
    /// The promise is made at 14 and 12. At 19 and 17 the duke still has no wedded spouse; once the
    /// bride turns 18 he has one, without a second ceremony.
    /// </summary>
    [Fact]
    public void Betrothed_children_count_as_wed_when_both_are_grown()
    {
        var (duke, bride) = (realm.DukeOf(realm.North), AddLady(12));
        duke.Age = 14;
        Characters.OrganizeMarriage(duke, bride, null, null);
        (duke.Age, bride.Age) = (19, 17);
        Assert.Null(duke.GetWeddedSpouse());
        bride.Age = 18;
        Assert.Same(bride, duke.GetWeddedSpouse());
    }

    /// <summary>
    /// The duchess holds the land and her husband is duke only through her. Whichever of them wants
    /// the divorce, she keeps the duchy and he falls back to courtier.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_divorce_takes_the_borrowed_titles_and_leaves_the_land_with_its_holder(bool isHoldersWish)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule = true;
        var duchess = realm.DukeOf(realm.North);
        duchess.Gender = Npc.GENDER_FEMALE;
        var husband = realm.AddCharacter(realm.North, "Odo", realm.KingOf(realm.North).Id);
        // He starts as a courtier, so the rank of duke seen after the wedding can only come from
        // his wife.
        husband.AddCourtisanJob();
        Characters.OrganizeMarriage(duchess, husband, null, null);
        Assert.Equal(VeyrandNpcJob.JobType.Duke, husband.GetHighestJob().Type);

        Characters.OrganizeDivorce(isHoldersWish ? duchess : husband, isHoldersWish ? husband : duchess);

        Assert.Same(duchess, realm.DukeOf(realm.North));
        Assert.Equal(VeyrandNpcJob.JobType.Courtisan, husband.GetHighestJob().Type);
    }

    [Theory]
    [InlineData(25, false, true)]
    [InlineData(17, false, false)]
    [InlineData(25, true, false)]
    public void An_earlier_suitor_may_wed_whom_the_player_courts_but_neither_a_child_nor_kin(int age, bool isKin, bool isWed)
    {
        var (king, duke, lady) = (realm.PlayKing(), realm.DukeOf(realm.North), AddLady(25));
        SmallRealm.SetOpinion(duke, lady, 100);
        // The duke's courtship is opened before the king's, which makes him the earlier suitor.
        Characters.GetRelationshipBetweenNpcs(duke, lady, true).StartCourtship();
        // Both courtships begin while she is 25 and no kin. Only then is she made 17 or the duke's
        // daughter, so the wedding itself has to refuse her.
        VeyrandLoveEngine.Instance.StartCourtshipV2(king, lady);
        (lady.Age, lady.FatherId) = (age, isKin ? duke.Id : null);

        // The repeated rounds give the wedding ample opportunity, so a refusal is not just one
        // unlucky draw.
        for (var i = 0; i < 100; i++)
        {
            VeyrandGameEngine.Instance.NpcFindingLove(duke, king);
        }

        Assert.Equal(isWed, duke.SpouseId == lady.Id);
    }

    /// <summary>
    /// The son is 14. A bride of 7 is too young for him and the promise is undone, with a letter if
    /// he is the player's son and none if his father is another king. A bride of 13 is allowed, so
    /// nothing is sent.
    /// </summary>
    [Theory]
    [InlineData(7, true, 1)]
    [InlineData(7, false, 0)]
    [InlineData(13, true, 0)]
    public void The_player_hears_when_an_older_games_promise_of_his_child_is_undone(int age, bool isPlayersSon, int letters)
    {
        var king = realm.PlayKing();
        var (son, bride) = (realm.AddSon(isPlayersSon ? king : realm.KingOf(realm.South)), AddLady(age));
        // The bond is then written straight into both characters, as a loaded game might contain
        // it, because arranging it would run the present checks.
        son.Age = 14;
        (son.SpouseId, bride.SpouseId) = (bride.Id, son.Id);

        Characters.AnnulForbiddenBonds();

        // Other events may be waiting as well, so only those about undone bonds are counted.
        var told = VeyrandGameEngine.Instance.ListTriggerEvents.Where(raised => raised.Trigger == VeyrandTriggerEvent.TriggerEvent.BondUndone).ToList();
        Assert.Equal(letters, told.Count);
        Assert.All(told, letter => Assert.Contains(bride.FirstName, letter.GetText()));
    }

    [Fact]
    public void A_broken_promise_of_marriage_ends_the_alliance_of_the_houses()
    {
        var (king, other) = (realm.KingOf(realm.North), realm.KingOf(realm.South));
        var (son, daughter) = (realm.AddSon(king), realm.AddSon(other));
        (son.Age, daughter.Age, daughter.Gender) = (10, 9, Npc.GENDER_FEMALE);
        // The two kings are named as the arranging parties, and it is they who become allies. That
        // is checked first, so the later check proves that the alliance ended.
        Characters.OrganizeMarriage(son, daughter, king, other);
        Assert.True(VeyrandDiplomazuRevoru.Instance.AreNpcsAllied(king, other));

        Characters.CancelBetrohalEngagement(king, son, daughter);

        Assert.False(VeyrandDiplomazuRevoru.Instance.AreNpcsAllied(king, other));
        Assert.Equal((null, null), (son.SpouseId, daughter.SpouseId));
    }

    /// <summary>
    /// The king of the north arranges the match for a boy who lives with his father in the south.
    /// Breaking it must not draw the boy to the king who arranged it.
    /// </summary>
    [Fact]
    public void A_grandchild_whose_promise_is_broken_stays_with_its_parents()
    {
        var (king, father, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South), realm.DukeOf(realm.North));
        var (grandson, girl) = (realm.AddSon(father), realm.AddSon(duke));
        (grandson.Age, girl.Age, girl.Gender) = (10, 9, Npc.GENDER_FEMALE);
        Characters.OrganizeMarriage(grandson, girl, king, duke);

        Characters.CancelBetrohalEngagement(king, grandson, girl);

        Assert.Null(grandson.SpouseId);
        Assert.Equal(realm.South.Id, grandson.CurrentKingdomId);
        Assert.Same(father, Characters.GetNpcOverlord(grandson));
    }

    /// <summary>
    /// The lady is the one asked, so her faith decides. If she has none she accepts anyone, but if
    /// she has one, a king without a faith is refused like one of another faith.
    /// </summary>
    [Theory]
    [InlineData("old faith", "old faith", VeyrandCharacterEngine.MatchmakingType.Acceptable)]
    [InlineData("new faith", "old faith", VeyrandCharacterEngine.MatchmakingType.NotAcceptableDifferentReligion)]
    [InlineData(null, "old faith", VeyrandCharacterEngine.MatchmakingType.NotAcceptableDifferentReligion)]
    [InlineData("new faith", null, VeyrandCharacterEngine.MatchmakingType.Acceptable)]
    public void A_match_must_share_the_faith_of_whoever_is_asked(string faith, string othersFaith, VeyrandCharacterEngine.MatchmakingType verdict)
    {
        var (king, lady) = (realm.PlayKing(), AddLady(30));
        (king.CurrentReligionId, lady.CurrentReligionId) = (faith, othersFaith);

        Assert.Equal(verdict, Characters.TryMatchmakingBetweenNpcs(realm.World, king, lady, king, null));
    }

    [Theory]
    [InlineData(false, false, VeyrandCharacterEngine.MatchmakingType.Acceptable)]
    [InlineData(true, false, VeyrandCharacterEngine.MatchmakingType.NotAcceptableLawForbidsForeignMarriage)]
    [InlineData(false, true, VeyrandCharacterEngine.MatchmakingType.NotAcceptableLawForbidsForeignMarriage)]
    public void The_law_of_either_kingdom_can_forbid_a_match_with_a_foreigner(
        bool isForbiddenAtHome, bool isForbiddenAbroad, VeyrandCharacterEngine.MatchmakingType verdict)
    {
        // The neighbour stays in the king's own realm and must remain acceptable in each case,
        // which shows that the law touches foreigners only.
        var (king, lady, neighbour) = (realm.PlayKing(), AddLady(30), AddLady(30));
        lady.CurrentKingdomId = realm.South.Id;
        realm.North.KingdomLawForeignMarriage = isForbiddenAtHome ? VeyrandKingdom.LawGenericChoices.Forbidden : VeyrandKingdom.LawGenericChoices.Allowed;
        realm.South.KingdomLawForeignMarriage = isForbiddenAbroad ? VeyrandKingdom.LawGenericChoices.Forbidden : VeyrandKingdom.LawGenericChoices.Allowed;

        Assert.Equal(
            (verdict, VeyrandCharacterEngine.MatchmakingType.Acceptable),
            (Characters.TryMatchmakingBetweenNpcs(realm.World, king, lady, king, null),
                Characters.TryMatchmakingBetweenNpcs(realm.World, king, neighbour, king, null)));
    }

    /// <summary>
    /// It makes no difference which of the two is in prison; the verdict is the same.
    /// </summary>
    [Theory]
    [InlineData(false, false, VeyrandCharacterEngine.MatchmakingType.Acceptable)]
    [InlineData(true, false, VeyrandCharacterEngine.MatchmakingType.NotAcceptablePrison)]
    [InlineData(false, true, VeyrandCharacterEngine.MatchmakingType.NotAcceptablePrison)]
    public void Nobody_is_married_out_of_a_prison(bool isGroomJailed, bool isBrideJailed, VeyrandCharacterEngine.MatchmakingType verdict)
    {
        var (king, bride) = (realm.PlayKing(), AddLady(30));
        var groom = realm.AddSon(king);
        // Whoever is free becomes null and is dropped, so in the first case nobody is imprisoned.
        foreach (var prisoner in new[] { isGroomJailed ? groom : null, isBrideJailed ? bride : null }.OfType<VeyrandNpc>())
        {
            VeyrandPrisonEngine.Instance.ImprisonNpc(prisoner, realm.DukeOf(realm.North));
        }

        Assert.Equal(verdict, Characters.TryMatchmakingBetweenNpcs(realm.World, groom, bride, king, null));
    }

    /// <summary>Makes the lady this relative of the man. Those between them are long forgotten.</summary>
    private static void Tie(string tie, VeyrandNpc man, VeyrandNpc lady)
    {
        // Names such as "father" or "grandmother" are used as ids of people who do not exist, so
        // the engine must recognise the tie from the ids alone. A new tie needs a case of its own,
        // or it would be treated as a cousin.
        switch (tie)
        {
            case "mother":
                man.MotherId = lady.Id;
                lady.ListChildrenIds.Add(man.Id);
                break;
            case "daughter":
                lady.FatherId = man.Id;
                man.ListChildrenIds.Add(lady.Id);
                break;
            case "sister":
                (man.FatherId, man.MotherId) = (lady.FatherId, lady.MotherId) = ("father", "mother");
                break;
            // Half-siblings share one id and differ in the other, so a rule that asks for two
            // common parents would miss them.
            case "father's daughter":
                (man.FatherId, man.MotherId, lady.FatherId, lady.MotherId) = ("father", "first wife", "father", "second wife");
                break;
            case "mother's daughter":
                man.MotherId = lady.MotherId = "mother";
                break;
            // The two are linked only through the missing father: she lists him as her child, and
            // he names him as his parent.
            case "grandmother":
                lady.ListChildrenIds.Add("father");
                man.FatherId = "father";
                break;
            case "granddaughter":
                man.ListChildrenIds.Add("daughter");
                lady.MotherId = "daughter";
                break;
            // Her father is one of his grandparents, which makes her a sister of one of his
            // parents.
            case "aunt":
                (lady.FatherId, man.ListGrandparentsIds) = ("grandfather", ["grandfather"]);
                break;
            // The mirror of the aunt: his mother is one of her grandparents.
            case "niece":
                (man.MotherId, lady.ListGrandparentsIds) = ("grandmother", ["grandmother"]);
                break;
            // The four parents all differ and no grandparents are set, so nothing recorded on the
            // two shows a tie and the match is allowed.
            default:
                (man.FatherId, man.MotherId, lady.FatherId, lady.MotherId) = ("uncle", "aunt", "father", "mother");
                break;
        }
    }

    /// <summary>
    /// She gets a courtier's job and no family, so she is free to marry unless the test changes
    /// something. Ladies added twice share a name but are different people.
    /// </summary>
    private VeyrandNpc AddLady(int age)
    {
        var lady = realm.AddCharacter(realm.North, "Ada", null);
        (lady.Gender, lady.Age) = (Npc.GENDER_FEMALE, age);
        lady.AddCourtisanJob();
        return lady;
    }
}
