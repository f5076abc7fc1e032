using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Somebody who could be married: age, birth, temper, and whether the answer would be yes.</summary>
public sealed class MatchCell : OrvantaComponent
{
    private Match match;
    private Action<Match> onClick;

    public AvatarView Avatar;
    public RichLabel NameLabel;
    public RichLabel BirthLabel;
    public RichLabel AnswerLabel;
    public RelationshipCard Opinion;
    public HorizontalStackPanel Traits;
    public KingdomBlazonView Blazon;

    /// <summary>Whose child somebody is, when a parent rules; else what the titles say.</summary>
    public static string GetBirth(IStringProvider texts, VeyrandNpc npc) => Match.GetRulingParent(npc) is { } parent && !npc.IsRuling()
        ? texts.GetString(npc.IsFemale() ? "match_daughter_of" : "match_son_of", parent.GetDisplayName())
        : npc.GetJobLabels(VeyrandGameEngine.Instance.World, 1, false);

    public void SetMatch(Match match, bool isChosen, Action<Match> onClick)
    {
        (this.match, this.onClick) = (match, onClick);
        var npc = match.Suitor;
        Avatar.SetNpc(npc);
        NameLabel.Text = GetString("match_name_and_age", NpcPickerCell.GetRankedName(npc), npc.Age);
        BirthLabel.Text = GetBirth(this, npc);
        AnswerLabel.Text = GetAnswer();
        AnswerLabel.TextColor = match.IsWelcome ? "good" : "bad";
        ((Button)Widget).Look = isChosen ? "person-row-on" : "person-row";
        Opinion.SetRelationship(VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(match.Own, match.Partner, false));
        ShowTraits(npc);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(npc.CurrentKingdomId);
        Blazon.SetActive(kingdom != null);
        if (kingdom != null)
        {
            Blazon.SetKingdom(kingdom);
            Blazon.Widget.Tooltip = RichText.Escape(kingdom.Name);
        }
    }

    public void OnClick() => onClick(match);

    protected override void OnCreated() => Opinion.Widget.Tooltip = GetString("match_opinion");

    private string GetAnswer()
    {
        if (match.IsWelcome)
        {
            return match.GetAlly() is { } ally ? GetString("match_answer_ally", ally.GetDisplayName()) : GetStringArray("match_answers")[0];
        }

        return GetStringArray("match_answers")[(int)match.Verdict]
            + (match.Obstacle is { } obstacle ? GetString("match_obstacle_short", obstacle.Level, obstacle.Wanted) : "");
    }

    private void ShowTraits(VeyrandNpc npc)
    {
        var rows = new RowList(this, Traits);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(npc))
        {
            rows.Add<TraitMark>(new UiTemplate("Characters/Family/TraitMark")).SetTrait(trait);
        }

        rows.End();
    }
}
