using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.League.Lives;

/// <summary>A young talent, from the last year of school over three at university into the league.</summary>
/// <remarks>He trains what he does worst, buys whatever is rarer than what he wears, and answers as the lot falls.</remarks>
internal sealed class ProdigyLife : Life
{
    private const int LastLevel = 3;
    private const int UniversitiesThatWrite = 3;
    private const int GamesOfAReport = 20;
    private const string PlayerKey = "LIFE_PRODIGY";
    private const string ClubKey = "LIFE_PRODIGY_CLUB";

    private readonly Clock clock = new();

    protected override string? PlayerId => Data.LoadFromSlot<string>(PlayerKey);

    private static ProdigyEngine Prodigy => ProdigyEngine.GetInstance();

    private static ProdigyCharacter? Youth => Prodigy.GetCharacter();

    private static ProdigyMetadata Rules => Prodigy.ProdigyMetadata;

    internal override void Join(LeagueHost host)
    {
        base.Join(host);
        SportsClock.Time = clock;
    }

    internal override void Leave() => SportsClock.Time = TimeProvider.System;

    internal override void Begin()
    {
        var words = Data.ProceduralTextEngine.ProceduralTextMetadata;
        Prodigy.CreateCharacter(
            RandomExtension.NextInt(BasketballPlayer.POSITION_PG, BasketballPlayer.POSITION_CENTER),
            words.ListFirstNamesMale.GenerateText(),
            Data.GetListLastNames().Sample());
        Tell($"You are {Youth!.FirstName} {Youth.Name}, {Youth.Age}, and play for {Youth.University}. Your coach is {Youth.EntourageCoachName}, "
            + $"your best friend {Youth.EntourageBestFriend}.");
    }

    /// <summary>His games are hours apart, and the league's days carry him from one to the next.</summary>
    internal override void EndDay()
    {
        if (Youth is not { } youth)
        {
            TellMove();
            return;
        }

        if (youth.GamesPlayedThisSeason >= Rules.DaysInSeason)
        {
            return;
        }

        clock.Now = youth.NextGameTime;
        Prodigy.SimulateGame(youth);
        if (ProdigyEventsMetadatas.GenerateEventIfNeeded(Rules.ListEventsMetadata, Rules, youth) is { } scene)
        {
            var choice = scene.ListChoices.Sample();
            Prodigy.ApplyEventRewards(scene, choice);
            if (Remember(scene.Id))
            {
                string Write(string text) => ProdigyEventsMetadatas.GetRandomEventText(scene, text, Rules, youth);
                Tell($"Game {youth.GamesPlayedThisSeason}. {scene.Title}. {Write(scene.Text)}\n"
                    + $"> {EndSentence(Write(choice.Text))} {Write(choice.Consequence)}");
            }
        }

        if (youth.GamesPlayedThisSeason % GamesOfAReport == 0)
        {
            var game = youth.LastGameResult;
            var (best, worst) = (Math.Max(game.HomeScore, game.VisitorScore), Math.Min(game.HomeScore, game.VisitorScore));
            var result = game.HasPlayerWon() ? $"{best}-{worst}" : $"{worst}-{best}";
            Tell($"Game {youth.GamesPlayedThisSeason}. {result} against the {game.OpponentTeamName}, with {game.ProdigyScoringLine}.");
        }

        Spend(youth);
    }

    internal override void EndSeason()
    {
        if (Youth is not { } youth)
        {
            TellProfessionalSeason();
            return;
        }

        Tell($"Your season: {Ratio.Of(youth.Points, youth.SeasonGames):0.0} points, {youth.GetRpg():0.0} rebounds and {youth.GetApg():0.0} assists "
            + $"in {youth.SeasonGames} games.");
        var messages = youth.Level switch
        {
            0 => Rules.ListEndHighSchoolMessages,
            < LastLevel => Rules.ListEndUniversityYearMessages,
            _ => Rules.ListEndProdigyMessages,
        };
        Tell(ProdigyEventsMetadatas.ReplaceEntourageText(messages.Sample(), youth));
    }

    internal override void StartSeason()
    {
        if (Youth is not { } youth)
        {
            TellMove();
            return;
        }

        if (youth.Level == LastLevel)
        {
            var player = Prodigy.EndProdigy(Team, Data.GetPlayer());
            Data.SaveToSlot(PlayerKey, player.id);
            Data.SaveToSlot(ClubKey, Team.id);
            Tell($"{Start(Name(Team))} sign you. You are {player.age}.");
            return;
        }

        var summer = Rules.ListSummerChoices.Append(Rules.SummerWorkoutChoice).ToList().Sample();
        Prodigy.ApplyEventRewards(randomEvent: null, summer);
        Tell(ProdigyEventsMetadatas.ReplaceEntourageText($"Summer. {summer.Text}. {summer.Consequence}", youth));
        Prodigy.StartNextYear();
        if (youth.Level == 1)
        {
            ChooseUniversity(youth);
        }
    }

