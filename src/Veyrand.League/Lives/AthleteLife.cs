using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.League.Lives;

/// <summary>A player's career, from the college cup to the bench of the coach or to the child that goes on.</summary>
/// <remarks>
/// He trains what he does worst, signs with the sponsor who asks for most, leaves a club that misses the playoffs, and from 35 on stops after a title
/// when a child can take over.
/// </remarks>
internal sealed class AthleteLife : Life
{
    private const int PointsOfAGreatGame = 20;

    public override SeasonConfig Config => new() { IsMyFranchisePlayerMode = true };

    protected override string? PlayerId => IsPlaying ? Career.PlayerId : null;

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    private static MyFranchisePlayer Career => Engine.GetPlayer();

    private static LegazuRevoru Family => LegazuRevoru.GetInstance();

    private BasketballPlayer Athlete => Engine.GetPlayerFromSeason(Season);

    private bool IsContractEnding => Athlete.currentContract is { remainingDuration: 1 };

    private List<BasketballTeam> Suitors => Season.GetListAvailableTeamsForFranchisePlayer(Data.GetPlayer(), Career, isForFreeAgency: true);

    private bool IsPlaying => Season.GetSeasonConfig().IsMyFranchisePlayerMode;

    internal override void Begin()
    {
        var position = RandomExtension.NextInt(BasketballPlayer.POSITION_PG, BasketballPlayer.POSITION_CENTER);
        var athlete = Engine.PrepareTeamForNewPlayer(Team, Data.GetListLastNames().Sample(), "", position);
        Engine.CreateFranchisePlayer(athlete, isChallengeMode: false, doesNotWantToManageStadium: true);
        Tell($"You are {athlete.name}, {athlete.age}, {PlayerUiHelper.GetPlayerPositionLabel(Data.StringProvider, athlete).ToLowerInvariant()}.");
        PlayCollegeCup();
        Tell($"{Start(Name(Team))} sign you for two seasons.");
    }

    internal override void EndDay()
    {
        if (!IsPlaying)
        {
            return;
        }

        TellGreatGame();
        Spend();
        ChooseSponsor();
        Love();
        if (Engine.GetRandomEvent(Data.GetPlayer(), Season, Team) is { } scene)
        {
            Answer(scene);
        }

        ReadLetters();
    }

    internal override void EndSeason()
    {
        TellSeason();
        if (!IsPlaying)
        {
            return;
        }

        var athlete = Athlete;
        Tell($"Your season: {athlete.GetSeasonPtsPerGame():0.0} points, {athlete.GetSeasonReboundsPerGame():0.0} rebounds and "
            + $"{athlete.GetSeasonAssistsPerGame():0.0} assists in {athlete.seasonGames} games; rating {Career.GetAverageRating()}.");
        TellHonours(athlete);
        if (MyFranchisePlayer.CanForceRetirement(Season, athlete)
            && Season.playoffsChampionTeamId == Team.id
            && Family.GetListChildrenEligibleForCareer().Count > 0)
        {
            Career.ForceRetirement();
            Tell($"At {athlete.age} and with the trophy in your hands, you say that this was your last game.");
        }
        else if (IsContractEnding)
        {
            ChooseClub();
        }
    }

    internal override Action? PlanSummer()
    {
        if (!IsPlaying || Career.HasForcedRetirement || !IsContractEnding || FindBetterClub() is not { } club)
        {
            return null;
        }

        return () =>
        {
            if (!Engine.IsCareerFinished(Season))
            {
                DravikEngine.ChangeTeamInFranchiseMode(Season, Career, Team, club);
                KeepContractForTheSummer();
            }
        };
    }

    internal override void StartSeason()
    {
        if (!IsPlaying)
        {
            return;
        }

        if (Engine.IsCareerFinished(Season))
        {
            GoOn();
            return;
        }

        if (Career.HasToNegotiateContract)
        {
            var lastPrice = Career.LastNegotiatedContractPrice;
            var price = Career.OnContractNegotiated(isRaise: false, isRaiseSuccess: false);
            if (price != lastPrice)
            {
                Tell($"{Start(Name(Team))} pay you {price} franchise points for the new season.");
            }
        }

        if (Engine.MyPlayerMetadata.ListMoves.Find(move => !Career.HasUnlockedMove(move.Id)) is { } move && Engine.BuyMove(move))
        {
            Tell($"Over the summer you learn a move of your own: {move.Name}. {move.Description}");
        }

        if (Family.GetListChildren() is [.., { Age: 0 } baby])
        {
            var partner = Family.GetDatingNpc()?.FirstName;
            Tell(Athlete.IsFemale()
                ? $"{partner} and you adopt a baby, {baby.FirstName}. The papers are signed in the summer, so you miss no game, only sleep."
                : $"{partner} and you have a child, {baby.FirstName}.");
        }

        foreach (var child in Family.GetListChildren().FindAll(child => child.HasChoiceToMake))
        {
            var choice = Family.GetListAvailableChoicesForChild(child, count: 1)[0];
            Family.ApplyChildChoice(child, choice);
            if (Remember(choice.Title))
            {
                Tell($"{child.FirstName} is {child.Age}. {choice.Title}: {choice.Description}");
            }
        }
    }

