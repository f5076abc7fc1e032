/*
 * Puts a death into words, for the player and for the chronicle, once titles and subjects are
 * settled. AnnounceNewPlayer speaks to a player who has lost his character and goes on as the
 * heir; TellOfDeath speaks to one who outlives somebody else, and writes the chronicle entries.
 * Both compare what DeathOfNpc noted at the start with what the characters hold now. TellOfDeath
 * prefers a letter and falls back on a single line if nothing else has told the player.
 * DescribeWarsThatEnd also changes state, since it marks the wars it tells of.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>Nobody dies of his years before 35.</summary>
    private static string DescribeCauseOfDeath(VeyrandNpc npc)
    {
        // At 34 a death of age is told as Generic, at 35 as age.
        var cause = npc.LastHealthDecreaseCause is VeyrandNpc.HealthDecreaseCause.Age && npc.Age < 35
            ? VeyrandNpc.HealthDecreaseCause.Generic
            : npc.LastHealthDecreaseCause;
        // The number of the cause is the index into the translated list, so both must keep the
        // same order. A cause without an entry gives an empty text, which the announcement leaves
        // out.
        return TranslationService.Instance.GetStringArray("titles_cause_of_death").ElementAtOrDefault((int)cause) ?? "";
    }

    private void AnnounceNewPlayer(DeathOfNpc death)
    {
        if (!death.WasPlayer)
        {
            return;
        }

        var heir = death.Heir;
        var title = heir.GetHighestRulingJob();
        // A count who inherits a duchy is now a duke; a duke who inherits a county is still a
        // duke, and the county gets a sentence of its own below. The second key is chosen only
        // when there is a title, and the crowning case further down relies on that.
        var rankKey = title == null || death.InheritedJobs.Contains(title) ? "titles_now" : "titles_still";
        // The player reads the sentences in this order, and the empty ones drop out when they are
        // joined. Building the array also runs through both war lists, which sets IsEndTold on the
        // wars that end.
        string[] news =
        [
            DescribeCauseOfDeath(death.Deceased),
            VeyrandGameEngine.Instance.IsNamedAsMurderer(heir) ? TranslationService.Instance.GetString("titles_murderer") : "",
            TurnOfFortune.DescribeRank(heir, rankKey),
            DescribeLackOfKin(death),
            death.HasHeirReachedGoals ? TranslationService.Instance.GetString("titles_no_victory") : "",
            rankKey == "titles_still" ? TurnOfFortune.DescribeNewLand(heir, death.InheritedJobs) : "",
            TurnOfFortune.DescribeLandOfOthers(heir, death.InheritedJobs),
            .. DescribeWarsThatEnd(heir, death.Deceased),
            .. DescribeOwnWars(heir, death.Deceased),
        ];
        // The first match wins, so an heir at war with the deceased hears of an enemy even if he
        // was his subject. The keys name what the deceased was to the heir: his lord if the heir
        // was among the subjects, his subject if the heir was the overlord.
        var bond = VeyrandZizedEngine.Instance.AreNpcsAtWarAgainstEachOther(heir, death.Deceased) ? "relationship_enemy"
            : death.Subjects.Contains(heir) ? "relationship_lord"
            : heir == death.Overlord ? "relationship_subject"
            : "relationship_none";
        TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.NewPlayerNpc,
            new Dictionary<string, object>
            {
                ["target"] = heir,
                ["{TARGET2}"] = death.Deceased,
                ["{DEATH}"] = death.Deceased.DescribeDeathTo(heir, death.NameWithLink, bond),
                ["{RANK}"] = string.Join(" ", news.Where(sentence => sentence != "")),
                [VeyrandTriggerEvent.CONST_KEY_CASE] = heir.IsLandless()
                    ? VeyrandTriggerEvent.EventCase.HeirWithoutLand
                    : VeyrandTriggerEvent.EventCase.None,
            },
            0);
        // What follows is about crowns only; any other heir has heard everything with the letter
        // above.
        if (heir.GetHighestJob() is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
        {
            return;
        }

        // The lord of a line that has ended may have been king for years.
        var crowning = rankKey == "titles_still" && title.Type == VeyrandNpcJob.JobType.King
            ? VeyrandTriggerEvent.EventCase.CrownedBefore
            : VeyrandTriggerEvent.EventCase.None;
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.Coronation, CrowningParameters(heir, crowning), 15);
        if (GetListDukesInKingdom(heir.CurrentKingdomId, false).Count > 0)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.CoronationPleaseDukes, CrowningParameters(heir, crowning), 7);
        }

        // A religious leader crowns only an heir who shares the main religion of the kingdom that
        // the deceased lived in.
        if (!heir.HasReligion || death.Kingdom == null || !death.Kingdom.HasReligion() || death.Kingdom.MainReligionId != heir.CurrentReligionId)
        {
            return;
        }

        var religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(heir.CurrentReligionId);
        var leader = religion is { HasGreatLeader: true }
            ? VeyrandReligionEngine.Instance.GetReligiousLeader(religion, false, death.Deceased)
            : null;
        if (leader != null)
        {
            // The target of this letter is the leader and not the heir, unlike in the two
            // coronation letters above. The parameters are copied so that the religion can be
            // added.
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.CoronationByReligiousLeader,
                new Dictionary<string, object>(CrowningParameters(leader, crowning)) { ["{RELIGION}"] = religion },
                25);
        }
    }

    /// <summary>Where the lords vote, a stranger may inherit the name and nothing else.</summary>
    private static string DescribeLackOfKin(DeathOfNpc death)
    {
        if (!death.IsHeirStranger || death.Deceased.IsKinOf(death.Heir))
        {
            return "";
        }

        // Asks what the heir holds at this moment, after the inheritance law has run, because he
        // may have lost again what he was given.
        var hasInherited = death.InheritedJobs.Exists(title => death.Heir.GetListRulingJobs().Contains(title));
        return TranslationService.Instance.GetString(hasInherited ? "titles_no_kin" : "titles_no_kin_no_land");
    }

    private static IEnumerable<string> DescribeWarsThatEnd(VeyrandNpc heir, VeyrandNpc deceased)
    {
        // Runs only as the sequence is read: a caller who doesn't go through it leaves the wars
        // unmarked.
        foreach (var war in VeyrandZizedEngine.Instance.ListWarsThatNobodyFightsOn(deceased, heir))
        {
            war.IsEndTold = true;
            yield return TranslationService.Instance.GetString("titles_war_over", war.GetEnemyOf(deceased).GetDisplayName(true));
        }
    }

    /// <summary>The wars in which the heir was before anybody played him, and of which the player has not heard.</summary>
    private IEnumerable<string> DescribeOwnWars(VeyrandNpc heir, VeyrandNpc deceased)
    {
        // Wars in which the deceased took part are left out, since the player knows them from his
        // former character.
        foreach (var war in VeyrandZizedEngine.Instance.GetNpcWars(heir).Where(war => !war.HasEnded && !war.IsNpcInWar(deceased)))
        {
            var enemy = war.GetEnemyOf(heir);
            // The one who began the war on the heir's side, or was its first target. If that is
            // the heir himself, it is his own war; if not, he was drawn in beside a friend.
            // Nothing is said when either leader is dead.
            var friend = GetNpcById(war.IsNpcOnOffense(heir) ? war.OriginAttackerId : war.OriginTargetId);
            if (enemy is { IsDead: false } && friend is { IsDead: false })
            {
                yield return friend == heir
                    ? TranslationService.Instance.GetString("titles_at_war", enemy.GetDisplayName(true))
                    : TranslationService.Instance.GetString("war_drawn_in", friend.GetDisplayNameBeside(enemy), enemy.GetDisplayNameBeside(friend));
            }
        }
    }

    private static Dictionary<string, object> TargetParameter(VeyrandNpc npc) => new() { ["target"] = npc };

    private static Dictionary<string, object> CrowningParameters(VeyrandNpc target, VeyrandTriggerEvent.EventCase crowning) =>
        new() { ["target"] = target, [VeyrandTriggerEvent.CONST_KEY_CASE] = crowning };

    private void TellOfDeath(DeathOfNpc death)
    {
        var npc = death.Deceased;
        if (death.IsWorthChronicle)
        {
            WriteDeathChronicles(death);
        }

        var assassin = VeyrandAssassinEngine.Instance.GetAssassinProfileByNpcId(npc.Id);
        // Written for a revealed assassin even if his death as such is not worth an entry.
        if (assassin is { IsRevelead: true })
        {
            AddChronicle(Chronicle.ChronicleType.AssassinRevealedDead, npc, npc.CurrentKingdomId, text =>
                text.ReplaceName("{TARGET}", npc.GetDisplayName()).Replace("{NICKNAME}", assassin.Nickname));
        }

        // The player's own death has been told by AnnounceNewPlayer. WasPlayer has to be asked,
        // because the role has passed on by now.
        if (death.Player == null || death.WasPlayer)
        {
            return;
        }

        var isTold = npc.GetWeddedSpouse() == death.Player;
        if (isTold)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.DeathPartner, npc, 0);
        }
        else if (death.Heir != death.Player || IsElection(death))
        {
            // Not reached when the player himself inherits outside an election, so he gets no
            // letter about a new lord.
            isTold = TellOfLordsDeath(death);
        }

        // The operator does not short-circuit: TellAfterDeath is called even if a letter has gone
        // out already, and the line below appears only if neither has told anything.
        isTold |= death.Fortune.TellAfterDeath(npc, IsElection(death));
        if (!isTold && GetLineOfDeath(death, death.Player) is { } line)
        {
            ToastService.Instance.Toast(line);
        }
    }

    /// <summary>What a death takes from the player, in one line; null when it is no business of his.</summary>
    private string GetLineOfDeath(DeathOfNpc death, VeyrandNpc player)
    {
        var npc = death.Deceased;
        // The first tie that fits gives the line, so a son who sat on the council is reported as
        // an adviser.
        if (player.GetAdvisorsCouncil()?.GetListAdvisorsId().Contains(npc.Id) == true)
        {
            return TranslationService.Instance.GetString("advisors_died", death.Name);
        }

        if (npc.IsChildrenOf(player))
        {
            return TranslationService.Instance.GetString(npc.IsFemale() ? "family_daughter_died" : "family_son_died", death.Name);
        }

        if (player.IsChildrenOf(npc) || npc.GetWeddedSpouse()?.IsChildrenOf(player) == true)
        {
            return npc.DescribeDeathTo(player, death.Name);
        }

        // A wedded spouse has had a letter and never gets this far, so a match on SpouseId means
        // somebody who was only promised.
        var key = npc.SpouseId == player.Id ? "match_promised_died"
            : GetCourtingRelationship(player)?.InvolvesNpc(npc.Id) == true ? "match_courted_died"
            : VeyrandLoveEngine.Instance.GetLoveData(player)?.LoverNpcId == npc.Id ? "match_lover_died"
            : VeyrandDiplomazuRevoru.Instance.GetListAlliesIdForNpc(player).Contains(npc.Id) ? "ally_died"
            : null;
        return key == null ? null : TranslationService.Instance.GetString(key, death.Name);
    }

    private static bool IsElection(DeathOfNpc death) =>
        death.WasRulingKing && death.Kingdom?.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.Vote;

    /// <summary>Where the lords elect their king, the election tells of it.</summary>
    /// <returns>False when no letter tells of the death.</returns>
    private bool TellOfLordsDeath(DeathOfNpc death)
    {
        // In the player's own kingdom the election counts as telling him. Of a king elected abroad
        // no letter speaks, and false leaves room for the single line.
        if (IsElection(death))
        {
            return death.Kingdom.Id == death.Player.CurrentKingdomId;
        }

        // Only a direct subject of the deceased gets the letter, and only if he has a living new
        // lord other than himself for it to name.
        if (!death.Subjects.Contains(death.Player) || GetNpcOverlord(death.Player) is not { IsDead: false } newLord || newLord == death.Player)
        {
            return false;
        }

        TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.LordDied,
            new Dictionary<string, object>
            {
                ["{TARGET2}"] = death.Deceased,
                ["{TARGET}"] = newLord,
                ["{DEATH}"] = death.Deceased.DescribeDeathTo(death.Player, death.NameWithLink, "relationship_lord"),
            });
        return true;
    }

    private static void WriteDeathChronicles(DeathOfNpc death)
    {
        var npc = death.Deceased;
        var heir = death.Heir;
        var spouse = npc.GetWeddedSpouse();
        // The arms are tried from the top, and a missing heir goes before the cause: who falls in
        // a duel without an heir is entered as leaving a spouse or no successor, not as killed in
        // a duel.
        var type = npc.LastHealthDecreaseCause switch
        {
            _ when heir == null && spouse is { IsDead: false } => Chronicle.ChronicleType.DeathWithSpouseLeft,
            _ when heir == null => Chronicle.ChronicleType.DeathWithNoSuccessor,
            VeyrandNpc.HealthDecreaseCause.Duel or VeyrandNpc.HealthDecreaseCause.WarDuel => Chronicle.ChronicleType.DeathByDuel,
            _ => Chronicle.ChronicleType.Death,
        };
        // Gender is settled last, over the finished text, and follows the deceased, not the spouse
        // or the successor.
        AddChronicle(type, npc, npc.CurrentKingdomId, text => ReplaceGenderTexts(
            text.Replace("{TARGET}", death.NameWithLink)
                .ReplaceName("{TARGET2}", spouse?.GetDisplayName() ?? "")
                .ReplaceName("SUCCESSOR", heir?.GetDisplayName() ?? ""), npc));
        // An overlord who takes back the land of his subject was king before, so he is not entered
        // as a new one. Where the lords vote, inheriting does not decide who is king, and no entry
        // is made here.
        if (heir?.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King }
            && death.Kingdom != null
            && death.Kingdom.KingdomInheritanceRule != VeyrandKingdom.InheritanceRule.Vote
            && death.Overlord != heir)
        {
            AddChronicle(Chronicle.ChronicleType.NewKing, heir, null, text =>
                text.ReplaceName("{TARGET}", heir.GetDisplayName()).ReplaceName("TKINGDOM", death.Kingdom.Name));
        }
    }
}
