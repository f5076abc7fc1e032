using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>Something on show that answers the mouse: a button, a row, a slider, a field, or one link of a text.</summary>
/// <param name="Widget">What is clicked.</param>
/// <param name="Kind">The same for all rows of a list, and in every world.</param>
/// <param name="Name">What a reader of the report finds on the screen.</param>
/// <param name="LinkPlace">Where in the window a text's link stands; null for all else.</param>
internal sealed record CrawlTarget(Widget Widget, string Kind, string Name, Point? LinkPlace);
