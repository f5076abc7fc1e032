using Veyrand.Game.Host;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class LayoutTests
{
    [Fact]
    public void Every_layout_can_be_built_and_fills_its_class() => GameDriver.Play(
        game =>
        {
            var faults = new List<string>();
            foreach (var path in Layouts.Paths)
            {
                try
                {
                    faults.AddRange(Layouts.FindEmptyFields(path));
                }
                catch (LayoutException exception)
                {
                    faults.Add(exception.Message);
                }
            }

            Assert.True(faults.Count == 0, string.Join("\n", faults));
        },
        SceneNames.Gallery);
}
