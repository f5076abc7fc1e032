/*
 * Checks what changes when a character moves to another kingdom: his debts, his wars, his wife and
 * children, and the warnings given before he goes. The tests work on a SmallRealm with a northern
 * and a southern kingdom and arrange people and ties in it by hand. They then move somebody
 * through MigrateToNewKingdom, or through a wedding or merger that moves him, and read the result
 * from the same realm. The last two tests move nobody abroad and look at the warning instead.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

public sealed class MoveTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each case and disposes it afterwards, so no case sees the
    /// realm of the one before it.
    /// </summary>
    private readonly SmallRealm realm = new();

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static List<VeyrandLoanMetadata> Offers => VeyrandEconomicEngine.Instance.EconomyMetadatas.ListLoanMetadatas;

    public void Dispose() => realm.Dispose();

    /// <summary>
    /// The same offer is borrowed once in each kingdom, so the player's home must end up with twice
    /// the weekly payment noted before the move. With a payment of 10, home has to show 20 and the
    /// sum over the kingdoms also 20; a sum of 30 would mean that a debt was left behind or counted
    /// twice.
    /// </summary>
    [Theory]
    [InlineData("courtier moves")]
    [InlineData("courtier moves away and back")]
    [InlineData("count is driven out")]
    [InlineData("kingdom is taken in by another")]
    [InlineData("neighbour moves")]
    public void The_players_debts_live_where_he_does(string move)
    {
        var (north, south) = (realm.North, realm.South);
        var duke = realm.DukeOf(south);
        var player = move == "count is driven out" ? realm.CountOf(south) : realm.AddCourtier(duke);
        player.IsPlayer = true;
        south.TakeLoan(Offers[0], player);
        north.TakeLoan(Offers[0], player);
        var weekly = south.GetWeeklyLoanPayment();

        switch (move)
        {
            case "neighbour moves":
                // Another courtier moves here, not the player, so the southern payment must stay
                // as it was and the checks on a new home are skipped.
                Characters.MigrateToNewKingdom(realm.AddCourtier(duke), south, north);
                Assert.Equal(weekly, south.GetWeeklyLoanPayment());
                return;
            case "kingdom is taken in by another":
                Assert.True(VeyrandKingdomEngine.Instance.MergeKingdoms(realm.World, north, south));
                break;
            default:
                Characters.MigrateToNewKingdom(player, south, north);
                break;
        }

        if (move == "courtier moves away and back")
        {
            Characters.MigrateToNewKingdom(player, north, south);
        }

        // Looked up by the player's own kingdom id after the move, so the check need not know
        // which kingdom outlives the merger or where the journey there and back ends.
        var home = realm.World.GetKingdomById(player.CurrentKingdomId);
        Assert.Equal(2 * weekly, home.GetWeeklyLoanPayment());
        Assert.Equal(2 * weekly, realm.World.ListKingdoms.Sum(kingdom => kingdom.GetWeeklyLoanPayment()));
    }

    /// <summary>
    /// The mover stands in two wars: one in defence against the northern king, and a feud inside
    /// the south. Moving north must take a follower out of the first, which goes on without him. A
    /// leader stays in it, but the war is no longer valid. The feud lasts in both cases, since its
    /// foe is not the king he has moved to.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Nobody_fights_on_against_the_king_he_has_moved_to(bool isLeader, bool isKingAtHome)
    {
        var (north, south) = (realm.North, realm.South);
        var (attacker, target) = (realm.KingOf(north), realm.DukeOf(south));
        var war = SmallRealm.StartWar(attacker, target);
        var mover = isLeader ? target : realm.AddCourtier(target);
        if (!isLeader)
        {
            war.NpcJoinsWar(mover);
            // As general he leaves the command open when he goes, so the later check on
            // DefenseGeneralNpcId shows that it has passed to somebody still among the defenders.
            war.ChangeGeneral(false, mover.Id);
        }

        if (isKingAtHome)
        {
            // The king remains the one who started the war but is no longer listed as fighting, so
            // the mover must be released even when his new king is not in the field.
            war.ListOffenseParticipantIds.Remove(attacker.Id);
        }

        var feud = SmallRealm.StartWar(realm.CountOf(south), realm.KingOf(south));
        feud.AddParticipantToWarAfterStart(mover, isOffense: true);
        mover.IsPlayer = war.IsPlayerParticipatingInWar = true;

        Characters.MigrateToNewKingdom(mover, south, north);

        // Both values follow isLeader: false and false for the follower, whose leaving also clears
        // the player flag set by hand above, true and true for the leader.
        Assert.Equal((isLeader, isLeader), (war.IsNpcInWar(mover), war.IsPlayerParticipatingInWar));
        Assert.Equal(!isLeader, SmallRealm.Wars.IsWarStillValid(war, attacker, target));
        Assert.Contains(war.DefenseGeneralNpcId, war.ListDefenseParticipantIds);
        Assert.True(feud.IsNpcInWar(mover) && mover.IsInWar);
    }

    /// <summary>
    /// The imprisoned wife stays in the north while that kingdom lives and goes south with her
    /// husband once it is dead. Either way she must have a lord and hold no title above Courtisan,
    /// which the last check reads from the order of the JobType values.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_wife_in_prison_is_left_behind_unless_her_kingdom_is_no_more(bool isKingdomDead)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var wife = realm.AddCourtier(duke);
        wife.Gender = Npc.GENDER_FEMALE;
        Assert.True(Characters.OrganizeMarriage(duke, wife, null, null));
        Assert.True(VeyrandPrisonEngine.Instance.ImprisonNpc(wife, king));
        realm.North.IsKingdomDead = isKingdomDead;

        Characters.MigrateToNewKingdom(duke, realm.North, realm.South);

        Assert.Equal((isKingdomDead ? realm.South : realm.North).Id, wife.CurrentKingdomId);
        Assert.True(Characters.HasRightfulLord(wife));
        Assert.False(wife.GetListJobs().Exists(title => title.Type > VeyrandNpcJob.JobType.Courtisan));
    }

    [Fact]
    public void A_wife_whose_realm_falls_goes_to_her_husband_abroad()
    {
        var husband = realm.CountOf(realm.South);
        var (wife, child) = (realm.AddCourtier(realm.DukeOf(realm.North)), realm.AddCourtier(realm.DukeOf(realm.North)));
        (wife.Gender, wife.SpouseId, husband.SpouseId) = (Npc.GENDER_FEMALE, husband.Id, wife.Id);
        (child.Age, child.MotherId, wife.ChildrenCount) = (4, wife.Id, 1);
        wife.ListChildrenIds.Add(child.Id);
        realm.North.IsKingdomDead = true;

        // This overload gets the world instead of a destination, so it has to find the new home
        // itself. She ends up in the south under her husband, with the rank of count, and her
        // child of four goes with her.
        Characters.MigrateToNewKingdom(wife, realm.North, realm.World);

        Assert.Equal((realm.South.Id, husband.Id, VeyrandNpcJob.JobType.Count), (wife.CurrentKingdomId, wife.RulerId, wife.GetHighestJob().Type));
        Assert.Equal(realm.South.Id, child.CurrentKingdomId);
        // She shares his rank without taking it from him.
        Assert.True(husband.HasAnyRulingTitle());
    }

    /// <summary>
    /// Only the player is asked. An npc moves south at the wedding itself, and his small son stays
    /// in the north. For the player the courtship ends in a LoveCourtingAbroad question, and
    /// wedding, move and children follow when its yes is applied.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_consort_is_asked_before_he_moves_and_takes_his_small_children_along(bool isPlayer)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule = true;
        var player = realm.AddCourtier(realm.KingOf(realm.North));
        var (small, promised, grown) = (realm.AddSon(player), realm.AddSon(player), realm.AddSon(player));
        (player.IsPlayer, player.FirstName, small.Age, promised.Age, grown.Age, grown.FirstName) = (isPlayer, "Odo", 4, 9, 20, "Guy");
        var beloved = realm.AddCourtier(realm.KingOf(realm.South));
        var girl = realm.AddCourtier(realm.KingOf(realm.North));
        (beloved.Gender, girl.Gender, girl.Age) = (Npc.GENDER_FEMALE, Npc.GENDER_FEMALE, 8);
        Assert.True(Characters.OrganizeMarriage(promised, girl, null, null));
        SmallRealm.SetOpinion(player, beloved, VeyrandLoveEngine.LevelForMarriage);
        if (!isPlayer)
        {
            Characters.OrganizeMarriage(player, beloved, null, null);
            Assert.Equal((realm.South.Id, realm.North.Id), (player.CurrentKingdomId, small.CurrentKingdomId));
            return;
        }

        ((HeadlessUi)GamePlatform.Ui).Answer = (_, _) => Task.FromResult(true);
        var courtship = Characters.GetRelationshipBetweenNpcs(player, beloved, true);
        courtship.StartCourtship();
        VeyrandLoveEngine.Instance.ManageCourtingRelationship(player, courtship);

        // Though the UI answers yes to whatever it is asked, he is still unwed and in the north,
        // and the courtship is over: all now hangs on the waiting event.
        Assert.Null(player.GetWeddedSpouse());
        Assert.Equal(realm.North.Id, player.CurrentKingdomId);
        Assert.Null(VeyrandLoveEngine.GetCourtedNpc(player));
        var question = realm.GetEvent(Trigger.LoveCourtingAbroad);
        var yes = VeyrandEventDirectorEngine.Instance.VeyrandEventMetadatas.ListTriggerEvents
            .Find(record => record.Trigger == Trigger.LoveCourtingAbroad).ListChoices[0].ListSuccessRewards[0];
        // The son of twenty stays behind, so the heir comes from those who move, the boy of nine
        // before the one of four. GetExpectedHeir must name the same boy after the move, or the
        // warning would have misled the player.
        Assert.Equal(
            ["You will live in South.", $"You will leave behind: {grown.GetDisplayName()}.", $"Your heir will be {promised.GetDisplayName()}."],
            Characters.DescribeMoveByWedding(player, player, beloved));

        VeyrandEventDirectorEngine.Instance.ApplyEventReward(question, null, yes, player, question.GetTargetNpc(), question.GetSecondTargetNpc(null));

        Assert.Same(beloved, player.GetWeddedSpouse());
        Assert.Equal((realm.South.Id, beloved.Id), (player.CurrentKingdomId, player.RulerId));
        Assert.All([small, promised], child => Assert.Equal((realm.South.Id, player.Id), (child.CurrentKingdomId, child.RulerId)));
        Assert.Equal(realm.North.Id, grown.CurrentKingdomId);
        Assert.Same(promised, Characters.GetExpectedHeir(player));
        Assert.Contains(Trigger.LoveCourtingMariage, realm.Raised);
    }

    /// <summary>
    /// Having no heir matters only where something is lost by it. A landless courtier without a son
    /// is not warned, one with a son is, because the son would stay behind, and a count is warned
    /// for his land alone.
    /// </summary>
    [Theory]
    [InlineData(false, false, false)]
    [InlineData(false, true, true)]
    [InlineData(true, false, true)]
    public void Only_who_has_land_or_a_son_to_lose_is_warned_that_he_will_have_no_heir(bool hasLand, bool hasGrownSon, bool isWarned)
    {
        var player = hasLand ? realm.CountOf(realm.North) : realm.AddCourtier(realm.KingOf(realm.North));
        if (hasGrownSon)
        {
            realm.AddSon(player);
        }

        Assert.Equal(isWarned, Characters.DescribeMove(player, realm.South).Contains("You will have no heir."));
    }

    [Theory]
    [InlineData(true, "You will have no heir.")]
    [InlineData(false, null)]
    public async Task An_only_son_is_not_wed_abroad_without_a_word(bool isAbroad, string warning)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule = true;
        var king = realm.PlayKing();
        var son = realm.AddSon(king);
        var bride = realm.AddCourtier(realm.KingOf(isAbroad ? realm.South : realm.North));
        bride.Gender = Npc.GENDER_FEMALE;
        var question = "";

        // The callback notes the question and refuses. Abroad the refusal stops the wedding; at
        // home the wedding takes place although the callback would have refused, which shows that
        // nobody was asked.
        var isWed = await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage(
            (_, text) =>
            {
                question = text;
                return Task.FromResult(false);
            },
            king,
            son,
            bride,
            null);

        Assert.Equal((!isAbroad, !isAbroad), (isWed, son.SpouseId == bride.Id));
        Assert.EndsWith(warning ?? "", question);
        Assert.Equal(isAbroad, question.Length > 0);
    }
}
