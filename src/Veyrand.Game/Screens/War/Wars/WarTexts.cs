using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using WarType = Veyrand.Core.War.VeyrandWar.WarType;

namespace Veyrand.Game.Screens.War;

/// <summary>Sentences about wars that several screens say.</summary>
public static class WarTexts
{
    /// <summary>What becomes of the player's war when the leader of his enemies dies, on a line of its own; empty for anybody else.</summary>
    public static string GetPriceOfDeath(VeyrandNpc player, VeyrandNpc leader) => VeyrandZizedEngine.Instance.GetWarAgainst(player, leader) is { } war
        ? "<br>" + TranslationService.Instance.GetString(
            VeyrandZizedEngine.Instance.CanPassOn(war) ? "duel_war_last_blow_heir" : "duel_war_last_blow_ends", RichText.Escape(leader.GetDisplayName()).Bold())
        : "";

    public static string GetReason(VeyrandWar war)
    {
        var (characters, world) = (VeyrandCharacterEngine.Instance, VeyrandGameEngine.Instance.World);
        return characters.GetNpcById(war.OriginAttackerId) is { } attacker && characters.GetNpcById(war.OriginTargetId) is { } target
            ? GetReason(
                war.Type,
                attacker,
                target,
                war.TargetJob,
                world.GetKingdomById(war.OffenseKingdomId),
                world.GetKingdomById(war.DefenseKingdomId),
                withLinks: false)
            : "";
    }

    /// <summary>What a war is fought for, in a sentence.</summary>
    public static string GetReason(
        WarType type,
        VeyrandNpc attacker,
        VeyrandNpc target,
        VeyrandNpcJob title,
        VeyrandKingdom attackerKingdom,
        VeyrandKingdom targetKingdom,
        bool withLinks = true)
    {
        var key = type switch
        {
            WarType.PunishmentWar => "war_casus_belli_punish",
            WarType.ReduceTaxes => "war_casus_belli_taxes",
            WarType.Independence => "war_casus_belli_independence",
            _ => "war_casus_belli_claim",
        };
        return TranslationService.Instance.GetString(key).Format(
            attacker.GetDisplayName(withLinks),
            RichText.Escape(title.GetLabel(target, VeyrandGameEngine.Instance.World, false)),
            target.GetDisplayName(withLinks),
            RichText.Escape(attackerKingdom?.Name),
            RichText.Escape(targetKingdom?.Name));
    }

    /// <summary>What the lords will hold against a winner with too many titles; null when he can look after them all.</summary>
    public static string GetTitlesWarning(WarType type, VeyrandNpc player, VeyrandNpcJob claimed)
    {
        var (held, allowed, opinionLost) = player.ForeseeTitles(claimed, VeyrandGameEngine.Instance.World);
        return type is WarType.Independence or WarType.ReduceTaxes || opinionLost == 0
            ? null
            : TranslationService.Instance.GetString("war_titles_hint", held, allowed, opinionLost);
    }

    /// <summary>What both lands could send, as far as the player can know it.</summary>
    public static string GetStrengths(VeyrandNpc player, VeyrandNpc target, VeyrandNpcJob title)
    {
        var warning = GetSpiesWarning(player, VeyrandGameEngine.Instance.World.GetKingdomById(target.CurrentKingdomId));
        var enemy = warning == null ? EstimateEnemy(player, target, title) : "?";
        var text = TranslationService.Instance.GetString("war_strengths", EstimateOwn(player).Bold(), enemy.Bold());
        return warning == null ? text : $"{text}<br>{warning}";
    }

    /// <summary>"1–20".</summary>
    public static string EstimateOwn(VeyrandNpc player) => GetSpan(VeyrandZizedEngine.Instance.EstimateArmySize(player, isForeignWar: false, 10));

    /// <summary>"20–80", for who has spies.</summary>
    public static string EstimateEnemy(VeyrandNpc player, VeyrandNpc target, VeyrandNpcJob title) =>
        GetSpan(VeyrandZizedEngine.Instance.EstimateArmySize(target, player.CurrentKingdomId != title.KingdomId, 30));

