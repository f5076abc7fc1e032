using System.Xml;
using System.Xml.Linq;

namespace Veyrand.Game.UI;

/// <summary>A layout file says something that cannot be; the message names the file and the line.</summary>
public sealed class LayoutException(string file, XObject place, string message, Exception cause = null)
    : Exception($"{file}({((IXmlLineInfo)place)?.LineNumber ?? 0}): {message}", cause);
