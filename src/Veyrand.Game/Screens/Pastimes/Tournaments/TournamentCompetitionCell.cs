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
    public RichLabel CareerLabel;
    public Picture[] CompetitionTypeIcons;

    public void SetCompetition(VeyrandCompetitionMetadata metadata, VeyrandTournamentKnight knight)
    {
        NameLabel.Text = metadata.GetName();
        LocationLabel.Text = metadata.LocationCity + ", " + GetString("tournaments_participants", metadata.MaxParticipantsCount);
        EntryPriceLabel.Text = GetString("tournaments_entry_price", metadata.EntryPrice).FromHtmlComplete();
        RewardLabel.Text = GetString("tournaments_reward", metadata.GoldReward).FromHtmlComplete();
        var more = VeyrandTournamentEngine.Instance.GetRewardForCompetition(metadata, knight) - metadata.GoldReward;
        CareerLabel.Text = GetString("tournaments_reward_career", more).FromHtmlComplete();
        CareerLabel.Visible = more != 0;
        foreach (var type in metadata.ListCompetitionTypes)
        {
            CompetitionTypeIcons[(int)type].Color = Rgba.White;
        }
    }
}
