using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    // Null where the player's language has no name of its own for it.
    private string englishFirstName;

    /// <summary>The name under which neighbours are told apart: the same world comes of a seed in every language.</summary>
    public string EnglishFirstName => englishFirstName ?? FirstName;

    /// <summary>Names somebody as the player's language does, or otherwise where <paramref name="local"/> says so.</summary>
    public void SetFirstName(string english, string local = null)
    {
        FirstName = local ?? Glossary.TranslateName(english);
        englishFirstName = FirstName == english ? null : english;
    }

    public override string GetCompleteName() => CharacterCulture switch
    {
        Culture.Japanese when !string.IsNullOrEmpty(Name) => Name + " no " + FirstName,
        Culture.Chinese when !string.IsNullOrEmpty(Name) => Name + " " + FirstName,
        _ => FirstName ?? "",
    };

    public string GetDisplayName(bool withLink = false, bool withFamilyName = false, bool withNickname = false)
    {
        var title = GetTitle();
        if (!string.IsNullOrEmpty(title))
        {
            title += " ";
        }

        var name = GetCompleteName();
        if (withFamilyName && !string.IsNullOrEmpty(Name))
        {
            name += " " + Name;
        }
        else if ((withNickname || IsFamousCharacter) && !string.IsNullOrEmpty(Nickname))
        {
            // "Çirkin Egil", not "Egil Çirkin"
            name = TranslationService.Instance.GetLanguageCode(false) == TranslationService.TR_CODE ? Nickname + " " + name : name + " " + Nickname;
        }

        return withLink ? "<u><link=npc/" + Id + ">" + title + StringExtensions.Bold(name) + "</link></u>" : title + name;
    }

    /// <summary>The linked name for a sentence that names somebody else too; namesakes are told apart by their houses.</summary>
    public string GetDisplayNameBeside(VeyrandNpc other) => GetDisplayName(true, other != null && other.GetCompleteName() == GetCompleteName(), false);

    public virtual string GetTitle()
    {
        if (IsHeroNpc && GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan)
        {
            return GetHeroTitle();
        }

        VeyrandNpcJob best = null;
        foreach (var job in ListJobs)
        {
            var isCandidate = job.IsRuling || job.CanUseTitle || job.Type is VeyrandNpcJob.JobType.Courtisan or VeyrandNpcJob.JobType.King;
            if (isCandidate && (best == null || job.Type > best.Type))
            {
                best = job;
            }
        }

        return best == null ? "" : best.GetJobTitle(this, best.Type, KingdomCulture ?? CharacterCulture, best.IsRuling, best.CanUseTitle, false);
    }

    public virtual string GetLordTitle(bool usePossessiveForm) =>
        GetString((IsFemale() ? "titles_lord_female" : "titles_lord_male") + (usePossessiveForm ? "_my" : ""));

    public string GetParentTitle() => GetString(IsFemale() ? "npc_dialog_rel_mother" : "npc_dialog_rel_father");

    public bool CanUnlockDukeNickname() =>
        CanHaveNickname && GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King };

    public override void GenerateFirstNameFromGender(ProceduralTextMetadata proceduralTextMetadata)
    {
        var (femaleNames, maleNames) = GetNamesOfCulture(proceduralTextMetadata);
        GenerateFirstName(femaleNames, maleNames);
    }

    public void GenerateFirstName(ProceduralTextSample femaleNames, ProceduralTextSample maleNames) =>
        SetFirstName((IsFemale() ? femaleNames : maleNames).GenerateText());

    /// <summary>Every first name that somebody of this culture and gender may be given, in English.</summary>
    public List<string> ListPossibleFirstNames(ProceduralTextMetadata proceduralTextMetadata)
    {
        var (femaleNames, maleNames) = GetNamesOfCulture(proceduralTextMetadata);
        return (IsFemale() ? femaleNames : maleNames).GetListWords();
    }

    protected string GetHeroTitle() => GetString(IsFemale() ? "titles_hero_female" : "titles_hero_male");

    private (ProceduralTextSample Female, ProceduralTextSample Male) GetNamesOfCulture(ProceduralTextMetadata names) => CharacterCulture switch
    {
        Culture.Frankish or Culture.FrankishOstelric => (names.ListFrankishFirstNamesFemale, names.ListFrankishFirstNamesMale),
        Culture.Gothic => (names.ListGothicFirstNamesFemale, names.ListGothicFirstNamesMale),
        Culture.Germanic => (names.ListGermanicFirstNamesFemale, names.ListGermanicFirstNamesMale),
        Culture.Roman => (names.ListRomanFirstNamesFemale, names.ListRomanFirstNamesMale),
        Culture.Celtic => (names.ListCelticFirstNamesFemale, names.ListCelticFirstNamesMale),
        Culture.Viking => (names.ListVikingFirstNamesFemale, names.ListVikingFirstNamesMale),
        Culture.Sassanid => (names.ListSassanidFirstNamesFemale, names.ListSassanidFirstNamesMale),
        Culture.Arabic => (names.ListArabicFirstNamesFemale, names.ListArabicFirstNamesMale),
        Culture.Chinese => (names.ListChineseFirstNamesFemale, names.ListChineseFirstNamesMale),
        Culture.Japanese => (names.ListJapaneseFirstNamesFemale, names.ListJapaneseFirstNamesMale),
        Culture.Indian => (names.ListIndianFirstNamesFemale, names.ListIndianFirstNamesMale),
        Culture.Slavic => (names.ListSlavicFirstNamesFemale, names.ListSlavicFirstNamesMale),
        Culture.RomanGreek => (names.ListRomanGreekFirstNamesFemale, names.ListRomanGreekFirstNamesMale),
        Culture.Huns => (names.ListHunsFirstNamesFemale, names.ListHunsFirstNamesMale),
        Culture.Indonesian => (names.ListIndonesianFirstNamesFemale, names.ListIndonesianFirstNamesMale),
        _ => (names.ListFirstNamesFemale, names.ListFirstNamesMale),
    };
}
