/*
 * Reads and writes a law through references to two typed fields, turning enum values into option
 * numbers and back. All four accessors are overridden, so the null id given to the base never
 * reaches its dictionaries.
 */
namespace Veyrand.Core.Realm;

/// <summary>A law whose options have fields of their own in the kingdom's records.</summary>
internal sealed class KingdomLawInFields<T>(KingdomLawInFields<T>.Place<T> inForce, KingdomLawInFields<T>.Place<T?> proposed) : KingdomLaw(null)
    where T : struct, Enum
{
    public delegate ref TValue Place<TValue>(VeyrandKingdom kingdom);

    public override int GetOption(VeyrandKingdom kingdom) => Convert.ToInt32(inForce(kingdom), null);

    public override int? GetProposal(VeyrandKingdom kingdom) => proposed(kingdom) is { } option ? Convert.ToInt32(option, null) : null;

    /// <summary>
    /// Assigns through the returned reference; null clears the proposal.
    /// </summary>
    internal override void SetProposal(VeyrandKingdom kingdom, int? option) => proposed(kingdom) = option is { } value ? ToOption(value) : null;

    protected override void SetOption(VeyrandKingdom kingdom, int option) => inForce(kingdom) = ToOption(option);

    private static T ToOption(int value) => (T)Enum.ToObject(typeof(T), value);
}
