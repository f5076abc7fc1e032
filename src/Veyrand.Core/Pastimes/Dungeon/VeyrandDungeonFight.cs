/*
 * Plays a battle between the company and its monsters, one strike per call. Add the participants,
 * call PrepareFightToStart, then call PlayNextAction until IsFinished is true. ListParticipants
 * keeps the fallen for results and lookups, while listAliveParticipants holds those who still take
 * turns. CurrentParticipantIndex points into the living list, so whoever removes a fighter there
 * must correct the index too. Sides are told apart by IsNpc alone.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A fight in a dungeon, action by action.</summary>
public class VeyrandDungeonFight
{
    public List<VeyrandDungeonCharacter> ListParticipants { get; set; } = [];

    public int CurrentParticipantIndex { get; set; }

    public bool IsFinished { get; set; }

    public int currentRound;
    public List<VeyrandDungeonCharacter> listAliveParticipants = [];

    public void AddParticipant(VeyrandDungeonCharacter character)
    {
        ListParticipants.Add(character);
        listAliveParticipants.Add(character);
    }

    /// <summary>Draws who strikes first. Those who fell in an earlier fight stay on the ground.</summary>
    public void PrepareFightToStart()
    {
        // Rolls once per fighter and keeps the result, so the sort compares fixed numbers. A
        // character added twice would throw here as a duplicate key.
        var initiatives = ListParticipants.ToDictionary(character => character, character => character.GetInitiativeBonus() + RandomExtension.RollD20());
        // The sort is stable, so on equal initiative whoever was added first strikes first.
        ListParticipants = [.. ListParticipants.OrderByDescending(character => initiatives[character])];
        // Rebuilt from the sorted list, because turns follow the order of this one.
        listAliveParticipants = ListParticipants.FindAll(character => !character.IsDead);
    }

    /// <summary>The next fighter strikes at somebody of the other side; null when nobody is left there.</summary>
    public VeyrandDungeonFightLog PlayNextAction()
    {
        if (IsFinished || listAliveParticipants.Count == 0)
        {
            IsFinished = true;
            return null;
        }

        var attacker = listAliveParticipants[CurrentParticipantIndex];
        var opponents = GetOpponents(attacker);
        var log = opponents.Count == 0 ? null : ManageAttack(attacker, opponents.Sample());
        // Runs even when there was nobody to strike, since this is where IsFinished gets set.
        // After the last opponent falls, the fight is already finished while the log of that blow
        // is still returned.
        EndAction();
        return log;
    }

    public List<VeyrandDungeonCharacter> GetOpponents(VeyrandDungeonCharacter attacker) =>
        listAliveParticipants.FindAll(other => other.IsNpc() != attacker.IsNpc());

    /// <summary>
    /// One survivor of the company is enough, but only once the fight is over.
    /// </summary>
    public bool IsWinForPlayer() => IsFinished && ListParticipants.Exists(character => character.IsNpc() && !character.IsDead);

    public List<VeyrandDungeonCharacter> GetListNpcs() => ListParticipants.FindAll(character => character.IsNpc());

    public List<VeyrandDungeonCharacter> GetListMonsters() => ListParticipants.FindAll(character => !character.IsNpc());

    public VeyrandDungeonCharacter GetParticipantById(string id) => ListParticipants.Find(character => character.Id == id);

    private VeyrandDungeonFightLog ManageAttack(VeyrandDungeonCharacter attacker, VeyrandDungeonCharacter target)
    {
        var roll = RandomExtension.RollD20();
        var attack = roll + attacker.GetAttack();
        var defense = target.GetDefense();
        Logger.Log($"{attacker.Name} is attacking {target.Name} with a die roll of {roll}");
        Logger.Log($"{target.Name} is defending with {defense} against {attacker.Name}'s attack of {attack}");
        // A tie hits: a roll of 8 with an attack of 4 makes 12 and beats a defence of 12.
        var log = new VeyrandDungeonFightLog { OriginCharacterId = attacker.Id, ListTargetCharactersId = [target.Id], IsSuccess = attack >= defense };
        if (log.IsSuccess)
        {
            log.Damages = attacker.RollDamages();
            target.ReceiveDamages(log.Damages);
            Logger.Log($"{attacker.Name} hits {target.Name} for {log.Damages} damages!");
        }

        if (target.IsDead)
        {
            // Whoever stood behind the fallen moves up, the attacker too.
            if (listAliveParticipants.IndexOf(target) < CurrentParticipantIndex)
            {
                // If the attacker at index 2 fells the fighter at 0, the index drops to 1, where
                // the attacker now stands, and EndAction moves on to 2. Without this the next
                // fighter would lose a turn.
                CurrentParticipantIndex--;
            }

            // Must follow the index test, since IndexOf gives -1 for somebody already removed and
            // the index would then drop wrongly.
            listAliveParticipants.Remove(target);
        }

        return log;
    }

    private void EndAction()
    {
        CurrentParticipantIndex++;
        if (CurrentParticipantIndex >= listAliveParticipants.Count)
        {
            // The turn passes back to the first living fighter, and a new round begins.
            CurrentParticipantIndex = 0;
            currentRound++;
        }

        // Asks the full lists, where the fallen remain. A side that had nobody from the start
        // counts as beaten as well.
        IsFinished = GetListNpcs().TrueForAll(character => character.IsDead) || GetListMonsters().TrueForAll(character => character.IsDead);
    }
}
