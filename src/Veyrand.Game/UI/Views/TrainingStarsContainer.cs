using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A row of stars of which as many shine as the level says.</summary>
public sealed class TrainingStarsContainer : OrvantaComponent
{
    public Widget[] TrainingStars = [];
    public float AlphaFactor = 0.5f;

    /// <summary>For what has more or fewer than five levels.</summary>
    public void SetHighestLevel(int level)
    {
        for (var i = 0; i < TrainingStars.Length; i++)
        {
            TrainingStars[i].Visible = i < level;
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
