using System.Reflection;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>Finds the buttons on show that answer the pointer with a hand, and a click with nothing.</summary>
public static class DeafButtons
{
    private const BindingFlags Inside = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>What lies behind a dialog catches clicks on purpose.</summary>
    private const string Scrim = "scrim";

    private static readonly string[] Events = [nameof(Button.Clicked), nameof(Button.RightClicked), nameof(Button.PressedChanged)];

    public static IEnumerable<string> FindDeafButtons(this GameDriver game) => game.Window.Desktop.Widgets
        .SelectMany(widget => widget.SelfAndDescendants())
        .OfType<Button>()
        .Where(button => button.Look != Scrim && button.IsShown() && button.SelfAndAncestors().All(widget => widget.Enabled) && IsDeaf(button))
        .Select(button => $"{button.Id ?? button.Text} in {OwnerOf(button)}");

    private static Component OwnerOf(Button button) =>
        button.SelfAndAncestors().Select(widget => widget.GetComponent<Component>()).FirstOrDefault(owner => owner != null);

    private static IEnumerable<Myra.Graphics2D.UI.Widget> SelfAndAncestors(this Myra.Graphics2D.UI.Widget widget)
    {
        for (; widget != null; widget = widget.Parent)
        {
            yield return widget;
        }
    }

    private static bool IsDeaf(Button button) =>
        button.GetType().GetMethod(nameof(IPointerTarget.OnClicked))?.DeclaringType == typeof(Button)
        && Events.SelectMany(name => ((Delegate)typeof(Button).GetField(name, Inside).GetValue(button))?.GetInvocationList() ?? []).All(LeadsNowhere);

    /// <summary>A card hands the click on to whoever fills it, and he may not want it.</summary>
    private static bool LeadsNowhere(Delegate listener) =>
        listener is { Target: Component card, Method.Name: "OnClick" }
        && ((MemberInfo)card.GetType().GetField("Clicked", Inside) ?? card.GetType().GetProperty("Clicked", Inside)) switch
        {
            FieldInfo field => field.GetValue(card) == null,
            PropertyInfo property => property.GetValue(card) == null,
            _ => false,
        };
}
