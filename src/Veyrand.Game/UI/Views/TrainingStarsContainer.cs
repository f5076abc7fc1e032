using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A row of stars of which as many shine as the level says.</summary>
public sealed class TrainingStarsContainer : OrvantaComponent
{
    public Widget[] TrainingStars = [];
    public float AlphaFactor = 0.5f;

    /// <summary>For what has fewer levels than the row has stars.</summary>
    public void ShowAtMost(int count)
    {
        foreach (var star in TrainingStars.Skip(count))
        {
            star.Visible = false;
        }
    }

    public void SetLevel(int level)
    {
        for (var i = 0; i < TrainingStars.Length; i++)
        {
            TrainingStars[i].Opacity = i < level ? 1f : AlphaFactor;
        }
    }
}
