using Newtonsoft.Json.Converters;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Common;

/// <summary>Reads a member that is declared as any sport's player as a basketball player.</summary>
public class SportsPlayerConverter : CustomCreationConverter<SportsPlayer>
{
    public override bool CanConvert(Type objectType) => objectType == typeof(SportsPlayer);

    public override SportsPlayer Create(Type objectType) => new BasketballPlayer();
}