    private static int GetWorth(RandomEventReward reward) => reward.RewardValueType switch
    {
        RandomEventReward.RewardType.MY_PLAYER_FRIEND => 250,
        _ => reward.RewardValue,
    };

    private void PlayCollegeCup()
    {
        var cup = new MyPlayerCollegeCup();
        cup.GenerateTeams(Season, scoutingMetadata: null);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        while (cup.CurrentStep != WorldCup.WorldCupStep.FINISHED)
        {
            cup.GenerateCurrentDayGames();
            cup.StartNextStep(Season, Data.GetPersonaEngine(), Inbox);
        }

        var (own, champion) = (cup.GetCoachTeam<BasketballTeam>(), cup.GetTeamById<BasketballTeam>(cup.ChampionTeamId));
        (Career.HasSelectedCollegeIntro, Career.HasPlayedCollegeIntro, Career.HasWonCollegeCup) = (true, true, own == champion);
        Tell(own == champion ? $"You win the college cup with {own.name}." : $"You play the college cup with {own.name}; the cup goes to {champion.name}.");
    }

    private void Spend()
    {
        while (Career.GetAverageRating() < Career.GetMaxRating()
            && Engine.TrainPlayer(Enumerable.Range(0, 5).MinBy(Career.GetRatingByIndex), quantity: 1, Athlete, isFree: false, isCollegeMode: false))
        {
        }

        // Who can't get better in anything goes beyond it.
        Engine.UpgradeSuperstarTraining(Season, Enumerable.Range(0, 5).MinBy(Career.GetSuperstarTrainingByIndex));
        Engine.EquipBestItem();
        var shoes = Engine.MyPlayerMetadata.MyPlayerItems.ListItems
            .FindAll(item => !Engine.IsOwningItem(item) && item.GetShoeCurrencyPrice(hasDeal: false) <= Career.ShoeCurrency)
            .MaxBy(item => item.Rarity);
        if (shoes != null && shoes.Rarity > (Engine.GetCurrentItemWithMeta()?.Rarity ?? (MyPlayerItem.ItemRarity)(-1))
            && Engine.BuyItem(Season, shoes, force: false, hasDeal: false, withShoeCurrency: true))
        {
            Engine.EquipItem(shoes);
            TellToday($"You buy new shoes, the {shoes.Name}: {shoes.GetEffectsLabel(Data.StringProvider, upgradeData: null)}.");
        }

        if (Engine.UpgradeCurrentItem())
        {
            var worn = Engine.GetCurrentItemWithMeta();
            var effects = worn.GetEffectsLabel(Data.StringProvider, Engine.GetItemUpgradeData(worn.Id));
            TellToday($"Your shoes are made over for you: the {worn.Name} now give {effects}.");
        }
    }

    private void ChooseSponsor()
    {
        var sponsors = Engine.MyPlayerMetadata.ListSponsors;
        if (Career.CanSignWithNewSponsor()
            && Engine.GetInterestedSponsors(Career, Athlete).LastOrDefault() is { } best
            && sponsors.IndexOf(best) > sponsors.FindIndex(sponsor => sponsor.Id == Career.SponsorId))
        {
            Engine.SignWithSponsor(best);
            TellToday($"You sign with {best.Name}. {best.Description}");
        }
    }

    private void Love()
    {
        if (Family.GetDatingNpc() is not { } partner)
        {
            var candidates = LegazuRevoru.GetListNpcCandidates().FindAll(candidate => candidate.Gender != Athlete.Gender);
            if (candidates.MinBy(candidate => Math.Abs(candidate.Age - Athlete.age)) is { } closest && Family.SelectDatingNpc(closest))
            {
                TellToday($"You meet {closest.FirstName} {closest.Name}, {closest.Age}, {closest.JobTitle}.");
            }
        }
        else if (partner.IsReadyForNextDate && partner.Relationship < LegacyNpc.RelationshipState.Married)
        {
            Family.OnSuccessfulDate();
            if (partner.Relationship == LegacyNpc.RelationshipState.MovedTogether)
            {
                TellToday($"{partner.FirstName} and you move in together.");
            }
            else if (partner.Relationship == LegacyNpc.RelationshipState.Married)
            {
                TellToday($"{partner.FirstName} and you marry.");
            }
        }
    }

