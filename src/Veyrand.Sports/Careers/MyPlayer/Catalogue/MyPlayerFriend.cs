using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>A friend of the athlete: from the catalogue, or made among the league's players.</summary>
public class MyPlayerFriend
{
    public string Id = RandomExtension.GenerateShortId();
    public string PlayerId;

    [MustBeSet]
    public string Name;

    public string Subtitle;
    public string Avatar;
    public int Position;
    public int Shooting;
    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;
    public int Wins;
    public int Loses;
    public string BecomeFriendMessage;

    public int GamesPlayed => Wins + Loses;

    public void OnActivityDone(bool isWin) => (isWin ? ref Wins : ref Loses)++;

    public void ImportStatsFromRealPlayer(BasketballPlayer player)
    {
        PlayerId = player.id;
        Shooting = BasketballRatingHelper.GetShootingRating(player);
        Shooting3 = BasketballRatingHelper.Get3PtsShootingRating(player);
        Rebounds = BasketballRatingHelper.GetReboundsRating(player);
        Passing = BasketballRatingHelper.GetPassingRating(player);
        Defense = BasketballRatingHelper.GetDefenseRating(player);
    }

    /// <summary>The friend as somebody who can take part in a side game.</summary>
    public BasketballPlayer GeneratePlayer()
    {
        var player = BasketballPlayer.GeneratePlayer(Name, Position, SportsPlayer.PLAYER_LEVEL_ALL_STAR, 0);
        player.UpdateFromFranchisePlayer(Shooting, Shooting3, Rebounds, Passing, Defense);
        return player;
    }

    internal MyPlayerFriend Copy() => (MyPlayerFriend)MemberwiseClone();
}
