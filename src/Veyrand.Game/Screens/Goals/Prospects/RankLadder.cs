using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Goals;

/// <summary>What somebody below a king can become, rung by rung, with what each still takes.</summary>
public sealed class RankLadder(VeyrandNpc player)
{
    private const int TalentThatConvinces = 3;
    private const int FullStrength = 100;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    public IEnumerable<Prospect> GetRungs()
    {
        var king = Characters.GetKingdomKing(player.CurrentKingdomId);
        if (king != null && king != player && FindRequestForSeat() is { } request)
        {
            var opinion = Characters.GetRelationshipBetweenNpcs(player, king, canCreate: false)?.RelationshipLevel ?? 0;
            yield return DescribeFavour(king, opinion);
            yield return DescribeSeat(request, isHeard: opinion >= ActivitiesScreen.LevelToBeHeardByKing);
        }

        foreach (var rung in new[] { DescribeCalling(), DescribeOrder() }.OfType<Prospect>().Concat(player.CanRule() ? GetTitles(king) : []))
        {
            yield return rung;
        }
    }

    private VeyrandActivityMetadata FindRequestForSeat() => VeyrandEventDirectorEngine.Instance
        .GetListAvailableActivities(player, VeyrandActivityMetadata.ActivityUiScreen.Activities)
        .Find(activity => activity.Type == ActivityType.AsksToBecomeAdvisorToKing);

    private static Prospect DescribeFavour(VeyrandNpc king, int opinion)
    {
        var needed = ActivitiesScreen.LevelToBeHeardByKing;
        var isReached = opinion >= needed;
        return new("HEART", Text("prospects_favour"), Text(isReached ? "prospects_favour_reached" : "prospects_favour_step", NameOf(king), needed))
        {
            IsReached = isReached,
            Progress = (opinion, needed),
            Link = NpcDetailsScreen.GetScreenLink(),
            Args = new NpcDetailsArgs(king.Id),
        };
    }

    private Prospect DescribeSeat(VeyrandActivityMetadata request, bool isHeard)
    {
        var title = Text("prospects_seat");
        var careers = VeyrandCareerEngine.Instance;
        if (careers.IsAdvisorToKing(player, false))
        {
            var seat = TranslationService.Instance.GetStringArray("advisor_types")[(int)careers.GetAdvisorToKingType(player)];
            return new("council", title, seat.UcFirst()) { IsReached = true };
        }

        var cooldownEnd = VeyrandEventDirectorEngine.Instance.GetActivityCooldownEndDay(request.Id);
        var step = !isHeard ? Text("prospects_seat_unheard")
            : World.CurrenDayIndex < cooldownEnd ? Text("activities_cooldown", World.GetDateForDay(cooldownEnd))
            : Text("prospects_seat_step");
        int[] talents = [player.AttributeEconomy, player.AttributeDiplomacy, player.AttributeLearning, player.AttributeWar, player.AttributeIntrigue];
        var talent = talents.Max();
        return new("council", title, talent < TalentThatConvinces ? $"{step} {Text("prospects_seat_talent", talent)}" : step)
        {
            Link = ActivitiesScreen.GetScreenLink(),
            Args = isHeard ? new GenericPickerResultArgs(request.Id) : null,
        };
    }

    /// <summary>Null for those who rule: they have no time for one.</summary>
    private Prospect DescribeCalling()
    {
        var careers = VeyrandCareerEngine.Instance;
        if (!careers.CanHaveCareer(player))
        {
            return null;
        }

        var current = careers.CareerMetadatas.GetCareerByType(player.CurrentCareerType);
        var choice = careers.GetListAvailableCareers();
        return new("career", Text("prospects_calling"), current?.GetName() ?? DescribeChoice(choice.ConvertAll(career => career.StartingPrice)))
        {
            IsReached = current != null,
            Link = CareerMainScreen.GetScreenLink(),
        };
    }

