using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Lets the digits of a grade whirl for two seconds before it stands.</summary>
public static class GradeScrambler
{
    private const int Steps = 25;
    private const int StepMs = 80;

    public static async Task ScrambleGrade(this OrvantaComponent owner, RichLabel label, int grade)
    {
        for (var step = 0; step < Steps; step++)
        {
            label.Text = $"{Random.Shared.Next(10)} / 10";
            await owner.DelayAsync(StepMs);
        }

        label.Text = $"{grade} / 10";
    }
}
