using Veyrand.Sports.Common;

namespace Veyrand.Sports.Tests.Support;

/// <summary>A player whose rating and price are whatever the test says.</summary>
public sealed class FixedPlayer(int rating = 70, int price = 20) : SoccerPlayer
{
    public override int GetPlayerRating() => rating;

    public override int GetPlayerPrice() => price;

    public override bool isPlayingAtPosition(string position) => true;
}
