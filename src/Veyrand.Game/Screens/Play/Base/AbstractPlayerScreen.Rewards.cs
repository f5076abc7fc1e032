using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>What online contests give.</content>
public abstract partial class AbstractPlayerScreen : ILiveOpsRewardConsumer
{
    public virtual void ConsumeReward(LiveOpsItemReward reward)
    {
        switch (reward.ItemId)
        {
            case "gold":
                GetPlayerNpc(false)?.ChangeGold(reward.Amount, null);
                break;
            case "diamonds":
                GetPlayerProfile().AddPremiumCurrency(reward.Amount, "liveops_reward");

                // The contest counts it as paid already: it must not be lost if the program ends now.
                DataContainer.Instance.SaveGlobalPlayerProfile();
                break;
        }
    }

    public virtual DateTime GetAccountCreationTime() => GetPlayerProfile().AccountCreationDate;

    /// <summary>Looks for a reward that waits on the server. Without a login, or when the line fails, nobody is called.</summary>
    public void LoadItemsFromBackend(Action<BackendInventoryItem> rewardCallback, Action operationEndCallback = null) =>
        Run(() => BackendService.Instance.LoadItemDefinitions(_ => Run(() => BackendService.Instance.LoadItems(items =>
        {
            Life.ThrowIfCancellationRequested();
            if (items.Find(item => item.ItemClass == BackendService.ITEM_CLASS_REWARD) is { } reward)
            {
                rewardCallback(reward);
            }

            operationEndCallback?.Invoke();
        }))));

    /// <summary>Turns a reward into diamonds. Once the server has taken it they are paid, even if the screen has gone meanwhile.</summary>
    public void ConsumeBackendItem(BackendInventoryItem itemToConsume)
    {
        if (itemToConsume?.ItemClass != BackendService.ITEM_CLASS_REWARD || BackendService.Instance.GetItemById(itemToConsume.ItemId) is not { } entry)
        {
            return;
        }

        // An item whose worth can't be read stays on the server.
        var amount = ReadDiamonds(entry.CustomData);
        if (amount < 1)
        {
            OnRewardError();
            return;
        }

        Run(async () =>
        {
            if (await RewardClaims.TakeItem(itemToConsume, amount))
            {
                TellOfDiamonds(amount);
            }
            else
            {
                OnRewardError();
            }
        });
    }

    public Task ClaimRemoteDiamonds(MpUserProfile mpUserProfile) => ClaimRemoteDiamonds(mpUserProfile, IlvaneApi.ClaimDiamonds);

    public void DisplayMpError(MpApiResponse response)
    {
        if (string.IsNullOrEmpty(response?.message))
        {
            OnNetworkError();
        }
        else
        {
            Toast(RichText.Escape(response.message));
        }
    }

    internal async Task ClaimRemoteDiamonds(MpUserProfile mpUserProfile, Func<string, Task<MpApiResponse>> ask)
    {
        MpApiResponse response = null;
        try
        {
            response = await RewardClaims.TakeDiamonds(ask);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The claim could not be stored, of which the player has been told. It is asked again at the next visit.
            return;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        if (response is not { success: true })
        {
            DisplayMpError(response);
        }
        else if (response.Points < 1)
        {
            OnRewardError();
        }
        else
        {
            mpUserProfile.ResetDiamondsToClaim();
            TellOfDiamonds(response.Points);
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
    }

    protected void TellOfDiamonds(int amount) => Toast(GetString("shop_reward_diamonds", amount));

    private static int ReadDiamonds(string json)
    {
        try
        {
            return JsonConverter.FromJson<BackendItemData>(json ?? "")?.diamonds ?? 0;
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            Logger.LogException(exception);
            return 0;
        }
    }

    private void OnRewardError() => ToastWithTranslation("shop_reward_error");
}
