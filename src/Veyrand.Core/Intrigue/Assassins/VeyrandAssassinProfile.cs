/*
 * Records one guild member's plots, his current quote and whether he is hired or exposed.
 * StartPlot makes him busy, and the end or the cancelling of the plot frees him and clears the
 * quote, so the next client gets a fresh price. A cancelled plot doesn't count as an attempt.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>What the assassins' guild knows of one of its members.</summary>
public class VeyrandAssassinProfile
{
    public string NpcId { get; set; }

    public string Nickname { get; set; }

    public bool IsRevelead { get; set; }

    public int PlotAttempts { get; set; }

    public int PlotSuccesses { get; set; }

    public int VictimsCount { get; set; }

    public bool IsBusy { get; set; }

    public int PriceToHire { get; set; }

    public VeyrandAssassinProfile()
    {
    }

    public VeyrandAssassinProfile(string npcId, string nickname)
    {
        NpcId = npcId;
        Nickname = nickname;
    }

    /// <summary>
    /// Divided as floats, so 2 successes in 3 attempts give 66 and not 0.
    /// </summary>
    public int SuccessRate => PlotAttempts < 1 ? 0 : (int)((float)PlotSuccesses / PlotAttempts * 100f);

    public void StartPlot() => IsBusy = true;

    public void OnPlotFinished(bool isSuccess, bool shouldReveal)
    {
        PlotAttempts++;
        if (isSuccess)
        {
            PlotSuccesses++;
            VictimsCount++;
        }

        IsBusy = false;
        PriceToHire = 0;
        // The flag is set but not cleared here: whoever was exposed before stays so.
        if (shouldReveal)
        {
            IsRevelead = true;
        }

        Logger.Log($"Assassin {NpcId} finished a plot with success {isSuccess}");
    }

    public void OnPlotCanceled()
    {
        IsBusy = false;
        PriceToHire = 0;
    }

    public void Reveal() => IsRevelead = true;

    public void SetPriceToHire(int price) => PriceToHire = price;
}
