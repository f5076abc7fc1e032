using System.Globalization;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A source of income: how many of it are owned, and what the next one costs.</summary>
public sealed class MonumentGeneratorCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel GeneratorName;
    public RichLabel CountLabel;
    public RichLabel NextGeneratorPrice;

    /// <summary><paramref name="generator"/> is null while none is owned.</summary>
    public void SetGenerator(IdleGenerator metadata, IdleGenerator generator)
    {
        GeneratorName.Text = metadata.Id.ToString(CultureInfo.CurrentCulture);
        CountLabel.Text = generator?.Count.ToString(CultureInfo.CurrentCulture) ?? "*0";
        NextGeneratorPrice.Text = IdleGenerator.GetNextLevelPrice(metadata, generator?.Count ?? 0).ToString(CultureInfo.CurrentCulture);
    }
}
