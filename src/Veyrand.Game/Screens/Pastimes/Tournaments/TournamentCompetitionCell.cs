using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A tournament to enter: where it is held, what it costs, what is fought with and for.</summary>
public sealed class TournamentCompetitionCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel NameLabel;
    public RichLabel LocationLabel;
    public RichLabel EntryPriceLabel;
    public RichLabel RewardLabel;
    public Picture[] CompetitionTypeIcons;

    public void SetCompetition(VeyrandCompetitionMetadata metadata)
    {
        NameLabel.Text = metadata.GetName();
        LocationLabel.Text = metadata.LocationCity + ", " + GetString("tournaments_participants", metadata.MaxParticipantsCount);
        EntryPriceLabel.Text = GetString("tournaments_entry_price", metadata.EntryPrice).FromHtmlComplete();
        RewardLabel.Text = GetString("tournaments_reward", metadata.GoldReward).FromHtmlComplete();
        foreach (var type in metadata.ListCompetitionTypes)
        {
            CompetitionTypeIcons[(int)type].Color = Rgba.White;
        }
    }
}
