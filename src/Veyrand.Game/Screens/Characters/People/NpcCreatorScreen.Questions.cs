using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <content>The questions with answers to choose from, and what each answer means.</content>
public sealed partial class NpcCreatorScreen
{
    private const int KingdomsOffered = 3;
    private const float FadeSeconds = 0.25f;

    /// <summary>The least and the most gold that each origin leaves to its heir; any further answer counts as the first.</summary>
    private static readonly (int Least, int Most)[] Inheritances = [(100, 200), (50, 400), (0, 500)];

    /// <summary>The answers appear one after the other, after so many seconds.</summary>
    public float InitialDelayFadeQuestionButtons = 0.3f;
    public float DelayFadeQuestionButtons = 0.15f;

    private static VeyrandZeroMetadatas Questions => CatalogueShelf.Get<VeyrandZeroMetadatas>("character-creator");

    private void ShowQuestion()
    {
        switch (currentStep)
        {
            case CreationStep.Ambition:
                Ask(Questions.AmbitionsIntroAndTranslations, Questions.ListAmbitions, _ => OnNextStepClick());
                break;
            case CreationStep.Origin:
                Ask(Questions.OriginIntroAndTranslations, Questions.ListOrigins, index =>
                {
                    var (least, most) = Inheritances[index < Inheritances.Length ? index : 0];
                    goldBonus = RandomExtension.NextInt(least, most);
                    OnNextStepClick();
                });
                break;
            case CreationStep.Childhood:
                Ask(Questions.ChildhoodAndTranslations, Questions.ListChildhoods, index =>
                {
                    childhoodType = (VeyrandNpcProgressionStats.ChildhoodType)index;
                    OnNextStepClick();
                });
                break;
            case CreationStep.Kingdom:
                AskForKingdom();
                break;
        }
    }

    private void AskForKingdom()
    {
        var kingdoms = GetWorld().GetListCurrentKingdoms().OrderBy(kingdom => kingdom.Name, StringComparer.CurrentCulture).ToList();
        var offered = kingdoms.ToList();
        offered.Shuffle();
        offered = offered.Take(KingdomsOffered).ToList();
        var answers = offered.ConvertAll(kingdom => RichText.Escape(kingdom.Name));
        answers.Add(GetString("npc_creator_kingdom_other"));
        Ask(Questions.KingdomIntroAndTranslations.GetText(), answers, index => Run(async () =>
        {
            selectedKingdom = offered.ElementAtOrDefault(index);
            while (selectedKingdom == null)
            {
                selectedKingdom = kingdoms.ElementAtOrDefault(await OpenOptionsMenu(
                    GetString("npc_creator_kingdom_other"), kingdoms.ConvertAll(kingdom => RichText.Escape(kingdom.Name)), false, false));
            }

            OnNextStepClick();
        }));
    }

    private void Ask(LongTextAndTranslation question, List<TextAndTranslation> answers, Action<int> onAnswer) =>
        Ask(question.GetText(), answers.ConvertAll(answer => answer.GetText()), onAnswer);

    private void Ask(string question, List<string> answers, Action<int> onAnswer)
    {
        var step = currentStep;
        QuestionText.Text = WithName(question);
        QuestionContent.DestroyAllChildren();
        for (var i = 0; i < answers.Count; i++)
        {
            var index = i;
            var cell = InstantiateTemplate<NpcCreatorAnswerCell>(null, QuestionContent);
            cell.Label.Text = WithName(answers[i]);
            cell.CellButton.Clicked += () =>
            {
                // A second click on the way out answers nothing more.
                if (currentStep == step)
                {
                    onAnswer(index);
                }
            };
            FadeIn(cell, InitialDelayFadeQuestionButtons + (DelayFadeQuestionButtons * i));
        }
    }

    private static void FadeIn(NpcCreatorAnswerCell cell, float delay)
    {
        var seconds = delay + FadeSeconds;
        cell.Widget.Opacity = 0f;
        Stage.Current.Tweens.Run(
            cell.Widget, "opacity", seconds, Ease.Linear, t => cell.Widget.Opacity = Math.Clamp(((t * seconds) - delay) / FadeSeconds, 0f, 1f));
    }
}
