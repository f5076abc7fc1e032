using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The wall of the hunting lodge, ground by ground, with the gaps that are still to be filled.</summary>
public sealed class HuntTrophiesScreen : AbstractPickerScreen<VeyrandHuntAnimal, HuntTrophyCell>
{
    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    public static string GetScreenLink() => "Hunt/HuntTrophies";

    public override string GetScreenNameForAnalytics() => "";

    protected override string GetTitle() => GetString("hunt_trophies");

    protected override List<VeyrandHuntAnimal> GetItems() =>
        Engine.HuntMetadatas.ListAnimals.OrderBy(animal => animal.Region).ThenBy(animal => animal.Level).ToList();

    protected override string GetItemSection(VeyrandHuntAnimal item) => GetStringArray("hunt_regions")[(int)item.Region];

    protected override void UpdateUi()
    {
        ToolbarTitle.Title = GetTitle();
        var shelves = new RowList(this, Content);
        foreach (var animals in GetItems().GroupBy(GetItemSection))
        {
            var shelf = shelves.Add<HuntTrophyShelf>(null);
            shelf.Title.Text = animals.Key;
            shelf.CountLabel.Text = GetString("hunt_trophies_count", animals.Count(Engine.HasCapturedAnimal), animals.Count());
            var cells = new RowList(shelf, shelf.Cells);
            foreach (var animal in animals)
            {
                cells.Add<HuntTrophyCell>(null).SetAnimal(animal, Engine.GetTrophyForAnimal(animal));
            }

            cells.End();
        }

        shelves.End();
    }
}
