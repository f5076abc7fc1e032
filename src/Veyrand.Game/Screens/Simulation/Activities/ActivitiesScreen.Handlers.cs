/*
 * Carries out activities that change the world as soon as they are chosen. Where something must be
 * picked, Pick offers a menu, and IsStillOurs or IsStillAbroad checks the answer against the world
 * as it is after the wait. TryLaunch comes after the choices and before the change, so a handler
 * that stops early has launched nothing. Conclude then shows the activity's own success message,
 * with names filled in where needed.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using TriggerEvent = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Game.Screens.Simulation;

/// <content>Activities that act on the world at once. Whoever dismisses a question has paid nothing.</content>
public sealed partial class ActivitiesScreen
{
    /// <summary>
    /// The lowest relationship level at which the king considers a request: 49 is refused outright,
    /// 50 is heard.
    /// </summary>
    internal const int LevelToBeHeardByKing = 50;
    private const int ChildWalksAlongPercent = 39;
    private const string CapitalAchievement = "32A3C33";

    private async Task SpreadRumorsAboutKing(VeyrandActivityMetadata activity)
    {
        // There is nothing to choose here, so the launch comes first and the fellow conspirator is
        // drawn by chance afterwards.
        if (!TryLaunch(activity))
        {
            return;
        }

        var (king, conspirator) = (FindKing(), ListConspirators().Sample());
        VeyrandCharacterEngine.Instance.DecreaseOpinionBetweenNpcsIfRelevant(Player, conspirator, king, Kingdom, 1f, false);
        var message = activity.GetStartSuccessMessage()
            .ReplaceName("TARGET", conspirator.GetDisplayName(true, false, false))
            .ReplaceName("RULER", king.GetDisplayName(true, false, false));
        var popup = ConfirmPopup.CreateInstance(
            ScreenManager.ConfirmPopupTemplate,
            this,
            activity.GetName(),
            DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(message, '|'),
            true,
            true);
        await popup.Show();
    }

    private async Task MoveKingdomCapital(VeyrandActivityMetadata activity)
    {
        VeyrandCounty county = null;
        // Closing the county menu leads back to the provinces, so a wrong province can be
        // corrected. Closing the province menu gives up the move.
        while (county == null)
        {
            var province = await PickProvince(activity);
            if (province == null)
            {
                return;
            }

            county = await Pick(province.Name, province.ListCounties.OrderBy(item => item.Name, StringComparer.CurrentCulture), item => item.Name);
        }

        var capital = GetWorld().GetKingdomCapital(Player.CurrentKingdomId);
        // Tested before TryLaunch, so picking the present capital launches nothing.
        if (county == capital)
        {
            Toast(GetString("activities_capital_already", county.Name));
            return;
        }

        // The province is looked up again from the county, because the land may have been lost
        // while the menus were open. TryLaunch is reached only if it is still ours.
        if (!IsStillOurs(GetWorld().GetProvinceWithCounty(county.Id)) || !TryLaunch(activity))
        {
            return;
        }

        // The old capital gives up its rank before the new one takes it, so that the kingdom
        // doesn't have two. A kingdom without a capital skips this step.
        capital?.DesignateAsCapital(false);
        county.DesignateAsCapital(true);
        Conclude(activity, text => text.ReplaceName("{COUNTY}", county.Name));
        VeyrandGameEngine.Instance.UnlockAchievement(CapitalAchievement);
    }

    private async Task ChangeKingdomReligion(VeyrandActivityMetadata activity)
    {
        // The kingdom's present faith is not offered, so every choice is a real change.
        var religion = await Pick(activity.GetName(), ListReligionsExcept(Kingdom.MainReligionId), item => item.GetName());
        if (religion != null && TryLaunch(activity))
        {
            VeyrandReligionEngine.Instance.KingdomChangesReligion(religion, Kingdom, Player);
            Conclude(activity, religion.FillInto);
        }
    }

    private async Task ChangePlayerNpcReligion(VeyrandActivityMetadata activity)
    {
        // Here the player's own faith is left out, which may differ from that of the kingdom.
        var religion = await Pick(activity.GetName(), ListReligionsExcept(Player.CurrentReligionId), item => item.GetName());
        if (religion != null && TryLaunch(activity))
        {
            Player.ConvertToReligion(religion.Id);
            Conclude(activity, religion.FillInto);
        }
    }

    private async Task SendReligiousPriests(VeyrandActivityMetadata activity)
    {
        var province = await PickProvince(activity);
        // The checks run from left to right: a closed menu ends it silently, a lost province with
        // a toast, and only then is the activity launched.
        if (province != null && IsStillOurs(province) && TryLaunch(activity))
        {
            var engine = VeyrandReligionEngine.Instance;
            engine.SpreadReligionInProvince(GetReligion(), Kingdom, province, engine.ReligionMetadatas.DukeSpreadPoints);
            Conclude(activity);
        }
    }

    private async Task MoveToAnotherKingdom(VeyrandActivityMetadata activity)
    {
        var kingdom = await Pick(activity.GetName(), ListOtherKingdoms(), item => item.Name);
        if (!IsStillAbroad(kingdom))
        {
            return;
        }

        // His heir is not the one who said yes.
        var player = Player;
        var changes = VeyrandCharacterEngine.Instance.DescribeMove(player, kingdom);
        // The question lists what the move would change for this very person. After the answer he
        // must still be the player, and the kingdom must still stand and be foreign, since both
        // may change while the popup is open.
        if (await Ask(activity, $"{GetQuestion(activity)}<br/><br/>{string.Join("<br/>", changes)}")
            && player == Player
            && IsStillAbroad(kingdom)
            && TryLaunch(activity))
        {
            VeyrandCharacterEngine.Instance.MigrateToNewKingdom(player, Kingdom, kingdom);
            Conclude(activity, text => text.Format(kingdom.Name));
        }
    }

    private void ImprovePlot(VeyrandActivityMetadata activity)
    {
        var plot = VeyrandPlotEngine.Instance.GetPlotStartedByNpc(Player);
        plot.AddPlotBonus(plot.PlotBonus + activity.BonusValue);
    }

    private void MakeKingdomEmpire() => VeyrandKingdomEngine.Instance.MakeKingdomAnEmpire(Kingdom);

    /// <summary>The king's answer comes as an event.</summary>
    private void AskToBecomeKingAdvisor()
    {
        var king = FindKing();
        var careers = VeyrandCareerEngine.Instance;
        var parameters = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = king };
        // Starts from the refusal and improves step by step: a good enough relationship turns it
        // into "not now", and a seat that the king grants turns it into acceptance.
        var answer = TriggerEvent.PlayerBeAdvisorToKingRefused;
        if (VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(Player, king, true).RelationshipLevel >= LevelToBeHeardByKing)
        {
            answer = TriggerEvent.PlayerBeAdvisorToKingNotNow;
            if (careers.KingConsidersAdvisorRequest(Player, king) is AdvisorType seat)
            {
                careers.BecomesAdvisorToKing(Player, king, seat);
                // Only the acceptance names a seat, so the other two answers go without this
                // entry. The first letter is made small to fit within a sentence.
                parameters["{JOB}"] = GetStringArray("advisor_types")[(int)seat].LcFirst();
                answer = TriggerEvent.PlayerBeAdvisorToKingAccepted;
            }
        }

        VeyrandGameEngine.Instance.TriggerEvent(answer, parameters, 0);
    }

    private void StartNpcDialogPromenade() => NavigateToScreen(NpcDialogScreen.GetScreenLink(), new NpcDialogArgs(FindCompanion().Id));

    /// <summary>The spouse, or now and then a grown child.</summary>
    private VeyrandNpc FindCompanion()
    {
        // A roll of 39 or less tries one child drawn by chance. If that child is dead or not of
        // age, no other is tried and the spouse comes along.
        var child = RandomExtension.RollD100() <= ChildWalksAlongPercent ? GetNpcById(Player.ListChildrenIds.Sample()) : null;
        return child is { IsDead: false, IsOfAge: true } ? child : Player.GetWeddedSpouse();
    }

    private Task<VeyrandProvince> PickProvince(VeyrandActivityMetadata activity) => Pick(
        activity.GetName(),
        GetWorld().GetProvincesInKingdom(Player.CurrentKingdomId).OrderBy(province => province.Name, StringComparer.CurrentCulture),
        province => province.Name);

    private bool IsStillOurs(VeyrandProvince province)
    {
        var isOurs = province?.AttachedKingdomId == Player.CurrentKingdomId;
        if (!isOurs)
        {
            ToastWithTranslation("activities_not_any_more");
        }

        return isOurs;
    }

    /// <summary>False without a word when none was picked. The picked one may have fallen meanwhile, or have taken the player's land.</summary>
    private bool IsStillAbroad(VeyrandKingdom kingdom)
    {
        var isAbroad = kingdom is { IsKingdomDead: false } && kingdom.Id != Player.CurrentKingdomId;
        if (kingdom != null && !isAbroad)
        {
            ToastWithTranslation("activities_not_any_more");
        }

        return isAbroad;
    }

    /// <summary>Lets the player choose one; null when he does not, or when there is nothing to choose from.</summary>
    private async Task<T> Pick<T>(string title, IEnumerable<T> items, Func<T, string> getName)
        where T : class
    {
        // The list is made once, so that the index from the menu points at the item the player
        // saw, even if the source would give another order later.
        var choices = items.ToList();
        if (choices.Count == 0)
        {
            ToastWithTranslation("activities_no_target");
            return null;
        }

        var index = await OpenOptionsMenu(title, choices.ConvertAll(item => getName(item)), false, false);
        // A negative index means that the menu was closed. Callers can't tell this from an empty
        // list, but for the latter the player has already seen a toast.
        return index < 0 ? null : choices[index];
    }

    private void Conclude(VeyrandActivityMetadata activity, Func<string, string> fill = null)
    {
        // An activity without a message gives an empty text, so that fill never receives null.
        var message = activity.GetStartSuccessMessage() ?? "";
        Toast(fill == null ? message : fill(message));
    }
}
