using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Gallery;

/// <summary>The gallery's page of everything that shows a person or a coat of arms.</summary>
public sealed class PeopleGallery : OrvantaComponent
{
    private static readonly string[] Colors = ["#27448E", "#9C3038", "#3F7A3A", "#C9982F", "#5C4A82", "#2B1A0E", "#D9D2C0", "#2E7F86"];

    public AvatarView[] Avatars;
    public AvatarView GreatAvatar;
    public TalentsView Talents;
    public OpinionView[] Opinions;
    public KingdomBlazonView[] KingdomBlazons;
    public KingdomBlazonView[] DynastyBlazons;
    public WrapPanel Skills;

    protected override void OnCreated()
    {
        VeyrandNpc[] people =
        [
            new() { Gender = Npc.GENDER_MALE, Avatar = "portrait_male_europe_4", Age = 24, IsPlayer = true },
            new() { Gender = Npc.GENDER_FEMALE, Avatar = "Celt/portrait_female_celt_3", Age = 38 },
            new() { Gender = Npc.GENDER_MALE, Avatar = "Persian/portrait_male_persian_2", Age = 55, IsHeroNpc = true },
            new() { Gender = Npc.GENDER_MALE, Avatar = "Viking/portrait_male_viking_2", Age = 71, IsDead = true },
            new() { Gender = Npc.GENDER_FEMALE, Age = 9 },
            new() { Gender = Npc.GENDER_MALE, Age = 1 },
        ];
        for (var i = 0; i < people.Length; i++)
        {
            Avatars[i].SetNpc(people[i]);
        }

        GreatAvatar.SetNpc(people[1]);
        people[1].AttributeDiplomacy = 7;
        people[1].AttributeWar = 2;
        Talents.SetNpc(people[1]);
        for (var i = 0; i < Opinions.Length; i++)
        {
            Opinions[i].SetRelationship(new VeyrandNpcRelationship { RelationshipLevel = 80 - (i * 40) });
        }

        for (var i = 0; i < KingdomBlazons.Length; i++)
        {
            KingdomBlazons[i].SetColors(Colors[i], "#F3E6C8", null, i * 7, i);
            DynastyBlazons[i].SetColors(Colors[^(i + 1)], "#FFFFFF", "#2B1A0E", (i * 7) + 3, i);
        }

        ShowSkills();
    }

    private void ShowSkills()
    {
        var skills = CatalogueShelf.Get<ExpeditionsData>("expeditions").ListExpeditionSkills.Take(5).ToList();
        foreach (var skill in skills)
        {
            InstantiateTemplate<SkillCell>(null, Skills).SetSkill(skill, skills.IndexOf(skill) < 2, chosen => Toast(chosen.GetName()));
        }
    }
}
