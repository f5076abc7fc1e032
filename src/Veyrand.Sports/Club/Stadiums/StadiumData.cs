/*
 * Holds the stadium catalogue as plain lists and numbers, which StadiumEngine reads through its
 * StadiumData property, plus small lookups over the lists. The lookups by id and the one for
 * souvenir metadata scan from the start and answer the first match, or null when nothing matches,
 * so callers must be ready for null.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of everything that a stadium can build, serve, book and receive.</summary>
[Catalogue("stadium")]
public class StadiumData
{
    public bool AreChefsAvailable;
    public int AwardsTpReward = 250;
    public int AwardsStadiumReward = 50;
    /// <summary>
    /// Indexed by shop level: the engine takes ListGenerators[shop.Level] for prices and revenue,
    /// so the order matters and each level in use needs an entry.
    /// </summary>
    [MustBeSet]
    public List<IdleGenerator> ListGenerators = [];
    public IdleGenerator MonumentGenerator;
    [MustBeSet]
    public List<StadiumShop> ListShops = [];
    [MustBeSet]
    public List<StadiumEvent> ListEvents = [];
    [MustBeSet]
    public List<StadiumFood> ListStadiumFood = [];
    [MustBeSet]
    public List<SouvenirMetadata> ListSouvenirMetadatas = [];
    [MustBeSet]
    public List<SouvenirTextMetadata> ListSouvenirTextMetadatas = [];
    public StadiumChefData StadiumChefData;
    [MustBeSet]
    public int seasonDayForSpecialGuest;
    [MustBeSet]
    public int seasonDay2ForSpecialGuest;
    [MustBeSet]
    public List<StadiumPopulationMetadata> ListStadiumPopulationMetadatas = [];
    [MustBeSet]
    public List<StadiumGuest> ListPotentialGuests = [];

    public SouvenirMetadata GetSouvenirMetadataByType(Souvenir.SouvenirType type) => ListSouvenirMetadatas.Find(metadata => metadata.Type == type);

    public SouvenirTextMetadata GetRandomSouvenirTextMetadataByType(StadiumSouvenir.SouvenirMonumentType type) =>
        ListSouvenirTextMetadatas.FindAll(metadata => metadata.Type == type).Sample();

    /// <summary>
    /// Negative ids answer null without a search. The engine's LOCAL_CROWD of -1 relies on this to
    /// get the plain food factors.
    /// </summary>
    public StadiumPopulationMetadata GetPopulationMetaById(int id) => id < 0 ? null : ListStadiumPopulationMetadatas.Find(metadata => metadata.Id == id);

    public StadiumGuest GetGuestById(string guestId) => ListPotentialGuests.Find(guest => guest.Id == guestId);

    public StadiumFood GetFoodById(int id) => ListStadiumFood.Find(food => food.Id == id);
}