    /// <summary>Null when none would take him.</summary>
    private Prospect DescribeOrder()
    {
        var orders = VeyrandOrdersEngine.Instance;
        var title = Text("prospects_order");
        if (orders.GetListNpcOrders(player).Select(order => orders.GetOrderMetadata(order.OrderId)).FirstOrDefault(order => order != null) is { } own)
        {
            return new("orders", title, own.GetName()) { IsReached = true, Link = OrdersListScreen.GetScreenLink() };
        }

        var open = orders.GetListVisibleOrdersForNpc(player, false).FindAll(order =>
            orders.CanNpcJoinOrder(player, order) && !(player.IsFemale() ? order.IsRestrictedToMen : order.IsRestrictedToWomen));
        return open.Count == 0 ? null
            : World.GetAverageBuildingLevelInKingdom(player.CurrentKingdomId) == 0 ? new("orders", title, Text("guild_level_locked")) { IsFar = true }
            : new("orders", title, DescribeChoice(open.ConvertAll(order => order.GetEntryPrice()))) { Link = OrdersListScreen.GetScreenLink() };
    }

    private IEnumerable<Prospect> GetTitles(VeyrandNpc king)
    {
        var rank = player.GetHighestRulingJob()?.Type ?? JobType.Courtisan;
        if (rank < JobType.Count && Characters.GetNpcOverlord(player) is { } lord && lord.GetHighestRulingJob()?.Type >= JobType.Duke
            && Characters.MayReceiveTitlesFrom(lord, player))
        {
            yield return new("titles", Text("prospects_gift"), Text("prospects_gift_step", NameOf(lord)))
            {
                Link = NpcDetailsScreen.GetScreenLink(),
                Args = new NpcDetailsArgs(lord.Id),
            };
        }

        if (DescribeTitle(JobType.Count, "county", "prospects_county", isReached: rank >= JobType.Count) is { } county)
        {
            yield return rank >= JobType.Count ? county : county with { Text = $"{county.Text} {TellPriceOfMen()}" };
        }

        if (DescribeTitle(JobType.Duke, "rank-duke", "prospects_duchy", isReached: rank >= JobType.Duke) is { } duchy)
        {
            yield return duchy;
        }

        if (rank == JobType.Duke && king != null && king != player)
        {
            yield return DescribeThrone(king);
        }
    }

    /// <summary>The way to a title leads over a claim and a war; null when nobody in the realm holds one that could be claimed.</summary>
    private Prospect DescribeTitle(JobType type, string sprite, string titleKey, bool isReached)
    {
        var title = Text(titleKey);
        if (isReached)
        {
            var own = player.GetListRulingJobs().Find(job => job.Type == type);
            return new(sprite, title, own?.GetLabel(player, World, false).UcFirst() ?? "") { IsReached = true };
        }

        if (DescribeWar(type, sprite, title) is { } war)
        {
            return war;
        }

        var claim = player.ListCasusBelli
            .Where(claim => !claim.IsCanceled && FindTarget(claim)?.GetJobFromCasusBelli(claim)?.Type == type)
            .MaxBy(claim => claim.ProgressAsPercentage);
        if (claim != null)
        {
            var key = claim.IsFinished ? "prospects_claim_ready" : "prospects_claim_growing";
            return new(sprite, title, DescribeClaim(key, FindTarget(claim)))
            {
                Progress = claim.IsFinished ? default : (claim.ProgressAsPercentage, FullStrength),
                Link = NpcDetailsScreen.GetScreenLink(),
                Args = new NpcDetailsArgs(claim.NpcTargetId),
            };
        }

        if (FindEasiestLord(type) is not { } lord)
        {
            return null;
        }

        if (player.ListCasusBelli.Find(other => !other.IsFinished) is { } unfinished)
        {
            var kingdom = World.GetKingdomById(unfinished.KingdomId)?.Name;
            var scribesAreBusy = Text("npc_casus_belli_error_already_claiming", NameOf(Characters.GetNpcById(unfinished.NpcTargetId)), kingdom);
            return new(sprite, title, scribesAreBusy) { IsFar = true };
        }

        return new(sprite, title, DescribeClaim("prospects_claim", lord))
        {
            Price = Price(player, VeyrandZizedEngine.Instance.GetCostOfCasiusBelli(player, lord)),
            Link = NpcDetailsScreen.GetScreenLink(),
            Args = new NpcDetailsArgs(lord.Id),
        };
    }

