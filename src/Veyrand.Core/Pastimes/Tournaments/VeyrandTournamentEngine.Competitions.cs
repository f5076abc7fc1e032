using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using CompetitionTypes = Veyrand.Core.Pastimes.VeyrandCompetitionMetadata.CompetitionTypes;

namespace Veyrand.Core.Pastimes;

/// <content>Competitions: who enters, how the rounds go by, and what is paid and mourned at the end.</content>
public partial class VeyrandTournamentEngine
{
    private const int HighestEloStake = 22;
    private const float PrizeFactorOfOthers = 1.5f;
    private const int HealthOfTheDead = 100;

    public VeyrandCompetition StartCompetition(VeyrandCompetitionMetadata metadata)
    {
        var competition = new VeyrandCompetition(metadata.Id);
        tournamentsSave.CurrentCompetition = CurrentCompetition = competition;
        var others = GetListKnights().FindAll(knight => !knight.IsPlayer);
        if (GetPlayerKnight() is { } playerKnight)
        {
            competition.AddParticipant(playerKnight);
            playerKnight.CanPlayInTournament = false;
        }

        // Whoever is dead or in a cell gives his place to another, but the lists are never short of a knight.
        others.Shuffle();
        var places = metadata.MaxParticipantsCount - competition.ListParticipantsIds.Count;
        foreach (var knight in others.OrderBy(knight => knight.IsTiedToNpc && GetNpcById(knight.TiedNpcId) is not { IsFree: true }).Take(places))
        {
            competition.AddParticipant(knight);
            AiKnightGoesShopping(knight, metadata);
            if (RandomExtension.GetRandomBool())
            {
                ChangeKnightHealthIfTiedToNpc(knight, 1);
            }
        }

        competition.CreateNewRoundMatchups(metadata);
        return competition;
    }

    /// <summary>Rates and records both knights of a finished matchup.</summary>
    public void OnMatchupOver(VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        var first = GetKnightById(matchup.Knight1Id);
        var second = GetKnightById(matchup.Knight2Id);
        var hasFirstWon = matchup.ChampionId == first.Id;
        var stake = GetEloStake(first.GetElo(), second.GetElo());
        Logger.Log($"First knight is winner {hasFirstWon} and elo bonus {(hasFirstWon ? stake : -stake)} with base elo {first.GetElo()}");
        Logger.Log($"Second knight is winner {!hasFirstWon} and elo bonus {(hasFirstWon ? -stake : stake)} with base elo {second.GetElo()}");
        first.OnMatchupFinished(TournamentsMetadatas, matchup.Type, hasFirstWon, hasFirstWon ? stake : -stake);
        second.OnMatchupFinished(TournamentsMetadatas, matchup.Type, !hasFirstWon, hasFirstWon ? -stake : stake);
    }

    /// <summary>Fights out what is left of the round, the player's finished matchup included in the records, and closes it.</summary>
    public void SimulateAllMatchupsInRound()
    {
        var competition = CurrentCompetition;
        var metadata = TournamentsMetadatas.GetCompetitionMetadataById(competition.MetadataId);
        foreach (var matchup in competition.GetCurrentRound().listMatchups)
        {
            while (!matchup.IsOver)
            {
                PlayMatchupBetweenKnights(competition, metadata, matchup);
            }

            OnMatchupOver(matchup);
        }

        competition.FinishRound(metadata);
        if (competition.IsOver)
        {
            foreach (var id in competition.ListParticipantsIds)
            {
                GetKnightById(id)?.OnCompetitionOver(id == competition.ChampionId);
            }
        }
    }

    public void SimulateRestOfCompetition()
    {
        while (!CurrentCompetition.IsOver)
        {
            SimulateAllMatchupsInRound();
        }
    }

    public VeyrandCompetition.VeyrandTournamentMatchup GetCurrentMatchupForPlayer() =>
        CurrentCompetition == null || GetPlayerKnight() is not { } knight ? null : CurrentCompetition.GetCurrentRound().GetMatchupForKnightId(knight.Id);

    /// <summary>Pays the prize and the bet, buries the dead and closes the lists.</summary>
    public void FinishCompetitionForGood()
    {
        var competition = CurrentCompetition;
        var champion = GetKnightById(competition.ChampionId);
        var reward = GetRewardForCompetition(champion);
        if (champion.IsPlayer)
        {
            GetPlayerNpc().ChangeGold(reward, "tournament_reward");
        }
        else
        {
            champion.ChangeAiGold((int)(reward * PrizeFactorOfOthers));
        }

        if (competition.BetKnightId == competition.ChampionId)
        {
            GetPlayerNpc().ChangeGold(competition.BetAmount, "tournament_bet");
        }

        foreach (var knight in listKnights.FindAll(knight => knight.IsDefeated && competition.ListParticipantsIds.Contains(knight.Id)))
        {
            BuryKnight(knight);
        }

        listKnights.RemoveAll(knight => knight.IsDefeated);
        if (champion.IsPlayer)
        {
            LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.TournamentsWon, competition.Id);
        }

