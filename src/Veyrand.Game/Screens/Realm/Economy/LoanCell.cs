using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A moneylender's offer, or a loan that is being paid back.</summary>
public sealed class LoanCell : OrvantaComponent
{
    public Button CellButton;
    public Picture LoanIcon;
    public RichLabel LoanNameLabel;
    public RichLabel LoanHint;
    public RichLabel LoanPrincipal;
    public HtmlText LoanDetailsLabel;
    public CorgiProgressBar LoanProgress;

    public void SetLoan(VeyrandLoanMetadata metadata, VeyrandLoan loan)
    {
        var weekly = metadata.GetWeeklyPayment();
        LoanNameLabel.Text = metadata.GetName();
        LoanPrincipal.Text = metadata.Principal.ToString("N0", CultureInfo.CurrentCulture);
        LoanPrincipal.TextColor = loan == null ? "ink" : "ink-soft";
        LoanHint.Text = loan == null ? metadata.GetHint() : GetString("loan_take_remaining", loan.RemainingDurationInWeeks);
        LoanHint.Look = loan == null ? "small" : "body";
        LoanDetailsLabel.UpdateText(GetString("loans_details_info").Format(
            metadata.Principal,
            metadata.FormattedInterestRate,
            metadata.DurationInWeeks,
            weekly,
            (weekly * metadata.DurationInWeeks).ToString("N0", CultureInfo.CurrentCulture)));
        LoanIcon.Opacity = loan == null ? 1f : 0.5f;
        LoanProgress.SetActive(loan != null);
        if (loan != null)
        {
            LoanProgress.UpdateBar(metadata.DurationInWeeks - loan.RemainingDurationInWeeks, 0, metadata.DurationInWeeks);
        }
    }
}
