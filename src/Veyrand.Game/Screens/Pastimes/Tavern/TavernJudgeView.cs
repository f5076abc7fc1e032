using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A judge with his face, his name and his opinion.</summary>
public sealed class TavernJudgeView : OrvantaComponent
{
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public RichLabel SpeechLabel;

    public void SetJudge(GenericNpc judge)
    {
        AvatarView.SetNpc(judge);
        NameLabel.Text = Glossary.Translate(judge.GetCompleteName());
        NameLabel.Tooltip = AvatarView.Widget.Tooltip = Glossary.Translate(judge.Bio);
    }

    public void Say(string text)
    {
        SpeechLabel.Text = text;
        AnimationUtils.FadeIn(Widget);
    }
}
