using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>
    /// The player goes on as somebody else: an heir, a legend, or whom he has picked himself.
    /// What the former character was in the middle of ends here; what is handed over stands in the two methods below.
    /// </summary>
    /// <param name="keepsPromises">Whether he is bound by what the former character has promised, as his kin are.</param>
    public static void PassPlayerRole(VeyrandNpc former, VeyrandNpc successor, bool keepsPromises = false)
    {
        if (former != null)
        {
            former.IsPlayer = false;
        }

        successor.BecomesPlayerNpc();
        VeyrandGameEngine.Instance.ForgetFormerCharacter();
        VeyrandEventDirectorEngine.Instance.OnPlayerDeath();
        VeyrandZizedEngine.Instance.OnPlayerChanged();
        VeyrandHuntEngine.Instance.OnPlayerChanged();
        VeyrandTournamentEngine.Instance.OnPlayerChanged();
        VeyrandGiftEngine.Instance.OnPlayerDied();
        VeyrandLoveEngine.Instance.ClearLoveData();
        VeyrandCharacterEngine.Instance.ResetCourtingRelationships(successor);
        VeyrandCareerEngine.Instance.OnPlayerChanged();
        VeyrandRivalryEngine.Instance.OnPlayerChanged();
        VeyrandOrdersEngine.Instance.OnPlayerChanged(successor);
        if (!keepsPromises)
        {
            ChallengesEngine.GetInstance().ForgetPledges();
        }

        VeyrandPrisonEngine.Instance.OnPlayerChanged(former, successor);
    }

    /// <summary>The heir of the dead has his titles already. Artefacts and the hired hero go to the heir of anybody who dies.</summary>
    public static void PassToHeir(DeathOfNpc death)
    {
        var (former, heir) = (death.Deceased, death.Heir);
        PassPlayerRole(former, heir, keepsPromises: !death.IsHeirStranger);
        heir.SetPlayerArmy(death.Army);
        VeyrandGameEngine.Instance.World.PassWorks(former, heir);
        VeyrandGameEngine.Instance.OnPlayerDeath();
        if (former.Gold > 0 && former.ChildrenCount > 0)
        {
            var share = (int)(former.Gold / former.ChildrenCount * 0.9);
            if (share > heir.Gold)
            {
                heir.ChangeGold(share - heir.Gold, "inheritance");
            }
        }

        VeyrandDynastySkillsEngine.Instance.FollowPlayer(heir);
    }

    /// <summary>
    /// The former character lives on at the legend's court with his marriage and his friends, his alliances, claims and plots.
    /// All else that he had is the legend's, his wars included.
    /// </summary>
    public static void PassToLegend(VeyrandNpc former, VeyrandNpc legend)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var titles = former.GetListRulingJobs().ToList();
        var army = former.GetPlayerArmy();
        var subjects = characters.GetListDirectSubjects(former);
        var warsOnHorseback = VeyrandZizedEngine.Instance.GetNpcWars(former).FindAll(war => war.IsPlayerParticipatingInWar);
        PassPlayerRole(former, legend);
        VeyrandZizedEngine.Instance.GetNpcWars(former).ForEach(war => war.PassPlace(former, legend));
        warsOnHorseback.ForEach(war => war.IsPlayerParticipatingInWar = true);
        VeyrandArtefactsEngine.Instance.PassArtefacts(former, legend);
        VeyrandHeroEngine.Instance.PassHeroes(former, legend);
        VeyrandGameEngine.Instance.World.PassWorks(former, legend);
        VeyrandGameEngine.Instance.World.PassMonuments(former, legend);
        VeyrandDynastySkillsEngine.Instance.FollowPlayer(legend);
        var gold = former.Gold;
        legend.ChangeGold(gold, "legend");
        former.ChangeGold(-gold, "legend");
        if (titles.Count == 0)
        {
            legend.SetNewRuler(characters.GetKingdomKing(legend.CurrentKingdomId)?.Id);
            return;
        }

        PassLand(former, legend, titles, subjects);
        legend.SetPlayerArmy(army);
    }

    private static void PassLand(VeyrandNpc former, VeyrandNpc legend, List<VeyrandNpcJob> titles, List<VeyrandNpc> subjects)
    {
        var world = VeyrandGameEngine.Instance.World;
        var lordId = former.RulerId;
        titles.ForEach(title =>
            VeyrandCharacterEngine.Instance.SwapJobBetweenNpcs(former, legend, world.GetProvinceById(title.ProvinceId), title, isGift: false));
        if (legend.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            legend.SetNewRuler(lordId);
        }

        former.SetNewRuler(legend.Id);
        foreach (var subject in subjects.Where(npc => npc.Id != legend.Id && npc.Id != former.Id))
        {
            subject.SetNewRuler(legend.Id);
        }
    }
}
