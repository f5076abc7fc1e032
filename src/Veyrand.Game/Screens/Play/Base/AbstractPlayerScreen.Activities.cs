using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Game.Screens.Play;

/// <content>Starting what the player's character can do.</content>
public abstract partial class AbstractPlayerScreen
{
    private const string ProvinceParameter = "province";

    /// <summary>
    /// Checks cost and cooldown, asks, pays and begins. The callback hears true when the activity has begun and false when
    /// it was refused; a player who says no is not reported.
    /// </summary>
    public void StartActivity(
        VeyrandNpc playerNpc,
        VeyrandActivityMetadata activityMetadata,
        Action<bool> completionCallback,
        VeyrandNpc optionalTargetNpc = null,
        Func<string, string> hintTransformerFunc = null,
        bool? isFailure = null) => Run(async () =>
    {
        var launch = new ActivityLaunch(playerNpc, activityMetadata) { Target = optionalTargetNpc, Parameters = [], IsForcedFailure = isFailure };
        if (GetRefusal(launch) is { } refusal)
        {
            Toast(refusal);
            completionCallback?.Invoke(false);
            return;
        }

        var hint = WithGains(activityMetadata.GetFormattedConfirmMessage(playerNpc), activityMetadata);
        hint = hintTransformerFunc == null ? hint : hintTransformerFunc(hint);
        if (!await DisplayConfirmPopup(activityMetadata.GetConfirmTitle(), hint, false, activityMetadata.ActivityConfirmPopupImage, true))
        {
            return;
        }

        if (activityMetadata.ShouldUseProvinceSelector)
        {
            var provinces = GetWorld().GetProvincesInKingdom(playerNpc.CurrentKingdomId);
            var index = await OpenOptionsMenu(activityMetadata.GetName(), provinces.ConvertAll(province => province.Name), true, false);
            if (index < 0)
            {
                return;
            }

            launch.Parameters[ProvinceParameter] = provinces[index];
        }

        var hasStarted = TryLaunch(launch);
        if (hasStarted)
        {
            ToastStart(activityMetadata);
        }

        completionCallback?.Invoke(hasStarted);
    });

    /// <summary>Pays and begins, or tells why not: something else may have been paid, or somebody have died, while a question stood open.</summary>
    protected bool TryLaunch(ActivityLaunch launch)
    {
        var hasStarted = launch.TryStart();
        Toast(hasStarted ? null : GetRefusal(launch));
        return hasStarted;
    }

    protected void ToastStart(VeyrandActivityMetadata activity) => Toast(activity.ShouldDisplaySuccessMessage ? activity.GetStartSuccessMessage() : null);

    /// <summary>What can be had on credit is not taken without being told so; empty when the purse is full enough.</summary>
    protected string WarnOfDebt(int price)
    {
        var debt = price - GetPlayerNpc(false).Gold;
        return debt > 0 ? $"<br><br><color=bad>{GetString("purchase_debt", debt)}</color>" : "";
    }

    /// <summary>Whoever can't pay learns how much he must save.</summary>
    internal string TellPrice(int price) => GetString("common_error_price", price, GetPlayerNpc(false).Gold).FromHtmlComplete();

    /// <summary>Whether the player's purse holds the price; when it doesn't, he is told both.</summary>
    protected bool CanPay(int price)
    {
        var isRichEnough = price <= 0 || GetPlayerNpc(false).Gold >= price;
        Toast(isRichEnough ? null : TellPrice(price));
        return isRichEnough;
    }

    /// <summary>A question about an activity, with what may come of it.</summary>
    protected string WithGains(string question, VeyrandActivityMetadata activity)
    {
        var journey = new ActivityLaunch(GetPlayerNpc(false), activity).InterruptsJourney ? $"<br/>{GetString("activities_on_the_road")}" : "";
        var gains = activity.Gains.Count == 0 ? "" : $"<br/>{GetString("activities_may_bring", activity.GetGainsLabel(this)).Bold()}";
        return question + journey + gains;
    }

    /// <summary>Why the activity can't begin now, whatever it costs; null when it can.</summary>
    protected string GetHindrance(ActivityLaunch launch) =>
        launch.FindRefusal() is ActivityRefusal.Gold or ActivityRefusal.SacredPoints ? null : GetRefusal(launch);

    /// <summary>Why the activity can't begin now; null when it can.</summary>
    protected string GetRefusal(ActivityLaunch launch) => DescribeRefusal(launch.FindRefusal(), launch);

    /// <summary>A reason that has no words of its own still says that it is one.</summary>
    internal string DescribeRefusal(ActivityRefusal refusal, ActivityLaunch launch) => refusal switch
    {
        ActivityRefusal.None => null,
        ActivityRefusal.SomebodyDied => GetString("activities_not_any_more"),
        ActivityRefusal.Technology =>
            GetString("activities_locked_tech", VeyrandTechEngine.Instance.GetTechnologyBySubtype(launch.Activity.LockTechnologySubtype)?.GetName()),
        ActivityRefusal.NobodyToMeet => GetString(launch.Activity.RequiresTargetToBeSubject ? "activities_no_guests" : "activities_no_target"),
        ActivityRefusal.Cooldown => GetString("activities_cooldown", GetWorld().GetDateForDay(launch.CooldownEndDay)),
        ActivityRefusal.Gold => TellPrice(launch.GoldCost),
        ActivityRefusal.SacredPoints => GetString("common_error_sacred"),
        _ => GetString("activities_forbidden"),
    };
}
