using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The laws of the player's kingdom. A king proposes a change; his lords vote on it in the weeks that follow.</summary>
public sealed partial class LawsScreen : AbstractPlayerScreen
{
    private VeyrandKingdom kingdom;
    private RowList cells;

    public ScrollView ScrollRect;
    public Widget LawInProgressCard;
    public RichLabel NewLawInProgressLabel;
    public RichLabel LawInProgressVotesLabel;
    public RichLabel NextChangeLabel;
    public Widget ElectionsCard;
    public RichLabel ElectionsLabel;
    public Container Laws;
    public UiTemplate LawCellTemplate;

    public static string GetScreenLink() => "Kingdom/Laws";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.LAW);
        }

        ShowOrLeave(GetKingdomToShow(null) != null, UpdateUi);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnOpponentsToLawClick()
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        var isBadLaw = kingdom.IsProposingBadLaw();
        var opponents = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(kingdom.Id)
            .Where(npc => !kingdom.IsNpcVotingForNewLaw(king, npc, isBadLaw))
            .OrderByDescending(npc => npc.GetHighestJob().Type)
            .ToList();
        ShowPeople("laws_change_opponents", opponents, NpcPickerScreen.NpcPickerConfig.Age);
    }

    public void OnElectionVotesClick()
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        ShowPeople(
            "laws_elections",
            VeyrandDiplomazuRevoru.Instance.GetListCandidatesToNewKingElection(kingdom, king),
            NpcPickerScreen.NpcPickerConfig.RelationshipWith);
    }

    protected override void OnCreated()
    {
        cells = new RowList(this, Laws);
        ElectionsLabel.GetComponent<LinkableText>().ParentScreen = this;
    }

    private void ShowPeople(string titleKey, List<VeyrandNpc> people, NpcPickerScreen.NpcPickerConfig config) =>
        NavigateToScreen(NpcPickerScreen.GetScreenLink(), new NpcPickerArgs(GetString(titleKey), people, config, false, -1));

    private void UpdateUi()
    {
        kingdom = GetKingdomToShow(null);
        if (kingdom == null)
        {
            return;
        }

        cells.Begin();
        foreach (var law in KingdomLaw.All.Where(law => law.IsKnownIn(kingdom)))
        {
            var cell = cells.Add<LawCell>(LawCellTemplate);
            cell.Sprite = law.Icon;
            cell.HintKey = law.HintKey;
            cell.SetLaw(
                GetString(law.TitleKey),
                GetStringArray(law.OptionsKey),
                law.GetOption(kingdom),
                option => Propose(law, option),
                option => GetOptionHint(law, option));
            cell.ShowRefusal(TellRefusal());
            if (kingdom.IsProposingNewLaw())
            {
                cell.DisableButtons();
            }
        }

        cells.End();
        ShowVote();
        ShowElection();
    }

    private void ShowVote()
    {
        LawInProgressCard.Visible = kingdom.IsProposingNewLaw();
        NextChangeLabel.Text = kingdom.GetLawRefusal(GetPlayerNpc(false), GetWorld().CurrenDayIndex) switch
        {
            LawRefusal.OnlyTheKing => GetString("laws_hint_subject"),
            LawRefusal.TooSoon => GetNextChangeText(),
            _ => GetString("laws_hint"),
        };
        NextChangeLabel.Visible = !LawInProgressCard.Visible;
        if (!LawInProgressCard.Visible)
        {
            return;
        }

        if (kingdom.GetCurrentProposedLawLabel(this) is { Length: > 0 } label)
        {
            NewLawInProgressLabel.Text = label;
        }

        LawInProgressVotesLabel.Text = kingdom.LastLawTotalVotes < 1
            ? GetString("laws_change_voting_upcoming")
            : GetString("laws_change_voting_results", kingdom.LastLawTotalVotesInFavor, kingdom.LastLawTotalVotesAgainst);
    }

    private void ShowElection()
    {
        var favourite = kingdom.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.Vote
            ? VeyrandDiplomazuRevoru.Instance.GetKingdomNextKingInElection(kingdom, VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id))
            : null;
        ElectionsCard.Visible = favourite != null;
        ElectionsLabel.Text = favourite == null ? "" : GetString("laws_elections_results", favourite.GetDisplayName(true));
    }

    private (string Hint, bool IsLocked) GetOptionHint(KingdomLaw law, int option)
    {
        var hint = law.OptionHintsKey == null ? null : GetStringArray(law.OptionHintsKey).ElementAtOrDefault(option);
        return law.IsUnderstoodIn(kingdom, option)
            ? (hint, false)
            : (string.Join("<br>", new[] { hint, GetString("common_error_tech", GetRequiredTechnologyName(law, option)) }.Where(line => line != null)), true);
    }
}
