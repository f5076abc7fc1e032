using System.Reflection;
using Microsoft.Xna.Framework.Input;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Menu;

public sealed class SwitchTests
{
    [Fact]
    public void Every_switch_of_the_settings_is_found_as_it_was_left() => GameDriver.PlayWorld(game =>
    {
        var switches = typeof(SettingsScreen).GetFields()
            .Where(field => field.FieldType == typeof(Toggle) && field.Name != nameof(SettingsScreen.FullScreenToggle))
            .ToList();

        // No two switches are set alike in each of the rounds, so none can take another's place.
        for (var round = 1; round <= switches.Count; round *= 2)
        {
            game.OpenScreen(SettingsScreen.GetScreenLink());
            var wanted = switches.Select((field, number) => (field.Name, ((number + 1) & round) != 0)).ToList();
            foreach (var (field, (_, isOn)) in switches.Zip(wanted))
            {
                GetSwitch(field).IsOn = isOn;
            }

            Close();
            game.OpenScreen(SettingsScreen.GetScreenLink());
            Assert.Equal(wanted, switches.ConvertAll(field => (field.Name, GetSwitch(field).IsOn)));
            Close();
        }

        Toggle GetSwitch(FieldInfo field) => (Toggle)field.GetValue(game.Get<SettingsScreen>());

        void Close()
        {
            game.Press(Keys.Escape);
            game.WaitSeconds(0.5f);
        }
    });
}
