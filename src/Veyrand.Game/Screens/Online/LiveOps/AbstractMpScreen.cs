using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Step = Veyrand.Core.Online.MpLegendsContestData.MpLegendsContestStep;

namespace Veyrand.Game.Screens.Online;

/// <summary>The base of the screens of the live events: their rewards, and the player's letters.</summary>
public abstract class AbstractMpScreen : AbstractPlayerScreen
{
    private BackendInventoryItem pendingRewardItem;

    protected MpUserProfile mpUserProfile;

    protected static LiveOpsManager LiveOps => LiveOpsManager.Instance;

    protected static MpClanMetadatas ClanMetadatas => CatalogueShelf.Get<MpClanMetadatas>("clans");

    /// <summary>Pays one kind of a step's reward, and stores the profile.</summary>
    protected void ClaimMpReward(Step rewardStep)
    {
        if (rewardStep.GoldReward > 0)
        {
            GetPlayerNpc(canUseCache: false).ChangeGold(rewardStep.GoldReward, null);
        }
        else if (rewardStep.DiamondsReward > 0)
        {
            GetPlayerProfile().AddPremiumCurrency(rewardStep.DiamondsReward, "mp_legends_contest");
        }
        else if (rewardStep.ArtifactFragmentsReward > 0)
        {
            VeyrandArtefactsEngine.Instance.AddProgressToArtefactSearch(rewardStep.ArtifactFragmentsReward);
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
    }

    /// <summary>False when the reward could not be stored and waits to be claimed again.</summary>
    protected async Task<bool> OnRewardClaimed(Step step, MpLegendsContestUserData record, string eventName, Action saveClaim)
    {
        // The claim and what it pays reach the disk together or not at all; gold is part of the game.
        if (step.GoldReward > 0)
        {
            VeyrandGameEngine.Instance.SaveGame(isAutoSaveGame: false, Take);
            var save = VeyrandGameEngine.Instance.LastSave;
            await Task.WhenAny(save);
            if (!save.IsCompletedSuccessfully)
            {
                // Whoever leaves now leaves without the gold, so it stays to be claimed.
                record.LastClaimedRewardIndex--;
                GetPlayerNpc(canUseCache: false)?.ChangeGold(-step.GoldReward, null);
                return false;
            }

            Life.ThrowIfCancellationRequested();
        }
        else
        {
            using var batch = DataContainer.Instance.DataSaver.BeginBatch(isWholeGame: false);
            Take();
            DataSaver.ReportFailure(batch.Commit(), DataSaver.ChangeLost);
        }

        SendEvent(eventName);
        BackendService.Instance.SendEvent(eventName);
        MpRewardPopup.Open(this, MpRewardCell.GetReward(step).Sprite, step.GetLabel(this).FromHtmlComplete());
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        return true;

        void Take()
        {
            saveClaim();
            ClaimMpReward(step);
        }
    }

    /// <summary>Brings what was claimed and never arrived, and offers what the server keeps: an item, or else the diamonds of the profile.</summary>
    protected void LookForRemoteReward() => Run(async () =>
    {
        if (await RewardClaims.AskAgain() is > 0 and var diamonds)
        {
            TellOfDiamonds(diamonds);
        }

        LoadItemsFromBackend(item => pendingRewardItem = item, () =>
        {
            if (pendingRewardItem != null || mpUserProfile?.DiamondsToClaim > 0)
            {
                MpRewardPopup.Open(this, MpRewardCell.DiamondsRewardSprite, GetString("mp_reward_remote")).Taken = OnConsumeRemoteRewardClick;
            }
        });
    });

    protected async Task<bool> LoadMpInboxMessages()
    {
        if (await AskServer(IlvaneApi.GetInboxMessages()) is not { } messages)
        {
            OnNetworkError();
            return false;
        }

        messages.RemoveAll(message => message == null);
        LiveOps.OnInboxMessagesLoaded(messages);
        return true;
    }

    private void OnConsumeRemoteRewardClick()
    {
        if (pendingRewardItem != null)
        {
            ConsumeBackendItem(pendingRewardItem);
            pendingRewardItem = null;
            PlaySound(FxManager.AvailableSounds.SUCCESS);
        }
        else if (mpUserProfile?.DiamondsToClaim > 0)
        {
            Run(() => ClaimRemoteDiamonds(mpUserProfile));
        }
    }
}