    /// <summary>Null while the player leads none for a title of this kind.</summary>
    private Prospect DescribeWar(JobType type, string sprite, string title) => VeyrandZizedEngine.Instance.GetNpcWars(player)
        .Find(war => !war.HasEnded && war.OriginAttackerId == player.Id && war.TargetJob?.Type == type) is { } war
            ? new(sprite, title, Text("prospects_war", NameOf(Characters.GetNpcById(war.OriginTargetId))))
            {
                Link = WarDetailsScreen.GetScreenLink(),
                Args = new WarDetailsArgs(war.Id),
            }
            : null;

    /// <summary>Whose land is the least, with that of all who would stand by him. Nobody is sent against his own family.</summary>
    private VeyrandNpc FindEasiestLord(JobType type) => Characters.GetListAllRulingLordsInKingdom(player.CurrentKingdomId)
        .Where(lord => lord.GetHighestJob()?.Type == type && lord.Id != player.SpouseId && !lord.IsCloseKinOf(player))
        .OrderBy(lord => VeyrandZizedEngine.Instance
            .GetPotentialDefendersInConflict(player, lord, [player], isInternalWar: true)
            .Sum(VeyrandZizedEngine.Instance.GetDukeOrCountApproximateArmySize))
        .ThenBy(lord => VeyrandZizedEngine.Instance.GetCostOfCasiusBelli(player, lord))
        .FirstOrDefault();

    /// <summary>Names the one whom the lord himself serves, when he would fight for him.</summary>
    private string DescribeClaim(string key, VeyrandNpc lord)
    {
        var overlord = Characters.GetNpcOverlord(lord);
        var isDefender = overlord != null && overlord != player
            && VeyrandZizedEngine.Instance.GetPotentialDefendersInConflict(player, lord, [player], isInternalWar: true).Contains(overlord);
        string[] sentences =
        [
            Text(key, NameOf(lord), WarTexts.TellTimeToClaim(player, lord)),
            isDefender ? Text("prospects_claim_defender", NameOf(overlord)) : null,
            WarTexts.GetCountyAtStake(player, lord),
        ];
        return string.Join(" ", sentences.OfType<string>());
    }

    private string TellPriceOfMen()
    {
        var engine = VeyrandZizedEngine.Instance;
        var fewest = engine.VeyrandZizedMetadatas.MercenaryAvailableCountOptions.Min();
        return Text("prospects_hired_men", Price(player, engine.GetCostOfMercenaryUnits(player, fewest, VeyrandWar.FewestProjectedBattles)));
    }

    private Prospect DescribeThrone(VeyrandNpc king)
    {
        if (DescribeWar(JobType.King, "rank-king", Text("prospects_throne")) is { } war)
        {
            return war;
        }

        var plot = VeyrandPlotEngine.Instance.GetPlotStartedByNpc(player);
        var isUnderWay = plot?.Type == VeyrandPlot.PlotType.ClaimTitle && plot.TargetNpcId == king.Id;
        return new("rank-king", Text("prospects_throne"), Text("prospects_throne_step", NameOf(king)))
        {
            Progress = !isUnderWay ? default : (Math.Min(plot.PowerLevel, FullStrength), FullStrength),
            Link = isUnderWay ? ListPlotsScreen.GetScreenLink() : NpcDetailsScreen.GetScreenLink(),
            Args = isUnderWay ? null : new NpcDetailsArgs(king.Id),
        };
    }

    private string DescribeChoice(List<int> prices) => Text("prospects_choice", prices.Count, Price(player, prices.Min()));

    private static string Price(VeyrandNpc player, int gold) => Price(player.Gold, gold);

    /// <summary>Red while the purse doesn't hold it.</summary>
    internal static string Price(int purse, int gold)
    {
        var price = $"{gold.ToString("N0", CultureInfo.CurrentCulture)}\u00A0COINS".FromHtmlComplete();
        return purse < gold ? $"<color=bad>{price}</color>" : price;
    }

    internal static string Text(string key, params object[] arguments) => TranslationService.Instance.GetString(key).Format(arguments);

    private static string NameOf(VeyrandNpc npc) => npc?.GetDisplayName() ?? "";

    private static VeyrandNpc FindTarget(CasusBelli claim) => Characters.GetNpcById(claim.NpcTargetId) is { IsDead: false } target ? target : null;
}
