using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Veyrand.Core.Sports;

namespace Veyrand.Core;

/// <summary>Reads a sports player of any sport as a basketball player.</summary>
public class SportsPlayerConverter : CustomCreationConverter<SportsPlayer>
{
    public override bool CanConvert(Type objectType) => objectType == typeof(SportsPlayer);

    public override SportsPlayer Create(Type objectType) => new BasketballPlayer();
}
