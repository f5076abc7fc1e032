namespace Veyrand.Core;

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

    [OpenBody]
    public void PrepareFightToStart() => throw new NotImplementedException();

    [OpenBody]
    public VeyrandDungeonFightLog PlayNextAction() => throw new NotImplementedException();

    public List<VeyrandDungeonCharacter> GetOpponents(VeyrandDungeonCharacter attacker) => listAliveParticipants.FindAll(other => other.IsNpc() != attacker.IsNpc());

    public bool IsWinForPlayer() => listAliveParticipants.Exists(character => character.IsNpc());

    public List<VeyrandDungeonCharacter> GetListNpcs() => ListParticipants.FindAll(character => character.IsNpc());

    public List<VeyrandDungeonCharacter> GetListMonsters() => ListParticipants.FindAll(character => !character.IsNpc());

    public VeyrandDungeonCharacter GetParticipantById(string id) => ListParticipants.Find(character => character.Id == id);
}
