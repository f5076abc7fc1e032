/*
 * Keeps a character's magic order, points, spell counts and cooldown. Casting updates the counts
 * and the cooldown but takes no points, so a cost has to go through SpendMagicPoints separately.
 */
using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Characters;

/// <summary>A character's dealings with magic.</summary>
public class VeyrandCareerMagic
{
    public bool IsMagician { get; set; }

    public VeyrandSpellMetadata.SpellCategory MagicianSpellCategory { get; set; }

    public int MagicPoints { get; set; }

    public int SpellsCasted { get; set; }

    public int SpellsCastedWithWitch { get; set; }

    public int SpellFailures { get; set; }

    public int CooldownNextDaySpellAvailable { get; set; }

    public void OnSpellCasted(int currentDay, bool withWitch, int cooldownDuration, bool isFailure)
    {
        SpellsCasted++;
        if (withWitch)
        {
            SpellsCastedWithWitch++;
        }

        // A spell on day 12 with a duration of 3 stores day 15, whether or not it failed.
        CooldownNextDaySpellAvailable = currentDay + cooldownDuration;
        if (isFailure)
        {
            SpellFailures++;
        }
    }

    /// <summary>
    /// The sign is ignored: -5 adds 5.
    /// </summary>
    public void AddMagicPoints(int points) => MagicPoints += Math.Abs(points);

    /// <summary>
    /// Stops at 0, so spending 6 of 4 points leaves 0.
    /// </summary>
    public void SpendMagicPoints(int points) => MagicPoints = Math.Max(0, MagicPoints - Math.Abs(points));

    public void BecomesMagician(VeyrandSpellMetadata.SpellCategory magicOrderCategory)
    {
        IsMagician = true;
        MagicianSpellCategory = magicOrderCategory;
        // Sets the points instead of adding, so earlier ones are lost.
        MagicPoints = 10;
    }
}
