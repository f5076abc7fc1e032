using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Who lends money to the kingdom, and on what terms.</summary>
public sealed class LoansScreen : AbstractPlayerScreen
{
    private RowList cells;

    public Container Content;
    public UiTemplate LoanCellTemplate;

    /// <summary>Looked up each time: the player may move while the page is open.</summary>
    private VeyrandKingdom Kingdom => GetKingdomToShow(null);

    private static VeyrandEconomyMetadatas Lenders => VeyrandEconomicEngine.Instance.EconomyMetadatas;

    public static string GetScreenLink() => "Kingdom/Loans";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    protected override void OnCreated() => cells = new RowList(this, Content);

    private void UpdateUi()
    {
        cells.Begin();
        Lenders.ListLoanMetadatas.FindAll(loan => IsOffered(loan) || Kingdom.HasTakenLoan(loan)).ForEach(AddLoanCell);
        cells.End();
    }

    private bool IsOffered(VeyrandLoanMetadata loan) => Lenders.GetListAvailableLoans(Kingdom).Contains(loan);

    private void AddLoanCell(VeyrandLoanMetadata loanMetadata)
    {
        var cell = cells.Add<LoanCell>(LoanCellTemplate);
        cell.SetLoan(loanMetadata, Kingdom.GetLoanByMetaId(loanMetadata));
        cell.CellButton.Refusal = !Kingdom.HasTakenLoan(loanMetadata) && GetRefusal(loanMetadata) is { } refusal ? GetString(refusal) : null;
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnLoanClick(loanMetadata);
    }

    private void OnLoanClick(VeyrandLoanMetadata loanMetadata) => Run(async () =>
    {
        var isDone = Kingdom.HasTakenLoan(loanMetadata) ? await Repay(loanMetadata) : await Take(loanMetadata);
        if (isDone)
        {
            ToastWithTranslation("loan_take_success");
            PlaySound(FxManager.AvailableSounds.ECONOMY);
        }

        UpdateUi();
    });

    private async Task<bool> Repay(VeyrandLoanMetadata loanMetadata)
    {
        var price = Kingdom.GetLoanByMetaId(loanMetadata).GetPriceToRepayInAdvance();
        if (!await DisplayConfirmPopup(loanMetadata.GetName(), GetString("loan_repay", price)) || Kingdom.GetLoanByMetaId(loanMetadata) is not { } loan)
        {
            return false;
        }

        // Weeks may have passed and been paid since the question was asked.
        var player = GetPlayerNpc(false);
        if (!CanPay(loan.GetPriceToRepayInAdvance()))
        {
            return false;
        }

        Kingdom.CloseLoan(loan, player);
        return true;
    }

    private async Task<bool> Take(VeyrandLoanMetadata loanMetadata)
    {
        if (IsRefused(loanMetadata))
        {
            return false;
        }

        var question = GetString("loan_take_confirm", loanMetadata.Principal, loanMetadata.GetWeeklyPayment(), loanMetadata.DurationInWeeks);
        if (!await DisplayConfirmPopup(loanMetadata.GetName(), question) || Kingdom.HasTakenLoan(loanMetadata) || IsRefused(loanMetadata))
        {
            return false;
        }

        Kingdom.TakeLoan(loanMetadata, GetPlayerNpc(false));
        return true;
    }

    /// <summary>In wartime most lenders shut their doors, and the others only see dukes and kings.</summary>
    private string GetRefusal(VeyrandLoanMetadata loanMetadata)
    {
        var player = GetPlayerNpc(false);
        return !IsOffered(loanMetadata) ? "activities_not_any_more"
            : !VeyrandZizedEngine.Instance.IsNpcAtWar(player) ? null
            : !loanMetadata.IsAllowedDuringWars ? "loan_take_error_war"
            : player.GetHighestJob() is not { Type: >= JobType.Duke } ? "loan_take_error_war_count"
            : null;
    }

    private bool IsRefused(VeyrandLoanMetadata loanMetadata)
    {
        var refusal = GetRefusal(loanMetadata);
        if (refusal != null)
        {
            ToastWithTranslation(refusal);
        }

        return refusal != null;
    }
}
