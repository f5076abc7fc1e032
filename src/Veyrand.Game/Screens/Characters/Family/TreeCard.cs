using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Somebody in a family tree: the face, the name and the years, the rank, the arms of who rules, and the mark of the heir.</summary>
public sealed class TreeCard : OrvantaComponent
{
    public const int Padding = 6;

    private const int MarkSize = 46;
    private const int DeadMarkSize = 34;
    private const int SmallestMark = 28;
    private const int HeirText = 22;
    private const int SmallestHeirText = 20;

    private Action onClick;

    public AvatarView Avatar;
    public Picture RankIcon;
    public KingdomBlazonView Blazon;
    public Panel HeirMark;
    public RichLabel HeirLabel;
    public RichLabel NameLabel;
    public RichLabel YearsLabel;

    private Button Button => (Button)Widget;

    public void SetZoom(TreeZoom zoom)
    {
        Widget.Width = zoom.PortraitSize + (2 * Padding);
        Avatar.Widget.Width = Avatar.Widget.Height = zoom.PortraitSize;
        Avatar.DeadIcon.Width = Avatar.DeadIcon.Height = Math.Max(SmallestMark, zoom.Of(DeadMarkSize));
        RankIcon.Width = RankIcon.Height = Math.Max(SmallestMark, zoom.Of(MarkSize));
        Blazon.Widget.Width = Blazon.Widget.Height = Math.Max(SmallestMark, zoom.Of(MarkSize));
        HeirLabel.FontSize = Math.Max(SmallestHeirText, zoom.Of(HeirText));
        foreach (var label in new[] { NameLabel, YearsLabel })
        {
            label.Visible = zoom.HasNames;
            label.Height = zoom.LabelHeight;
            label.MaxFontSize = Math.Max(22, zoom.Of(label == NameLabel ? 28 : 24));
            label.MinFontSize = 16;
        }
    }

    public void SetMember(FamilyMember member, bool isChosen, VeyrandNpc legator, Action onClick)
    {
        this.onClick = onClick;
        var person = member.Person;
        if (member.Npc != null)
        {
            Avatar.SetNpc(member.Npc);
        }
        else
        {
            Avatar.SetNpcHistory(member.Record);
        }

        Button.Look = isChosen ? "tree-card-on" : "tree-card";
        Button.Enabled = true;
        NameLabel.Text = RichText.Escape(person.FirstName);
        NameLabel.TextColor = person.IsDead ? "ink-soft" : "ink";
        YearsLabel.Text = member.GetYears(this);
        HeirMark.Visible = legator != null;
        ShowRank(person);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(person.KingdomId);
        Button.Tooltip =
            $"{RichText.Escape(person.GetDisplayName(kingdom)).Bold()}<br>{YearsLabel.Text}{(kingdom == null ? "" : ", " + RichText.Escape(kingdom.Name))}"
            + (legator == null ? "" : "<br>" + GetString("tree_heir_of", legator.GetDisplayName()));
    }

    /// <summary>A parent of whom nothing is known.</summary>
    public void SetUnknown()
    {
        onClick = null;
        Avatar.SetGenericAvatar();
        Button.Look = "tree-card";
        Button.Enabled = false;
        Button.Tooltip = GetString("tree_unknown_hint");
        NameLabel.Text = GetString("tree_unknown");
        NameLabel.TextColor = "ink-soft";
        YearsLabel.Text = "";
        RankIcon.Visible = false;
        Blazon.SetActive(false);
        HeirMark.Visible = false;
    }

    public void OnClick() => onClick?.Invoke();

    private void ShowRank(FamilyNpc person)
    {
        var job = person.HighestJob is { IsRuling: true } ruling ? ruling.Type : VeyrandNpcJob.JobType.None;
        RankIcon.Sprite = NpcPickerCell.GetRankSprite(job);
        RankIcon.Visible = RankIcon.Sprite != null;
        var kingdom = job == VeyrandNpcJob.JobType.King ? VeyrandGameEngine.Instance.World.GetKingdomById(person.KingdomId) : null;
        Blazon.SetActive(kingdom != null);
        if (kingdom != null)
        {
            Blazon.SetKingdom(kingdom);
        }
    }
}