    /// <summary>Why the enemy has not been counted, and what everybody knows of a foreign army; null for who has spies.</summary>
    public static string GetSpiesWarning(VeyrandNpc player, VeyrandKingdom targetKingdom)
    {
        const VeyrandTechnology.TechnologySubtype Spies = VeyrandTechnology.TechnologySubtype.MilitarySpyCommon;
        var (strings, tech) = (TranslationService.Instance, VeyrandTechEngine.Instance);
        if (tech.HasUnlockedTechnologyWithSubtype(player, Spies))
        {
            return null;
        }

        var text = strings.GetString("war_spies_locked", tech.GetTechnologyBySubtype(Spies).GetName());
        if (targetKingdom == null || targetKingdom.Id == player.CurrentKingdomId)
        {
            return text;
        }

        var third = strings.GetStringArray("rankings_categories")[KingdomRanking.GetStrengthThird(VeyrandGameEngine.Instance.World, targetKingdom)];
        return $"{text}<br>{strings.GetString("war_army_third", third)}";
    }

    /// <summary>That men who are sent to the player's army take the place of those hired before; empty when there are none.</summary>
    public static string GetReplacementWarning(VeyrandWar war, VeyrandNpc player) => GetHiredMen(war, player) is > 0 and var hired
        ? TranslationService.Instance.GetString("war_men_replaced", hired)
        : "";

    /// <summary>Why nobody is sent to the player's army: as many hired men are there already. Null when it would gain by them.</summary>
    public static string GetRefusalOfMen(VeyrandWar war, VeyrandNpc player, int count) => GetHiredMen(war, player) is var hired && hired >= count
        ? TranslationService.Instance.GetString("war_men_enough", hired, count)
        : null;

    /// <summary>What is still to be done before this land can be won by war; null while the war is on.</summary>
    public static string GetWayToWar(VeyrandNpc player, string kingdomId, int? provinceId, string textWithoutClaim)
    {
        if (VeyrandZizedEngine.Instance.GetNpcWars(player).Exists(war =>
            !war.HasEnded && !war.IsInternalWar && (war.OffenseKingdomId == kingdomId || war.DefenseKingdomId == kingdomId)))
        {
            return null;
        }

        var claim = player.ListCasusBelli
            .Where(claim => !claim.IsCanceled && claim.KingdomId == kingdomId && (provinceId == null || claim.ProvinceId == provinceId))
            .MaxBy(claim => claim.ProgressAsPercentage);
        return VeyrandCharacterEngine.Instance.GetNpcById(claim?.NpcTargetId) is { IsDead: false } lord
            ? TranslationService.Instance.GetString(claim.IsFinished ? "war_hint_claimed" : "war_hint_claiming", RichText.Escape(lord.GetDisplayName()))
            : textWithoutClaim;
    }

    /// <summary>How long the scribes would need: in weeks, or in years where nobody counts weeks any more.</summary>
    public static string TellTimeToClaim(VeyrandNpc player, VeyrandNpc target)
    {
        const int daysInYear = 365;
        var days = VeyrandZizedCasusBelliHelper.GetDaysToClaim(VeyrandGameEngine.Instance.World, player, target);
        return days < 2 * daysInYear
            ? TranslationService.Instance.GetString("claim_weeks", (days + 6) / 7)
            : TranslationService.Instance.GetString("claim_years", (days + (daysInYear / 2)) / daysInYear);
    }

    /// <summary>What else a count risks who attacks this lord; null for nothing.</summary>
    public static string GetCountyAtStake(VeyrandNpc player, VeyrandNpc target) =>
        player.CurrentKingdomId == target.CurrentKingdomId && VeyrandZizedEngine.TakesCountyOfBeaten(player, target)
            ? TranslationService.Instance.GetString("war_county_at_stake", RichText.Escape(target.GetDisplayName()))
            : null;

    private static string GetSpan((int Low, int High) estimate) => string.Create(CultureInfo.CurrentCulture, $"{estimate.Low:N0}–{estimate.High:N0}");

    private static int GetHiredMen(VeyrandWar war, VeyrandNpc player) => war.GetArmy(war.IsNpcOnOffense(player)).MercenariesCount;
}
