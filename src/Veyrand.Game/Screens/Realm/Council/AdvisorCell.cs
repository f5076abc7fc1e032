using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A seat on the council, with whoever sits in it.</summary>
public sealed class AdvisorCell : OrvantaComponent
{
    private static readonly string[] SeatSprites =
        ["talent-economy", "talent-learning", "talent-diplomacy", "talent-war", "talent-intrigue", "faith", "orders"];

    public Button CellButton;
    public Picture AdvisorTypeImage;
    public AvatarView AdvisorAvatarView;
    public Button AdvisorAvatarButton;
    public RichLabel AdvisorNameLabel;
    public RichLabel AdvisorSubTitleLabel;
    public RichLabel DutyLabel;
    public Figure AdvisorBonus;
    public RelationshipCard RelationshipCard;
    public Button MissionButton;
    public TutorialCursor EmptySeatCursor;

    [SetByCode]
    public LinkableText AdvisorNameLink;

    public void SetAdvisor(AdvisorType advisorType, VeyrandNpc advisor, VeyrandNpcRelationship relationship, bool isMissionAvailable)
    {
        AdvisorTypeImage.Sprite = SeatSprites[(int)advisorType];
        AdvisorSubTitleLabel.Text = GetStringArray("advisor_types")[(int)advisorType];
        DutyLabel.Text = GetStringArray("advisor_duties")[(int)advisorType];
        AdvisorNameLabel.Text = advisor == null ? GetString("advisors_select") : advisor.GetDisplayName(true);
        AdvisorNameLabel.TextColor = advisor == null ? "accent" : "ink";
        RelationshipCard.SetActive(advisor != null);
        AdvisorBonus.Visible = advisor != null;
        MissionButton.Visible = isMissionAvailable && advisor != null;
        EmptySeatCursor.SetActive(advisor == null);
        if (advisor == null)
        {
            AdvisorAvatarView.SetGenericAvatar();
            return;
        }

        AdvisorAvatarView.SetNpc(advisor);
        RelationshipCard.SetRelationship(relationship);
        AdvisorBonus.Sprite = GetTalentSprite(advisorType);
        AdvisorBonus.Text = GetTalent(advisor, advisorType).ToString(CultureInfo.CurrentCulture);
    }

    /// <summary>Each faith has its own name for the priest at the king's side, and its own rules for who names him.</summary>
    public void SetReligionData(VeyrandNpc advisor, VeyrandReligionMetadata religionMetadata)
    {
        var title = religionMetadata.KingJobNameText.GetText();
        if (advisor != null)
        {
            AdvisorNameLabel.Text = $"{title} {RichText.Escape(advisor.FirstName)}";
        }
        else if (!religionMetadata.CanRulerNamePriests)
        {
            AdvisorNameLabel.Text = GetString("religion_advisor_pick_forbidden_hint", religionMetadata.ReligionLeaderNameText.GetText(), title);
            AdvisorNameLabel.TextColor = "ink-soft";
            EmptySeatCursor.SetActive(false);
        }

        AdvisorSubTitleLabel.Text = title;
    }

    protected override void OnCreated() => AdvisorNameLink = AdvisorNameLabel.GetComponent<LinkableText>();

    private static int GetTalent(VeyrandNpc npc, AdvisorType type) => type switch
    {
        AdvisorType.Economy => npc.AttributeEconomy,
        AdvisorType.Diplomacy => npc.AttributeDiplomacy,
        AdvisorType.Intrigue => npc.AttributeIntrigue,
        AdvisorType.Military or AdvisorType.RoyalCaptain => npc.AttributeWar,
        _ => npc.AttributeLearning,
    };

    private static string GetTalentSprite(AdvisorType type) => type switch
    {
        AdvisorType.Religious => "talent-learning",
        AdvisorType.RoyalCaptain => "talent-war",
        _ => SeatSprites[(int)type],
    };
}
