/*
 * Remembers one day for each spell id, a later cast overwriting the earlier one, and works out
 * from it when the spell is free again.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>When each spell was last cast.</summary>
[Stored]
public class VeyrandMagicSavedData
{
    public Dictionary<string, int> mapSpellIdAndLastUsageDay = [];

    public void OnSpellCasted(int currentDay, string spellId) => mapSpellIdAndLastUsageDay[spellId] = currentDay;

    /// <summary>
    /// Cast on day 100 with a cooldown of 30, the spell is free from day 130; 0 means never cast.
    /// </summary>
    public int GetCooldownSpellDayAvailable(VeyrandSpellMetadata spellMetadata) =>
        mapSpellIdAndLastUsageDay.TryGetValue(spellMetadata.Id, out var lastDay) ? lastDay + spellMetadata.CooldownDays : 0;

    public bool CanUseSpellWithCooldown(VeyrandSpellMetadata spellMetadata, int currentDay)
    {
        var available = GetCooldownSpellDayAvailable(spellMetadata);
        return available < 1 || currentDay >= available;
    }
}
