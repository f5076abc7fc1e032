using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Knights apply for the post, one by one; then the player takes one of them, or the lance himself.</summary>
public sealed class TournamentCandidatesScreen : AbstractPlayerScreen
{
    private const int ListIsShown = -1;

    private int currentCandidateIndex;
    private List<VeyrandTournamentKnight> listCandidates;
    private RowList rows;

    public VerticalStackPanel DialogContent;
    public AvatarView DialogAvatarView;
    public RichLabel DialogCount;
    public RichLabel DialogCandidateName;
    public RichLabel DialogCandidateText;
    public TournamentSkillsView DialogSkills;
    public ScrollView ListContent;
    public Container Content;
    public UiTemplate CandidateCellTemplate;
    public AvatarView PlayerAvatarView;
    public Button OwnKnightButton;
    public Sprite ConfirmPopupSprite = new("events/tournament");

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    public static string GetScreenLink() => "Tournaments/TournamentCandidates";

    public override string GetScreenNameForAnalytics() => "";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ToastWithTranslation("tournaments_candidates_review");
            listCandidates = Engine.GetListKnightsForCandidacy();
            UpdateUi();
        }
    }

    public void OnDisplayNextCandidateClick()
    {
        currentCandidateIndex = currentCandidateIndex + 1 == listCandidates.Count ? ListIsShown : currentCandidateIndex + 1;
        UpdateUi();
    }

    public void OnPlayerWantsToBecomeKnightHimself() => Run(async () =>
    {
        if (SendChildAway())
        {
            return;
        }

        var player = GetPlayerNpc(false);
        if (await DisplayConfirmPopup(GetString("tournaments_candidates_diy"), GetString("tournaments_candidates_diy_hint"), false, ConfirmPopupSprite))
        {
            Engine.GenerateKnightFromNpc(player, true);
            ToastWithTranslation("tournaments_candidates_diy_success");
            GoToKnight("EVENT_KNIGHT_PLAYER");
        }
    });

    protected override void OnCreated() => rows = new RowList(this, Content);

    private void UpdateUi()
    {
        DialogContent.Visible = currentCandidateIndex != ListIsShown;
        ListContent.Visible = !DialogContent.Visible;
        if (DialogContent.Visible)
        {
            var knight = listCandidates[currentCandidateIndex];
            DialogAvatarView.SetNpc((VeyrandNpc)knight);
            DialogCount.Text = GetString("tournaments_candidates_count", currentCandidateIndex + 1, listCandidates.Count);
            DialogCandidateName.Text = knight.GetCompleteName();
            DialogSkills.SetKnight(knight);
            DialogCandidateText.Text = Engine.GetKnightCandidacyText(knight);
            return;
        }

        rows.Begin();
        foreach (var knight in listCandidates)
        {
            var cell = rows.Add<TournamentCandidateCell>(CandidateCellTemplate);
            cell.SetKnight(knight, Engine.GetKnightPrice(knight, GetPlayerNpc(false)));
            cell.CellButton.RemoveAllListeners();
            cell.CellButton.Clicked += () => OnKnightClick(knight);
        }

        rows.End();
        PlayerAvatarView.SetNpc(GetPlayerNpc(false));
        OwnKnightButton.Refusal = GetChildRefusal();
    }

    private void OnKnightClick(VeyrandTournamentKnight knight) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var price = Engine.GetKnightPrice(knight, player);
        if (!CanPay(price))
        {
            return;
        }

        var name = knight.GetCompleteName();
        if (!await DisplayConfirmPopup(GetString("tournaments_title"), GetString("tournaments_candidates_hire", name, price), false, ConfirmPopupSprite))
        {
            return;
        }

        Engine.PlayerHireKnight(knight, player);
        Toast(GetString("tournaments_candidates_success", name));
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.TournamentKnightHired,
            player,
            player.CurrentKingdomId,
            text => text.ReplaceName("{TARGET}", player.GetDisplayName()).Replace("{KNIGHT}", name));
        GoToKnight("EVENT_KNIGHT_HIRED");
    });

    private void GoToKnight(string eventName)
    {
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Finish(false);
        NavigateToScreen(TournamentKnightScreen.GetScreenLink());
        SendEvent(eventName);
    }
}