    private void Spend(ProdigyCharacter youth)
    {
        Prodigy.GenerateShopItemsIfNeeded();
        var worn = youth.ListEquipedItems.ConvertAll(Rules.GetEquipmentById);
        if (Prodigy.GetItemsAvailableInShop().MaxBy(item => item.Rarity) is { } rarest
            && !worn.Exists(item => item.Type == rarest.Type && item.Rarity >= rarest.Rarity)
            && Prodigy.BuyItem(rarest))
        {
            Prodigy.EquipItem(rarest);
            Tell($"Game {youth.GamesPlayedThisSeason}. New in your bag: the {rarest.Name}.");
        }

        Prodigy.DoTraining(Rules.ListTrainingPrices.Count - 1);
        int FindWorst() => Enumerable.Range(0, 4).MinBy(skill => ProdigyEngine.GetSkillLevel(youth, skill));
        while (ProdigyEngine.GetSkillLevel(youth, FindWorst()) < ProdigyEngine.GetMaxSkillLevel(youth.Level)
            && Prodigy.TrainPlayer(youth, FindWorst(), quantity: 1))
        {
        }
    }

    private void ChooseUniversity(ProdigyCharacter youth)
    {
        var universities = UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.ToList();
        universities.Shuffle();
        var chosen = universities[0];
        Prodigy.OnUniversityPicked(chosen, Data.GetListLastNames().Sample());
        Tell($"{List(universities.Take(UniversitiesThatWrite).Select(university => university.Name))} want you. You choose {chosen.Name}. {chosen.Description} "
            + $"Your coach there is {youth.EntourageCoachName}.");
    }

    /// <summary>Where he plays from now on, and why.</summary>
    private void TellMove()
    {
        if (Season.GetPlayerTeamById(PlayerId) is not { } club || Data.LoadFromSlot<string>(ClubKey) is var formerId && formerId == club.id)
        {
            return;
        }

        Data.SaveToSlot(ClubKey, club.id);
        if (Season.getTeamById(formerId) is not { } former)
        {
            return;
        }

        // The coach's log has his signings too, and older trades.
        var trade = Data.GetTradeHistory().FindLast(entry => entry.Type == TransactionHistory.TransactionType.Trade
            && new[] { entry.FirstTeamId, entry.SecondTeamId }.Order().SequenceEqual(new[] { club.id, formerId }.Order())
            && entry.ListCoachTeamGivenPlayerIds.Concat(entry.ListSecondTeamGivenPlayerIds).Contains(PlayerId));
        if (trade == null)
        {
            var wage = club.getBasketballPlayerById(PlayerId).currentContract.money;
            Tell($"Your contract with {Name(former)} is over, and {Name(club)} offer most: {wage:0.#} million a year.");
            return;
        }

        var others = trade.ListCoachTeamGivenPlayerIds.Contains(PlayerId) ? trade.ListSecondTeamGivenPlayerIds : trade.ListCoachTeamGivenPlayerIds;
        TellToday($"{Start(Name(former))} trade you to {Name(club)} for {List(others.Select(id => Season.GetPlayerById(id)?.name).OfType<string>())}.");
    }

    private void TellProfessionalSeason()
    {
        if (Season.GetPlayerTeamById(PlayerId) is not { } club)
        {
            Tell($"You no longer play, and watch from the stands how the title goes to {Name(Season.getTeamById(Season.playoffsChampionTeamId))}.");
            return;
        }

        var player = club.getBasketballPlayerById(PlayerId);
        Tell($"{player.GetSeasonPtsPerGame():0.0} points, {player.GetSeasonReboundsPerGame():0.0} rebounds and {player.GetSeasonAssistsPerGame():0.0} assists "
            + $"in {player.seasonGames} games for {Name(club)}, at the age of {player.age}.");
        TellHonours(player);
        TellSeason(club);
    }

    /// <summary>Stands at the time of the prodigy's last game, whatever the real one is.</summary>
    private sealed class Clock : TimeProvider
    {
        public DateTime Now { get; set; } = new(2022, 9, 1, 16, 0, 0);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => new(Now, TimeSpan.Zero);
    }
}
