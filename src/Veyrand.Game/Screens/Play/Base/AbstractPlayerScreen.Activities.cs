using Veyrand.Core.Characters;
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
        if (GetRefusal(playerNpc, activityMetadata) is { } refusal)
        {
            Toast(refusal);
            completionCallback?.Invoke(false);
            return;
        }

        var hint = activityMetadata.GetFormattedConfirmMessage(playerNpc);
        hint = hintTransformerFunc == null ? hint : hintTransformerFunc(hint);
        if (!await DisplayConfirmPopup(activityMetadata.GetConfirmTitle(), hint, false, activityMetadata.ActivityConfirmPopupImage, true))
        {
            return;
        }

        var parameters = new Dictionary<string, object>();
        if (activityMetadata.ShouldUseProvinceSelector)
        {
            var provinces = GetWorld().GetProvincesInKingdom(playerNpc.CurrentKingdomId);
            var index = await OpenOptionsMenu(activityMetadata.GetName(), provinces.ConvertAll(province => province.Name), true, false);
            if (index < 0)
            {
                return;
            }

            parameters[ProvinceParameter] = provinces[index];
        }

        // Something else may have been paid, or somebody have died, while the questions stood open.
        var lateRefusal = playerNpc.IsDead || optionalTargetNpc is { IsDead: true }
            ? GetString("activities_not_any_more")
            : GetRefusal(playerNpc, activityMetadata);
        if (lateRefusal != null)
        {
            Toast(lateRefusal);
            completionCallback?.Invoke(false);
            return;
        }

        playerNpc.ChangeGold(-activityMetadata.GoldCost, null);
        playerNpc.AddSacredPoints(-activityMetadata.SacredPointsCost);
        Launch(activityMetadata, optionalTargetNpc, parameters, isFailure);
        var message = activityMetadata.GetStartSuccessMessage();
        if (activityMetadata.ShouldDisplaySuccessMessage && !string.IsNullOrEmpty(message))
        {
            Toast(message);
        }

        completionCallback?.Invoke(true);
    });

    /// <summary>Why the activity can't begin now; null when it can.</summary>
    protected string GetRefusal(VeyrandNpc playerNpc, VeyrandActivityMetadata activityMetadata)
    {
        if (Math.Max(0, playerNpc.Gold) < activityMetadata.GoldCost || Math.Max(0, playerNpc.SacredPoints) < activityMetadata.SacredPointsCost)
        {
            return GetString(activityMetadata.GoldCost < 1 ? "common_error_sacred" : "common_error_gold");
        }

        var director = VeyrandEventDirectorEngine.Instance;
        return director.CanPlayActivity(activityMetadata.Id, GetWorld())
            ? null
            : GetString("activities_cooldown", GetWorld().GetDateForDay(director.GetActivityCooldownEndDay(activityMetadata.Id)));
    }

    private void Launch(VeyrandActivityMetadata activityMetadata, VeyrandNpc target, Dictionary<string, object> parameters, bool? isFailure)
    {
        if (activityMetadata.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents)
        {
            VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(
                GetPlayerNpc(false), activityMetadata, GetWorld(), target, parameters, isForcedFailure: isFailure);
        }
        else
        {
            VeyrandEventDirectorEngine.Instance.OnActivityPlayed(activityMetadata, GetWorld().CurrenDayIndex);
        }
    }
}
