using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Whom the character picker offers, and what it tells about them.</summary>
public class NpcPickerArgs : INavigationArgs
{
    public NpcPickerArgs(string title, List<VeyrandNpc> listNpcs, NpcPickerScreen.NpcPickerConfig cellConfig, bool isPickerMode, int maxNpcsCount)
    {
        Title = title;
        this.listNpcs = listNpcs;
        CellConfig = cellConfig;
        IsPickerMode = isPickerMode;
        MaxNpcsCount = maxNpcsCount;
    }

    public string Title { get; set; }

    public List<VeyrandNpc> listNpcs { get; set; }

    public NpcPickerScreen.NpcPickerConfig CellConfig { get; set; }

    public bool IsPickerMode { get; set; }

    public int MaxNpcsCount { get; set; }

    /// <summary>When set, the rows tell how each character stands to this one.</summary>
    public VeyrandNpc NpcRelationshipSubject { get; set; }
}
