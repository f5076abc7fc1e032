/*
 * Holds one title of a character and turns it into words for the player. The place is kept as ids,
 * not as objects, so GetLabel needs the world to look up the current name through GetLandName, and
 * takes the word itself from GetJobTitle. Two flags steer the wording: IsRuling marks the holder,
 * and CanUseTitle lets someone who does not rule bear the title's word. With both false the words
 * are those of an heir, a daughter or a prince.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>A title: count of a county, duke of a province, king of a kingdom, or a place at court.</summary>
public class VeyrandNpcJob : IEquatable<VeyrandNpcJob>
{
    public enum JobType
    {
        None = 0,
        Courtisan = 1,
        Count = 2,
        Duke = 3,
        King = 4,
    }

    public string Id { get; set; }

    public JobType Type;
    public int ProvinceId;
    public string CountyId;
    public string KingdomId;
    public bool IsRuling;
    public bool CanUseTitle;
    public bool IsKingdomAnEmpire;

    public VeyrandNpcJob()
    {
        // A fresh id also goes to titles made by CopyForChild, which runs this constructor, while
        // Copy bypasses it and keeps the id.
        Id = RandomExtension.GenerateShortId();
    }

    /// <summary>The same title for a child or a spouse, who does not rule.</summary>
    public VeyrandNpcJob CopyForChild(bool canUseTitle) => new()
    {
        Type = Type,
        ProvinceId = ProvinceId,
        CountyId = CountyId,
        KingdomId = KingdomId,
        IsKingdomAnEmpire = IsKingdomAnEmpire,
        CanUseTitle = canUseTitle,
    };

    /// <summary>The title as it is today, for a record that later conquests must not change.</summary>
    public VeyrandNpcJob Copy() => (VeyrandNpcJob)MemberwiseClone();

    public void ChangeKingdom(string newKingdomId)
    {
        // The field must change before the call, so that whoever reads titles during
        // OnTitlesChanged finds the new kingdom. Setting KingdomId directly skips that call.
        KingdomId = newKingdomId;
        VeyrandCharacterEngine.Instance.OnTitlesChanged();
    }

    /// <summary>The title as the player reads it, with its place, such as "count of Anjou".</summary>
    public string GetLabel(VeyrandNpc npc, VeyrandWorld world, bool withLink)
    {
        var strings = TranslationService.Instance;
        var title = GetJobTitle(npc, Type, npc.KingdomCulture ?? npc.CharacterCulture, IsRuling, CanUseTitle, true);
        // Null means a title without land, such as Courtisan, and the bare word is the whole
        // label. An empty name is not null: a count whose county is not found still goes on to the
        // formatter.
        if (GetLandName(world, withLink) is not { } land)
        {
            return title;
        }

        // King is left out because GetJobTitle already answers with the prince word for this pair
        // of flags.
        var isOfHeir = !IsRuling && !CanUseTitle && Type != JobType.King;
        if (isOfHeir && npc.IsFemale() && !npc.CanRule())
        {
            return strings.GetString("titles_daughter", land);
        }

        var heir = isOfHeir ? strings.GetString("titles_heir_formatter", strings.GetString(npc.IsFemale() ? "titles_heir_female" : "titles_heir_male")) : "";
        return strings.GetString("titles_count_formatter", heir, title, land);
    }

    /// <summary>The county, province or kingdom that the title is about; null when it is about none.</summary>
    public string GetLandName(VeyrandWorld world, bool withLink) => Type switch
    {
        JobType.Count => GetCountyName(world, withLink),
        JobType.Duke => GetProvinceName(world, withLink),
        JobType.King => world.GetKingdomById(KingdomId)?.Name ?? "",
        _ => null,
    };

    /// <summary>The bare word of a title for this character, such as "queen" or "jarl".</summary>
    public string GetJobTitle(VeyrandNpc npc, JobType jobType, VeyrandNpc.Culture culture, bool isRuling, bool canUseTitle, bool forceTitleForCourtiers)
    {
        var strings = TranslationService.Instance;
        var gender = npc.IsFemale() ? "female" : "male";
        switch (jobType)
        {
            case JobType.Count:
                // Sassanid alone has its own word here: a woman gives
                // titles_count_female_sassanid, a Viking man plain titles_count_male.
                return strings.GetString("titles_count_" + gender + (culture == VeyrandNpc.Culture.Sassanid ? "_sassanid" : ""));
            case JobType.Duke:
                var people = culture switch
                {
                    VeyrandNpc.Culture.Sassanid => "_sassanid",
                    VeyrandNpc.Culture.Viking => "_viking",
                    _ => "",
                };
                return strings.GetString("titles_duke_" + gender + people);
            // This case must stand before the empire case, or an emperor's children would be
            // called emperors themselves. A spouse copied with canUseTitle true passes it by and
            // gets the ruler's word.
            case JobType.King when !isRuling && !canUseTitle:
                return strings.GetString("titles_prince_" + gender);
            case JobType.King when IsKingdomAnEmpire:
                return strings.GetString("titles_emperor_" + gender);
            case JobType.King:
                var labels = strings.GetStringArray(npc.IsFemale() ? "culture_ruler_labels_female" : "culture_ruler_labels");
                // The culture's number is the index, so the labels must follow the order of the
                // Culture enumeration; a culture beyond their end gives an empty text.
                return (int)culture < labels.Length ? labels[(int)culture] : "";
            default:
                if (!forceTitleForCourtiers)
                {
                    return "";
                }

                return strings.GetString((npc.IsReligiousNpc ? "titles_religion_" : "titles_courtier_") + gender);
        }
    }

    /// <summary>
    /// Id is compared too, so a title from CopyForChild differs from its source even for the same
    /// place, while one from Copy is equal until either changes.
    /// </summary>
    public bool Equals(VeyrandNpcJob other) => other is not null
        && Id == other.Id
        && Type == other.Type
        && ProvinceId == other.ProvinceId
        && CountyId == other.CountyId
        && KingdomId == other.KingdomId
        && IsRuling == other.IsRuling
        && CanUseTitle == other.CanUseTitle;

    public override bool Equals(object obj) => Equals(obj as VeyrandNpcJob);

    /// <summary>
    /// Built from the same fields as Equals, and they can change: after ChangeKingdom a title kept
    /// in a hash set would no longer be found.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Id, Type, ProvinceId, CountyId, KingdomId, IsRuling, CanUseTitle);

    public override string ToString() =>
        $"Job {Id} is {Type} ({IsRuling}/{CanUseTitle}) in {KingdomId}/{ProvinceId}/{CountyId}";

    private string GetCountyName(VeyrandWorld world, bool withLink)
    {
        var county = world.GetCountyById(ProvinceId, CountyId);
        if (county == null)
        {
            return "";
        }

        return withLink ? DataContainer.Instance.ProceduralTextEngine.MakeCountyLink(KingdomId, ProvinceId, county, false) : county.Name;
    }

    private string GetProvinceName(VeyrandWorld world, bool withLink)
    {
        var province = world.GetProvinceById(ProvinceId);
        if (province == null)
        {
            return "";
        }

        return withLink ? DataContainer.Instance.ProceduralTextEngine.MakeProvinceLink(province, false) : province.Name;
    }
}
