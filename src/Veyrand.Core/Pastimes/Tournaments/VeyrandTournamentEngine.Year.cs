using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <content>The year of the lists: birthdays in spring, training and new wares in autumn.</content>
public partial class VeyrandTournamentEngine
{
    private const int DayOfBirthdays = 90;
    private const float Inheritance = 0.8f;

    public void OnDayPassed(int currentDayIndex, int dayOfYear, VeyrandNpc playerNpc)
    {
        if (dayOfYear == DayOfBirthdays)
        {
            CelebrateBirthdays();
        }
        else if (dayOfYear == TournamentsMetadatas.DayAnnualTraining)
        {
            if (GetPlayerKnight() is { CanBeTrained: false } knight)
            {
                knight.MakeReadyForTraining();
                TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TournamentKnightReadyForTraining, knight);
            }

            tournamentsSave.RenewListShopItems();
            tournamentsSave.RenewListHorses();
            AddAiNpcIfNeeded(playerNpc);
        }
    }

    private static bool IsAtHisEnd(VeyrandTournamentKnight knight) => !knight.IsTiedToNpc && knight.Age >= knight.AgeOfDeath;

    private void CelebrateBirthdays()
    {
        if (GetPlayerKnight() is { } playerKnight)
        {
            playerKnight.CanPlayInTournament = true;
        }

        foreach (var knight in listKnights)
        {
            knight.Age++;
            if (IsAtHisEnd(knight))
            {
                Retire(knight);
            }
            else if (!knight.IsPlayer)
            {
                knight.EarnPassiveIncomeForItems();
            }

            if (knight.SpecialHorse is { } horse && horse.OnBirthday())
            {
                if (knight.IsPlayer)
                {
                    TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TournamentHorseDied, new Dictionary<string, object> { ["{{HORSE}}"] = horse.Name });
                }

                knight.AttachHorse(null);
                if (tournamentsSave.PlayerHorse == horse)
                {
                    // It was waiting for the player's next knight.
                    tournamentsSave.SetHorseForNextKnight(null);
                }
            }
        }

        listKnights.RemoveAll(IsAtHisEnd);
    }

    private void Retire(VeyrandTournamentKnight knight)
    {
        knight.IsDead = true;
        tournamentsSave.AddRetiredKnight(knight);
        if (!knight.IsPlayer)
        {
            listKnights.FindAll(other => !other.IsPlayer).Sample().ChangeAiGold((int)(knight.Gold * Inheritance));
            return;
        }

        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.TournamentKnightDies, knight);
        if (knight.SpecialHorse != null)
        {
            tournamentsSave.SetHorseForNextKnight(knight.SpecialHorse);
        }
    }

    /// <summary>Now and then the marshal of the player's council, or his rival, takes to the lists.</summary>
    private void AddAiNpcIfNeeded(VeyrandNpc playerNpc)
    {
        if (RandomExtension.RollD100() >= TournamentsMetadatas.ProbabilityOfNewAiNpc)
        {
            return;
        }

        var rivalId = VeyrandRivalryEngine.Instance.GetRivalId(playerNpc);
        var npc = RandomExtension.RollD100() switch
        {
            <= 32 => playerNpc?.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Military),
            100 when !string.IsNullOrEmpty(rivalId) => GetNpcById(rivalId),
            _ => null,
        };
        if (npc is { IsFree: true } && npc.CheckForCompleteCanRule())
        {
            GenerateKnightFromNpc(npc, false);
        }
    }
}
