using Microsoft.Xna.Framework;
using NetTopologySuite.Algorithm;
using NetTopologySuite.Geometries;
using NetTopologySuite.Operation.Distance;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Art;
using Veyrand.Game.Map;
using Xunit;
using Point = NetTopologySuite.Geometries.Point;

namespace Veyrand.Game.Tests.Map;

public sealed class ShipTests
{
    [Fact]
    public void Every_ship_sails_its_whole_round_and_never_touches_land()
    {
        var content = new AssetStore(null).ContentPath;
        var coasts = MapShapes.Load(content).Details[0].Lines.Where(line => line.Left == 0 || line.Right == 0)
            .Select(line => new LineString([.. line.Points.Select(point => new Coordinate(point.X, point.Y))])).ToArray();
        var shore = new IndexedFacetDistance(new MultiLineString(coasts));
        using var art = ArtBook.Open(content);
        Assert.All(ShipRoute.Load(content), route =>
        {
            Assert.True(art.Has(route.Picture));
            var ship = route.Launch(1);

            // Provinces don't tell water from land that nobody owns; the number of coasts to the east does.
            var crossings = new RayCrossingCounter(new Coordinate(ship.Position.X, ship.Position.Z + 0.01));
            foreach (var (from, to) in coasts.SelectMany(coast => coast.Coordinates.Zip(coast.Coordinates.Skip(1))))
            {
                crossings.CountSegment(from, to);
            }

            Assert.Equal(Location.Exterior, crossings.Location);
            var reached = new List<int>();
            for (var second = 0; second < 1000; second++)
            {
                var (before, waypoint) = (ship.Position, ship.CurrentWaypointIndex);
                ship.Update(1f);
                reached.AddRange(waypoint == ship.CurrentWaypointIndex ? [] : [waypoint]);
                Assert.InRange(Vector3.Distance(before, ship.Position), 0f, route.Speed + 0.01f);
                Assert.True(shore.Distance(new Point(ship.Position.X, ship.Position.Z)) > route.Size / 2f, $"aground at {ship.Position}");
            }

            var count = route.Waypoints.Length;
            Assert.Equal(Enumerable.Range(1, 2 * count).Select(i => i % count), reached.Take(2 * count));
        });
    }

    [Fact]
    public void A_ship_with_one_waypoint_sails_there_and_stays()
    {
        var ship = new ShipRoute("", 50f, 10f, [[100f, 100f]]).Launch(0);
        ship.Position.X = 135f;

        for (var frame = 0; frame < 20; frame++)
        {
            ship.Update(1f);
        }

        Assert.Equal(new Vector3(100f, 0f, 100f), ship.Position);
        Assert.Equal(-180f, ship.EulerAngles.Y, 0.01f);
    }
}
