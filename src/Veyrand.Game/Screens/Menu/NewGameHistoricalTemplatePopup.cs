using System.Globalization;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Leafs through the years in which a game can begin; null when closed.</summary>
public sealed class NewGameHistoricalTemplatePopup : GamePopup
{
    private readonly Answer<ScenarioHistoricTemplate> selectionTask = new(null);
    private List<ScenarioHistoricTemplate> templates = [];
    private int index;

    public Picture TemplateImage;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel YearLabel;

    public Task<ScenarioHistoricTemplate> Show(List<ScenarioHistoricTemplate> listTemplates)
    {
        templates = [.. listTemplates.OrderBy(template => template.StartingYear)];
        index = 0;
        ShouldDestroyAfterHide = true;
        base.Show();
        Draw();
        return selectionTask.Ask();
    }

    public void OnPreviousClick() => OnChangeIndexClick(-1);

    public void OnNextClick() => OnChangeIndexClick(1);

    public void OnChangeIndexClick(int bonus)
    {
        index = (index + bonus + templates.Count) % templates.Count;
        Draw();
        AnimationUtils.FadeIn(DescriptionLabel);
    }

    public void OnValidateClick()
    {
        base.Hide();
        selectionTask.Give(templates[index]);
    }

    public override void Hide()
    {
        base.Hide();
        selectionTask.Dismiss();
    }

    protected override void Update(float seconds)
    {
        if (WasEnterPressed)
        {
            OnValidateClick();
        }

        var keys = VeyrandWindow.Current.Keys;
        if (keys.WasPressed(Keys.Left))
        {
            OnPreviousClick();
        }
        else if (keys.WasPressed(Keys.Right))
        {
            OnNextClick();
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private void Draw()
    {
        var template = templates[index];
        TemplateImage.Sprite = template.TemplateImage?.Name;
        TemplateImage.Visible = template.TemplateImage != null;
        NameLabel.Text = template.GetName();
        DescriptionLabel.Text = template.GetDescription();
        YearLabel.Text = template.StartingYear.ToString(CultureInfo.InvariantCulture);
    }
}
