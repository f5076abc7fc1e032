/*
 * Builds the names and titles under which a character is shown, and draws first names that suit
 * his culture. GetDisplayName joins the parts: GetTitle picks the best title he may use,
 * GetCompleteName orders the names by culture, and a family name or nickname may follow.
 * GenerateFirstNameFromGender chooses a pair of name lists by culture, and GenerateFirstName takes
 * the one for the gender. Culture and gender must therefore be set before a name is drawn.
 */
namespace Veyrand.Core;

public partial class VeyrandNpc
{
    /// <summary>
    /// The family name comes first for two cultures: Name "Sato" and FirstName "Ken" give "Sato no
    /// Ken" for Japanese. Elsewhere only the first name is returned, and a missing one becomes an
    /// empty text.
    /// </summary>
    public override string GetCompleteName() => CharacterCulture switch
    {
        Culture.Japanese => Name + " no " + FirstName,
        Culture.Chinese => Name + " " + FirstName,
        _ => FirstName ?? "",
    };

    /// <summary>
    /// The family name wins over the nickname. Hugo, with the family name Arden and the nickname
    /// "the Bold", becomes "Hugo Arden" when withFamilyName is set, even if he is famous. Without
    /// it, a famous character shows his nickname unasked.
    /// </summary>
    public string GetDisplayName(bool withLink = false, bool withFamilyName = false, bool withNickname = false)
    {
        var title = GetTitle();
        // The space is added only after a real title, so a character without one doesn't start
        // with a blank.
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
            name += " " + Nickname;
        }

        // In a link only the name is bold, while the title stays plain but is still part of what
        // can be clicked.
        return withLink ? "<u><link=npc/" + Id + ">" + title + StringExtensions.Bold(name) + "</link></u>" : title + name;
    }

    public virtual string GetTitle()
    {
        // A hero gets his own title only while Courtisan is his highest job; with a higher one he
        // is titled like anybody else.
        if (IsHeroNpc && GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan)
        {
            return GetString(IsFemale() ? "titles_hero_female" : "titles_hero_male");
        }

        VeyrandNpcJob best = null;
        foreach (var job in ListJobs)
        {
            // Courtisan and King count by themselves, while other jobs need rule or the right to
            // the title. A Duke's job without either is passed over, so such a man who is also a
            // Courtisan is titled as a Courtisan.
            var isCandidate = job.IsRuling || job.CanUseTitle || job.Type is VeyrandNpcJob.JobType.Courtisan or VeyrandNpcJob.JobType.King;
            // Jobs are ranked by the order of the JobType enum, and between equals the first in
            // the list stays.
            if (isCandidate && (best == null || job.Type > best.Type))
            {
                best = job;
            }
        }

        // The title follows the culture of the kingdom, and his own culture only when the
        // kingdom's is null. Someone without a usable job gets an empty text.
        return best == null ? "" : best.GetJobTitle(this, best.Type, KingdomCulture ?? CharacterCulture, best.IsRuling, best.CanUseTitle, false);
    }

    /// <summary>
    /// The key is put together from two parts: a woman with the possessive form gives
    /// "titles_lord_female_my". All four keys must exist among the translations.
    /// </summary>
    public virtual string GetLordTitle(bool usePossessiveForm) =>
        GetString((IsFemale() ? "titles_lord_female" : "titles_lord_male") + (usePossessiveForm ? "_my" : ""));

    public string GetParentTitle() => GetString(IsFemale() ? "npc_dialog_rel_mother" : "npc_dialog_rel_father");

    /// <summary>
    /// The highest job must itself be ruling. A title held without rule doesn't count, even if a
    /// lower job of his does rule, and no job at all gives false.
    /// </summary>
    public bool CanUnlockDukeNickname() =>
        CanHaveNickname && GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King };

    public override void GenerateFirstNameFromGender(ProceduralTextMetadata proceduralTextMetadata)
    {
        var names = proceduralTextMetadata;
        switch (CharacterCulture)
        {
            // Two cultures share the Frankish names here, as Gothic and Germanic share theirs
            // below.
            case Culture.Frankish:
            case Culture.FrankishOstelric:
                GenerateFirstName(names.ListFrankishFirstNamesFemale, names.ListFrankishFirstNamesMale);
                break;
            case Culture.Gothic:
            case Culture.Germanic:
                GenerateFirstName(names.ListGermanicFirstNamesFemale, names.ListGermanicFirstNamesMale);
                break;
            case Culture.Roman:
                GenerateFirstName(names.ListRomanFirstNamesFemale, names.ListRomanFirstNamesMale);
                break;
            case Culture.Celtic:
                GenerateFirstName(names.ListCelticFirstNamesFemale, names.ListCelticFirstNamesMale);
                break;
            case Culture.Viking:
                GenerateFirstName(names.ListVikingFirstNamesFemale, names.ListVikingFirstNamesMale);
                break;
            case Culture.Sassanid:
                GenerateFirstName(names.ListSassanidFirstNamesFemale, names.ListSassanidFirstNamesMale);
                break;
            case Culture.Arabic:
                GenerateFirstName(names.ListArabicFirstNamesFemale, names.ListArabicFirstNamesMale);
                break;
            case Culture.Chinese:
                GenerateFirstName(names.ListChineseFirstNamesFemale, names.ListChineseFirstNamesMale);
                break;
            case Culture.Japanese:
                GenerateFirstName(names.ListJapaneseFirstNamesFemale, names.ListJapaneseFirstNamesMale);
                break;
            case Culture.Indian:
                GenerateFirstName(names.ListIndianFirstNamesFemale, names.ListIndianFirstNamesMale);
                break;
            case Culture.Slavic:
                GenerateFirstName(names.ListSlavicFirstNamesFemale, names.ListSlavicFirstNamesMale);
                break;
            case Culture.RomanGreek:
                GenerateFirstName(names.ListRomanGreekFirstNamesFemale, names.ListRomanGreekFirstNamesMale);
                break;
            case Culture.Huns:
                GenerateFirstName(names.ListHunsFirstNamesFemale, names.ListHunsFirstNamesMale);
                break;
            case Culture.Indonesian:
                GenerateFirstName(names.ListIndonesianFirstNamesFemale, names.ListIndonesianFirstNamesMale);
                break;
            // A culture without lists of its own falls back to the base class. A new culture needs
            // a case above to get its own names.
            default:
                base.GenerateFirstNameFromGender(proceduralTextMetadata);
                break;
        }
    }

    /// <summary>
    /// The female list comes first. Both parameters have the same type, so swapped lists would
    /// compile and give the wrong names.
    /// </summary>
    public void GenerateFirstName(ProceduralTextSample femaleNames, ProceduralTextSample maleNames) =>
        FirstName = (IsFemale() ? femaleNames : maleNames).GenerateText();
}
