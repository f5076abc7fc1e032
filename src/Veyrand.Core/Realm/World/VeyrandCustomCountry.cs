using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>A country that joined the map during play, such as one founded by a rebel duke.</summary>
public class VeyrandCustomCountry
{
    public int MapCountryId { get; set; }

    public string CustomName { get; set; }

    public VeyrandCustomCountry()
    {
    }

    public VeyrandCustomCountry(MapCountry country)
    {
        MapCountryId = country.UniqueId;
        CustomName = country.Name;
    }
}
