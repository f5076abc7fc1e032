using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class DraftClassTests
{
    private static DataContainer Data => DataContainer.Instance;

    [Fact]
    public async Task A_close_university_reveals_each_prospect_once()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var friend = UniversityEngine.GetInstance().GetListUniversities()[0];
        UniversityEngine.GetInstance().GetListUniversities().ForEach(university => university.friendship = university == friend ? 5 : 0);

        var draft = await DraftClass.GenerateDraftClass<BasketballDraftClass>(
            league.Season, Data.GetPersonaEngine(), Data.GetPostmanEngine(), isWomenLeague: false);
        draft.addFavoritePlayer(draft.ListPlayers.First(player => player.universityId != friend.Id));

        Assert.NotEmpty(draft.listRevealedPlayers);
        Assert.Equal(
            draft.ListPlayers.Where(player => player.universityId == friend.Id).Select(player => player.id).Order(), draft.listRevealedPlayers.Order());
        Assert.True(draft.HasMorePlayersToScout());
        Assert.Single(draft.MapPlayerIdAndTitles.Values, title => title == DraftClass.TITLE_MAGAZINE_PLAYER);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(90)]
    public async Task An_imported_class_is_cut_or_topped_up(int imported)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var players = BasketballGenerator.GenerateListPlayers(imported, SportsPlayer.PLAYER_LEVEL_ELITE);

        var draft = await DraftClass.GenerateDraftClassFromList<BasketballDraftClass>(
            league.Season, players, Data.GetPersonaEngine(), Data.GetPostmanEngine(), isWomenLeague: false);

        Assert.Equal((75, Math.Min(imported, 75)), (draft.ListPlayers.Count, draft.ListPlayers.Intersect(players).Count()));
        Assert.All(draft.ListPlayers, player => Assert.Equal(SportsPlayer.PLAYER_LEVEL_ROOKIE, player.playerLevel));
    }
}
