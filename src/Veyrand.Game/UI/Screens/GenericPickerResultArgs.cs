namespace Veyrand.Game.UI;

/// <summary>What was picked, by its id.</summary>
public class GenericPickerResultArgs : INavigationArgs
{
    public GenericPickerResultArgs(string id) => SelectedId = id;

    public string SelectedId { get; set; }
}
