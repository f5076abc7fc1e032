/*
 * Lets the player plan talent points and commit them in one step. A click on a plus button raises
 * a count in spentAttributePoints only; the character and his progression stats stay as they were
 * until OnValidateClick. UpdateUi redraws the screen from the stored values plus those pending
 * counts, so a handler that changes a count calls it afterwards. OnNavigateTo must have found the
 * progression stats before the handlers can work, since they read them unchecked.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What the player's character has learned: his level, and the points that he may still give to his talents.</summary>
public sealed class NpcStatsProgressionScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Position i is also cast to AttributeType and picks the cell and the entry of talent_names,
    /// so all of these must keep one order.
    /// </summary>
    private static readonly string[] Icons = ["talent-economy", "talent-diplomacy", "talent-intrigue", "talent-war", "talent-learning"];

    private readonly int[] spentAttributePoints = new int[5];
    private VeyrandNpc playerNpc;
    private VeyrandNpcProgressionStats progressionStats;
    /// <summary>
    /// Set once and not lowered again, so a second click on validate while the screen closes cannot
    /// pay out twice.
    /// </summary>
    private bool hasDistributedPoints;

    public int MaxAttributeValue = 5;

    public ScreenHeader ToolbarTitle;
    public AvatarView Avatar;
    public RichLabel LevelLabel;
    public RichLabel XpLabel;
    public CorgiProgressBar XpBar;
    public NpcStatProgressionCell[] AttributeCells = [];
    public RichLabel PointsToDistributeLabel;
    public Button ResetButton;
    public Button ValidateButton;

    private int PointsSpent => spentAttributePoints.Sum();

    public static string GetScreenLink() => "npc/NpcStatsProgression";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the same character is kept, while his stats are fetched anew.
        playerNpc = fromBack ? playerNpc : GetPlayerNpc(false);
        progressionStats = VeyrandDynastySkillsEngine.Instance.GetNpcProgressionStats(playerNpc);
        ShowOrLeave(progressionStats != null, UpdateUi);
    }

    public void OnImproveStatClick(int attributeIndex)
    {
        if (CanImprove(attributeIndex))
        {
            spentAttributePoints[attributeIndex]++;
            UpdateUi();
            PlaySound(FxManager.AvailableSounds.PRIMARY_CLICK);
        }
    }

    public void OnResetClick()
    {
        Array.Clear(spentAttributePoints);
        UpdateUi();
    }

    public void OnValidateClick()
    {
        if (hasDistributedPoints || PointsSpent == 0 || PointsSpent > progressionStats.PointsToDistribute)
        {
            return;
        }

        hasDistributedPoints = true;
        // One charge for the sum, then one change per talent: 2 points in one and 1 in another
        // charge 3 and call ChangeAttribute twice.
        progressionStats.OnPointsSpent(PointsSpent);
        for (var i = 0; i < spentAttributePoints.Length; i++)
        {
            if (spentAttributePoints[i] > 0)
            {
                playerNpc.ChangeAttribute((VeyrandNpc.AttributeType)i, spentAttributePoints[i]);
            }
        }

        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Finish();
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < AttributeCells.Length; i++)
        {
            // A for loop shares one i among its lambdas; without this copy each button would pass
            // the final count as its index.
            var index = i;
            AttributeCells[i].Icon.Sprite = Icons[i];
            AttributeCells[i].PlusButton.Clicked += () => OnImproveStatClick(index);
        }
    }

    /// <summary>
    /// Pending points count against both limits: a talent at 3 with 2 pending is at 5, so it stops
    /// there even with points left.
    /// </summary>
    private bool CanImprove(int attribute) =>
        PointsSpent < progressionStats.PointsToDistribute && GetValue(attribute) + spentAttributePoints[attribute] < MaxAttributeValue;

    private int GetValue(int attribute) => (VeyrandNpc.AttributeType)attribute switch
    {
        VeyrandNpc.AttributeType.Economy => playerNpc.AttributeEconomy,
        VeyrandNpc.AttributeType.Diplomacy => playerNpc.AttributeDiplomacy,
        VeyrandNpc.AttributeType.Intrigue => playerNpc.AttributeIntrigue,
        VeyrandNpc.AttributeType.War => playerNpc.AttributeWar,
        _ => playerNpc.AttributeLearning,
    };

    private void UpdateUi()
    {
        ToolbarTitle.Title = GetString("npc_creator");
        Avatar.SetNpc(playerNpc);
        LevelLabel.Text = GetString("progress_level", playerNpc.GetDisplayName(), progressionStats.Level);
        var isAtTop = progressionStats.HasReachedMaxLevel();
        XpBar.SetActive(!isAtTop);
        XpBar.UpdateBar(
            progressionStats.Xp, progressionStats.GetXpRequiredForLevel(progressionStats.Level), progressionStats.GetXpRequiredForNextLevel(), false);
        // Xp is a running total: a next level at 300 with 240 earned leaves 60.
        XpLabel.Text = isAtTop
            ? GetString("progress_top")
            : GetString("progress_next", progressionStats.GetXpRequiredForNextLevel() - progressionStats.Xp);
        var names = GetStringArray("talent_names");
        for (var i = 0; i < AttributeCells.Length; i++)
        {
            AttributeCells[i].SetLabelAndValue(names[i], GetValue(i) + spentAttributePoints[i], spentAttributePoints[i], CanImprove(i));
        }

        // With 3 to give and 1 pending it reads 2; at 0 left the count still shows, as
        // progress_none depends on the total alone.
        var left = progressionStats.PointsToDistribute - PointsSpent;
        PointsToDistributeLabel.Text = progressionStats.PointsToDistribute > 0
            ? GetString("npc_creator_progress_points_distribute", left)
            : GetString("progress_none");
        ResetButton.Visible = ValidateButton.Visible = PointsSpent > 0;
    }
}
