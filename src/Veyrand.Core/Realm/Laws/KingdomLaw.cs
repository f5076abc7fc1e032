using Veyrand.Core.Foundation;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Core.Realm;

/// <summary>One kind of law: its options, what they need, who wants them and whom they anger. Screen, vote and save all read the table of laws.</summary>
public partial class KingdomLaw(string id)
{
    /// <summary>What the law is called in a proposal.</summary>
    public string NameKey { get; init; }

    /// <summary>What stands above its options, where that is another word.</summary>
    public string TitleKey { get => field ?? NameKey; init; }

    /// <summary>The texts of the options, in the order of their numbers.</summary>
    public string OptionsKey { get; init; } = "laws_generic_choices";

    /// <summary>A few words on what the law does; null for none.</summary>
    public string HintKey { get; init; }

    /// <summary>The texts that explain each option; null for none.</summary>
    public string OptionHintsKey { get; init; }

    public string Icon { get; init; }

    /// <summary>What scholars must have discovered, option by option; null and what is missing at the end need nothing.</summary>
    public Subtype?[] Technologies { get; init; } = [];

    public string TechnologyErrorKey { get; init; } = "common_error_tech";

    /// <summary>Whether a realm speaks of this law at all.</summary>
    public Func<VeyrandKingdom, bool> IsKnownIn { get; init; } = _ => true;

    /// <summary>The options that dukes ask for at their gathering, by the one in force.</summary>
    public Func<int, int[]> GetWishesOfDukes { get; init; } = _ => [];

    /// <summary>The lords resent their king for every step up.</summary>
    public bool IsBurden { get; init; }

    /// <summary>Only true friends of the king vote for a step up.</summary>
    public bool IsHardToPass { get; init; }

    /// <summary>The achievement of a player under whom the law reaches this option.</summary>
    public (int Option, string Id)? Achievement { get; init; }

    /// <summary>The option in force.</summary>
    public virtual int GetOption(VeyrandKingdom kingdom) => kingdom.GetLaws().Options.GetValueOrDefault(id);

    /// <summary>The option that the lords are to vote on; null when there is none.</summary>
    public virtual int? GetProposal(VeyrandKingdom kingdom) => kingdom.GetLaws().Proposals.TryGetValue(id, out var option) ? option : null;

    /// <summary>Whether the lords would resent their king for this option.</summary>
    public bool AngersLords(VeyrandKingdom kingdom, int option) => IsBurden && option > GetOption(kingdom);

    /// <summary>Puts the proposal into force; true when the lords resent it.</summary>
    internal bool Enact(VeyrandKingdom kingdom)
    {
        var option = GetProposal(kingdom) ?? GetOption(kingdom);
        var angersLords = AngersLords(kingdom, option);
        SetOption(kingdom, option);
        SetProposal(kingdom, null);
        return angersLords;
    }

    public bool IsUnderstoodIn(VeyrandKingdom kingdom, int option) => GetRequiredTechnology(option) is not { } subtype
        || VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype);

    public Subtype? GetRequiredTechnology(int option) => Technologies.ElementAtOrDefault(option);

    /// <summary>The proposal in the player's words.</summary>
    public string GetProposalLabel(IStringProvider texts, int option) => FormatLabel(texts, OptionsKey, option, NameKey);

    /// <summary>The law as a report names it: "duels (forbidden)".</summary>
    public string DescribeOption(IStringProvider texts, int option) =>
        $"{texts.GetString(NameKey)} ({texts.GetStringArray(OptionsKey).ElementAtOrDefault(option)})";

    public static string FormatLabel(IStringProvider texts, string optionsKey, int option, string nameKey)
    {
        var choice = texts.GetStringArray(optionsKey).ElementAtOrDefault(option) ?? "";
        return texts.GetString("laws_change_in_progress_formatter", choice.Bold(), texts.GetString(nameKey).Bold());
    }

    /// <summary>Puts an option before the lords; null takes it back.</summary>
    internal virtual void SetProposal(VeyrandKingdom kingdom, int? option)
    {
        if (option is { } value)
        {
            kingdom.GetLaws().Proposals[id] = value;
        }
        else
        {
            kingdom.GetLaws().Proposals.Remove(id);
        }
    }

    protected virtual void SetOption(VeyrandKingdom kingdom, int option) => kingdom.GetLaws().Options[id] = option;
}
