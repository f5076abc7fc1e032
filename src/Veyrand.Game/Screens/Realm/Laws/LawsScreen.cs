using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The laws of the player's kingdom. A king proposes a change; his lords vote on it in the weeks that follow.</summary>
public sealed partial class LawsScreen : AbstractPlayerScreen
{
    private VeyrandKingdom kingdom;

    public ScrollView ScrollRect;
    public Widget LawInProgressCard;
    public RichLabel NewLawInProgressLabel;
    public RichLabel LawInProgressVotesLabel;
    public RichLabel NextChangeLabel;
    public Widget ElectionsCard;
    public RichLabel ElectionsLabel;
    public LawCell AuthorityLawCell;
    public LawCell TaxesLawCell;
    public LawCell InheritanceLawCell;
    public LawCell ReplacementAdvisorLawCell;
    public LawCell ForeignMarriageLawCell;
    public LawCell DuelsLawCell;
    public LawCell DukeProposeLawCell;
    public LawCell CastlesUpkeepCell;
    public LawCell MonumentsConstructionCell;

    private LawCell[] ListLawCells =>
    [
        AuthorityLawCell, TaxesLawCell, InheritanceLawCell, ReplacementAdvisorLawCell, ForeignMarriageLawCell,
        DuelsLawCell, DukeProposeLawCell, CastlesUpkeepCell, MonumentsConstructionCell,
    ];

    public static string GetScreenLink() => "Kingdom/Laws";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            kingdom = GetKingdomById(GetPlayerNpc(false).CurrentKingdomId);
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.LAW);
        }

        ShowOrLeave(kingdom != null, UpdateUi);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnOpponentsToLawClick()
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        var isBadLaw = kingdom.ProposedLawDukesProposeLaws == VeyrandKingdom.LawGenericChoices.Forbidden;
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

    protected override void OnCreated() => ElectionsLabel.GetComponent<LinkableText>().ParentScreen = this;

    private void ShowPeople(string titleKey, List<VeyrandNpc> people, NpcPickerScreen.NpcPickerConfig config) =>
        NavigateToScreen(NpcPickerScreen.GetScreenLink(), new NpcPickerArgs(GetString(titleKey), people, config, false, -1));

    private void UpdateUi()
    {
        if (kingdom == null)
        {
            return;
        }

        AuthorityLawCell.SetLaw(
            GetString("laws_authority"),
            GetStringArray("laws_authority_levels"),
            (int)kingdom.Authority,
            OnAuthorityClick,
            index => GetOptionHint(AuthorityTechnologies, index));
        TaxesLawCell.SetLaw(
            GetString("laws_taxes"), GetStringArray("tax_levels"), (int)kingdom.KingdomTaxLevel, OnTaxClick, index => GetOptionHint(TaxTechnologies, index));
        InheritanceLawCell.SetLaw(
            GetString("laws_inheritance"),
            GetStringArray("laws_inheritance_levels"),
            (int)kingdom.KingdomInheritanceRule,
            OnInheritanceClick,
            index => GetOptionHint(InheritanceTechnologies, index, "laws_inheritance_hints"));
        var choices = GetStringArray("laws_generic_choices");
        ReplacementAdvisorLawCell.SetLaw(GetString("laws_replace_advisor"), choices, (int)kingdom.KingdomLawReplacementAdvisor, OnLawReplaceAdvisorClick);
        ForeignMarriageLawCell.SetLaw(GetString("laws_foreign_marriage"), choices, (int)kingdom.KingdomLawForeignMarriage, OnLawForeignMarriageClick);
        DuelsLawCell.SetLaw(GetString("laws_duels"), GetStringArray("laws_duels_levels"), (int)kingdom.KingdomLawDuels, OnLawDuelsClick);
        DukeProposeLawCell.SetLaw(GetString("laws_duke_propose_laws"), choices, (int)kingdom.KingdomLawDukesProposeLaws, OnDukesProposeLawClick);
        CastlesUpkeepCell.SetLaw(
            GetString("laws_castles_upkeep"), GetStringArray("laws_castles_upkeep"), (int)kingdom.LawCastleUpkeepByKing, OnCastlesUpkeepLawClick);
        MonumentsConstructionCell.SetLaw(
            GetString("laws_monuments_building"), choices, (int)kingdom.GetLaws().LawAllowsMonumentsForAll, OnMonumentsConstructionClick);
        CastlesUpkeepCell.SetActive(kingdom.CurrentEra > 0);
        MonumentsConstructionCell.SetActive(
            VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), Subtype.EconomyMonumentsUncommon));
        ShowVote();
        ShowElection();
    }

    private void ShowVote()
    {
        LawInProgressCard.Visible = kingdom.IsProposingNewLaw();
        var canPropose = kingdom.CanEnactNewLaw(GetWorld().CurrenDayIndex);
        NextChangeLabel.Text = GetPlayerNpc(false).GetHighestJob()?.Type != VeyrandNpcJob.JobType.King ? GetString("laws_hint_subject")
            : canPropose ? GetString("laws_hint")
            : GetString("laws_change_error_date", GetWorld().GetDateForDay(kingdom.DayForNextLawChange));
        NextChangeLabel.Visible = !LawInProgressCard.Visible;
        if (!LawInProgressCard.Visible)
        {
            return;
        }

        foreach (var cell in ListLawCells)
        {
            cell.DisableButtons();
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

    private (string Hint, bool IsLocked) GetOptionHint(Subtype?[] technologies, int index, string hintsKey = null)
    {
        var hint = hintsKey == null ? null : GetStringArray(hintsKey).ElementAtOrDefault(index);
        return GetMissingTechnology(technologies, index) is { } missing
            ? (string.Join("<br>", new[] { hint, GetString("common_error_tech", missing.GetName()) }.Where(line => line != null)), true)
            : (hint, false);
    }

    private VeyrandTechnology GetMissingTechnology(Subtype?[] technologies, int index)
    {
        var tech = VeyrandTechEngine.Instance;
        return technologies.ElementAtOrDefault(index) is { } subtype && !tech.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype)
            ? tech.GetTechnologyBySubtype(subtype)
            : null;
    }
}