        AbandonCompetition();
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.TOURNAMENT, 1, true);
    }

    /// <summary>Nobody fights, nobody is paid, and a saved game doesn't keep it.</summary>
    public void AbandonCompetition() => tournamentsSave.CurrentCompetition = CurrentCompetition = null;

    /// <summary>What the player doesn't stay for is fought and paid without him. Answers the champion.</summary>
    public VeyrandTournamentKnight FightOutCompetition()
    {
        SimulateRestOfCompetition();
        var champion = GetKnightById(CurrentCompetition.ChampionId);
        FinishCompetitionForGood();
        return champion;
    }

    /// <summary>
    /// A game that was saved during a competition has it fought out, if everybody is still there; answers the champion, else null.
    /// Games of former versions also hold some that were over and paid.
    /// </summary>
    public VeyrandTournamentKnight SettleLoadedCompetition()
    {
        if (CurrentCompetition is { IsOver: false } competition
            && TournamentsMetadatas.GetCompetitionMetadataById(competition.MetadataId) != null
            && competition.ListParticipantsIds.TrueForAll(id => GetKnightById(id) != null))
        {
            return FightOutCompetition();
        }

        AbandonCompetition();
        return null;
    }

    public int GetRewardForCompetition(VeyrandTournamentKnight champion) =>
        GetRewardForCompetition(TournamentsMetadatas.GetCompetitionMetadataById(CurrentCompetition.MetadataId), champion);

    /// <summary>The champion's prize; the player's own career as a knight adds to it.</summary>
    public int GetRewardForCompetition(VeyrandCompetitionMetadata competition, VeyrandTournamentKnight champion) =>
        champion is { IsPlayer: true, IsTiedToNpc: true } && GetNpcById(champion.TiedNpcId) is { } npc
            ? (int)(competition.GoldReward * VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(npc, VeyrandNpc.CareerType.Knight))
            : competition.GoldReward;

    public void ChangeKnightHealthIfTiedToNpc(VeyrandTournamentKnight knight, int bonus)
    {
        if (knight.IsTiedToNpc && GetNpcById(knight.TiedNpcId) is { IsDead: false } npc)
        {
            npc.ChangeHealth(-Math.Abs(bonus), VeyrandNpc.HealthDecreaseCause.Duel);
        }
    }

    /// <summary>A better armour first, then a better weapon for what is fought here.</summary>
    public void AiKnightGoesShopping(VeyrandTournamentKnight participant, VeyrandCompetitionMetadata competitionMetadata)
    {
        AiKnightShopsForWeaponType(participant, CompetitionTypes.Lance);
        var type = DrawDiscipline(competitionMetadata);
        if (type != CompetitionTypes.Lance)
        {
            AiKnightShopsForWeaponType(participant, type);
        }
    }

    public bool AiKnightShopsForWeaponType(VeyrandTournamentKnight participant, CompetitionTypes type)
    {
        var current = participant.GetItemForCompetition(type);
        if (current?.Rarity == VeyrandTournamentItemMetadata.ItemRarity.Lumenor)
        {
            return false;
        }

        var best = TournamentsMetadatas.ListItemsMetadatas
            .Where(item => item.WeaponType == type && TournamentsMetadatas.GetItemPrice(item) <= participant.Gold)
            .MaxBy(item => item.Rarity);
        if (best == null || current?.Rarity >= best.Rarity)
        {
            return false;
        }

        participant.BuyItem(best, TournamentsMetadatas.GetItemPrice(best));
        participant.EquipItem(best);
        return true;
    }

    /// <summary>What the ratings move by, the same whoever wins: much for an underdog, next to nothing for a giant.</summary>
    private static int GetEloStake(int firstElo, int secondElo) =>
        (int)Math.Floor(HighestEloStake * (1 - (1 / (1 + Math.Pow(10, (secondElo - firstElo) / 400.0)))));

    private static CompetitionTypes DrawDiscipline(VeyrandCompetitionMetadata metadata) =>
        metadata.ListCompetitionTypes.Count == 0 ? CompetitionTypes.Lance : metadata.ListCompetitionTypes.Sample();

    private void BuryKnight(VeyrandTournamentKnight knight)
    {
        knight.IsDead = true;
        tournamentsSave.AddRetiredKnight(knight);
        Logger.Log("Oh no, " + knight.GetCompleteName() + " is dead!");
        ChangeKnightHealthIfTiedToNpc(knight, HealthOfTheDead);
        if (knight.SpecialHorse != null)
        {
            tournamentsSave.SetHorseForNextKnight(knight.SpecialHorse);
        }

        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.TournamentKnightDeathInContest, null, null, text => text.ReplaceName("{KNIGHT}", knight.GetDisplayName()));
    }
}
