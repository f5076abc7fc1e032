using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using ChildhoodType = Veyrand.Core.Characters.VeyrandNpcProgressionStats.ChildhoodType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>At the beginning of a game: the player makes up who he is, one question after the other.</summary>
public sealed partial class NpcCreatorScreen : AbstractPlayerScreen
{
    public enum CreationStep
    {
        Name = 0,
        Ambition = 1,
        Origin = 2,
        Childhood = 3,
        Kingdom = 4,
        Avatar = 5,
        StatsChoice = 6,
        Conclusion = 7,
    }

    private const string DefaultFemaleAvatar = "portrait_female_europe_9";
    private const string DefaultMaleAvatar = "portrait_male_europe_8";
    private const int ShortestName = 2;
    private const int AgeAtStart = 18;

    private static readonly string[] Scenes =
    [
        "events/child", "events/crown", "events/market-2", "events/harvest", "events/court-2", "events/letter-2", "events/council-2", "events/road",
    ];

    private static readonly int[] PageOfStep = [0, 1, 1, 1, 1, 2, 3, 4];

    private CreationStep currentStep;
    private string characterName;
    private string avatar = DefaultMaleAvatar;
    private int goldBonus;
    private ChildhoodType childhoodType;
    private VeyrandKingdom selectedKingdom;
    private bool hasSelectedProgressionStats;
    private bool hasFinishedCreation;

    public Picture Scene;
    public LevelPips StepPips;
    public Pages Pages;
    public RichLabel NpcNameQuestionText;
    public TextField NpcNameField;
    public Toggle IsFemaleToggle;
    public RichLabel QuestionText;
    public Container QuestionContent;
    public RichLabel AvatarQuestionText;
    public AvatarView AvatarView;
    public RichLabel ConclusionText;

    public static string GetScreenLink() => "Npc/NpcCreator";

    public override string GetScreenNameForAnalytics() => "SCREEN_NPC_CREATOR";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void OnNextStepClick()
    {
        if (currentStep == CreationStep.Name)
        {
            var name = Strings.CleanInput(NpcNameField.Text);
            if (name.Length < ShortestName)
            {
                Toast(GetString("common_error_name_length", ShortestName));
                return;
            }

            characterName = name;
        }

        if (currentStep < CreationStep.Conclusion)
        {
            currentStep++;
            UpdateUi();
        }
    }

    /// <summary>A name as people have them in the land where the game begins.</summary>
    public void OnRandomNameClick()
    {
        var somebody = new VeyrandNpc { Gender = GetGender(), CharacterCulture = GetPlayerNpc(false).CharacterCulture };
        somebody.GenerateFirstNameFromGender(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        NpcNameField.Text = somebody.FirstName;
    }

    public void OnAvatarClick() => Run(async () =>
    {
        if (await InstantiateTemplate<NpcAvatarPicker>(null, Canvas).Show(IsFemaleToggle.IsOn) is { Length: > 0 } chosen)
        {
            avatar = chosen;
            UpdateUi();
        }
    });

    public void OnRandomStatsClick() => OnNextStepClick();

    public void OnStatsProgressionClick()
    {
        hasSelectedProgressionStats = true;
        OnNextStepClick();
    }

    public void OnFinishCharacterCreationClick()
    {
        if (hasFinishedCreation)
        {
            return;
        }

        hasFinishedCreation = true;
        var npc = VeyrandCharacterEngine.Instance.ValidateNpcCreatorChoices(
            selectedKingdom, characterName, avatar, GetGender(), hasSelectedProgressionStats, VeyrandNpcJob.JobType.Count, goldBonus, childhoodType);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        VeyrandGameEngine.Instance.SaveGame();
        ShowHome(npc);
        Finish(!hasSelectedProgressionStats);
        if (hasSelectedProgressionStats)
        {
            NavigateToScreen(NpcStatsProgressionScreen.GetScreenLink());
        }
    }

    protected override void OnCreated()
    {
        IsFemaleToggle.ValueChanged += isFemale => avatar = isFemale ? DefaultFemaleAvatar : DefaultMaleAvatar;
        NpcNameField.Submitted += _ => OnNextStepClick();
    }

    private int GetGender() => IsFemaleToggle.IsOn ? Npc.GENDER_FEMALE : Npc.GENDER_MALE;

    private void UpdateUi()
    {
        Scene.Sprite = Scenes[(int)currentStep];
        StepPips.Level = (int)currentStep;
        Pages.Open(PageOfStep[(int)currentStep]);
        switch (currentStep)
        {
            case CreationStep.Name:
                NpcNameQuestionText.Text = Questions.NameAndTranslations.GetText();
                NpcNameField.SetKeyboardFocus();
                break;
            case CreationStep.Avatar:
                AvatarQuestionText.Text = WithName(GetString("npc_creator_avatar"));
                AvatarView.SetAvatar($"{avatar}#{AgeAtStart}");
                break;
            case CreationStep.Conclusion:
                ConclusionText.Text = WithName(GetString("npc_creator_conclusion", RichText.Escape(selectedKingdom.Name)));
                break;
            case CreationStep.StatsChoice:
                break;
            default:
                ShowQuestion();
                break;
        }
    }

    private string WithName(string text) => text.Replace("{PLAYER}", RichText.Escape(characterName));

    /// <summary>The new life begins at home, so the map shows it.</summary>
    private void ShowHome(VeyrandNpc npc) => VeyrandGameEngine.Instance.MoveMapToProvince(
        npc.GetHighestRulingJob() is { } job ? GetWorld().GetProvinceById(job.ProvinceId) : GetWorld().GetProvincesInKingdom(npc.CurrentKingdomId)[0]);
}
