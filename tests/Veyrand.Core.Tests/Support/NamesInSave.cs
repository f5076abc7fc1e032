using System.Collections;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Tests.Support;

/// <summary>Where a running game's records name a character, as "VeyrandPlot.InitiatorNpcId".</summary>
internal static class NamesInSave
{
    /// <summary>
    /// All that would be saved now, by the id that it names. Letters are left out: which of them reach an heir is up to their kind
    /// (<see cref="VeyrandTriggerEvent.PassesTo"/>).
    /// </summary>
    public static ILookup<string, string> Read()
    {
        var ids = VeyrandCharacterEngine.Instance.GetNpcs().Select(npc => npc.Id).ToHashSet();
        var found = new HashSet<(string Id, string Field)>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Stack<(object Value, string Field)>([(new RemoteGameSave(forExport: true) { ListQueuedEvents = null }, "")]);
        while (open.TryPop(out var next))
        {
            switch (next.Value)
            {
                case null:
                    break;
                case string text:
                    if (ids.Contains(text) && next.Field != "Npc.Id" && !next.Field.StartsWith(nameof(RemoteGameSave), StringComparison.Ordinal))
                    {
                        found.Add((text, next.Field));
                    }

                    break;
                case IDictionary map:
                    map.Keys.Cast<object>().Concat(map.Values.Cast<object>()).ToList().ForEach(part => open.Push((part, next.Field)));
                    break;
                case IEnumerable list:
                    list.Cast<object>().ToList().ForEach(part => open.Push((part, next.Field)));
                    break;
                case var record when StoredTypes.IsRecord(record.GetType()) && seen.Add(record):
                    foreach (var field in StoredRecord.GetMembers(record.GetType()).Values)
                    {
                        open.Push((field.GetValue(record), LastingThings.NameOf(field)));
                    }

                    break;
            }
        }

        return found.ToLookup(entry => entry.Id, entry => entry.Field);
    }
}
