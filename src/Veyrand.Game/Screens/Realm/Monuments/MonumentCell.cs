using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A monument: as a plan with its price, under scaffolding, or finished.</summary>
public sealed class MonumentCell : OrvantaComponent
{
    public Button CellButton;
    public WorkCard Card;

    /// <summary>A monument that nobody has begun yet.</summary>
    public void SetMonumentMetadata(VeyrandMonumentMetadata metadata)
    {
        Card.SetWork(metadata.Icon, metadata.GetName(), metadata.GetDescription(), metadata.GetEffectsLabel());
        Card.ShowPrice(metadata.GetTotalPrice(), GetString("monuments_build_time", metadata.GetTotalTimeInYears()));
        var price = metadata.GetTotalPrice().ToString("N0", CultureInfo.CurrentCulture);
        Card.SetNote(GetString("monuments_build_price", price, metadata.GetNumberOfSteps()).FromHtmlComplete());
    }

    /// <summary>The same monument where it stands or grows.</summary>
    public void SetCountyData(VeyrandMonumentMetadata metadata, VeyrandMonumentCountyData monument, bool isPlayerKingdom)
    {
        var (step, steps) = (monument.CurrentStep, metadata.GetNumberOfSteps());
        Card.SetWork(
            metadata.Icon,
            RichText.Escape(monument.GetName(metadata)),
            monument.IsFinished ? metadata.GetFinishedDescription() : "",
            metadata.GetEffectsLabel());
        if (monument.IsFinished)
        {
            Card.SetNote(GetString("monuments_finished_date", VeyrandGameEngine.Instance.World.GetDateForDay(monument.DayOfEndOfConstruction)));
        }
        else if (!monument.IsStepFinished)
        {
            Card.ShowProgress(
                monument.TotalDaysInCurrentStep - monument.DaysBeforeEndOfCurrentStep,
                monument.TotalDaysInCurrentStep,
                GetString("monuments_progress_label", step + 1, steps, monument.WeeksBeforeEndOfCurrentStep));
        }
        else
        {
            Card.SetDescription(GetString(isPlayerKingdom ? "monuments_step_finished" : "monuments_step_finished_ai", step, steps).Bold());
            if (isPlayerKingdom)
            {
                Card.ShowPrice(metadata.PricesPerStep[step], GetString("monuments_next_step"));
            }
        }
    }

    /// <summary>Says where it is, in a list of many places.</summary>
    public void SetPlace(VeyrandCounty county) => Card.SetDescription(GetString("monuments_place", RichText.Escape(county.Name)));
}
