/*
 * Shows one character as a row in a list and reports a click on it. SetNpc does the work: the
 * config it gets decides which secondary text, talents, price and relationship card are visible,
 * and the character and callback are kept for OnClick. A row must therefore be given its character
 * before it can be clicked. The static rank helpers need no row and also serve the character sheet
 * for its name line.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Config = Veyrand.Game.Screens.Characters.NpcPickerScreen.NpcPickerConfig;

namespace Veyrand.Game.Screens.Characters;

/// <summary>One character of a list: portrait, name, and whatever the list is about.</summary>
public sealed class NpcPickerCell : OrvantaComponent
{
    /// <summary>
    /// Both odds in the caravan text are worked out for this level, so candidates are compared on
    /// equal terms.
    /// </summary>
    private const int FirstCaravanLevel = 1;

    private VeyrandNpc npc;
    private Action<VeyrandNpc> onClick;

    public AvatarView AvatarView;
    public RichLabel NpcNameLabel;
    public RichLabel NpcSecondaryInfo;
    public RelationshipCard RelationshipCard;
    public Picture ReligionIcon;
    public TalentsView AttributesContainer;
    public Myra.Graphics2D.UI.HorizontalStackPanel PriceCard;
    public RichLabel PriceLabel;
    /// <summary>
    /// Read only while SetNpc runs, so it has to be set before that call; a later change waits for
    /// the next one.
    /// </summary>
    public bool ShouldDisplayReligionIcon;

    /// <summary>The sign of what somebody rules; null for who rules nothing.</summary>
    public static string GetRankSprite(VeyrandNpc npc) => GetRankSprite(npc.GetHighestRulingJob()?.Type ?? VeyrandNpcJob.JobType.None);

    /// <summary>
    /// Null for other types, which makes GetRankedName return the bare name.
    /// </summary>
    public static string GetRankSprite(VeyrandNpcJob.JobType type) => type switch
    {
        VeyrandNpcJob.JobType.King => "rank-king",
        VeyrandNpcJob.JobType.Duke => "rank-duke",
        VeyrandNpcJob.JobType.Count => "rank-count",
        _ => null,
    };

    /// <summary>The name with the sign before it.</summary>
    public static string GetRankedName(VeyrandNpc npc) =>
        GetRankSprite(npc) is { } sprite ? $"<sprite name=\"{sprite}\"> {npc.GetDisplayName()}" : npc.GetDisplayName();

    /// <summary>
    /// Sets visibility both ways on each call, so a row used again for another character or config
    /// keeps nothing from the last one.
    /// </summary>
    public void SetNpc(VeyrandNpc npc, Config cellConfig, VeyrandNpcRelationship relationship, VeyrandNpc relationshipNpc, Action<VeyrandNpc> onClick)
    {
        (this.npc, this.onClick) = (npc, onClick);
        AvatarView.SetNpc(npc);
        NpcNameLabel.Text = GetRankedName(npc);
        NpcSecondaryInfo.Text = GetSecondaryInfo(cellConfig, relationship, relationshipNpc);
        // Stats and StatsWithPrice give an empty text, which hides the label.
        NpcSecondaryInfo.Visible = NpcSecondaryInfo.Text.Length > 0;
        AttributesContainer.SetActive(cellConfig is Config.Stats or Config.StatsWithPrice);
        AttributesContainer.SetOwnAttributes(npc);
        PriceCard.Visible = cellConfig is Config.StatsWithPrice or Config.TradeCaravanMasterStats;
        // Caravan masters cost their hiring price, all others their general price. It is worked
        // out even when the card is hidden.
        var price = cellConfig == Config.TradeCaravanMasterStats ? VeyrandTradeCaravanEngine.GetMerchantHiringPrice(npc) : npc.GetPrice();
        PriceLabel.Text = $"{price:N0}";
        // No card for the person the list is measured against, as he has no relationship with
        // himself. RelationshipWith hides it too, since its secondary text already gives the
        // level.
        RelationshipCard.SetActive(
            npc != relationshipNpc && cellConfig is not (Config.StatsWithPrice or Config.RelationshipWith or Config.TradeCaravanMasterStats));
        RelationshipCard.SetRelationship(relationship);
        ShowReligion();
    }

    /// <summary>
    /// Needs the callback from SetNpc; calling it earlier would fail on null.
    /// </summary>
    public void OnClick() => onClick(npc);

    private void ShowReligion()
    {
        // Null when the list doesn't want the icon, when the character has no religion, or when
        // its id isn't found. Each of these hides the icon below.
        var religion = ShouldDisplayReligionIcon && npc.HasReligion
            ? VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(npc.CurrentReligionId)
            : null;
        ReligionIcon.Visible = religion != null;
        ReligionIcon.Sprite = UiResources.Art.Has(religion?.Icon?.Name) ? religion.Icon.Name : "faith";
    }

    /// <summary>
    /// The one line under the name. A missing relationship counts as level 0, matchmaking and age
    /// lists add a single title to the age, and a config without its own case shows the age alone,
    /// so a new config works here before it gets its own text.
    /// </summary>
    private string GetSecondaryInfo(Config cellConfig, VeyrandNpcRelationship relationship, VeyrandNpc relationshipNpc) => cellConfig switch
    {
        Config.AttributeEconomy => GetString("npc_picker_skills_economy", npc.AttributeEconomy),
        Config.AttributeDiplomacy => GetString("npc_picker_skills_diplomacy", npc.AttributeDiplomacy),
        Config.AttributeIntrigue => GetString("npc_picker_skills_plot", npc.AttributeIntrigue),
        Config.AttributeWar => GetString("npc_picker_skills_war", npc.AttributeWar),
        Config.AttributeLearning => GetString("npc_picker_skills_learning", npc.AttributeLearning),
        Config.Matchmaking or Config.Age => GetString("npc_picker_age_and_title", npc.Age, npc.GetJobLabels(VeyrandGameEngine.Instance.World, 1, false)),
        Config.Stats or Config.StatsWithPrice => "",
        Config.NumberOfTitles => GetString("npc_picker_ruling_titles", npc.GetListRulingJobs().Count),
        Config.RelationshipWith => GetString("npc_picker_relationship_with", relationshipNpc?.GetDisplayName(), relationship?.RelationshipLevel ?? 0),
        Config.TradeCaravanMasterStats => GetString(
            "trade_caravan_master_attributes_picker",
            npc.Age,
            VeyrandTradeEngine.Instance.GetMerchantCriticalSuccessProbability(npc, FirstCaravanLevel),
            VeyrandTradeEngine.Instance.GetMerchantCriticalFailureProbability(npc, FirstCaravanLevel)),
        _ => GetString("npc_picker_age", npc.Age),
    };
}
