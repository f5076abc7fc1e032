namespace Veyrand.Core;

public partial class VeyrandNpc
{
    private const string ChinesePortraits = "Chinese/";
    private const string JapanesePortraits = "Japanese/";
    private const string IndianPortraits = "Indian/";

    /// <summary>The portrait of a child that is no longer a baby, by its looks.</summary>
    public static string GetChildPortrait(Culture? race, bool isFemale)
    {
        var (folder, region) = race switch
        {
            Culture.Sassanid => ("Persian/", "persian"),
            Culture.Chinese or Culture.Japanese => (ChinesePortraits, "asia"),
            Culture.Indian => (IndianPortraits, "india"),
            _ => ("", "europe"),
        };
        return folder + "portrait_child_" + (isFemale ? "female" : "male") + "_" + region;
    }

    public override void GenerateAvatar()
    {
        switch (CharacterCulture)
        {
            case Culture.Roman:
            case Culture.RomanGreek:
                DrawPortrait("Roman/portrait_{0}_roman_{1}", 15, 11);
                break;
            case Culture.Celtic:
                DrawPortrait("Celt/portrait_{0}_celt_{1}", 15, 5);
                break;
            case Culture.Huns:
                DrawPortrait("Hunic/portrait_{0}_hunic_{1}", 3, 5);
                break;
            case Culture.Viking:
                DrawPortrait("Viking/portrait_{0}_viking_{1}", 5, 8);
                break;
            case Culture.Sassanid:
            case Culture.Arabic:
                DrawPortrait("Persian/portrait_{0}_persian_{1}", 12, 10);
                break;
            case Culture.Chinese:
                DrawPortrait(ChinesePortraits + "portrait_{0}_china_{1}", 12, 8);
                break;
            case Culture.Japanese:
                DrawPortrait(JapanesePortraits + "portrait_{0}_japan_{1}", 5, 5);
                break;
            case Culture.Indian:
                DrawPortrait(IndianPortraits + "portrait_{0}_india_{1}", 3, 3);
                break;
            default:
                base.GenerateAvatar();
                break;
        }
    }

    public override string GetAvatar()
    {
        if (Age > 15)
        {
            return Avatar;
        }

        if (Age > 5)
        {
            return GetChildPortrait(Race, IsFemale());
        }

        return Race switch
        {
            Culture.Sassanid => "Persian/portrait_baby_persian_1",
            Culture.Chinese or Culture.Japanese => ChinesePortraits + "portrait_baby_asia_1",
            Culture.Indian => IndianPortraits + "portrait_baby_india_1",
            _ => "portrait_baby_europe_1",
        };
    }

    private void DrawPortrait(string format, int femaleCount, int maleCount) =>
        Avatar = StringExtensions.Format(format, GetPortraitWord(), RandomExtension.NextInt(1, IsFemale() ? femaleCount : maleCount));
}