    /// <summary>He takes the answer that brings most.</summary>
    private void Answer(RandomEvent scene)
    {
        string Write(string text) => scene.GetTransformedText(Data.ProceduralTextEngine, text, Season, Team);
        for (var next = scene; next != null;)
        {
            scene = next;
            var choice = scene.ListChoices.MaxBy(choice => choice.ListRewards.Sum(GetWorth))!;
            var rewards = choice.ListRewards.ConvertAll(reward => reward.GetRewardLabel(Data.StringProvider)).FindAll(label => label != "");
            if (Remember(scene.Id))
            {
                var answer = $"{EndSentence(Write(choice.Text))} {Write(choice.Consequence)} ({string.Join(", ", rewards)})";
                TellToday($"{scene.Title}. {Write(scene.Text)}\n> {answer}");
            }

            var nextId = DravikEngine.ApplyRandomEventRewards(Season, Team, scene, scene.ListChoices.IndexOf(choice)).GetAwaiter().GetResult();
            next = nextId == null ? null : Engine.PrepareRandomEvent(Season, Team, Engine.MyPlayerMetadata.GenericRandomEvents.GetEventById(nextId));
        }
    }

    /// <summary>Friends and the rival repeat themselves over the years; a letter that begins or ends like an earlier one is not told.</summary>
    private void ReadLetters()
    {
        foreach (var letter in Engine.GetInboxMessages().Where(letter => Remember(letter.id)))
        {
            if (Remember(letter.body[..Math.Min(12, letter.body.Length)]) & Remember(letter.body[^Math.Min(12, letter.body.Length)..]))
            {
                TellToday($"{Engine.GetListFriends().Find(friend => friend.Id == letter.sender)?.Name} writes: {letter.body}");
            }
        }
    }

    /// <summary>A game in which he scores more than ever before.</summary>
    private void TellGreatGame()
    {
        var athlete = Athlete;
        if (!Season.isPreseason && Career.LastGamePoints == athlete.MaxPoints && athlete.MaxPoints >= PointsOfAGreatGame
            && Season.GetYesterdayGameDay()?.GetGameScoreByTeamId(Team.id) is { } game
            && Remember($"{athlete.id} {athlete.MaxPoints} points"))
        {
            var opponent = Season.getTeamById(game.homeTeamId == Team.id ? game.visitorTeamId : game.homeTeamId);
            TellToday($"{athlete.MaxPoints} points against {Name(opponent)}, more than ever before.");
        }
    }

    /// <summary>He signs again at once. A new club has him only when the year is written, which he played for the old one.</summary>
    private void ChooseClub()
    {
        var names = Start(List(Suitors.Select(Name)));
        if (FindBetterClub() is { } club)
        {
            Tell($"Your contract ends. {names} want you, and you go to {Name(club)}, who win most, for two seasons.");
            return;
        }

        Engine.ProlongateContract(Team, isExtension: true, Inbox);
        KeepContractForTheSummer();
        Tell($"Your contract ends. {names} want you; you stay for two more seasons.");
    }

    private BasketballTeam? FindBetterClub() =>
        Season.listPlayoffsTeamIds.Contains(Team.id) ? null : Suitors.MaxBy(team => Season.getTeamStatsById(team.id).wins);

    /// <summary>The year that is ending would count as the first of the two.</summary>
    private void KeepContractForTheSummer() => Athlete.currentContract.remainingDuration++;

    private void GoOn()
    {
        var (name, score) = (Athlete.name, Engine.GetCareerScore(Season));
        if (Family.GetListChildrenEligibleForCareer() is [var child, ..])
        {
            Engine.PlayWithChild(Season, Team, Data.GetPlayer(), Inbox, child, newPosition: -1);
            Tell($"{name} retires with a career worth {score} points. {child.FirstName} takes over: you are {Athlete.age} and play for {Name(Team)}.");
            return;
        }

        Engine.StartCareerManager(Season, Team, Inbox);
        Tell($"You retire with a career worth {score} points, and coach {Name(Team)} from now on.");
    }
}
