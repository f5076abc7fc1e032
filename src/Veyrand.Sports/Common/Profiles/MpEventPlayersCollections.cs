/*
 * Holds the collections of event players, a list that stays empty until RefreshPlayersCollections
 * replaces it with the content of the resource file.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>All collections of event players.</summary>
public class MpEventPlayersCollections
{
    public List<MpEventPlayers> ListCollections = [];

    public void RefreshPlayersCollections() => ListCollections = JsonConverter.FromResFile<List<MpEventPlayers>>("Data/Scriptables/MP/Events");
}
